/*
 * Pairs a level with the warehouse category that it belongs to.
 */
using Simulation.Configuration;

namespace Simulation.Protocol.Payloads;

public sealed class LevelAndWarehouseCategoryParam : ParamBase
{
    public Parameters.WarehouseCategory Category;
    public int Level;
}
