/*
 * Handles what players do with vehicles, their garage and their routes. Vehicle types and prices
 * are looked up in the server's parameters, and requirements are checked before anything is paid
 * or changed. Remove and TradeIn work as a pair through world.GivenUp: the first notes what was
 * given up and when, the second charges notes if it comes directly afterwards. The methods that
 * give a bool answer true to accept, and refuse by throwing or through the world.
 */
using Server.Worlds;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Players;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Traffic;
using Simulation.Vehicles;

namespace Server.Rules.Traffic;

internal static class VehicleRules
{
    public static void Buy(World world, IDTypeVariantRouteParam data)
    {
        Requirements.RequireNew(world, data.ID);
        var type = FindType(data.Type);
        // Premium types need no player level, nor does a type whose first level is unlocked
        // already.
        if (!type.IsPremium && type.GetUnlockedLevel(world.Player) < 1) Requirements.RequireLevel(world, type.LevelInfos[0].UnlockPlayerLevel);

        world.Player.PayPrice(type.GetPrice());
        VehicleData.Create(world.Sandbox, data.ID, data.Type, data.Variant ?? "", 1, data.Route, markAsNew: false);
        world.Processor.TrackAddVehicle(data.Route);
        world.Processor.TrackBuyVehicle(data.Type);
    }

    public static void Sell(World world, IDParam<int> data)
    {
        var vehicle = world.Sandbox.VehicleDictionary.Require(data.ID);
        // The refund is read while the vehicle still exists.
        world.Player.Coins += vehicle.RefundValue;
        vehicle.Delete();
        world.Processor.TrackSellVehicle();
    }

    public static void Upgrade(World world, IDListUpgradeParam data)
    {
        var vehicles = data.IDs.ConvertAll(world.Sandbox.VehicleDictionary.Require);
        // Each type is checked once, however many of its vehicles are in the list.
        foreach (var type in vehicles.ConvertAll(vehicle => vehicle.TypeInfo).Distinct())
        {
            var level = type.LevelInfos.RequireLevel(data.Level);
            // With level 2 unlocked, an upgrade to 2 passes at once, while one to 3 depends on the
            // player's level.
            if (!type.IsPremium && type.GetUnlockedLevel(world.Player) < data.Level) Requirements.RequireLevel(world, level.UnlockPlayerLevel);
        }

        world.Player.PayPrice(GetUpgradePrice(world.Player, vehicles, data));
        world.Processor.VehicleUpgradeAll(data.IDs, data.Level, data.Type ?? "");
    }

    /// <summary>A vehicle that was repaired may be given up for a better one; the notes for that are taken with the new one.</summary>
    public static bool Remove(World world, IDParam<int> data)
    {
        // Keeps the queue's position with the type, so that TradeIn can tell whether it follows
        // directly.
        world.GivenUp = (world.Sandbox.PacketQueuePointerIn, world.Sandbox.VehicleDictionary.Require(data.ID).TypeInfo.Type);
        return true;
    }

    /// <summary>
    /// Takes no payment; notes for a better vehicle are charged in TradeIn.
    /// </summary>
    public static bool CheckNew(World world, IDTypeVariantLevelParam data)
    {
        Requirements.RequireNew(world, data.ID);
        FindType(data.Type).LevelInfos.RequireLevel(data.Level);
        return true;
    }

    public static void TradeIn(World world, IDTypeVariantLevelParam data)
    {
        // Given up at position 41, a vehicle counts at 42 and no later. Otherwise nothing is
        // charged here.
        if (world.GivenUp.Number != world.Sandbox.PacketQueuePointerIn - 1) return;
        // Both types must match, the one given up and the new one; a pair without a configuration
        // costs nothing.
        var trade = Parameters.Current.BrokenVehicleConfigurations
            .Find(wreck => wreck.RewardedVehicleType == world.GivenUp.Type && wreck.UpgradeToVehicleType == data.Type);
        if (trade is not null) world.Player.PayWithNotes(trade.UpgradeHardCurrencyCost);
    }

