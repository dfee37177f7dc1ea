/*
 * Weighs what the store's products, bundles and shop items contain against what they cost, and
 * checks the claims printed on the cards. Run goes through the products and bundles first, then
 * compares the offers with one another for a list of sample companies at different levels. Prices
 * in real money are turned into notes by GetPrice and contents into notes by GetNotes or an
 * Appraiser, so that WantPrice and the markups can compare the two. The checks only read the
 * configuration and report through the shared finding.
 */
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Players;
using Simulation.Shopping;
using World.Prices;
using World.Tables;
using static Simulation.Configuration.Parameters;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace World.Checks;

/// <summary>
/// No offer is foolish beside its neighbour, and none says what isn't true. The store sells for coins, which come in all the time:
/// it must not turn them into notes without end, or at a bargain.
/// </summary>
public sealed class StoreCheck
{
    private const string File = "products.json";

    /// <summary>The product whose price a starter bundle with a discount strikes out.</summary>
    private const string StruckProduct = "vrg.starterpack.new1";

    /// <summary>
    /// A markup is the price in notes divided by the worth of the content. The higher one holds for
    /// packs of notes that can be bought again and again.
    /// </summary>
    private const int LeastMarkup = 2;
    private const int LeastMarkupWithoutEnd = 5;
    private const int MostNotesInABundle = 60;
    /// <summary>
    /// An offer passes if its worth is at least nine tenths of its price for one of the companies:
    /// at 50 notes it must be worth 45.
    /// </summary>
    private const float LeastWorth = 0.9f;
    /// <summary>
    /// An offer that spares the lorries their work must cost at least a sixth of its worth, so one
    /// worth 60 notes can't cost less than 10.
    /// </summary>
    private const float LeastShareOfWork = 1 / 6f;
    private const int MostMinutesForAStart = 25;

    private readonly Parameters _configuration;
    private readonly Finding _finding;
    private readonly List<Company> _companies;

    private StoreCheck(Parameters configuration, Finding finding, List<Company> companies) =>
        (_configuration, _finding, _companies) = (configuration, finding, companies);

    public static void Run(GameData data, WorldTables tables, Finding finding)
    {
        var configuration = data.Configuration;
        var check = new StoreCheck(configuration, finding, Company.Read(tables));
        foreach (var product in configuration.InAppProducts) check.CheckProduct(product);
        // Theme bundles follow separately, because they have a single BundleProduct in place of a
        // list of variants.
        foreach (var bundle in configuration.Bundles.Concat(configuration.StarterBundles)) check.CheckBundle(bundle, bundle.Variants);
        foreach (var bundle in configuration.ThemeBundles) check.CheckBundle(bundle, [bundle.BundleProduct]);
        foreach (var bundle in configuration.Bundles.Concat(configuration.StarterBundles)) check.CheckPraise(bundle);
        foreach (var bundle in configuration.StarterBundles) check.CheckStarter(bundle);
        check.CheckFuelOf(SubscriptionIDs.SilverWeekly);
        check.CheckFuelOf(SubscriptionIDs.FormerGold);
        foreach (var item in configuration.CurrencyShopItems)
            finding.Want(!item.RepeatPurchase || item.Price.Currency == Currency.Notes, item, "Price", "what renews must cost notes");
        check.CheckNeighbours(data);
        check.CheckLorries();
        check.CheckPlaces();
    }

    private void CheckNeighbours(GameData data)
    {
        // One list of offers for each company, in the same order, which the Zip below relies on.
        var offers = _companies.ConvertAll(company => OfferList.For(data, company));
        foreach (var (company, list) in _companies.Zip(offers))
            foreach (var offer in list)
            {
                // Find stops at the first offer that beats this one, so an offer gets at most one
                // such complaint for each company.
                if (list.Find(offer.IsBeatenBy) is { } better)
                    _finding.Want(false, offer.Shelf,
                        $"at level {company.Level} nobody should take \"{offer.Gives}\" for {offer.Price:0} notes beside \"{better.Gives}\" for {better.Price:0}");
                _finding.Want(!offer.SparesLorries || offer.Price >= LeastShareOfWork * offer.Worth, offer.Shelf,
                    $"at level {company.Level} nobody would send lorries beside \"{offer.Gives}\" for {offer.Price:0} notes");
            }

        // The store is left out, and the rest is grouped by shelf and content across the
        // companies. An offer may be poor value at some levels as long as it suits one company.
        foreach (var same in offers.SelectMany(list => list).Where(offer => offer.Shelf != OfferList.Store).GroupBy(offer => (offer.Shelf, offer.Gives)))
            _finding.Want(same.Any(offer => offer.Worth >= LeastWorth * offer.Price), same.Key.Shelf, $"\"{same.Key.Gives}\" is worth its price to nobody");
    }

