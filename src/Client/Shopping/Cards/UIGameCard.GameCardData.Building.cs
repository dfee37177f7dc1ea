/*
 * Turns the build menu's products into card data. Each Create fills what is particular to its kind
 * of card and then calls Describe for what both kinds share. Most values are functions bound to
 * the product, so a card follows the product's state without being made again.
 */
using Client.Placement.Products;
using Simulation.Configuration;
using Simulation.Shopping;

namespace Client.Shopping.Cards;

public static partial class UIGameCard
{
    // The cards of the build menu.
    public abstract partial class GameCardData
    {
        public static BuildCardData Create(BuildProduct item)
        {
            // The level lock needs two things at once: the build limit is reached, and the next
            // one is opened by level. Below the limit no lock shows, even if a later one waits for
            // a level.
            var card = new BuildCardData
            {
                ProductID = item.ID,
                Type = item.Type,
                PriceType = item.Type == CardType.Decoration ? CardPrice.HC : CardPrice.SC,
                CostString = item.GetCardCostString,
                Cost = item.GetCardCost,
                PurchaseCost = item.GetBaseLevelCost,
                NextUnlockLevel = item.GetNextUnlockPlayerLevelLimit,
                ShowLevelUnlock = () => item.GetNextUnlockableByLevel() && item.GetIsBuildLimitReached(),
                OnTapCallback = item.OnTappedAction,
                ProvideData = () => item.DataProvider,
                CountFunc = item.GetBuildCount,
            };
            card.Describe(item);
            if (item is not AllianceOfficeBuildProduct) return card;

            // Replaces the two functions set above, so it has to come after them. This building is
            // locked by its feature and not by a build limit, and the level it names is that of
            // its first entry.
            card.ShowLevelUnlock = () => !item.IsFeatureUnlocked;
            card.NextUnlockLevel = static () => Parameters.Current.AllianceOfficeLevelInfos[0].UnlockPlayerLevel;
            return card;
        }

        /// <summary>
        /// The compiler picks the overload by the declared type, so a factory held in a
        /// BuildProduct variable would get a BuildCardData instead. The count given here is 0 while
        /// the factory can't be purchased, whatever has been built.
        /// </summary>
        public static FacilityCardData Create(FacilityBuildProduct item)
        {
            var card = new FacilityCardData
            {
                ProductID = item.FacilityType,
                Type = item.Type,
                PriceType = CardPrice.SC,
                FacilityTier = item.FacilityTier ?? "",
                BuildTimeString = () => item.IsBuiltAtOnce ? Say("Shopping/AT_ONCE") : item.BuildTimeString,
                CostString = item.GetCardCostString,
                Cost = item.GetCardCost,
                IsPlaceable = () => item.IsPlaceable,
                UnlockLevel = () => item.UnlockLevel,
                OnTapCallback = item.OnTappedAction,
                CountFunc = () => item.CanPurchase ? item.GetBuildCount() : 0,
            };
            card.Describe(item);
            return card;
        }

        /// <summary>
        /// Order, weight and icon are copied once and stay as they were at creation; the functions
        /// below read the product at each call.
        /// </summary>
        private void Describe(BuildProduct item)
        {
            (OrderValue, OrderTimestamp, Weight, IconSprite) = (item.OrderValue, item.OrderTimestamp, item.Weight, item.IconSprite);
            Title = () => item.Name;
            Description = () => item.Description;
            IsPurchaseable = () => item.IsPurchasable;
            CanPurchase = () => item.CanPurchase;
            IsUnlockable = () => item.IsUnlockable;
            IsVisible = () => item.IsVisible;
        }
    }
}
