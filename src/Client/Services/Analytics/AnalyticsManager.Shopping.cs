/*
 * Reports visits to the shops, purchases, offers and inventory changes, and books what purchases
 * cost or bring in. Purchases with one price mostly go through Spent, which sends the event first
 * and the currency sink second. Exchanges of one currency for another send the event and then both
 * a sink and a source. BoostPack, SupplyBooster and RoadBooster build the event name and the sink
 * ID for families of boosters, so their public callers only choose a name or a length.
 */
using Simulation.Configuration;

namespace Client.Services.Analytics;

/// <summary>The shop, offers, boosters and the inventory.</summary>
public static partial class AnalyticsManager
{
    public static void EnterGameShop(string origin) => Report("EnterGameShop", ("Origin", origin));
    public static void EnterBuildShop(string origin) => Report("EnterBuildShop", ("Origin", origin));

    public static void FirstPurchase(string productID)
    {
        SetProperty("FirstPurchase", productID);
        Report("FirstPurchase", ("Product", productID));
    }

    public static void InAppPurchaseTrial(string productID, string navigation) =>
        Report("InAppPurchaseTrial", ("Product", productID), ("Navigation", navigation));

    /// <summary>
    /// An exchange has two sides: the notes paid go out as a sink and the coins received as a
    /// source. Both carry the same item type and product ID, so they can be matched afterwards.
    /// </summary>
    public static void CoinPurchase(string productID, string source, long coinGain, int notesLoss) => Guard(() =>
    {
        Send("CoinPurchase", ("Product", productID), ("Source", source));
        SendEventCurrencySink(Notes(notesLoss), ItemType.CoinPurchase, productID);
        SendEventCurrencySource(Coins(coinGain), ItemType.CoinPurchase, productID);
    });

    /// <summary>
    /// Works like CoinPurchase, but here coins are the currency spent and fuel the one gained;
    /// mixing up the last two arguments would book both sides wrongly.
    /// </summary>
    public static void FuelPurchase(string productID, string source, int fuelGain, int coinsLoss) => Guard(() =>
    {
        Send("FuelPurchase", ("Product", productID), ("Source", source));
        SendEventCurrencySink(Coins(coinsLoss), ItemType.FuelPurchase, productID);
        SendEventCurrencySource(Fuel(fuelGain), ItemType.FuelPurchase, productID);
    });

    public static void DriverPurchase(string productID, string source, int notesLoss) =>
        Deed(ItemType.Driver, "Purchase", Notes(notesLoss), ("Product", productID), ("Source", source));

    /// <summary>
    /// The item type is Placeable and the sink ID is plain "Purchase", so which decoration was
    /// bought can be read from the event only.
    /// </summary>
    public static void DecorationPurchase(string productID, int notesLoss) =>
        Spent(Notes(notesLoss), ItemType.Placeable, "Purchase", "DecorationPurchase", ("Product", productID));

    public static void InfiniteRequestsGenerationPurchase(string productID, string source, int notesLoss) =>
        BoostPack("InfiniteRequestsPurchase", notesLoss, ("Product", productID), ("Source", source));

    /// <summary>
    /// The length is sent as the text it arrives as, without being parsed or put into a fixed form.
    /// </summary>
    public static void IncreasedRequestRewardsPurchase(string productID, string source, string length, int notesLoss) =>
        BoostPack("IncreasedRewardsPurchase", notesLoss, ("Product", productID), ("Source", source), ("Length", length));

    public static void InfinityFuelPurchase(string productID, string source, string length, int notesLoss) =>
        BoostPack("InfinityFuelPurchase", notesLoss, ("Product", productID), ("Source", source), ("Length", length));

    /// <summary>
    /// The length word becomes the ending of both names: "Long" gives the event
    /// FacilitySupplyBoosterPurchaseLong and the sink ID FacilitySupplyLong.
    /// </summary>
    public static void FacilitySupplyBoosterPurchaseLong(string transportable, int price) => SupplyBooster("Long", transportable, price);
    public static void FacilitySupplyBoosterPurchaseMedium(string transportable, int price) => SupplyBooster("Medium", transportable, price);
    public static void FacilitySupplyBoosterPurchaseShort(string transportable, int price) => SupplyBooster("Short", transportable, price);

