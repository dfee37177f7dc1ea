/*
 * Carries one whole route in its serialized form.
 */
using Simulation.Vehicles;

namespace Simulation.Protocol.Payloads;

public sealed class RouteParam : ParamBase
{
    public required RouteData.Serialized Route;
}
