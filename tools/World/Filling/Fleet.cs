/*
 * Fills the configuration with vehicles, ships, seaport levels, trade cities and container kinds.
 * A vehicle or ship gets one level for each growth row, always reckoned from the type's own row
 * and not from the level before, so factors do not multiply up. The goods must be filled first,
 * because a ship's cargo is looked up among them. The levels table must be complete too, as its
 * length caps the unlock levels.
 */
using Simulation.Configuration;
using World.Tables;

namespace World.Filling;

/// <summary>Lorries, buses, ships, and where ships go. A type's row gives its first level, the growth tables the others.</summary>
public static class Fleet
{
    public static void Fill(WorldTables tables, Parameters configuration)
    {
        // The number of rows is taken as the highest player level.
        var topLevel = tables["levels"].Count;
        foreach (var row in tables["vehicles"])
        {
            var vehicle = row.Fill(new Parameters.VehicleInfo { Type = row.Text("Type") });
            // TryAdd keeps the first of two equal types; the second is reported and does not
            // replace it.
            row.Want(configuration.VehicleInfos.TryAdd(vehicle.Type, vehicle), "Type", $"\"{vehicle.Type}\" stands there twice");
            // With sets from 1 and from 20, a vehicle that opens at 15 takes the first and one
            // that opens at 20 the second. The list passed along is the one being filled, so Grow
            // can see the levels made so far.
            foreach (var growth in GrowthOf(row, tables["vehicle_growth"])) vehicle.LevelInfos.Add(Grow(row, growth, vehicle.LevelInfos, topLevel));
        }
        foreach (var row in tables["ships"])
        {
            var ship = row.Fill(new ShipInfo());
            row.Want(configuration.ShipInfos.TryAdd(ship.Type, ship), "Type", $"\"{ship.Type}\" stands there twice");
            ship.CargoResources = CargoOf(row, configuration);
            // All ships share one set of growth rows, whatever level they open at.
            foreach (var growth in tables["ship_growth"]) ship.LevelInfos.Add(GrowShip(row, growth, ship.LevelInfos, topLevel));
        }
        FillHarbour(tables, configuration);
    }

    /// <summary>The table has a set of levels for the first lorries and one for later ones: the last that begins by the type's own level counts.</summary>
    private static IEnumerable<Row> GrowthOf(Row vehicle, IEnumerable<Row> growth) =>
        growth.GroupBy(level => level.Int("From")).Last(levels => levels.Key <= vehicle.Int("UnlockPlayerLevel"));

    /// <summary>
    /// Makes the next level from a fresh copy of the row's values; the levels before serve only to
    /// count and to keep the cargo rising.
    /// </summary>
    private static Parameters.VehicleLevelInfo Grow(Row row, Row growth, List<Parameters.VehicleLevelInfo> before, int topLevel)
    {
        // The new level is not in the list yet, hence the plus one.
        growth.IsLevel(before.Count + 1);
        var level = row.Fill(new Parameters.VehicleLevelInfo());
        // Capped so that no level asks for more than a player can reach: with 40 levels, 38 plus 5
        // gives 40.
        level.UnlockPlayerLevel = Math.Min(topLevel, level.UnlockPlayerLevel + growth.Int("UnlockAfter"));
        level.CostCoins = Rounding.Nice(level.CostCoins * growth.Get<decimal>("CostFactor"));
        level.CostNotes = Rounding.Whole(level.CostNotes * growth.Get<decimal>("CostFactor"));
        // A level that carries no more than the one before would be bought in vain.
        level.MaxCargoCount = Math.Max(Rounding.Whole(level.MaxCargoCount * growth.Get<decimal>("CargoFactor")),
            before.Count > 0 ? before[^1].MaxCargoCount + 1 : 1);
        level.Speed += growth.Int("SpeedAdd");
        level.MaxFuel = Rounding.Whole(level.MaxFuel * growth.Get<decimal>("FuelFactor"));
        level.LoadUnload = Rounding.Scaled(level.LoadUnload, growth.Get<decimal>("LoadFactor"));
        // Must come after the unlock level is set, as the first level's price is multiplied by it:
        // with UnlockNotes 3 and player level 10 it costs 30, while later levels cost 3.
        level.UnlockHardCurrencyCost = GetUnlockNotes(growth, before.Count == 0, level.UnlockPlayerLevel);
        return level;
    }

