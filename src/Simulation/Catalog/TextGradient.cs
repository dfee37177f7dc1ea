namespace Simulation.Catalog;

/// <summary>Letters change from one colour to another on their way down.</summary>
public sealed record TextGradient(Color Top, Color Bottom);
