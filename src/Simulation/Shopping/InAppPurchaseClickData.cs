using Simulation.Configuration;

namespace Simulation.Shopping;

/// <summary>The player has pressed a key that buys a product of the store.</summary>
public sealed class InAppPurchaseClickData(Parameters.InAppProduct product, string navigation, Parameters.BundleBase? bundle)
{
    public Parameters.InAppProduct Product { get; } = product;

    /// <summary>The screen that the key was on.</summary>
    public string Navigation { get; } = navigation;

    public Parameters.BundleBase? Bundle { get; } = bundle;

    /// <summary>Without those for products that are no longer sold.</summary>
    public static List<InAppPurchaseClickData> Deserialize(List<Serialized> list)
    {
        List<InAppPurchaseClickData> clicks = [];
        foreach (var data in list)
        {
            if (Parameters.Current.FindProduct(data.ProductID) is { } product)
                clicks.Add(new(product, data.NavigationSource, Parameters.Current.FindBundle(data.BundleID)));
            else Logger.LogWarning("InAppPurchaseClickData Deserialize discarding click with obsolete purchase", data.ProductID);
        }
        return clicks;
    }

    public class Serialized
    {
        public string BundleID = "";
        public string NavigationSource = "";
        public string ProductID = "";

        public Serialized() { }

        public Serialized(InAppPurchaseClickData click) =>
            (BundleID, NavigationSource, ProductID) = (click.Bundle?.BundleID ?? "", click.Navigation, click.Product.ID);
    }
}
