using Simulation.Inventories;
using Simulation.Model;

namespace Simulation.Rewards;

/// <summary>A decoration that waits at the headquarters until the player places it.</summary>
public class DecorationReward : Reward<DecorationRewardData>
{
    public override bool AllowScaling => false;
    public override bool IsMultiScalable => false;

    public override void GiveReward(SandboxData sandbox, bool isPurchase) { }

    public override object? GiveRewardAsItem(SandboxData sandbox)
    {
        GiveReward(sandbox, false);
        return null;
    }

    public override InventoryItem? GetRewardAsItem() => throw new NotSupportedException();
    public override bool IsInstantReward() => throw new NotSupportedException();
    public override void SetRewardAmount(Dictionary<string, object> data) => Value = new() { Type = data["DecorationType"] as string };
    public override InventoryType GetInventoryType() => InventoryType.DataItem;

    public override DecorationRewardData GetValue(bool forceBaseValue, SandboxData sandbox) =>
        forceBaseValue || Scalers.Count == 0 ? Value : Scalers.ConvertAll(scaler => scaler.Object.Scale(this, sandbox))[^1];

    public override Reward Copy(SandboxData sandbox) => new DecorationReward { Value = GetValue(false, sandbox) };
    public override List<object?> GetRewardLog() => ["Reward:", "Type=", "Decoration", "Name=", Value.Type];
}
