/*
 * Pairs a warehouse category with a level, but names no warehouse.
 */
using Simulation.Configuration;

namespace Simulation.Protocol.Payloads.Places;

public sealed class LevelAndWarehouseCategoryParam : ParamBase
{
    public Parameters.WarehouseCategory Category;
    public int Level;
}
