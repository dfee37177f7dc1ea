/*
 * Plays a table of client deeds, one test case per row, against a client and a server joined in a
 * Duet. After each it checks that the packet went out, the save changed, the expected answers came
 * back and both worlds agree. The duet lives on from case to case, so later rows build on what
 * earlier ones left, and their order is part of the script. A failing row ends the duet, and the
 * next row starts with a new one. A second test holds the script against EventTable, so that no
 * packet type goes without a rule, nor without a row or a stated reason.
 */
using Server.Rules;
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Places;
using Simulation.Rewards;
using Simulation.Shopping;
using Simulation.Tests.Events;
using Simulation.Vehicles;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Tests.Rules;

/// <summary>Plays everything that a client can do, one after the other, and compares its world with the server's each time.</summary>
public sealed partial class ScriptTests
{
    /// <summary>
    /// These IDs must exist in the world that is played. Orchard and Merribrook are the two ends of
    /// the route that AppleRoute builds, and Ruin is the entity container that is paid for and
    /// opened. Without them the lookups yield null or throw, and the rows that use them fail before
    /// anything is sent.
    /// </summary>
    private const int Orchard = 105;
    private const int Merribrook = 1005;
    private const int Ruin = 701;

    /// <summary>
    /// A row may need what stands above it: BusStops[0] is there to be upgraded, moved and removed
    /// because the creation row has run. Insert new rows where their needs are met, and mind what
    /// they leave behind. Parameters and the world are read inside the lambdas, so the rows written
    /// out here touch them when they are played, not when the list is built. Where a type appears
    /// twice, the later row often repeats a purchase to see the price come back.
    /// </summary>
    private static readonly Row[] Script =
    [
        new(Types.PlayerSessionStart, world => SessionManager.SessionStart(world.Player!, "2030-03-17"), world => world.SendEvent.PlayerSessionStart("2030-03-17")),
        new(Types.GamePlayStart, world => world.SendEvent.GamePlayStart()),
        new(Types.PlayerNamingDialogSeen, world => world.SendEvent.PlayerNamingDialogSeen()),
        new(Types.PlayerCompanyNameTest, world => world.SendEvent.PlayerTestCompanyName("Apples & Sons")),
        new(Types.PlayerCompanyInfoApply, world => world.SendEvent.PlayerAcceptNewCompanyInfo("Apples & Sons", CompanyLogoData.Default)),
        new(Types.PlayerCompanyInfoApply, world => world.SendEvent.PlayerAcceptNewCompanyInfo("Pears & Daughters", CompanyLogoData.Default)),
        new(Types.TutorialModuleCheckpointTrigger, world => world.SendEvent.TutorialTriggerCheckpoint("Roads", 4, 9)),
        new(Types.TutorialModuleSetDone, world => world.SendEvent.TutorialModuleSetDone("Roads")),
        new(Types.TutorialModuleReset, world => world.SendEvent.TutorialModuleReset("Roads")),
        new(Types.SetFasterSimulationState, world => world.SendEvent.SetFasterSimulationState(true)),
        new(Types.SandboxSimulationState, world => world.SendEvent.SandboxSimulationState(false)),
        new(Types.SandboxSimulationState, world => world.SendEvent.SandboxSimulationState(true)),
        new(Types.SandboxRequestGenerationState, world => world.SendEvent.SandboxRequestGenerationState(false)),

        new(Types.RoadCreation, world => PayCoins(world, Belongings.BuildRoad(world).PurchaseCoinCost)),
        new(Types.RoadUpgrade, world => UpgradeRoads(world, 3, 406, 408)),
        new(Types.RoadUnlock, world => Unlock(world, Parameters.Current.RoadLevelInfos[5].UnlockHardCurrencyCost, () => world.SendEvent.RoadUnlock(6))),
        new(Types.RoadSpeedBoosterPurchaseShort, world => world.SendEvent.TryRoadSpeedBoosterPurchaseShort(world.Roads[0])),
        new(Types.RoadSpeedBoosterPurchaseMedium, world => world.SendEvent.TryRoadSpeedBoosterPurchaseMedium(world.Roads[0])),
        new(Types.RoadSpeedBoosterPurchaseLong, world => world.SendEvent.TryRoadSpeedBoosterPurchaseLong(world.Roads[1])),
        new(Types.RoadRemoval, world => world.SendEvent.RoadRemovalIntent(world.Roads[^1]), answers: ""),

        new(Types.VehiclePurchase, world => world.SendEvent.VehiclePurchase(Parameters.Current.VehicleInfos["Dora"], "", AppleRoute(world), () => { })),
        new(Types.VehicleRouteChange, world => world.SendEvent.VehicleRouteChange(world.VehicleList[0], AppleRoute(world))),
        new(Types.VehicleRefuel, world => Refuel(world, world.VehicleList[0])),
        new(Types.VehicleRefuelAll, world => Refuel(world, [.. world.VehicleList])),
        new(Types.VehicleUpgrade, world => UpgradeVehicles(world, 3, world.VehicleList[0])),
        new(Types.VehicleUpgrade, world => UpgradeForNotes(world, 2, world.VehicleList[2])),
        new(Types.VehicleUnlock, world => Unlock(world, Parameters.Current.VehicleInfos["Dora"].LevelInfos[4].UnlockHardCurrencyCost,
            () => world.SendEvent.VehicleUnlock("Dora", 5))),
        new(Types.VehicleUnlockMulti, world =>
        {
            // Types whose first level asks for more than player level 30 are still locked for this
            // company, so buying them is a real purchase. The filter and its order matter to the
            // next VehicleUnlockMulti row, which takes the same three and one more.
            var types = Parameters.Current.VehicleInfos.Values.Where(type => type.LevelInfos[0].UnlockPlayerLevel > 30).Take(3).ToList();
            // Level infos are counted from 0 and levels from 1: LevelInfos[0] gives the price, and
            // the order asks for level 1 of each type.
            Unlock(world, Parameters.VehicleInfo.GetUnlockPrice(types.Select(type => type.LevelInfos[0])),
                () => world.SendEvent.VehicleUnlockMulti(types.ConvertAll(type => (type.Type, 1))));
        }),
        // Whoever pays twice gets the second price back.
        new(Types.VehicleUnlock, world => Unlock(world, Parameters.Current.VehicleInfos["Dora"].LevelInfos[4].UnlockHardCurrencyCost,
            () => world.SendEvent.VehicleUnlock("Dora", 5)), answers: "AddNotes VehicleUnlock"),
        new(Types.VehicleUnlockMulti, world =>
        {
            // The first three are those that the earlier row has unlocked, and the fourth is new.
            // The order therefore still has something to do, while AddNotes brings back what was
            // paid too much; with Take(3) nothing new would be left to unlock.
            var types = Parameters.Current.VehicleInfos.Values.Where(type => type.LevelInfos[0].UnlockPlayerLevel > 30).Take(4).ToList();
            Unlock(world, Parameters.VehicleInfo.GetUnlockPrice(types.Select(type => type.LevelInfos[0])),
                () => world.SendEvent.VehicleUnlockMulti(types.ConvertAll(type => (type.Type, 1))));
        }, answers: "AddNotes VehicleUnlockMulti"),
        new(Types.SetLastUnlockedVehicleType, world => world.SendEvent.SetLastUnlockedVehicleType("Dora")),
        new(Types.SetLastUsedVehicleType, world => world.SendEvent.SetLastUsedVehicleType("Dora")),
        new(Types.VehicleMarkNewClear, world => world.SendEvent.VehicleMarkNewClear()),
        new(Types.GarageLevelUpgrade, world =>
        {
            // The garage goes up to level 3 in one order, so the costs of two steps are added:
            // index 1 holds level 2, and index 2 holds level 3. The sum is both paid and told. The
            // row after it asks for level 3 again with 9 notes, finds it reached, and expects just
            // the refund.
            var notes = Parameters.Current.GarageLevelInfos[1].NoteCost + Parameters.Current.GarageLevelInfos[2].NoteCost;
            Unlock(world, notes, () => world.SendEvent.GarageLevelUpgrade(3, notes));
        }),
        new(Types.GarageLevelUpgrade, world => Unlock(world, 9, () => world.SendEvent.GarageLevelUpgrade(3, 9)), answers: "AddNotes"),
        new(Types.VehicleRouteDelete, world => world.SendEvent.VehicleRouteDelete(AppleRoute(world))),
        new(Types.VehicleRouteChange, world => world.SendEvent.VehicleRouteChange(world.VehicleList[0], AppleRoute(world))),
        new(Types.VehicleRouteDeleteMulti, world => world.SendEvent.VehicleRouteDeleteMulti([AppleRoute(world)])),
        new(Types.VehicleSell, world => world.SendEvent.VehicleSell(world.VehicleList[0])),
        new(Types.StartRepairingBrokenVehicle, world => world.SendEvent.StartRepairingBrokenVehicle(world.BrokenVehicles[0])),
        new(Types.InstantCompleteBrokenVehicleRepair, world => world.BrokenVehicles[0].InstantCompleteRepairWithNotes(world.BrokenVehicles[0].Configuration!.RepairInstantCompletionNotesCost)),
        // The repaired vehicle comes first, then the wreck goes.
        new(Types.RemoveBrokenVehicle, world => world.BrokenVehicles[0].Claim()),
        new(Types.VehicleCreate, TradeInRepairedVehicle),

        new(Types.BusStopCreation, world => PayCoins(world, world.SendEvent.BusStopCreation(Belongings.At(world, 0.3f)).LevelInfo.Cost)),
        new(Types.BusStopUpgrade, world =>
        {
            // The cost is read before TryLevelUp, because NextLevel counts from the level that the
            // stop has at that moment; read afterwards, it would belong to the level beyond. The
            // client's own stop is raised first, and then the event tells of it.
            PayCoins(world, world.BusStops[0].LevelInfo.NextLevel!.Cost);
            world.BusStops[0].TryLevelUp();
            world.SendEvent.BusStopUpgrade(world.BusStops[0]);
        }),
        new(Types.FacilityRelocation, world => Move(world, world.BusStops[0], GoalSystem.HardCoded.Buildables.BusStop)),
        new(Types.BusStopRemove, world => world.SendEvent.BusStopRemove(world.BusStops[0])),
        new(Types.GasStationCreation, world => PayCoins(world, world.SendEvent.GasStationCreation(Belongings.At(world, 0.6f)).LevelInfo.Cost)),
        new(Types.GasStationUpgrade, world =>
        {
            // The same order as for the bus stop: price, level, event. The station must outlast
            // this row, since the next one refuels from it before it is removed.
            PayCoins(world, world.GasStations[0].LevelInfo.NextLevel!.Cost);
            world.GasStations[0].TryLevelUp();
            world.SendEvent.GasStationUpgrade(world.GasStations[0]);
        }),
        new(Types.GasStationRefuel, world =>
        {
            // The fuel leaves the player's stock by hand, and the event names the same amount. If
            // the two numbers differed, the worlds would drift apart and FindDifferences would
            // report it.
            world.Player!.PayWithFuel(2);
            world.SendEvent.GasStationRefuel(world.GasStations[0].ID, 2);
        }),
        new(Types.GasStationRemove, world => world.SendEvent.GasStationRemove(world.GasStations[0])),
        new(Types.WarehouseCreation, world => PayCoins(world, world.SendEvent.WarehouseCreation(new() { Category = Parameters.WarehouseCategory.Retail, Position = new(700, 0, 700) }).LevelInfo.Cost)),
        new(Types.WarehouseUpgrade, world =>
        {
            // This warehouse is the Retail one from the creation row. It is cleared and removed by
            // the rows that follow, so an upgrade placed after them would find no Warehouses[0].
            PayCoins(world, world.Warehouses[0].LevelInfo.NextLevel!.Cost);
            world.Warehouses[0].TryLevelUp();
            world.SendEvent.WarehouseUpgrade(world.Warehouses[0]);
        }),
        new(Types.WarehouseClear, world => world.SendEvent.WarehouseClear(world.Warehouses[0], world.Warehouses[0].Exports[0])),
        new(Types.WarehouseRemove, world => world.SendEvent.WarehouseRemove(world.Warehouses[0])),
        new(Types.BusStopUnlockCount, world => Unlock(world, Parameters.Current.BusStopUnlockLimitLevelInfos[^1].UnlockHardCurrencyCost,
            () => world.SendEvent.BusStopUnlockCount(Parameters.Current.BusStopUnlockLimitLevelInfos.Count, 0))),
        new(Types.BusStopUnlockLevel, world => Unlock(world, Parameters.Current.BusStopLevelInfos[^1].UnlockHardCurrencyCost,
            () => world.SendEvent.BusStopUnlockLevel(Parameters.Current.BusStopLevelInfos.Count, 0))),
        new(Types.GasStationUnlockCount, world => Unlock(world, Parameters.Current.GasStationUnlockLimitLevelInfos[^1].UnlockHardCurrencyCost,
            () => world.SendEvent.GasStationUnlockCount(Parameters.Current.GasStationUnlockLimitLevelInfos.Count, 0))),
        new(Types.GasStationUnlockLevel, world => Unlock(world, Parameters.Current.GasStationLevelInfos[^1].UnlockHardCurrencyCost,
            () => world.SendEvent.GasStationUnlockLevel(Parameters.Current.GasStationLevelInfos.Count, 0))),
        new(Types.WarehouseUnlockCount, world =>
        {
            // The last entry's price goes with limits.Count as the number asked for, because entry
            // n - 1 describes step n: with five entries, limits[4] is the price of step 5.
            var limits = Parameters.Current.WarehouseInfos[Parameters.WarehouseCategory.Retail].UnlockLimitLevelInfos;
            Unlock(world, limits[^1].BuildingLimitLevelInfo.UnlockHardCurrencyCost,
                () => world.SendEvent.WarehouseUnlockCount(limits.Count, 0, "card", Parameters.WarehouseCategory.Retail));
        }),
        new(Types.WarehouseUnlockLevel, world =>
        {
            // Levels belong to a category, so the price and the order must both name Industrial.
            // The count row above uses Retail, which has a list of its own.
            var levels = Parameters.Current.WarehouseInfos[Parameters.WarehouseCategory.Industrial].LevelInfos;
            Unlock(world, levels[^1].UnlockHardCurrencyCost, () => world.SendEvent.WarehouseUnlockLevel(levels.Count, 0, Parameters.WarehouseCategory.Industrial));
        }),
        new(Types.BusStopUnlockLevel, world => Unlock(world, Parameters.Current.BusStopLevelInfos[^1].UnlockHardCurrencyCost,
            () => world.SendEvent.BusStopUnlockLevel(Parameters.Current.BusStopLevelInfos.Count, 0)), answers: "AddNotes BusStopUnlockLevel"),
        new(Types.BusStopCheck, world => world.SendEvent.BusStopCheck(new() { CurrentLimit = 4, ObjectCount = 1 })),
        new(Types.GasStationCheck, world => world.SendEvent.GasStationCheck(new() { CurrentLimit = 4, ObjectCount = 1 })),
        new(Types.WarehouseChecked, world => world.SendEvent.WarehouseCheck(new() { CurrentLimit = 4, WarehouseID = "Retail" })),

        new(Types.FacilityCreation, BuildFactory),
        new(Types.FacilityBuildCompleted, world =>
        {
            // The factory that BuildFactory has just placed is the last in the list. This row and
            // the upgrade rows below find it by that position, so no row between them may add
            // another facility.
            var factory = world.FacilityList[^1];
            // The price is taken while the building timer still runs, and the same number is paid
            // and told. Once the work is over there is nothing left to shorten, which is the case
            // that the next row plays.
            var notes = factory.GetUpgradeTimerInstantCompletePrice();
            Unlock(world, notes, () => world.SendEvent.FacilityBuildCompleted(factory, notes));
        }),
        new(Types.FacilityBuildCompleted, world => PayForWorkThatIsOver(world, Types.FacilityBuildCompleted), answers: "AddNotes"),
        new(Types.FacilityUpgradeInvestment, world =>
        {
            // The whole RequiredCost is invested at once, so that the upgrade is fully paid and
            // the next row finds a timer that can be bought off.
            var factory = world.FacilityList[^1];
            var coins = factory.UpgradeStatus.RequiredCost;
            PayCoins(world, coins);
            world.SendEvent.FacilityUpgradeInvestment(factory, coins);
        }),
        new(Types.FacilityUpgradeComplete, world =>
        {
            // Here the coins have been invested already, so the price covers the remaining time
            // alone, hence GetUpgradeTimerInstantCompletePrice.
            var factory = world.FacilityList[^1];
            var notes = factory.GetUpgradeTimerInstantCompletePrice();
            Unlock(world, notes, () => world.SendEvent.FacilityUpgradeComplete(factory, notes));
        }),
        new(Types.FacilityUpgradeComplete, world =>
        {
            // No investment comes before this second upgrade, so GetUpgradeInstantCompletePrice is
            // asked instead of the timer's price: the notes must stand for the whole upgrade. It
            // also leaves the factory with no work under way, which the refund row after it needs.
            var factory = world.FacilityList[^1];
            var notes = factory.GetUpgradeInstantCompletePrice();
            Unlock(world, notes, () => world.SendEvent.FacilityUpgradeComplete(factory, notes));
        }),
        new(Types.FacilityUpgradeComplete, world => PayForWorkThatIsOver(world, Types.FacilityUpgradeComplete), answers: "AddNotes"),
        new(Types.FacilityRelocation, world => Move(world, world.FacilityList[^1], GoalSystem.HardCoded.Buildables.Facility)),
        new(Types.FacilitySupplyBoosterPurchaseShort, world => BoostSupply(world, world.SendEvent.TryFacilitySupplyBoosterPurchaseShort)),
        new(Types.FacilitySupplyBoosterPurchaseMedium, world => BoostSupply(world, world.SendEvent.TryFacilitySupplyBoosterPurchaseMedium)),
        new(Types.FacilitySupplyBoosterPurchaseLong, world => BoostSupply(world, world.SendEvent.TryFacilitySupplyBoosterPurchaseLong)),

        new(Types.PlaceableBuildingBuy, world => Unlock(world, Parameters.Current.PlaceableBuildingInfos["Bench"].Cost, () => world.SendEvent.PlaceableBuildingBuy("Bench"))),
        new(Types.PlaceableBuildingCreation, world => world.SendEvent.PlaceableBuildingCreate("Duckpond", new(700, 0, 700), Quaternion.Euler(0, -90, 0))),
        new(Types.PlaceableBuildingRelocation, world => world.SendEvent.PlaceableBuildingRelocation(world.PlaceableBuildingList[0], new(710, 0, 690), Quaternion.Identity)),
        new(Types.StashBuilding, world => world.SendEvent.StashBuilding(world.PlaceableBuildingList[0])),
        new(Types.CheckNewPlaceableBuilding, world => world.SendEvent.CheckPlaceableBuilding("Bench")),

        new(Types.CityRequestCreation, world => world.SendEvent.CityRequestCreation(City(world), Cargo("Apples"), RequestLength.Small, 12)),
        new(Types.FacilityRequestInstantComplete, world =>
        {
            // The city and its request are held in variables, and the price is worked out before
            // the purchase, while the request is still open. The city then buys the completion
            // itself, and the last line pays and orders the same thing a second time. The expected
            // AddNotes is that second price on its way back.
            var (city, request) = (City(world), City(world).Requests[0]);
            var notes = request.GetInstantCompletePrice(city.InstantCostMultiplier);
            city.TryPurchaseRequestInstantComplete(request);
            Unlock(world, notes, () => world.SendEvent.FacilityRequestInstantComplete(new() { ID = city.ID, Transportable = request.TransportableInfo.Type }));
        }, answers: "AddNotes"),
        new(Types.FacilityRequestCollection, world => world.SendEvent.FacilityRequestCollection(City(world).Requests[0])),
        new(Types.CityRequestRefreshAll, world =>
        {
            // One number serves as the payment and as NotesPrice, so that the server can charge
            // what the client has taken off.
            var notes = Parameters.Current.RequestCrateHCCost;
            Unlock(world, notes, () => world.SendEvent.CityRequestRefreshAll(new() { ID = Merribrook, NotesPrice = notes }));
        }, answers: "CityRequestCreation CityRequestRefreshAll"),
        new(Types.RerollRequest, world => world.SendEvent.RerollRequest(new() { ID = Merribrook, Length = RequestLength.Small, AdAsPrice = true }), answers: "CityRequestCreation RerollRequest"),
        // Nobody may have as many as he likes without a booster.
        new(Types.ReplenishRequest, world => world.SendEvent.ReplenishRequest(new() { ID = Merribrook, Length = RequestLength.Small }), answers: ""),
        new(Types.CollectAllRequests, world =>
        {
            // CollectAllRequests needs a finished request to collect, so the first one is
            // completed here, in the same row. What this purchase sends goes out along with the
            // collection, and the check for the row's type looks for it among all the new packets.
            City(world).TryPurchaseRequestInstantComplete(City(world).Requests[0]);
            world.SendEvent.CollectAllRequests([City(world)]);
        }),

        new(Types.AddCoins, world => new CoinsReward { Value = 11 }.GiveRewardAsItem(world)),
        new(Types.AddNotes, world => new NotesReward { Value = 12 }.GiveRewardAsItem(world)),
        new(Types.AddFuel, world => new FuelReward { Value = 13 }.GiveRewardAsItem(world)),
        new(Types.AddExperience, world => new PlayerXpReward { Value = 14 }.GiveRewardAsItem(world)),
        new(Types.AddEventTickets, world => new EventTicketsReward { Value = 15 }.GiveRewardAsItem(world)),
        new(Types.AddTokens, world =>
        {
            // The tokens are added to the client's world and then told in a separate step, so the
            // amount and the kind have to be the same in both lines. ProcessTokens in the next row
            // takes 3 away, which needs these 2 and at least one more in stock.
            world.Player!.AddToken(new(2, PlayerToken.TokenType.Voyage), isPurchase: false);
            world.SendEvent.AddTokens(new(2, PlayerToken.TokenType.Voyage));
        }),
        new(Types.ProcessTokens, world => world.SendEvent.ProcessTokens(new(-3, PlayerToken.TokenType.Voyage))),
        new(Types.CoinPurchase, world => world.SendEvent.CoinPurchase(Parameters.Current.CoinOfferings[0], CardType.SC, "test", null)),
        new(Types.FuelPurchase, world => world.SendEvent.FuelPurchase(Parameters.Current.FuelOfferings[0], CardType.Fuel, "test", null)),
        new(Types.PlayerConvertNotesToCoins, world => world.SendEvent.PlayerConvertNotesToCoins(1000)),
        new(Types.PlayerNotesCollected, world => world.SendEvent.PlayerNotesCollected(0)),
        new(Types.PlayerFuelCollected, world => world.SendEvent.PlayerFuelCollected()),
        new(Types.PlayerLevelUpCompleted, world =>
        {
            // A little short: the server's last delivery may be late.
            new PlayerXpReward { Value = world.Player!.LevelInfo.Experience - world.Player.Experience - 100 }.GiveRewardAsItem(world);
            // With 1000 experience needed and 300 held, the reward above is 600, which makes 900.
            // LevelUp is thus called 100 short of what the level asks for, without waiting for the
            // rest.
            world.Player.LevelUp();
            // Levelling up while short can push Experience below zero, so it is brought back to 0
            // before the event is sent and the worlds are compared.
            world.Player.Experience = Math.Max(0, world.Player.Experience);
            // Areas may open at the new level, so they are checked after LevelUp and before the
            // event; otherwise the client could lag behind the server in what is unlocked.
            foreach (var area in world.Areas) area.CheckUnlock();
            // The level is written out, so the company has to arrive at exactly 31 here. A sample
            // company that starts at another level, or a row that levels up earlier, calls for
            // another number.
            world.SendEvent.PlayerLevelUpCompleted(31);
        }),
        new(Types.PlayerChangeLanguage, world => world.SendEvent.PlayerChangeLanguage("de", "German")),
        new(Types.NotificationSetting, world => world.SendEvent.NotificationSetting(false)),
        new(Types.PlayerAdConsentUseTargeted, world => world.SendEvent.PlayerAdConsentUseTargeted(true)),
        new(Types.AppReviewPrompted, world => world.SendEvent.AppReviewPrompted()),
        new(Types.AppReviewRateSelected, world => world.SendEvent.AppReviewRateSelected()),

        new(Types.ShipPurchase, world => world.SendEvent.TryShipPurchase(Parameters.Current.ShipInfos["Maru"], () => { })),
        new(Types.ShipUpgrade, world => world.SendEvent.TryShipUpgrade(world.ShipList[0], () => { })),
        new(Types.ShipRefuel, world => world.SendEvent.ShipRefuel(world.ShipList[0], 2)),
        new(Types.ShipUnlock, world => world.SendEvent.TryShipUnlock(new() { Type = "Gannet", Level = 3 })),
        new(Types.ShipUnlockMulti, world =>
        {
            // Maru is bought up to level 3 (index 2) and Gannet to level 4 (index 3), one beyond
            // the level 3 that the row above has unlocked. The multi-unlock discount applies to
            // the sum, not to each ship, and the cast drops the fraction: a discount of 0.25 on 50
            // notes gives 37.5, and 37 are paid.
            var ships = Parameters.Current.ShipInfos;
            var notes = ships["Maru"].LevelInfos[2].UnlockHardCurrencyCost + ships["Gannet"].LevelInfos[3].UnlockHardCurrencyCost;
            Unlock(world, (int)((1 - Parameters.Current.ShipMultiUnlockDiscount) * notes), () => world.SendEvent.ShipUnlockMulti([("Maru", 3), ("Gannet", 4)]));
        }),
        new(Types.ShipUnlock, world => world.SendEvent.TryShipUnlock(new() { Type = "Gannet", Level = 3 }), answers: "AddNotes ShipUnlock"),
        new(Types.ShipUnlockMulti, world =>
        {
            // Maru's level 3 was unlocked by the earlier multi-unlock and level 4 is new, so the
            // full price for both is partly too much. That is why AddNotes is expected ahead of
            // the unlock itself.
            var levels = Parameters.Current.ShipInfos["Maru"].LevelInfos;
            Unlock(world, ShipInfo.GetUnlockPrice([levels[2], levels[3]]), () => world.SendEvent.ShipUnlockMulti([("Maru", 3), ("Maru", 4)]));
        }, answers: "AddNotes ShipUnlockMulti"),
        new(Types.SetLastUnlockedShipType, world => world.SendEvent.SetLastUnlockedShipType("Gannet")),
        new(Types.TradeDealRequestGenerate, world => world.Seaports[0].RequestNewTradeDeals(isPurchase: false, isReward: true)),
        new(Types.TradeDealAccept, AcceptDeal),
        new(Types.CreateCaptainLog, world => world.SendEvent.CreateCaptainLog(world.ShipList[0].ID, SampleCompany.Now, "Whales!")),
        new(Types.VoyageAbort, world => world.ShipList[0].AbortVoyage(), answers: "TradeDealRequestGenerate"),
        new(Types.TradeDealRegenerate, world =>
        {
            // The cost is paid by hand, since RegenerateTradeDeal is given nothing but the slot.
            // FindIndex returns -1 when no slot is on cooldown, so this row depends on the
            // accepted and aborted voyage before it having left one.
            world.Player!.PayWithNotes(Parameters.Current.SeaportConfig.RequestNewTradeDealCost);
            world.Seaports[0].RegenerateTradeDeal(world.Seaports[0].TradeSlots.FindIndex(slot => slot.IsOnCooldown));
        }),
        new(Types.TradeDealAccept, AcceptDeal),
        new(Types.ShipRefuel, world => world.SendEvent.ShipRefuel(world.ShipList[0], world.ShipList[0].LevelInfo.FuelCapacity)),
        new(Types.FacilityRequestInstantComplete, world => world.ShipList[0].TryPurchaseRequestInstantComplete(world.ShipList[0].Requests[0])),
        new(Types.VoyageClaimRewards, world => world.ShipList[0].ClaimVoyage(), answers: "TradeDealRequestGenerate") { Condition = world => world.ShipList[0].Voyage is { IsCompleted: true } },
        new(Types.SeaportUnlock, world => world.SendEvent.TrySeaportUnlock(new() { Level = 3 })),
        new(Types.SeaportUnlock, world => world.SendEvent.TrySeaportUnlock(new() { Level = 3 }), answers: "AddNotes SeaportUnlock"),
        new(Types.SeaportUpgrade, world => world.SendEvent.TrySeaportUpgrade(world.Seaports[0]), answers: null),

        new(Types.EntityContainerCreateRequests, world => world.SendEvent.EntityContainerCreateRequests(new() { ID = Ruin, Requests = [] })),
        new(Types.EntityContainerPayRequirement, world => world.SendEvent.EntityContainerPayRequirement(world.EntityContainers[0])),
        new(Types.FacilityRequestCollection, world =>
        {
            // The container is taken by position here and by the ID Ruin in the rows around it, so
            // the first in the list must be that very one.
            var ruin = world.EntityContainers[0];
            // The loop runs over a copy, because collecting a request may take it out of
            // ruin.Requests, and changing a list while it is enumerated throws.
            foreach (var request in ruin.Requests.ToArray())
            {
                // Each request is completed before it is collected. All of them are dealt with,
                // since the next row opens the container and needs its requirements fulfilled.
                ruin.TryPurchaseRequestInstantComplete(request);
                world.SendEvent.FacilityRequestCollection(request);
            }
        }),
        new(Types.EntityContainerOpen, world => world.SendEvent.EntityContainerOpen(Ruin), answers: "EntityContainerOpen EntityContainerSeaportOpen TradeDealRequestGenerate"),
        new(Types.JoinDiscord, world => world.SendEvent.JoinDiscord()),

        .. ShoppingRows(),
        .. InventoryRows(),
        .. JobsRows(),
        .. LiveEventsRows(),
        .. AlliancesRows(),
        .. ChatRows(),
        // Weeks go by in these.
        .. DailyRewardsRows(),
        .. ServicesRows(),
        .. CheatsRows(),
    ];

