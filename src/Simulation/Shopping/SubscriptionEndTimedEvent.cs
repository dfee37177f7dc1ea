/*
 * Waits in the sandbox's timed events until a subscription's ValidUntil, then has the client's
 * presenters refresh. Create queues the event, and ExtendValidity replaces the one that is pending
 * when the end moves. The time is handed to the base when the event is constructed, so changing
 * ValidUntil alone doesn't move an event that is already queued.
 */
using Simulation.Model;
using Simulation.Model.Timed;

namespace Simulation.Shopping;

/// <summary>A subscription is over. Its benefits have ended by themselves; whoever shows them has to know.</summary>
public sealed class SubscriptionEndTimedEvent(SandboxData sandbox, IAPSubscriptionData subscription) : SandboxTimedEvent(sandbox, subscription.ValidUntil)
{
    /// <summary>
    /// Kept so that ExtendValidity can find the event that belongs to a given subscription.
    /// </summary>
    private readonly IAPSubscriptionData _subscription = subscription;

    public static void Create(SandboxData sandbox, IAPSubscriptionData subscription)
    {
        sandbox.LogNoTrace("SubscriptionEndTimedEvent Create subscription event", subscription.Info.ID);
        sandbox.LogNoTrace(
            "SubscriptionEndTimedEvent Create subscription event time :",
            subscription.ValidUntil.ToDateTimeLocal(), ">", Timekeeper.CurrentPhysicsStamp.ToDateTimeLocal());
        sandbox.TimedEvents.Add(new SubscriptionEndTimedEvent(sandbox, subscription));
    }

    public static void ExtendValidity(SandboxData sandbox, IAPSubscriptionData subscription, Timestamp newEnd)
    {
        sandbox.LogNoTrace("SubscriptionEndTimedEvent ExtendValidity");
        // Without this the old event would stay queued beside the new one and announce the end too
        // early.
        Remove<SubscriptionEndTimedEvent>(sandbox, pending => pending._subscription == subscription);
        sandbox.LogNoTrace("SubscriptionEndTimedEvent ExtendValidity old event removed ", newEnd.ToDateTimeLocal());
        // Must come before Create, because the new event takes its time from ValidUntil.
        subscription.ValidUntil = newEnd;
        Create(sandbox, subscription);
        sandbox.LogNoTrace("SubscriptionEndTimedEvent ExtendValidity new event created");
    }

    public override void RunEvent()
    {
        // Only presenters are called below, so the event does nothing outside the client.
        if (!IsClient) return;

        Presenters.Players.BenefitsChanged();
        Presenters.Shop.PurchaseFinished();
    }
}
