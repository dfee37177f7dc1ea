using Simulation.Offers;

namespace Simulation.Protocol.Payloads;

public sealed class IAPBundleOfferParam : ParamBase
{
    /// <summary>None takes the offer at the index away.</summary>
    public IAPBundleOffer.Serialized? Offer;

    public int OfferIndex;
}
