/*
 * Adds the warehouse category to a facility's placing and road connection.
 */
using Simulation.Configuration;

namespace Simulation.Protocol.Payloads.Places;

public sealed class WarehouseCreationParam : DataChildFacilityCreationParam
{
    public Parameters.WarehouseCategory Category;
}
