using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Places;

/// <summary>What the player pays for help at a factory, and what the factory needs to make its goods.</summary>
public sealed partial class FacilityData
{
    // All in notes.
    public int GetUpgradeInstantCompletePrice() => throw new NotSupportedException("No factory can be upgraded yet");
    public int GetUpgradeTimerInstantCompletePrice() => throw new NotSupportedException("No factory can be upgraded yet");
    public int GetSupplyBoosterPriceShort(Parameters.TransportableInfo transportable) => throw new NotSupportedException("Nothing can be boosted yet");
    public int GetSupplyBoosterPriceMedium(Parameters.TransportableInfo transportable) => throw new NotSupportedException("Nothing can be boosted yet");
    public int GetSupplyBoosterPriceLong(Parameters.TransportableInfo transportable) => throw new NotSupportedException("Nothing can be boosted yet");
    public float GetDiscountFactor() => throw new NotSupportedException("Nothing can be boosted yet");

    /// <summary>Names of all cargo that goes into what a type of factory makes, however far up the chain.</summary>
    public static List<string> GetProductionRequirements(SandboxData sandbox, Parameters.FacilityInfo facilityInfo) =>
        throw new NotSupportedException("Chains can't be followed yet");

    public static bool SupplyChainContains(SandboxData sandbox, Parameters.FacilityInfo facilityInfo, List<string> requiredTypes) =>
        throw new NotSupportedException("Chains can't be followed yet");
}
