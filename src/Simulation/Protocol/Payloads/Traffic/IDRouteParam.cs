using Simulation.Vehicles;

namespace Simulation.Protocol.Payloads.Traffic;

public sealed class IDRouteParam : ParamBase
{
    public int ID;

    /// <summary>The new route; none takes the vehicle off its route.</summary>
    public RouteData.Serialized? Route;
}