    /// <summary>
    /// With a road length of 120 and a price of 30 this sends RoadSpeedBoosterPurchaseAll with
    /// RoadLength 120 and Price 30, then books 30 notes under RoadSpeedAll.
    /// </summary>
    public static void RoadSpeedBoosterPurchaseAll(int roadLength, int price) => RoadBooster("All", roadLength, price);
    public static void RoadSpeedBoosterPurchaseLong(int roadLength, int price) => RoadBooster("Long", roadLength, price);
    public static void RoadSpeedBoosterPurchaseMedium(int roadLength, int price) => RoadBooster("Medium", roadLength, price);
    public static void RoadSpeedBoosterPurchaseShort(int roadLength, int price) => RoadBooster("Short", roadLength, price);

    public static void OfferReset() => Report("OfferReset");

    /// <summary>
    /// The enum values are boxed as they are, so how they are written out is decided in
    /// AnalyticsEvent and not here.
    /// </summary>
    public static void OfferStart(Parameters.OfferType offerType, Parameters.OfferState offerState) =>
        Report("OfferStart", ("Type", offerType), ("State", offerState));

    public static void OfferEnd(Parameters.OfferType offerType, Parameters.OfferState offerState) =>
        Report("OfferEnd", ("Type", offerType), ("State", offerState));

    /// <summary>
    /// The name joins bundle and reference price, so the same bundle at another price counts as
    /// another offer. Invariant formatting keeps a decimal point in every language: bundle
    /// "starter" at 4.99 gives "starter_4.99". The name is built inside Guard because it reads both
    /// objects.
    /// </summary>
    public static void ShowIAPOffer(Parameters.BundleBase bundle, Parameters.InAppProduct product, string navigation) => Guard(() =>
        Send("ShowIAPOffer", ("Name", FormattableString.Invariant($"{bundle.BundleID}_{product.ReferencePriceEUR}")), ("Source", navigation)));

    /// <summary>
    /// Showing an offer costs nothing, so the price is only a parameter and no sink is sent.
    /// </summary>
    public static void ShowVehicleUpgradeOffer(string vehicle, string navigation, int notesPrice) =>
        Report("ShowVehicleUpgradeOffer", ("Price", notesPrice), ("Source", navigation), ("Vehicle", vehicle));

    public static void PurchaseVehicleUpgradeOffer(string vehicle, string navigation, int notesPrice) =>
        Report("PurchaseVehicleUpgradeOffer", ("Price", notesPrice), ("Source", navigation), ("Vehicle", vehicle));

    public static void InventoryFull() => Report("InventoryFull");
    public static void InventoryMaxReached() => Report("InventoryMaxReached");
    public static void InventoryOpened(string sortType) => Report("InventoryOpened", ("SortType", sortType));
    public static void InventoryItemReceived(string hashId) => Report("InventoryItemReceived", ("ItemName", hashId));
    public static void InventoryItemUsed(string hashId, int count) => Report("InventoryItemUsed", ("ItemName", hashId), ("Count", count));

    public static void InventoryItemRemoved(string hashId, int count) =>
        Report("InventoryItemRemoved", ("ItemName", hashId), ("Count", count));

    /// <summary>
    /// The text is given twice because the first is the sink ID and the second the event name; they
    /// may differ, as they do for the boosters below.
    /// </summary>
    public static void InventoryUpgrade(string source, int level, int price) =>
        Spent(Notes(price), ItemType.Misc, "InventoryUpgrade", "InventoryUpgrade", ("Source", source), ("Level", level));

    /// <summary>
    /// One name serves as sink ID and as event name, so changing it changes both records together.
    /// </summary>
    private static void BoostPack(string name, int notes, params (string Key, object Value)[] parameters) =>
        Spent(Notes(notes), ItemType.Boost, name, name, parameters);

    /// <summary>
    /// The note price is used twice, as the amount of the sink and as the Price parameter of the
    /// event.
    /// </summary>
    private static void SupplyBooster(string length, string transportable, int notes) => Spent(
        Notes(notes), ItemType.Boost, "FacilitySupply" + length,
        "FacilitySupplyBoosterPurchase" + length, ("Transportable", transportable), ("Price", notes));

    /// <summary>
    /// The ending must be one of the words the public methods pass, since it goes unchecked into
    /// both names and a new word starts a new event.
    /// </summary>
    private static void RoadBooster(string length, int roadLength, int notes) => Spent(
        Notes(notes), ItemType.Boost, "RoadSpeed" + length,
        "RoadSpeedBoosterPurchase" + length, ("RoadLength", roadLength), ("Price", notes));
}
