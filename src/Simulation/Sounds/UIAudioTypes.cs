/*
 * Names the sounds that callers hand to ISoundPresenter.Play. No member has an explicit number, so
 * each one's number is its position, counted from zero.
 */
namespace Simulation.Sounds;

/// <summary>The sounds of the interface. Their numbers are known to both ends.</summary>
public enum UIAudioTypes
{
    /// <summary>
    /// None is 0, Confirm 1, Cancel 2, and so on to GainFuel at 13. A name inserted after Cancel
    /// would make Tap 4 instead of 3 and shift everything behind it, so the two ends would disagree
    /// unless both changed together.
    /// </summary>
    None, Confirm, Cancel, Tap, Click, Open, OpenVar1, Close, CloseVar1, Notification, GainCoinsSellVehicle, GainCoins, GainNotes, GainFuel,
    SpendCoins, SpendNotes, SpendFuel, EnterGame, PlayerLevelUp, ContractCompletedBronze, ContractCompletedSilver, ContractCompletedGold,
    /// <summary>
    /// RequestCompletedMedium, number 23, also plays when a wreck's repair completes.
    /// </summary>
    RequestCompletedSmall, RequestCompletedMedium, RequestCompletedLarge, AreaUnlocked, CityLevelUp, DailyRewardsMinor,
    DailyRewardsModerate, DailyRewardsMajor, SequenceTickGoods, SequenceTickCoins, SequenceTickNotes, SequenceTickFuel,
    SequenceTickPlayerXp, SequenceTickCityXp, SequenceFlipCard, SequenceGainStars, UpgradeVehicle, UpgradeRoad, UpgradeGasStation,
    UpgradeBusStop, RemoveVehicle, RemoveRoad, RemoveGasStation, RemoveBusStop, ParkVehicle, PlaceVehicle, PlaceGasStation, PlaceBusStop,
    SelectVehicle, SelectRoad, SelectGeneric, SelectRoute, SelectRouteStart, SelectRouteEnd, BoostRoad, BoostSupplyProduct,
    BoostSupplyIngredient, PurchaseInstaFill, PurchaseInstaComplete, PurchaseExtraDrivers, PurchaseInfiniteRequests, PurchaseDoubleRewards,
    PurchaseNotes, PurchaseCoins, PurchaseFuel, CityReceivesGoods, CityRequestCompleted, FactoryReceivesGoods, GasStationRefuel,
    VehicleRefuel, BuildRoadStep, StreetLampStep, ContextMenuOpen, ContextMenuClose, MenuSwipeRight, MenuSwipeLeft, ToggleOn, ToggleOff,
    /// <summary>
    /// NotificationVar1 and DailyRewardsDoubled stand far from their relatives above; sorting them
    /// by subject would renumber the members in between.
    /// </summary>
    Error, RequestAppear, NotificationVar1, DailyRewardsDoubled, MassUpgradeVehicle, DailyRewardClaimed, PurchaseVehicle, BuildingPopUp,
    ContractReroll, ContractAccept, ContractGetNew, RemoveRoute, PurchaseUnlockLevel, CompletedSequenceStep1, CompletedSequenceStep2,
    CompletedSequenceStep3, BuildRoad, PlayerLevelUpAmbient, SequenceDealCard, SequenceHideShield, GainPlayerXp, GainVehicle, GainBooster,
    GainDecoration, ClearWarehouse, UpgradeFacility, RemovePlaceableBuilding, UpgradeSeaport, UpgradeShip, GainTokens, ShipPurchase,
    ShipRefuel, ShipArrive, ShipDepart, SliderTick, TradeDealTap, TradeDealAccept, TradeDealCancel, TradeDealAbort, TradeDealRegenerate,
    TradeDealClaim, OpenShipShop, PaySeaportRequirement, UnlockSeaport, ChatMessageReceived, ChatMessageSent, ChatChannelSelect,
    /// <summary>
    /// A new sound goes after GainEventTickets, where it leaves the existing numbers alone.
    /// </summary>
    TutorialDialog, RoadBuildConnect, RoadBuildMove, GainEventTickets,
}
