/*
 * Closes one day of play, opens the next, and deals with what has gathered by then. StayAway makes
 * sure that both ends agree, lets the rest of the day pass, resets what is allowed once a day,
 * plans anew and books what has waited as income from absences. The other steps take gifts, repair
 * wrecks, use kept items or spend notes, and return their seconds or null. HasTimeForBooster,
 * worked out from _endOfSession, holds boosters back when a session is nearly over.
 */
using Client.Flows;
using Simulation.Configuration;
using Simulation.DailyRewards;
using Simulation.Inventories;
using Simulation.Rewards;
using Simulation.Shopping;
using Simulation.Vehicles;

namespace Player;

/// <summary>Leaving and coming back, and what waits then: finished orders, gifts, wrecks, and what was kept for later.</summary>
public sealed partial class Manager
{
    private const double VideoSeconds = 10;

    /// <summary>Nobody starts a booster when he is about to leave.</summary>
    private const double SecondsWorthABooster = 20 * 60;

    private readonly HashSet<Type> _usedToday = [];
    /// <summary>
    /// While this is infinite there is time for a booster at any moment, and adding a session
    /// leaves it infinite.
    /// </summary>
    private double _endOfSession = double.PositiveInfinity;

    private bool HasTimeForBooster => _endOfSession - diary.Now >= SecondsWorthABooster;

    /// <summary>Until the same hour of the next day.</summary>
    private void StayAway(Match match, TimeSpan session)
    {
        // Checked before the day is closed, so that a mismatch stops the run while the state that
        // shows it is still there. The message lists the first 20 at most.
        if (match.FindDifferences() is [_, ..] differences)
            throw new StuckException($"The two ends differ at the end of day {diary.Day}:\n  {string.Join("\n  ", differences.Take(20))}");

        diary.EndDay(match.TakeComplaints());
        // After a session of 2 hours, 22 are spent away.
        match.StayAway(TimeSpan.FromDays(1) - session);
        // Grows by the time played alone; the hours away are not in it, and diary.Now has to be
        // counted the same way for HasTimeForBooster to hold.
        _endOfSession += session.TotalSeconds;
        _usedToday.Clear();
        _unreachable.Clear();
        (_hasAskedRuin, _hasRerolledDeals) = (false, false);
        _dispatcher.Plan();
        Spend(match, TakeWhatHasWaited(), Source.Absences);
    }

    private double TakeWhatHasWaited()
    {
        if (Owner.OfflineFuelGained > 0)
        {
            World.SendEvent.PlayerFuelCollected();
            Owner.CollectOfflineFuel();
        }
        Owner.OfflineCoinsGained = 0;

        var towns = World.Cities.FindAll(town => town.Requests.Exists(request => request.UnClaimed));
        // As in the welcome, a new level waits until all is collected: it would change what the rest is worth on this end alone.
        UIManager.Instance.IsPostponedLevelUpSequence = true;
        if (towns.Count > 0) World.SendEvent.CollectAllRequests(towns);
        UIManager.Instance.IsPostponedLevelUpSequence = false;
        // A level-up held back by the flag can begin now that it is down, so this has to follow
        // the collecting.
        Owner.TryBeginLevelUpSequence();
        diary.Say($"is back on day {diary.Day}; {towns.Count} towns have their orders");
        diary.Work(15);
        return 15;
    }

    /// <summary>
    /// One gift is taken per call, in this order; the video comes last, when no other gift is left.
    /// </summary>
    private double? TakeGifts() => !DailyRewardHandler.IsUnlocked(Owner) ? null
        : Claim(Owner.CalendarRewards) ?? Claim(Owner.ConsecutiveRewards) ?? Claim(Owner.ProgressiveRewards) ?? ClaimShopGift() ?? WatchVideo();

    private double? Claim<T>(ClaimableRewards<T> track) where T : DailyRewardContainer
    {
        var index = track.Rewards.FindIndex(entry => entry.CanBeClaimed);
        if (index < 0) return null;

        var reward = track.Rewards[index].Reward;
        // A booster is kept for later as long as the inventory has room for one more. Other gifts,
        // and boosters without room, are used at once.
        track.ClaimReward(index, useNow: reward is not BoosterReward || !Owner.HasInventoryRoomFor(1));
        diary.Say($"takes the gift {reward.GetRewardValue(doShort: true)}");
        return 4;
    }

