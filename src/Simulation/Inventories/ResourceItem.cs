using Simulation.Model;
using Simulation.Rewards;

namespace Simulation.Inventories;

/// <summary>An amount of something that the player has a counter for.</summary>
public abstract class ResourceItem : InventoryItem
{
    public int Value;

    protected ResourceItem() => Type = InventoryType.ResourceItem;

    public override string GetHashID() => $"{GetType().Name}_{Value}";
    public override int GetValue() => Value;
    public override void SetValue(int value) => Value = value;
    public override int GetAmount() => Amount;

    public override void Use()
    {
        if (!IsHeld) return;
        // In this order a player who never returns from a broken link may have both, but never neither.
        Reward.GiveRewardAsItem(SandboxData.Client!);
        Consume();
    }
}
