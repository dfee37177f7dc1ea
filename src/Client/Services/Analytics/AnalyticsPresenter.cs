/*
 * Turns calls about what has happened in the game into calls on the static AnalyticsManager. The
 * class has no fields, so no call here depends on an earlier one. Many methods forward their
 * arguments in one line, some taking single values out of the object they get. The others switch
 * on the runtime type of an entity, on a packet type or on a shop item to choose the event. Those
 * switches have no default: a value without a case is counted nowhere and raises no error, so a
 * new kind needs its own case.
 */
using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.LiveEvents;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Vehicles;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Client.Services.Analytics;

/// <summary>Has what the model does counted.</summary>
internal sealed class AnalyticsPresenter : IAnalyticsPresenter
{
    /// <summary>
    /// The runtime type of the entity chooses the event, and cost is passed on as it is. A
    /// FacilityData has no case here, unlike in BuildingMoved, so creating one sends nothing.
    /// </summary>
    public void BuildingCreated(SandboxDataChildEntity building, int cost)
    {
        switch (building)
        {
            case BusStopData: AnalyticsManager.BusStopCreate(cost); break;
            case GasStationData: AnalyticsManager.GasStationCreate(cost); break;
            case AllianceOfficeData: AnalyticsManager.AllianceOfficePurchase(cost); break;
            // Warehouses and placeables come in several sorts, so their case binds a variable to
            // read the category or type from TypeInfo. The cases above need only the type test.
            case WarehouseData warehouse: AnalyticsManager.WarehouseCreate(cost, warehouse.TypeInfo.Category); break;
            case PlaceableBuildingData decoration: AnalyticsManager.PlaceableCreate(cost, decoration.TypeInfo.Type); break;
        }
    }

    /// <summary>
    /// Works like BuildingCreated but takes a Price. Of that price the events get the amount alone,
    /// except for facilities, which also report the currency.
    /// </summary>
    public void BuildingMoved(SandboxDataChildEntity building, Price cost)
    {
        // The cast cuts off any fraction: an amount of 12.7 would be reported as 12.
        var price = (int)cost.Amount;
        switch (building)
        {
            case BusStopData: AnalyticsManager.BusStopMove(price); break;
            case GasStationData: AnalyticsManager.GasStationMove(price); break;
            case AllianceOfficeData: AnalyticsManager.AllianceOfficeMove(price); break;
            case WarehouseData warehouse: AnalyticsManager.WarehouseMove(price, warehouse.TypeInfo.Category); break;
            case PlaceableBuildingData decoration: AnalyticsManager.PlaceableMove(price, decoration.TypeInfo.Type); break;
            // The only case that passes the currency. Here the type name comes before the price,
            // while the warehouse and placeable cases put the price first.
            case FacilityData facility: AnalyticsManager.FacilityMove(facility.TypeName, price, cost.Currency); break;
        }
    }

    /// <summary>
    /// The packet type tells two things at once: which building it is, and whether its count or its
    /// level was unlocked. The category reaches only the two warehouse events; for bus stops and
    /// gas stations it is ignored, so any value will do there.
    /// </summary>
    public void BuildingUnlocked(Types unlock, int level, int notes, Parameters.WarehouseCategory category)
    {
        switch (unlock)
        {
            case Types.BusStopUnlockCount: AnalyticsManager.BusStopUnlockCount(level, notes); break;
            case Types.BusStopUnlockLevel: AnalyticsManager.BusStopUnlockLevel(level, notes); break;
            case Types.GasStationUnlockCount: AnalyticsManager.GasStationUnlockCount(level, notes); break;
            case Types.GasStationUnlockLevel: AnalyticsManager.GasStationUnlockLevel(level, notes); break;
            case Types.WarehouseUnlockCount: AnalyticsManager.WarehouseUnlockCount(level, notes, category); break;
            case Types.WarehouseUnlockLevel: AnalyticsManager.WarehouseUnlockLevel(level, notes, category); break;
        }
    }

    /// <summary>
    /// The duration of the booster lies in the packet type alone and ends up in the choice of
    /// method, not in an argument. A booster for all roads does not come this way but through
    /// ShopItemBought.
    /// </summary>
    public void RoadBoosterBought(Types purchase, int lengthKm, int notes)
    {
        switch (purchase)
        {
            case Types.RoadSpeedBoosterPurchaseLong: AnalyticsManager.RoadSpeedBoosterPurchaseLong(lengthKm, notes); break;
            case Types.RoadSpeedBoosterPurchaseMedium: AnalyticsManager.RoadSpeedBoosterPurchaseMedium(lengthKm, notes); break;
            case Types.RoadSpeedBoosterPurchaseShort: AnalyticsManager.RoadSpeedBoosterPurchaseShort(lengthKm, notes); break;
        }
    }