    /// <summary>Questions, news for others, and deeds that find everything done already: after them the company's save is as it was.</summary>
    private static readonly HashSet<Types> Traceless =
    [
        Types.AdDailyRewardsUnlocked, Types.AddTokens, Types.AllianceBoosterActivate, Types.AllianceBoosterUpgrade, Types.AllianceLeave,
        Types.AllianceMemberApplication, Types.AllianceMemberApplicationAccept, Types.AllianceMemberApplicationReject, Types.AllianceMemberKick,
        Types.AllianceMemberRoleChange, Types.AlliancePerkUpgrade, Types.AllianceProfanityCheck, Types.AllianceProjectLeaderboard,
        Types.AllianceSearch, Types.AllianceSettingsEdit, Types.AllianceTaskAbandon, Types.BusStopUnlockLevel, Types.CalendarDailyRewardClaimed,
        Types.CancelSubscription, Types.ChatMessage, Types.ChatSelect, Types.CheckNoAds, Types.CollectGoalsReward,
        Types.ConsecutiveDailyRewardRedeemed, Types.EntityContainerCreateRequests, Types.EventLeaderboard, Types.EventPanelClosed,
        Types.EventPanelOpened, Types.FacilityBuildCompleted, Types.FacilityUpgradeComplete, Types.FriendInviteDecline, Types.GamePlayStart,
        Types.GarageLevelUpgrade, Types.GoalInvokeTaskAction, Types.GoalTrackCollectible, Types.MessageRead, Types.OfferwallCompletion,
        Types.PlayerCompanyNameTest, Types.PlayerFuelCollected, Types.PlayerNotesCollected, Types.ReplenishRequest, Types.RequestEvent,
        Types.ResetGiftsSent, Types.SeaportUnlock, Types.SetLastUnlockedShipType, Types.ShipUnlock, Types.SupportMessage, Types.VehicleUnlock,
        Types.WarehouseClear,
    ];

