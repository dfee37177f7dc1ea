using Simulation.Inventories;
using Simulation.Model;

namespace Simulation.Rewards;

public class PlayerXpReward : AmountReward
{
    public override void GiveReward(SandboxData sandbox, bool isPurchase) => sandbox.Player!.Experience += Value;

    public override object? GiveRewardAsItem(SandboxData sandbox)
    {
        GiveReward(sandbox, false);
        sandbox.SendEvent.AddExperience(Value);
        return null;
    }

    // Nobody hands out experience to be kept or to fly across the screen.
    public override InventoryItem? GetRewardAsItem() => throw new NotSupportedException();
    public override bool IsInstantReward() => throw new NotSupportedException();

    public override List<object?> GetRewardLog() => ["Reward:", "Type=PlayerXP", " Amount=", Value];

    protected override int Scale(RewardModifier modifier, SandboxData sandbox, int value) => modifier.Scale(this, sandbox, value);
    protected override AmountReward CreateEmpty() => new PlayerXpReward();
}
