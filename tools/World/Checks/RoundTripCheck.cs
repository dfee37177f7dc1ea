/*
 * Compares the least that a thing can cost with the most that it brings back, and reports where
 * the player would come out ahead. The constructor settles the two shares that the vehicle checks
 * use: the best refund and the lowest upgrade price. Run then checks the plain sell multipliers,
 * and after them the things paid with notes, whose refund is in coins. FindGain makes those two
 * currencies comparable by looking for a player level at which the coins would buy back the notes.
 */
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Rewards;
using World.Prices;

namespace World.Checks;

/// <summary>Nobody gains by buying, raising or trading something and giving it back, at any level and with the best perks of an alliance.</summary>
public sealed class RoundTripCheck
{
    private readonly Parameters _configuration;
    private readonly Finding _finding;
    private readonly float _refund;
    private readonly float _upgrade;

    private RoundTripCheck(Parameters configuration, Finding finding)
    {
        (_configuration, _finding) = (configuration, finding);
        var perks = configuration.AlliancePerks.Truck.LevelInfos;
        // The highest SellPrice perk raises the refund: a multiplier of 0.5 with a perk of 10
        // gives 0.55.
        _refund = configuration.VehicleSellMultiplier * (1 + (float)perks.Max(perk => perk.SellPrice) / 100);
        // UpgradeCost is a negative percentage, so Min finds the strongest reduction: -10 gives
        // 0.9. Max would pick the weakest one and make upgrades look dearer than they can be.
        _upgrade = 1 + (float)perks.Min(perk => perk.UpgradeCost) / 100;
    }

    public static void Run(Parameters configuration, Finding finding)
    {
        var check = new RoundTripCheck(configuration, finding);
        check.CheckShares();
        foreach (var type in configuration.VehicleInfos.Values.Where(type => type.IsPremium)) check.CheckShowpiece(type);
        foreach (var item in configuration.CurrencyShopItems.Where(item => item.BringsItem)) check.CheckItem(item);
        foreach (var wreck in configuration.BrokenVehicleConfigurations) check.CheckTrade(wreck);
        check.CheckTickets();
    }

    private void CheckShares()
    {
        var roads = _configuration.AlliancePerks.Road.LevelInfos;
        // Both sides are shares of the full price. A refund of 0.55 passes beside upgrades at 0.9
        // and an offer with a discount of 0.3, since the smaller of 0.9 and 0.7 is still above it.
        // Equality is allowed here, as the player then only breaks even.
        WantSetting(_refund <= Math.Min(_upgrade, 1 - _configuration.VehicleOffer.DiscountMultiplier),
            "VehicleSellMultiplier", "lorries that are raised at the lowest price");
        WantSetting(
            _configuration.RoadSellMultiplier * (1 + (float)roads.Max(perk => perk.SellPrice) / 100) <= 1 + (float)roads.Min(perk => perk.UpgradeCost) / 100,
            "RoadSellMultiplier", "roads that are raised at the lowest price");
        WantSetting(_configuration.BusStopSellMultiplier <= 1, "BusStopSellMultiplier", "bus stops");
        WantSetting(_configuration.GasStationSellMultiplier <= 1, "GasStationSellMultiplier", "petrol stations");
        WantSetting(_configuration.WarehouseSellMultiplier <= 1, "WarehouseSellMultiplier", "stores");

        void WantSetting(bool isTrue, string key, string things) => _finding.Want(isTrue, "settings.csv", $"{key} pays more for {things} than they have cost");
    }

    /// <summary>They are paid with notes, but given back for coins. The dealer has them at every level.</summary>
    private void CheckShowpiece(Parameters.VehicleInfo type)
    {
        // Stops at the first level where Want returns false, so that one vehicle doesn't fill the
        // list with its higher levels.
        for (var level = 1; level <= type.LevelInfos.Count; level++)
        {
            // The perk lowers upgrades but not the purchase, so the first level counts in full.
            // With 100 notes for level 1, 160 up to this level and a share of 0.9, this is 100 +
            // 0.9 × 60 = 154.
            var paid = type.GetCostNotesCumulative(1) + _upgrade * (type.GetCostNotesCumulative(level) - type.GetCostNotesCumulative(1));
            var gain = FindGain(paid, GetRefund(type, level), 1);
            var complaint = $"at level {gain} a {type.Type} of level {level} is given back for more than the {paid:0} notes that it has cost";
            if (!_finding.Want(gain is null, type, "CostCoins", complaint)) return;
        }
    }

