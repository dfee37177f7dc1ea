using Engine.Scenes;
using Simulation.Inventories;
using Simulation.Localization;
using Simulation.Model;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Rewards;

/// <summary>A booster that the player's level chooses.</summary>
public class AnyBoosterReward : BoosterRewardBase
{
    protected override string AmountKey => "Amount";

    public override bool IsInstantReward() => true;
    public override InventoryItem? GetRewardAsItem() => null;

    public override void InvokeClaimEffect(SceneObject sourceTransform, bool toInventory) =>
        Presenters.Rewards.BoosterClaimed(sourceTransform, Value.BoosterType, toInventory: false);

    public override string GetRewardValue(bool doShort)
    {
        var isForDrivers = Value.BoosterType == CustomType.ExtraDrivers;
        if (doShort) return LocalizationHelper.FormatPeriod(isForDrivers ? string.Format(LocalizedTerms.Utility.PLUS_VALUE_PARAMS_0, Value.Amount) : "", Time);
        return Describe(isForDrivers ? string.Format(LocalizedTerms.Utility.TIMES_VALUE_PARAM_0, Value.Amount) : "");
    }

    public override BoosterRewardData GetValue(bool forceBaseValue, SandboxData sandbox) =>
        forceBaseValue || Scalers.Count == 0 ? Value : Scalers.ConvertAll(scaler => scaler.Object.Scale(this, sandbox))[^1];

    public override Reward Copy(SandboxData sandbox) => new AnyBoosterReward { Value = GetValue(false, sandbox) };

    public override List<object?> GetRewardLog() =>
        ["Reward:", "Type=", Value.BoosterType.ToString(), $"Amount={Value.Amount}", "Timespan=", Value.Timespan.ToStringTwoComponentShort()];
}
