using Simulation.Model;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>Several rewards sold as one product.</summary>
    public abstract class BundleBase
    {
        public string BundleID = "";
        public List<RequirementGroup> RequirementGroups = [];
        public string TitleKey = "";

        public abstract BundleVariant? GetVariant(string productID);

        public bool AreRequirementGroupsMet(SandboxData sandbox) => RequirementGroups.TrueForAll(group => group.IsMet(sandbox));

        public class RequirementGroup
        {
            public RequirementComparison Comparison;
            public List<GameStateRequirementJsonProxy> Requirements = [];

            public bool IsMet(SandboxData sandbox) => Comparison switch
            {
                RequirementComparison.AllMet => Requirements.TrueForAll(proxy => proxy.GameStateRequirement.IsMet(sandbox)),
                RequirementComparison.AnyMet => Requirements.Exists(proxy => proxy.GameStateRequirement.IsMet(sandbox)),
                RequirementComparison.NoneMet => !Requirements.Exists(proxy => proxy.GameStateRequirement.IsMet(sandbox)),
                _ => true,
            };
        }
    }

    public class IAPBundle : BundleBase
    {
        public QelTimespan Cooldown;

        /// <summary>How long an offer of it stands.</summary>
        public QelTimespan Duration;

        public List<BundleVariant> Variants = [];
        public int valueGained;
        public int discountValue;

        public override BundleVariant? GetVariant(string productID) => Variants.Find(variant => variant.RelatedIAP == productID);
    }

    /// <summary>A bundle for one season of each year, from and to midnight UTC.</summary>
    public class ThemeBundle : BundleBase
    {
        public BundleVariant BundleProduct = new();
        public int dayStart;
        public int monthStart;
        public int dayEnd;
        public int monthEnd;

        public override BundleVariant? GetVariant(string productID) => BundleProduct.RelatedIAP == productID ? BundleProduct : null;
    }

    /// <summary>A bundle's content as one product of the store.</summary>
    public class BundleVariant
    {
        public string DescriptionKey = "";
        public string OfferKey = "";
        public int OfferValue;
        public string RelatedIAP = "";
        public List<PlayerBundleRewardJsonProxy> Rewards = [];

        public InAppProduct? GetProduct() => Current.InAppProducts.Find(product => product.ID == RelatedIAP);
    }
}
