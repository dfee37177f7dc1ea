using System.Reflection;
using Newtonsoft.Json.Linq;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Goals;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Rewards;
using Simulation.Roads;
using Simulation.Vehicles;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Simulation.Tests.Events;

/// <summary>Plays each event on the client, carries it over, and looks at both worlds.</summary>
public sealed class EventTests
{
    private const int Orchard = 105;
    private const int Merribrook = 1005;
    private const int Ruin = 701;

    /// <summary>What both ends apply by the same code, down to the last coin.</summary>
    private static readonly Row[] SharedEvents =
    [
        new(Types.RoadCreation, ends => Pay(ends, BuildRoad(ends.Client).PurchaseCoinCost)),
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
            ends.Server.VehicleList[0].Fuel = 1;
            ends.Client.Player!.PayWithFuel(1);
            ends.Client.SendEvent.VehicleRefuelIntent(ends.Client.VehicleList[0]);
        }),
        new(Types.VehicleRefuelAll, ends =>
        {
            ends.Server.VehicleList[1].Fuel = 1;
            ends.Client.Player!.PayWithFuel(3);
            ends.Client.SendEvent.RefuelAllIntent(ends.Client.VehicleList.ConvertAll(vehicle => vehicle.ID));
        }),
        new(Types.VehicleUnlock, ends =>
        {
            ends.Client.Player!.PayWithNotes(Parameters.Current.VehicleInfos["Dora"].LevelInfos[2].UnlockHardCurrencyCost);
            ends.Client.SendEvent.VehicleUnlock("Dora", 3);
        }, Answer.Shared),
        new(Types.VehicleLoseFuelAll, ends => ends.Client.SendEvent.VehicleLoseFuelAll(new()), Answer.Shared),
        new(Types.VehicleMarkNewClear, ends => ends.Client.SendEvent.VehicleMarkNewClear()),
        new(Types.GarageLevelUpgrade, ends =>
        {
            var notes = Parameters.Current.GarageLevelInfos[1].NoteCost + Parameters.Current.GarageLevelInfos[2].NoteCost;
            ends.Client.Player!.PayWithNotes(notes);
            ends.Client.SendEvent.GarageLevelUpgrade(3, notes);
        }),
        new(Types.SetLastUnlockedVehicleType, ends => ends.Client.SendEvent.SetLastUnlockedVehicleType("Dora")),
        new(Types.SetLastUsedVehicleType, ends => ends.Client.SendEvent.SetLastUsedVehicleType("Dora")),
        new(Types.StartRepairingBrokenVehicle, ends => ends.Client.SendEvent.StartRepairingBrokenVehicle(ends.Client.BrokenVehicles[1])),
        new(Types.InstantCompleteBrokenVehicleRepair, ends =>
        {
            ends.Both(world => world.BrokenVehicles[1].StartRepairingVehicle());
            ends.Client.BrokenVehicles[1].InstantCompleteRepairWithNotes(15);
        }),
        new(Types.RemoveBrokenVehicle, ends => ends.Client.BrokenVehicles[0].Remove()),

        new(Types.BusStopCreation, ends => Pay(ends, ends.Client.SendEvent.BusStopCreation(At(ends.Client, 0.3f)).LevelInfo.Cost)),
        new(Types.GasStationCreation, ends => Pay(ends, ends.Client.SendEvent.GasStationCreation(At(ends.Client, 0.3f)).LevelInfo.Cost), Answer.Shared),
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
                world.Cities[1].Requests[0].CurrentCount = 12;
            });
            ends.Client.SendEvent.CollectAllRequests([ends.Client.Cities[0], ends.Client.Cities[1]]);
        }),
        new(Types.FacilityRequestInstantComplete, ends => ends.Client.Cities[0].TryPurchaseRequestInstantComplete(ends.Client.Cities[0].Requests[0])),
        new(Types.SandboxRequestGenerationState, ends => ends.Client.SendEvent.SandboxRequestGenerationState(false)),

        new(Types.DropCoins, ends => ends.Client.SendEvent.DropCoins()),
        new(Types.DropFuel, ends => ends.Client.SendEvent.DropFuel()),
        new(Types.DropNotes, ends => ends.Client.SendEvent.DropNotes()),
        new(Types.AddCoins, ends => Gain(ends, new CoinsReward { Value = 11 })),
        new(Types.AddNotes, ends => Gain(ends, new NotesReward { Value = 12 })),
        new(Types.AddFuel, ends => Gain(ends, new FuelReward { Value = 13 })),
        new(Types.AddExperience, ends => Gain(ends, new PlayerXpReward { Value = 14 })),
        new(Types.AddEventTickets, ends => Gain(ends, new EventTicketsReward { Value = 15 })),
        new(Types.ProcessTokens, ends => ends.Client.SendEvent.ProcessTokens(new(-3, PlayerToken.TokenType.Voyage))),
        new(Types.PlayerChangeLanguage, ends => ends.Client.SendEvent.PlayerChangeLanguage("de", "German")),
        new(Types.PlayerAdConsentUseTargeted, ends => ends.Client.SendEvent.PlayerAdConsentUseTargeted(true)),
        new(Types.AppReviewPrompted, ends => ends.Client.SendEvent.AppReviewPrompted()),
        new(Types.AppReviewRateSelected, ends => ends.Client.SendEvent.AppReviewRateSelected()),
        new(Types.SandboxSimulationState, ends => ends.Client.SendEvent.SandboxSimulationState(false)),
        new(Types.SetFasterSimulationState, ends => ends.Client.SendEvent.SetFasterSimulationState(true)),

        new(Types.TutorialModuleCheckpointTrigger, ends => ends.Client.SendEvent.TutorialTriggerCheckpoint("Roads", 4, 9), Answer.Shared),
        new(Types.TutorialModuleReset, ends =>
        {
            ends.Both(world => world.TutorialCheckpoints["Roads"] = SandboxData.TutorialDone);
            ends.Client.SendEvent.TutorialModuleReset("Roads");
        }, Answer.Shared),
        new(Types.TutorialModuleSetDone, ends => ends.Client.SendEvent.TutorialModuleSetDone("Roads"), Answer.Shared),

        new(Types.ShipPurchase, ends => ends.Client.SendEvent.TryShipPurchase(Parameters.Current.ShipInfos["Maru"], () => { })),
        new(Types.ShipSell, ends => ends.Client.SendEvent.ShipSell(ends.Client.ShipList[0])),
        new(Types.ShipUpgrade, ends => ends.Client.SendEvent.TryShipUpgrade(ends.Client.ShipList[0], () => { })),
        new(Types.ShipRefuel, ends => ends.Client.SendEvent.ShipRefuel(ends.Client.ShipList[0], 2)),
        new(Types.ShipUnlock, ends => ends.Client.SendEvent.TryShipUnlock(new() { Type = "Gannet", Level = 2 }), Answer.Shared),
        new(Types.ModifyShipSpeedScale, ends => ends.Client.SendEvent.ModifyShipSpeedScale(3)),
        new(Types.SeaportUpgrade, ends => ends.Client.SendEvent.TrySeaportUpgrade(ends.Client.Seaports[0])),
        new(Types.SeaportUnlock, ends => ends.Client.SendEvent.TrySeaportUnlock(new() { Level = 2 }), Answer.Shared),
        new(Types.EntityContainerPayRequirement, ends => ends.Client.SendEvent.EntityContainerPayRequirement(ends.Client.EntityContainers[0])),
        new(Types.EntityContainerCreateRequests, ends => ends.Client.SendEvent.EntityContainerCreateRequests(new() { ID = Ruin, Requests = [] }), Answer.Shared),
    ];

    [TestCaseSource(nameof(SharedEvents))]
    public void BothEndsAgree(Row row)
    {
        using var ends = new TwoEnds();
        row.Act(ends);

        var (toServer, toClient) = ends.Deliver();

        Assert.That(toServer.Split(' ')[^1], Is.EqualTo(row.Type.ToString()));
        Assert.That(toClient, Is.EqualTo(row.Answer == Answer.Shared ? row.Type.ToString() : ""));
        if (row.Answer == Answer.ByRule) ends.Grant();
        Assert.That(ends.Differences(), Is.Empty);
        ends.Step(25);
        Assert.That(ends.Differences(), Is.Empty);
    }

    private static void Pay(TwoEnds ends, int coins) => ends.Client.Player!.PayWithCoins(coins);

    private static void Gain(TwoEnds ends, Reward reward) => reward.GiveRewardAsItem(ends.Client);

    private static RouteData AppleRoute(SandboxData world) =>
        RouteData.GetOrCreate(world, world.FacilityDictionary[Orchard], world.Cities[0], Parameters.Current.TransportableInfos["Apples"])!;

    private static void BoostSupply(TwoEnds ends, Func<FacilityData, Parameters.TransportableInfo, bool> buy)
    {
        var factory = ends.Client.FacilityList.Find(factory => factory.Exports[0].Requirements.Count > 0)!;
        Assert.That(buy(factory, factory.Exports[0]));
    }

    private static DataChildFacilityCreationParam At(SandboxData world, float position)
    {
        var connection = RoadConnection.CreateFromRoadPosition(world.Roads[0], position);
        return new() { Position = connection.WorldPosition, RoadConnection = new(connection) };
    }

    private static RoadData BuildRoad(SandboxData world)
    {
        var spline = new Spline { SplinePosition = new(700, 0, 700), Knots = { default, new(0, 0, 20), new(20, 0, 40), new(20, 0, 60) } };
        return world.SendEvent.RoadCreationIntent(new()
        {
            Position = spline.SplinePosition,
            Spline = spline,
            CreatedJunctions = [new() { Position = spline.SplinePosition, RoadConnections = [new()] }],
        });
    }

    /// <summary>Where somebody waits, the same comes back: from the shared code, or because the server's own rules allow it.</summary>
    public enum Answer { None, Shared, ByRule }

    public sealed class Row(Types type, Action<TwoEnds> act, Answer answer = Answer.None)
    {
        public Types Type { get; } = type;
        public Action<TwoEnds> Act { get; } = act;

        public Answer Answer { get; } = answer;

        public override string ToString() => Type.ToString();
    }
}
