/*
 * Decides what becomes of a packet by the name of its type. The rows in All are made by the small
 * factories at the end of the class, which sort a handler into Check or Work, and ByName then
 * indexes the rows by the text of their type. Find turns a packet into its rule and throws when
 * there is none, while the yes-or-no methods that take a packet answer false for an unknown type
 * and otherwise consult fixed sets of types. The state is static and filled once, before its first
 * use, and All has to be filled before ByName.
 */
using Server.Rules.Alliances;
using Server.Rules.Chat;
using Server.Rules.Goods;
using Server.Rules.Jobs;
using Server.Rules.LiveEvents;
using Server.Rules.Places;
using Server.Rules.Players;
using Server.Rules.Services;
using Server.Rules.Traffic;
using Server.Worlds;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Account;
using Simulation.Protocol.Payloads.Alliances;
using Simulation.Protocol.Payloads.Chat;
using Simulation.Protocol.Payloads.Contracts;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Protocol.Payloads.LiveEvents;
using Simulation.Protocol.Payloads.Places;
using Simulation.Protocol.Payloads.Profiles;
using Simulation.Protocol.Payloads.Shopping;
using Simulation.Protocol.Payloads.Traffic;
using static Server.Rules.Answer;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

/// <summary>Everything that a client can send, and what becomes of it. A type that isn't here is none.</summary>
public static class EventTable
{
    /// <summary>
    /// Reason for the account login, account logout and notification token rows. These types are
    /// known but unwanted, so they need a row: without one, Find would throw for them as it does
    /// for a name that nobody has heard of. The row names no payload type, check or work, so no
    /// rule method gets to see what such a packet carries.
    /// </summary>
    private const string Private = "nothing here needs it, and it tells who somebody is";
    /// <summary>
    /// Reason for types that belong to the protocol but go the other way. A client that sends one
    /// gets an ignored rule, not a handler. Mind the similar names when adding a row:
    /// FacilityUpgradeStart is ignored with this reason while FacilityUpgradeComplete has a
    /// handler, and PlayerResetProgress is ignored while PlayerResetProgressCheat is a cheat with
    /// work of its own. A type that clients are to send from now on has to leave this list when it
    /// gets its real row, since a type may have only one.
    /// </summary>
    private const string FromServer = "only a server sends it";
    /// <summary>
    /// Reason for Handshake, Init and Ping. They have rows only so that the table knows them;
    /// nothing in the table acts on them. As with the other ignored types, the reason itself
    /// matters to the code: DependsOnItsMoment tests whether it is null, so a row built with this
    /// text never counts as depending on its moment.
    /// </summary>
    private const string Links = "it belongs to the link itself";

    /// <summary>
    /// A row reads: payload type, packet type, answer, then the handlers. Lookups go by type, so
    /// the order of rows has no effect and the groups are only for reading. With two handlers the
    /// work is written first and the check second, although the check runs first: FacilityCreation
    /// has BeginConstruction as its work and CheckNew as its check. A row without a payload type,
    /// such as RoadRemoval, has no check of its own here. The spread rows from Ignore and Cheats
    /// become ordinary elements of the list, so the rule of one row for each type holds for them
    /// too.
    /// </summary>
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

        // The guided start
        Shared<TutorialModuleParam>(Types.TutorialModuleCheckpointTrigger, Auto, PlayerRules.CheckModule),
        Shared(Types.TutorialModuleReset, Auto),
        Shared<TutorialModuleParam>(Types.TutorialModuleSetDone, Auto, PlayerRules.CheckModule),

        // The shop
        Own<StorePurchaseParam>(Types.PlayerProductPackPurchase, Other, ShopRules.Buy), // the same type, but the store has more to say in it
        Shared<TypeStampParam>(Types.PlayerProductPackSubscription, Same, ShopRules.Subscribe),
        Own<IDTimestampParam<string>>(Types.ActivateSubscription, Same, static (world, data) => ShopRules.SwitchRenewal(world, data, isOn: true)),
        Own<IDTimestampParam<string>>(Types.CancelSubscription, Same, static (world, data) => ShopRules.SwitchRenewal(world, data, isOn: false)),
        Own<AmountParam<List<int>>>(Types.OfferwallCompletion, Never, ShopRules.CollectOfferwall),
        Shared(Types.ShowBundlePopup, None),

