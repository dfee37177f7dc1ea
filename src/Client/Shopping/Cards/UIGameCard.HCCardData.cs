/*
 * Shows and sells a card that is paid in notes or coins. SetupCard in ShopCardData first calls
 * SetTexts, then OfferOn if the card can be bought, and the key set there leads to DoPurchaseHC.
 * Running ties the three together: whether a subscription runs decides the sticker, the confirm
 * key and what a click sends.
 */
using Client.Widgets;
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Shopping;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Client.Shopping.Cards;

public static partial class UIGameCard
{
    /// <summary>A card that sells for notes or coins: an item of the shop, coins, or fuel.</summary>
    public sealed class HCCardData : ShopCardData
    {
        // one of the three
        public ShopItem? Item;
        /// <summary>
        /// One of the three must be set: DoPurchaseHC takes this one for granted when the other two
        /// are null.
        /// </summary>
        public Parameters.Offering? CoinOffering;
        public Parameters.Offering? FuelOffering;

        public bool RepeatPurchase => Item is { RepeatPurchase: true };

        /// <summary>
        /// Looked up anew at each use, by ProductID, which must therefore be the ID that the
        /// subscription runs under.
        /// </summary>
        private SubBooster? Running => RepeatPurchase ? Player.FindSubBooster(ProductID) : null;

        public static string CreateStickerText(SubBooster booster) =>
            Say(booster.Reactivate ? "General/RENEWS_DAYS" : "General/END_DAYS", booster.GetRemaining().ToStringDays());

        public override void SetTexts(UILoopListItemCard element)
        {
            // Must come first: the base may write a booster's timespan on the special value, which
            // the period of a renewing item then replaces.
            base.SetTexts(element);
            if (RepeatPurchase && Type == CardType.Boost) element.SpecialValueElement.Show(GetPeriod(Item!), Tone.Navy);
            if (Running is { } booster) element.Look.Sticker.Show(CreateStickerText(booster), Tone.Blue);
            else if (RepeatPurchase && !Player.GetsWithTier(Item!)) element.ShowThatItRenews();
            else if (FuelOffering is not null && !IsPurchaseable()) element.SpecialValueElement.Show(Say("Shopping/TANK_FULL"), Tone.Navy);
        }

        public void DoPurchaseHC()
        {
            // Asked again at the click, as the state may have changed since the card was drawn.
            if (!IsPurchaseable()) return;

            var send = Sandbox.SendEvent;
            // A running subscription is handled before RepeatPurchase, or a click would try to
            // subscribe again instead of cancelling or activating it.
            if (Running is { Reactivate: true } renewing) renewing.CancelSubscription();
            else if (Running is { } ending) ending.ActivateSubscription();
            else if (RepeatPurchase) send.PlayerProductPackTrySub(Item!, IsProductActive(), Type, PurchaseSource, Card.ActivateParticles);
            else if (Item is not null) send.PlayerProductPackTryPurchase(Item, IsProductActive(), Type, PurchaseSource, Card.ActivateParticles);
            else if (FuelOffering is not null) send.FuelPurchase(FuelOffering, Type, PurchaseSource, Card.ActivateParticles);
            else send.CoinPurchase(CoinOffering!, Type, PurchaseSource, Card.ActivateParticles);
        }

        protected override void OfferOn(UILoopListItemCard element)
        {
            if (Item is not null && Player.GetsWithTier(Item))
            {
                element.ShowDisabledButton(CostText(), "");
                return;
            }

            element.OnTapCard = DoPurchaseHC;
            // Keeps the amount as drawn. If it was 100 and Cost() later gives 80, the timed update
            // sees the difference and refreshes the element.
            var price = new Price(Cost(), PriceType == CardPrice.SC ? Currency.Coins : Currency.Notes);
            element.ShowPriceButton(DoPurchaseHC, price, CostText());
            // nothing tells when a discount ends
            element.DoTimedUpdate = () =>
            {
                if (Cost() != price.Amount) element.Refresh();
            };
            // The confirm key is prepared only for a renewing item that doesn't run yet.
            if (!RepeatPurchase || Running is not null) return;

            element.ConfirmElement.Key.ShowSign("thing/notes");
            element.ConfirmElement.GreyWithout(price);
        }
    }
}
