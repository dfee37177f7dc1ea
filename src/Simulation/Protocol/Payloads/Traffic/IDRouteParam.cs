using Simulation.Vehicles;

namespace Simulation.Protocol.Payloads.Traffic;

public sealed class IDRouteParam : ParamBase
{
    public int ID;

    /// <summary>None takes the vehicle off its route.</summary>
    public RouteData.Serialized? Route;
}
