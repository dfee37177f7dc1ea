using Engine.Storage;

namespace Engine.Pictures;

/// <summary>A picture by name. Only the drawing side knows what it shows; everybody else may hold and compare it.</summary>
public sealed record Sprite(string Name) : IAsset;
