using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Model;

namespace Simulation.Rewards;

/// <summary>What fixed and level-dependent boosters have in common.</summary>
public abstract class BoosterRewardBase : Reward<BoosterRewardData>
{
    public override bool IsMultiScalable => false;

    /// <summary>Where an inventory item keeps the amount.</summary>
    protected abstract string AmountKey { get; }

    public override void GiveReward(SandboxData sandbox, bool isPurchase) => Value.Reward(sandbox);

    public override object? GiveRewardAsItem(SandboxData sandbox)
    {
        sandbox.SendEvent.StartBooster("0", Value.Amount, Value.BoosterType, Value.Timespan);
        return null;
    }

    public override void SetRewardAmount(Dictionary<string, object> data) => Value = new()
    {
        Amount = (int)data[AmountKey],
        BoosterType = (Parameters.PurchasedCurrencyConversion.CustomType)data["CustomType"],
        Timespan = (QelTimespan)data["Duration"],
    };

    public override InventoryType GetInventoryType() => InventoryType.BoosterItem;
}
