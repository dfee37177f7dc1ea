/*
 * Defines what is sold as a bundle and when it may be offered. AllowPurchasing first makes sure
 * that the store products can be found, then asks IsEligible, which combines the requirement
 * groups with the cooldown and, for a theme bundle, its season. After a purchase, OnPurchase
 * clears or renews offers through IAPShop. A variant links a store product to its rewards by
 * RelatedIAP, while names and sprites come from ObjectParams by BundleID.
 */
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Shopping;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>Several rewards sold as one product.</summary>
    public abstract class BundleBase
    {
        public string BundleID = "";
        public List<RequirementGroup> RequirementGroups = [];
        public string TitleKey = "";

        /// <summary>Whether it may be offered, and the store has its products.</summary>
        public abstract bool AllowPurchasing(SandboxData sandbox, PlayerData player);

        public virtual bool IsEligible(SandboxData sandbox, PlayerData player) =>
            AreRequirementGroupsMet(sandbox) && !IAPShop.IsBundleOnCooldown(player, this);

        public abstract void OnPurchase(SandboxData sandbox);
        public abstract BundleVariant? GetVariant(string productID);
        public abstract string GetLocalizedName();
        public abstract Sprite? GetIconSprite();
        public abstract Sprite? GetPosterSprite();

        /// <summary>
        /// Every group has to be met; a bundle without groups passes.
        /// </summary>
        public bool AreRequirementGroupsMet(SandboxData sandbox) => RequirementGroups.TrueForAll(group => group.IsMet(sandbox));

        public class RequirementGroup
        {
            public RequirementComparison Comparison;
            public List<GameStateRequirementJsonProxy> Requirements = [];

            /// <summary>
            /// With no requirements in the group, AllMet and NoneMet are true and AnyMet is false.
            /// A comparison outside the three named ones lets the group pass.
            /// </summary>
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

        /// <summary>
        /// One variant without a product blocks the whole bundle. An empty list of variants passes
        /// this part.
        /// </summary>
        public override bool AllowPurchasing(SandboxData sandbox, PlayerData player) =>
            Variants.TrueForAll(variant => variant.GetProduct() is not null) && IsEligible(sandbox, player);

        /// <summary>Its offer goes first, for the checks would keep one that still runs.</summary>
        public override void OnPurchase(SandboxData sandbox)
        {
            var player = sandbox.Player!;
            if (player.SimpleBundleOffer?.Bundle == this) player.SimpleBundleOffer = null;
            if (player.StarterBundleOffer?.Bundle == this) player.StarterBundleOffer = null;
            // Comes before the two checks, so that they already find the cooldown on record when
            // they look for what to offer.
            CreatePlayerCooldown(sandbox);
            IAPShop.CheckPlayerBundles(sandbox, isReplace: false);
            IAPShop.CheckStarterBundles(sandbox, isReplace: false, levelUp: false);
        }

        /// <summary>One that runs already stays as it is.</summary>
        public void CreatePlayerCooldown(SandboxData sandbox)
        {
            var end = Timekeeper.CurrentPhysicsStamp + Cooldown;
            // TryAdd refuses a bundle that is already listed, so its end isn't moved and no second
            // timed event is made. Without a positive Cooldown nothing is recorded at all. The
            // event gets the same end as the record, and the two must agree.
            if (Cooldown.IsPositive && sandbox.Player!.IAPBundleCooldowns.TryAdd(BundleID, end)) IAPBundleCooldownTimedEvent.Create(sandbox, BundleID, end);
        }

        public override BundleVariant? GetVariant(string productID) => Variants.Find(variant => variant.RelatedIAP == productID);

        /// <summary>
        /// Starter bundles are searched first, so they win if an ID occurs in both lists. Null if
        /// neither has it, and the getters below pass that on as an empty name or no sprite.
        /// </summary>
        public ObjectParams.BundleInfo? GetObjectInfo() =>
            ObjectParams.Current.StarterBundleInfos.Concat(ObjectParams.Current.BundleInfos).FirstOrDefault(look => look.ID == BundleID);

        public override string GetLocalizedName() => GetObjectInfo() is { } look ? Texts.Translate(look.NameKey) : "";
        public override Sprite? GetIconSprite() => GetObjectInfo()?.HUDSprite;
        public override Sprite? GetPosterSprite() => GetObjectInfo()?.PosterResource;
        public Sprite? GetOfferNameSprite() => GetObjectInfo()?.TextResorces;
    }

    /// <summary>A bundle for one season of each year, from and to midnight UTC.</summary>
    public class ThemeBundle : BundleBase
    {
        public BundleVariant BundleProduct = new();
        public int dayStart;
        public int monthStart;
        public int dayEnd;
        public int monthEnd;

        /// <summary>The season of this year. One that runs into the next began last year, as long as its last month isn't over.</summary>
        public (Timestamp Start, Timestamp End) GetSeason(Timestamp now)
        {
            var today = now.ToDateTimeLocal();
            // A season from month 12 to month 1 wraps, as 1 < 12. Days aren't compared, so a
            // season within a single month counts as not wrapping.
            var wraps = monthEnd < monthStart;
            // For month 12 day 15 to month 1 day 10: in January of year Y the start falls in Y - 1
            // and the end in Y. From February on, the start is in Y and the end in Y + 1.
            var year = wraps && today.Month <= monthEnd ? today.Year - 1 : today.Year;
            // The end is the midnight at which dayEnd begins: with dayEnd 10 the season is over
            // once the 10th has started.
            return (Timestamp.From(year, monthStart, dayStart, 0, 0, 0, 0), Timestamp.From(wraps ? year + 1 : year, monthEnd, dayEnd, 0, 0, 0, 0));
        }

        public override bool AllowPurchasing(SandboxData sandbox, PlayerData player) => BundleProduct.GetProduct() is not null && IsEligible(sandbox, player);

        public override bool IsEligible(SandboxData sandbox, PlayerData player)
        {
            var now = TimestampExtensions.NowPlayer(player);
            var (start, end) = GetSeason(now);
            // Both ends belong to the season. Outside it the requirement groups and the cooldown
            // aren't looked at.
            return start <= now && now <= end && base.IsEligible(sandbox, player);
        }

        public override void OnPurchase(SandboxData sandbox) => IAPShop.CheckThemeBundles(sandbox);
        /// <summary>
        /// There is one product, so any other ID gives null.
        /// </summary>
        public override BundleVariant? GetVariant(string productID) => BundleProduct.RelatedIAP == productID ? BundleProduct : null;

        public ObjectParams.ThemeBundleInfo? GetObjectInfo() => ObjectParams.Current.ThemeBundleInfos.Find(look => look.ID == BundleID);
        public override string GetLocalizedName() => GetObjectInfo() is { } look ? Texts.Translate(look.NameKey) : "";
        public string GetLocalizedDesc() => GetObjectInfo() is { } look ? Texts.Translate(look.DescKey) : "";
        public override Sprite? GetIconSprite() => GetObjectInfo()?.HUDResource;
        public override Sprite? GetPosterSprite() => GetObjectInfo()?.PosterResource;
    }

    /// <summary>A bundle's content as one product of the store.</summary>
    public class BundleVariant
    {
        public string DescriptionKey = "";
        public string OfferKey = "";
        public int OfferValue;
        public string RelatedIAP = "";
        public List<PlayerBundleRewardJsonProxy> Rewards = [];

        /// <summary>
        /// Looked up anew on each call; a null result is what makes AllowPurchasing refuse the
        /// bundle.
        /// </summary>
        public InAppProduct? GetProduct() => Current.FindProduct(RelatedIAP);
    }
}
