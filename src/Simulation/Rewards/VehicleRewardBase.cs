/*
 * Shares what vehicle rewards have in common: handing them out at once, never as an inventory
 * item, and finding their picture. GetValue applies the scalers through the Scale method that each
 * subclass supplies, while GiveReward and GetImage use Value as it stands.
 */
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Model;
using Simulation.Sounds;

namespace Simulation.Rewards;

/// <summary>The common part of fixed and level-dependent vehicles.</summary>
public abstract class VehicleRewardBase : Reward<VehicleRewardData>
{
    public override bool IsMultiScalable => false;

    /// <summary>
    /// Value.Type must be set before this is read, which GetImage does.
    /// </summary>
    protected Parameters.VehicleInfo Vehicle => Parameters.Current.VehicleInfos[Value.Type!];

    public override void GiveReward(SandboxData sandbox, bool isPurchase) => Value.Reward(sandbox);
    public override InventoryItem? GetRewardAsItem() => null;
    public override bool IsInstantReward() => true;
    public override void InvokeClaimEffect(SceneObject sourceTransform, bool toInventory) => Presenters.Rewards.VehicleClaimed(sourceTransform, GetImage());
    /// <summary>
    /// Levels count from 1, so a Value.Level of 0 is out of range here.
    /// </summary>
    public override Sprite? GetImage() => Vehicle.GetObjectInfo(Value.Variant ?? "").LevelInfos[Value.Level - 1].Sprite;
    public override Sprite? GetIcon() => GetImage();
    public override UIAudioTypes GetClip() => UIAudioTypes.GainVehicle;
    public override InventoryType GetInventoryType() => InventoryType.DataItem;

    /// <summary>
    /// Each scaler runs, but only the last result is returned; they don't build on one another. The
    /// check for an empty list must come first, because [^1] throws on one.
    /// </summary>
    public override VehicleRewardData GetValue(bool forceBaseValue, SandboxData sandbox) =>
        forceBaseValue || Scalers.Count == 0 ? Value : Scalers.ConvertAll(scaler => Scale(scaler.Object, sandbox))[^1];

    public override List<object?> GetRewardLog() =>
        ["Reward:", "Type=", Value.Type, "Variant=", Value.Variant, "Amount=", Value.Amount, "Level=", Value.Level];

    protected abstract VehicleRewardData Scale(RewardModifier modifier, SandboxData sandbox);
}
