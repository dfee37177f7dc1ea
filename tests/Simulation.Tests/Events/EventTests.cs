/*
 * Runs the rows of two tables through a pair of worlds, client and server, joined by TwoEnds. A
 * row names an event type and an action that plays it; BothEndsAgree takes SharedEvents and
 * expects equal worlds after delivery, while TheServerDecides takes OwnRules and expects the
 * server's world untouched. Actions often do by hand what an event leaves out on one side, such as
 * paying, so that both worlds can come out equal. Setup that both need goes through ends.Both
 * before the event is sent.
 */
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Protocol.Payloads.Places;
using Simulation.Rewards;
using Simulation.Shopping;
using Simulation.Vehicles;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Simulation.Tests.Events;

/// <summary>Plays each event on the client, carries it over, and looks at both worlds.</summary>
public sealed class EventTests
{
    /// <summary>
    /// Orchard is looked up in FacilityDictionary, so it has to exist in the client's world;
    /// Merribrook and Ruin travel as bare IDs in event parameters.
    /// </summary>
    private const int Orchard = 105;
    private const int Merribrook = 1005;
    private const int Ruin = 701;

    /// <summary>Events that both ends apply by the same code, down to the last coin.</summary>
    private static readonly Row[] SharedEvents =
    [
        new(Types.RoadCreation, ends => Pay(ends, Belongings.BuildRoad(ends.Client).PurchaseCoinCost)),
        new(Types.RoadRemoval, ends => ends.Client.SendEvent.RoadRemovalIntent(ends.Client.Roads[0])),
        new(Types.RoadUnlock, ends => ends.Client.SendEvent.RoadUnlock(3), Answer.ByRule),
        new(Types.RoadSpeedBoosterPurchaseLong, ends => ends.Client.SendEvent.TryRoadSpeedBoosterPurchaseLong(ends.Client.Roads[0]), Answer.Shared),
        new(Types.RoadSpeedBoosterPurchaseMedium, ends => ends.Client.SendEvent.TryRoadSpeedBoosterPurchaseMedium(ends.Client.Roads[0]), Answer.Shared),
        new(Types.RoadSpeedBoosterPurchaseShort, ends => ends.Client.SendEvent.TryRoadSpeedBoosterPurchaseShort(ends.Client.Roads[0]), Answer.Shared),
        new(Types.VehicleCreate, ends => ends.Client.SendEvent.VehicleCreate("Dora", null, 2)),
        new(Types.VehicleRemove, ends => ends.Client.SendEvent.VehicleRemove(ends.Client.VehicleList[1])),
        new(Types.VehicleRouteChange, ends => ends.Client.SendEvent.VehicleRouteChange(ends.Client.VehicleList[0], AppleRoute(ends.Client))),
        new(Types.VehicleRefuel, ends =>
        {
            // Only the server's vehicle loses fuel, so the client's one already has the level that
            // refuelling should restore. The event has to fill the server's vehicle and charge its
            // player the same single unit that the client pays on the next line, otherwise the
            // worlds differ.
            ends.Server.VehicleList[0].Fuel = 1;
            ends.Client.Player!.PayWithFuel(1);
            ends.Client.SendEvent.VehicleRefuelIntent(ends.Client.VehicleList[0]);
        }),
        new(Types.VehicleRefuelAll, ends =>
        {
            // All vehicle IDs are sent although one vehicle is drained, so the rest must add
            // nothing to the 3 units that the client pays.
            ends.Server.VehicleList[1].Fuel = 1;
            ends.Client.Player!.PayWithFuel(3);
            ends.Client.SendEvent.RefuelAllIntent(ends.Client.VehicleList.ConvertAll(vehicle => vehicle.ID));
        }),
        new(Types.VehicleUnlock, ends =>
        {
            // Levels count from 1 and LevelInfos from 0, so unlocking level 3 costs what
            // LevelInfos[2] says. The client pays here because VehicleUnlock is given no price and
            // leaves its player's notes alone.
            ends.Client.Player!.PayWithNotes(Parameters.Current.VehicleInfos["Dora"].LevelInfos[2].UnlockHardCurrencyCost);
            ends.Client.SendEvent.VehicleUnlock("Dora", 3);
        }, Answer.Shared),
        new(Types.VehicleUnlockMulti, ends => ends.Client.SendEvent.VehicleUnlockMulti([("Dora", 2), ("Heron", 1)]), Answer.ByRule),
        new(Types.VehicleLoseFuelAll, ends => ends.Client.SendEvent.VehicleLoseFuelAll(new()), Answer.Shared),
        new(Types.VehicleMarkNewClear, ends => ends.Client.SendEvent.VehicleMarkNewClear()),
        new(Types.GarageLevelUpgrade, ends =>
        {
            // Going to level 3 passes level 2, so both steps are paid: GarageLevelInfos[1] for
            // level 2 and GarageLevelInfos[2] for level 3. The event carries the same sum.
            var notes = Parameters.Current.GarageLevelInfos[1].NoteCost + Parameters.Current.GarageLevelInfos[2].NoteCost;
            ends.Client.Player!.PayWithNotes(notes);
            ends.Client.SendEvent.GarageLevelUpgrade(3, notes);
        }),
        new(Types.SetLastUnlockedVehicleType, ends => ends.Client.SendEvent.SetLastUnlockedVehicleType("Dora")),
        new(Types.SetLastUsedVehicleType, ends => ends.Client.SendEvent.SetLastUsedVehicleType("Dora")),
        new(Types.StartRepairingBrokenVehicle, ends => ends.Client.SendEvent.StartRepairingBrokenVehicle(ends.Client.BrokenVehicles[1])),
        new(Types.InstantCompleteBrokenVehicleRepair, ends =>
        {
            // Both worlds begin the repair first, so that there is one under way to complete and
            // the worlds still match when the event is sent.
            ends.Both(world => world.BrokenVehicles[1].StartRepairingVehicle());
            ends.Client.BrokenVehicles[1].InstantCompleteRepairWithNotes(15);
        }),
        new(Types.RemoveBrokenVehicle, ends => ends.Client.BrokenVehicles[0].Remove()),

        new(Types.BusStopCreation, ends => Pay(ends, ends.Client.SendEvent.BusStopCreation(Belongings.At(ends.Client, 0.3f)).LevelInfo.Cost)),
        new(Types.GasStationCreation, ends => Pay(ends, ends.Client.SendEvent.GasStationCreation(Belongings.At(ends.Client, 0.3f)).LevelInfo.Cost), Answer.Shared),
        new(Types.FacilityCreation, ends =>
        {
            var plan = new FactoryCreationParam { Name = "Apple orchard", Position = new(640, 0, 860), UpgradeStatus = new() { Upgrading = true, IsPlacement = true, UpgradeTimestamp = new(9_000_000) } };
            Pay(ends, ends.Client.SendEvent.FacilityCreation(plan).TypeInfo.UnlockCost);
        }, Answer.Shared),
        new(Types.BusStopRemove, ends => ends.Client.SendEvent.BusStopRemove(ends.Client.BusStops[0]), Answer.Shared),
        new(Types.GasStationRemove, ends => ends.Client.SendEvent.GasStationRemove(ends.Client.GasStations[0]), Answer.Shared),
        new(Types.BusStopUnlockCount, ends => ends.Client.SendEvent.BusStopUnlockCount(2, 10), Answer.ByRule),
        new(Types.BusStopUnlockLevel, ends => ends.Client.SendEvent.BusStopUnlockLevel(2, 10), Answer.ByRule),
        new(Types.GasStationUnlockCount, ends => ends.Client.SendEvent.GasStationUnlockCount(2, 10), Answer.ByRule),
        new(Types.GasStationUnlockLevel, ends => ends.Client.SendEvent.GasStationUnlockLevel(2, 10), Answer.ByRule),
        new(Types.WarehouseUnlockCount, ends => ends.Client.SendEvent.WarehouseUnlockCount(2, 10, "card", Parameters.WarehouseCategory.Retail), Answer.ByRule),
        new(Types.WarehouseUnlockLevel, ends => ends.Client.SendEvent.WarehouseUnlockLevel(2, 10, Parameters.WarehouseCategory.Industrial), Answer.ByRule),
        new(Types.FacilitySupplyBoosterPurchaseLong, ends => BoostSupply(ends, ends.Client.SendEvent.TryFacilitySupplyBoosterPurchaseLong)),
        new(Types.FacilitySupplyBoosterPurchaseMedium, ends => BoostSupply(ends, ends.Client.SendEvent.TryFacilitySupplyBoosterPurchaseMedium)),
        new(Types.FacilitySupplyBoosterPurchaseShort, ends => BoostSupply(ends, ends.Client.SendEvent.TryFacilitySupplyBoosterPurchaseShort)),
        new(Types.PlaceableBuildingBuy, ends => ends.Client.SendEvent.PlaceableBuildingBuy("Bench"), Answer.Shared),
        new(Types.PlaceableBuildingCreation, ends => ends.Client.SendEvent.PlaceableBuildingCreate("Duckpond", new(700, 0, 700), Quaternion.Euler(0, -90, 0))),
        new(Types.CheckNewPlaceableBuilding, ends => ends.Client.SendEvent.CheckPlaceableBuilding("Bench")),
        new(Types.AllianceOfficeCheck, ends => ends.Client.SendEvent.AllianceOfficeCheck(new() { CurrentLimit = 1 })),
        new(Types.BusStopCheck, ends => ends.Client.SendEvent.BusStopCheck(new() { CurrentLimit = 4, ObjectCount = 1 })),
        new(Types.GasStationCheck, ends => ends.Client.SendEvent.GasStationCheck(new() { CurrentLimit = 4, ObjectCount = 1 })),
        new(Types.WarehouseChecked, ends => ends.Client.SendEvent.WarehouseCheck(new() { CurrentLimit = 4, WarehouseID = "Retail" })),

        new(Types.CityRequestCreation, ends =>
            ends.Client.SendEvent.CityRequestCreation(ends.Client.Cities[0], Parameters.Current.TransportableInfos["Apples"], RequestLength.Medium, 12), Answer.Shared),
        new(Types.CollectAllRequests, ends =>
        {
            ends.Both(world =>
            {
                var apples = Parameters.Current.TransportableInfos["Apples"];
                world.Cities[1].CreateRequest(apples, RequestLength.Small, 12);
                world.Cities[1].CreateRequest(apples, RequestLength.Medium, 12);
                // Only this request gets a count of 12, the number that both new ones were created
                // with, so the collection also meets a request whose count was left alone.
                world.Cities[1].Requests[0].CurrentCount = 12;
            });
            ends.Client.SendEvent.CollectAllRequests([ends.Client.Cities[0], ends.Client.Cities[1]]);
        }),
        new(Types.FacilityRequestInstantComplete, ends => ends.Client.Cities[0].TryPurchaseRequestInstantComplete(ends.Client.Cities[0].Requests[0])),
        new(Types.SandboxRequestGenerationState, ends => ends.Client.SendEvent.SandboxRequestGenerationState(false)),

        new(Types.CityExperienceCheat, ends =>
        {
            // CityExperienceCheat only reports the gain, so the client adds the 5000 itself.
            // Without this line the server would end 5000 ahead.
            ends.Client.Cities[0].Experience += 5000;
            ends.Client.SendEvent.CityExperienceCheat(ends.Client.Cities[0], 5000);
        }),

        new(Types.DropCoins, ends => ends.Client.SendEvent.DropCoins()),
        new(Types.DropFuel, ends => ends.Client.SendEvent.DropFuel()),
        new(Types.DropNotes, ends => ends.Client.SendEvent.DropNotes()),
        new(Types.AddCoins, ends => Gain(ends, new CoinsReward { Value = 11 })),
        new(Types.AddNotes, ends => Gain(ends, new NotesReward { Value = 12 })),
        new(Types.AddFuel, ends => Gain(ends, new FuelReward { Value = 13 })),
        new(Types.AddExperience, ends => Gain(ends, new PlayerXpReward { Value = 14 })),
        new(Types.AddEventTickets, ends => Gain(ends, new EventTicketsReward { Value = 15 })),
        new(Types.AddTokens, ends =>
        {
            ends.Client.Player!.AddToken(new(2, PlayerToken.TokenType.Voyage), isPurchase: false);
            ends.Client.SendEvent.AddTokens(new(2, PlayerToken.TokenType.Voyage));
        }),
        new(Types.ProcessTokens, ends => ends.Client.SendEvent.ProcessTokens(new(-3, PlayerToken.TokenType.Voyage))),
        new(Types.PlayerFuelCollected, ends =>
        {
            // The event carries no amount, so the server has to take the 7 from its own
            // OfflineFuelGained. The client moves its 7 into Fuel and clears the rest by hand,
            // which is the result the server must reach.
            ends.Both(world => world.Player!.OfflineFuelGained = 7);
            ends.Client.Player!.Fuel += 7;
            ends.Client.Player.OfflineFuelGained = 0;
            ends.Client.SendEvent.PlayerFuelCollected();
        }),
        new(Types.PlayerCompanyInfoApply, ends => ends.Client.SendEvent.PlayerAcceptNewCompanyInfo("Apples & Sons", CompanyLogoData.Default), Answer.ByRule),
        new(Types.PlayerChangeLanguage, ends => ends.Client.SendEvent.PlayerChangeLanguage("de", "German")),
        new(Types.PlayerAdConsentUseTargeted, ends => ends.Client.SendEvent.PlayerAdConsentUseTargeted(true)),
        new(Types.AppReviewPrompted, ends => ends.Client.SendEvent.AppReviewPrompted()),
        new(Types.AppReviewRateSelected, ends => ends.Client.SendEvent.AppReviewRateSelected()),
        new(Types.SandboxSimulationState, ends => ends.Client.SendEvent.SandboxSimulationState(false)),
        new(Types.SetFasterSimulationState, ends => ends.Client.SendEvent.SetFasterSimulationState(true)),

        new(Types.TutorialModuleCheckpointTrigger, ends => ends.Client.SendEvent.TutorialTriggerCheckpoint("Roads", 4, 9), Answer.Shared),
        new(Types.TutorialModuleReset, ends =>
        {
            // Marks the module as done on both ends, so that the reset has a checkpoint to undo;
            // on an untouched module the worlds could agree even if the event did nothing.
            ends.Both(world => world.TutorialCheckpoints["Roads"] = SandboxData.TutorialDone);
            ends.Client.SendEvent.TutorialModuleReset("Roads");
        }, Answer.Shared),
        new(Types.TutorialModuleSetDone, ends => ends.Client.SendEvent.TutorialModuleSetDone("Roads"), Answer.Shared),

        new(Types.ShipPurchase, ends => ends.Client.SendEvent.TryShipPurchase(Parameters.Current.ShipInfos["Maru"], () => { })),
        new(Types.ShipSell, ends => ends.Client.SendEvent.ShipSell(ends.Client.ShipList[0])),
        new(Types.ShipUpgrade, ends => ends.Client.SendEvent.TryShipUpgrade(ends.Client.ShipList[0], () => { })),
        new(Types.ShipRefuel, ends => ends.Client.SendEvent.ShipRefuel(ends.Client.ShipList[0], 2)),
        new(Types.ShipUnlock, ends => ends.Client.SendEvent.TryShipUnlock(new() { Type = "Gannet", Level = 2 }), Answer.Shared),
        new(Types.ShipUnlockMulti, ends =>
        {
            var ships = Parameters.Current.ShipInfos;
            var notes = ships["Maru"].LevelInfos[1].UnlockHardCurrencyCost + ships["Gannet"].LevelInfos[0].UnlockHardCurrencyCost;
            // The cast drops the fraction: with a discount of 0.25 and a sum of 30 notes, 0.75 *
            // 30 = 22.5 is paid as 22. The server has to round the same way, or the players end
            // one note apart.
            ends.Client.Player!.PayWithNotes((int)((1 - Parameters.Current.ShipMultiUnlockDiscount) * notes));
            ends.Client.SendEvent.ShipUnlockMulti([("Maru", 2), ("Gannet", 1)]);
        }, Answer.Shared),
        new(Types.SetLastUnlockedShipType, ends => ends.Client.SendEvent.SetLastUnlockedShipType("Gannet")),
        new(Types.TradeDealAccept, AcceptDeal),
        new(Types.TradeDealRequestForceComplete, ends =>
        {
            // The deal must be accepted in each world first; the seaport ID and the 0 sent below
            // point at it.
            ends.Both(AcceptDeal);
            ends.Client.SendEvent.TradeDealRequestForceComplete(ends.Client.Seaports[0].ID, 0);
        }),
        new(Types.TradeDealRequestGenerate, ends => ends.Client.SendEvent.TradeDealRequestGenerate(ends.Client.Seaports[0], 1, isPurchase: false, isReward: false), Answer.Shared),
        new(Types.VoyageClaimRewards, ends =>
        {
            ends.Both(AcceptDeal);
            ends.Both(world => world.ShipList[0].ForceCompleteVoyage());
            // The client claims alone and the server repeats it on delivery. What comes back is
            // not the claim but TradeDealRequestGenerate, as the row's last argument states.
            ends.Client.ShipList[0].ClaimVoyage();
        }, Answer.Shared, "TradeDealRequestGenerate"),
        new(Types.VoyageAbort, ends =>
        {
            ends.Both(AcceptDeal);
            // Aborting leaves the client's trade slot pending, and this row expects no reply that
            // would settle it, so the flag is cleared by hand afterwards. Otherwise the comparison
            // would find it set on the client alone.
            ends.Client.ShipList[0].AbortVoyage();
            // The next deal is the server's business.
            ends.Client.Seaports[0].TradeSlots[0].IsPending = false;
        }),
        new(Types.TradeDealRegenerate, ends =>
        {
            // Sets each world's present deal up again in slot 0, this time with a delay, so that
            // regenerating starts from a slot that is still waiting.
            ends.Both(world => world.Seaports[0].SetupTradeDeal(world.Seaports[0].TradeSlots[0].TradeDeal!, 0, hasDelay: true));
            ends.Client.Player!.PayWithNotes(Parameters.Current.SeaportConfig.RequestNewTradeDealCost);
            ends.Client.Seaports[0].RegenerateTradeDeal(0);
        }),
        new(Types.CreateCaptainLog, ends =>
        {
            ends.Both(AcceptDeal);
            ends.Client.SendEvent.CreateCaptainLog(ends.Client.ShipList[0].ID, new(5), "Whales!");
        }),
        new(Types.VoyageForceComplete, ends =>
        {
            ends.Both(AcceptDeal);
            ends.Client.SendEvent.VoyageForceComplete(ends.Client.ShipList[0].ID);
        }),
        new(Types.ModifyShipSpeedScale, ends => ends.Client.SendEvent.ModifyShipSpeedScale(3)),
        new(Types.SeaportUpgrade, ends => ends.Client.SendEvent.TrySeaportUpgrade(ends.Client.Seaports[0])),
        new(Types.SeaportUnlock, ends => ends.Client.SendEvent.TrySeaportUnlock(new() { Level = 2 }), Answer.Shared),
        new(Types.EntityContainerPayRequirement, ends => ends.Client.SendEvent.EntityContainerPayRequirement(ends.Client.EntityContainers[0])),
        new(Types.EntityContainerCreateRequests, ends => ends.Client.SendEvent.EntityContainerCreateRequests(new() { ID = Ruin, Requests = [] }), Answer.Shared),
        new(Types.EntityContainerOpen, ends =>
        {
            // The container is tied to a road on both ends before the client opens it. Three
            // events come back, and they must keep the order of the row's reply, since the test
            // compares the whole text.
            ends.Both(world => world.EntityContainers[0].ConnectToRoad(world.Roads[0]));
            ends.Client.SendEvent.EntityContainerOpen(Ruin);
        }, Answer.Shared, "EntityContainerOpen EntityContainerSeaportOpen TradeDealRequestGenerate"),

        // Events that the server begins.
        new(Types.CreateBrokenVehicle, ends =>
        {
            // With the known wrecks cleared, a single call on the server produces three
            // CreateBrokenVehicle events, which is why the reply repeats the name. Clearing both
            // ends keeps the worlds equal up to the call.
            ends.Both(world => world.KnownWrecks.Clear());
            ends.Server.SendEvent.CreateBrokenVehicle();
        }, Answer.Shared, "CreateBrokenVehicle CreateBrokenVehicle CreateBrokenVehicle"),
        new(Types.ShipCreate, ends =>
        {
            var data = new ShipCreationParam { ID = 99, Level = 2, Type = "Gannet" };
            // The server creates the ship itself, because ShipCreate only carries the data to the
            // client. The ID 99 is part of that data, so both ends know the ship by the same
            // number.
            ShipData.Create(ends.Server, data);
            ends.Server.SendEvent.ShipCreate(data);
        }, Answer.Shared),
        new(Types.SupportCoins, ends => Support(ends, Types.SupportCoins, player => player.Coins += 5), Answer.Shared),
        new(Types.SupportNotes, ends => Support(ends, Types.SupportNotes, player => player.Notes += 5), Answer.Shared),
        new(Types.SupportTickets, ends => Support(ends, Types.SupportTickets, player => player.Events.Tickets += 5), Answer.Shared),
    ];

