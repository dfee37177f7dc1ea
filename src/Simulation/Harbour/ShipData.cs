/*
 * Keeps a ship's type, level and fuel, and answers what it can carry, how fast it sails and
 * whether it may be refuelled, upgraded or removed. Capacities and speed are read through
 * LevelInfo, so TryLevelUp changes them at once by swapping that object. Both Create methods end
 * in the private constructor, which enters the ship in the sandbox's dictionary and list; Delete
 * takes it out again. AddFuel fills the tank, and PhysicsTick spends the voyage's share when the
 * ship departs. A saved voyage resumes only if its seaport is already in the sandbox when the ship
 * is built.
 */
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Vehicles;

namespace Simulation.Harbour;

/// <summary>A ship. While it lies in a dock, vehicles bring what its voyage needs.</summary>
public sealed partial class ShipData : SandboxDataChildFacility
{
    private ShipData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        TypeInfo = Parameters.Current.ShipInfos[data.Type];
        LevelInfo = FindLevel(TypeInfo.LevelInfos);
        CurrentFuel = data.CurrentFuel;
        // Hands this half-built ship to the port and the log, so type, level and fuel have to be
        // set before. If the voyage can't be resumed, the ship is still registered below, just
        // without one.
        if (data.Voyage is not null) ResumeVoyage(data);
        sandbox.ShipDictionary.TryAdd(ID, this);
        sandbox.ShipList.Add(this);
    }

    public int CurrentFuel { get; set; }
    public ShipLevelInfo LevelInfo { get; private set; }
    public ShipInfo TypeInfo { get; }

    public Price Refund => LevelInfo.CurrencyPrice;
    public int MaxFuel => LevelInfo.FuelCapacity;
    public int CargoCapacity => LevelInfo.CargoCapacity;
    public int PassengerCapacity => LevelInfo.PassengerCapacity;
    public float KnotsPerHour => LevelInfo.KnotsPerHour;
    public QelTimespan LoadUnload => LevelInfo.LoadUnload;
    public float SpeedKmPerHour => LevelInfo.KnotsPerHour * 1.852f;
    /// <summary>
    /// One knot is 1.852 km/h, and 3.6 km/h are one metre per second: 20 knots give 37.04 km/h, or
    /// about 10.3 m/s.
    /// </summary>
    public float SpeedMeterPerSec => LevelInfo.KnotsPerHour * 1.852f / 3.6f;
    /// <summary>
    /// Without a voyage nothing is required, so an empty tank doesn't count as a lack of fuel.
    /// </summary>
    public int FuelRequirement => Voyage?.FuelRequirement ?? 0;
    public bool IsFuelRequired => CurrentFuel < FuelRequirement;
    public bool CanRefuel => CurrentFuel < LevelInfo.FuelCapacity;
    public bool CanUpgrade => LevelInfo.NextLevel is not null;
    public bool CanBeRemoved => Voyage is null;
    public bool IsAvailable => Seaport is null;
    /// <summary>
    /// Departure takes the requirement out of the tank, so IsFuelRequired can turn true again at
    /// sea: with 100 in the tank and 60 required, 40 are left, which is less than 60. Hence the
    /// check that the voyage hasn't started.
    /// </summary>
    public bool ShowRefuel => Voyage is { IsStarted: false } && IsFuelRequired;
    public bool ShowVoyageCompleted => Voyage is { IsCompleted: true };

    /// <summary>The part of the voyage that is done.</summary>
    public float GetRelativeRemainingDistance => Voyage?.RemainingRelative ?? 0;

    public override string TypeName => TypeInfo.Type;
    /// <summary>
    /// Built on first use and then kept, which works because TypeInfo can't change after
    /// construction.
    /// </summary>
    public override string CommonType => field ??= "Ship/" + TypeName;

    public static ShipData Create(SandboxData sandbox, Serialized data) => new(sandbox, data);

    /// <summary>The player has bought a new one.</summary>
    public static ShipData Create(SandboxData sandbox, ShipCreationParam data)
    {
        // Fuel isn't given here, so a bought ship starts with an empty tank, and with no voyage or
        // dock.
        var ship = Create(sandbox, new Serialized { ID = data.ID, Level = data.Level, Type = data.Type });
        if (sandbox.Seaports is [var seaport, ..]) ship.Position = seaport.Position;
        Presenters.Entities.Created(ship, withOverlay: true);
        return ship;
    }

    public override float GetColliderSize() => 0;
    public override bool AllowRoadSnapping() => false;
    public override string GetLocalizedName() => TypeInfo.GetLocalizedName();
    public override List<Parameters.TransportableInfo> GetEndTransportables(bool includeExports) => GetWantedTransportables();

    public override int StorageCap(Parameters.TransportableInfo transportableInfo) =>
        transportableInfo.Type == HardCodedTransportableType.Commoner ? LevelInfo.PassengerCapacity : LevelInfo.CargoCapacity;

    public override bool ValidEndNodeForTransportable(out RouteType type)
    {
        type = RouteType.RequestShip;
        return true;
    }

    public string GetVoyageTime() => Voyage?.GetRemainingTime(this).ToStringLocalizedReadableShortPartial() ?? "";
    public string GetFuelStatus() => string.Format(LocalizedTerms.Utility.OUT_OF_PARAMS_01, CurrentFuel, LevelInfo.FuelCapacity);
    public Sprite? GetIcon() => GetLevelSprite(Level, TypeInfo);
    public Sprite? GetSideIcon() => FindLook(Level, TypeInfo)?.SpriteSideview;
    public static Sprite? GetLevelSprite(int level, ShipInfo typeInfo) => FindLook(level, typeInfo)?.Sprite;

    /// <summary>A voyage that has begun keeps its time for loading, but sails at the new speed.</summary>
    public bool TryLevelUp()
    {
        if (LevelInfo.NextLevel is not { } next) return false;
        // LevelInfo supplies the capacities and the speed, while Level picks the sprites, so both
        // have to move together. The fuel on board stays as it is.
        LevelInfo = next;
        Level = next.Level;
        Presenters.Harbour.ShipLevelChanged(this);
        Presenters.Entities.OverlayChanged(this);
        return true;
    }

    public void AddFuel(int amount)
    {
        // What doesn't fit is lost: 80 in a tank for 100 plus 50 gives 100. The log is told
        // afterwards, because IsFuelRequired reads the new amount.
        CurrentFuel = Math.Min(CurrentFuel + amount, LevelInfo.FuelCapacity);
        if (!IsFuelRequired) VoyageLog?.Refuelled();
        Presenters.Entities.OverlayChanged(this, visibility: true);
    }

    public override void TransportablesArrived(TransportableRequest? request, Parameters.TransportableInfo typeInfo, int count, out bool vehicleRemoved)
    {
        base.TransportablesArrived(request, typeInfo, count, out vehicleRemoved);
        // Looked at after the base call, so that a delivery booked there is already counted. A
        // null request doesn't match and leaves the log alone.
        if (request is { RemainingCount: 0 }) VoyageLog?.LoadingFinished();
    }

    public override void Delete()
    {
        Sandbox.ShipDictionary.Remove(ID);
        Sandbox.ShipList.Remove(this);
        base.Delete();
    }

    /// <summary>
    /// Levels count from 1 and the list from 0, so level 1 takes entry 0. A level outside the list
    /// gives null instead of throwing, and so does a type without object info.
    /// </summary>
    private static ObjectParams.ShipLevelInfo? FindLook(int level, ShipInfo typeInfo) => typeInfo.GetObjectInfo()?.LevelInfos.ElementAtOrDefault(level - 1);
}
