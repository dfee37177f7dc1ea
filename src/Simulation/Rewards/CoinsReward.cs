using Simulation.Model;

namespace Simulation.Rewards;

public class CoinsReward : AmountReward
{
    public override void GiveReward(SandboxData sandbox, bool isPurchase) => sandbox.Player!.Coins += Value;

    public override object? GiveRewardAsItem(SandboxData sandbox)
    {
        GiveReward(sandbox, false);
        sandbox.SendEvent.AddCoins(Value);
        return null;
    }

    public override List<object?> GetRewardLog() => ["Reward:", "Type=Coins", "Amount=", Value];

    protected override int Scale(RewardModifier modifier, SandboxData sandbox, int value) => modifier.Scale(this, sandbox, value);
    protected override AmountReward CreateEmpty() => new CoinsReward();
}
