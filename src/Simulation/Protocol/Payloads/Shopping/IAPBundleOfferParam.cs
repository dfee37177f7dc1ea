using Simulation.Shopping;

namespace Simulation.Protocol.Payloads.Shopping;

public sealed class IAPBundleOfferParam : ParamBase
{
    /// <summary>None takes the offer at the index away.</summary>
    public IAPBundleOffer.Serialized? Offer;

    public int OfferIndex;
}