    /// <summary>Events that the server works out by rules of its own. The shared code must leave its world alone, or everything would count twice.</summary>
    private static readonly Row[] OwnRules =
    [
        new(Types.RoadUpgrade, ends => ends.Client.SendEvent.RoadUpgrade([406, 408], 3, Price.NewCoinPrice(9))),
        new(Types.VehiclePurchase, ends => ends.Client.SendEvent.VehiclePurchase(Parameters.Current.VehicleInfos["Dora"], "", AppleRoute(ends.Client), () => { })),
        new(Types.VehicleSell, ends => ends.Client.SendEvent.VehicleSell(ends.Client.VehicleList[0])),
        new(Types.VehicleUpgrade, ends => ends.Client.SendEvent.VehicleUpgrade([1, 2], 3, "Dora", Price.NewCoinPrice(9))),
        new(Types.VehicleRouteDelete, ends => ends.Client.SendEvent.VehicleRouteDelete(AppleRoute(ends.Client))),
        new(Types.VehicleRouteDeleteMulti, ends => ends.Client.SendEvent.VehicleRouteDeleteMulti([AppleRoute(ends.Client)])),
        new(Types.WarehouseCreation, ends => ends.Client.SendEvent.WarehouseCreation(new() { Category = Parameters.WarehouseCategory.Retail, Position = new(700, 0, 700) })),
        new(Types.WarehouseRemove, ends => ends.Client.SendEvent.WarehouseRemove(ends.Client.Warehouses[0])),
        new(Types.BusStopUpgrade, ends => ends.Client.SendEvent.BusStopUpgrade(ends.Client.BusStops[0])),
        new(Types.GasStationUpgrade, ends => ends.Client.SendEvent.GasStationUpgrade(ends.Client.GasStations[0])),
        new(Types.WarehouseUpgrade, ends => ends.Client.SendEvent.WarehouseUpgrade(ends.Client.Warehouses[0])),
        new(Types.GasStationRefuel, ends => ends.Client.SendEvent.GasStationRefuel(ends.Client.GasStations[0].ID, 1)),
        new(Types.WarehouseClear, ends => ends.Client.SendEvent.WarehouseClear(ends.Client.Warehouses[0], ends.Client.Warehouses[0].Exports[0])),
        new(Types.FacilityRelocation, ends =>
            ends.Client.SendEvent.FacilityRelocation(ends.Client.BusStops[0], new(700, 0, 700), Quaternion.Identity, null, GoalSystem.HardCoded.Buildables.BusStop)),
        new(Types.FacilityUpgradeInvestment, ends => ends.Client.SendEvent.FacilityUpgradeInvestment(ends.Client.FacilityDictionary[Orchard], 59000)),
        new(Types.PlaceableBuildingRelocation, ends => ends.Client.SendEvent.PlaceableBuildingRelocation(ends.Client.PlaceableBuildingList[0], new(700, 0, 700), Quaternion.Identity)),
        new(Types.StashBuilding, ends => ends.Client.SendEvent.StashBuilding(ends.Client.PlaceableBuildingList[0])),
        new(Types.FacilityRequestCollection, ends => ends.Client.SendEvent.FacilityRequestCollection(ends.Client.Cities[0].Requests[0])),
        new(Types.RerollRequest, ends => ends.Client.SendEvent.RerollRequest(new() { ID = Merribrook, AdAsPrice = true }), Answer.ByRule),
        new(Types.ReplenishRequest, ends => ends.Client.SendEvent.ReplenishRequest(new() { ID = Merribrook })),
        new(Types.CityRequestRefreshAll, ends => ends.Client.SendEvent.CityRequestRefreshAll(new() { ID = Merribrook, NotesPrice = 5 }), Answer.ByRule),
        new(Types.FacilityBuildCompleted, ends => ends.Client.SendEvent.FacilityBuildCompleted(ends.Client.FacilityDictionary[Orchard], 5), Answer.ByRule),
        new(Types.FacilityUpgradeComplete, ends => ends.Client.SendEvent.FacilityUpgradeComplete(ends.Client.FacilityDictionary[Orchard], 5), Answer.ByRule),
        new(Types.CoinPurchase, ends => ends.Client.SendEvent.CoinPurchase(Parameters.Current.CoinOfferings[0], CardType.SC, "test", null), Answer.ByRule),
        new(Types.FuelPurchase, ends => ends.Client.SendEvent.FuelPurchase(Parameters.Current.FuelOfferings[0], CardType.Fuel, "test", null), Answer.ByRule),
        new(Types.PlayerConvertNotesToCoins, ends => ends.Client.SendEvent.PlayerConvertNotesToCoins(1000)),
        new(Types.PlayerNotesCollected, ends => ends.Client.SendEvent.PlayerNotesCollected(5)),
        new(Types.PlayerLevelUpCompleted, ends => ends.Client.SendEvent.PlayerLevelUpCompleted(31)),
        new(Types.PlayerSessionStart, ends => ends.Client.SendEvent.PlayerSessionStart("2030-05-15")),
        new(Types.GamePlayStart, ends => ends.Client.SendEvent.GamePlayStart()),
        new(Types.PlayerNamingDialogSeen, ends => ends.Client.SendEvent.PlayerNamingDialogSeen()),
        new(Types.PlayerCompanyNameTest, ends => ends.Client.SendEvent.PlayerTestCompanyName("Apples & Sons"), Answer.ByRule),
        new(Types.NotificationSetting, ends => ends.Client.SendEvent.NotificationSetting(false)),
        new(Types.NotificationToken, ends => ends.Client.SendEvent.NotificationToken("token")),
        new(Types.ApplyAdCooldown, ends => ends.Client.SendEvent.ApplyAdCooldown(new() { Type = "fuel", Timestamp = new(5) })),
        new(Types.PlayerRewardedAdWatched, ends => ends.Client.SendEvent.PlayerRewardedAdWatched(default)),
        new(Types.PlayerRewardedAdRevenue, ends => ends.Client.SendEvent.PlayerRewardedAdRevenue(0.5m)),
        new(Types.PlayerCheatResources, ends => ends.Client.SendEvent.PlayerCheatResources(5, Currency.Notes, 6)),
        new(Types.JoinDiscord, ends => ends.Client.SendEvent.JoinDiscord()),
        new(Types.OfferwallCompletion, ends => ends.Client.SendEvent.OfferwallCompletion([5])),
        new(Types.UIReminderStart, ends => ends.Client.SendEvent.UIReminderStart(default, "tab")),
        new(Types.UIReminderEnd, ends => ends.Client.SendEvent.UIReminderEnd(default, "tab")),
    ];

