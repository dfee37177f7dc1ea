/*
 * Ends the ordinary bundle's offer at its end stamp: the bundle rests, the offer is cleared and
 * IAPShop looks for the next one. IAPShop creates and withdraws the event together with the offer,
 * and Resume queues it again from the offer in the player's record.
 */
using Simulation.Model;
using Simulation.Model.Timed;

namespace Simulation.Shopping;

/// <summary>The ordinary bundle's time is over: it rests, and the next one is offered.</summary>
public sealed class IAPBundleTimedEvent(SandboxData sandbox, Timestamp endStamp) : SandboxTimedEvent(sandbox, endStamp)
{
    public static void Create(SandboxData sandbox, Timestamp endStamp) => sandbox.TimedEvents.Add(new IAPBundleTimedEvent(sandbox, endStamp));
    public static void Withdraw(SandboxData sandbox) => sandbox.TimedEvents.RemoveAll(pending => pending is IAPBundleTimedEvent);

    public static void Resume(SandboxData sandbox)
    {
        if (sandbox.Player!.SimpleBundleOffer is { } offer) Create(sandbox, offer.EndStamp);
    }

    public override void RunEvent()
    {
        Player.SimpleBundleOffer?.Bundle?.CreatePlayerCooldown(Sandbox);
        // Cleared before the check, which with isReplace false would otherwise keep an offer whose
        // bundle is still known.
        Player.SimpleBundleOffer = null;
        IAPShop.CheckPlayerBundles(Sandbox, isReplace: false);
    }
}
