namespace Simulation.Roads;

/// <summary>A road and the shape that it shall get.</summary>
public sealed record RoadUpdateParameters(int RoadID, Spline Spline);
