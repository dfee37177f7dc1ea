/*
 * Sends several serialized requests together under one integer ID.
 */
using Simulation.Places;

namespace Simulation.Protocol.Payloads.Places;

public sealed class MultiRequestParam : IDParam<int>
{
    public required List<TransportableRequest.Serialized> Requests;
}
