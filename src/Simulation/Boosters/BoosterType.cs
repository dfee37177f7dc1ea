namespace Simulation.Boosters;

/// <summary>What a booster's sign at the edge of the screen stands for.</summary>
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
