namespace Simulation.Inventories;

public abstract class ResourceItem : InventoryItem
{
    public int Value;

    protected ResourceItem() => Type = InventoryType.ResourceItem;

    public override string GetHashID() => $"{GetType().Name}_{Value}";
}