    /// <summary>
    /// Built like RoadBoosterBought, with the cargo in place of the road length. Any other packet
    /// type falls through without an event.
    /// </summary>
    public void SupplyBoosterBought(Types purchase, string cargo, int notes)
    {
        switch (purchase)
        {
            case Types.FacilitySupplyBoosterPurchaseLong: AnalyticsManager.FacilitySupplyBoosterPurchaseLong(cargo, notes); break;
            case Types.FacilitySupplyBoosterPurchaseMedium: AnalyticsManager.FacilitySupplyBoosterPurchaseMedium(cargo, notes); break;
            case Types.FacilitySupplyBoosterPurchaseShort: AnalyticsManager.FacilitySupplyBoosterPurchaseShort(cargo, notes); break;
        }
    }

    /// <summary>
    /// The same request and notes go out in every case; only the kind of facility that owns the
    /// request decides under which event. Cases are tried from top to bottom, so a class derived
    /// from one of these would have to stand above its base to get an event of its own.
    /// </summary>
    public void RequestInstantlyCompleted(SandboxDataChildFacility facility, TransportableRequest request, int notes)
    {
        switch (facility)
        {
            case CityData: AnalyticsManager.CityRequestInstantPurchase(request, notes); break;
            case FacilityData: AnalyticsManager.FacilityRequestInstantPurchase(request, notes); break;
            case ShipData: AnalyticsManager.ShipRequestInstantComplete(request, notes); break;
            case EntityContainerData: AnalyticsManager.EntityContainerRequestInstantPurchase(request, notes); break;
        }
    }

    public void RequestRouteCreated(TransportableRequest request, SandboxDataChildFacility source) =>
        AnalyticsManager.RequestRouteCreate(request, source);

    /// <summary>
    /// The list goes on whole in a single call, also when it is empty.
    /// </summary>
    public void RequestsCollected(List<TransportableRequest> requests) => AnalyticsManager.RequestCollectMany(requests);
    public void RoadsUpgraded(int level, int count, Price price) => AnalyticsManager.RoadUpgrade(level, count, price);
    public void GasStationRefuelled(int fuel) => AnalyticsManager.GasStationRefuel(fuel);

    public void VehicleBought(string type, Price price) => AnalyticsManager.VehiclePurchase(type, price);
    public void VehicleSold(string type, int level, int refund) => AnalyticsManager.VehicleSell(type, level, refund);
    public void VehiclesUpgraded(string type, int level, int count, Price price) => AnalyticsManager.VehicleUpgrade(type, level, count, price);
    /// <summary>
    /// The variant or type and the level are read from the vehicle during the call, so the event
    /// shows the vehicle as it is then.
    /// </summary>
    public void VehicleRefueled(VehicleData vehicle) => AnalyticsManager.VehicleRefuel(vehicle.VariantOrType, vehicle.Level);
    public void GarageUpgraded(int level, int notes) => AnalyticsManager.GarageUpgrade(level, notes);

    public void SeaportOpened() => AnalyticsManager.SeaportOpened();
    /// <summary>
    /// Only the amount is reported, cut to a whole number; the currency is dropped.
    /// </summary>
    public void SeaportRequirementPaid(Price price) => AnalyticsManager.SeaportEntityInstantRequest((int)price.Amount);
    public void ShipRefuelled(int fuel) => AnalyticsManager.SeaportRefuel(fuel);
    public void TradeDealAccepted() => AnalyticsManager.TDAccepted();
    public void VoyageAborted() => AnalyticsManager.TDAborted();

    /// <summary>
    /// The city comes from the voyage but the cargo from the ship, so the ship must still hold the
    /// requests of this voyage when this is called. Without a trade city the event gets 0 tokens
    /// and an empty type. Only the first request counts: a ship with requests for wood and then
    /// steel reports wood, and one without requests reports an empty string.
    /// </summary>
    public void VoyageClaimed(ShipData ship, Voyage voyage) => AnalyticsManager.TDComplete(
        ship.TypeName, voyage.TradeCity?.TokensReward ?? 0, voyage.TradeCity?.Type ?? "", ship.Requests.FirstOrDefault()?.TransportableInfo.Type ?? "");