        // The inventory
        Shared<InventoryEntityParam>(Types.InventoryEntityAdd, Never, InventoryRules.CheckNew),
        Shared<InventoryEntityParam>(Types.InventoryEntityRemove, Never, InventoryRules.TakeOne),
        Shared<InventoryReplaceEntityParam>(Types.InventoryEntityReplace, Never, InventoryRules.TakeSome),
        Shared(Types.InventoryEntitySupportSeen, None),
        Shared<InventoryUpgradeParam>(Types.InventoryLevelUpgrade, None, InventoryRules.CheckUpgrade),
        Shared<BoosterCreationParam>(Types.StartBooster, Never, ShopRules.CheckBooster),

        // Daily rewards
        Own<NoDataParam>(Types.CalendarDailyRewardsGenerated, None, DailyRewardRules.BeginMonth),
        Own<TimestampParam>(Types.CalendarDailyRewardAdvanced, None, static (world, data) => DailyRewardRules.Visit(world, world.Player.CalendarRewards, data)),
        Own<IDTimestampParam<int>>(Types.CalendarDailyRewardClaimed, None, static (world, data) => DailyRewardRules.TryClaim(world, world.Player.CalendarRewards, data)),
        Own<IDParam<int>>(Types.CalendarMarkRewardAsClaimed, None, static (world, data) => DailyRewardRules.TryKeep(world.Player.CalendarRewards, data)),
        Own<IDFlagParam>(Types.CalendarDailyRewardReclaimed, None, DailyRewardRules.ReclaimDay),

        Own<IDParam<int>>(Types.ConsecutiveDailyRewardsGenerated, None, DailyRewardRules.BeginStreak),
        Own<TimestampParam>(Types.ConsecutiveDailyRewardAdvanced, None, static (world, data) => DailyRewardRules.Visit(world, world.Player.ConsecutiveRewards, data)),
        Own<IDParam<int>>(Types.ConsecutiveDailyRewardClaimed, None, static (world, data) => DailyRewardRules.TryClaim(world, world.Player.ConsecutiveRewards, data)),
        Own<IDParam<int>>(Types.ConsecutiveMarkRewardAsClaimed, None, static (world, data) => DailyRewardRules.TryKeep(world.Player.ConsecutiveRewards, data)),
        Own<IDTimestampParam<int>>(Types.ConsecutiveDailyRewardRedeemed, None, DailyRewardRules.RecoverStreak),

        Own<IDParam<int>>(Types.ProgressiveDailyRewardsGenerated, None, DailyRewardRules.BeginCounting),
        Own<TimestampParam>(Types.ProgressiveDailyRewardAdvanced, None, static (world, data) => DailyRewardRules.Visit(world, world.Player.ProgressiveRewards, data)),
        Own<IDParam<int>>(Types.ProgressiveDailyRewardClaimed, None, static (world, data) => DailyRewardRules.TryClaim(world, world.Player.ProgressiveRewards, data)),
        Own<IDParam<int>>(Types.ProgressiveMarkRewardAsClaimed, None, static (world, data) => DailyRewardRules.TryKeep(world.Player.ProgressiveRewards, data)),

        Own<IDParam<int>>(Types.AdDailyRewardsGenerated, None, DailyRewardRules.BeginAds),
        Own<IDParam<int>>(Types.AdDailyRewardsUnlocked, None, DailyRewardRules.TryUnlockAd),
        Own<AdRewardParam>(Types.AdDailyRewardsClaimed, None, DailyRewardRules.ClaimAd),

        Own<TimestampParam>(Types.ShopDailyRewardAdvanced, None, static (world, data) => DailyRewardRules.Visit(world, world.Player.ShopRewards, data)),
        Own<NoDataParam>(Types.ShopDailyRewardClaimed, None, DailyRewardRules.TryClaimInShop),
        Own<DeveloperGiftParam>(Types.DeveloperGiftClaimed, None, DailyRewardRules.ClaimGift),

