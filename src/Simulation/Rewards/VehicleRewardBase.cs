using Simulation.Inventories;
using Simulation.Model;

namespace Simulation.Rewards;

/// <summary>What fixed and level-dependent vehicles have in common.</summary>
public abstract class VehicleRewardBase : Reward<VehicleRewardData>
{
    public override bool IsMultiScalable => false;

    public override void GiveReward(SandboxData sandbox, bool isPurchase) => Value.Reward(sandbox);
    public override InventoryItem? GetRewardAsItem() => null;
    public override bool IsInstantReward() => true;
    public override InventoryType GetInventoryType() => InventoryType.DataItem;

    public override VehicleRewardData GetValue(bool forceBaseValue, SandboxData sandbox) =>
        forceBaseValue || Scalers.Count == 0 ? Value : Scalers.ConvertAll(scaler => Scale(scaler.Object, sandbox))[^1];

    public override List<object?> GetRewardLog() =>
        ["Reward:", "Type=", Value.Type, "Variant=", Value.Variant, "Amount=", Value.Amount, "Level=", Value.Level];

    protected abstract VehicleRewardData Scale(RewardModifier modifier, SandboxData sandbox);
}
