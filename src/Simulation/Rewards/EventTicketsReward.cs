/*
 * Adds event tickets to the player's balance. GiveReward changes only this end, and on the client
 * also announces the change to the presenter; GiveRewardAsItem does the same and then tells the
 * server.
 */
using System.Globalization;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Shopping;
using Simulation.Sounds;
using IAPType = Simulation.Configuration.Parameters.InAppProduct.IAPType;

namespace Simulation.Rewards;

public class EventTicketsReward : AmountReward
{
    public override string NameOfMany => LocalizedTerms.General.TYPE_EVENT_TICKETS_PLURAL;
    protected override IAPType Resource => IAPType.EventTickets;
    protected override CardType Card => CardType.EventTickets;
    protected override IconNames ClaimIcon => IconNames.EventTickets;

    public override void GiveReward(SandboxData sandbox, bool isPurchase)
    {
        sandbox.Player!.Events.Tickets += Value;
        if (sandbox.IsClient) Presenters.Rewards.EventTicketsChanged();
    }

    /// <summary>
    /// Null because nothing is left to place or to store once the tickets are booked.
    /// </summary>
    public override object? GiveRewardAsItem(SandboxData sandbox)
    {
        GiveReward(sandbox, false);
        sandbox.SendEvent.AddEventTickets(Value);
        return null;
    }

    /// <summary>
    /// Plain digits in both forms, so 1500 reads "1500" whatever the player's language.
    /// </summary>
    public override string GetRewardValue(bool doShort) => Value.ToString(CultureInfo.InvariantCulture);
    public override string GetRewardValueSingle() => "";
    public override UIAudioTypes GetClip() => UIAudioTypes.GainEventTickets;
    public override List<object?> GetRewardLog() => ["Reward:", " Type=EventTickets", " Amount=", Value];

    /// <summary>
    /// Passing this with its exact type picks the modifier's overload for tickets, so each kind of
    /// reward needs its own override.
    /// </summary>
    protected override int Scale(RewardModifier modifier, SandboxData sandbox, int value) => modifier.Scale(this, sandbox, value);
    protected override AmountReward CreateEmpty() => new EventTicketsReward();
}
