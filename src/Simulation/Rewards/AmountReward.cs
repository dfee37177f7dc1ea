using Simulation.Inventories;
using Simulation.Model;

namespace Simulation.Rewards;

/// <summary>An amount of something that the player has a counter for.</summary>
public abstract class AmountReward : Reward<int>
{
    public override InventoryItem? GetRewardAsItem() => null;
    public override bool IsInstantReward() => true;
    public override void SetRewardAmount(Dictionary<string, object> data) => Value = (int)data["Value"];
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
