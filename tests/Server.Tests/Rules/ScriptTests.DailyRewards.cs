/*
 * Walks the script through the calendar, consecutive, progressive, shop and ad rewards and the
 * developer gift. The first rows claim what the opening day offers; later ones use Before to let
 * days pass through Sleep, Visit or their variants, so that rewards advance, are missed or start
 * afresh. Each row builds on the dates and claims left by those above it, so a changed number of
 * days shifts what the following rows find.
 */
using Simulation.Configuration;
using Simulation.DailyRewards;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol.Payloads;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Tests.Rules;

public sealed partial class ScriptTests
{
    /// <summary>
    /// Counts from 0, like the other reward indexes here. The reclaim loop stops below this day,
    /// and the next row then claims it with useNow: false.
    /// </summary>
    private const int DayOfDrivers = 11;
    private const int StepOfEndlessFuel = 2;
    private const int StepOfDoublePay = 2;

    /// <summary>
    /// Reads the client's player on each access, so the rows never hold on to one from before a
    /// restart.
    /// </summary>
    private static PlayerData Visitor => PlayerData.Client!;

    /// <summary>The start of the game was the first visit.</summary>
    private static Row[] DailyRewardsRows() =>
    [
        new(Types.CalendarDailyRewardClaimed, _ => Visitor.CalendarRewards.ClaimReward(Visitor.CalendarRewards.Rewards.FindLastIndex(day => day.CanBeClaimed), true)),
        new(Types.CalendarDailyRewardReclaimed, _ => Visitor.CalendarRewards.ReclaimReward(Visitor.CalendarRewards.WatchAdIndex, fromAd: true, 0)),
        new(Types.CalendarDailyRewardReclaimed, world =>
        {
            var calendar = Visitor.CalendarRewards;
            // Goes from the latest missed day back to day 11. With days 11 to 13 missed, it would
            // reclaim 13, 12 and 11 and then stop, as the last missed index is below 11 or absent.
            // It ends because each reclaimed day no longer counts as missed, and the price is
            // asked anew for each one.
            while (calendar.GetLastMissedRewardIndex() is >= DayOfDrivers and var day)
                Unlock(world, calendar.GetReclaimPrice(), () => calendar.ReclaimReward(day, false, 0));
        }),
        new(Types.CalendarMarkRewardAsClaimed, _ => Visitor.CalendarRewards.ClaimReward(DayOfDrivers, useNow: false)),
        // Rewards that are claimed, missed, still to come or not there at all give nothing.
        new(Types.CalendarDailyRewardClaimed, world => Array.ForEach([DayOfDrivers, 0, 27, 99, -1], world.SendEvent.CalendarDailyRewardClaimed)),
        new(Types.ConsecutiveDailyRewardClaimed, _ => Visitor.ConsecutiveRewards.ClaimReward(0, true)),
        new(Types.AdDailyRewardsUnlocked, _ => Visitor.AdRewards.UnlockReward(0)),
        new(Types.AdDailyRewardsUnlocked, world => world.SendEvent.AdDailyRewardsUnlocked(3)),
        new(Types.AdDailyRewardsClaimed, world => Visitor.AdRewards.GiveReward(world, 0, toInventoryIfApplicable: true)),
        new(Types.ShopDailyRewardClaimed, world => Visitor.ShopRewards.GiveReward(world, null), world => world.SendEvent.Send(Types.ShopDailyRewardClaimed, new NoDataParam())),
        new(Types.DeveloperGiftClaimed, ClaimGift, ClaimGift),

        new(Types.CalendarDailyRewardAdvanced, world => Visitor.CalendarRewards.TryAdvance(world, Timekeeper.CurrentPhysicsStamp)) { Before = duet => Sleep(duet, 1) },
        new(Types.ConsecutiveDailyRewardAdvanced, world => Visitor.ConsecutiveRewards.TryAdvance(world, Timekeeper.CurrentPhysicsStamp)),
        new(Types.ProgressiveDailyRewardAdvanced, DailyRewardHandler.Update),
        new(Types.ShopDailyRewardAdvanced, DailyRewardHandler.UpdateShop),
        new(Types.AdDailyRewardsGenerated, DailyRewardHandler.UpdateAds),

        new(Types.ConsecutiveDailyRewardRedeemed, world =>
        {
            var streak = Visitor.ConsecutiveRewards;
            // The price is read before the reclaim, while the streak is still broken by the visit
            // that came two days late.
            Unlock(world, streak.GetRecoveryPrice(), () => streak.ReclaimReward(streak.Index, 0));
        }) { Before = duet => Visit(duet, 1, after: 2) },
        new(Types.ConsecutiveDailyRewardRedeemed, world =>
        {
            var streak = Visitor.ConsecutiveRewards;
            // No visit precedes this row, so it follows straight on the recovery above. It sends
            // the event itself instead of going through ReclaimReward, and expects AddNotes as the
            // answer.
            Unlock(world, streak.GetRecoveryPrice(), () => world.SendEvent.ConsecutiveDailyRewardRedeemed(streak.Index));
        }, answers: "AddNotes"),
        new(Types.ProgressiveDailyRewardClaimed, _ => Visitor.ProgressiveRewards.ClaimReward(0, true)),
        new(Types.ConsecutiveMarkRewardAsClaimed, _ => Visitor.ConsecutiveRewards.ClaimReward(StepOfEndlessFuel, useNow: false)) { Before = duet => Visit(duet, 1) },
        new(Types.ConsecutiveDailyRewardsGenerated, world => Visitor.ConsecutiveRewards.Break(world)) { Before = duet => Visit(duet, 1, after: 2) },
        new(Types.ProgressiveMarkRewardAsClaimed, _ => Visitor.ProgressiveRewards.ClaimReward(StepOfDoublePay, useNow: false)) { Before = duet => Visit(duet, 9) },
        new(Types.CalendarDailyRewardsGenerated, _ => DailyRewardHandler.OnGameStarted()) { Before = SleepUntilNextMonth },
        new(Types.ProgressiveDailyRewardsGenerated, _ =>
        {
            // Kept in a local because claiming the last step replaces the player's rewards. Read
            // through Visitor, the loop could run on into the new chain, and the assertion would
            // have nothing to compare with.
            var visits = Visitor.ProgressiveRewards;
            for (var step = 0; step < visits.Rewards.Count; step++) visits.ClaimReward(step, true);
            Assert.That(Visitor.ProgressiveRewards, Is.Not.SameAs(visits));
        }) { Before = VisitUntilTheLastStep },
    ];

