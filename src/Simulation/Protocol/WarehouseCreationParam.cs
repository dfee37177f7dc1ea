using Simulation.Configuration;

namespace Simulation.Protocol;

public class WarehouseCreationParam : DataChildFacilityCreationParam
{
    public Parameters.WarehouseCategory Category;
}
