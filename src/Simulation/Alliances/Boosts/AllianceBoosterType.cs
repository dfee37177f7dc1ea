namespace Simulation.Alliances.Boosts;

/// <summary>The names are the boosters' IDs.</summary>
public enum AllianceBoosterType { CityRequestGeneration, CityRequestRewards, ExtraDrivers, FuelDiscount, Road }
