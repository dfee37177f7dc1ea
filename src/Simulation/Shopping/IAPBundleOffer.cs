using Newtonsoft.Json;
using Simulation.Configuration;

namespace Simulation.Shopping;

/// <summary>A bundle that a server has chosen for this player, with the product that it is sold as. Ours chooses none.</summary>
public sealed class IAPBundleOffer(IAPBundleOffer.Serialized data)
    : BundleAndIAP(data.BundleID, Find(Parameters.Current.SegmentedBundles, data.BundleID), data.RelatedIAP, data.EndStamp)
{
    public static IAPBundleOffer Create(Parameters.IAPBundle bundle, Parameters.InAppProduct product, Timestamp endStamp) =>
        new(new() { BundleID = bundle.BundleID, EndStamp = endStamp, RelatedIAP = product.ID });

    public Parameters.BundleVariant? GetVariant() => IAP is null ? null : Bundle?.GetVariant(IAP.ID);

    public new class Serialized : BundleOffer<Parameters.IAPBundle>.Serialized
    {
        /// <summary>The ID of the product that the bundle is sold as.</summary>
        [JsonProperty(Order = 1)] public string RelatedIAP = "";

        public Serialized() { }
        public Serialized(IAPBundleOffer offer) : base(offer) => RelatedIAP = offer.ProductID;
    }
}
