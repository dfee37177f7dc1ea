using Simulation.Configuration;

namespace Simulation.Places;

/// <summary>The gains of a factory's level, compared with the one before.</summary>
public class FacilityUpgradeChangeLog : Parameters.FacilityUpgradeLevelInfoBase
{
    public bool AdditionalPlatformsChanged;
    public bool AutoSupplyDiscountPercentageChanged;
    public bool CapacityIncreaseChanged;
    public Parameters.FacilityUpgradeLevelInfoBase Diff = new();
    public bool LoadingSpeedMultiplierChanged;
    public bool MovableChanged;
}
