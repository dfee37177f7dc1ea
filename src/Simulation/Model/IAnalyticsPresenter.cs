using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.LiveEvents;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Rewards;
using Simulation.Vehicles;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Simulation.Model;

/// <summary>What the statistics of the player's program count.</summary>
public interface IAnalyticsPresenter
{
    // Buildings and roads

    /// <summary>The player has built something, or bought a decoration and put it on the map.</summary>
    void BuildingCreated(SandboxDataChildEntity building, int cost) { }

    void BuildingMoved(SandboxDataChildEntity building, Price cost) { }

    /// <param name="unlock">Names what was unlocked ahead of time.</param>
    /// <param name="level">The level, or the number of the limit.</param>
    /// <param name="category">The category, for warehouses.</param>
    void BuildingUnlocked(SimulatonDataPacketTypes unlock, int level, int notes, Parameters.WarehouseCategory category = Parameters.WarehouseCategory.None) { }

    void GasStationRefuelled(int fuel) { }
    void RoadsUpgraded(int level, int count, Price price) { }

    /// <param name="purchase">Names the length of time.</param>
    /// <param name="lengthKm">The length of the road.</param>
    void RoadBoosterBought(SimulatonDataPacketTypes purchase, int lengthKm, int notes) { }

    /// <param name="purchase">Names the length of time.</param>
    /// <param name="cargo">The cargo that is supplied.</param>
    void SupplyBoosterBought(SimulatonDataPacketTypes purchase, string cargo, int notes) { }

    // Orders

    /// <summary>The first vehicle is on its way for a request.</summary>
    void RequestRouteCreated(TransportableRequest request, SandboxDataChildFacility source) { }

    void RequestInstantlyCompleted(SandboxDataChildFacility facility, TransportableRequest request, int notes) { }
    void RequestsCollected(List<TransportableRequest> requests) { }

    // Vehicles

    void VehicleBought(string type, Price price) { }
    void VehicleSold(string type, int level, int refund) { }
    void VehiclesUpgraded(string type, int level, int count, Price price) { }
    void VehicleRefueled(VehicleData vehicle) { }

    /// <param name="level">From 1.</param>
    void GarageUpgraded(int level, int notes) { }

    // The harbour

    void SeaportOpened() { }
    void SeaportRequirementPaid(Price price) { }
    void ShipRefuelled(int fuel) { }
    void TradeDealAccepted() { }
    void VoyageAborted() { }

    /// <summary>The player is about to get the rewards of a voyage.</summary>
    void VoyageClaimed(ShipData ship, Voyage voyage) { }

    // The shop and the inventory

    /// <summary>An item of the shop for notes, coins or an advertisement, or the first period of one that renews.</summary>
    void ShopItemBought(ShopItem item, string source, int price) { }

    void CoinsBought(string productID, string source, long coins, int notes) { }
    void FuelBought(string productID, string source, int fuel, int coins) { }
    void FirstPurchaseMade(string productID) { }
    void TrialStarted(string productID, string source) { }
    void OfferStarted(Parameters.OfferType offer, Parameters.OfferState state) { }
    void OfferEnded(Parameters.OfferType offer, Parameters.OfferState state) { }
    void OffersReset() { }
    void InventoryItemReceived(string hashID) { }

    // Daily rewards. The type is the name of the reward's class, the weekday is English.

    void DailyRewardClaimed(Reward reward, string track) { }
    void CalendarDayClaimed(string weekday, string type, int claims) { }
    void CalendarDayReclaimed(string weekday, string type, int reclaims, bool fromAd, int price) { }
    void StreakStepClaimed(int index, string type) { }
    void StreakRecovered(int index, string type, int price) { }
    void StreakGivenUp(int index, string type) { }
    void ProgressiveStepClaimed(int index, string type) { }
    void AdRewardClaimed(int index) { }

    // Jobs, contracts and live events

    void JobsRewarded(Reward reward) { }
    void ContractCollected(Parameters.ContractReward reward) { }
    void EventTargetCollected(EventData data, int index) { }
    void EventTierCollected(EventData data, int tier) { }

    /// <param name="data">The event, with the player's points.</param>
    /// <param name="lastTarget">The points of its last target.</param>
    /// <param name="missing">The points that the player lacks for that; 0 when it was reached.</param>
    void EventEnded(EventData data, int lastTarget, int missing) { }

    // The company and its account

    /// <summary>The amounts are what the new level paid.</summary>
    void PlayerLevelReached(int level, int coins, int fuel, int notes) { }

    void PlayerRewarded(List<Parameters.PlayerBundleRewardJsonProxy> rewards, string source) { }
    void CompanyRenamed(int notes) { }
    void CommunityRewardGiven(int notes) { }
    void NotificationsSwitched(bool isOn) { }
    void AdsCompleted(int count) { }
    void AdFallbackRewarded() { }
    void ProgressReset(string? reason, int count) { }

    /// <summary>The server found a balance below zero.</summary>
    void CheaterStatusChanged(bool isCheater) { }

    // Other players

    void AllianceCreated(int notes, int notesForLogo) { }
    void AllianceJoined() { }
    void AllianceSuppliesDonated(int notes, AlliancePriceTriple amount) { }
    void AllianceLogoBought(AlliancePriceTriple price) { }
    void AllianceBoosterActivated(string id, int level, AlliancePriceTriple price) { }
    void AllianceBoosterUpgraded(string id, int level, AlliancePriceTriple price) { }
    void AlliancePerkUpgraded(string id, int level, AlliancePriceTriple price) { }
    void AllianceTaskSelected(TaskData task) { }
    void AllianceTaskCollected(TaskData task) { }
    void AllianceTaskAbandoned(TaskData task, bool hadExpired) { }
    void ChatMessageSent(string chatID) { }
    void InvitationReceived(string fromPlayerID, string source) { }
    void InvitationConsumed(string fromPlayerID, string source) { }
}
