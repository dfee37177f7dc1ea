using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Shopping;

/// <summary>A bundle that the player may buy until some time.</summary>
public abstract class BundleOffer<TBundle>(string bundleID, TBundle? bundle, Timestamp endStamp) where TBundle : Parameters.BundleBase
{
    public Timestamp EndStamp = endStamp;

    /// <summary>The bundle; none when the game no longer has it, and the next check then takes the offer away.</summary>
    public TBundle? Bundle { get; } = bundle;

    public string BundleID { get; } = bundleID;

    /// <summary>Negative when it is over.</summary>
    public QelTimespan GetRemainingTime() => EndStamp - Timekeeper.CurrentPhysicsStamp;

    protected static TBundle? Find(List<TBundle> bundles, string id) => bundles.Find(bundle => bundle.BundleID == id);

    public class Serialized
    {
        public string BundleID = "";
        public Timestamp EndStamp;

        public Serialized() { }
        public Serialized(BundleOffer<TBundle> offer) => (BundleID, EndStamp) = (offer.BundleID, offer.EndStamp);
    }
}
