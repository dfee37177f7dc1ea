using Server.Rules.Places;
using Server.Rules.Players;
using Server.Rules.Traffic;
using Server.Worlds;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Account;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Protocol.Payloads.Places;
using Simulation.Protocol.Payloads.Profiles;
using Simulation.Protocol.Payloads.Shopping;
using Simulation.Protocol.Payloads.Traffic;
using static Server.Rules.Answer;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

/// <summary>Everything that a client can send, and what becomes of it. A type that isn't here is none.</summary>
public static partial class EventTable
{
    private const string Private = "nothing here needs it, and it tells who somebody is";
    private const string FromServer = "only a server sends it";
    private const string Links = "it belongs to the link itself";

    public static readonly IReadOnlyList<EventRule> All =
    [
        Own<IsOnParam>(Types.ApplicationPause, None, static (world, data) => world.HearPause(data.IsOn)),
        Own<NoDataParam>(Types.AutoSave, None, static (world, _) => world.SaveSoon()),

        // Roads
        Shared<RoadCreationParam>(Types.RoadCreation, Never, RoadRules.CheckNew),
        Shared(Types.RoadRemoval, Auto),
        Own<IDListUpgradeParam>(Types.RoadUpgrade, None, RoadRules.Upgrade),
        Shared<LevelParam>(Types.RoadUnlock, Same, RoadRules.Unlock),
        Shared(Types.RoadSpeedBoosterPurchaseLong, Auto),
        Shared(Types.RoadSpeedBoosterPurchaseMedium, Auto),
        Shared(Types.RoadSpeedBoosterPurchaseShort, Auto),

        // Vehicles
        Own<IDTypeVariantRouteParam>(Types.VehiclePurchase, None, VehicleRules.Buy),
        Own<IDParam<int>>(Types.VehicleSell, None, VehicleRules.Sell),
        Own<IDListUpgradeParam>(Types.VehicleUpgrade, None, VehicleRules.Upgrade),
        Shared<IDTypeVariantLevelParam>(Types.VehicleCreate, Never, VehicleRules.TradeIn, VehicleRules.CheckNew),
        Shared<IDParam<int>>(Types.VehicleRemove, Never, VehicleRules.Remove),
        Shared(Types.VehicleRouteChange, Never),
        Shared(Types.VehicleRefuel, Never),
        Shared(Types.VehicleRefuelAll, Never),
        Own<RouteParam>(Types.VehicleRouteDelete, None, VehicleRules.DeleteRoute),
        Own<IDTypeListParam>(Types.VehicleRouteDeleteMulti, None, VehicleRules.DeleteRoutes),
        Shared<TypeAndLevelParam>(Types.VehicleUnlock, Auto, VehicleRules.Unlock),
        Shared<TypeAndLevelListParam>(Types.VehicleUnlockMulti, Same, VehicleRules.UnlockSeveral),
        Shared(Types.VehicleMarkNewClear, None),
        Shared(Types.SetLastUnlockedVehicleType, None),
        Shared(Types.SetLastUsedVehicleType, None),
        Shared<GarageUpgradeParam>(Types.GarageLevelUpgrade, None, VehicleRules.CheckGarage),
        Shared(Types.StartRepairingBrokenVehicle, Never),
        Shared(Types.InstantCompleteBrokenVehicleRepair, None),
        Shared(Types.RemoveBrokenVehicle, None),

        // Buildings
        Shared<DataChildFacilityCreationParam>(Types.BusStopCreation, None, BuildingRules.CheckNew),
        Shared<DataChildFacilityCreationParam>(Types.GasStationCreation, Auto, BuildingRules.CheckNew),
        Shared<FactoryCreationParam>(Types.FacilityCreation, Auto, FacilityRules.BeginConstruction, FacilityRules.CheckNew),
        Own<WarehouseCreationParam>(Types.WarehouseCreation, None, BuildingRules.BuildWarehouse),
        Shared(Types.BusStopRemove, Auto),
        Shared(Types.GasStationRemove, Auto),
        Own<IDParam<int>>(Types.WarehouseRemove, None, BuildingRules.RemoveWarehouse),
        Own<IDParam<int>>(Types.BusStopUpgrade, None, BuildingRules.UpgradeBusStop),
        Own<IDParam<int>>(Types.GasStationUpgrade, None, BuildingRules.UpgradeGasStation),
        Own<IDParam<int>>(Types.WarehouseUpgrade, None, BuildingRules.UpgradeWarehouse),
        Shared<LevelParam>(Types.BusStopUnlockCount, Same, BuildingRules.UnlockBusStopCount),
        Shared<LevelParam>(Types.BusStopUnlockLevel, Same, BuildingRules.UnlockBusStopLevel),
        Shared<LevelParam>(Types.GasStationUnlockCount, Same, BuildingRules.UnlockGasStationCount),
        Shared<LevelParam>(Types.GasStationUnlockLevel, Same, BuildingRules.UnlockGasStationLevel),
        Shared<TypeLevelAndWarehouseCategoryParam>(Types.WarehouseUnlockCount, Same, BuildingRules.UnlockWarehouseCount),
        Shared<LevelAndWarehouseCategoryParam>(Types.WarehouseUnlockLevel, Same, BuildingRules.UnlockWarehouseLevel),
        Own<IDAmountParam>(Types.GasStationRefuel, None, BuildingRules.Refuel),
        Own<IDTypeParam>(Types.WarehouseClear, None, BuildingRules.ClearWarehouse),
        Own<DataChildFacilityCreationParam>(Types.FacilityRelocation, None, BuildingRules.Move),
        Own<FacilityUpgradeParam>(Types.FacilityUpgradeInvestment, None, FacilityRules.Invest),
        Own<FacilityUpgradeParam>(Types.FacilityBuildCompleted, Same, FacilityRules.EndConstruction, FacilityRules.IsUnderConstruction),
        Own<FacilityUpgradeParam>(Types.FacilityUpgradeComplete, Same, FacilityRules.EndUpgrade, FacilityRules.CanEndUpgrade),
        Shared(Types.FacilitySupplyBoosterPurchaseLong, Never),
        Shared(Types.FacilitySupplyBoosterPurchaseMedium, Never),
        Shared(Types.FacilitySupplyBoosterPurchaseShort, Never),
        Shared<PlaceableBuildingCreationParam>(Types.PlaceableBuildingBuy, Auto, BuildingRules.BuyDecoration),
        Shared<PlaceableBuildingCreationParam>(Types.PlaceableBuildingCreation, Never, BuildingRules.CheckNewDecoration),
        Own<PlaceableBuildingCreationParam>(Types.PlaceableBuildingRelocation, Never, BuildingRules.MoveDecoration),
        Own<IDParam<int>>(Types.StashBuilding, Never, BuildingRules.StashDecoration),
        Shared(Types.CheckNewPlaceableBuilding, None),
        Shared(Types.BusStopCheck, None),
        Shared(Types.GasStationCheck, None),
        Shared<CheckBuildingParam>(Types.WarehouseChecked, None, BuildingRules.CheckCard),

        // Requests
        Shared(Types.CityRequestCreation, Auto),
        Own<IDTypeParam>(Types.FacilityRequestCollection, None, RequestRules.Collect),
        Shared<IDListParam<int>>(Types.CollectAllRequests, Never, RequestRules.FinishAll),
        Shared<RequestParam>(Types.FacilityRequestInstantComplete, Never, RequestRules.IsOpen),
        Own<RequestCreationRequestParam>(Types.RerollRequest, Same, RequestRules.Replace),
        Own<RequestCreationRequestParam>(Types.ReplenishRequest, Other, RequestRules.Replenish),
        Own<RequestCreationRequestParam>(Types.CityRequestRefreshAll, Same, RequestRules.ReplaceAll),
        Shared(Types.SandboxRequestGenerationState, None),
        Shared(Types.SandboxSimulationState, None),
        Shared(Types.SetFasterSimulationState, None),

        // The player and his company
        Shared<AmountParam<int>>(Types.AddCoins, Never, PlayerRules.CheckCoins),
        Shared<AmountParam<int>>(Types.AddNotes, Never, PlayerRules.CheckNotes),
        Shared<AmountParam<int>>(Types.AddFuel, Never, PlayerRules.CheckFuel),
        Shared<AmountParam<int>>(Types.AddExperience, Never, PlayerRules.CheckExperience),
        Shared<AmountParam<int>>(Types.AddEventTickets, Never, PlayerRules.CheckTickets),
        Shared<PlayerTokenParam>(Types.AddTokens, Never, PlayerRules.CheckTokens),
        Shared<PlayerTokenParam>(Types.ProcessTokens, Never, PlayerRules.CheckTokens),
        Own<IDTimestampParam<string>>(Types.CoinPurchase, Same, PlayerRules.BuyCoins),
        Own<IDTimestampParam<string>>(Types.FuelPurchase, Same, PlayerRules.BuyFuel),
        Own<AmountParam<long>>(Types.PlayerConvertNotesToCoins, Never, PlayerRules.ExchangeNotes),
        Shared(Types.PlayerFuelCollected, None),
        Own<AmountParam<int>>(Types.PlayerNotesCollected, None, PlayerRules.CollectNotes),
        Own<LevelUpParam>(Types.PlayerLevelUpCompleted, None, PlayerRules.LevelUp, PlayerRules.CheckLevel),
        Own<NameParam>(Types.PlayerCompanyNameTest, Same, CompanyRules.TestName),
        Own<CompanyInfoParam>(Types.PlayerCompanyInfoApply, Same, CompanyRules.TryApply),
        Own<NoDataParam>(Types.PlayerNamingDialogSeen, None, PlayerRules.CloseNamingDialog),
        Own<GamePlayStartParam>(Types.GamePlayStart, None, PlayerRules.StartPlaying),
        Own<DateParam<string>>(Types.PlayerSessionStart, None, PlayerRules.StartSession),
        Shared(Types.PlayerChangeLanguage, None),
        Own<IsOnParam>(Types.NotificationSetting, None, PlayerRules.SetNotifications),
        Shared(Types.PlayerAdConsentUseTargeted, None),
        Shared(Types.AppReviewPrompted, None),
        Shared(Types.AppReviewRateSelected, None),
        Own<NoDataParam>(Types.JoinDiscord, None, PlayerRules.JoinCommunity),

        // The harbour
        Shared<ShipCreationParam>(Types.ShipPurchase, Never, HarbourRules.CheckNewShip),
        Shared(Types.ShipUpgrade, Never),
        Shared<IDAmountParam>(Types.ShipRefuel, Never, HarbourRules.CheckRefuel),
        Shared<IDParam<int>>(Types.SeaportUpgrade, Never, HarbourRules.OfferDeals),
        Shared<TradeDealDataParam>(Types.TradeDealAccept, Never, HarbourRules.CheckDeal),
        Shared<IDIndexParam>(Types.VoyageAbort, Never, HarbourRules.OfferDeal),
        Shared<IDIndexParam>(Types.VoyageClaimRewards, Auto, HarbourRules.Arrive),
        Shared(Types.TradeDealRequestGenerate, Auto),
        Shared(Types.TradeDealRegenerate, None),
        Shared<CaptainLogParam>(Types.CreateCaptainLog, None, HarbourRules.CheckLogEntry),
        Shared(Types.EntityContainerPayRequirement, None),
        Shared(Types.SetLastUnlockedShipType, None),
        Shared<TypeAndLevelParam>(Types.ShipUnlock, Auto, HarbourRules.UnlockShip),
        Shared<TypeAndLevelListParam>(Types.ShipUnlockMulti, Auto, HarbourRules.UnlockShips),
        Shared<LevelParam>(Types.SeaportUnlock, Auto, HarbourRules.UnlockSeaport),
        Shared<IDParam<int>>(Types.EntityContainerOpen, Auto, HarbourRules.CanOpen),
        Shared<ContainerParam>(Types.EntityContainerSeaportOpen, Auto, HarbourRules.CanBuildSeaport),
        Shared<MultiRequestParam>(Types.EntityContainerCreateRequests, Auto, HarbourRules.IsNotAsking),

        Shared<TutorialModuleParam>(Types.TutorialModuleCheckpointTrigger, Auto, PlayerRules.CheckModule),
        Shared(Types.TutorialModuleReset, Auto),
        Shared<TutorialModuleParam>(Types.TutorialModuleSetDone, Auto, PlayerRules.CheckModule),

        .. ShoppingRows(),
        .. InventoryRows(),
        .. DailyRewardsRows(),
        .. JobsRows(),
        .. LiveEventsRows(),
        .. AlliancesRows(),
        .. ChatRows(),
        .. ServicesRows(),
        .. CheatsRows(),

        .. Ignore("a reminder lives for one session only", Types.UIReminderStart, Types.UIReminderEnd),
        .. Ignore(Private, Types.AccountAppleLogin, Types.AccountAppleLogout, Types.NotificationToken),
        .. Ignore(
            FromServer,
            Types.AllianceMemberJoin, Types.AllianceMemberLeave, Types.AllianceProjectForceSwitch, Types.AllianceProjectProgress, Types.AllianceProjectSwitch, Types.AllianceProjectTasksGenerated,
            Types.CheatStatusChanged, Types.ConsoleActivate, Types.ContractCompletedNotification, Types.CreateBrokenVehicle, Types.EventEnd, Types.EventStart, Types.Expunged,
            Types.FacilityUpgradeStart, Types.FacilityUpgradeStop, Types.FriendAdd, Types.MessageCreate, Types.ModifyShipSpeedScale, Types.OfferwallDebug, Types.PlayerIAPBundleOffer,
            Types.PlayerIAPSubscriptionClear, Types.PlayerProductPackStop, Types.PlayerResetProgress, Types.PlayerRewardedAdFallback, Types.PlayerSurveyCompletion, Types.ProfileBorder,
            Types.ProfileCompanyInfo, Types.ProfileCompanyName, Types.ProfileCompanyValue, Types.ProfileLevel, Types.ProfileOffline, Types.ProfileOnline, Types.ProfileSet, Types.Replaced,
            Types.ShipCreate, Types.ShipSell, Types.ShopDailyRewardGenerated, Types.StopBooster, Types.SupportChatSuspension, Types.SupportCoins, Types.SupportNotes, Types.SupportTickets,
            Types.TradeDealRequestRefresh, Types.UpdateBoosters),
        .. Ignore(Links, Types.Handshake, Types.Init, Types.Ping),
    ];