    public void CoinsBought(string productID, string source, long coins, int notes) => AnalyticsManager.CoinPurchase(productID, source, coins, notes);
    public void FuelBought(string productID, string source, int fuel, int coins) => AnalyticsManager.FuelPurchase(productID, source, fuel, coins);
    public void OfferStarted(Parameters.OfferType offer, Parameters.OfferState state) => AnalyticsManager.OfferStart(offer, state);
    public void PlayerLevelReached(int level, int coins, int fuel, int notes) => AnalyticsManager.PlayerLevelUp(level, coins, fuel, notes);
    /// <summary>
    /// Takes a list of bundle rewards, whereas DailyRewardClaimed and JobsRewarded pass a single
    /// Reward to the method of the same name. The source tells them apart in the counts.
    /// </summary>
    public void PlayerRewarded(List<Parameters.PlayerBundleRewardJsonProxy> rewards, string source) => AnalyticsManager.PlayerRewarded(rewards, source);

    public void CompanyRenamed(int notes) => AnalyticsManager.CompanyNamePurchase(notes);
    public void CommunityRewardGiven(int notes) => AnalyticsManager.DiscordRewardGiven(notes);
    public void NotificationsSwitched(bool isOn) => AnalyticsManager.PushNotificationOnOff(isOn);
    public void AdsCompleted(int count) => AnalyticsManager.RewardedAdCompletedCount(count);
    public void AdFallbackRewarded() => AnalyticsManager.AdFallbackReward();
    public void CheaterStatusChanged(bool isCheater) => AnalyticsManager.SetCheaterStatus(isCheater);

    /// <summary>
    /// Makes two calls: an event that holds the reason of this reset, and a property that holds the
    /// number of resets. The count is set as given and not added up here, so the caller has to pass
    /// the total.
    /// </summary>
    public void ProgressReset(string? reason, int count)
    {
        // A missing reason is sent as an empty string, so the event goes out either way.
        AnalyticsManager.Technical("ProgressReset", reason ?? "");
        AnalyticsManager.SetProperty("ProgressResetCounter", count);
    }

    /// <summary>
    /// Matches on two values at once, and the order of the cases matters. The five custom kinds
    /// come first and disregard TargetType; the plain coin and fuel cases are reached only if none
    /// of them fits. An item with TargetType Fuel and Custom InfinityFuel is thus reported as
    /// InfinityFuelPurchase, not as FuelPurchase. An item that fits no case is not reported.
    /// </summary>
    public void ShopItemBought(ShopItem item, string source, int price)
    {
        switch (item.TargetType, item.Custom)
        {
            case (_, CustomType.ExtraDrivers): AnalyticsManager.DriverPurchase(item.ID, source, price); break;
            case (_, CustomType.InfiniteRequestGeneration): AnalyticsManager.InfiniteRequestsGenerationPurchase(item.ID, source, price); break;
            case (_, CustomType.IncreasedRequestRewards): AnalyticsManager.IncreasedRequestRewardsPurchase(item.ID, source, Length(), price); break;
            case (_, CustomType.InfinityFuel): AnalyticsManager.InfinityFuelPurchase(item.ID, source, Length(), price); break;
            // The length of the roads is not part of the item, so it is read from the current
            // player, who must exist by then. Neither the item's ID nor the source is reported in
            // this case.
            case (_, CustomType.BoostAllRoads): AnalyticsManager.RoadSpeedBoosterPurchaseAll(PlayerData.Client!.RoadLengthKm, price); break;
            // TargetValue is what the player gets and price is what was paid. Both are numbers
            // standing side by side, so a swap would go unnoticed by the compiler.
            case (ShopItem.Type.SC, _): AnalyticsManager.CoinPurchase(item.ID, source, item.TargetValue, price); break;
            case (ShopItem.Type.Fuel, _): AnalyticsManager.FuelPurchase(item.ID, source, item.TargetValue, price); break;
        }

        // A local function, so that the interval is worked out only in the two cases that call it.
        // The event gets it as readable text and not as a number.
        string Length() => item.GetPurchaseDurationInterval().ToStringLocalizedReadableLong();
    }

    public void OfferEnded(Parameters.OfferType offer, Parameters.OfferState state) => AnalyticsManager.OfferEnd(offer, state);
    public void OffersReset() => AnalyticsManager.OfferReset();
    public void FirstPurchaseMade(string productID) => AnalyticsManager.FirstPurchase(productID);
    public void TrialStarted(string productID, string source) => AnalyticsManager.InAppPurchaseTrial(productID, source);
    public void InventoryItemReceived(string hashID) => AnalyticsManager.InventoryItemReceived(hashID);

    /// <summary>
    /// The track takes the place of the source, so rewards of different tracks can be told apart.
    /// </summary>
    public void DailyRewardClaimed(Reward reward, string track) => AnalyticsManager.PlayerRewarded(reward, track);
    public void CalendarDayClaimed(string weekday, string type, int claims) => AnalyticsManager.DailyRewardsCalendarClaim(weekday, type, claims);

