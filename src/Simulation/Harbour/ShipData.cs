using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol.Payloads;
using Simulation.Roads;
using Simulation.Vehicles;

namespace Simulation.Harbour;

/// <summary>A ship. While it lies in a dock, vehicles bring what its voyage needs.</summary>
public sealed partial class ShipData : SandboxDataChildFacility
{
    private ShipData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        TypeInfo = Parameters.Current.ShipInfos[data.Type];
        LevelInfo = TypeInfo.LevelInfos[Level - 1];
        CurrentFuel = data.CurrentFuel;
        Seaport = sandbox.Seaports.Find(seaport => seaport.ID == data.SeaportID);
        Seaport?.SetShipOnDock(data.SeaportIndex, this);
        Seaport?.SetShipOnTradeDeal(data.TradeSlotIndex, this);
        if (data.Voyage is not null)
        {
            Voyage = Voyage.Create(data.Voyage);
            if (data.VoyageLog is not null) VoyageLog = new(data.VoyageLog, this);
        }
        sandbox.ShipDictionary.TryAdd(ID, this);
        sandbox.ShipList.Add(this);
    }

    public int CurrentFuel { get; set; }
    public ShipLevelInfo LevelInfo { get; private set; }
    public ShipInfo TypeInfo { get; }

    /// <summary>Where it is docked; none when it isn't.</summary>
    public SeaportData? Seaport { get; set; }

    public Voyage? Voyage { get; set; }

    /// <summary>Of the current voyage, or the last one.</summary>
    public VoyageLog? VoyageLog { get; set; }

    /// <summary>Plays the sound of the arrival, once.</summary>
    public Action? OnShipArrivingSong { get; set; }

    public Price Refund => LevelInfo.CurrencyPrice;
    public int MaxFuel => LevelInfo.FuelCapacity;
    public int FuelRequirement => Voyage?.FuelRequirement ?? 0;
    public bool IsFuelRequired => CurrentFuel < FuelRequirement;
    public bool CanRefuel => CurrentFuel < LevelInfo.FuelCapacity;
    public bool CanUpgrade => LevelInfo.NextLevel is not null;
    public bool CanBeRemoved => Voyage is null;
    public bool IsAvailable => Seaport is null;
    public bool ShowRefuel => Voyage is { IsStarted: false } && IsFuelRequired;
    public bool ShowVoyageCompleted => Voyage is { IsCompleted: true };
    public float SpeedKmPerHour => LevelInfo.KnotsPerHour * 1.852f;
    public float SpeedMeterPerSec => LevelInfo.KnotsPerHour * 1.852f / 3.6f;

    public override string TypeName => TypeInfo.Type;
    public override string CommonType => "Ship/" + TypeName;

    public static ShipData Create(SandboxData sandbox, Serialized data) => new(sandbox, data);

    public static ShipData Create(SandboxData sandbox, ShipCreationParam data) => throw new NotSupportedException("No ship can be bought yet");

    public override float GetColliderSize() => 0;

    public override int StorageCap(Parameters.TransportableInfo transportableInfo) =>
        transportableInfo.Type == HardCodedTransportableType.Commoner ? LevelInfo.PassengerCapacity : LevelInfo.CargoCapacity;

    public override bool ValidEndNodeForTransportable(out RouteType type)
    {
        type = RouteType.RequestShip;
        return true;
    }

    public void CreateRequests(TradeDeal deal) => throw new NotSupportedException("No ship can sail yet");
    public void CreateVoyage(TradeDeal deal) => throw new NotSupportedException("No ship can sail yet");
    public void OnDocked(SeaportData seaport) => throw new NotSupportedException("No ship can sail yet");
    public void OnUndocked() => throw new NotSupportedException("No ship can sail yet");
    public void UpdateRoadConnection(SeaportData seaport, bool recalculate) => throw new NotSupportedException("No ship can sail yet");
    public void ClearRoads(bool recalculate) => throw new NotSupportedException("No ship can sail yet");
    public void ClearRoutes() => throw new NotSupportedException("No ship can sail yet");
    public void AddFuel(int amount) => throw new NotSupportedException("No ship can sail yet");
    public bool TryLevelUp() => throw new NotSupportedException("No ship can be upgraded yet");
    public void ForceCompleteRequests() => throw new NotSupportedException("No ship can sail yet");
    public void ForceCompleteVoyage() => throw new NotSupportedException("No ship can sail yet");
    public void AbortVoyage() => throw new NotSupportedException("No ship can sail yet");
    public void ClaimVoyage() => throw new NotSupportedException("No ship can sail yet");
}
