using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Shopping;
using World.Filling;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace World.Prices;

/// <summary>All that the game sells to a company, but for what it grows by: lorries for coins, buildings, roads and levels.</summary>
public sealed class OfferList
{
    /// <summary>On this shelf notes are bought, so all is dearer than it is worth.</summary>
    public const string Store = "Store, for coins";

    private const string Shop = "Shop, for notes";
    private const string Fuel = "Shop, for coins";
    private const string Events = "Event's shop, for tickets";
    private const string AtOnce = "At once, for notes";
    private const string Yard = "Dealer and wharf, for notes";

    private const int FirstLevelOfShop = 2;

    /// <summary>Nobody boosts a road that hardly anybody uses.</summary>
    private const int TrafficOfABoostedRoad = 3;

    /// <summary>Experience comes on top of what an order pays.</summary>
    private const float PayWithExperience = 1.2f;

    /// <summary>Then a town's new orders are done.</summary>
    private static readonly QelTimespan TimeOfWishes = QelTimespan.FromMinutes(10);

    private readonly GameData _data;
    private readonly Parameters _configuration;
    private readonly Company _company;
    private readonly Appraiser _appraiser;

    private OfferList(GameData data, Company company) => (_data, _configuration, _company, _appraiser) = (data, data.Configuration, company, new(data.Configuration, company));

    /// <summary>When the shop has a thing: buildings wait until the company may have them.</summary>
    public static int GetFirstLevel(Parameters configuration, InventoryEntity? thing) => thing switch
    {
        BusStopItem => configuration.BusStopUnlockLimitLevelInfos[0].UnlockPlayerLevel,
        GasStationItem => configuration.GasStationUnlockLimitLevelInfos[0].UnlockPlayerLevel,
        WarehouseItem { IndustrialType: var type } => configuration.WarehouseInfos[type].UnlockLimitLevelInfos[0].BuildingLimitLevelInfo.UnlockPlayerLevel,
        _ => FirstLevelOfShop,
    };

    public static List<Offer> For(GameData data, Company company)
    {
        var list = new OfferList(data, company);
        return [.. list.ListShop(), .. list.ListAtOnce(), .. list.ListYard(), .. list.ListEventShop(), .. list.ListStore()];
    }

    private IEnumerable<Offer> ListShop()
    {
        foreach (var pack in _configuration.CoinOfferings)
        {
            var coins = pack.GetCoinsForLevel(_company.Level);
            yield return new(Shop, $"coins, pack of {pack.CurrencyAmount} notes", pack.CurrencyAmount, _appraiser.OfCoins(coins)) { Kind = "coins", Amount = coins };
        }
        foreach (var pack in _configuration.FuelOfferings)
            yield return new(Fuel, $"{pack.CurrencyAmount} fuel", _appraiser.OfCoins(pack.GetCoinsForLevel(_company.Level)), _appraiser.OfFuel(pack.CurrencyAmount)) { Kind = "fuel", Amount = pack.CurrencyAmount };

        foreach (var item in _configuration.CurrencyShopItems.Where(item => !item.AdAsPrice))
        {
            if (item.BringsItem)
            {
                var thing = item.FindThing()!;
                if (GetFirstLevel(_configuration, thing) > _company.Level) continue;
                var worth = thing is VehicleItem { VehicleType: { } type } ? _appraiser.OfWork(type, _configuration.VehicleInfos[type].LevelInfos.Count) : _appraiser.Of(thing);
                yield return new(Shop, $"{NameOf(item)}, to keep", item.Price.Amount, worth);
                continue;
            }
            var time = item.GetInterval(default);
            yield return new(Shop, $"{NameOf(item)}, {Describe(time)}{(item.RepeatPurchase ? ", renews" : "")}", item.Price.Amount, _appraiser.OfBooster(item.Custom, item.TargetValue, time))
            {
                Kind = item.Custom.ToString(),
                Amount = item.TargetValue,
                Time = time,
            };
        }
        yield return new(Shop, "event tickets", _configuration.EventParameters.EventTicketPurchasePrice, _appraiser.OfTickets(_configuration.EventParameters.EventTicketPurchaseAmount));
    }