    /// <summary>The shop's lorries are at their highest level, the dealer's at their first.</summary>
    private void CheckLorries()
    {
        var packs =
            from item in _configuration.CurrencyShopItems
            let thing = item.FindThing() as VehicleItem
            where thing is not null
            let type = _configuration.VehicleInfos[thing.VehicleType!]
            select (Type: type, Best: type.LevelInfos[^1], Notes: item.Price.Amount);
        var lorries = packs.Concat(_configuration.VehicleInfos.Values.Where(type => type.IsPremium)
            .Select(type => (Type: type, Best: type.LevelInfos[0], Notes: type.GetPrice().Amount))).ToList();

        // Each lorry is set against the cheaper ones. A cheaper one must carry less, be slower or
        // not take all the goods; otherwise the dearer one has nothing to offer for its price.
        // Lorries at the same price aren't compared, which also keeps a lorry from meeting itself.
        foreach (var lorry in lorries)
            foreach (var other in lorries.Where(other => other.Notes < lorry.Notes))
                _finding.Want(
                    other.Best.MaxCargoCount < lorry.Best.MaxCargoCount || other.Best.Speed < lorry.Best.Speed
                        || !FleetCheck.CarriesAll(_configuration, other.Type, lorry.Type),
                    "vehicles.csv", $"nobody should take \"{lorry.Type.Type}\" for {lorry.Notes} notes beside \"{other.Type.Type}\" for {other.Notes}");
    }

    /// <summary>Whoever pays notes for a place in the build menu has no building yet; the shop's packs bring both.</summary>
    private void CheckPlaces()
    {
        foreach (var item in _configuration.CurrencyShopItems)
        {
            var places = item.FindThing() switch
            {
                BusStopItem => _configuration.BusStopUnlockLimitLevelInfos,
                GasStationItem => _configuration.GasStationUnlockLimitLevelInfos,
                WarehouseItem { IndustrialType: var type } => _configuration.WarehouseInfos[type].UnlockLimitLevelInfos.Select(place => place.BuildingLimitLevelInfo),
                _ => [],
            };
            // Without places the list gets a single 0, so Max doesn't throw and other items pass.
            // The dearest place counts, since a pack may be used for whichever place comes next.
            var dearest = places.Select(place => place.UnlockHardCurrencyCost).DefaultIfEmpty().Max();
            _finding.Want(dearest <= item.Price.Amount, item, "Price", $"is less than the {dearest} notes for a place alone");
        }
    }

    private void CheckProduct(InAppProduct product)
    {
        var isOvertime = product.PurchaseType == InAppProduct.IAPPurchaseType.Overtime;
        if (product.ProductType == StoreProductType.Subscription)
        {
            // A subscription leaves after its own two tests, because the markup for endless notes
            // and the doubled first purchase concern only the other products.
            Want(!isOvertime && product.GetInterval(default).IsPositive, $"the subscription \"{product.ID}\" must be Single, and have a Length");
            WantPrice(product, GetNotes(product));
            return;
        }

        var notes = GetNotes(product);
        // With a doubled value the price must cover both halves. For content worth 100 notes that
        // means a price of at least 200, or 400 when it is doubled, and 500 under the stricter
        // rule below for notes without end.
        WantPrice(product, notes * (product.DoublePurchaseValueAvailable ? 2 : 1));
        var isWithoutEnd = product.Type == InAppProduct.IAPType.HC && !isOvertime && !IsOneTimePurchase(product.ID);
        Want(!isWithoutEnd || GetPrice(product) >= LeastMarkupWithoutEnd * notes,
            $"\"{product.ID}\" gives notes as often as the player likes, and is too cheap for that");
    }