    /// <summary>False for a level that the garage has already.</summary>
    public static bool CheckGarage(World world, GarageUpgradeParam data)
    {
        if (data.ToLevel < world.Player.GarageLevelInfo.Level) throw new RefusalException("a garage never gets smaller");
        // With a garage at level 3, a wish for 4 is accepted here, and one for 3 goes to TurnDown
        // with the price that the client named.
        return data.ToLevel > world.Player.GarageLevelInfo.Level || world.TurnDown(data.Price);
    }

    public static void DeleteRoute(World world, RouteParam data) => RouteData.Get(world.Sandbox, data.Route)?.Delete();

    /// <summary>Each pair stands for one route, of which only the end and the cargo are told.</summary>
    public static void DeleteRoutes(World world, IDTypeListParam data)
    {
        foreach (var (destination, cargo) in data.DataList)
        {
            // one that nobody drives any more is in no list, so the player hasn't meant it
            var routes = world.Sandbox.Routes.FindAll(route => route.Destination.ID == destination && route.TransportableInfo.Type == cargo);
            (routes.Find(static route => route.Vehicles.Count > 0) ?? routes.FirstOrDefault())?.Delete();
        }
    }

    public static bool Unlock(World world, TypeAndLevelParam data)
    {
        var type = FindType(data.Type);
        // A level that the player has already is still accepted, but its cost is given back.
        if (type.GetUnlockedLevel(world.Player) >= data.Level) world.GiveBack(type.LevelInfos.RequireLevel(data.Level).UnlockHardCurrencyCost);
        return true;
    }

    /// <summary>Some of them may be unlocked already.</summary>
    public static bool UnlockSeveral(World world, TypeAndLevelListParam data)
    {
        var unlocks = data.DataList.ConvertAll(unlock => (Type: FindType(unlock.Type), unlock.Level));
        var price = GetPrice(unlocks);
        world.Player.PayWithNotes(price);
        // What is given back is the difference between two list prices: if all cost 50 and those
        // still locked 30, the player gets 20 back.
        world.GiveBack(price - GetPrice(unlocks.Where(unlock => unlock.Type.GetUnlockedLevel(world.Player) < unlock.Level)));
        return true;

        static int GetPrice(IEnumerable<(Parameters.VehicleInfo Type, int Level)> unlocks) =>
            Parameters.VehicleInfo.GetUnlockPrice(unlocks.Select(unlock => unlock.Type.LevelInfos.RequireLevel(unlock.Level)));
    }

    /// <summary>
    /// An unknown name becomes a refusal, so callers never have to deal with null.
    /// </summary>
    private static Parameters.VehicleInfo FindType(string name) =>
        Parameters.Current.VehicleInfos.GetValueOrDefault(name) ?? throw new RefusalException("nobody builds such vehicles");

    /// <summary>Premium types are paid with notes. Sometimes all are offered for notes, at a lower price.</summary>
    private static Price GetUpgradePrice(PlayerData player, List<VehicleData> vehicles, IDListUpgradeParam data)
    {
        var cost = vehicles.Sum(vehicle => vehicle.UpgradeCostToLevel(data.Level));
        if (vehicles.Exists(vehicle => vehicle.TypeInfo.IsPremium)) return Price.NewNotePrice(cost);
        // The client's price decides the currency here, but its amount is not used.
        if (data.Price.Currency != Currency.Notes) return Price.NewCoinPrice(cost);
        var notes = player.GetNotesEquivalent(vehicles.Sum(vehicle => vehicle.GetUpgradeUpCostCoinsFromTo(data.Level)));
        // Rounded down after the discount: 10 notes at a multiplier of 0.25 give 7.5, so 7 are
        // paid.
        return Price.NewNotePrice((int)MathF.Floor((1 - Parameters.Current.VehicleOffer.DiscountMultiplier) * notes));
    }
}
