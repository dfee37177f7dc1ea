/*
 * Shows and sells a store product. Create in GameCardData fills the card, the base class draws it,
 * and SetupCard then adds the subscription's tooltip and the timed rewriting of its words. A click
 * goes one of three ways: a VIP tier opens the bundle view, another subscription asks in a dialog
 * first, and the rest is ordered at once. SpecialOffers reads its praise from the product each
 * time it is asked.
 */
using Client.Flows;
using Client.Shopping.Bundles;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Shopping;

namespace Client.Shopping.Cards;

public static partial class UIGameCard
{
    /// <summary>From the store, which asks before it takes the coins.</summary>
    public sealed class IAPCardData(Parameters.InAppProduct product) : ShopCardData
    {
        public required SpecialOffers Offers { get; init; }
        public bool IsSubscription => product.ProductType == StoreProductType.Subscription;

        /// <summary>
        /// The first match wins, so a product that is both one-time and most popular is praised
        /// only as one-time.
        /// </summary>
        public static string GetStickerText(SpecialOffers offers) => offers switch
        {
            { IsOneTime: true } => Say("General/IAP_OFFER_ONE_TIME_TEXT"),
            { MostValue: true } => Say("General/IAP_OFFER_MOST_VALUE"),
            { MostPopular: true } => Say("General/IAP_OFFER_MOST_POPULAR"),
            _ => "",
        };

        public static void SetupOffers(UILoopListItemCard element, SpecialOffers offers)
        {
            element.Look.Sticker.Show(GetStickerText(offers), Tone.Orange);
            element.SpecialValueElement.Show(offers.SpecialOfferText, Tone.Green);
            element.DoubleTagElement.SetActive(offers.IsDoublePurchaseValue);
        }

        public override void SetupCard(UILoopListItemCard element, bool isPending)
        {
            // Must run before the timed update is extended below: for a card that can't be bought
            // it assigns DoTimedUpdate outright, and would drop a handler added earlier.
            base.SetupCard(element, isPending);
            element.SubscriptionTooltipTarget.DataProvider = new(product);
            element.SubscriptionTooltipTarget.SetActive(IsSubscription && !product.IsVipTier);
            if (product.IsVipTier) element.SetupActiveSubscription(IAPShop.IsSubscriptionActive(Player, product));
            // the time until the next notes runs on
            element.DoTimedUpdate += () => WriteWords(element);
        }

        public override void SetTexts(UILoopListItemCard element)
        {
            base.SetTexts(element);
            SetupOffers(element, Offers);
        }

        public void DoPurchaseIAP()
        {
            if (!IsPurchaseable()) return;

            var shop = UIGameShop.Instance;
            var source = shop.NavigationSource.Length > 0 ? shop.NavigationSource : "Shop";
            // The source counts for one click. It is read and then cleared, so the next click
            // reports "Shop" unless something sets it again. Opening a VIP tier uses it up too.
            shop.NavigationSource = "";
            if (product.IsVipTier)
            {
                // The way back reads SelectedType when it is run, not now.
                BackButtonManager.Bookmark(shop, () => shop.NavigateTo(shop.SelectedType));
                shop.InstantHide();
                UIBundleView.Instance.Open(BundleType.Subscription);
            }
            else if (IsSubscription) IAPShop.ShowSubscriptionDialog(product, () => Store.BuyConfirmed(product, source), Card.Object);
            else Store.Buy(product, source, onOrdered: PrepareFlight);
        }

        protected override void OfferOn(UILoopListItemCard element)
        {
            element.OnTapCard = DoPurchaseIAP;
            // The empty text is filled in later: SetupCard calls SetCostText after OfferOn, and
            // Create makes that write the status for a regular subscription and the price for
            // other products.
            if (product.IsRegularSubscription()) element.ShowGenericButton("");
            else element.ShowPurchaseButton("", "", Store.GetPrice(Player, product));
        }

        private void PrepareFlight() => Card.ActivateParticles(toSpawn: false, 0);

        /// <summary>The praise on its stickers.</summary>
        public sealed class SpecialOffers(Parameters.InAppProduct product, string collection)
        {
            public bool IsOneTime => Parameters.IsOneTimePurchase(product.ID);
            public bool MostPopular => product.IsMostPopular(collection);
            public bool MostValue => product.IsMostValue(collection);
            public bool IsDoublePurchaseValue => product.IsDoubled;
            public string SpecialOfferText => product.HasOfferInfo(collection, out var text) ? text : "";
        }
    }
}
