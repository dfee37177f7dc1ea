/*
 * Checks the client's daily reward events against the player's own tracks and then lets those
 * tracks change themselves; nothing is kept here between calls. A claim that isn't open gives
 * false and leaves the track alone, while an event that breaks a rule ends in a RefusalException.
 * Times sent by the client pass through Believe before they count. New chains go through Begin,
 * which takes condition and creation as delegates, so that one condition can be asked at two
 * moments. At hands work to the world as an offset from its stamp.
 */
using Server.Worlds;
using Simulation.DailyRewards;
using Simulation.Model;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Shopping;
using Simulation.Rewards;
using Collectibles = Simulation.Goals.GoalSystem.HardCoded.Collectibles;

namespace Server.Rules.Goods;

/// <summary>The tracks follow the client's, as far as the clock here bears it out. Nothing is given that isn't claimable here.</summary>
internal static class DailyRewardRules
{
    /// <summary>After a broken link the server hears of a visit so much later.</summary>
    private static readonly QelTimespan LongestDelay = QelTimespan.FromMinutes(30) + World.Tolerance;

    public static void Visit<T>(World world, DailyRewardsBase<T> track, TimestampParam data) where T : StatefulContainer
    {
        // A time that isn't believed doesn't cost the player his visit: it then counts at the
        // server's own stamp. The same value sets the clock for At and goes to TryAdvance, so the
        // two can't disagree.
        var time = Believe(world, data.Timestamp);
        At(world, time, () => track.TryAdvance(world.Sandbox, time));
    }

    public static void BeginMonth(World world, NoDataParam data)
    {
        var calendar = world.Player.CalendarRewards;
        Begin(world, () => calendar.IsOutdated(world.Sandbox), calendar.Create);
    }

    public static void BeginStreak(World world, IDParam<int> data)
    {
        var streak = world.Player.ConsecutiveRewards;
        // A new streak needs the expected number and one of three states: no chain yet, a failed
        // one, or one claimed to its end whose next interval has come. Without that last wait, a
        // finished streak could be followed by another in the same interval.
        Begin(world, () => data.ID == streak.NextChain && (streak.HasNoChain || streak.ChainFailed || IsOver()), streak.Create);

        bool IsOver() => streak.AreAllClaimed() && streak.IsNextIntervalAfterLastVisit(world.Sandbox);
    }

    public static void BeginCounting(World world, IDParam<int> data)
    {
        var visits = world.Player.ProgressiveRewards;
        Begin(world, () => data.ID == visits.NextChain && (visits.HasNoChain || visits.AreAllClaimed()), visits.Create);
    }

    public static void BeginAds(World world, IDParam<int> data)
    {
        var ads = world.Player.AdRewards;
        Begin(world, () => data.ID == ads.NextChain && ads.IsOutdated(world.Sandbox), ads.Create);
    }

    /// <summary>When that finishes a chain, the client's next event begins the new one.</summary>
    public static bool TryClaim<T>(World world, ClaimableRewards<T> track, IDParam<int> data) where T : DailyRewardContainer
    {
        // An ID without a reward fails this pattern as well, so unknown and already claimed
        // entries both give false.
        if (track.GetReward(data.ID) is not { CanBeClaimed: true }) return false;
        track.GiveReward(world.Sandbox, data.ID);
        return true;
    }

    /// <summary>The item follows as an event of its own.</summary>
    public static bool TryKeep<T>(ClaimableRewards<T> track, IDParam<int> data) where T : DailyRewardContainer
    {
        if (track.GetReward(data.ID) is not { CanBeClaimed: true } entry) return false;
        entry.MarkAsClaimed();
        return true;
    }

    public static void ReclaimDay(World world, IDFlagParam data)
    {
        var calendar = world.Player.CalendarRewards;
        // Checked before the price is taken, so a refused day costs nothing. The flag marks a day
        // paid for with an ad, which is why the notes are left alone then.
        if (!calendar.CanReclaim(world.Player, data.ID, fromAd: data.Flag)) throw new RefusalException("that day can't be had back");
        if (!data.Flag) world.Player.PayWithNotes(calendar.GetReclaimPrice());
        calendar.RecoverReward(data.ID);
    }

    public static void RecoverStreak(World world, IDTimestampParam<int> data)
    {
        var streak = world.Player.ConsecutiveRewards;
        if (data.ID != streak.Index) throw new RefusalException("the streak isn't broken there");
        if (!streak.ChainFailed)
        {
            world.TurnDown(streak.GetRecoveryPrice());
            return;
        }
        world.Player.PayWithNotes(streak.GetRecoveryPrice());
        // Recovery comes after the payment and at a believed time, so a late message within the
        // window still mends the streak at the moment the client did.
        streak.RecoverReward(Believe(world, data.Timestamp));
    }

    public static bool TryUnlockAd(World world, IDParam<int> data)
    {
        if (!world.Player.AdRewards.CanUnlock(data.ID)) return false;
        world.Player.AdRewards.RewardGained(world.Sandbox, data.ID);
        return true;
    }

    public static void ClaimAd(World world, AdRewardParam data) => world.Player.AdRewards.GiveReward(world.Sandbox, data.ID, data.ToInventoryIfPossible);

    public static bool TryClaimInShop(World world, NoDataParam data)
    {
        if (world.Player.ShopRewards.AreAvailableClaimed()) return false;
        world.Player.ShopRewards.GiveReward(world.Sandbox, null);
        // Counted only after the reward is given; a repeated claim has returned above and doesn't
        // add to the goals.
        world.Processor.TrackCollectAction(Collectibles.Shop);
        return true;
    }

    public static void ClaimGift(World world, DeveloperGiftParam data) => ShopRewards.ClaimGift(world.Sandbox, data.DeveloperGift, null);

    /// <summary>New entries come only when they are due, by this clock or by one that is a little ahead.</summary>
    private static void Begin(World world, Func<bool> isDue, Action<SandboxData> create)
    {
        // Asked at the present stamp first, then once more with the clock put forward by the
        // tolerance. In the second case creation runs at that later time too, or the entry would
        // be made for the period that is just ending.
        if (isDue()) create(world.Sandbox);
        else if (world.At(World.Tolerance, isDue)) At(world, world.Stamp + World.Tolerance, () => create(world.Sandbox));
        else throw new RefusalException("it is not the time for new daily rewards");
    }

    /// <summary>
    /// Both edges belong to the window. With a stamp of 12:00, a visit at 11:35 keeps its time, but
    /// one from beyond the window becomes 12:00 and not the nearest edge.
    /// </summary>
    private static Timestamp Believe(World world, Timestamp time) =>
        time >= world.Stamp - LongestDelay && time <= world.Stamp + World.Tolerance ? time : world.Stamp;

    private static void At(World world, Timestamp time, Action action) => world.At(time - world.Stamp, () =>
    {
        action();
        return true;
    });
}
