using Simulation.Model;

namespace Simulation.Rewards;

public class NotesReward : AmountReward
{
    public override void GiveReward(SandboxData sandbox, bool isPurchase) => sandbox.Player!.Notes += Value;

    public override object? GiveRewardAsItem(SandboxData sandbox)
    {
        GiveReward(sandbox, false);
        sandbox.SendEvent.AddNotes(Value);
        return null;
    }

    public override List<object?> GetRewardLog() => ["Reward:", " Type=Notes", " Amount=", Value];

    protected override int Scale(RewardModifier modifier, SandboxData sandbox, int value) => modifier.Scale(this, sandbox, value);
    protected override AmountReward CreateEmpty() => new NotesReward();
}