    /// <summary>With one visit more another chain would begin.</summary>
    private static void VisitUntilTheLastStep(Duet duet)
    {
        // Stops as soon as the steps are completed, or after 60 daily visits, so a chain that
        // never completes can't hang the run.
        for (var patience = 0; patience < 60 && !Visitor.ProgressiveRewards.AreAllCompleted(); patience++) Visit(duet, 1);
    }

    private static void ClaimGift(SandboxData world) => ShopRewards.ClaimGift(world, Parameters.DeveloperGift.June2024, null);

    private static void Sleep(Duet duet, int days)
    {
        duet.Leap(QelTimespan.FromDays(days));
        duet.Step(1);
    }

    private static void SleepUntilNextMonth(Duet duet)
    {
        var today = Visitor.GetCurrentDateTimeOffset();
        // Lands on the first of the next month by the player's own date: on the 12th of a month
        // with 30 days it sleeps 30 + 1 - 12 = 19 days, on the last day just 1.
        Sleep(duet, DateTime.DaysInMonth(today.Year, today.Month) + 1 - today.Day);
    }

    /// <summary>
    /// A visit every day (after: 1) keeps a streak going, while after: 2 leaves out a day and so
    /// breaks it.
    /// </summary>
    private static void Visit(Duet duet, int times, int after = 1)
    {
        for (var i = 0; i < times; i++)
        {
            Sleep(duet, after);
            DailyRewardHandler.Update(HeadlessClient.World);
            duet.Deliver();
        }
    }
}
