/*
 * Keeps a store of fuel that refills itself with time and is drained as vehicles are served. Both
 * Create overloads go through the private constructor, which picks the level and joins the
 * sandbox's list; collider and clearing follow, and a brand-new station is then also opened and
 * tied to its roads. PhysicsTick drives the refill. The level sets capacity, refill rate and move
 * cost, and the alliance's perk can alter capacity and move cost.
 */
using Simulation.Alliances;
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Protocol.Payloads.Places;
using Simulation.Roads;
using static Simulation.Goals.GoalSystem.HardCoded;

namespace Simulation.Places;

/// <summary>Fills the tanks of vehicles that have run dry nearby.</summary>
public sealed partial class GasStationData : SandboxDataChildFacility
{
    private readonly Parameters.TransportableInfo _fuelInfo = Parameters.Current.TransportableInfos[HardCodedTransportableType.Fuel];

    /// <summary>The part of the next unit that has already come together.</summary>
    private float _fuelAccumulation;

    private GasStationData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        LevelInfo = FindLevel(Parameters.Current.GasStationLevelInfos);
        sandbox.GasStations.Add(this);
    }

    /// <summary>
    /// Set only by the constructor and TryLevelUp. Capacity, refill rate and move cost are read
    /// from it each time, so they follow a new level at once.
    /// </summary>
    public Parameters.GasStationLevelInfo LevelInfo { get; private set; }

    public override string TypeName => "GasStation";
    public override string CommonType => TypeName;

    /// <summary>Coins paid back when it is sold.</summary>
    public int RefundValue =>
        (int)MathF.Round(Parameters.Current.GasStationLevelInfos.Take(Level).Sum(level => level.Cost) * Parameters.Current.GasStationSellMultiplier);

    /// <summary>
    /// Brings back a station from its state without opening it or updating its roads; the overload
    /// for new stations adds those two steps.
    /// </summary>
    public static GasStationData Create(SandboxData sandbox, Serialized data)
    {
        var station = new GasStationData(sandbox, data);
        station.AddNewCollider();
        station.RemoveSurroundings();
        return station;
    }

    /// <summary>Builds a new one, with full tanks.</summary>
    public static GasStationData Create(SandboxData sandbox, DataChildFacilityCreationParam data)
    {
        // The first level's plain figure, without the perk: where a perk raises the cap, a new
        // station begins below it and refills the rest.
        var station = Create(sandbox, new Serialized(data) { Storage = { [HardCodedTransportableType.Fuel] = Parameters.Current.GasStationLevelInfos[0].FuelStorage } });
        station.Open();
        station.UpdateConnectedRoads();
        return station;
    }

    /// <summary>The player has chosen where a new one stands.</summary>
    public static GasStationData? HandlePlace(RoadConnection? roadConnection, int cost, Vector3 position, Quaternion rotation) =>
        ReportBuilt(SandboxData.Client!.SendEvent.GasStationCreation(
            PlaceAt(new DataChildFacilityCreationParam(), roadConnection, position, rotation)), cost);

    /// <summary>The player has chosen where it stands from now on.</summary>
    public static void HandleRelocate(RoadConnection? roadConnection, GasStationData station, Vector3 position, Quaternion rotation) =>
        station.SendRelocation(roadConnection, position, rotation, Buildables.GasStation);

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Buildings;
    /// <summary>
    /// The same 14 as in GetColliderSize; change both together.
    /// </summary>
    public override ICollider ColliderGetNew() => new Sphere(14, this);
    public override float GetColliderSize() => 14;
    public override bool AllowRoadSnapping() => false;
    /// <summary>
    /// The cargo asked about makes no difference: the answer is the cap for fuel.
    /// </summary>
    public override int StorageCap(Parameters.TransportableInfo transportableInfo) => GetStorageCapWithPossiblePerkBonus(LevelInfo.FuelStorage);
    public override void Stash() => throw new NotSupportedException("A station can't be stored");

    public override string GetLocalizedName() =>
        OwnerCity is null ? LocalizedTerms.General.GAS_STATION_NAME : $"{OwnerCity.GetLocalizedName()}\n{LocalizedTerms.General.GAS_STATION_NAME}";

    /// <summary>
    /// A perk at level 0 counts as no perk, so its LevelInfo is read only when there is a level.
    /// </summary>
    public override int RelocationCost() =>
        Sandbox.Player?.Alliance?.Perks.GasStation is { Level: not 0 } perk
            ? LevelInfo.MoveCost.PlusPercent(perk.LevelInfo!.RelocationCost)
            : LevelInfo.MoveCost;

    public int GetStoredFuelCount() => CountInStorage(_fuelInfo);
    public int GetStorageCap() => StorageCap(_fuelInfo);

    public int GetStorageCapWithPossiblePerkBonus(int value) =>
        Sandbox.Player?.Alliance?.Perks.GasStation is { Level: not 0 } perk ? value.PlusPercent(perk.LevelInfo!.StorageBonus) : value;

    /// <summary>
    /// Checks no cap itself; RefillTanks looks for room before it calls.
    /// </summary>
    public void AddFuel(int value) => AddToStorage(_fuelInfo, value);

    /// <summary>Takes fuel for one vehicle, however much it takes.</summary>
    public void RemoveFuel(int value)
    {
        RemoveFromStorage(_fuelInfo, value);
        AllianceEventHandling.TryIncreaseTaskProgress(Sandbox, Parameters.AllianceProjectTaskType.GasStationUsage, 1);
    }

    /// <summary>
    /// Hands over the assignment as a callback, because LevelInfo can be set only inside this
    /// class.
    /// </summary>
    public bool TryLevelUp() => TryRiseTo(LevelInfo.NextLevel, next => LevelInfo = next);

    public override void PhysicsTick(QelTimespan interval)
    {
        base.PhysicsTick(interval);
        RefillTanks(interval);
    }

    public override void Relocate(Vector3 position, Quaternion rotation, RoadData? road)
    {
        // Copied into a list of its own before the move, so that UpdateVehicleTargets gets the
        // connections as they were, whatever the base call does to RoadConnections.
        List<RoadConnection> oldConnections = [.. RoadConnections];
        base.Relocate(position, rotation, road);
        UpdateVehicleTargets(oldConnections);
        Presenters.Buildings.Moved(this);
        UpdateConnectedRoads();
        RemoveSurroundings();
    }

    public override void Delete()
    {
        Sandbox.GasStations.Remove(this);
        base.Delete();
    }

    /// <summary>At most one unit in a step; the rest counts for the next one.</summary>
    private void RefillTanks(QelTimespan interval)
    {
        // A full tank also drops the part already gathered, so the next unit starts from nothing
        // once fuel is taken.
        if (GetStoredFuelCount() >= GetStorageCap())
        {
            _fuelAccumulation = 0;
            return;
        }

        // FuelGeneration counts units per hour: at 180, a step of 30 seconds adds 1.5.
        _fuelAccumulation += interval.Seconds / 3600 * LevelInfo.FuelGeneration;
        if (_fuelAccumulation < 1) return;
        // Takes off one unit instead of clearing, so 1.5 leaves 0.5. A long step worth 3 gives one
        // unit now and the other two in later ticks, unless the tank is full by then.
        _fuelAccumulation--;
        AddFuel(1);
        Presenters.Entities.OverlayChanged(this);
    }
}
