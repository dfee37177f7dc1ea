/*
 * Identifies a request by its integer ID and its transportable.
 */
namespace Simulation.Protocol.Payloads;

public sealed class RequestParam : IDParam<int>
{
    public required string Transportable;
}