    /// <summary>
    /// Compares the worlds twice, straight after delivery and again after further steps. The rows
    /// are static, so each case gets a TwoEnds of its own.
    /// </summary>
    [TestCaseSource(nameof(SharedEvents))]
    public void BothEndsAgree(Row row)
    {
        using var ends = new TwoEnds();
        row.Act(ends);

        var (toServer, toClient) = ends.Deliver();

        // Joins both directions, so the check suits events begun by either end. Splitting into
        // words makes it match whole names: VehicleUnlockMulti does not pass for VehicleUnlock.
        Assert.That($"{toServer} {toClient}".Split(' '), Does.Contain(row.Type.ToString()));
        // Compares the whole text, order and repeats included. DropCoins must bring back nothing,
        // VoyageClaimRewards exactly the one name given as its reply.
        Assert.That(toClient, Is.EqualTo(row.Answer == Answer.Shared ? row.Reply : ""));
        // Has to come before the comparison, because a client that waits for the server's consent
        // has not finished applying its event.
        if (row.Answer == Answer.ByRule) ends.Grant();
        Assert.That(ends.Differences(), Is.Empty);
        // Lets both worlds run on, so that a difference which the first comparison missed can
        // still grow into one that shows.
        ends.Step(25);
        Assert.That(ends.Differences(), Is.Empty);
    }

