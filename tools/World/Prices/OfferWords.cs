/*
 * Turns times, rewards, products and boosters into short English phrases. The overloads of
 * `Describe` build on each other: rewards and subscriptions end in the one for boosters, and
 * products lean on `GetKind`. `OfferList` uses the phrases as names of offers and, for products,
 * as their kind, so two offers with the same phrase are treated as alike.
 */
using Simulation.Configuration;
using Simulation.Rewards;
using Simulation.Shopping;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace World.Prices;

/// <summary>Says in a few words what an offer gives, for whoever sets prices.</summary>
internal static class OfferWords
{
    /// <summary>
    /// Names only the largest unit that is above zero and drops the rest, so the units must be
    /// tested from days downwards.
    /// </summary>
    public static string Describe(QelTimespan time) =>
        time.DaysUncapped > 0 ? $"{time.DaysUncapped} d" : time.HoursUncapped > 0 ? $"{time.HoursUncapped} h" : $"{time.MinutesUncapped} min";

    /// <summary>
    /// A vehicle or decoration without a type falls through to the last arm, which names the
    /// reward's class.
    /// </summary>
    public static string Describe(Reward reward) => reward switch
    {
        CoinsByNoteValueReward coins => $"coins worth {coins.Value} notes",
        NotesReward notes => $"{notes.Value} notes",
        FuelReward fuel => $"{fuel.Value} fuel",
        BoosterReward { Value: var booster } => $"{Describe(booster.BoosterType, booster.Amount)}, {Describe(booster.Timespan)}",
        VehicleReward { Value.Type: { } type } => type,
        DecorationReward { Value.Type: { } type } => type,
        _ => reward.GetType().Name,
    };

    /// <summary>
    /// Vehicles and ships are told by class and have a level; the others are a plain amount, named
    /// after their type unless an arm above has a better word.
    /// </summary>
    public static string Describe(Parameters.PlayerBundleReward reward) => reward switch
    {
        Parameters.VehicleBundleReward vehicle => $"{vehicle.VehicleType} of level {vehicle.LevelValue}",
        Parameters.ShipBundleReward ship => $"{ship.ShipType} of level {ship.LevelValue}",
        { Type: Parameters.PlayerRewardType.EventTickets } => $"{reward.IntValue} tickets",
        { Type: Parameters.PlayerRewardType.Token } => $"{reward.IntValue} voyage tokens",
        _ => $"{reward.IntValue} {reward.Type.ToString().ToLowerInvariant()}",
    };

    /// <summary>
    /// Subscriptions are tested first and get their length, since they are described by benefits
    /// and not by notes. Daily notes show the amount of one day, not the total.
    /// </summary>
    public static string Describe(Parameters.InAppProduct product) => product switch
    {
        _ when product.ProductType == StoreProductType.Subscription => $"{GetKind(product)}, {Describe(product.GetInterval(default))}",
        { PurchaseType: Parameters.InAppProduct.IAPPurchaseType.Overtime } => $"{product.TickNotesAmount} notes a day, {Describe(product.GetInterval(default))}",
        _ => $"{product.NotesAmount} {GetKind(product)}",
    };

    /// <summary>Products of one kind differ only in amount or time.</summary>
    public static string GetKind(Parameters.InAppProduct product) => product switch
    {
        _ when product.ProductType == StoreProductType.Subscription => string.Join(", ", product.BundleSubscriptions.Select(Describe)),
        { Type: Parameters.InAppProduct.IAPType.Token } => "voyage tokens",
        { PurchaseType: Parameters.InAppProduct.IAPPurchaseType.Overtime } => "daily notes",
        _ => Parameters.IsOneTimePurchase(product.ID) ? "notes, only once" : "notes, again and again",
    };

    /// <summary>
    /// Only drivers and fuel an hour use the value; endless orders and fuel pass 1 because their
    /// words hold no number. In the last arm `GoldProfile` becomes "gold frame".
    /// </summary>
    private static string Describe(IAPDataClasses.SubscriptionAndAmount benefit) => benefit.Type switch
    {
        "Drivers" => Describe(CustomType.ExtraDrivers, benefit.Value),
        "UnlimitedRequests" => Describe(CustomType.InfiniteRequestGeneration, 1),
        "InfiniteFuel" => Describe(CustomType.InfinityFuel, 1),
        "FuelGeneration" => $"{benefit.Value} fuel an hour",
        "NoAds" => "no films",
        _ => benefit.Type.Replace("Profile", " frame", StringComparison.Ordinal).ToLowerInvariant(),
    };

    /// <summary>
    /// The amount is read for drivers only. The last arm catches every other type, so a new booster
    /// needs an arm of its own or it is called an endless tank.
    /// </summary>
    private static string Describe(CustomType booster, int amount) => booster switch
    {
        CustomType.ExtraDrivers => amount == 1 ? "1 driver" : $"{amount} drivers",
        CustomType.IncreasedRequestRewards => "double pay",
        CustomType.InfiniteRequestGeneration => "orders without end",
        CustomType.BoostAllRoads => "faster roads",
        _ => "endless tank",
    };
}