    private IEnumerable<Offer> ListAtOnce()
    {
        // one that pays as much as the smallest pack of coins
        var pack = _configuration.CoinOfferings[0];
        var share = (1 + _configuration.InstantCompletionModifier) * _configuration.CityInstantCompleteCostMultiplier;
        yield return new(Shop, "an order, finished at once", pack.CurrencyAmount * share, pack.CurrencyAmount * PayWithExperience) { Kind = "coins", Amount = pack.GetCoinsForLevel(_company.Level) * PayWithExperience };

        var towns = _data.Start.Cities.Count(town => _data.Start.Areas.Exists(area => area.Bounds.Contains(town.Position) && _configuration.Areas[area.Number - 1].PlayerLevelRequirement <= _company.Level));
        yield return new(Shop, "new wishes of one town", _configuration.RequestCrateHCCost, _appraiser.OfBooster(CustomType.InfiniteRequestGeneration, 1, TimeOfWishes) / towns)
        {
            Kind = nameof(CustomType.InfiniteRequestGeneration),
            Amount = 1f / towns,
            Time = TimeOfWishes,
        };

        var roads = Math.Max(1, _company.CountDrivers(_configuration) / TrafficOfABoostedRoad);
        foreach (var (time, notes) in ((QelTimespan, int)[])[
            (_configuration.RoadSpeedBoosterDurationShort, _configuration.RoadSpeedBoosterNotesPriceShort),
            (_configuration.RoadSpeedBoosterDurationMedium, _configuration.RoadSpeedBoosterNotesPriceMedium),
            (_configuration.RoadSpeedBoosterDurationLong, _configuration.RoadSpeedBoosterNotesPriceLong)])
            yield return new(AtOnce, $"one faster road, {Describe(time)}", notes, _appraiser.OfRoad(roads, time)) { Kind = "road", Time = time };

        if (_company.Level < _configuration.FacilityUpgradeAvailableLevel) yield break;
        var factories = _configuration.FacilityInfos.Values.Where(type => type.Category == Parameters.FacilityCategory.Factory && type.UnlockLevel <= _company.Level).OrderBy(type => type.UnlockLevel).ToList();
        foreach (var (age, factory) in ((string, Parameters.FacilityInfo)[])[("oldest", factories[0]), ("newest", factories[^1])])
            for (var level = 2; level <= factory.LevelInvestmentInfos.Count; level += 2)
            {
                var (coins, work) = (factory.GetInvestmentInfo(level)!.InvestmentCost, factory.LevelInvestmentInfos[level - 1]);
                yield return new(AtOnce, $"level {level} of the {age} factory", work.InvestmentSkipCost, _appraiser.OfCoins(coins) + work.NotesCost);
            }
    }

    private IEnumerable<Offer> ListYard()
    {
        foreach (var type in _configuration.VehicleInfos.Values.Where(type => type is { IsPremium: true, ExcludeFromShop: false } && type.LevelInfos[0].UnlockPlayerLevel <= _company.Level))
            yield return new(Yard, type.Type, type.GetPrice().Amount, _appraiser.OfWork(type.Type, 1));
        foreach (var type in _configuration.ShipInfos.Values.Where(type => type.IsPremium && type.LevelInfos[0].UnlockPlayerLevel <= _company.Level))
            yield return new(Yard, type.Type, type.LevelInfos[0].CurrencyPrice.Amount, _appraiser.OfLoad(type));
    }

    private IEnumerable<Offer> ListEventShop()
    {
        var league = _configuration.EventParameters.EventLeagues.FindLastIndex(league => league.MinimumLevel <= _company.Level);
        if (league < 0) yield break;
        foreach (var offer in _configuration.EventParameters.Events[0].Leagues[league].Shop)
            yield return new(Events, Describe(offer.Item.Reward), _appraiser.OfTickets(offer.TicketCost), offer.Item.Reward is VehicleReward { Value: var vehicle } ? _appraiser.OfWork(vehicle.Type!, vehicle.Level) : _appraiser.Of(offer.Item.Reward));
    }

