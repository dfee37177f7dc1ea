using Engine.Storage;

namespace Engine.Sound;

/// <summary>A sound by name; its samples exist only where somebody can hear them.</summary>
public sealed record AudioClip(string Name) : IAsset;