    /// <summary>
    /// Kept between cases so that the script plays one continuous company. It is null before the
    /// first case, after a failed one and after the teardown; BothEndsAgree makes a new one
    /// whenever it finds null.
    /// </summary>
    private Duet? _duet;

    /// <summary>Whoever comes after it plays a fresh company, which has no alliance and may not cheat.</summary>
    private Row? _firstFailed;

    /// <summary>
    /// Runs one row through a fixed sequence: wait for its condition, let Before prepare both ends,
    /// note the state, act, deliver, then check packet, save, answers and differences. The state
    /// has to be noted right before Act, or the traces of waiting and preparing would pass for the
    /// row's own.
    /// </summary>
    [TestCaseSource(nameof(Script))]
    public void BothEndsAgree(Row row)
    {
        _duet ??= new();
        if (_firstFailed is not null) TestContext.Out.WriteLine($"This row may lack what others have done before {_firstFailed} failed: mend that first.");
        var isPlayed = false;
        try
        {
            // The world gets at most 60 steps of 500 to meet the condition, 30,000 in all. When
            // that runs out the row is played anyway, and shows the failure through its own act or
            // checks. A row without a condition of its own doesn't wait at all.
            for (var patience = 0; patience < 60 && !row.Condition(HeadlessClient.World); patience++) _duet.Step(500);
            row.Before(_duet);
            // The world is fetched after the steps and Before, so that the row acts on the one
            // that is current by then, even if the preparation has put another in its place.
            var world = HeadlessClient.World;
            // Packets are numbered upwards, so this marks where the row begins: if it is 41 here,
            // then 42 and later count as sent by the row. Older packets of the same type can't
            // satisfy the check.
            var told = world.PacketQueuePointerOut;
            var before = Save(world);
            row.Act(world);
            // Deliver has to come before the packet check, because a row's packet may be sent as a
            // reply during delivery. It returns the types of the answers, in order and parted by
            // spaces.
            var answers = _duet.Deliver();

            // It may be the client's reply to what comes back.
            if (row.IsNumbered) Assert.That(world.PacketQueueOut.Where(packet => packet.ID > told).Select(packet => packet.Type), Has.Member($"{row.Type}"));
            // Both ends could agree on a change that neither of them saves, so the save itself
            // must differ from the one before. Traceless goes by type and not by row: the first
            // VehicleUnlock really changes the save, yet is excused together with its repeat.
            if (row.IsNumbered && !Traceless.Contains(row.Type))
                Assert.That(Save(world) != before, "it would be forgotten at the next start, and the comparison below can't see it");
            // A row with null answers is content with anything that comes back. Otherwise the text
            // must match exactly, so "AddNotes VehicleUnlock" fails if the refund arrives second
            // or if another answer joins in.
            Assert.That(answers, row.Answers is null ? Is.Not.Empty : Is.EqualTo(row.Answers));
            Assert.That(_duet.FindDifferences(), Is.Empty);
            // The worlds are compared once right after delivery and again after a further step,
            // because a wrong timer or rate may look equal at first and part only when time goes
            // on.
            _duet.Step(50);
            Assert.That(_duet.FindDifferences(), Is.Empty);
            Assert.That(_duet.TakeComplaints(), Is.Empty);
            // Reached when no assertion has thrown. Anything that throws earlier, the acts
            // included, leaves it false and sends the finally block into its clean-up.
            isPlayed = true;
        }
        finally
        {
            // The next one shouldn't suffer from this one's fault.
            if (!isPlayed)
            {
                // The first failure is kept, not the latest: later rows may fail merely because a
                // fresh company lacks what the script had built up, and their output points back
                // to this row.
                _firstFailed ??= row;
                EndDuet();
            }
        }
    }