    private IEnumerable<Offer> ListStore()
    {
        foreach (var product in _configuration.InAppProducts.Where(product => product.ProductType == StoreProductType.Subscription ? product.IsRegularSubscription() : product.Type != Parameters.InAppProduct.IAPType.Bundle))
        {
            var period = product.GetInterval(default);
            var price = _appraiser.GetStorePrice(product);
            if (product.ProductType == StoreProductType.Subscription)
                yield return new(Store, $"{Describe(product)}, {Describe(period)}", price, _appraiser.Of(product)) { Kind = Describe(product), Time = period };
            else if (product.Type == Parameters.InAppProduct.IAPType.Token)
                yield return new(Store, $"{product.NotesAmount} voyage tokens", price, _appraiser.Of(product)) { Kind = "tokens", Amount = product.NotesAmount };
            else if (product.PurchaseType == Parameters.InAppProduct.IAPPurchaseType.Overtime)
                yield return new(Store, $"{product.TickNotesAmount} notes a day, {Describe(period)}", price, _appraiser.Of(product));
            else
                yield return new(Store, $"{product.NotesAmount} notes{(Parameters.IsOneTimePurchase(product.ID) ? ", only once" : "")}", price, product.NotesAmount) { Kind = Parameters.IsOneTimePurchase(product.ID) ? "notes" : "more notes", Amount = product.NotesAmount };
        }
        foreach (var bundle in _configuration.StarterBundles.Concat(_configuration.Bundles))
            foreach (var variant in bundle.Variants) yield return Bundle(bundle, variant);
        foreach (var bundle in _configuration.ThemeBundles) yield return Bundle(bundle, bundle.BundleProduct);
    }

    private Offer Bundle(Parameters.BundleBase bundle, Parameters.BundleVariant variant) =>
        new(Store, $"{bundle.BundleID}: {string.Join(", ", variant.Rewards.Select(proxy => Describe(proxy.BundleReward)))}", _appraiser.GetStorePrice(variant.GetProduct()!), _appraiser.Of(variant));

    private string NameOf(Parameters.PurchasedCurrencyConversion item) => _data.Texts["en"][Terms.ShopItem(item.ID) + "_NAME"];

    private static string Describe(QelTimespan time) => time.ToStringTwoComponentShort();

    private static string Describe(Reward reward) => reward switch
    {
        CoinsByNoteValueReward coins => $"coins worth {coins.Value} notes",
        AmountReward amount => $"{amount.Value} {amount.GetType().Name.Replace("Reward", "", StringComparison.Ordinal)}",
        BoosterReward { Value: var booster } => $"{booster.BoosterType} {booster.Amount}, {Describe(booster.Timespan)}",
        VehicleReward { Value.Type: var type } => type!,
        DecorationReward { Value.Type: var type } => type!,
        _ => reward.GetType().Name,
    };

    private static string Describe(Parameters.PlayerBundleReward reward) => reward switch
    {
        Parameters.VehicleBundleReward vehicle => $"{vehicle.VehicleType} of level {vehicle.LevelValue}",
        Parameters.ShipBundleReward ship => $"{ship.ShipType} of level {ship.LevelValue}",
        _ => $"{reward.IntValue} {reward.Type}",
    };

    private static string Describe(Parameters.InAppProduct product) => string.Join(", ", product.BundleSubscriptions
        .Select(benefit => (Name: benefit.Type, benefit.Value)).Append((Name: product.ContentType, Value: product.ContentAmount))
        .Where(benefit => benefit.Name != "Multiple").Select(benefit => benefit.Value > 0 ? $"{benefit.Value} {benefit.Name}" : benefit.Name));
}
