using Simulation.Configuration;
using Simulation.Model;
using Simulation.Shopping;

namespace Client.Samples;

public static partial class Sample
{
    /// <summary>An offer as a server would choose it for this company.</summary>
    public static IAPBundleOffer ChosenOffer()
    {
        Company();
        var bundle = Parameters.Current.Bundles[0];
        Parameters.Current.SegmentedBundles.Add(bundle);
        return IAPBundleOffer.Create(bundle, bundle.Variants[0].GetProduct()!, Timekeeper.CurrentPhysicsStamp + QelTimespan.FromHours(5));
    }
}
