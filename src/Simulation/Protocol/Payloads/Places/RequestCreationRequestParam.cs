using Simulation.Places;

namespace Simulation.Protocol.Payloads.Places;

/// <summary>Asks for new requests of a city.</summary>
public sealed class RequestCreationRequestParam : IDParam<int>
{
    /// <summary>Paid by watching an advertisement.</summary>
    public bool AdAsPrice;

    public RequestLength Length;
    public int NotesPrice;
}
