/*
 * Carries an inventory item and the position where it replaces another.
 */
using Simulation.Inventories;

namespace Simulation.Protocol.Payloads.Shopping;

public sealed class InventoryReplaceEntityParam : ParamBase
{
    public required InventoryEntityWrapper Item;
    public int ReplaceAt;
}
