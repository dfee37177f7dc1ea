using Client.Widgets;
using Engine.Pictures;
using Simulation.Localization;
using Simulation.Shopping;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Client.Shopping.Cards;

public static partial class UIGameCard
{
    /// <summary>A card that brings an amount of something, or a booster.</summary>
    public abstract class ShopCardData : GameCardData
    {
        /// <summary>A sentence about what is no booster; a booster explains itself.</summary>
        public Func<string> About = static () => "";

        /// <summary>Its booster runs.</summary>
        public Func<bool> IsProductActive = static () => false;

        /// <summary>The bare amount.</summary>
        public Func<string> ValueSimple = static () => "";

        public Func<string> PrimaryValueText = static () => "";
        public Func<string> SecondaryValueText = static () => "";
        public Sprite? ValueSprite;
        public Func<int> Cost = static () => 0;

        /// <summary>Stands on the key in place of the number, unless it is empty.</summary>
        public Func<string> CostText = static () => "";

        /// <summary>Writes the price on a key that acts at the first click. The key of two clicks writes its own.</summary>
        public Action<Key>? SetCostText;

        public CustomType CustomType;
        public Func<QelTimespan>? TimespanFunc;

        /// <summary>The element that it was last drawn on.</summary>
        protected UILoopListItemCard Card { get; private set; } = null!;

        public override void SetupCard(UILoopListItemCard element, bool isPending)
        {
            (Card, element.IsPending) = (element, isPending);
            SetTexts(element);
            if (IsPurchaseable())
            {
                OfferOn(element);
                SetCostText?.Invoke(element.GenericButton.Object.ActiveSelf ? element.GenericButton : element.PurchaseButton);
            }
            else
            {
                var sign = PriceType == CardPrice.SC ? "thing/coin" : "";
                element.DoTimedUpdate = () => element.ShowDisabledButton(DisabledText(), sign);
                element.DoTimedUpdate();
            }
        }

        public virtual void SetTexts(UILoopListItemCard element)
        {
            WriteWords(element);
            element.ShowValues(ValueSprite, PrimaryValueText(), SecondaryValueText());
            // boosters of one kind share their picture, and differ in how long they last
            if (Type == CardType.Boost && TimespanFunc?.Invoke() is { Milliseconds: > 0 } period)
                element.SpecialValueElement.Show(period.ToStringLocalizedReadableShortPartial(), Tone.Navy);
            var isBooster = SetupTooltip(element.TooltipSceneObject, CustomType, TimespanFunc, ValueSimple, isAdPurchase: false);
            if (isBooster) element.TooltipSceneObject.SetActive(true);
            else element.ShowAbout(About());
        }

        protected void WriteWords(UILoopListItemCard element)
        {
            var words = Description();
            if (CustomType == CustomType.InfiniteRequestGeneration) words = $"{words} {Say("Shopping/ORDERS_BY_CLICK")}".TrimStart();
            element.ShowWords(Title(), words);
        }

        /// <summary>Gives the element its key and what a click does, while it can be had.</summary>
        protected abstract void OfferOn(UILoopListItemCard element);
    }
}
