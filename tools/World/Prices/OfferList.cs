/*
 * Collects what a company of a given level can buy, as a flat list of offers with price and worth
 * both in notes. `For` builds a short-lived instance for one company and strings together five
 * iterators, one for each source of offers. They take prices from the configuration and ask the
 * shared `Appraiser` for worth, and also for a price that is not stated in notes. `Kind`, `Amount`
 * and `Time` matter beyond display: `Offer.IsBeatenBy` compares offers only when shelf and kind
 * agree, so a change of those texts changes which offers compete.
 */
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Shopping;
using World.Filling;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace World.Prices;

/// <summary>All that the game sells to a company, but for what it grows by: lorries for coins, buildings, roads and levels.</summary>
public sealed class OfferList
{
    /// <summary>On this shelf notes are bought, so all is dearer than it is worth.</summary>
    public const string Store = "Store, for coins";

    /// <summary>
    /// The shelf texts are keys as well as headings: `OfferReport` groups by them and
    /// `Offer.IsBeatenBy` compares them.
    /// </summary>
    private const string Shop = "Shop, for notes";
    private const string Fuel = "Shop, for coins";
    private const string Events = "Event's shop, for tickets";
    private const string AtOnce = "At once, for notes";
    private const string Yard = "Dealer and wharf, for notes";

    /// <summary>
    /// Shared by the packs and the order finished at once, which makes them neighbours that can
    /// beat each other.
    /// </summary>
    private const string Coins = "coins";
    /// <summary>
    /// Also the answer for whatever `GetFirstLevel` has no rule for, null included, so a company of
    /// level 1 sees none of those items.
    /// </summary>
    private const int FirstLevelOfShop = 2;

    /// <summary>Nobody boosts a road that hardly anybody uses.</summary>
    private const int TrafficOfABoostedRoad = 3;

    /// <summary>Experience comes on top of what an order pays.</summary>
    private const float PayWithExperience = 1.2f;

    /// <summary>Then a town's new orders are done.</summary>
    private static readonly QelTimespan TimeOfWishes = QelTimespan.FromMinutes(30);

    private readonly GameData _data;
    private readonly Parameters _configuration;
    private readonly Company _company;
    private readonly Appraiser _appraiser;

    private OfferList(GameData data, Company company)
    {
        (_data, _configuration, _company) = (data, data.Configuration, company);
        _appraiser = new(_configuration, company);
    }

    /// <summary>When the shop has a thing: buildings wait until the company may have them.</summary>
    public static int GetFirstLevel(Parameters configuration, InventoryEntity? thing) => thing switch
    {
        BusStopItem => configuration.BusStopUnlockLimitLevelInfos[0].UnlockPlayerLevel,
        GasStationItem => configuration.GasStationUnlockLimitLevelInfos[0].UnlockPlayerLevel,
        WarehouseItem { IndustrialType: var type } =>
            configuration.WarehouseInfos[type].UnlockLimitLevelInfos[0].BuildingLimitLevelInfo.UnlockPlayerLevel,
        _ => FirstLevelOfShop,
    };

    public static List<Offer> For(GameData data, Company company)
    {
        var list = new OfferList(data, company);
        // The spreads run the lazy iterators to their end here. `OfferReport` shows shelves in the
        // order in which they first appear, so this order shapes the report.
        return [.. list.ListShop(), .. list.ListAtOnce(), .. list.ListYard(), .. list.ListEventShop(), .. list.ListStore()];
    }

