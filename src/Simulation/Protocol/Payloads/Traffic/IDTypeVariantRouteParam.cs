/*
 * Message data that ties an ID and a type to a route; both the route and the variant may be
 * absent.
 */
using Simulation.Vehicles;

namespace Simulation.Protocol.Payloads.Traffic;

public sealed class IDTypeVariantRouteParam : ParamBase
{
    public int ID;
    public RouteData.Serialized? Route;
    public required string Type;
    public string? Variant;
}