        // Jobs and contracts
        Shared<LevelParam>(Types.CollectGoalsReward, Never, JobRules.Finish),
        Shared<LevelParam>(Types.MarkAsCollectedGoalsReward, None, JobRules.Finish),
        Shared(Types.GoalInvokeTaskAction, Never),
        Shared(Types.GoalTrackCollectible, Never),
        Shared<ContractCreationParam>(Types.ContractCreated, Auto, ContractRules.CanOffer),
        Shared(Types.ContractAccepted, Auto),
        Shared<ContractCollectedParam>(Types.ContractCollected, Auto, ContractRules.Finish),

        // Live events
        Own<NoDataParam>(Types.RequestEvent, Other, static (world, _) => world.Schedule.Request()),
        Own<EventParam>(Types.EventSeen, None, LiveEventRules.See),
        Own<EventParam>(Types.EventLeaderboard, Other, LiveEventRules.TellRanking),
        Own<EventIndexParam>(Types.EventTargetCollect, Same, LiveEventRules.TryCollectTarget),
        Own<EventParam>(Types.EventTierCollect, Same, LiveEventRules.TryCollectTier),
        Own<EventParam>(Types.EventTicketPurchase, Same, LiveEventRules.TryBuyTickets),
        Own<EventIndexParam>(Types.EventShopPurchase, Same, LiveEventRules.TryBuyItem),
        Own<EventTimestampParam>(Types.EventTicketAdWatch, Same, LiveEventRules.TryCountAd),
        .. Ignore("only statistics need it", Types.EventPanelOpened, Types.EventPanelClosed),

        // Alliances
        Own<AllianceProfanityCheckParam>(Types.AllianceProfanityCheck, Same, SettingsRules.CheckText),
        Own<AllianceCreationParam>(Types.AllianceCreate, Other, SettingsRules.TryCreate),
        Own<AllianceSettingsParam>(Types.AllianceSettingsEdit, Other, SettingsRules.TryEdit),

        Own<AllianceSearchParam>(Types.AllianceSearch, Other, MembershipRules.Search),
        Own<NoDataParam>(Types.AllianceProjectLeaderboard, Other, MembershipRules.TellRanking),
        Own<AllianceParam>(Types.AllianceJoin, Other, MembershipRules.TryJoin),
        Own<AllianceMemberApplicationParam>(Types.AllianceMemberApplication, Other, MembershipRules.TryApply),
        Own<AllianceTargetParam>(Types.AllianceMemberApplicationAccept, Other, MembershipRules.TryAccept),
        Own<AllianceTargetParam>(Types.AllianceMemberApplicationReject, Other, MembershipRules.TryReject),
        Own<AllianceParam>(Types.AllianceLeave, Other, MembershipRules.TryLeave),
        Own<AllianceTargetParam>(Types.AllianceMemberKick, Other, MembershipRules.TryKick),
        Own<AllianceRoleChangeParam>(Types.AllianceMemberRoleChange, Other, MembershipRules.TryChangeRole),

        Own<AlliancePriceAmountParam>(Types.AllianceCurrencyPurchase, Other, TreasuryRules.TryDonate),
        Own<AllianceLogoParam>(Types.AllianceLogoPurchase, Other, TreasuryRules.TryBuyLogo),
        Own<IDLevelPriceParam>(Types.AllianceBoosterActivate, Other, TreasuryRules.TryActivateBooster),
        Own<IDLevelParam>(Types.AllianceBoosterUpgrade, Other, TreasuryRules.TryUpgradeBooster),
        Own<IDLevelParam>(Types.AlliancePerkUpgrade, Other, TreasuryRules.TryUpgradePerk),

        Own<AllianceProjectTaskSelectionParam>(Types.AllianceTaskSelect, Other, ProjectRules.TrySelect),
        Own<NoDataParam>(Types.AllianceTaskAbandon, Same, ProjectRules.TryAbandon),
        Own<NoDataParam>(Types.AllianceTaskCollect, Other, ProjectRules.TryCollect),
        Own<IDIndexParam>(Types.AllianceProjectRewardsChoose, None, ProjectRules.TryChooseReward),
        Own<ProjectRewardsCollectionParam>(Types.AllianceProjectRewardsCollect, Other, ProjectRules.TryCollectRewards),
        Own<IDParam<int>>(Types.AllianceRequestProjectSwitch, Other, ProjectRules.SwitchWeek),

