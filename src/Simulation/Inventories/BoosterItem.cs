using Simulation.Rewards;

namespace Simulation.Inventories;

public abstract class BoosterItem : InventoryItem
{
    public QelTimespan DurationTime;

    /// <summary>The drivers of a driver booster.</summary>
    public int Value;

    protected BoosterItem() => Type = InventoryType.BoosterItem;

    /// <summary>Takes over what a reward would have started.</summary>
    public void RewardToItem(BoosterReward reward)
    {
        Value = Math.Max(1, reward.Value.Amount);
        DurationTime = reward.Value.Timespan;
    }

    public override string GetHashID() => $"{GetType().Name}_{DurationTime.ToStringTwoComponentShort()}_{Value}";
}
