namespace Simulation.Roads;

/// <summary>A road and the level that it shall get.</summary>
public sealed record RoadUpgradeParameters(int RoadID, int Level);
