namespace Simulation.Alliances;

/// <summary>The names are the boosters' IDs.</summary>
public enum AllianceBoosterType { CityRequestGeneration, CityRequestRewards, ExtraDrivers, FuelDiscount, Road }