    private static double? ClaimShopGift()
    {
        if (Owner.ShopRewards.AreAvailableClaimed()) return null;
        Owner.ShopRewards.GiveReward(World, null);
        return 5;
    }

    /// <summary>While he would only watch the lorries anyway.</summary>
    private double? WatchVideo()
    {
        var track = Owner.AdRewards;
        if (!diary.IsWaiting || !track.CanUnlock(track.Index)) return null;

        var index = track.Index;
        track.UnlockReward(index);
        track.GiveReward(World, index, toInventoryIfApplicable: false);
        return VideoSeconds;
    }

    /// <summary>One of each kind a day.</summary>
    private double? UseItem()
    {
        if (!HasTimeForBooster) return null;
        // The kind is the item's class, so two boosters of one class count as the same kind even
        // if they differ otherwise.
        var item = Owner.InventoryItems.Select(entry => entry.Item).FirstOrDefault(item => item is BoosterItem && !_usedToday.Contains(item.GetType()));
        if (item is null) return null;

        _usedToday.Add(item.GetType());
        item.Use();
        diary.Count("items used");
        return 6;
    }

    private double? RepairWreck()
    {
        // Stops at the first wreck that needs something done; those with repair time left are
        // passed over.
        foreach (var wreck in World.BrokenVehicles)
        {
            if (wreck.State == BrokenVehicleState.NotStarted)
            {
                World.SendEvent.StartRepairingBrokenVehicle(wreck);
                return 12;
            }
            if (wreck.State == BrokenVehicleState.Repairing && wreck.GetRemainingRepairTimeSpan().IsPositive) continue;

            // A repair whose time is up has to be completed before the wreck can be claimed.
            if (wreck.State == BrokenVehicleState.Repairing) wreck.CompleteRepairing();
            wreck.Claim();
            diary.Count("wrecks repaired");
            return 12;
        }
        return null;
    }

    /// <summary>The next garage comes first. What is left over goes into a new factory's last hours, or into a better day.</summary>
    private double? SpendNotes()
    {
        // Can fall below zero: 50 notes with a garage at 200 leave -150, and then no price fits.
        // After the last garage all notes are spare.
        var spare = Owner.Notes - (Owner.GarageLevelInfo.NextLevel is { } next ? GarageUpgrade.GetPrice(Owner.GarageLevelInfo, next) : 0);
        if (!HasTimeForBooster) return null;
        // Building time comes before boosters, and extra drivers only if drivers are what is
        // lacking; they may take just half of what is spare.
        return HurryBuilding(spare)
            ?? (Owner.HasRequestRewardsDoubler ? null : BuyBooster("rewards_1h", spare))
            ?? (Owner.ExtraDrivers > 0 || !diary.IsWaiting || _dispatcher.FindLack(_missingRoad) != "drivers" ? null : BuyBooster("drivers_1h", spare / 2));
    }

    private double? HurryBuilding(int spare)
    {
        // Only a factory being newly placed is hurried, not an upgrade, and for a tenth of the
        // spare notes at most: 300 spare allow 30. Paying is the last condition, so nothing is
        // lost if another fails.
        var site = World.FacilityList.Find(factory => factory.UpgradeStatus is { Upgrading: true, IsPlacement: true, IsPending: false });
        // Whatever takes longer is built overnight.
        if (site?.GetUpgradeTimerInstantCompletePrice() is not { } notes || notes > spare / 10 || !Owner.TryPayNotes(notes, "")) return null;

        World.SendEvent.FacilityBuildCompleted(site, notes);
        diary.SpendNotes(notes, "building time");
        return 4;
    }

    private double? BuyBooster(string id, int spare)
    {
        // The ID has to be in the shop's list, as a missing pack isn't handled.
        var pack = Parameters.Current.FindShopItem(id)!;
        var notes = (int)pack.GetProgressivePrice(Owner).Amount;
        if (notes > spare || (pack.BringsItem && !Owner.HasInventoryRoomFor(1))) return null;

        World.SendEvent.PlayerProductPackTryPurchase(pack, isProductActive: false, CardType.Boost, "", null);
        diary.SpendNotes(notes, id);
        return 6;
    }
}
