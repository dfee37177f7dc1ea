/*
 * Reports how vehicles, requests, ships and the seaport are bought, used and improved, and books
 * the matching currency and experience. Most methods hand one price to Spent or Earned, with a
 * sink or source ID made of a verb and the type name, such as "Sell" plus the type. Requests share
 * SendRequest and InstantCompletion, which read the request's own figures at the moment of the
 * call. Methods that read from an object passed to them do so inside a Guard where they can, so
 * that a failure on reading is logged as well.
 */
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Players;

namespace Client.Services.Analytics;

/// <summary>Vehicles, requests, ships and the seaport.</summary>
public static partial class AnalyticsManager
{
    public static void VehiclePurchase(string type, Price price) => Guard(() =>
    {
        // Only purchases priced in notes send this additional Facebook event; the ordinary event
        // and the sink follow for every currency.
        if (price.Currency == Currency.Notes) new AnalyticsEventFacebook("VehiclePurchasePremium").Send();
        Send("VehiclePurchase", ("Price", price.Amount), ("Type", type));
        // The type is appended to the verb, so a type "Van" is booked under "PurchaseVan".
        SendEventCurrencySink(price, ItemType.Vehicle, "Purchase" + type);
    });

    /// <summary>
    /// A refuel is booked as exactly one unit of fuel, whatever the type and level.
    /// </summary>
    public static void VehicleRefuel(string type, int level) =>
        Spent(Fuel(1), ItemType.Vehicle, "Refuel" + type, "VehicleRefuel", ("Type", type), ("Level", level));

    /// <summary>
    /// The refund is income, so it is booked as a source of coins and not as a negative cost.
    /// </summary>
    public static void VehicleSell(string type, int level, int refund) =>
        Earned(Coins(refund), ItemType.Vehicle, "Sell" + type, "VehicleSell", ("Type", type), ("Level", level));

    public static void VehicleUnlock(string type, int level, int price) =>
        Spent(Notes(price), ItemType.Vehicle, "Unlock" + type, "VehicleUnlock", ("Type", type), ("Level", level));

    /// <summary>
    /// The price is booked as given and not multiplied by count, which is only a parameter.
    /// </summary>
    public static void VehicleUpgrade(string type, int level, int count, Price price) =>
        Spent(price, ItemType.Vehicle, "Upgrade" + type, "VehicleUpgrade", ("Count", count), ("Type", type), ("Level", level));

    public static void GarageUpgrade(int level, int price) =>
        Spent(Notes(price), ItemType.Misc, "GarageUpgrade", "GarageUpgrade", ("Level", level));

    public static void RemoveRouteAll(int count) => Report("RemoveRouteAll", ("RoutesRemoved", count));

    public static void RequestPurchase(int notesLoss) => Deed(ItemType.Request, "Purchase", Notes(notesLoss));
    /// <summary>
    /// RequestCollect has its own Guard, so one failing request is logged and the rest are still
    /// reported. The outer Guard covers the list itself, for example when it is null.
    /// </summary>
    public static void RequestCollectMany(List<TransportableRequest> requests) => Guard(() => requests.ForEach(RequestCollect));

    /// <summary>
    /// Coins and experience are computed from the request here and not passed in, so the request
    /// must still hold its values when this is called.
    /// </summary>
    public static void RequestCollect(TransportableRequest request) => Guard(() =>
    {
        SendRequest("RequestCollect", request);
        SendEventCurrencySource(Coins(request.GetSCValue()), ItemType.Request, "Complete");
        SendEventExperienceSource(request.XPValueForPlayer(), ItemType.Request, "Complete");
    });

    public static void RequestRouteCreate(TransportableRequest request, SandboxDataChildFacility source) =>
        Guard(() => SendRequest("RequestRouteCreate", request));

    /// <summary>
    /// "City" becomes a parameter key holding the facility's type name, and with "Request" added it
    /// becomes the sink ID "CityRequest".
    /// </summary>
    public static void CityRequestInstantPurchase(TransportableRequest request, int price) =>
        InstantCompletion("CityRequestInstantComplete", "City", request, price);

