using Engine.Scenes;
using Simulation.Inventories;
using Simulation.Model;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Rewards;

/// <summary>A booster of a fixed type. The only reward that the player can keep and start later.</summary>
public class BoosterReward : BoosterRewardBase
{
    public override bool AllowScaling => false;
    protected override string AmountKey => "Value";

    public override bool IsInstantReward() => false;

    public override InventoryItem? GetRewardAsItem()
    {
        BoosterItem? item = Value.BoosterType switch
        {
            CustomType.ExtraDrivers => new DriverItem(),
            CustomType.InfiniteRequestGeneration => new UnlimitedRequestItem(),
            CustomType.IncreasedRequestRewards => new DoubleRewardItem(),
            CustomType.BoostAllRoads => new BoostAllRoadsItem(),
            CustomType.InfinityFuel => new InfiniteFuelItem(),
            _ => null,
        };
        if (item is null) Logger.LogError($"GetRewardAsItem doesnt contain type: {Value.BoosterType}");
        else item.RewardToItem(this);
        return item;
    }

    public override void InvokeClaimEffect(SceneObject sourceTransform, bool toInventory) =>
        Presenters.Rewards.BoosterClaimed(sourceTransform, Value.BoosterType, toInventory);

    public override string GetRewardValue(bool doShort) => Describe(Value.BoosterType == CustomType.ExtraDrivers ? $"+{Value.Amount}" : "");

    /// <summary>A fixed booster does not scale.</summary>
    public override BoosterRewardData GetValue(bool forceBaseValue, SandboxData sandbox) => Value;

    public override Reward Copy(SandboxData sandbox) => new BoosterReward { Value = GetValue(false, sandbox) };

    public override List<object?> GetRewardLog() =>
        ["Reward:", "Type=", Value.BoosterType.ToString(), "Amount=", Value.Amount, "Timespan=", Value.Timespan.ToStringTwoComponentShort()];
}
