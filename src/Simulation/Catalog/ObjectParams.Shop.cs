/*
 * Holds the texts and pictures of shop cards, bundles, subscription rewards, promotions and the
 * survey. Most records only carry keys and sprites, found by the ID or type they inherit.
 * Promos.Info also computes: it puts an offer's value into a translated text.
 */
using Engine.Pictures;
using Simulation.Configuration;
using Simulation.Localization;

namespace Simulation.Catalog;

public partial class ObjectParams
{
    public class ShopCardInfo : SortableID<string>
    {
        public string NameKey = "";
        public Sprite? IconSprite;
    }

    /// <summary>
    /// Adds no fields; the separate type keeps these cards apart from the other offerings at
    /// compile time.
    /// </summary>
    public class IAPCardInfo : ShopCardInfo;

    /// <summary>
    /// Three lists use this record: BundleInfos, SegmentedBundleInfos and StarterBundleInfos. A
    /// change here reaches all of them.
    /// </summary>
    public class BundleInfo : SortableID<string>
    {
        public string NameKey = "";
        public Sprite? HUDSprite;
        public Sprite? PosterResource;
        public Sprite? TextResorces;
    }

    public class ThemeBundleInfo : SortableID<string>
    {
        public string NameKey = "";
        public string DescKey = "";
        public Sprite? HUDResource;
        public Sprite? PosterResource;
    }

    public class SubscriptionRewardInfo : SortableID<string>
    {
        public string NameKey = "";
        public Sprite? IconSprite;
    }

    public class Promos
    {
        public enum PromoType { None, PlusValue, MorePercent, DiscountPercent, BonusPercent, ExtraPercent, ForFreePercent, ValueMultiplied, MostPopular, BestValue, ValuePercent }

        public class Info : SortableType<string>
        {
            /// <summary>The term of a text with a place for the offer's value.</summary>
            public string? Key;
            public Sprite? Banner;

            /// <summary>
            /// A promotion without a key gives an empty text and skips the translation. Otherwise
            /// the number is formatted first and then put into the text: an OfferValue of 20 fills
            /// the place in the term with the formatted 20.
            /// </summary>
            public string GetPromoText(Parameters.BundleVariant variant) =>
                string.IsNullOrEmpty(Key) ? "" : Texts.Format(Key, LocalizationHelper.FormatInt(variant.OfferValue));
        }
    }

    /// <summary>
    /// One character serves both steps, with one pose for the question and another for the
    /// feedback.
    /// </summary>
    public class DoYouLikeTheGameSurveyObjectConfiguration
    {
        public int LevelOfAppearance;
        public string TitleText = "";
        public string ContentText = "";
        public string YesButtonText = "";
        public string NoButtonText = "";
        public Character Character;
        public CharacterPose SurveyCharacterPose;
        public string FeedbackText = "";
        public CharacterPose FeedbackCharacterPose;
    }
}