    /// <summary>
    /// Checks that delivering an event through the shared code changes nothing in the server's
    /// world. The client's world is not compared, as it may have moved ahead.
    /// </summary>
    [TestCaseSource(nameof(OwnRules))]
    public void TheServerDecides(Row row)
    {
        using var ends = new TwoEnds();
        // Kept as text, which later changes to the world cannot touch, and taken before the action
        // runs, so that its own effects on the server would show too.
        var before = TwoEnds.Describe(ends.Server).ToString();
        row.Act(ends);

        // Stricter than in BothEndsAgree: exactly one event may go to the server and none may come
        // back, so an action that sends a second event fails here.
        Assert.That(ends.Deliver(), Is.EqualTo((row.Type.ToString(), "")));
        Assert.That(TwoEnds.Describe(ends.Server).ToString(), Is.EqualTo(before));
        // Runs after both checks, so nothing that Grant does is compared; it can fail the case
        // only by throwing.
        if (row.Answer == Answer.ByRule) ends.Grant();
    }

    private static void AcceptDeal(TwoEnds ends) => ends.Client.SendEvent.TradeDealAccept(ends.Client.Seaports[0].ID, ends.Client.ShipList[0].ID, 0, 0);
    /// <summary>
    /// Accepts the deal on one world without the event call, for rows that need an accepted deal as
    /// their starting point. Handing AcceptDeal to ends.Both picks this overload, because the
    /// action there takes a SandboxData.
    /// </summary>
    private static void AcceptDeal(SandboxData world) => world.Seaports[0].AcceptTradeDeal(world.ShipList[0], 0, 0);

