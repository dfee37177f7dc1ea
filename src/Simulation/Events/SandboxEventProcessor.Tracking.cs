using Simulation.Goals;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Vehicles;

namespace Simulation.Events;

/// <summary>What the player does, as the goals count it. Both ends count by themselves.</summary>
public sealed partial class SandboxEventProcessor
{
    /// <summary>Roads run between two nodes; -1 stands for an end that joins nothing.</summary>
    public void TrackBuildRoad(int firstNode, int secondNode) { }

    public void TrackSellRoad() { }
    public void TrackUpgradeRoad(int level) { }
    public void TrackAddVehicle(RouteData.Serialized? route) { }
    public void TrackBuyVehicle(string type) { }
    public void TrackSellVehicle() { }
    public void TrackUpgradeVehicle(string type, int level) { }
    public void TrackBuy(GoalSystem.HardCoded.Buildables type) { }
    public void TrackPlace(GoalSystem.HardCoded.Buildables type) { }

    /// <summary>A building was paid for and put up in one go.</summary>
    public void TrackNew(GoalSystem.HardCoded.Buildables type)
    {
        TrackBuy(type);
        TrackPlace(type);
    }

    public void TrackMove(GoalSystem.HardCoded.Buildables type) { }
    public void TrackUpgrade(GoalSystem.HardCoded.Buildables type) { }
    public void TrackCollectAction(GoalSystem.HardCoded.Collectibles type) { }
    public void TrackTaskAction(GoalSystem.HardCoded.Actions action) { }
    public void TrackWatchAd(RewardedPlacement placement) { }

    public static void TrackDelivery(SandboxData sandbox, RouteData? route, int count) { }
    public static void TrackCityLevelUp(SandboxData sandbox, CityData city) { }
    public static void TrackCompleteCityRequest(SandboxData sandbox, RequestLength length, string target, string resource) { }
    public static void TrackCompleteFacilityRequest(SandboxData sandbox, string target, string resource) { }
    public static void TrackPlayerLevelReached(SandboxData sandbox, int level) { }
    public static void TrackResourcesReached(PlayerData player, string currency, long amount) { }
    public static void TrackSpendOrGain(PlayerData player, string currency, int change) { }
}