    private void CheckBundle(BundleBase bundle, List<BundleVariant> variants)
    {
        // A bundle that must not have been bought before names its own ID in a NoneMet group;
        // without that, only a positive Cooldown keeps it from being bought again at once.
        var isBoughtOnce = GetRequirements<SpecificPurchasesRequirement>(bundle, RequirementComparison.NoneMet).Any(bought => bought.ID == bundle.BundleID);
        Want(isBoughtOnce || bundle is IAPBundle { Cooldown.IsPositive: true }, $"\"{bundle.BundleID}\" needs a Cooldown, or must exclude its own purchase");
        foreach (var variant in variants)
        {
            var rewards = variant.Rewards.ConvertAll(proxy => proxy.BundleReward);
            var notes = rewards.Where(reward => reward.Type == PlayerRewardType.Notes).Sum(reward => reward.IntValue);
            Want(notes <= MostNotesInABundle, $"\"{bundle.BundleID}\" holds more than {MostNotesInABundle} notes");
            // Compare(0) asks whether the requirement would be met with no seaport. Only one that
            // fails at 0 protects the player from a ship without a port, so a requirement that
            // lets 0 pass doesn't count.
            Want(
                !rewards.Exists(reward => reward is ShipBundleReward)
                    || GetRequirements<SeaportCountRequirement>(bundle, RequirementComparison.AllMet).Any(ports => !ports.Compare(0)),
                $"\"{bundle.BundleID}\" holds a ship, so it must ask for a seaport");
            // A variant without a product has no price and is passed over.
            if (variant.GetProduct() is { } product) WantPrice(product, AppraiseFor(bundle).Of(variant), bundle);
        }
    }

    /// <summary>The struck price and both percentages on the cards of a bundle.</summary>
    private void CheckPraise(IAPBundle bundle)
    {
        // The struck product must exist, as its price is used without a test for null.
        var struck = _configuration.FindProduct(StruckProduct)!;
        foreach (var variant in bundle.Variants)
        {
            if (variant.GetProduct() is not { } product) continue;
            // At a price of 300 beside a struck 400 this is 100 × (1 - 0.75) = 25. A discountValue
            // of 0 makes no claim; any other must match exactly.
            var discount = (int)MathF.Round(100 * (1 - GetPrice(product) / GetPrice(struck)));
            Want(
                bundle.discountValue == 0 || bundle.discountValue == discount,
                $"\"{product.ID}\" of \"{bundle.BundleID}\" is {discount} % cheaper than the struck price, not {bundle.discountValue} %");
            // The cast cuts the fraction off, so the card can't promise more than is true: pieces
            // for 250 at a price of 100 give 150. Unlike the discount, a smaller claim is allowed.
            var gain = (int)(100 * (GetPriceOfPieces(bundle, variant) / GetPrice(product) - 1));
            Want(bundle.valueGained <= gain, $"\"{product.ID}\" of \"{bundle.BundleID}\" holds {gain} % more than its pieces cost, not {bundle.valueGained} %");
        }
    }

    /// <summary>Bought one by one in the store, where notes are cheapest in the largest pack.</summary>
    private float GetPriceOfPieces(BundleBase bundle, BundleVariant variant)
    {
        // Appraises each reward in notes and multiplies it by what a note's worth costs in the
        // store. Fuel and coins count at their plain worth. If the cheapest pack of notes costs
        // 2.5 for each note, 20 notes count as 50.
        return variant.Rewards.Sum(proxy => AppraiseFor(bundle).Of(proxy.BundleReward) * proxy.BundleReward.Type switch
        {
            PlayerRewardType.Fuel or PlayerRewardType.Coins or PlayerRewardType.CoinsByNoteValue => 1,
            PlayerRewardType.Token => GetCheapest(InAppProduct.IAPType.Token),
            _ => GetCheapest(InAppProduct.IAPType.HC),
        });

        // The lowest price for one note's worth among products of this type. At least one must
        // have a NotesAmount above 0, because Min throws on an empty sequence.
        float GetCheapest(InAppProduct.IAPType type) =>
            _configuration.InAppProducts.Where(product => product.Type == type && product.NotesAmount > 0)
                .Min(product => GetPrice(product) / GetNotes(product));
    }

