/*
 * Applies weekly event messages to Player.Events and then tells the presenters, so that they see
 * the new state. EventStart brings an event in, the handlers for targets, tiers, tickets and shop
 * items work on it, and EventEnd closes it. FindClientEvent gives null on the server, which stops
 * the handlers that use it; the ad handler looks the event up directly and so runs on both sides.
 */
using Simulation.Configuration;
using Simulation.LiveEvents;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.LiveEvents;
using Simulation.Sounds;

namespace Simulation.Events;

/// <summary>The server's decisions about the weekly events. One that the player doesn't have is passed over.</summary>
public sealed partial class SandboxEventReceiver
{
    /// <summary>
    /// Looked up anew at each use, so it follows Parameters.Current if that changes.
    /// </summary>
    private static EventParameters EventRules => Parameters.Current.EventParameters;

    public void RequestEvent(SimulationDataPacket packet) { }
    public void EventSeen(SimulationDataPacket packet) => Read<EventParam>(packet);
    public void EventPanelOpened(SimulationDataPacket packet) => Read<IDParam<string>>(packet);
    public void EventPanelClosed(SimulationDataPacket packet) { }

    public void EventStart(SimulationDataPacket packet)
    {
        var data = packet.GetData<EventLeagueParam>();
        // An event that the current rules don't know is passed over as well.
        if (!IsClient || EventRules.EventWithId(data.Event) is not { } info) return;
        // Start can return null, and then nothing is shown. The starting moment is taken from the
        // packet.
        if (Player.Events.Start(info, data.League, MomentOf(packet)) is { } started) Presenters.LiveEvents.Started(started);
    }

    public void EventEnd(SimulationDataPacket packet)
    {
        var data = packet.GetData<EventTierParam>();
        if (FindClientEvent(data) is not { } ended) return;
        Player.Events.End(ended, data.Tier);
        Presenters.LiveEvents.Ended(ended);
        // An event without targets counts as having its last target at 0 points.
        var lastTarget = ended.LeagueInfo.Targets.LastOrDefault()?.Points ?? 0;
        // The last argument is how many points were missing: with a last target of 500, a player
        // with 420 points missed 80, and one with 650 missed 0 rather than -150.
        Presenters.Analytics.EventEnded(ended, lastTarget, Math.Max(0, lastTarget - ended.Points));
    }

    public void EventLeaderboard(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var data = packet.GetData<EventLeaderboardParam>();
        var entries = data.Leaderboard.ConvertAll(row => new EventLeaderboardEntry(row));
        // Works on the whole list, so all rows must be converted before it, and it must run before
        // the presenter gets the entries.
        EventLeaderboardEntry.PopulateRanksTiers(entries);
        Presenters.LiveEvents.LeaderboardReceived(data.Event, entries);
    }

    public void EventTargetCollect(SimulationDataPacket packet)
    {
        var data = packet.GetData<EventIndexParam>();
        // A target collected before is skipped, so a repeated message brings no second reward,
        // sound or report. The index must fit both TargetsCollected and the league's Targets.
        if (FindClientEvent(data) is not { } played || played.TargetsCollected[data.Index]) return;
        Player.Events.CollectTarget(played, data.Index);
        Presenters.LiveEvents.TargetCollected(played, data.Index, played.LeagueInfo.Targets[data.Index].Tickets);
        Presenters.Sounds.Play(UIAudioTypes.GainNotes);
        Presenters.Analytics.EventTargetCollected(played, data.Index);
    }

    public void EventTierCollect(SimulationDataPacket packet)
    {
        // The pattern keeps the tier in a local before CollectTier runs, so the lines below don't
        // depend on what that does to TierCollectable. 0 means that there is nothing to collect.
        if (FindClientEvent(packet.GetData<EventParam>()) is not { TierCollectable: > 0 and var tier } played) return;
        Player.Events.CollectTier(played);
        // Tiers count from 1 and the list from 0, so tier 1 reads EventTiers[0].
        Presenters.LiveEvents.TierCollected(played, tier, EventRules.EventTiers[tier - 1].Tickets);
        Presenters.Sounds.Play(UIAudioTypes.GainNotes);
        Presenters.Analytics.EventTierCollected(played, tier);
    }

    public void EventTicketAdWatch(SimulationDataPacket packet)
    {
        var data = packet.GetData<EventTimestampParam>();
        if (Player.Events.Find(data.Event) is not { } played) return;
        // The time comes from the payload's own timestamp, not from MomentOf as in EventStart.
        Player.Events.WatchAd(played, data.Timestamp);
        if (IsClient) Presenters.LiveEvents.TicketAdWatched(played, EventRules.EventTicketAdWatchAmount);
    }

    public void EventTicketPurchase(SimulationDataPacket packet)
    {
        if (FindClientEvent(packet.GetData<EventParam>()) is not { } played) return;
        Player.Events.BuyTickets(played);
        // BuyTickets is given no amount, so the number shown is read from the rules.
        Presenters.LiveEvents.TicketsPurchased(played, EventRules.EventTicketPurchaseAmount);
    }

    public void EventShopPurchase(SimulationDataPacket packet)
    {
        var data = packet.GetData<EventIndexParam>();
        if (FindClientEvent(data) is not { } played) return;
        Player.Events.BuyItem(played, data.Index);
        Presenters.LiveEvents.ItemPurchased(played, data.Index);
        Presenters.Sounds.Play(UIAudioTypes.GainNotes);
    }

    /// <summary>The player's event; none on the server, which has rules of its own for these.</summary>
    private EventData? FindClientEvent(EventParam data) => IsClient ? Player.Events.Find(data.Event) : null;
}
