/*
 * Describes a new factory by its type, with deliveries and an upgrade status that may each be
 * null.
 */
using Simulation.Places;

namespace Simulation.Protocol;

public class FactoryCreationParam : DataChildFacilityCreationParam
{
    public Dictionary<string, int>? Deliveries;

    /// <summary>The type of the factory.</summary>
    public string Name = "";

    public FacilityUpgradeStatus? UpgradeStatus;
}
