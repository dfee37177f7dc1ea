/*
 * Message data that is a single route, which must be given, unlike the optional one in
 * IDRouteParam.
 */
using Simulation.Vehicles;

namespace Simulation.Protocol.Payloads.Traffic;

public sealed class RouteParam : ParamBase
{
    public required RouteData.Serialized Route;
}
