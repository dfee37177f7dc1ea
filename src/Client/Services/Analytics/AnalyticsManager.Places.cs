/*
 * Reports what the player builds, moves, upgrades, unlocks and removes, and what it costs or
 * brings in. Methods with a price wrap it in its currency and pass it to Spent or Earned with an
 * item type, an ID, an event name and the event's parameters. Deed, Refund and WarehouseDeed
 * compose the ID and the name for the families that follow a pattern; facilities and placeables do
 * it themselves. The warning about a missing road and the growth of a city involve no price and
 * are sent directly.
 */
using Simulation.Places;
using Simulation.Players;
using WarehouseCategory = Simulation.Configuration.Parameters.WarehouseCategory;

namespace Client.Services.Analytics;

/// <summary>Roads, buildings and towns.</summary>
public static partial class AnalyticsManager
{
    /// <summary>
    /// RoadCreate(12, 500) becomes a price of 500 coins, the ID "Create" and the event "RoadCreate"
    /// with a Length of 12.
    /// </summary>
    public static void RoadCreate(int lengthKm, int price) => Deed(ItemType.Road, "Create", Coins(price), ("Length", lengthKm));
    /// <summary>
    /// Money comes back here, so it takes the path through Refund to Earned.
    /// </summary>
    public static void RoadDelete(int lengthKm, int refund) => Refund(ItemType.Road, "Delete", refund, ("Length", lengthKm));
    /// <summary>
    /// Unlocking is paid in notes, while creating takes coins; the same split holds for bus stops,
    /// gas stations and warehouses.
    /// </summary>
    public static void RoadUnlock(int level, int price) => Deed(ItemType.Road, "Unlock", Notes(price), ("Level", level));
    public static void RoadMissingWarning() => Report("RoadMissingWarning");

    /// <summary>
    /// The caller supplies the whole Price, so the currency is not fixed here as it is for the
    /// other road deeds.
    /// </summary>
    public static void RoadUpgrade(int level, int count, Price price) =>
        Deed(ItemType.Road, "Upgrade", price, ("Count", count), ("Level", level));

    public static void BusStopCreate(int price) => Deed(ItemType.BusStop, "Create", Coins(price));
    public static void BusStopMove(int price) => Deed(ItemType.BusStop, "Move", Coins(price));
    public static void BusStopUpgrade(int level, int price) => Deed(ItemType.BusStop, "Upgrade", Coins(price), ("Level", level));
    /// <summary>
    /// Despite its name, price is what the player gets back: it goes to Refund and is reported as
    /// earned coins.
    /// </summary>
    public static void BusStopRemove(int level, int price) => Refund(ItemType.BusStop, "Remove", price, ("Level", level));
    public static void BusStopUnlockCount(int level, int price) => Deed(ItemType.BusStop, "UnlockCount", Notes(price), ("Level", level));
    public static void BusStopUnlockLevel(int level, int price) => Deed(ItemType.BusStop, "UnlockLevel", Notes(price), ("Level", level));

    public static void GasStationCreate(int price) => Deed(ItemType.GasStation, "Create", Coins(price));
    public static void GasStationMove(int price) => Deed(ItemType.GasStation, "Move", Coins(price));
    /// <summary>
    /// What is spent is fuel and not coins, so the amount serves both as the price and as a
    /// parameter.
    /// </summary>
    public static void GasStationRefuel(int amount) => Deed(ItemType.GasStation, "Refuel", Fuel(amount), ("Amount", amount));
    public static void GasStationUpgrade(int level, int price) => Deed(ItemType.GasStation, "Upgrade", Coins(price), ("Level", level));
    public static void GasStationRemove(int level, int price) => Refund(ItemType.GasStation, "Remove", price, ("Level", level));

    public static void GasStationUnlockCount(int level, int price) =>
        Deed(ItemType.GasStation, "UnlockCount", Notes(price), ("Level", level));

    public static void GasStationUnlockLevel(int level, int price) =>
        Deed(ItemType.GasStation, "UnlockLevel", Notes(price), ("Level", level));

    public static void WarehouseCreate(int price, WarehouseCategory category) => WarehouseDeed("Create", Coins(price), category);
    public static void WarehouseMove(int price, WarehouseCategory category) => WarehouseDeed("Move", Coins(price), category);

    public static void WarehouseUpgrade(int level, int price, WarehouseCategory category) =>
        WarehouseDeed("Upgrade", Coins(price), category, ("Level", level));

    public static void WarehouseUnlockCount(int level, int price, WarehouseCategory category) =>
        WarehouseDeed("UnlockCount", Notes(price), category, ("Level", level));

    public static void WarehouseUnlockLevel(int level, int price, WarehouseCategory category) =>
        WarehouseDeed("UnlockLevel", Notes(price), category, ("Level", level));

    /// <summary>
    /// Calls Earned directly, because WarehouseDeed only leads to Spent, and so has to build the ID
    /// and put the category first itself.
    /// </summary>
    public static void WarehouseRemove(int level, int price, WarehouseCategory category) =>
        Earned(Coins(price), ItemType.Warehouse, $"{category}Remove", "WarehouseRemove", ("Category", category), ("Level", level));

    /// <summary>
    /// The type goes into the ID but not into the event name: a type "Depot" gives the ID
    /// "DepotMove" and the event "FacilityMove" with Type "Depot".
    /// </summary>
    public static void FacilityMove(string type, int price, Currency currencyType) =>
        Spent(new Price(price, currencyType), ItemType.Facility, type + "Move", "FacilityMove", ("Type", type));

    public static void FacilityUpgrade(string type, int level, Price price) =>
        Spent(price, ItemType.Facility, type + "Upgrade", "FacilityUpgrade", ("Type", type), ("Level", level));

    /// <summary>
    /// Follows the facilities' pattern, but always in coins.
    /// </summary>
    public static void PlaceableCreate(int price, string type) =>
        Spent(Coins(price), ItemType.Placeable, type + "Create", "PlaceableCreate", ("Type", type));

    public static void PlaceableMove(int price, string type) =>
        Spent(Coins(price), ItemType.Placeable, type + "Move", "PlaceableMove", ("Type", type));

    public static void CityLevelUp(CityData city) => Guard(() => Send("CityLevelUp", ("Name", city.Name), ("Level", city.Level)));

    /// <summary>Reports a deed of the families whose event is named as the item that is paid for.</summary>
    private static void Deed(ItemType type, string deed, Price price, params (string Key, object Value)[] parameters) =>
        Spent(price, type, deed, $"{type}{deed}", parameters);

    /// <summary>
    /// The counterpart of Deed for money returned. It takes a plain number, since refunds are in
    /// coins.
    /// </summary>
    private static void Refund(ItemType type, string deed, int coins, params (string Key, object Value)[] parameters) =>
        Earned(Coins(coins), type, deed, $"{type}{deed}", parameters);

    /// <summary>
    /// The category is part of the ID, yet only a parameter of the event, so all categories share
    /// one event name per deed. It is placed before the caller's parameters.
    /// </summary>
    private static void WarehouseDeed(string deed, Price price, WarehouseCategory category, params (string Key, object Value)[] more) =>
        Spent(price, ItemType.Warehouse, $"{category}{deed}", $"Warehouse{deed}", [("Category", category), .. more]);
}
