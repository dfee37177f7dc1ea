using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Protocol.Payloads;

namespace Simulation.Places;

/// <summary>Fills the tanks of vehicles that have run dry nearby.</summary>
public sealed partial class GasStationData : SandboxDataChildFacility
{
    private readonly Parameters.TransportableInfo _fuelInfo = Parameters.Current.TransportableInfos[HardCodedTransportableType.Fuel];

    private GasStationData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        LevelInfo = Parameters.Current.GasStationLevelInfos[Level - 1];
        sandbox.GasStations.Add(this);
    }

    public Parameters.GasStationLevelInfo LevelInfo { get; private set; }

    public override string TypeName => "GasStation";
    public override string CommonType => TypeName;

    public static GasStationData Create(SandboxData sandbox, Serialized data)
    {
        var station = new GasStationData(sandbox, data);
        station.Collider = station.ColliderGetNew();
        sandbox.Colliders.AddCollider(station, station.ColliderGetLayer());
        station.RemoveSurroundings();
        return station;
    }

    public static GasStationData Create(SandboxData sandbox, DataChildFacilityCreationParam data) => throw new NotSupportedException("No station can be built yet");

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Buildings;
    public override ICollider ColliderGetNew() => new Sphere(14, this);
    public override float GetColliderSize() => 14;
    public override bool AllowRoadSnapping() => false;
    public override int StorageCap(Parameters.TransportableInfo transportableInfo) => GetStorageCapWithPossiblePerkBonus(LevelInfo.FuelStorage);
    public override void Stash() => throw new NotSupportedException("A station can't be stored");

    /// <summary>Coins paid back when it is sold.</summary>
    public int RefundValue => (int)MathF.Round(Parameters.Current.GasStationLevelInfos.Take(Level).Sum(level => level.Cost) * Parameters.Current.GasStationSellMultiplier);

    public bool TryLevelUp() => throw new NotSupportedException("No station can be upgraded yet");
    public int GetStoredFuelCount() => CountInStorage(_fuelInfo);
    public int GetStorageCap() => StorageCap(_fuelInfo);
    public void AddFuel(int value) => AddToStorage(_fuelInfo, value);
    public void RemoveFuel(int value) => throw new NotSupportedException("No vehicle can be refuelled yet");

    public int GetStorageCapWithPossiblePerkBonus(int value) =>
        Sandbox.Player?.Alliance?.Perks.GasStation is { Level: not 0 } perk ? (int)(value * (1 + perk.LevelInfo!.StorageBonus / 100d)) : value;
}