        Own<DataChildFacilityCreationParam>(Types.CreateAllianceOffice, None, ProjectRules.BuildOffice),
        Shared<RequestCreationParam>(Types.AllianceOfficeRequestCreation, Never, ProjectRules.IsOfficeAsking),
        Shared(Types.AllianceOfficeCheck, None),

        // Chat and friends
        Own<ChatMessageParam>(Types.ChatMessage, Other, ChatRules.TryWrite),
        Shared<ChatTimestampParam>(Types.ChatRead, None, ChatRules.CheckMark),
        Shared<IDParam<string>>(Types.ChatSelect, None, ChatRules.CanSelect),
        Own<IDParam<string>>(Types.ChatReport, Never, ChatRules.TryReport),
        Shared(Types.ChatAgreementAccepted, None),
        Shared(Types.ChatSuspensionAcknowledged, None),
        Shared<NoDataParam>(Types.ChatSuspensionWarningAcknowledged, None, ChatRules.IsWarningDue),

        Own<IDParam<string>>(Types.FriendInvite, Never, FriendRules.TryInvite),
        Own<IDParam<string>>(Types.FriendInviteAccept, Other, static (world, other) => world.Society.Friendships.TryAccept(world.ID, other.ID)),
        Own<IDParam<string>>(Types.FriendInviteCancel, Never, static (world, other) => world.Society.Friendships.Cancel(world.ID, other.ID)),
        Own<IDListParam<string>>(Types.FriendInviteDecline, Never, FriendRules.Decline),
        Own<IDParam<string>>(Types.FriendRemove, Never, static (world, other) => world.Society.Friendships.Remove(world.ID, other.ID)),
        Own<IDParam<string>>(Types.FriendBlock, Never, static (world, other) => world.Society.Friendships.TryBlock(world.ID, other.ID)),
        Own<IDParam<string>>(Types.FriendBlockCancel, Never, static (world, other) => world.Society.Friendships.Unblock(world.ID, other.ID)),
        Shared<IDListParam<string>>(Types.FriendInviteAcceptanceNoted, None, static (world, _) => world.Society.SaveSoon()),

        Own<InvitationReceivedParam>(Types.InvitationReceived, None, FriendRules.TryNoteInvitation),
        Own<IDParam<long>>(Types.MessageRead, None, FriendRules.MarkRead),
        Shared<RewardPlayerParam>(Types.RewardPlayer, Other, FriendRules.TellReward, FriendRules.CheckReward),

        // Advertisements, support and the account
        Shared(Types.CheckNoAds, Auto),
        Own<TypeTimestampParam>(Types.ApplyAdCooldown, None, AdRules.CoolDown),
        Own<RewardedAdPlacementParam>(Types.PlayerRewardedAdWatched, None, AdRules.Count),
        Own<AmountParam<decimal>>(Types.PlayerRewardedAdRevenue, None, AdRules.AddRevenue),

        Own<SupportParam>(Types.SupportMessage, None, SupportRules.StoreMessage),
        Own<LogScreenshotParam>(Types.LogScreenshot, None, SupportRules.StoreLog),
        Own<FromParam>(Types.PlayerResetOrEnableCheats, Other, AccountRules.ResetOrEnableCheats),
        Own<FromParam>(Types.DeletePlayer, Other, AccountRules.Delete),

        // Cheats, only for players whom the server has enabled
        .. Cheats(
        [
            Own<ResetDataParam>(Types.PlayerResetProgressCheat, Other, CheatRules.BeginAgain),
            Own<StateSetParam>(Types.StateSet, Other, CheatRules.CopyCompany),
            Own<AssetsParam>(Types.PlayerCheatResources, None, CheatRules.AddResources),
            Shared(Types.DropCoins, None),
            Shared(Types.DropNotes, None),
            Shared(Types.DropFuel, None),
            Shared(Types.CityExperienceCheat, Never),
            Shared(Types.VoyageForceComplete, Never),
            Shared(Types.TradeDealRequestForceComplete, Never),
            Shared(Types.VehicleLoseFuelAll, Auto),
            Shared<NoDataParam>(Types.ClearAdCooldowns, Same, static (_, _) => true),

            Shared(Types.ContractCompleted, Auto),
            Shared(Types.ContractFailed, Auto),

            Own<DeveloperGiftParam>(Types.DeveloperGiftUnClaimed, None, CheatRules.UnclaimGift),
            Own<NoDataParam>(Types.OfferReset, None, static (world, _) => world.Player.Offers.Clear()),

            Shared<AmountParam<int>>(Types.ForceProjectID, Same, static (_, week) => week.Amount >= 0),
            Shared(Types.InviteRewardClaimed, Auto),
            Shared(Types.ResetGiftsSent, Auto),
        ]),

