using Simulation.Configuration;
using Simulation.Players;
using Simulation.Shopping;
using static Simulation.Configuration.Parameters;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace World.Checks;

/// <summary>The store sells for coins, which come in all the time. It must not turn them into notes without end, or at a bargain.</summary>
public sealed class StoreCheck
{
    private const string File = "products.json";
    private const int LeastMarkup = 2;
    private const int MostNotesInABundle = 60;
    private const int SecondsOfIncomePerNote = 7;
    private const int MostMinutesForAStart = 30;

    // In notes; the shop names no price for these two.
    private const int TokenWorth = 2;
    private const int TicketWorth = 1;

    private readonly Parameters _configuration;
    private readonly Finding _finding;

    private StoreCheck(Parameters configuration, Finding finding) => (_configuration, _finding) = (configuration, finding);

    public static void Run(GameData data, Finding finding)
    {
        var configuration = data.Configuration;
        var check = new StoreCheck(configuration, finding);
        foreach (var product in configuration.InAppProducts) check.CheckProduct(product);
        foreach (var bundle in configuration.Bundles.Concat(configuration.StarterBundles)) check.CheckBundle(bundle, bundle.Variants);
        foreach (var bundle in configuration.ThemeBundles) check.CheckBundle(bundle, [bundle.BundleProduct]);
        foreach (var bundle in configuration.StarterBundles) check.CheckStarter(bundle);
        check.CheckFuelOf(SubscriptionIDs.SilverWeekly);
        check.CheckFuelOf(SubscriptionIDs.FormerGold);
        foreach (var item in configuration.CurrencyShopItems)
            finding.Want(!item.RepeatPurchase || item.Price.Currency == Currency.Notes, item, "Price", "what renews must cost notes");
    }

    private void CheckProduct(InAppProduct product)
    {
        var isOvertime = product.PurchaseType == InAppProduct.IAPPurchaseType.Overtime;
        var period = product.GetInterval(default);
        if (product.ProductType == StoreProductType.Subscription)
        {
            Want(!isOvertime && period.IsPositive, $"the subscription \"{product.ID}\" must be Single, and have a Length");
            WantPrice(product, product.BundleSubscriptions.Sum(benefit => GetWorth(benefit.Type, benefit.Value, period)) + GetWorth(product.ContentType, product.ContentAmount, period));
            return;
        }

        Want(product.NotesAmount == 0 || IsOneTimePurchase(product.ID), $"\"{product.ID}\" gives notes as often as the player likes");
        var trickle = isOvertime ? product.TickNotesAmount * (period / OvertimeHelpers.GetInterval(product.TickLength, DateTime.UnixEpoch, 1)) : 0;
        WantPrice(product, product.NotesAmount * (product.DoublePurchaseValueAvailable ? 2 : 1) + trickle);
    }

    private void CheckBundle(BundleBase bundle, List<BundleVariant> variants)
    {
        var isBoughtOnce = GetRequirements<SpecificPurchasesRequirement>(bundle, RequirementComparison.NoneMet).Any(bought => bought.ID == bundle.BundleID);
        Want(isBoughtOnce || bundle is IAPBundle { Cooldown.IsPositive: true }, $"\"{bundle.BundleID}\" needs a Cooldown, or must exclude its own purchase");
        foreach (var variant in variants)
        {
            var rewards = variant.Rewards.ConvertAll(proxy => proxy.BundleReward);
            var notes = rewards.Where(reward => reward.Type == PlayerRewardType.Notes).Sum(reward => reward.IntValue);
            Want(notes <= MostNotesInABundle, $"\"{bundle.BundleID}\" holds more than {MostNotesInABundle} notes");
            Want(
                !rewards.Exists(reward => reward is ShipBundleReward) || GetRequirements<SeaportCountRequirement>(bundle, RequirementComparison.AllMet).Any(ports => !ports.Compare(0)),
                $"\"{bundle.BundleID}\" holds a ship, so it must ask for a seaport");
            if (variant.GetProduct() is { } product) WantPrice(product, rewards.Sum(reward => GetWorth(reward, GetFirstLevel(bundle))), bundle);
        }
    }

