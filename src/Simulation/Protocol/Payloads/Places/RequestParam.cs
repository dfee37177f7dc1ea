/*
 * Picks out a request by integer ID and transportable name.
 */
namespace Simulation.Protocol.Payloads.Places;

public sealed class RequestParam : IDParam<int>
{
    public required string Transportable;
}