    private void CheckStarter(IAPBundle bundle)
    {
        // Variants without a product drop out in OfType. If none is left, MinBy gives null, the
        // coins become 0 and the check passes.
        var cheapest = bundle.Variants.Select(variant => variant.GetProduct()).OfType<InAppProduct>().MinBy(GetPrice);
        // FindLast takes the nearest company at or below the bundle's first level only if the list
        // rises by level. A bundle that opens before the first company's level is measured by that
        // company.
        var company = _companies.FindLast(company => company.Level <= GetFirstLevel(bundle)) ?? _companies[0];
        var coins = cheapest is null ? 0 : _configuration.CoinOfferings[^1].ConvertNotesToCoins((int)GetPrice(cheapest), company.Level);
        // How long the company works for the coins that the card's price would buy: 50000 coins at
        // 2000 a minute are 25 minutes, which still passes.
        var minutes = coins / company.CoinsPerMinute;
        Want(minutes <= MostMinutesForAStart,
            $"the cheapest card of \"{bundle.BundleID}\" costs {minutes:0} minutes of income, more than {MostMinutesForAStart}");
    }

    /// <summary>All tiers of its metal take their fuel from this one.</summary>
    private void CheckFuelOf(string id) => Want(
        _configuration.FindProduct(id)?.BundleSubscriptions.Find(benefit => benefit.Type == "FuelGeneration") is { Value: > 0, Timespan.IsPositive: true },
        $"\"{id}\" needs a FuelGeneration with a Value and a Timespan");

    /// <summary>The worth of a product's content, by the prices of the shop.</summary>
    private float GetNotes(InAppProduct product)
    {
        if (product.ProductType != StoreProductType.Subscription) return new Appraiser(_configuration, _companies[0]).Of(product);
        var period = product.GetInterval(default);
        // Adds the benefits to the subscription's own content, both over one period of the
        // subscription.
        return product.BundleSubscriptions.Sum(benefit => GetNotes(benefit.Type, benefit.Value, period))
            + GetNotes(product.ContentType, product.ContentAmount, period);
    }

    /// <summary>The price of the shop's cheapest booster that does the same. Fuel that drips is worth no more than fuel without end.</summary>
    private float GetNotes(string benefit, int amount, QelTimespan period) => benefit switch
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
        // Items paid for by watching an ad are left out, as their price says nothing about the
        // worth in notes.
        var items = _configuration.CurrencyShopItems.Where(item => item.Custom == type && !item.AdAsPrice);
        // Scales the item's price to the period and divides it by its strength. A booster of 10
        // notes for one day with a TargetValue of 2 comes to 10 × 30 / 2 = 150 over thirty days.
        // Without a matching item the result is 0.
        return items.Select(item => item.Price.Amount * (period / item.GetInterval(default)) / item.TargetValue).DefaultIfEmpty().Min();
    }

    /// <summary>Coins count most at the first level at which the bundle is offered.</summary>
    private Appraiser AppraiseFor(BundleBase bundle) => new(_configuration, _companies[0] with { Level = GetFirstLevel(bundle) });

    private static int GetFirstLevel(BundleBase bundle) =>
        GetRequirements<LevelRangeGameStateRequirement>(bundle, RequirementComparison.AllMet).Select(range => range.StartLevel).Append(1).Max();

    /// <summary>
    /// Only groups with the given comparison are searched, as the same requirement means the
    /// opposite under AllMet and under NoneMet.
    /// </summary>
    private static IEnumerable<T> GetRequirements<T>(BundleBase bundle, RequirementComparison comparison) => bundle.RequirementGroups
        .Where(group => group.Comparison == comparison).SelectMany(group => group.Requirements).Select(proxy => proxy.GameStateRequirement).OfType<T>();

    private void WantPrice(InAppProduct product, float notes, BundleBase? bundle = null) => Want(
        GetPrice(product) >= LeastMarkup * notes,
        $"\"{product.ID}\"{(bundle is null ? "" : $" of \"{bundle.BundleID}\"")} is worth {notes:0} notes, and must cost twice that");

    /// <summary>
    /// Expresses the price in euros as notes, the unit in which the content is appraised; without
    /// this the markups would compare unlike things.
    /// </summary>
    private static float GetPrice(InAppProduct product) => (float)product.ReferencePriceEUR * Store.NotesPerReferenceUnit;

    private void Want(bool isTrue, string what) => _finding.Want(isTrue, File, what);
}