    private IEnumerable<Offer> ListShop()
    {
        foreach (var pack in _configuration.CoinOfferings)
        {
            // The price of a pack is fixed in notes while its coins depend on the level, so they
            // are asked for anew for each company.
            var coins = pack.GetCoinsForLevel(_company.Level);
            yield return new(Shop, $"coins, pack of {pack.CurrencyAmount} notes", pack.CurrencyAmount, _appraiser.OfCoins(coins)) { Kind = Coins, Amount = coins };
        }
        foreach (var pack in _configuration.FuelOfferings)
        {
            // Fuel is paid for in coins, so its price goes through the appraiser to become notes
            // like the other prices.
            var (cans, coins) = (pack.CurrencyAmount, pack.GetCoinsForLevel(_company.Level));
            yield return new(Fuel, $"{cans} fuel", _appraiser.OfCoins(coins), _appraiser.OfFuel(cans)) { Kind = "fuel", Amount = cans };
        }
        // Items paid for by watching an ad have no price to compare and are left out. A booster
        // has no thing behind it, so its level comes from the fallback of `GetFirstLevel`.
        foreach (var item in _configuration.CurrencyShopItems.Where(item => !item.AdAsPrice))
            if (GetFirstLevel(_configuration, item.FindThing()) <= _company.Level) yield return Describe(item);

        var rules = _configuration.EventParameters;
        var tickets = rules.EventTicketPurchaseAmount;
        yield return new(Shop, $"{tickets} event tickets", rules.EventTicketPurchasePrice, _appraiser.OfTickets(tickets));
    }

    private Offer Describe(Parameters.PurchasedCurrencyConversion item)
    {
        var name = _data.Texts["en"][Terms.ShopItem(item.ID) + "_NAME"];
        // A thing to keep sets neither kind, amount nor time: its own words remain its kind, and
        // only an offer with the same words is its neighbour.
        if (item.FindThing() is { } thing) return new(Shop, $"{name}, to keep", item.Price.Amount, _appraiser.Of(thing));

        // What is no thing is a booster. Its type becomes the kind, so that stronger or longer
        // boosters of one type are measured against each other.
        var time = item.GetInterval(default);
        var worth = _appraiser.OfBooster(item.Custom, item.TargetValue, time);
        return new(Shop, $"{name}, {OfferWords.Describe(time)}{(item.RepeatPurchase ? ", renews" : "")}", item.Price.Amount, worth)
        {
            Kind = item.Custom.ToString(),
            Amount = item.TargetValue,
            Time = time,
        };
    }

    private IEnumerable<Offer> ListAtOnce()
    {
        // one that pays as much as the smallest pack of coins
        var pack = _configuration.CoinOfferings[0];
        // The order is taken to pay what the smallest pack costs in notes, and finishing it costs
        // a share of that. With a modifier of 0.5 and a multiplier of 0.4 the share is 0.6: for a
        // pack of 10 notes the price is 6 and the worth 10 * 1.2 = 12.
        var share = (1 + _configuration.InstantCompletionModifier) * _configuration.CityInstantCompleteCostMultiplier;
        yield return new(Shop, "an order, finished at once", pack.CurrencyAmount * share, pack.CurrencyAmount * PayWithExperience)
        {
            Kind = Coins,
            Amount = pack.GetCoinsForLevel(_company.Level) * PayWithExperience,
        };

        // Area numbers start at 1 and the list at 0. Only towns inside areas open at this level
        // count, as the next line finds by their position.
        var land = _data.Start.Areas.FindAll(area => _configuration.Areas[area.Number - 1].PlayerLevelRequirement <= _company.Level);
        var towns = _data.Start.Cities.Count(town => land.Exists(area => area.Bounds.Contains(town.Position)));
        // The booster serves all towns, so one town gets an equal part of its worth. The amount of
        // 1 / towns below says the same to `Offer.IsBeatenBy`: with 4 towns, a booster of amount 1
        // that lasts an hour is matched by 4 * 2 = 8 of these purchases.
        var wishes = _appraiser.OfBooster(CustomType.InfiniteRequestGeneration, 1, TimeOfWishes) / towns;
        yield return new(Shop, "new wishes of one town", _configuration.RequestCrateHCCost, wishes)
        {
            Kind = nameof(CustomType.InfiniteRequestGeneration),
            Amount = 1f / towns,
            Time = TimeOfWishes,
        };

        // Whole-number division: 11 drivers keep 3 roads busy. The lower bound of 1 leaves a
        // company with fewer than 3 drivers one road.
        var roads = Math.Max(1, _company.CountDrivers(_configuration) / TrafficOfABoostedRoad);
        foreach (var (time, notes) in ((QelTimespan, int)[])[
            (_configuration.RoadSpeedBoosterDurationShort, _configuration.RoadSpeedBoosterNotesPriceShort),
            (_configuration.RoadSpeedBoosterDurationMedium, _configuration.RoadSpeedBoosterNotesPriceMedium),
            (_configuration.RoadSpeedBoosterDurationLong, _configuration.RoadSpeedBoosterNotesPriceLong)])
            yield return new(AtOnce, $"one faster road, {OfferWords.Describe(time)}", notes, _appraiser.OfRoad(roads, time)) { Kind = "road", Time = time };

        // Sorted by unlock level, so the first is the oldest and the last the newest. At least one
        // factory must be open at the company's level, or the indexing below throws. With exactly
        // one, it is listed under both names.
        var factories = _configuration.FacilityInfos.Values
            .Where(type => type.Category == Parameters.FacilityCategory.Factory && type.UnlockLevel <= _company.Level)
            .OrderBy(type => type.UnlockLevel).ToList();
        foreach (var offer in ListAtOnce("oldest", factories[0]).Concat(ListAtOnce("newest", factories[^1]))) yield return offer;
    }

