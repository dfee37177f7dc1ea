using Simulation.Shopping;

namespace Simulation.Protocol.Payloads.Shopping;

public sealed class IAPBundleOfferParam : ParamBase
{
    /// <summary>The new offer; none takes the one at the index away.</summary>
    public IAPBundleOffer.Serialized? Offer;

    public int OfferIndex;
}