    /// <summary>
    /// Guards the script against gaps when a packet type is added. It sends nothing itself, but
    /// compares the enum, the table and the rows.
    /// </summary>
    [Test]
    public void EverythingThatAClientCanSendIsPlayed()
    {
        // Some come along with others, and some belong to the link.
        HashSet<Types> played = [Types.ApplicationPause, Types.AutoSave, Types.EntityContainerSeaportOpen, Types.VehicleRemove, .. Endings, .. Script.Select(row => row.Type)];
        // Equivalence ignores the order but counts duplicates, so each enum value needs exactly
        // one rule: a missing rule fails here, and so does a second one for the same type.
        Assert.That(EventTable.All.Select(rule => rule.Type), Is.EquivalentTo(Enum.GetValues<Types>()));
        // A rule with a Reason is excused from being played. For the others, add a row to the
        // script, or name the type in the set above if another row brings it along.
        Assert.That(EventTable.All.Where(rule => rule.Reason is null && !played.Contains(rule.Type)).Select(rule => rule.Type), Is.Empty);
    }

    /// <summary>
    /// Called once after all cases and also by each failed one, so it must bear being called with
    /// no duet. The field is cleared before Dispose; should that throw, the next case still starts
    /// afresh and doesn't pick up a half-closed duet.
    /// </summary>
    [OneTimeTearDown]
    public void EndDuet()
    {
        var duet = _duet;
        _duet = null;
        duet?.Dispose();
    }