        // Nothing comes of these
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

    // These decide the fate of an event that a broken link has held up.

    /// <summary>The client has paid at most, and does the rest when it hears the answer.</summary>
    private static readonly HashSet<Types> Questions =
    [
        Types.CoinPurchase, Types.FuelPurchase, Types.PlaceableBuildingBuy,
        Types.FacilityBuildCompleted, Types.FacilityUpgradeComplete,
        Types.RerollRequest, Types.ReplenishRequest, Types.CityRequestRefreshAll, Types.TradeDealRequestGenerate, Types.EntityContainerOpen,
        Types.ContractCreated, Types.ContractCollected,
        Types.EventTargetCollect, Types.EventTierCollect, Types.EventTicketPurchase, Types.EventShopPurchase, Types.EventTicketAdWatch,
        Types.PlayerProductPackPurchase, Types.PlayerProductPackSubscription, Types.ActivateSubscription, Types.CancelSubscription,
        Types.RoadSpeedBoosterPurchaseLong, Types.RoadSpeedBoosterPurchaseMedium, Types.RoadSpeedBoosterPurchaseShort,
        Types.RoadUnlock, Types.VehicleUnlock, Types.VehicleUnlockMulti, Types.ShipUnlock, Types.ShipUnlockMulti, Types.SeaportUnlock,
        Types.BusStopUnlockCount, Types.BusStopUnlockLevel, Types.GasStationUnlockCount, Types.GasStationUnlockLevel,
        Types.WarehouseUnlockCount, Types.WarehouseUnlockLevel,
        Types.PlayerCompanyNameTest, Types.PlayerCompanyInfoApply, Types.ChatMessage,
        Types.AllianceProfanityCheck, Types.AllianceSearch, Types.AllianceProjectLeaderboard, Types.EventLeaderboard, Types.CheckNoAds,
        Types.AllianceCreate, Types.AllianceSettingsEdit, Types.AllianceJoin, Types.AllianceLeave,
        Types.AllianceMemberApplication, Types.AllianceMemberApplicationAccept, Types.AllianceMemberApplicationReject,
        Types.AllianceMemberKick, Types.AllianceMemberRoleChange,
        Types.AllianceCurrencyPurchase, Types.AllianceLogoPurchase, Types.AllianceBoosterActivate, Types.AllianceBoosterUpgrade, Types.AlliancePerkUpgrade,
        Types.AllianceTaskAbandon, Types.AllianceTaskCollect,
    ];

    /// <summary>It doesn't matter when the client hears the answer: that tells nothing new, or from what time on it holds.</summary>
    private static readonly HashSet<Types> OnlyConfirmed =
        [Types.FacilityCreation, Types.GasStationCreation, Types.BusStopRemove, Types.GasStationRemove, Types.ContractAccepted, Types.AllianceTaskSelect];

    /// <summary>Events that have the same effect whenever they arrive.</summary>
    private static readonly HashSet<Types> Timeless =
    [
        Types.AutoSave, Types.PlayerSessionStart, Types.CreateCaptainLog,
        Types.TutorialModuleCheckpointTrigger, Types.TutorialModuleSetDone, Types.TutorialModuleReset,
        Types.FriendInvite, Types.FriendInviteAccept, Types.FriendInviteCancel, Types.FriendInviteDecline, Types.FriendRemove,
        Types.FriendBlock, Types.FriendBlockCancel,
    ];

