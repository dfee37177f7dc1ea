/*
 * Sends lorries on planned hauls and buys the roads they lack, as one of the manager's deeds.
 * Dispatch plans afresh, tries a road for each haul whose ends have no way between them, and hands
 * out lorries once no road attempt has given seconds. Seconds end the manager's turn, so a turn
 * brings at most one road or one team; null lets the next deed try.
 */
using Client.Samples;
using Simulation.Harbour;
using Simulation.Model.Entities;
using Simulation.Vehicles;

namespace Player;

/// <summary>Lorries are sent, and the roads built that they need.</summary>
public sealed partial class Manager
{
    /// <summary>Roads that can't be built now; a new road or area may change that.</summary>
    private readonly Dictionary<SandboxDataChildNode, int> _unreachable = [];

    private readonly Dispatcher _dispatcher = new();
    private bool _missingRoad;

    private double? Dispatch()
    {
        _dispatcher.Plan();
        _missingRoad = false;
        foreach (var haul in _dispatcher.Hauls)
            if (haul.Source.GetHeadingTo(haul.Target) is null && BuildRoad(haul) is { } seconds) return seconds;

        return _dispatcher.Assign() is var (next, team) ? Send(next, team) : null;
    }

    private double Send(Haul haul, List<VehicleData> team)
    {
        var route = RouteData.GetOrCreate(World, haul.Source, haul.Target, haul.Cargo)!;
        foreach (var lorry in team) World.SendEvent.VehicleRouteChange(lorry, route);
        diary.Send(haul, team);
        return 4 + 0.6 * team.Count;
    }

    /// <summary>
    /// The source comes first; once it has a road, a later call turns to the target.
    /// </summary>
    private double? BuildRoad(Haul haul) => BuildRoadTo(haul.Source.RoadConnections.Count == 0 ? haul.Source : haul.Target);

    private double? BuildRoadTo(SandboxDataChildNode place)
    {
        // The way to a ship leads through its port.
        if (place is ShipData { Seaport: { } port }) place = port;
        // The sum noted at the last failure stands for the map as it was: with 12 roads and 3
        // unlocked areas it is 15, and no search runs while it stays 15. The default of -1 can't
        // equal a sum of counts.
        if (place.RoadConnections.Count > 0
            || _unreachable.GetValueOrDefault(place, -1) == World.Roads.Count + World.Areas.Count(area => area.Unlocked)) return null;
        if (Surveyor.FindRoad(place) is not { } plan)
        {
            _missingRoad = true;
            _unreachable[place] = World.Roads.Count + World.Areas.Count(area => area.Unlocked);
            diary.Say($"no way to {place.TypeName}");
            return null;
        }
        return Build(plan, place.TypeName);
    }

    private double? Build(RoadPlan plan, string towards)
    {
        if (plan.Price > Owner.Coins) return SaveUp(plan.Price);

        var road = World.SendEvent.RoadCreationIntent(plan.Draft.Finish());
        Owner.PayWithCoins(road.PurchaseCoinCost);
        diary.Spend(road.PurchaseCoinCost, "roads");
        diary.Say($"road towards {towards} for {road.PurchaseCoinCost}");
        return 14;
    }
}