    /// <summary>
    /// The flag fromAd and the price are passed on as the caller gives them; neither is derived
    /// from the other here.
    /// </summary>
    public void CalendarDayReclaimed(string weekday, string type, int reclaims, bool fromAd, int price) =>
        AnalyticsManager.DailyRewardsCalendarReclaim(weekday, type, reclaims, fromAd, price);

    public void StreakStepClaimed(int index, string type) => AnalyticsManager.DailyRewardsStreakClaim(index, type);
    public void StreakRecovered(int index, string type, int price) => AnalyticsManager.DailyRewardsStreakRecovered(index, type, price);
    public void StreakGivenUp(int index, string type) => AnalyticsManager.DailyRewardsStreakBreak(index, type);
    public void ProgressiveStepClaimed(int index, string type) => AnalyticsManager.DailyRewardsProgressiveClaim(index, type);
    public void AdRewardClaimed(int index) => AnalyticsManager.DailyRewardsAdClaim(index);

    /// <summary>
    /// The fixed source "Jobs" separates these rewards from those that come with a track or a
    /// source of their own.
    /// </summary>
    public void JobsRewarded(Reward reward) => AnalyticsManager.PlayerRewarded(reward, "Jobs");
    public void ContractCollected(Parameters.ContractReward reward) => AnalyticsManager.ContractCollect(reward.SC, reward.HC, reward.PlayerXP);
    /// <summary>
    /// Only the index is sent. The event data is not passed on, so the count does not tell which
    /// event it was; the same holds for the tiers below.
    /// </summary>
    public void EventTargetCollected(EventData data, int index) => AnalyticsManager.EventTargetCollect(index);
    public void EventTierCollected(EventData data, int tier) => AnalyticsManager.EventTierCollect(tier);
    /// <summary>
    /// Completion is derived from missing: with 0 missing the last argument is true, with 3 it is
    /// false. The points are read from the event data, so they must not have been reset before this
    /// call.
    /// </summary>
    public void EventEnded(EventData data, int lastTarget, int missing) => AnalyticsManager.EventEnd(data.Points, lastTarget, missing, missing == 0);

    public void AllianceCreated(int notes, int notesForLogo) => AnalyticsManager.AllianceCreate(notes, notesForLogo);
    public void AllianceJoined() => AnalyticsManager.AllianceJoin();
    public void AllianceSuppliesDonated(int notes, AlliancePriceTriple amount) => AnalyticsManager.AllianceCurrencyPurchase(notes, amount);
    public void AllianceLogoBought(AlliancePriceTriple price) => AnalyticsManager.AllianceLogoPurchase(price);
    public void AllianceBoosterActivated(string id, int level, AlliancePriceTriple price) => AnalyticsManager.AllianceBoosterActivate(id, level, price);
    public void AllianceBoosterUpgraded(string id, int level, AlliancePriceTriple price) => AnalyticsManager.AllianceBoosterUpgrade(id, level, price);
    public void AlliancePerkUpgraded(string id, int level, AlliancePriceTriple price) => AnalyticsManager.AlliancePerkUpgrade(id, level, price);
    /// <summary>
    /// The level is that of the task's variant, not the player's. Collecting, clearing and
    /// abandoning report the same pair, so the events of one task can be compared.
    /// </summary>
    public void AllianceTaskSelected(TaskData task) => AnalyticsManager.AllianceTaskSelect(task.Type, task.Variant.Level);
    public void AllianceTaskCollected(TaskData task) => AnalyticsManager.AllianceTaskCollect(task.Type, task.Variant.Level);
    public void ChatMessageSent(string chatID) => AnalyticsManager.ChatMessageSend(chatID);
    public void InvitationReceived(string fromPlayerID, string source) => AnalyticsManager.InvitationReceived(fromPlayerID, source);
    public void InvitationConsumed(string fromPlayerID, string source) => AnalyticsManager.InvitationConsumed(fromPlayerID, source);

    /// <summary>
    /// Giving up a task is counted under two names. With hadExpired true it is a clearing of a task
    /// whose time was over, otherwise an abandoning. The caller must find this out beforehand, as
    /// the task is not asked here.
    /// </summary>
    public void AllianceTaskAbandoned(TaskData task, bool hadExpired)
    {
        if (hadExpired) AnalyticsManager.AllianceTaskClear(task.Type, task.Variant.Level);
        else AnalyticsManager.AllianceTaskAbandon(task.Type, task.Variant.Level);
    }
}
