using Simulation.Configuration;

namespace Simulation.Inventories;

public class WarehouseItem : DataItem
{
    public Parameters.WarehouseCategory IndustrialType;

    public override string GetHashID() => $"{nameof(WarehouseItem)}_{IndustrialType}";
}