    /// <summary>By these one player can have others told something. The chat has a pace of its own, and news of companies are gathered.</summary>
    private static readonly HashSet<Types> HeardByOthers =
    [
        Types.FriendInvite, Types.FriendInviteAccept, Types.FriendInviteCancel, Types.FriendInviteDecline, Types.FriendRemove,
        Types.FriendBlock, Types.FriendBlockCancel,
        Types.AllianceCreate, Types.AllianceJoin, Types.AllianceLeave, Types.AllianceSettingsEdit,
        Types.AllianceMemberApplication, Types.AllianceMemberApplicationAccept, Types.AllianceMemberApplicationReject,
        Types.AllianceMemberKick, Types.AllianceMemberRoleChange,
        Types.AllianceCurrencyPurchase, Types.AllianceLogoPurchase, Types.AllianceBoosterActivate, Types.AllianceBoosterUpgrade, Types.AlliancePerkUpgrade,
    ];

    /// <summary>
    /// Has to stay below All: static fields are filled in the order of the text, and further up All
    /// would still be null here. ToDictionary throws on a repeated key, so a second row for a type,
    /// even an ignored one or a cheat, makes the class fail to initialize, and every later use of
    /// it fails as well, not just that event. Keys are compared exactly, including case: a packet
    /// with the type AutoSave finds its row, one with autosave doesn't. The index is never changed
    /// after this, and the rules in it are the same objects as in All.
    /// </summary>
    private static readonly Dictionary<string, EventRule> ByName = All.ToDictionary(rule => rule.Type.ToString());

    /// <summary>
    /// The strict way in: a type without a row ends in an InvalidDataException, so a caller never
    /// gets null and needs no test for it. An ignored type isn't unknown: Ping gives a rule with a
    /// reason, whereas a misspelt name throws. A packet whose Type is null fails earlier, with the
    /// ArgumentNullException of the dictionary. The rule is only looked up here; neither its check
    /// nor its work runs, and whether a cheat is allowed for this player isn't decided either,
    /// because the player's world isn't passed in.
    /// </summary>
    public static EventRule Find(SimulationDataPacket packet) =>
        ByName.GetValueOrDefault(packet.Type) ?? throw new InvalidDataException("there is no such event");

    /// <summary>
    /// The packet carries its type as text and the set holds Types values, so ByName serves as the
    /// translation between them; the rule itself isn't used further. CoinPurchase has a row and is
    /// in Questions, so it gives true; AddCoins has a row but isn't in the set, and an unknown name
    /// has no row, so both give false. The types in Questions have rows that answer Same, Other or
    /// Auto, and none of them Never or None, as a client that waits for an answer needs one. Keep
    /// the set and the answer column in step when changing either.
    /// </summary>
    public static bool IsQuestion(SimulationDataPacket packet) => ByName.TryGetValue(packet.Type, out var rule) && Questions.Contains(rule.Type);

    /// <summary>
    /// Separate from IsQuestion: no type is in both Questions and OnlyConfirmed, so at most one of
    /// the two methods gives true for a packet. Both can give false for a type that does have an
    /// answer. ContractCreated is a question, ContractAccepted is only confirmed, and RoadRemoval,
    /// which answers Auto like these two, is neither. A new row is therefore in neither group until
    /// its type is added to a set by hand, and a type moved from one set to the other should be
    /// taken out of the first.
    /// </summary>
    public static bool IsOnlyConfirmed(SimulationDataPacket packet) => ByName.TryGetValue(packet.Type, out var rule) && OnlyConfirmed.Contains(rule.Type);

    /// <summary>
    /// Three conditions, each of which can make it false: the type has a row, the row has no
    /// reason, which leaves out what Ignore built, and the type isn't in Timeless. AutoSave fails
    /// the third, UIReminderStart the second, an unknown name the first; an ordinary event such as
    /// RoadCreation passes them all. True is thus the default for a new row, and a type has to be
    /// put into Timeless to be exempt. This isn't the opposite of IsQuestion: CoinPurchase is a
    /// question and isn't timeless, so both can be true for one packet.
    /// </summary>
    public static bool DependsOnItsMoment(SimulationDataPacket packet) =>
        ByName.TryGetValue(packet.Type, out var rule) && rule.Reason is null && !Timeless.Contains(rule.Type);

    /// <summary>
    /// Takes the rule instead of the packet, so the caller has to have found it already, and an
    /// unknown type can't reach this point by way of Find. Membership is by hand and not by name or
    /// answer: AllianceJoin is in the set, but AllianceSearch and AllianceTaskSelect aren't,
    /// although their rows answer Other too, and FriendInvite is in it although its row answers
    /// Never. The seven friend types are in Timeless as well, so they are heard by others and yet
    /// don't depend on their moment.
    /// </summary>
    public static bool IsHeardByOthers(EventRule rule) => HeardByOthers.Contains(rule.Type);

