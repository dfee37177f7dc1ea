namespace Simulation.Inventories;

/// <summary>A building to place, or vehicles.</summary>
public abstract class DataItem : InventoryItem
{
    protected DataItem() => Type = InventoryType.DataItem;

    public override string GetHashID() => GetType().Name;
}
