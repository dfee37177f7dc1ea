/*
 * Carries one wrapped inventory item and marks whether it's a support gift.
 */
using Simulation.Inventories;

namespace Simulation.Protocol.Payloads.Shopping;

public sealed class InventoryEntityParam : ParamBase
{
    public bool IsSupportGift;
    public required InventoryEntityWrapper Item;
}