    /// <summary>
    /// Turns the world into the text of its saved form, so that two moments can be compared as
    /// strings. A change that PlayerSandboxSerialized doesn't carry is invisible here, which is
    /// just what the trace check wants to find out.
    /// </summary>
    private static string Save(SandboxData world) => JSON.To(PlayerSandboxSerialized.FromSandbox(world));

    /// <summary>
    /// Find gives null if the city is missing, and the exclamation mark merely quiets the compiler;
    /// the failure would then show at the first use.
    /// </summary>
    private static CityData City(SandboxData world) => world.Cities.Find(city => city.ID == Merribrook)!;
    private static Parameters.TransportableInfo Cargo(string type) => Parameters.Current.TransportableInfos[type];
    /// <summary>
    /// GetOrCreate lets rows ask for the route without caring whether it exists. After a row has
    /// deleted it, the next call makes it anew, and so the script can delete it once alone and once
    /// as part of a list.
    /// </summary>
    private static RouteData AppleRoute(SandboxData world) => RouteData.GetOrCreate(world, world.FacilityDictionary[Orchard], City(world), Cargo("Apples"))!;
    /// <summary>
    /// Where a creating call stands in the argument, C# evaluates it first: the building is placed
    /// and told before its coins are paid. Both happen before delivery, so the comparison sees them
    /// together.
    /// </summary>
    private static void PayCoins(SandboxData world, long coins) => world.Player!.PayWithCoins(coins);

