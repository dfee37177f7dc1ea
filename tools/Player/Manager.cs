using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Shopping;
using Simulation.Vehicles;

namespace Player;

/// <summary>Plays like somebody who looks after the company all the time: one thing after the other, each in the time that hands need for it.</summary>
public sealed partial class Manager(Diary diary)
{
    private const double Glance = 2.5;

    private int _level;

    /// <summary>What is being saved for; nothing smaller should eat it up.</summary>
    private long _wish;

    private static SandboxData World => SandboxData.Client!;
    private static PlayerData Owner => World.Player!;

    /// <summary>Until the time is over or a level is reached.</summary>
    public void Play(Match match, double seconds, int level)
    {
        diary.Begin();
        _level = Owner.LevelInfo.Level;
        while (diary.Now < seconds && _level < level)
        {
            // The server is told of a level when its show is over, and that takes frames.
            if (Owner.LevelInfo.Level != _level) match.Client.Host.Frame(2);
            match.Pass(Act());
        }
    }

    /// <summary>Does the most urgent thing.</summary>
    /// <returns>The seconds that it takes.</returns>
    private double Act()
    {
        _wish = 0;
        if ((EnjoyLevelUp() ?? Collect() ?? TakeRewards() ?? OpenBuilding() ?? Refuel() ?? RunHarbour() ?? Dispatch() ?? Invest()) is { } seconds)
        {
            diary.Work(seconds);
            return seconds;
        }
        diary.Wait(Glance, _dispatcher.FindLack(_missingRoad));
        WatchQueues(Glance);
        return Glance;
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
                diary.Earn(coins);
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
        if (Owner.Fuel < 1)
        {
            var offer = Parameters.Current.FuelOfferings[0];
            if (offer.GetCoinsForLevel(_level) > Owner.Coins / 3) return null;
            var coins = Owner.Coins;
            World.SendEvent.FuelPurchase(offer, CardType.Fuel, "", null);
            diary.Spend(coins - Owner.Coins, "fuel");
            return 5;
        }
        var tanks = thirsty.Take(Owner.Fuel).ToList();
        foreach (var vehicle in tanks) vehicle.RefuelIntent();
        return 2 + tanks.Count;
    }
}
