using Simulation.Configuration;

namespace Simulation.Shopping;

/// <summary>A bundle on offer that is sold as one certain product.</summary>
public abstract class BundleAndIAP(string bundleID, Parameters.IAPBundle? bundle, string productID, Timestamp endStamp)
    : BundleOffer<Parameters.IAPBundle>(bundleID, bundle, endStamp)
{
    public string ProductID { get; } = productID;

    /// <summary>The product; none when the game no longer has it.</summary>
    public Parameters.InAppProduct? IAP { get; } = Parameters.Current.FindProduct(productID);
}