    /// <summary>The caller pays first, as screens do.</summary>
    private static void Unlock(SandboxData world, int notes, Action order)
    {
        // The notes are gone before the order is sent, whether or not it has anything to do. Rows
        // that repeat an order rely on this, since the server's AddNotes makes up for this very
        // payment.
        world.Player!.PayWithNotes(notes);
        order();
    }

    /// <summary>
    /// Plays a payment that comes too late, when the last facility has no work left to finish. The
    /// packet is sent through the general Send, because the price is made up here and doesn't come
    /// from the facility.
    /// </summary>
    private static void PayForWorkThatIsOver(SandboxData world, Types end)
    {
        // The payment and Cost share this number, so that the refund can cancel the payment
        // exactly and leave the worlds equal.
        const int notes = 7;
        Unlock(world, notes, () => world.SendEvent.Send(end, new FacilityUpgradeParam { ID = world.FacilityList[^1].ID, Cost = notes }));
    }

    /// <summary>
    /// Adds up what each named road costs to reach the level and sends them as one order with one
    /// price. The sum is formed from the roads found, so the IDs have to be those of existing
    /// roads.
    /// </summary>
    private static void UpgradeRoads(SandboxData world, int level, params int[] ids)
    {
        var coins = world.Roads.Where(road => ids.Contains(road.ID)).Sum(road => road.UpgradeCoinCostToLvl(level));
        PayCoins(world, coins);
        world.SendEvent.RoadUpgrade([.. ids], level, Price.NewCoinPrice(coins));
    }

