/*
 * Collects passengers at a stop and keeps them in storage as its export. Each physics step adds to
 * a fractional count, from which whole passengers move to storage until the level's cap is
 * reached. The constructor, which both Create overloads go through, lists the stop in the
 * sandbox's BusStops, and Delete takes it out again. HandlePlace and HandleRelocate pass on the
 * player's choice, while Relocate carries out a move and empties the stop.
 */
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Protocol.Payloads.Places;
using Simulation.Roads;
using static Simulation.Goals.GoalSystem.HardCoded;

namespace Simulation.Places;

/// <summary>Passengers gather here, and buses take them to town.</summary>
public sealed partial class BusStopData : SandboxDataChildFacility
{
    /// <summary>
    /// Field initialisers run before the base constructor, so this is already set if that one calls
    /// an override that uses it.
    /// </summary>
    private readonly Parameters.TransportableInfo _passengerInfo = Parameters.Current.TransportableInfos[HardCodedTransportableType.Commoner];

    /// <summary>The part of the next passenger that has already come together.</summary>
    private float _passengerAccumulation;

    private BusStopData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        LevelInfo = FindLevel(Parameters.Current.BusStopLevelInfos);
        // Has to happen in the constructor, since Create calls AdvertiseExports right after it.
        Exports.Add(_passengerInfo);
        sandbox.BusStops.Add(this);
    }

    public Parameters.BusStopLevelInfo LevelInfo { get; private set; }

    public override string TypeName => "BusStop";
    public override string CommonType => TypeName;

    /// <summary>Coins paid back when it is sold.</summary>
    public int RefundValue =>
        (int)MathF.Round(Parameters.Current.BusStopLevelInfos.Take(Level).Sum(level => level.Cost) * Parameters.Current.BusStopSellMultiplier);

    public static BusStopData Create(SandboxData sandbox, Serialized data)
    {
        var stop = new BusStopData(sandbox, data);
        stop.AddNewCollider();
        stop.AdvertiseExports();
        stop.RemoveSurroundings();
        return stop;
    }

    /// <summary>Builds a new one; nobody waits there yet.</summary>
    public static BusStopData Create(SandboxData sandbox, DataChildFacilityCreationParam data)
    {
        // The nested initialiser writes an entry into the existing Storage rather than replacing
        // it, so a new stop has an explicit count of 0.
        var stop = Create(sandbox, new Serialized(data) { Storage = { [HardCodedTransportableType.Commoner] = 0 } });
        stop.Open();
        stop.UpdateConnectedRoads();
        return stop;
    }

    /// <summary>The player has chosen where a new one stands.</summary>
    public static BusStopData? HandlePlace(RoadConnection? roadConnection, int cost, Vector3 position, Quaternion rotation) =>
        ReportBuilt(SandboxData.Client!.SendEvent.BusStopCreation(
            PlaceAt(new DataChildFacilityCreationParam(), roadConnection, position, rotation)), cost);

    /// <summary>The player has chosen where it stands from now on.</summary>
    public static void HandleRelocate(RoadConnection? roadConnection, BusStopData stop, Vector3 position, Quaternion rotation) =>
        stop.SendRelocation(roadConnection, position, rotation, Buildables.BusStop);

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.BusStops;
    /// <summary>
    /// The radius is the same 10 that GetColliderSize reports; change both together.
    /// </summary>
    public override ICollider ColliderGetNew() => new Sphere(10, this);
    public override float GetColliderSize() => 10;
    public override bool AllowRoadSnapping() => false;
    public override int StorageCap(Parameters.TransportableInfo transportableInfo) => LevelInfo.PassengerCap;
    public override void Stash() => throw new NotSupportedException("A stop can't be stored");

    public override string GetLocalizedName() =>
        OwnerCity is null ? LocalizedTerms.General.BUS_STOP_NAME : $"{OwnerCity.GetLocalizedName()}\n{LocalizedTerms.General.BUS_STOP_NAME}";

    /// <summary>
    /// A perk of level 0 counts as none, and its LevelInfo is not read. With a move cost of 200 and
    /// a perk figure of -25 the price is 150.
    /// </summary>
    public override int RelocationCost() =>
        Sandbox.Player?.Alliance?.Perks.BusStop is { Level: not 0 } perk ? LevelInfo.MoveCost.PlusPercent(perk.LevelInfo!.RelocationCost) : LevelInfo.MoveCost;

    public int GetPassengerCount() => CountInStorage(_passengerInfo);

    public bool TryLevelUp() => TryRiseTo(LevelInfo.NextLevel, next => LevelInfo = next);

    public override void PhysicsTick(QelTimespan interval)
    {
        base.PhysicsTick(interval);
        GatherPassengers(interval);
    }

    /// <summary>Whoever waits goes home.</summary>
    public override void Relocate(Vector3 position, Quaternion rotation, RoadData? road)
    {
        // A copy from before the move, for UpdateVehicleTargets below has to know which
        // connections the stop had.
        List<RoadConnection> oldConnections = [.. RoadConnections];
        base.Relocate(position, rotation, road);
        UpdateVehicleTargets(oldConnections);
        // Takes out the whole count, so the presenters called next already see an empty stop.
        RemoveFromStorage(_passengerInfo, GetPassengerCount());
        Presenters.Buildings.Moved(this);
        Presenters.Entities.OverlayChanged(this);
        UpdateConnectedRoads();
        RemoveSurroundings();
    }

    /// <summary>
    /// Leaves the sandbox's list first, so the stop is no longer found there while the base class
    /// deletes it.
    /// </summary>
    public override void Delete()
    {
        Sandbox.BusStops.Remove(this);
        base.Delete();
    }

    /// <summary>The last ones may be more than there is room for.</summary>
    private void GatherPassengers(QelTimespan interval)
    {
        // A full stop also drops the fraction: once a bus has made room, the next passenger starts
        // from zero instead of appearing at once.
        if (GetPassengerCount() >= LevelInfo.PassengerCap)
        {
            _passengerAccumulation = 0;
            return;
        }

        var passengers = LevelInfo.PassengerProductionRate * interval.Seconds;
        // The bonus is in percent: 50 gives 50 / 100f + 1, which is 1.5 times as many. Without a
        // player, an alliance or a perk above level 0 the plain rate holds.
        if (Sandbox.Player?.Alliance?.Perks.BusStop is { Level: not 0 } perk) passengers *= perk.LevelInfo!.GenerationBonus / 100f + 1;
        _passengerAccumulation += passengers;
        if (_passengerAccumulation < 1) return;

        // Only whole passengers arrive and the rest is carried over: from 2.75, 2 go to storage
        // and 0.75 stays for the next step. Without the carry, a rate below one passenger a step
        // would never bring anybody.
        var arrived = (int)_passengerAccumulation;
        _passengerAccumulation -= arrived;
        AddToStorage(_passengerInfo, arrived);
        Presenters.Entities.OverlayChanged(this);
    }
}