    private void CheckItem(Parameters.PurchasedCurrencyConversion pack)
    {
        var thing = _configuration.GetInventoryItemByHash(pack.CatalogHashID)?.InnerType;
        // What the thing brings in coins when it is given back. A vehicle counts with the coin
        // cost of its highest level, a building with that of its first, and a purse of coins with
        // its content. Anything else yields 0, which FindGain never takes for a gain.
        var coins = thing switch
        {
            VehicleItem { VehicleType: { } name } when _configuration.VehicleInfos[name] is var type => GetRefund(type, type.LevelInfos.Count),
            BusStopItem => _configuration.BusStopSellMultiplier * _configuration.BusStopLevelInfos[0].Cost,
            GasStationItem => _configuration.GasStationSellMultiplier * _configuration.GasStationLevelInfos[0].Cost,
            WarehouseItem { IndustrialType: var category } => _configuration.WarehouseSellMultiplier * _configuration.WarehouseInfos[category].LevelInfos[0].Cost,
            SoftCurrencyItem purse => purse.Value,
            _ => 0,
        };
        var gain = FindGain(pack.Price.Amount, coins, OfferList.GetFirstLevel(_configuration, thing));
        // Notes need no exchange rate, so they are compared with the price directly; a pack that
        // gives exactly its price in notes still passes.
        var isFair = gain is null && (thing is not HardCurrencyItem notes || notes.Value <= pack.Price.Amount);
        _finding.Want(isFair, pack, "Price", $"at level {gain} its thing is given back for more than it has cost");
    }

    /// <summary>A repaired vehicle may be given up for something better, for a few notes.</summary>
    private void CheckTrade(Parameters.BrokenVehicleConfiguration wreck)
    {
        // A wreck whose UpgradeToVehicleType isn't among the vehicles has no trade to check.
        if (!_configuration.VehicleInfos.TryGetValue(wreck.UpgradeToVehicleType, out var better)) return;
        var gain = FindGain(wreck.UpgradeHardCurrencyCost, GetRefund(better, 1), wreck.LevelOfAppearance);
        _finding.Want(gain is null, wreck, "UpgradeHardCurrencyCost", $"at level {gain} the {better.Type} is given back for more");
    }

    /// <summary>Tickets are sold for notes, and the event's shop has notes and lorries.</summary>
    private void CheckTickets()
    {
        var rules = _configuration.EventParameters;
        // The cast keeps the fraction: 10 tickets for 5 notes cost 0.5 each, where whole numbers
        // would give 0 and make every notes reward above zero look unfair.
        var price = (float)rules.EventTicketPurchasePrice / rules.EventTicketPurchaseAmount;
        // Leagues and their rules are paired by position, so both lists must have the same order;
        // MinimumLevel is the level from which a lorry's refund is tested.
        foreach (var (league, info) in rules.Events[0].Leagues.Zip(rules.EventLeagues))
            foreach (var offer in league.Shop)
            {
                var isFair = offer.Item.Reward switch
                {
                    NotesReward notes => notes.Value <= price * offer.TicketCost,
                    VehicleReward { Value.Type: { } type } => FindGain(price * offer.TicketCost, GetRefund(_configuration.VehicleInfos[type], 1), info.MinimumLevel) is null,
                    _ => true,
                };
                _finding.Want(
                    isFair, "event_shop.csv",
                    $"notes become more in league {league.ID}: they buy {offer.TicketCost} tickets, and these a {offer.Item.Reward.GetType().Name} that pays them back");
            }
    }

    private float GetRefund(Parameters.VehicleInfo type, int level) => _refund * type.GetCostCoinsCumulative(level);

    /// <returns>The first level at which the coins are worth more than the notes.</returns>
    private int? FindGain(float notes, float coins, int fromLevel)
    {
        // Equality counts as a gain: where a note stands for 400 coins, 10 notes are matched by
        // 4000 coins. The test for coins above 0 keeps a thing without a refund from failing when
        // it costs nothing. A fromLevel beyond the last player level yields null.
        for (var level = fromLevel; level <= _configuration.PlayerLevelInfos.Count; level++)
            if (coins > 0 && coins >= notes * _configuration.CoinOfferings[0].GetCostForOneLevel(level)) return level;
        return null;
    }
}
