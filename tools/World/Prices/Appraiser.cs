using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.LiveEvents;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Shopping;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace World.Prices;

/// <summary>The worth of things to a company, in notes. A note is worth the coins that the smallest pack pays for it.</summary>
public sealed class Appraiser(Parameters configuration, Company company)
{
    /// <summary>The store has its own packs of these; ships bring them home.</summary>
    private const int NotesPerToken = 2;

    // An evening with the simulated player of average habit, by his diary.
    private const float MinutesOfAnEvening = 35;
    private const int CansOfAnEvening = 30;
    private const float ShareOfOrders = 0.7f;

    // How much more comes in with faster roads, and with more orders to choose from.
    private const float GainByRoads = 0.15f;
    private const float GainByOrders = 0.05f;

    private Parameters.Offering Jerrycan => configuration.FuelOfferings[0];
    private EventParameters Events => configuration.EventParameters;

    public float OfCoins(long coins) => coins / (float)configuration.CoinOfferings[0].GetCostForOneLevel(company.Level);
    public float OfFuel(int cans) => OfCoins(Jerrycan.GetCoinsForLevel(company.Level)) * cans / Jerrycan.CurrencyAmount;
    public float OfTokens(int tokens) => tokens * NotesPerToken;
    public float OfTickets(int tickets) => (float)tickets * Events.EventTicketPurchasePrice / Events.EventTicketPurchaseAmount;
    public float Of(Price price) => price.Currency == Currency.Notes ? price.Amount : OfCoins(price.Amount);

    public float OfBooster(CustomType type, int amount, QelTimespan time) => type switch
    {
        CustomType.ExtraDrivers => OfDriving(amount, time),
        CustomType.IncreasedRequestRewards => OfIncome(ShareOfOrders, time),
        CustomType.BoostAllRoads => OfIncome(GainByRoads, time),
        CustomType.InfiniteRequestGeneration => OfIncome(GainByOrders, time),
        CustomType.InfinityFuel => OfFuel(CansOfAnEvening) * GetMinutes(time) / MinutesOfAnEvening,
        _ => 0,
    };

    /// <summary>A lorry for each load that nobody has to fetch.</summary>
    public float OfSupply(int hauls, QelTimespan time) => OfDriving(hauls, time);

    public float OfRoad(int roads, QelTimespan time) => OfIncome(GainByRoads / roads, time);

    /// <summary>Showpieces cost notes, others coins. What nobody sells is worth the tickets that the event's shop asks for it.</summary>
    public float OfVehicle(string name, int level)
    {
        if (!configuration.VehicleInfos.TryGetValue(name, out var type)) return 0;
        level = Math.Clamp(level, 1, type.LevelInfos.Count);
        if (!type.ExcludeFromShop) return Of(type.GetPriceCumulative(level));

        var tickets = Events.Events.SelectMany(info => info.Leagues).SelectMany(league => league.Shop)
            .Where(offer => offer.Item.Reward is VehicleReward vehicle && vehicle.Value.Type == name)
            .Select(offer => offer.TicketCost).FirstOrDefault();
        return OfTickets(tickets) * type.GetCostCoinsCumulative(level) / type.GetCostCoinsCumulative(1);
    }

    /// <summary>The price of a lorry that carries and hurries as much, if it was as dear as the newest one for coins.</summary>
    public float OfWork(string name, int level)
    {
        var newest = configuration.VehicleInfos.Values
            .Where(type => type is { IsPremium: false, ExcludeFromShop: false } && type.LevelInfos[0].UnlockPlayerLevel <= company.Level)
            .MaxBy(type => type.LevelInfos[0].UnlockPlayerLevel)!;
        return OfCoins(newest.GetCostCoinsCumulative(level)) * GetWork(configuration.VehicleInfos[name]) / GetWork(newest);

        float GetWork(Parameters.VehicleInfo type) => type.LevelInfos[level - 1].MaxCargoCount * type.LevelInfos[level - 1].Speed;
    }

    /// <summary>The same for ships.</summary>
    public float OfLoad(ShipInfo ship)
    {
        var newest = configuration.ShipInfos.Values
            .Where(type => !type.IsPremium && type.LevelInfos[0].UnlockPlayerLevel <= company.Level)
            .MaxBy(type => type.LevelInfos[0].UnlockPlayerLevel)!;
        return OfPrice(newest) * GetWork(ship) / GetWork(newest);

        static float GetWork(ShipInfo type) => (type.LevelInfos[0].CargoCapacity + type.LevelInfos[0].PassengerCapacity) * type.LevelInfos[0].KnotsPerHour;
    }

    /// <summary>The wharf's price for a ship, with its voyage tokens.</summary>
    public float OfPrice(ShipInfo ship) => Of(ship.LevelInfos[0].CurrencyPrice) + OfTokens(ship.LevelInfos[0].TokenPrice.Amount);

    public float OfDecoration(string? name) => configuration.PlaceableBuildingInfos.GetValueOrDefault(name ?? "")?.Cost ?? 0;

