/*
 * Describes a factory beside a road, with its deliveries and upgrade status where it has any.
 */
using Simulation.Places;

namespace Simulation.Protocol.Payloads.Places;

public sealed class FactoryCreationParam : DataChildFacilityCreationParam
{
    /// <summary>
    /// Counts by text key; null when no deliveries are sent.
    /// </summary>
    public Dictionary<string, int>? Deliveries;

    /// <summary>The type of the factory.</summary>
    public required string Name;

    /// <summary>
    /// Null when the message carries no upgrade status.
    /// </summary>
    public FacilityUpgradeStatus? UpgradeStatus;
}