    private void CheckStarter(IAPBundle bundle)
    {
        var level = GetFirstLevel(bundle);
        var cheapest = bundle.Variants.Select(variant => variant.GetProduct()?.ReferencePriceEUR).Min() ?? 0;
        var coins = _configuration.CoinOfferings[^1].ConvertNotesToCoins((int)(cheapest * Store.NotesPerReferenceUnit), level);
        var minutes = InNotes(coins, level) * SecondsOfIncomePerNote / 60;
        Want(minutes <= MostMinutesForAStart, $"the cheapest card of \"{bundle.BundleID}\" costs {minutes:0} minutes of income, more than {MostMinutesForAStart}");
    }

    /// <summary>All tiers of its metal take their fuel from this one.</summary>
    private void CheckFuelOf(string id) => Want(
        _configuration.FindProduct(id)?.BundleSubscriptions.Find(benefit => benefit.Type == "FuelGeneration") is { Value: > 0, Timespan.IsPositive: true },
        $"\"{id}\" needs a FuelGeneration with a Value and a Timespan");

    /// <summary>Coins count most at the first level at which the bundle is offered.</summary>
    private float GetWorth(PlayerBundleReward reward, int level) => reward.IntValue * reward switch
    {
        VehicleBundleReward vehicle when _configuration.VehicleInfos.TryGetValue(vehicle.VehicleType, out var type) =>
            InNotes(type.GetPriceCumulative(Math.Min(vehicle.LevelValue, type.LevelInfos.Count)), level),
        ShipBundleReward ship when _configuration.ShipInfos.TryGetValue(ship.ShipType, out var type) =>
            type.LevelInfos.Take(ship.LevelValue).Sum(step => InNotes(step.CurrencyPrice, level) + step.TokenPrice.Amount * TokenWorth),
        BuildingBundleReward decoration => _configuration.PlaceableBuildingInfos.GetValueOrDefault(decoration.BuildingType)?.Cost ?? 0,
        { Type: PlayerRewardType.Notes or PlayerRewardType.CoinsByNoteValue } => 1,
        { Type: PlayerRewardType.Coins } => InNotes(1, level),
        { Type: PlayerRewardType.Fuel } => InNotes(_configuration.FuelOfferings[0].GetCostForOneLevel(level), level),
        { Type: PlayerRewardType.Token } => TokenWorth,
        { Type: PlayerRewardType.EventTickets } => TicketWorth,
        _ => 0,
    };

    /// <summary>What the cheapest booster of the shop asks for the same. Fuel that drips is worth no more than fuel without end.</summary>
    private float GetWorth(string benefit, int amount, QelTimespan period) => benefit switch
    {
        "Drivers" => amount * GetBoosterPrice(CustomType.ExtraDrivers, period),
        "UnlimitedRequests" => GetBoosterPrice(CustomType.InfiniteRequestGeneration, period),
        "InfiniteFuel" or "FuelGeneration" => GetBoosterPrice(CustomType.InfinityFuel, period),
        _ => 0,
    };

    private float GetBoosterPrice(CustomType type, QelTimespan period)
    {
        // A month counts as thirty days here, whichever it is.
        period = QelTimespan.FromDays(Math.Min(period.DaysUncapped, 30));
        var items = _configuration.CurrencyShopItems.Where(item => item.Custom == type && !item.AdAsPrice);
        return items.Select(item => item.Price.Amount * (period / item.GetInterval(default)) / item.TargetValue).DefaultIfEmpty().Min();
    }

    private float InNotes(Price price, int level) => price.Currency == Currency.Notes ? price.Amount : InNotes(price.Amount, level);
    private float InNotes(long coins, int level) => coins / (float)_configuration.CoinOfferings[0].GetCostForOneLevel(level);

    private static int GetFirstLevel(BundleBase bundle) =>
        GetRequirements<LevelRangeGameStateRequirement>(bundle, RequirementComparison.AllMet).Select(range => range.StartLevel).Append(1).Max();

    private static IEnumerable<T> GetRequirements<T>(BundleBase bundle, RequirementComparison comparison) => bundle.RequirementGroups
        .Where(group => group.Comparison == comparison).SelectMany(group => group.Requirements).Select(proxy => proxy.GameStateRequirement).OfType<T>();

    private void WantPrice(InAppProduct product, float worth, BundleBase? bundle = null) => Want(
        (float)product.ReferencePriceEUR * Store.NotesPerReferenceUnit >= LeastMarkup * worth,
        $"\"{product.ID}\"{(bundle is null ? "" : $" of \"{bundle.BundleID}\"")} is worth {worth:0} notes, and must cost twice that");

    private void Want(bool isTrue, string what) => _finding.Want(isTrue, File, what);
}