    public float Of(Reward reward) => reward switch
    {
        CoinsReward coins => OfCoins(coins.Value),
        CoinsByNoteValueReward coins => coins.Value,
        NotesReward notes => notes.Value,
        FuelReward fuel => OfFuel(fuel.Value),
        EventTicketsReward tickets => OfTickets(tickets.Value),
        BoosterReward { Value: var booster } => OfBooster(booster.BoosterType, booster.Amount, booster.Timespan),
        VehicleReward { Value: var vehicle } => vehicle.Amount * OfWork(vehicle.Type!, vehicle.Level),
        DecorationReward { Value: var decoration } => OfDecoration(decoration.Type),
        _ => throw new ArgumentOutOfRangeException(nameof(reward), reward, "nobody knows its worth"),
    };

    public float Of(Parameters.PlayerReward reward) => reward.IntValue * reward switch
    {
        Parameters.VehicleBundleReward vehicle => OfVehicle(vehicle.VehicleType, vehicle.LevelValue),
        Parameters.ShipBundleReward ship when configuration.ShipInfos.TryGetValue(ship.ShipType, out var type) =>
            type.LevelInfos.Take(ship.LevelValue).Sum(step => Of(step.CurrencyPrice) + OfTokens(step.TokenPrice.Amount)),
        Parameters.BuildingBundleReward decoration => OfDecoration(decoration.BuildingType),
        { Type: Parameters.PlayerRewardType.Notes or Parameters.PlayerRewardType.CoinsByNoteValue } => 1,
        { Type: Parameters.PlayerRewardType.Coins } => OfCoins(1),
        { Type: Parameters.PlayerRewardType.Fuel } => OfFuel(1),
        { Type: Parameters.PlayerRewardType.Token } => OfTokens(1),
        { Type: Parameters.PlayerRewardType.EventTickets } => OfTickets(1),
        _ => 0,
    };

    /// <summary>Buildings stand beside those that the company may have, so they are worth the last place and the building.</summary>
    public float Of(InventoryEntity item) => item switch
    {
        FuelItem fuel => OfFuel(fuel.Value),
        PlayerTokenItem tokens => OfTokens(tokens.Value),
        BusStopItem => OfPlace(configuration.BusStopUnlockLimitLevelInfos[^1], configuration.BusStopLevelInfos[0].Cost),
        GasStationItem => OfPlace(configuration.GasStationUnlockLimitLevelInfos[^1], configuration.GasStationLevelInfos[0].Cost),
        WarehouseItem { IndustrialType: var type } when configuration.WarehouseInfos[type] is var store =>
            OfPlace(store.UnlockLimitLevelInfos[^1].BuildingLimitLevelInfo, store.LevelInfos[0].Cost),
        VehicleItem { VehicleType: { } type } => OfWork(type, configuration.VehicleInfos[type].LevelInfos.Count),
        DecorationItem decoration => OfDecoration(decoration.DecorationID),
        _ => 0,
    };

    /// <summary>The worth of a product that the store sells by itself.</summary>
    public float Of(Parameters.InAppProduct product)
    {
        var period = product.GetInterval(default);
        if (product.ProductType == StoreProductType.Subscription)
            return product.BundleSubscriptions.Sum(benefit => OfBenefit(benefit.Type, benefit.Value, period))
                + OfBenefit(product.ContentType, product.ContentAmount, period);
        if (product.Type == Parameters.InAppProduct.IAPType.Token) return OfTokens(product.NotesAmount);
        var isOvertime = product.PurchaseType == Parameters.InAppProduct.IAPPurchaseType.Overtime;
        return product.NotesAmount
            + (isOvertime ? product.TickNotesAmount * (float)(period / OvertimeHelpers.GetInterval(product.TickLength, DateTime.UnixEpoch, 1)) : 0);
    }

    public float Of(Parameters.BundleVariant content) => content.Rewards.Sum(proxy => Of(proxy.BundleReward));

    /// <summary>The store counts by the largest pack of coins.</summary>
    public float GetStorePrice(Parameters.InAppProduct product) =>
        OfCoins(configuration.CoinOfferings[^1].ConvertNotesToCoins((int)(product.ReferencePriceEUR * Store.NotesPerReferenceUnit), company.Level));

    /// <summary>Part of a subscription. Fuel that drips is worth no more than fuel without end.</summary>
    private float OfBenefit(string benefit, int amount, QelTimespan time) => benefit switch
    {
        "Drivers" => OfBooster(CustomType.ExtraDrivers, amount, time),
        "UnlimitedRequests" => OfBooster(CustomType.InfiniteRequestGeneration, 1, time),
        "InfiniteFuel" or "FuelGeneration" => OfBooster(CustomType.InfinityFuel, 1, time),
        _ => 0,
    };

    private static float GetMinutes(QelTimespan time) =>
        Math.Min(time.Milliseconds / (float)QelTimespan.MillisecondsPerMinute, MinutesOfAnEvening * Math.Max(1, time.DaysUncapped));

    private float OfPlace(Parameters.BuildingLimitLevelInfo last, int coins) => last.UnlockHardCurrencyCost + OfCoins(coins);
    private float OfDriving(int drivers, QelTimespan time) => OfIncome(drivers / (float)company.CountDrivers(configuration), time);
    private float OfIncome(float share, QelTimespan time) => share * OfCoins((long)(GetMinutes(time) * company.CoinsPerMinute));
}
