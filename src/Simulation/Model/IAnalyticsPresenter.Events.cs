using Simulation.Configuration;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol;

namespace Simulation.Model;

/// <summary>What the player bought, sold and unlocked.</summary>
public partial interface IAnalyticsPresenter
{
    void RoadsUpgraded(int level, int count, Price price) { }

    /// <param name="purchase">Names the length of time.</param>
    /// <param name="lengthKm">The length of the road.</param>
    void RoadBoosterBought(SimulatonDataPacketTypes purchase, int lengthKm, int notes) { }

    void VehicleBought(string type, Price price) { }
    void VehicleSold(string type, int level, int refund) { }
    void VehiclesUpgraded(string type, int level, int count, Price price) { }

    /// <param name="unlock">Names what was unlocked ahead of time.</param>
    /// <param name="level">The level, or the number of the limit.</param>
    /// <param name="category">The category, for warehouses.</param>
    void BuildingUnlocked(SimulatonDataPacketTypes unlock, int level, int notes, Parameters.WarehouseCategory category = Parameters.WarehouseCategory.None) { }

    void GasStationRefuelled(int fuel) { }

    /// <param name="purchase">Names the length of time.</param>
    /// <param name="cargo">The cargo that is supplied.</param>
    void SupplyBoosterBought(SimulatonDataPacketTypes purchase, string cargo, int notes) { }

    void RequestsCollected(List<TransportableRequest> requests) { }

    void FuelBought(string productID, string source, int fuel, int coins) { }
    void CompanyRenamed(int notes) { }
    void PlayerRewarded(List<Parameters.PlayerBundleRewardJsonProxy> rewards, string source) { }
    void CommunityRewardGiven(int notes) { }
    void NotificationsSwitched(bool isOn) { }
    void AdsCompleted(int count) { }
    void AdFallbackRewarded() { }
    void ProgressReset(string? reason, int count) { }

    void ShipRefuelled(int fuel) { }
    void SeaportOpened() { }
    void SeaportRequirementPaid(Price price) { }
}
