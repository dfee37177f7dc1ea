/*
 * Turns steps on the daily reward tracks, the shop's daily reward and developer gifts into packets
 * for the other end. The public methods choose a packet type and hand it to Send, directly or
 * through the private helpers at the end, which wrap an index, a time, or an index with the
 * present time. The shop claim also counts toward the goals; the other methods touch no local
 * state, so a caller that skips its own change leaves the two ends apart. The packet type alone
 * tells the tracks apart, since they share the same payload shapes.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Shopping;
using Collectibles = Simulation.Goals.GoalSystem.HardCoded.Collectibles;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Simulation.Events;

/// <summary>The tracks have changed already; these tell the server. Nothing comes back.</summary>
public sealed partial class SandboxEventSender
{
    /// <summary>
    /// The chain travels in the payload's ID field, the same place where the claims put a reward's
    /// index, so the packet type decides how the number is read.
    /// </summary>
    public void AdDailyRewardsGenerated(int chain) => SendIndex(Types.AdDailyRewardsGenerated, chain);
    /// <summary>
    /// Uses IDIndexParam and not SendIndex's IDParam: the index goes into ID, and the payload's
    /// Index is not set here. A receiver has to read ID.
    /// </summary>
    public void AdDailyRewardsUnlocked(int index) => Send(Types.AdDailyRewardsUnlocked, new IDIndexParam { ID = index });

    public void AdDailyRewardsClaimed(int index, bool toInventoryIfPossible) =>
        Send(Types.AdDailyRewardsClaimed, new AdRewardParam { ID = index, ToInventoryIfPossible = toInventoryIfPossible });

    public void CalendarDailyRewardsGenerated() => Send(Types.CalendarDailyRewardsGenerated);
    public void CalendarRewardsAdvanced(Timestamp time) => SendVisit(Types.CalendarDailyRewardAdvanced, time);
    /// <summary>
    /// Carries the time of the claim as well as the index, while CalendarMarkRewardAsClaimed sends
    /// the index alone.
    /// </summary>
    public void CalendarDailyRewardClaimed(int index) => SendIndexAndNow(Types.CalendarDailyRewardClaimed, index);
    public void CalendarMarkRewardAsClaimed(int index) => SendIndex(Types.CalendarMarkRewardAsClaimed, index);
    public void CalendarDailyRewardReclaimed(int index, bool fromAd) => Send(Types.CalendarDailyRewardReclaimed, new IDFlagParam { ID = index, Flag = fromAd });

    public void ConsecutiveDailyRewardsGenerated(int chain) => SendIndex(Types.ConsecutiveDailyRewardsGenerated, chain);
    public void ConsecutiveDailyRewardAdvanced(Timestamp time) => SendVisit(Types.ConsecutiveDailyRewardAdvanced, time);
    public void ConsecutiveDailyRewardClaimed(int index) => SendIndex(Types.ConsecutiveDailyRewardClaimed, index);
    public void ConsecutiveMarkRewardAsClaimed(int index) => SendIndex(Types.ConsecutiveMarkRewardAsClaimed, index);
    public void ConsecutiveDailyRewardRedeemed(int index) => SendIndexAndNow(Types.ConsecutiveDailyRewardRedeemed, index);

    public void ProgressiveDailyRewardsGenerated(int chain) => SendIndex(Types.ProgressiveDailyRewardsGenerated, chain);
    public void ProgressiveDailyRewardAdvanced(Timestamp time) => SendVisit(Types.ProgressiveDailyRewardAdvanced, time);
    public void ProgressiveDailyRewardClaimed(int index) => SendIndex(Types.ProgressiveDailyRewardClaimed, index);
    public void ProgressiveMarkRewardAsClaimed(int index) => SendIndex(Types.ProgressiveMarkRewardAsClaimed, index);

    public void ShopDailyRewardAdvanced(Timestamp time) => SendVisit(Types.ShopDailyRewardAdvanced, time);
    public void ShopDailyRewardGenerated(Timestamp time) => SendVisit(Types.ShopDailyRewardGenerated, time);

    /// <summary>Each end counts it for the goals by itself.</summary>
    public void ShopDailyRewardClaimed()
    {
        // Counts the claim on this end. Calling GoalTrackCollectible for the same claim would
        // count it a second time.
        _processor.TrackCollectAction(Collectibles.Shop);
        Send(Types.ShopDailyRewardClaimed);
    }

    public void DeveloperGiftClaimed(Parameters.DeveloperGift gift) => Send(Types.DeveloperGiftClaimed, new DeveloperGiftParam { DeveloperGift = gift });

    /// <summary>Lets testers claim a gift again. They have taken the mark away; the notes stay.</summary>
    public void DeveloperGiftUnClaimed(Parameters.DeveloperGift gift) => Send(Types.DeveloperGiftUnClaimed, new DeveloperGiftParam { DeveloperGift = gift });

    private void SendIndex(Types type, int index) => Send(type, new IDParam<int> { ID = index });
    /// <summary>
    /// The caller supplies the time, so the packet can carry the very stamp that the track was
    /// changed with.
    /// </summary>
    private void SendVisit(Types type, Timestamp time) => Send(type, new TimestampParam { Timestamp = time });
    /// <summary>
    /// Reads the clock while sending, so this must be called at the moment of the claim; a delayed
    /// call would report a later time.
    /// </summary>
    private void SendIndexAndNow(Types type, int index) => Send(type, new IDTimestampParam<int> { ID = index, Timestamp = Timekeeper.CurrentPhysicsStamp });
}
