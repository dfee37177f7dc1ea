/*
 * Turns the rows of the shop table and the products JSON into offerings, shop items and cards on
 * the pages of the configuration. Fill lists the shop's own cards first, then those of the table's
 * rows, then the products and last the subscriptions; cards are only appended, so the order of
 * these steps is the order on a page. LinkItems is a second pass that ties shop items to inventory
 * items, so it has to run after Fill and after the inventory has its items.
 */
using Simulation.Configuration;
using Simulation.Shopping;
using World.Tables;

namespace World.Filling;

/// <summary>The goods of the shop for coins, notes and advertisements, and the inventory that some of them go to.</summary>
public static class Shop
{
    private const string RequestPrompt = "CollectionRequestPrompt";

    /// <summary>Cards that the shop makes by itself; they stand first on their pages.</summary>
    private static readonly (string Collection, string[] Cards)[] OwnCards =
    [
        (Parameters.CollectionHC, ["developer_gift", Parameters.CollectionItemDailyReward, Parameters.CollectionItemFirstSpender]),
        (Parameters.CollectionSC, [Parameters.CollectionItemDailyReward]),
        (Parameters.CollectionFuel, [Parameters.CollectionItemDailyReward]),
        (Parameters.CollectionBooster, [Parameters.CollectionItemDailyReward]),
    ];

    public static void Fill(WorldTables tables, Parameters configuration)
    {
        // List looks a page up and does not create it, so this one must exist before PagesOf sends
        // a card to it.
        configuration.Collections[RequestPrompt] = new();
        foreach (var (collection, cards) in OwnCards)
            foreach (var card in cards) List(configuration, collection, card);

        foreach (var row in tables["shop"])
            switch (row.Text("List"))
            {
                // Coins and fuel share AddOffering and differ in the target list, the column of
                // the levels table that holds the rate, and the page.
                case "CoinOfferings": AddOffering(tables, configuration, row, configuration.CoinOfferings, "CoinsPerNote", Parameters.CollectionSC); break;
                case "FuelOfferings": AddOffering(tables, configuration, row, configuration.FuelOfferings, "CoinsPerFuel", Parameters.CollectionFuel); break;
                case "CurrencyShopItems": AddItem(configuration, row); break;
                // An unknown list is reported against its row, and the row adds nothing.
                default: row.Want(false, "List", $"there is no list \"{row.Text("List")}\"; expected CoinOfferings, FuelOfferings or CurrencyShopItems"); break;
            }
        // The loop below reads InAppProducts, so they have to be filled in first.
        tables.Fill(configuration, "products", tables.Json("products"));
        foreach (var product in configuration.InAppProducts)
        {
            // A product of any other type gets no card from this loop.
            if (product.Type == Parameters.InAppProduct.IAPType.HC) List(configuration, Parameters.CollectionHC, product.ID);
            if (product.Type == Parameters.InAppProduct.IAPType.Token) List(configuration, Parameters.CollectionToken, product.ID);
        }

        // One card stands for all subscriptions: that of the tier which the player holds, or else the best.
        foreach (var id in SubscriptionIDs.Regular) List(configuration, Parameters.CollectionBooster, id);
    }

    private static void AddOffering(WorldTables tables, Parameters configuration, Row row, List<Parameters.Offering> offerings, string rate, string collection)
    {
        // ShopOrder counts from 1 within its own list: the offering is not in there yet, so the
        // first one gets 0 + 1.
        var offering = row.Fill(new Parameters.Offering { CurrencyAmount = row.Int("Amount"), ShopOrder = offerings.Count + 1 });
        // One number of coins for each row of the levels table, in the table's order. An amount of
        // 50, a factor of 1.2 and a rate of 10 give Rounding.Nice(600).
        offering.CoinsLevels = [.. tables["levels"].Select(level => Rounding.Nice(offering.CurrencyAmount * row.Get<decimal>("Factor") * level.Int(rate)))];
        offerings.Add(offering);
        List(configuration, collection, offering.ID);
    }

