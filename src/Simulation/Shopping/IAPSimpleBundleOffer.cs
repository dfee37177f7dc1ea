using Simulation.Configuration;

namespace Simulation.Shopping;

/// <summary>The one ordinary bundle on offer. When its time is over, the next one follows.</summary>
public sealed class IAPSimpleBundleOffer(IAPSimpleBundleOffer.Serialized data)
    : BundleOffer<Parameters.IAPBundle>(data.BundleID, Find(Parameters.Current.Bundles, data.BundleID), data.EndStamp)
{
    public static IAPSimpleBundleOffer Create(Parameters.IAPBundle bundle, Timestamp now) =>
        new(new() { BundleID = bundle.BundleID, EndStamp = now + bundle.Duration });
}
