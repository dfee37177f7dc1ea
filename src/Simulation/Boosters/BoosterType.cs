namespace Simulation.Boosters;

/// <summary>The signs of running boosters at the edge of the screen.</summary>
public enum BoosterType
{
    Undefined,
    ExtraDrivers,
    InfiniteRequestGeneration,
    RequestRewards,
    Notes,
    Roads,
    InfinityFuel,
    AllianceCityRequestGeneration,
    AllianceCityRequestRewards,
    AllianceExtraDrivers,
    AllianceFuelDiscount,
    AllianceRoads,
}
