/*
 * Answers lookups on products and card types: which counter an icon goes to, which booster a key
 * means, and how many icons to send. GetHUDIndex is the base of the counter lookups, with -1 for
 * none. The icon counts are entries of ResourceAmount, picked by the product ID or by its place
 * among the coin offerings. The class keeps no changing state of its own.
 */
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Shopping;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Client.Rewards.Flights;

/// <summary>Where the icons of a product fly, and how many.</summary>
public static class ParticleAttractorHelper
{
    /// <summary>The number of icons for a present, then for the products by their size.</summary>
    public static readonly IReadOnlyList<int> ResourceAmount = [10, 20, 40, 80, 110, 150];

    /// <summary>
    /// The order matters: the numbers are cast to HudTarget and used as positions in lists of
    /// counters, so a moved name would send icons elsewhere.
    /// </summary>
    public enum ResourceHUDType { Coins, Notes, Fuel, Drivers, Tokens }

    /// <returns>-1 for what has no counter.</returns>
    public static int GetHUDIndex(CardType cardType) => cardType switch
    {
        CardType.SC => (int)ResourceHUDType.Coins,
        CardType.HC => (int)ResourceHUDType.Notes,
        CardType.Fuel => (int)ResourceHUDType.Fuel,
        CardType.Boost => (int)ResourceHUDType.Drivers,
        CardType.Token => (int)ResourceHUDType.Tokens,
        _ => -1,
    };

    /// <returns>The counter that a price is paid from; -1 for real money and for none.</returns>
    public static int GetHUDIndex(CardPrice price) => price switch
    {
        CardPrice.SC => (int)ResourceHUDType.Coins,
        CardPrice.HC => (int)ResourceHUDType.Notes,
        _ => -1,
    };

    public static Sprite? GetHUDSprite(CardPrice price) => price switch
    {
        CardPrice.SC => AssetManager.Instance.Graphic.GetIcon(IconNames.CoinStack),
        CardPrice.HC => AssetManager.Instance.Graphic.GetIcon(IconNames.NoteStack),
        _ => null,
    };

    public static SceneObject? GetHUDTransform(CardType cardType) => GetHUDIndex(cardType) is >= 0 and var index ? FlightTarget.Find((HudTarget)index) : null;

    /// <summary>
    /// The list has to follow the order of ResourceHUDType; for tokens it needs five entries.
    /// </summary>
    public static SceneObject? GetHUDTransform(IReadOnlyList<SceneObject> transforms, CardType cardType) =>
        GetHUDIndex(cardType) is >= 0 and var index ? transforms[index] : null;

    /// <summary>
    /// The shop item's own type comes first and the names second; an unknown key ends as BoostNotes
    /// rather than as an error.
    /// </summary>
    public static CustomType MapBoosterKeyToType(string boosterKey) => boosterKey switch
    {
        _ when Parameters.Current.FindShopItem(boosterKey) is { Custom: not CustomType.Undefined } item => item.Custom,
        "ExtraDrivers" or "ExtraDriversLong" or "veloramax.subscription.drivers" or "BOOSTER_REWARD" or "ExtraDriverAd" => CustomType.ExtraDrivers,
        "IncreasedRequestRewards" or "IncreasedRequestRewards12h" => CustomType.IncreasedRequestRewards,
        "InfiniteRequestGeneration" or "veloramax.subscription.requests" => CustomType.InfiniteRequestGeneration,
        "BoostAllRoads" => CustomType.BoostAllRoads,
        "veloramax.subscription.fuel" => CustomType.InfinityFuel,
        _ => CustomType.BoostNotes,
    };

    /// <summary>
    /// A listed pack goes by its place: the first has size 0, so it takes entry 1 and gives 20
    /// icons; from the fifth on it stays at the last entry, 150. Names count only for IDs that
    /// aren't listed.
    /// </summary>
    public static int GetCoinsAmountByProductID(string productID) => ResourceAmount[productID switch
    {
        _ when Parameters.Current.CoinOfferings.FindIndex(pack => pack.ID == productID) is >= 0 and var size => Math.Min(size + 1, ResourceAmount.Count - 1),
        "COINS_REWARD" => 0,
        "StackofCoins" => 2,
        "SackofCoins" => 3,
        "ChestofCoins" => 4,
        "VaultofCoins" => 5,
        _ => 1,
    }];

    /// <summary>
    /// The last digit of a product tells its size. A subscription goes on bringing notes; a 1 stands for one, unless the store knows better.
    /// </summary>
    public static int GetNotesAmountByProductID(string productID, out bool isSubscription)
    {
        var size = !IsFreeReward(productID) && productID is [.., >= '1' and <= '6' and var digit] ? digit - '0' : 0;
        isSubscription = Parameters.Current.FindProduct(productID) is { } known
            ? known.PurchaseType == Parameters.InAppProduct.IAPPurchaseType.Overtime
            : size == 1;
        // An ID ending in 3 takes entry 2, which is 40 icons. Size 0, for presents and for IDs
        // without a final 1 to 6, gives 10.
        return size == 0 ? GetFreeResourceCollectAmount() : ResourceAmount[size - 1];
    }

    public static bool IsFreeReward(string productID) =>
        productID.Contains("REWARD", StringComparison.Ordinal) || productID.Contains("GIFT", StringComparison.Ordinal);

    public static int GetFreeResourceCollectAmount() => ResourceAmount[0];

    /// <summary>
    /// Linear and not clamped: 15 taken from 0..10 to 0..100 gives 150. from1 and to1 must differ,
    /// or the division by zero yields infinity or NaN.
    /// </summary>
    public static float Remap(float value, float from1, float to1, float from2, float to2) => (value - from1) / (to1 - from1) * (to2 - from2) + from2;
}
