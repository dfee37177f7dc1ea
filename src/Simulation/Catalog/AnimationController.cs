namespace Simulation.Catalog;

/// <summary>A way in which a button moves, by name.</summary>
public sealed record AnimationController(string Name);