    private IEnumerable<Offer> ListAtOnce(string age, Parameters.FacilityInfo factory)
    {
        // The first product stands for the whole factory.
        var supply = FindDearestSupply(factory.Production[0]);
        foreach (var (time, multiplier) in ((QelTimespan, int)[])[
            (_configuration.FacilitySupplyBoosterDurationShort, _configuration.FacilitySupplyBoosterPriceMultiplierShort),
            (_configuration.FacilitySupplyBoosterDurationMedium, _configuration.FacilitySupplyBoosterPriceMultiplierMedium),
            (_configuration.FacilitySupplyBoosterDurationLong, _configuration.FacilitySupplyBoosterPriceMultiplierLong)])
        {
            // These words are the kind too, so only the three durations for the same factory
            // compete, never the oldest factory's with the newest's.
            var words = $"all of an ingredient for the {age} factory";
            var worth = _appraiser.OfSupply(supply.Hauls, time);
            yield return new(AtOnce, $"{words}, {OfferWords.Describe(time)}", GetSupplyPrice(supply, multiplier), worth)
            {
                Kind = words,
                Time = time,
                SparesLorries = true,
            };
        }

        // Ends only the list of levels; the supplies above have already been handed out.
        if (_company.Level < _configuration.FacilityUpgradeAvailableLevel) yield break;
        // Every second level is enough to show the trend: 2, 4, 6 and so on. Level 1 is what a
        // factory starts with. The list counts from 0, hence `level - 1` for its entry.
        for (var level = 2; level <= factory.LevelInvestmentInfos.Count; level += 2)
        {
            var (coins, work) = (factory.GetInvestmentInfo(level)!.InvestmentCost, factory.LevelInvestmentInfos[level - 1]);
            // Skipping the work saves the coins invested and any notes that the investment costs,
            // so both make up the worth.
            yield return new(AtOnce, $"level {level} of the {age} factory", work.InvestmentSkipCost, _appraiser.OfCoins(coins) + work.NotesCost);
        }
    }

    /// <summary>An ingredient's share of the product's value, and the loads that somebody else fetches then.</summary>
    private (float Coins, int Hauls) FindDearestSupply(Parameters.TransportableInfo product)
    {
        // Parts are weighed by count times value. For a product worth 100 made of 2 parts at 10
        // and 1 at 30, the dearest is the second with 30 of 50, so its share is 0.6 and its coins
        // are 60. A product without ingredients would make `MaxBy` throw.
        var parts = product.RequirementsAsStrings.Select(part => (Good: _configuration.TransportableInfos[part.Key], Count: part.Value)).ToList();
        var dearest = parts.MaxBy(part => part.Count * part.Good.Value);
        var share = dearest.Count * dearest.Good.Value / (float)parts.Sum(part => part.Count * part.Good.Value);
        return (share * product.Value, CountHauls(dearest.Good));
    }

