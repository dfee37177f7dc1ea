/*
 * Handles what a player does in a live event: ranking, targets, tiers, tickets, shop and ads. Most
 * handlers fetch the player's own event through Find, check the request against its league or the
 * event parameters, and leave the change itself to the player's Events. True means that something
 * was granted now, false that nothing changed, and a RefusalException that the request can't be
 * right.
 */
using Server.Worlds;
using Simulation.Configuration;
using Simulation.LiveEvents;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.LiveEvents;

namespace Server.Rules.LiveEvents;

/// <summary>Tickets, and what they buy. Who asks for something a second time has had his answer with the first.</summary>
internal static class LiveEventRules
{
    /// <summary>The part of a target's points that may have arrived at the client and not yet here.</summary>
    private const float ShareUnderWay = 0.2f;

    private static EventParameters Rules => Parameters.Current.EventParameters;

    public static void See(World world, EventParam data) => Find(world, data).IsSeen = true;

    public static void TellRanking(World world, EventParam data) => world.TellAtLength(SimulatonDataPacketTypes.EventLeaderboard, () =>
    {
        // An event that the player doesn't have gives an empty ranking and no refusal, so whoever
        // waits for the list gets an answer.
        var ranking = world.Player.Events.Find(data.Event) is { } played ? world.Schedule.Rank(played) : [];
        return new EventLeaderboardParam
        {
            Event = data.Event,
            Leaderboard = ranking.ConvertAll(entry => new EventLeaderboardEntry.SerializedWithProfile(entry)),
        };
    });

    public static bool TryCollectTarget(World world, EventIndexParam data)
    {
        var played = Find(world, data);
        var target = played.LeagueInfo.Targets.ElementAtOrDefault(data.Index) ?? throw new RefusalException("there is no such target");
        // The index has been checked against the targets only, so this list must be as long as
        // theirs.
        if (played.TargetsCollected[data.Index]) return false;

        var missing = target.Points - played.Points;
        // For a target of 1000 points, 800 are enough, as 200 may be under way; 799 are refused.
        // With more points than needed the number is negative and passes.
        if (missing > target.Points * ShareUnderWay) throw new RefusalException("the target isn't reached");
        if (missing > 0) Journal.Write($"{world} grants a target that lacks {missing} of {target.Points}");
        world.Player.Events.CollectTarget(played, data.Index);
        return true;
    }

    public static bool TryCollectTier(World world, EventParam data)
    {
        // No such event and nothing to collect are treated alike.
        if (world.Player.Events.Find(data.Event) is not { TierCollectable: > 0 } played)
        {
            // A ranking ends the view's wait as well.
            TellRanking(world, data);
            return false;
        }
        world.Player.Events.CollectTier(played);
        return true;
    }

    public static bool TryBuyTickets(World world, EventParam data)
    {
        var played = Find(world, data);
        var isSoldOut = played.TicketsPurchased >= Rules.EventTicketPurchaseLimit;
        // Called even at the limit, with the purchase marked as owned; the tickets themselves are
        // added only below it.
        world.Buy(Rules.EventTicketPurchasePrice, isOwned: isSoldOut);
        if (!isSoldOut) world.Player.Events.BuyTickets(played);
        return !isSoldOut;
    }

    public static bool TryBuyItem(World world, EventIndexParam data)
    {
        var played = Find(world, data);
        var offer = played.LeagueInfo.Shop.ElementAtOrDefault(data.Index) ?? throw new RefusalException("the shop has no such thing");
        // Asked before the tickets are counted: a repeat often comes when they are already spent,
        // and must end in false, not in a refusal.
        if (played.ShopPurchased[data.Index] > 0) return false;
        if (world.Player.Events.Tickets < offer.TicketCost) throw new RefusalException("too few tickets");

        world.Player.Events.BuyItem(played, data.Index);
        return true;
    }

    /// <summary>The answer carries the time that holds.</summary>
    public static bool TryCountAd(World world, EventTimestampParam data)
    {
        var played = Find(world, data);
        if (played.TicketAdsWatched >= Rules.EventTicketAdWatchLimit) return false;
        // The tolerance is on the player's side: an ad counts that much before the cooldown has
        // run out by this clock.
        if (played.TicketAdLastWatched + Rules.EventTicketAdWatchCooldown > world.Stamp + World.Tolerance) return false;

        // Written back into the payload, so the time that starts the next cooldown is also the one
        // the client is told.
        data.Timestamp = world.Accept(data.Timestamp, world.Stamp);
        world.Player.Events.WatchAd(played, data.Timestamp);
        return true;
    }

    private static EventData Find(World world, EventParam data) =>
        world.Player.Events.Find(data.Event) ?? throw new RefusalException("the player has no such event");
}
