using Simulation.Configuration;

namespace Simulation.Protocol.Payloads.Places;

public sealed class TypeLevelAndWarehouseCategoryParam : ParamBase
{
    public Parameters.WarehouseCategory Category;
    public int Level;

    /// <summary>The card in the shop that waits for the answer.</summary>
    public required string Type;
}
