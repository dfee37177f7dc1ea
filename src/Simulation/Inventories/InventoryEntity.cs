namespace Simulation.Inventories;

/// <summary>Something that the player received and has not used yet.</summary>
public abstract class InventoryEntity
{
    /// <summary>Two things with the same one are the same: they stack, and the catalog finds them by it.</summary>
    public abstract string GetHashID();

    public abstract InventoryType GetInventoryType();
}
