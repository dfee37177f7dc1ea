using Engine.Storage;

namespace Engine.Pictures;

/// <summary>A typeface by name.</summary>
public sealed record Font(string Name) : IAsset;
