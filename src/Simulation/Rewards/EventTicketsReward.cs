using Simulation.Model;

namespace Simulation.Rewards;

public class EventTicketsReward : AmountReward
{
    public override void GiveReward(SandboxData sandbox, bool isPurchase) => sandbox.Player!.Events.Tickets += Value;

    public override object? GiveRewardAsItem(SandboxData sandbox)
    {
        GiveReward(sandbox, false);
        sandbox.SendEvent.AddEventTickets(Value);
        return null;
    }

    public override List<object?> GetRewardLog() => ["Reward:", " Type=EventTickets", " Amount=", Value];

    protected override int Scale(RewardModifier modifier, SandboxData sandbox, int value) => modifier.Scale(this, sandbox, value);
    protected override AmountReward CreateEmpty() => new EventTicketsReward();
}
