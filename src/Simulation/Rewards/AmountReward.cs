using Engine.Pictures;
using Engine.Scenes;
using Newtonsoft.Json;
using Simulation.Catalog;
using Simulation.Inventories;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Shopping;
using IAPType = Simulation.Configuration.Parameters.InAppProduct.IAPType;

namespace Simulation.Rewards;

/// <summary>An amount of something that the player has a counter for.</summary>
public abstract class AmountReward : Reward<int>
{
    /// <summary>The amount that the player will see on the counter.</summary>
    protected virtual int ShownAmount => Value;

    [JsonIgnore] public abstract string NameOfMany { get; }
    protected abstract IAPType Resource { get; }
    protected abstract CardType Card { get; }
    protected abstract IconNames ClaimIcon { get; }

    public override InventoryItem? GetRewardAsItem() => null;
    public override bool IsInstantReward() => true;
    public override void InvokeClaimEffect(SceneObject sourceTransform, bool toInventory) =>
        Presenters.Rewards.ResourceClaimed(sourceTransform, Card, ClaimIcon, ShownAmount);
    public override void SetRewardAmount(Dictionary<string, object> data) => Value = (int)data["Value"];

    public override string GetRewardValue(bool doShort) => doShort
        ? LocalizationHelper.FormatInt(ShownAmount)
        : LocalizationHelper.FormatAmount(string.Format(LocalizedTerms.Utility.PLUS_VALUE_PARAMS_0, ShownAmount), NameOfMany);

    public override string GetRewardValueSingle() => LocalizationHelper.FormatInt(ShownAmount);
    public override Sprite? GetImage() => ObjectParams.Current.GetResourceSprite(Resource, ShownAmount);
    public override Sprite? GetIcon() => ObjectParams.Current.GetResourceSprite(Card);
    public override InventoryType GetInventoryType() => InventoryType.ResourceItem;

    /// <summary>A scaled amount keeps two digits, so that it looks chosen.</summary>
    public override int GetValue(bool forceBaseValue, SandboxData sandbox)
    {
        if (forceBaseValue || Scalers.Count == 0) return Value;

        var value = Value;
        foreach (var scaler in Scalers) value = Scale(scaler.Object, sandbox, value);
        return MathHelpers.RoundToNearestFactor(value);
    }

    public override Reward Copy(SandboxData sandbox)
    {
        var copy = CreateEmpty();
        copy.Value = GetValue(false, sandbox);
        return copy;
    }

    protected abstract int Scale(RewardModifier modifier, SandboxData sandbox, int value);

    /// <summary>A reward of the same kind, without an amount.</summary>
    protected abstract AmountReward CreateEmpty();
}