    private static readonly Dictionary<string, EventRule> ByName = All.ToDictionary(rule => rule.Type.ToString());

    public static EventRule Find(SimulationDataPacket packet) =>
        ByName.GetValueOrDefault(packet.Type) ?? throw new InvalidDataException("there is no such event");

    // A method that gives a bool is a check, and runs before anything changes; one that gives nothing is work, and comes after.

    /// <summary>Both ends apply it by the same code.</summary>
    private static EventRule Shared(Types type, Answer answer) => new EventRule.Shared(type, answer);

    private static EventRule Shared<T>(Types type, Answer answer, Func<World, T, bool> check) where T : ParamBase =>
        new EventRule.Of<T>(type, answer) { IsShared = true, Check = check };

    private static EventRule Shared<T>(Types type, Answer answer, Action<World, T> work, Func<World, T, bool>? check = null) where T : ParamBase =>
        new EventRule.Of<T>(type, answer) { IsShared = true, Check = check, Work = work };

    /// <summary>The code that both ends have leaves it to the server.</summary>
    private static EventRule Own<T>(Types type, Answer answer, Action<World, T> work, Func<World, T, bool>? check = null) where T : ParamBase =>
        new EventRule.Of<T>(type, answer) { Check = check, Work = work };

    private static EventRule Own<T>(Types type, Answer answer, Func<World, T, bool> tryWork) where T : ParamBase =>
        new EventRule.Of<T>(type, answer) { Check = tryWork };

    private static IEnumerable<EventRule> Ignore(string reason, params Types[] types) => types.Select(type => new EventRule.Ignored(type) { Reason = reason });
}
