/*
 * Describes one request: what is wanted, how many, and its length.
 */
using Simulation.Places;

namespace Simulation.Protocol.Payloads.Places;

public sealed class RequestCreationParam : IDParam<int>
{
    public int Count;
    public RequestLength Length;
    public required string Transportable;
}
