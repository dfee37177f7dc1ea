using Engine.Pictures;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Shopping;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;
using IAPType = Simulation.Configuration.Parameters.InAppProduct.IAPType;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Client.Shopping.Cards;

public static partial class UIGameCard
{
    public abstract partial class GameCardData
    {
        /// <summary>The ground of the picture, in place of the usual stage.</summary>
        public Sprite? BackgroundSprite;

        /// <summary>Such cards come first. None takes no part in that order.</summary>
        public Func<bool>? CanPurchase;

        /// <summary>The number on its red mark.</summary>
        public Func<int>? CountFunc;

        public Func<string> Title = static () => "";
        public Func<string> Description = static () => "";

        /// <summary>Why it can't be had, or when it can again.</summary>
        public Func<string> DisabledText = static () => "";

        public Sprite? IconSprite;

        /// <summary>Its key works now.</summary>
        public Func<bool> IsPurchaseable = static () => false;

        public Func<bool> IsUnlockable = static () => false;
        public Func<bool> IsVisible = static () => true;
        public bool IsSpecial;
        public int OrderValue;
        public Timestamp OrderTimestamp;
        public int Weight;

        public string ProductID { get; init; } = "";
        public CardPrice PriceType { get; init; }
        public CardType Type { get; init; }

        public static CardType ConvertToType(IAPType type) => type switch
        {
            IAPType.Bundle => CardType.Bundle,
            IAPType.Fuel => CardType.Fuel,
            IAPType.Boost => CardType.Boost,
            IAPType.Token => CardType.Token,
            IAPType.EventTickets => CardType.EventTickets,
            _ => CardType.HC,
        };

        public static CustomType ConvertToType(string contentType) => contentType switch
        {
            "Drivers" => CustomType.ExtraDrivers,
            "UnlimitedRequests" => CustomType.InfiniteRequestGeneration,
            _ => CustomType.Undefined,
        };

        public static CardType ConvertToType(ShopItem.Type type) => type switch
        {
            ShopItem.Type.Custom => CardType.Boost,
            ShopItem.Type.Fuel => CardType.Fuel,
            _ => CardType.SC,
        };

        public static CardPrice ConvertToPrice(string? currency) => currency switch
        {
            Currency.CoinsString => CardPrice.SC,
            Currency.NotesString => CardPrice.HC,
            _ => CardPrice.None,
        };

        /// <summary>The collection says which products a tab lists, and in what order.</summary>
        public static string TypeToCollection(CardType type) => type switch
        {
            CardType.None or CardType.HC => Parameters.CollectionHC,
            CardType.SC => Parameters.CollectionSC,
            CardType.Fuel => Parameters.CollectionFuel,
            CardType.Boost => Parameters.CollectionBooster,
            CardType.Token => Parameters.CollectionToken,
            _ => "",
        };

        public int GetTagCount() => CountFunc?.Invoke() ?? 0;

        /// <summary>Draws it on an element that is blank but for its picture.</summary>
        public virtual void SetupCard(UILoopListItemCard element, bool isPending) { }
    }
}