    /// <summary>
    /// One haul for the good itself plus those for all that goes into it, down to raw goods, which
    /// count 1. A good made of 2 of one raw good and 1 of another takes 1 + 2 + 1 = 4. It ends only
    /// because no good may need itself, even indirectly.
    /// </summary>
    private int CountHauls(Parameters.TransportableInfo good) =>
        1 + good.RequirementsAsStrings.Sum(part => part.Value * CountHauls(_configuration.TransportableInfos[part.Key]));

    private int GetSupplyPrice((float Coins, int Hauls) supply, int multiplier)
    {
        // Factory levels start at 1, so the company must have at least that.
        var discount = _configuration.FacilityUpgradeLevelInfos[Parameters.FacilityUpgradeCategory.Factory][_company.FactoryLevel - 1].AutoSupplyDiscountPercentage;
        // Coins are rounded up before they are multiplied, then the discount is taken off and the
        // sum turned into notes. 59.2 coins, a multiplier of 5 and 10 percent off give 60 * 5 *
        // 0.9 = 270 coins to convert.
        return HardCurrencyCostCalculator.SC2HCDirect((int)MathF.Round(MathF.Ceiling(supply.Coins) * multiplier * (1 - discount / 100f)));
    }

    /// <summary>Showpieces are for sale at every level; ships once there is a harbour.</summary>
    private IEnumerable<Offer> ListYard()
    {
        foreach (var type in _configuration.VehicleInfos.Values.Where(type => type.IsPremium))
            yield return new(Yard, type.Type, type.GetPrice().Amount, _appraiser.OfWork(type.Type, 1));
        // Once any ship can be had, all premium ships are listed, whatever level they ask for
        // themselves.
        if (_configuration.ShipInfos.Values.All(type => type.LevelInfos[0].UnlockPlayerLevel > _company.Level)) yield break;
        foreach (var type in _configuration.ShipInfos.Values.Where(type => type.IsPremium))
            yield return new(Yard, type.Type, _appraiser.OfPrice(type), _appraiser.OfLoad(type));
    }

    private IEnumerable<Offer> ListEventShop()
    {
        // Takes the last league whose minimum the company reaches, so leagues must be sorted by
        // rising level. The index is then used for the leagues of the first event, which must
        // stand in the same order.
        var league = _configuration.EventParameters.EventLeagues.FindLastIndex(league => league.MinimumLevel <= _company.Level);
        if (league < 0) yield break;
        foreach (var offer in _configuration.EventParameters.Events[0].Leagues[league].Shop)
            yield return new(Events, OfferWords.Describe(offer.Item.Reward), _appraiser.OfTickets(offer.TicketCost), _appraiser.Of(offer.Item.Reward));
    }

    private IEnumerable<Offer> ListStore()
    {
        foreach (var product in _configuration.InAppProducts)
        {
            var isSubscription = product.ProductType == StoreProductType.Subscription;
            // Of subscriptions only the regular ones are shown. Other bundle products are passed
            // over here because the loops below list bundles with their contents.
            if (isSubscription ? !product.IsRegularSubscription() : product.Type == Parameters.InAppProduct.IAPType.Bundle) continue;

            var (words, kind) = (OfferWords.Describe(product), OfferWords.GetKind(product));
            yield return new(Store, words, _appraiser.GetStorePrice(product), _appraiser.Of(product))
            {
                Kind = kind,
                Amount = Math.Max(1, product.NotesAmount),
                Time = isSubscription ? product.GetInterval(default) : default,
            };
        }
        foreach (var bundle in _configuration.StarterBundles.Concat(_configuration.Bundles))
            foreach (var variant in bundle.Variants) yield return Describe(bundle, variant);
        foreach (var bundle in _configuration.ThemeBundles) yield return Describe(bundle, bundle.BundleProduct);
    }

    private Offer Describe(Parameters.BundleBase bundle, Parameters.BundleVariant variant)
    {
        // The bundle's ID is part of the words and thereby of the kind, so different bundles never
        // compete.
        var contents = string.Join(", ", variant.Rewards.Select(proxy => OfferWords.Describe(proxy.BundleReward)));
        return new(Store, $"{bundle.BundleID}: {contents}", _appraiser.GetStorePrice(variant.GetProduct()!), _appraiser.Of(variant));
    }
}
