using Engine.Pictures;
using Simulation.Boosters;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Sounds;

namespace Simulation.Rewards;

/// <summary>The common part of fixed and level-dependent boosters.</summary>
public abstract class BoosterRewardBase : Reward<BoosterRewardData>
{
    public override bool IsMultiScalable => false;

    /// <summary>Where an inventory item keeps the amount.</summary>
    protected abstract string AmountKey { get; }

    protected string Time => string.Format(LocalizedTerms.Utility.TIME_FOR_WITH_PARAMS_0, Value.Timespan.ToStringLocalizedReadableShortPartial());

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

    public override string GetRewardValueSingle() => Value.Amount < 1 ? "" : LocalizationHelper.FormatInt(Value.Amount);
    public override Sprite? GetImage() => Booster.GetImageByType(Value.BoosterType);
    public override Sprite? GetIcon() => AssetManager.Instance.Graphic.GetIconFromCustomType(Value.BoosterType);
    public override UIAudioTypes GetClip() => UIAudioTypes.GainBooster;
    public override InventoryType GetInventoryType() => InventoryType.BoosterItem;

    /// <summary>How many, if they are counted, of what and for how long.</summary>
    protected string Describe(string amount) =>
        LocalizationHelper.FormatPeriod(LocalizationHelper.FormatAmount(amount, LocalizationHelper.GetBoosterNameLocalized(Value.BoosterType)), Time);
}
