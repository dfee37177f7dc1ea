using Simulation.Model;

namespace Simulation.Rewards;

public class FuelReward : AmountReward
{
    public override void GiveReward(SandboxData sandbox, bool isPurchase) => sandbox.Player!.AddFuel(Value, isPurchase);

    public override object? GiveRewardAsItem(SandboxData sandbox)
    {
        GiveReward(sandbox, false);
        sandbox.SendEvent.AddFuel(Value);
        return null;
    }

    public override List<object?> GetRewardLog() => ["Reward:", " Type=Fuel", " Amount=", Value];

    protected override int Scale(RewardModifier modifier, SandboxData sandbox, int value) => modifier.Scale(this, sandbox, value);
    protected override AmountReward CreateEmpty() => new FuelReward();
}