    private static void AddItem(Parameters configuration, Row row)
    {
        var item = row.Fill(new Parameters.PurchasedCurrencyConversion { TargetValue = row.Int("Amount") });
        var time = row.Get("Duration", QelTimespan.Zero);
        // The Duration cell has two meanings: the cooldown for an item paid by watching an ad, the
        // running time for others. An empty cell counts as zero.
        if (item.AdAsPrice) item.AdCooldown = time;
        else SetTime(item, time);
        // The "or" belongs to the pattern, so both custom types make fuel only while the Item cell
        // is empty. A row that names an item is Custom, even if its custom type is Undefined.
        item.TargetType = !row.Has("Item") && item.Custom is Parameters.PurchasedCurrencyConversion.CustomType.Undefined
            or Parameters.PurchasedCurrencyConversion.CustomType.InfinityFuel
            ? Parameters.PurchasedCurrencyConversion.Type.Fuel
            : Parameters.PurchasedCurrencyConversion.Type.Custom;
        configuration.CurrencyShopItems.Add(item);
        foreach (var collection in PagesOf(item)) List(configuration, collection, item.ID);
    }

    /// <summary>Some packs bring an item of the inventory. What it is told by, the items know only once everything else is there.</summary>
    public static void LinkItems(WorldTables tables, Parameters configuration)
    {
        // Names and items are paired by position, so the items must stand in the order of the
        // inventory rows. A name that occurs twice makes ToDictionary throw.
        var items = tables["inventory"].Select(row => row.Text("Name")).Zip(configuration.GlobalInventoryData.Items)
            .ToDictionary(pair => pair.First, pair => pair.Second);
        foreach (var row in tables["shop"].Where(row => row.Has("Item")))
            if (row.Want(items.TryGetValue(row.Text("Item"), out var item), "Item", $"there is no item \"{row.Text("Item")}\" in inventory.csv"))
                configuration.FindShopItem(row.Text("ID"))!.CatalogHashID = item!.GetHashID();
    }

    /// <summary>
    /// Picks the largest unit that divides the time without a rest: 14 days become 2 times Days7,
    /// 10 days become 10 times Day, and 36 hours stay hours. The order from week to minute matters,
    /// because whole weeks are whole days and hours too. A time of zero passes the first test and
    /// gives Days7 with a count of 0.
    /// </summary>
    private static void SetTime(Parameters.PurchasedCurrencyConversion item, QelTimespan time)
    {
        item.PurchasedType = Parameters.PurchasedCurrencyConversion.PurchaseType.Overtime;
        item.StartStampOnPurchase = true;
        (item.Length, item.LengthCount) =
            time.Milliseconds % QelTimespan.MillisecondsPerWeek == 0 ? (OvertimeHelpers.LengthInterval.Days7, (int)(time.Milliseconds / QelTimespan.MillisecondsPerWeek))
            : time.Milliseconds % QelTimespan.MillisecondsPerDay == 0 ? (OvertimeHelpers.LengthInterval.Day, time.DaysUncapped)
            : time.Milliseconds % QelTimespan.MillisecondsPerHour == 0 ? (OvertimeHelpers.LengthInterval.Hour, time.HoursUncapped)
            : (OvertimeHelpers.LengthInterval.Minute, time.MinutesUncapped);
    }

    private static IEnumerable<string> PagesOf(Parameters.PurchasedCurrencyConversion item)
    {
        // Fuel is settled by the target type before the custom type is looked at, so InfinityFuel
        // without an item goes to the fuel pages and not to the boosters.
        if (item.TargetType == Parameters.PurchasedCurrencyConversion.Type.Fuel) return [Parameters.CollectionFuel, Parameters.CollectionFuelPrompt];
        return item.Custom switch
        {
            Parameters.PurchasedCurrencyConversion.CustomType.ExtraDrivers => [Parameters.CollectionBooster, Parameters.CollectionDriverPrompt],
            Parameters.PurchasedCurrencyConversion.CustomType.InfiniteRequestGeneration => [Parameters.CollectionBooster, RequestPrompt],
            _ => [Parameters.CollectionBooster],
        };
    }

    private static void List(Parameters configuration, string collection, string id) => configuration.Collections[collection].Products.Add(new() { ID = id });
}