    /// <summary>
    /// Each vehicle costs one unit of fuel however empty it is, so four vehicles cost 4. The tanks
    /// are filled in the client's world before the event is sent.
    /// </summary>
    private static void Refuel(SandboxData world, params VehicleData[] vehicles)
    {
        foreach (var vehicle in vehicles) vehicle.Fuel = vehicle.LevelInfo.MaxFuel;
        world.Player!.PayWithFuel(vehicles.Length);
        // The list pattern matches exactly one vehicle, which goes out as a single refuel; any
        // other count goes out as a refuel of all. The VehicleRefuelAll row therefore needs a
        // company with more than one vehicle, or the wrong type would be sent.
        if (vehicles is [var only]) world.SendEvent.VehicleRefuelIntent(only);
        else world.SendEvent.RefuelAllIntent(vehicles.Select(vehicle => vehicle.ID));
    }

    /// <summary>
    /// Upgrades for coins. One Price object is both paid and sent, so the two can't differ, and the
    /// level itself isn't touched here, unlike in the building rows.
    /// </summary>
    private static void UpgradeVehicles(SandboxData world, int level, VehicleData vehicle)
    {
        var price = Price.NewCoinPrice(vehicle.UpgradeCostToLevel(level));
        world.Player!.PayPrice(price);
        world.SendEvent.VehicleUpgrade([vehicle.ID], level, vehicle.TypeInfo.Type, price);
    }

    /// <summary>
    /// Upgrades for notes: the coin cost is turned into notes, then reduced by the vehicle offer
    /// and rounded down. With a DiscountMultiplier of 0.5, 25 notes become 12.5, and 12 are paid.
    /// The rounding must agree with the server's, or the totals differ by a note.
    /// </summary>
    private static void UpgradeForNotes(SandboxData world, int level, VehicleData vehicle)
    {
        var notes = world.Player!.GetNotesEquivalent(vehicle.GetUpgradeUpCostCoinsFromTo(level));
        var price = Price.NewNotePrice((int)MathF.Floor((1 - Parameters.Current.VehicleOffer.DiscountMultiplier) * notes));
        world.Player.PayPrice(price);
        world.SendEvent.VehicleUpgrade([vehicle.ID], level, vehicle.TypeInfo.Type, price);
    }

