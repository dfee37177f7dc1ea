namespace Simulation.Inventories;

/// <summary>Several items that are handed out together.</summary>
public class InventoryBox : InventoryEntity
{
    public string? Name;
    public string? Description;

    /// <summary>The number of items.</summary>
    public int Amount;

    /// <summary>How often the box can still be opened.</summary>
    public int StackAmount;

    public bool IsSupport;
    public bool IsSupportNotSeenYet;
    public List<Item> Items = [];

    public override string GetHashID() => $"{nameof(InventoryBox)}_{Amount}";
    public override InventoryType GetInventoryType() => InventoryType.Box;
}
