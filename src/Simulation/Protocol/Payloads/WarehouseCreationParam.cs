/*
 * Adds a warehouse category to the data that creates a facility.
 */
using Simulation.Configuration;

namespace Simulation.Protocol.Payloads;

public sealed class WarehouseCreationParam : DataChildFacilityCreationParam
{
    public Parameters.WarehouseCategory Category;
}
