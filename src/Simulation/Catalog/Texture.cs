namespace Simulation.Catalog;

/// <summary>A picture that covers a surface, by name.</summary>
public sealed record Texture(string Name);
