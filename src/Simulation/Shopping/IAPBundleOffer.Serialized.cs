namespace Simulation.Shopping;

public partial class IAPBundleOffer
{
    public class Serialized
    {
        public string BundleID = "";
        public Timestamp EndStamp;

        /// <summary>The ID of the product that the bundle is sold as.</summary>
        public string RelatedIAP = "";
    }
}
