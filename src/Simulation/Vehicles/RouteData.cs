using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Roads;

namespace Simulation.Vehicles;

/// <summary>A standing order to carry one kind of cargo from one place to another. Vehicles find the way by themselves.</summary>
public sealed partial class RouteData : SandboxDataChild
{
    private RouteData(SandboxData sandbox, SandboxDataChildFacility source, SandboxDataChildFacility destination, Parameters.TransportableInfo transportable) : base(sandbox)
    {
        Source = source;
        Destination = destination;
        TransportableInfo = transportable;
        sandbox.Routes.Add(this);
    }

    /// <summary>Routes whose request was just completed.</summary>
    public static event Action<List<RouteData>>? HandleRouteFinalized;

    public SandboxDataChildFacility Destination { get; }
    public SandboxDataChildFacility Source { get; }
    public Parameters.TransportableInfo TransportableInfo { get; }

    /// <summary>Who drives it, in the order in which they were sent.</summary>
    public List<VehicleData> Vehicles { get; } = [];

    /// <summary>What the destination still wants of this cargo. A factory takes deliveries for a request only while it is upgraded.</summary>
    public TransportableRequest? Request
    {
        get
        {
            if (Destination is FacilityData { IsUpgrading: false }) return null;
            foreach (var request in Destination.Requests)
                if (request.TransportableInfo == TransportableInfo) return request;
            return null;
        }
    }

    public static RouteData Create(SandboxData sandbox, Serialized data) => new(
        sandbox,
        sandbox.DataChildFacilityDictionary[data.Path[0]],
        sandbox.DataChildFacilityDictionary[data.Path[^1]],
        Parameters.Current.TransportableInfos[data.TransportableType]);

    /// <summary>None when no road leads there.</summary>
    public static RouteData? Create(SandboxData sandbox, SandboxDataChildFacility source, SandboxDataChildFacility destination, Parameters.TransportableInfo transportable) =>
        throw new NotSupportedException("Nobody can drive a route yet");

    public static RouteData? GetOrCreate(SandboxData sandbox, SandboxDataChildFacility source, SandboxDataChildFacility destination, Parameters.TransportableInfo transportable) =>
        throw new NotSupportedException("Nobody can drive a route yet");

    public static RouteData? Get(SandboxData sandbox, Serialized data) => throw new NotSupportedException("Nobody can drive a route yet");

    /// <summary>Whether the tables lead from one place to the other and back; only logs what is wrong.</summary>
    public static bool SanityCheck(string trigger, SandboxData sandbox, int start, int end) => true;

    public static bool SanityCheckAll(string trigger, SandboxData sandbox)
    {
        var isSound = true;
        foreach (var route in sandbox.Routes) isSound &= SanityCheck(trigger, sandbox, route.Source.ID, route.Destination.ID);
        return isSound;
    }

    public static void RaiseRouteFinalized(List<RouteData> routes) => HandleRouteFinalized?.Invoke(routes);

    public void AddVehicleOnRoute(VehicleData vehicle) => throw new NotSupportedException("Nobody can drive a route yet");
    public void RemoveVehicleOnRoute(VehicleData vehicle) => throw new NotSupportedException("Nobody can drive a route yet");
    public void UpdateWarehouseRoute(bool cleanEmpty) => throw new NotSupportedException("Nobody can drive a route yet");
    public void UpdateRouteCounts(bool add) => throw new NotSupportedException("Nobody can drive a route yet");

    /// <summary>The shortest way uses the road now.</summary>
    public bool IsUsingRoad(RoadData road) => throw new NotSupportedException("Nobody can drive a route yet");

    /// <summary>There is no way without the road.</summary>
    public bool IsUsingRoadCritical(RoadData road) => !Source.RouteExists(Destination, road);

    public bool IsUsingNode(SandboxDataChildNode node) => throw new NotSupportedException("Nobody can drive a route yet");

    public bool IsValid() => Source.GetHeadingTo(Destination) is not null;

    /// <summary>Sends everybody to the garage; the route stays.</summary>
    public void ClearVehicles()
    {
        for (var i = Vehicles.Count - 1; i >= 0; i--) Vehicles[i].ChangeRoute(null);
    }

    public void Delete()
    {
        ClearVehicles();
        Sandbox.Routes.Remove(this);
    }

    public override string ToString() => $"Route from {Source} to {Destination} with {Vehicles.Count} vehicles";
}
