using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Protocol.Payloads;

namespace Simulation.Places;

/// <summary>Passengers gather here, and buses take them to town.</summary>
public sealed partial class BusStopData : SandboxDataChildFacility
{
    private readonly Parameters.TransportableInfo _passengerInfo = Parameters.Current.TransportableInfos[HardCodedTransportableType.Commoner];

    private BusStopData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        LevelInfo = Parameters.Current.BusStopLevelInfos[Level - 1];
        Exports.Add(_passengerInfo);
        sandbox.BusStops.Add(this);
    }

    public Parameters.BusStopLevelInfo LevelInfo { get; private set; }

    public override string TypeName => "BusStop";
    public override string CommonType => TypeName;

    public static BusStopData Create(SandboxData sandbox, Serialized data)
    {
        var stop = new BusStopData(sandbox, data);
        stop.Collider = stop.ColliderGetNew();
        sandbox.Colliders.AddCollider(stop, stop.ColliderGetLayer());
        stop.AdvertiseExports();
        stop.RemoveSurroundings();
        return stop;
    }

    public static BusStopData Create(SandboxData sandbox, DataChildFacilityCreationParam data) => throw new NotSupportedException("No stop can be built yet");

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.BusStops;
    public override ICollider ColliderGetNew() => new Sphere(10, this);
    public override float GetColliderSize() => 10;
    public override bool AllowRoadSnapping() => false;
    public override int StorageCap(Parameters.TransportableInfo transportableInfo) => LevelInfo.PassengerCap;
    public override void Stash() => throw new NotSupportedException("A stop can't be stored");

    /// <summary>Coins paid back when it is sold.</summary>
    public int RefundValue => (int)MathF.Round(Parameters.Current.BusStopLevelInfos.Take(Level).Sum(level => level.Cost) * Parameters.Current.BusStopSellMultiplier);

    public bool TryLevelUp() => throw new NotSupportedException("No stop can be upgraded yet");
    public int GetPassengerCount() => CountInStorage(_passengerInfo);
}