    /// <summary>
    /// Raises the balance on the server and sends the amount, so the client has to add it by
    /// itself. The 5 sent is fixed here, and a row whose action adds another number would leave the
    /// ends apart.
    /// </summary>
    private static void Support(TwoEnds ends, Types type, Action<PlayerData> give)
    {
        give(ends.Server.Player!);
        ends.Server.SendEvent.Send(type, new AmountParam<int> { Amount = 5 });
    }

    /// <summary>
    /// Charges the client's player only; the server has to charge its own when the event arrives.
    /// Callers pass the price as an expression that also sends the event, so the event goes out
    /// before the coins leave.
    /// </summary>
    private static void Pay(TwoEnds ends, int coins) => ends.Client.Player!.PayWithCoins(coins);

    /// <summary>
    /// The reward both changes the client's player and sends the event, which is why these rows
    /// have no send call of their own.
    /// </summary>
    private static void Gain(TwoEnds ends, Reward reward) => reward.GiveRewardAsItem(ends.Client);

    /// <summary>
    /// Creates the route if the world has none yet. In OwnRules this may add a route to the client
    /// alone, which the test allows because it compares the server's world only.
    /// </summary>
    private static RouteData AppleRoute(SandboxData world) =>
        RouteData.GetOrCreate(world, world.FacilityDictionary[Orchard], world.Cities[0], Parameters.Current.TransportableInfos["Apples"])!;