    public static void FacilityRequestInstantPurchase(TransportableRequest request, int price) =>
        InstantCompletion("FacilityRequestInstantComplete", "Facility", request, price);

    public static void ShipRequestInstantComplete(TransportableRequest request, int price) =>
        InstantCompletion("ShipRequestInstantComplete", "Ship", request, price);

    /// <summary>
    /// This event name ends in "Purchase" where the other three end in "Complete", so the name
    /// cannot be derived from the holder and is passed separately.
    /// </summary>
    public static void EntityContainerRequestInstantPurchase(TransportableRequest request, int price) =>
        InstantCompletion("EntityContainerRequestInstantPurchase", "EntityContainer", request, price);

    public static void SeaportOpened() => Report("SeaportOpened");
    public static void SeaportUnlock(int level, int price) => Deed(ItemType.Seaport, "Unlock", Notes(price), ("Level", level));
    /// <summary>
    /// The currency depends on the action: coins here, notes for NewTD and fuel for Refuel.
    /// </summary>
    public static void SeaportEntityInstantRequest(int amount) => SeaportSpent("EntityInstantRequest", Coins(amount));
    public static void SeaportNewTD(int price) => SeaportSpent("NewTD", Notes(price));
    public static void SeaportRefuel(int amount) => SeaportSpent("Refuel", Fuel(amount));

    /// <summary>Tokens are not counted.</summary>
    public static void SeaportUpgrade(int level, Price currencyPrice, PlayerToken tokenPrice) =>
        Deed(ItemType.Seaport, "Upgrade", currencyPrice, ("Level", level));

    public static void ShipUnlock(string shipTypeName, int level, int price) =>
        Spent(Notes(price), ItemType.Ship, "Unlock" + shipTypeName, "ShipUnlock", ("ShipName", shipTypeName), ("Level", level));

    /// <summary>Its price counts as an upgrade, to the first level.</summary>
    public static void ShipPurchase(string shipTypeName, ShipLevelInfo levelInfo) => Guard(() =>
        Spent(levelInfo.CurrencyPrice, ItemType.Ship, "Upgrade" + shipTypeName, "ShipPurchase", ("ShipName", shipTypeName)));

    public static void ShipUpgradeLevel(string shipTypeName, ShipLevelInfo levelInfo) => Guard(() =>
    {
        Send("ShipUpgradeLevel", ("Level", levelInfo.Level), ("ShipName", shipTypeName));
        // ShipPurchase uses the same sink ID, so what a ship type costs to buy and to upgrade adds
        // up under one ID, while the event names keep the two apart.
        SendEventCurrencySink(levelInfo.CurrencyPrice, ItemType.Ship, "Upgrade" + shipTypeName);
    });

    public static void TDAccepted() => Report("TDAccepted");
    public static void TDAborted() => Report("TDAborted");

    public static void TDComplete(string shipName, int tokenAmount, string targetCity, string transportable) => Report(
        "TDComplete", ("ShipName", shipName), ("TokensAmount", tokenAmount), ("TargetCity", targetCity), ("Transportable", transportable));

    /// <summary>
    /// Books a sink under the seaport type and sends no named event of its own.
    /// </summary>
    private static void SeaportSpent(string id, Price price) => Guard(() => SendEventCurrencySink(price, ItemType.Seaport, id));

    /// <summary>
    /// Unguarded, so callers wrap it; a failure on reading the request then stops whatever they
    /// would send next.
    /// </summary>
    private static void SendRequest(string name, TransportableRequest request) =>
        Send(name, ("TargetCount", request.TargetCount), ("Transportable", request.TransportableInfo.Type), ("Length", request.Length));

    private static void InstantCompletion(string name, string holder, TransportableRequest request, int price) => Guard(() =>
    {
        // All arguments are read before Send starts, so if the facility cannot be read, neither
        // the event nor the cost is recorded.
        Send(name, ("Transportable", request.TransportableInfo.Type), ("RemainingCount", request.RemainingCount),
            (holder, request.Facility.TypeName), ("Price", price));
        SendEventCurrencySink(Notes(price), ItemType.InstantComplete, holder + "Request");
    });
}
