namespace Simulation.Places;

/// <summary>Where a building may be put.</summary>
public enum PlacementType { OnTerrain, OnRoad, AsideRoad }
