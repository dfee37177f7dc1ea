/*
 * Decides whether requests about ships, seaport deals and ruins fit the server's state. Most
 * methods only check: they throw a RefusalException for what can't be, and return a bool for the
 * caller to go by. Timing is judged with World.Tolerance, because the player may see a wait or a
 * voyage end before the server does. The ship and seaport unlocks charge nothing here, but give
 * back the price of what the player has already. Both ways to open a ruin end in the private
 * CanOpen, and the deals themselves come from world.Trade.
 */
using Server.Worlds;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Places;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Protocol.Payloads.Places;

namespace Server.Rules.Places;

/// <summary>Ships, the seaport, and the ruin that it is made of.</summary>
internal static class HarbourRules
{
    /// <summary>The most entries in the log of one voyage.</summary>
    private const int MostLogEntries = 100;

    public static bool CheckNewShip(World world, ShipCreationParam data)
    {
        Requirements.RequireNew(world, data.ID);
        var type = FindShip(data.Type);
        if (data.Level != 1) throw new RefusalException("new ships are of the first level");
        // The player's level matters only for a ship that is neither premium nor unlocked. If its
        // first level asks for player level 12, a player at 10 has to have unlocked it before.
        if (!type.IsPremium && type.GetUnlockedLevel(world.Player) < 1) Requirements.RequireLevel(world, type.LevelInfos[0].UnlockPlayerLevel);
        return true;
    }

    /// <summary>
    /// Looks at the amount alone; the ID isn't looked up here.
    /// </summary>
    public static bool CheckRefuel(World world, IDAmountParam data)
    {
        Requirements.RequireGain(data.Amount);
        return true;
    }

    public static bool UnlockShip(World world, TypeAndLevelParam data)
    {
        var type = FindShip(data.Type);
        // Returns true in both cases, so a repeated unlock isn't refused: with level 3 unlocked, a
        // request for level 2 gives back the price of level 2.
        if (type.GetUnlockedLevel(world.Player) >= data.Level) world.GiveBack(type.LevelInfos.RequireLevel(data.Level).UnlockHardCurrencyCost);
        return true;
    }

    /// <summary>Some of them may be unlocked already.</summary>
    public static bool UnlockShips(World world, TypeAndLevelListParam data)
    {
        // Every name is resolved before any money moves, so one unknown ship refuses the whole
        // list.
        var unlocks = data.DataList.ConvertAll(unlock => (Type: FindShip(unlock.Type), unlock.Level));
        // Gives back the price of the whole list less the price of what is still locked. If the
        // list costs 100 and the locked part alone 70, 30 go back. If nothing was unlocked, both
        // prices are the same and it is 0. Working with the difference holds even where
        // GetUnlockPrice isn't a plain sum.
        world.GiveBack(GetPrice(unlocks) - GetPrice(unlocks.Where(unlock => unlock.Type.GetUnlockedLevel(world.Player) < unlock.Level)));
        return true;

        static int GetPrice(IEnumerable<(ShipInfo Type, int Level)> unlocks) =>
            ShipInfo.GetUnlockPrice(unlocks.Select(unlock => unlock.Type.LevelInfos.RequireLevel(unlock.Level)));
    }

    public static bool UnlockSeaport(World world, LevelParam data)
    {
        var level = Parameters.Current.SeaportInfo.LevelInfos.RequireLevel(data.Level);
        // The same rule as for ships, except that the level is looked up even when nothing is
        // given back.
        if (world.Player.UnlockedSeaportLevel >= data.Level) world.GiveBack(level.UnlockHardCurrencyCost);
        return true;
    }

    /// <summary>The wait for a deal may end here a little later than where the player sees it.</summary>
    public static bool CheckDeal(World world, TradeDealDataParam data)
    {
        var slot = world.Sandbox.Seaports.Require(data.SeaportID).TradeSlots.ElementAtOrDefault(data.SlotIndex);
        // Refuses only a slot that is cooling down with more wait left than the tolerance. With a
        // tolerance of 5 seconds, a wait of 4 passes and one of 6 doesn't. An index without a slot
        // doesn't match the pattern, so it isn't refused here.
        if (slot is { IsOnCooldown: true, DelayTimedEvent: { } wait } && wait.TimeToRunEvent() > World.Tolerance)
            throw new RefusalException("the deal isn't on offer yet");
        return true;
    }

    /// <summary>
    /// Answers false instead of throwing when the log is full: with 99 entries another is allowed,
    /// with 100 it isn't. A ship without a log passes.
    /// </summary>
    public static bool CheckLogEntry(World world, CaptainLogParam data) =>
        world.Sandbox.ShipDictionary.Require(data.ShipId).VoyageLog is not { Entries.Count: >= MostLogEntries };

    /// <summary>The new slots have no deals yet.</summary>
    public static void OfferDeals(World world, IDParam<int> data) => world.Trade.FillSlots();

    public static void OfferDeal(World world, IDIndexParam data) => world.Trade.Offer(data.ID, data.Index);

    /// <summary>The ship may be a little behind the one that the player sees.</summary>
    public static bool Arrive(World world, IDIndexParam data)
    {
        var ship = world.Sandbox.Seaports.Require(data.ID).TradeSlots[data.Index].Ship ?? throw new ArgumentException("no ship has this deal");
        // Without a voyage, or with one that is completed, there is nothing left to do, so asking
        // again does no harm.
        if (ship.Voyage is not { IsCompleted: false } voyage) return true;
        // A voyage that never started can't end, however short it is. One that is under way may
        // lack at most the tolerance.
        if (!voyage.IsStarted || voyage.GetRemainingTime(ship) > World.Tolerance) throw new RefusalException("the ship isn't back");

        // Written before the voyage is forced to its end, while RemainingKm still tells how far
        // the ship had to go.
        Journal.Write($"{world} brings a ship home that had {voyage.RemainingKm:F1} km to go");
        ship.ForceCompleteVoyage();
        return true;
    }

    public static bool CanOpen(World world, IDParam<int> data) => CanOpen(world, world.Sandbox.EntityContainers.Require(data.ID));

    public static bool CanBuildSeaport(World world, ContainerParam data)
    {
        var ruin = world.Sandbox.EntityContainers.Require(data.ID);
        Requirements.RequireNew(world, data.CreatedID);
        // The seaport has to be of level 1, of the ruin's target type, and at most 1 unit away
        // from where the ruin stands.
        if (data.Level != 1 || data.Type != ruin.TypeInfo.TargetType || (data.Position - ruin.Position).Length > 1)
            throw new RefusalException("the ruin doesn't become that");
        return CanOpen(world, ruin);
    }

    /// <summary>False when the ruin knows already what it needs; the client is told again, with what has been delivered.</summary>
    public static bool IsNotAsking(World world, MultiRequestParam data)
    {
        var ruin = world.Sandbox.EntityContainers.Require(data.ID);
        // Only the unlock is needed here. That all requirements are met is for CanOpen to demand,
        // once the deliveries are done.
        if (!ruin.IsUnlocked(world.Player)) throw new RefusalException("the ruin is closed");
        if (ruin.Requests.Count == 0) return true;
        world.TellRequests(ruin);
        return false;
    }

    private static ShipInfo FindShip(string name) =>
        Parameters.Current.ShipInfos.GetValueOrDefault(name) ?? throw new RefusalException("nobody builds such ships");

    /// <summary>
    /// Returns true or throws, never false.
    /// </summary>
    private static bool CanOpen(World world, EntityContainerData ruin)
    {
        if (!ruin.IsUnlocked(world.Player) || !ruin.AllRequirementsMet) throw new RefusalException("the ruin still needs something");
        return true;
    }
}
