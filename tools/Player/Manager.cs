using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Shopping;

namespace Player;

/// <summary>Plays like somebody who looks after the company all the time: one thing after the other, each in the time that hands need for it.</summary>
/// <param name="diary">Hears of everything.</param>
/// <param name="habit">None for somebody who never leaves.</param>
public sealed partial class Manager(Diary diary, Habit? habit = null)
{
    /// <summary>Seconds; a whole number of steps.</summary>
    private const double Glance = 2.4;

    private int _level;

    /// <summary>The price of the thing that is saved for; nothing smaller should eat it up.</summary>
    private long _wish;

    private static SandboxData World => SandboxData.Client!;
    private static PlayerData Owner => World.Player!;

    /// <summary>The most urgent first. Each gives the seconds that it has taken; none if there was nothing to do.</summary>
    private (Source Source, Func<double?> Attempt)[] Deeds => field ??=
    [
        (Source.Levels, EnjoyLevelUp), (Source.Orders, Collect), (Source.Jobs, ClaimJobs), (Source.Contracts, TendContracts),
        (Source.Gifts, TakeGifts), (Source.Events, ClaimTickets), (Source.Events, SpendTickets), (Source.Inventory, UseItem),
        (Source.Trade, OpenBuilding), (Source.Trade, Refuel), (Source.Voyages, ClaimVoyage), (Source.Trade, RunHarbour),
        (Source.Alliance, TendAlliance), (Source.Trade, SpendNotes), (Source.Trade, Dispatch), (Source.Trade, RepairWreck), (Source.Trade, Invest),
    ];

    /// <summary>Until the time is over or a level is reached. Throws a <see cref="StuckException"/> when nothing moves any more.</summary>
    public void Play(Match match, double seconds, int level) => Play(match, seconds, () => _level >= level);

    /// <summary>The same, but the jobs of all levels up to that one must be done as well.</summary>
    public void PlayThrough(Match match, double seconds, int level) =>
        Play(match, seconds, () => _level >= level && Owner.LevelGoals.All(jobs => jobs.Key > level || jobs.Value.RewardCollected));

    private void Play(Match match, double seconds, Func<bool> isDone)
    {
        diary.Begin();
        _level = Owner.LevelInfo.Level;
        if (habit is not null) _endOfSession = habit.Session.TotalSeconds;
        while (diary.Now < seconds && !isDone())
        {
            // The server is told of a level when its show is over, and that takes frames.
            if (Owner.LevelInfo.Level != _level) match.Converse(frames: 2);
            else if (habit is not null && diary.Now >= _endOfSession)
            {
                StayAway(match, habit.Session);
                continue;
            }
            Act(match);
            if (diary.FindStandstill() is { } standstill) throw new StuckException($"Stuck on level {_level}, day {diary.Day}: {standstill}");
        }
    }

    /// <summary>Does the most urgent thing.</summary>
    private void Act(Match match)
    {
        _wish = 0;
        foreach (var (source, attempt) in Deeds)
        {
            if (attempt() is not { } seconds) continue;
            diary.Work(seconds);
            Spend(match, seconds, source);
            diary.Items.Look();
            return;
        }
        diary.Wait(Glance, _dispatcher.FindLack(_missingRoad));
        WatchQueues(Glance);
        Spend(match, Glance, Source.Orders);
    }

    /// <summary>The reward of a deed has come with the server's answer. Whatever comes in the time after it was delivered by lorries.</summary>
    private void Spend(Match match, double seconds, Source source)
    {
        match.Converse();
        diary.Ledger.Book(source);
        match.Pass(seconds);
        diary.Ledger.Book(Source.Orders);
    }

    /// <summary>Reads what is new.</summary>
    private double? EnjoyLevelUp()
    {
        if (Owner.LevelInfo.Level == _level) return null;
        _level++;
        diary.Reach(_level);
        return 12;
    }

    private double? Collect()
    {
        foreach (var place in World.DataChildFacilityList)
            if (place is CityData or EntityContainerData && place.Requests.Find(request => request.UnClaimed) is { } request)
            {
                // As much has come with the deliveries. A ruin pays later.
                var coins = place is CityData ? 2 * request.GetSCValue() : 0;
                World.SendEvent.FacilityRequestCollection(request);
                diary.FinishOrder();
                diary.Say($"{place.TypeName} has paid {coins} for {request.TargetCount} {request.TransportableInfo.Type}");
                return 2;
            }
        return null;
    }

    /// <summary>Somebody must say that a building site is one no longer.</summary>
    private double? OpenBuilding()
    {
        foreach (var factory in World.FacilityList)
        {
            if (factory.UpgradeStatus is not { Upgrading: true, IsPending: false } status || !factory.GetIsUpgradeComplete()) continue;
            diary.Say($"the {factory.TypeName} is ready");
            if (status.IsPlacement) World.SendEvent.FacilityBuildCompleted(factory, 0);
            else World.SendEvent.FacilityUpgradeComplete(factory, 0);
            return 2;
        }
        return null;
    }

    private double? Refuel()
    {
        var thirsty = World.VehicleList.FindAll(vehicle => vehicle.Route is not null && vehicle.GetRelativeFuel() < 0.2f);
        if (thirsty.Count == 0) return null;
        if (Owner.Fuel < 1) return BuyFuel();
        var tanks = thirsty.Take(Owner.Fuel).ToList();
        foreach (var vehicle in tanks) vehicle.RefuelIntent();
        return 2 + tanks.Count;
    }

    private double? BuyFuel()
    {
        var offer = Parameters.Current.FuelOfferings[0];
        if (offer.GetCoinsForLevel(_level) > Owner.Coins / 3) return null;
        var coins = Owner.Coins;
        World.SendEvent.FuelPurchase(offer, CardType.Fuel, "", null);
        diary.Spend(coins - Owner.Coins, "fuel");
        return 5;
    }
}