    // A method that gives a bool is a check, and runs before anything changes; one that gives nothing is work, and comes after.

    /// <summary>Both ends apply it by the same code.</summary>
    private static EventRule Shared(Types type, Answer answer) => new EventRule.Shared(type, answer);

    /// <summary>
    /// Chosen when the only handler returns a bool, and leaves Work unset. The compiler picks
    /// between this and the next overload by the handler's return type, so changing a method from
    /// bool to void moves its row from Check to Work without any edit in the table. A lambda can
    /// serve as well: for ForceProjectID the check is that the amount isn't negative, so 0 passes
    /// and -1 doesn't, while the one for ClearAdCooldowns lets everything through. T must be the
    /// payload type that the handler takes, and a mismatch doesn't compile.
    /// </summary>
    private static EventRule Shared<T>(Types type, Answer answer, Func<World, T, bool> check) where T : ParamBase =>
        new EventRule.Of<T>(type, answer) { IsShared = true, Check = check };

    /// <summary>
    /// For shared events that need something done by the server in addition, optionally behind a
    /// check. VehicleRemove gives only work, so Check stays null; VehicleCreate gives TradeIn as
    /// work and CheckNew as check. The parameters stand in the opposite order to that in which they
    /// run, but swapping two named methods doesn't compile, since a method that returns a bool
    /// doesn't convert to an Action, nor one that returns nothing to a Func. Work has no way to
    /// refuse by its return value, so whatever can be wrong with the payload belongs in the check.
    /// </summary>
    private static EventRule Shared<T>(Types type, Answer answer, Action<World, T> work, Func<World, T, bool>? check = null) where T : ParamBase =>
        new EventRule.Of<T>(type, answer) { IsShared = true, Check = check, Work = work };

    /// <summary>The code that both ends have leaves it to the server.</summary>
    private static EventRule Own<T>(Types type, Answer answer, Action<World, T> work, Func<World, T, bool>? check = null) where T : ParamBase =>
        new EventRule.Of<T>(type, answer) { Check = check, Work = work };

    /// <summary>
    /// For methods that decide and act in one call: the method is stored as Check, and there is no
    /// Work to follow, so whatever the event is to change has to happen inside it. Its bool is the
    /// only result that the rule keeps. This is why a method such as TryBuyTickets stands alone in
    /// its row, while LevelUp, which returns nothing, has CheckLevel beside it. Where a lambda
    /// merely calls a method that returns a bool, it would fit Action as well, but C# prefers the
    /// delegate with a result, so it still ends up here.
    /// </summary>
    private static EventRule Own<T>(Types type, Answer answer, Func<World, T, bool> tryWork) where T : ParamBase =>
        new EventRule.Of<T>(type, answer) { Check = tryWork };

    /// <summary>
    /// Makes one rule for each type, all with the same reason: the call with Links yields three
    /// rows, for Handshake, Init and Ping. No answer is passed, unlike in the other factories. The
    /// reason has to be a text and not null, because DependsOnItsMoment recognises ignored events
    /// by it. Select is lazy, but the spread in All goes through it once while the list is being
    /// filled, so the rules exist once and aren't made anew for each lookup. Without any types the
    /// result is empty and adds nothing to the table.
    /// </summary>
    private static IEnumerable<EventRule> Ignore(string reason, params Types[] types) => types.Select(type => new EventRule.Ignored(type) { Reason = reason });

    /// <summary>
    /// Wraps finished rules instead of marking them, so a cheat is written with the same Own and
    /// Shared as any other row and keeps its answer, check and work inside the wrapper. A cheat
    /// belongs within the brackets of this call: the same row placed outside them would compile and
    /// be an ordinary event, open to players without cheats. The wrapper is indexed in ByName by
    /// its Type like other rules, so a cheat can't share a type with an ordinary row. As with
    /// Ignore, the lazy Select is run once, by the spread in All.
    /// </summary>
    private static IEnumerable<EventRule> Cheats(EventRule[] rules) => rules.Select(rule => new EventRule.Cheat(rule));
}
