namespace Simulation.Inventories;

/// <summary>Holds one reward until the player uses it.</summary>
public abstract class InventoryItem : InventoryEntity
{
    /// <summary>Empty when the reward gives the name.</summary>
    public string? Name;

    public string? Description;
    public int Amount;
    public bool IsSupport;
    public bool IsSupportNotSeenYet;
    public int StackAmount;
    public InventoryType Type;

    public override InventoryType GetInventoryType() => Type;
}