    private static void BoostSupply(TwoEnds ends, Func<FacilityData, Parameters.TransportableInfo, bool> buy)
    {
        // Looks for a factory that exports a cargo with requirements and passes over those that
        // export none. Find gives null if there is no such factory, and the next line then throws.
        var factory = ends.Client.FacilityList.Find(factory => factory.Exports.Exists(IsMade))!;
        // The purchase reports success as a bool, and a refusal fails the case here, before two
        // unchanged worlds could be found equal.
        Assert.That(buy(factory, factory.Exports.Find(IsMade)!));

        // The same condition by which Belongings.CreateWorld chooses its mill.
        static bool IsMade(Parameters.TransportableInfo cargo) => cargo.Requirements.Count > 0;
    }

    /// <summary>Where somebody waits, the same comes back: from the shared code, or because the server's own rules allow it.</summary>
    public enum Answer { None, Shared, ByRule }

    /// <summary>
    /// Public because the public test methods take it as a parameter, and C# demands that a
    /// parameter's type be at least as accessible.
    /// </summary>
    public sealed class Row(Types type, Action<TwoEnds> act, Answer answer = Answer.None, string? reply = null)
    {
        public Types Type { get; } = type;
        public Action<TwoEnds> Act { get; } = act;

        /// <summary>
        /// None expects silence, Shared expects Reply as the text sent to the client, and ByRule
        /// expects silence and then a call to Grant. In OwnRules it decides only whether Grant is
        /// called.
        /// </summary>
        public Answer Answer { get; } = answer;

        /// <summary>The types of everything that reaches the client, if the shared code sends anything.</summary>
        public string Reply { get; } = reply ?? type.ToString();

        /// <summary>
        /// NUnit names each case after its argument's text, so a failing case shows its event type.
        /// </summary>
        public override string ToString() => Type.ToString();
    }
}
