namespace Simulation.Inventories;

public abstract class BoosterItem : InventoryItem
{
    public QelTimespan DurationTime;

    /// <summary>The drivers of a driver booster.</summary>
    public int Value;

    protected BoosterItem() => Type = InventoryType.BoosterItem;

    public override string GetHashID() => $"{GetType().Name}_{DurationTime.ToStringTwoComponentShort()}_{Value}";
}
