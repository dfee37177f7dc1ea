using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Inventories;

/// <summary>A booster that the player starts when he likes.</summary>
public abstract class BoosterItem : InventoryItem
{
    public QelTimespan DurationTime;

    /// <summary>The drivers of a driver booster.</summary>
    public int Value;

    protected BoosterItem() => Type = InventoryType.BoosterItem;

    protected abstract CustomType BoosterType { get; }

    /// <summary>Takes over what a reward would have started.</summary>
    public void RewardToItem(BoosterReward reward)
    {
        RewardContainer = new(reward);
        GeneratedRewardByRunTimeReward();
    }

    /// <summary>Makes the item say what its reward brings.</summary>
    public void GeneratedRewardByRunTimeReward()
    {
        var booster = ((BoosterReward)Reward).Value;
        (Value, DurationTime) = (Math.Max(1, booster.Amount), booster.Timespan);
    }

    /// <summary>The player has the same from something that runs longer, so it would be wasted now.</summary>
    public bool IsNeedless(PlayerData player) => player.GetsAnyway(BoosterType);

    public override string GetHashID() => $"{GetType().Name}_{DurationTime.ToStringTwoComponentShort()}_{Value}";
    public override int GetValue() => Value;
    public override void SetValue(int value) => Value = value;
    public override QelTimespan GetDuration() => DurationTime;

    public override void Use()
    {
        if (!IsHeld) return;
        Activate();
        Consume();
    }

    public virtual void Activate() => Reward.GiveRewardAsItem(SandboxData.Client!);

    protected override Reward CreateReward() =>
        Create<BoosterReward>(new() { ["Value"] = Value, ["CustomType"] = BoosterType, ["Duration"] = DurationTime });
}