    /// <summary>
    /// Works like Grow, but without its minimum for cargo, so the capacity factors alone decide
    /// whether a level carries more.
    /// </summary>
    private static ShipLevelInfo GrowShip(Row row, Row growth, List<ShipLevelInfo> before, int topLevel)
    {
        growth.IsLevel(before.Count + 1);
        var level = row.Fill(new ShipLevelInfo());
        level.UnlockPlayerLevel = Math.Min(topLevel, level.UnlockPlayerLevel + growth.Int("UnlockAfter"));
        var price = row.Get<Simulation.Players.Price>("Price");
        // Only the amount is scaled; whatever else the price holds stays as in the row. The tokens
        // below are treated the same way.
        level.CurrencyPrice = price with { Amount = Rounding.Whole(price.Amount * growth.Get<decimal>("PriceFactor")) };
        var tokens = row.Get<Simulation.Players.PlayerToken>("Tokens");
        level.TokenPrice = tokens with { Amount = Rounding.Whole(tokens.Amount * growth.Get<decimal>("TokensFactor")) };
        level.CargoCapacity = Rounding.Whole(level.CargoCapacity * growth.Get<decimal>("CapacityFactor"));
        level.PassengerCapacity = Rounding.Whole(level.PassengerCapacity * growth.Get<decimal>("CapacityFactor"));
        level.FuelCapacity = Rounding.Whole(level.FuelCapacity * growth.Get<decimal>("FuelFactor"));
        level.KnotsPerHour += growth.Number("KnotsAdd");
        level.LoadUnload = Rounding.Scaled(level.LoadUnload, growth.Get<decimal>("LoadFactor"));
        level.UnlockHardCurrencyCost = GetUnlockNotes(growth, before.Count == 0, level.UnlockPlayerLevel);
        return level;
    }

    /// <summary>A type that is had early costs the more, the later it would have come.</summary>
    private static int GetUnlockNotes(Row growth, bool isFirstLevel, int playerLevel) => growth.Int("UnlockNotes") * (isFirstLevel ? playerLevel : 1);

    /// <summary>Ships know no categories, so each one is replaced by its goods.</summary>
    private static List<string> CargoOf(Row row, Parameters configuration)
    {
        var cargo = new List<string>();
        foreach (var word in row.List("Cargo"))
        {
            // A word may be a good's type or a category; a category brings in every good that
            // belongs to it.
            var goods = configuration.TransportableInfos.Values.Where(good => good.Type == word || good.Category == word).Select(good => good.Type).ToList();
            row.Want(goods.Count > 0, "Cargo", $"\"{word}\" is neither a good nor a category of goods");
            // Except leaves out what is already there, so a good that is named by itself and again
            // through its category is listed once, at its first place.
            cargo.AddRange(goods.Except(cargo));
        }
        return cargo;
    }

    /// <summary>
    /// Seaport levels have no growth table: each row gives a whole level with its prices.
    /// </summary>
    private static void FillHarbour(WorldTables tables, Parameters configuration)
    {
        foreach (var row in tables["seaport_levels"])
        {
            var level = row.Fill(new SeaportLevelInfo());
            level.CurrencyPrice = row.Get<Simulation.Players.Price>("Price");
            level.TokenPrice = row.Get<Simulation.Players.PlayerToken>("Tokens");
            configuration.SeaportInfo.LevelInfos.Add(level);
            // Comes after the row's level is added, so the count is already this row's level and
            // needs no plus one.
            row.IsLevel(configuration.SeaportInfo.LevelInfos.Count);
        }
        foreach (var row in tables["trade_cities"]) configuration.TradeCities.Add(row.Fill(new TradeCity()));
        foreach (var row in tables["containers"]) configuration.EntityContainerInfos.Add(row.Fill(new EntityContainerInfo()));
    }
}