    private static void TradeInRepairedVehicle(SandboxData world)
    {
        // Picks the first configuration whose rewarded vehicle the company owns. The row that
        // claims the repaired vehicle has to come before this one, since that is what makes sure
        // of a match.
        var wreck = Parameters.Current.BrokenVehicleConfigurations
            .Find(wreck => world.VehicleList.Exists(vehicle => vehicle.TypeInfo.Type == wreck.RewardedVehicleType))!;
        world.Player!.PayWithNotes(wreck.UpgradeHardCurrencyCost);
        // The old vehicle goes before the better one is created. This is how VehicleRemove gets
        // played, which has no row of its own and is named as a companion in the coverage test.
        world.SendEvent.VehicleRemove(world.VehicleList.Find(vehicle => vehicle.TypeInfo.Type == wreck.RewardedVehicleType)!);
        world.SendEvent.VehicleCreate(wreck.UpgradeToVehicleType, null, 1);
    }

    /// <summary>
    /// Sends the first ship on a deal from the first seaport. It is played twice, and VoyageAbort
    /// between the two frees the ship for the second time.
    /// </summary>
    private static void AcceptDeal(SandboxData world)
    {
        var (port, ship) = (world.Seaports[0], world.ShipList[0]);
        // The slot must be off cooldown and its deal within this ship's reach. If there is none,
        // FindIndex gives -1 and the call gets no valid slot, so the rows before it must leave a
        // fresh deal.
        port.AcceptTradeDealForSlot(ship, port.TradeSlots.FindIndex(slot => !slot.IsOnCooldown && slot.IsTradeDealAcceptable(ship)), 0);
    }

    /// <summary>
    /// Both moves end at the same spot. That works because the bus stop is removed in the row after
    /// its move, long before the factory is brought there.
    /// </summary>
    private static void Move(SandboxData world, SandboxDataChildFacility building, GoalSystem.HardCoded.Buildables kind)
    {
        // A factory brings a ready Price of its own, while other buildings give a plain number
        // that is taken as coins.
        world.Player!.PayPrice(building is FacilityData factory ? factory.RelocationPrice : Price.NewCoinPrice(building.RelocationCost()));
        // An angle that is rounded anew each time it is told.
        world.SendEvent.FacilityRelocation(building, new(700, 0, 640), Quaternion.Euler(0, 56, 0), null, kind);
    }

    private static void BuildFactory(SandboxData world)
    {
        // The type must cost something, so that the payment shows, be open at level 30 or below,
        // and not stand in the world yet. First throws if none fits, which would mean that the
        // sample company owns them all.
        var type = Parameters.Current.FacilityInfos.Values.First(type => type.UnlockCost > 0 && type.UnlockLevel <= 30
            && !world.FacilityList.Exists(factory => factory.TypeInfo == type));
        // HandlePlace runs before the payment, because its result supplies the cost. If it places
        // nothing and returns null, the row fails here.
        PayCoins(world, FacilityData.HandlePlace(null, type, new(640, 0, 860), Quaternion.Identity)!.TypeInfo.UnlockCost);
    }

    /// <summary>
    /// Takes the purchase as a delegate, so that the short, medium and long boosters share one
    /// choice: the first facility with an export that is made from other goods, and the first such
    /// export.
    /// </summary>
    private static void BoostSupply(SandboxData world, Func<FacilityData, Parameters.TransportableInfo, bool> buy)
    {
        var factory = world.FacilityList.Find(factory => factory.Exports.Exists(IsMade))!;
        // A refused purchase returns false; asserting it here names the cause directly, where
        // otherwise the missing packet would be reported later.
        Assert.That(buy(factory, factory.Exports.Find(IsMade)!));

        // Raw goods have no requirements and are passed over. The same test picks the facility and
        // then the cargo, so the second Find can't come back empty.
        static bool IsMade(Parameters.TransportableInfo cargo) => cargo.Requirements.Count > 0;
    }

    /// <summary>
    /// One deed of the script: what to send, what to expect in return, and what has to be arranged
    /// first. Type is the packet that must be among those sent, so an act may send others as well.
    /// The init properties have defaults that suit an ordinary row, which needs no preparation,
    /// doesn't wait and is numbered.
    /// </summary>
    public sealed class Row(Types type, Action<SandboxData> act, string? answers = Row.ByTable)
    {
        /// <summary>
        /// Marks that no answers were given, as a default has to be a constant and null already
        /// means that anything may come back. The table then decides: a rule with Answer.Same or
        /// Answer.Auto expects the type's own name. First throws for a type without a rule, so a
        /// missing rule shows while the rows are being built.
        /// </summary>
        private const string ByTable = "by the table";

        /// <summary>
        /// Joins the two actions into one delegate that calls prepare and then act, so both run
        /// between the noted state and the delivery. The session row needs this: the client starts
        /// the session itself before it tells the server. Answers come from the table here.
        /// </summary>
        public Row(Types type, Action<SandboxData> prepare, Action<SandboxData> act) : this(type, prepare + act) { }

        public Types Type { get; } = type;
        public Action<SandboxData> Act { get; } = act;

        /// <summary>The types of everything that comes back; none if only that something does.</summary>
        public string? Answers { get; } =
            answers != ByTable ? answers
                : EventTable.All.First(rule => rule.Type == type).Answer is Answer.Same or Answer.Auto ? type.ToString() : "";

        /// <summary>Runs first, for deeds that need both ends, such as another day.</summary>
        public Action<Duet> Before { get; init; } = static _ => { };

        /// <summary>False for what belongs to the link: it is no event of the world, and leaves no trace in it.</summary>
        public bool IsNumbered { get; init; } = true;

        /// <summary>The world goes on until then.</summary>
        public Predicate<SandboxData> Condition { get; init; } = static _ => true;

        /// <summary>
        /// Names the row in the test list and in the hint about the first failure. Rows of the same
        /// type share a name, so look at the expected answers to tell a purchase from its repeat.
        /// </summary>
        public override string ToString() => Type.ToString();
    }
}
