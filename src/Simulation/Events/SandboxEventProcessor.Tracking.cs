/*
 * Turns what the player does into reports for the goals. The public methods fill a report with the
 * facts a goal can ask about, and all but two hand it to a Track helper, which passes it to the
 * player's GoalManager as progress to add. Spending, gaining and balances go to the manager
 * directly, because those callers hold a player and no sandbox. The frequent reports are single
 * static objects, filled anew before each use, so their contents hold only until the next call of
 * the same method.
 */
using Simulation.Goals;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Vehicles;
using HardCoded = Simulation.Goals.GoalSystem.HardCoded;

namespace Simulation.Events;

/// <summary>The player's deeds, as the goals count them. Both ends count by themselves.</summary>
public sealed partial class SandboxEventProcessor
{
    // These happen all the time in a step, which makes no garbage.
    private static readonly GoalSystem.Delivery DeliveryReport = new();
    /// <summary>
    /// Shares its currency with SpendReport: TrackSpendOrGain sets both and then sends just one of
    /// them.
    /// </summary>
    private static readonly GoalSystem.Gain GainReport = new();
    private static readonly GoalSystem.Spend SpendReport = new();
    private static readonly GoalSystem.ReachResource BalanceReport = new();

    /// <summary>Roads run between two nodes; -1 stands for an end that joins nothing.</summary>
    public void TrackBuildRoad(int firstNode, int secondNode) =>
        Track(new GoalSystem.BuildRoad { Target = (NameBuilding(firstNode), NameBuilding(secondNode)) });

    public void TrackSellRoad() => Track(new GoalSystem.SellRoad());
    public void TrackUpgradeRoad(int level) => Track(new GoalSystem.UpgradeRoad { Target = level });

    /// <summary>
    /// A vehicle without a route counts for nothing here.
    /// </summary>
    public void TrackAddVehicle(RouteData.Serialized? route)
    {
        if (route is null) return;
        // The end of the path is tried before its start, so if both are cities, the last one
        // decides which requests are searched.
        var city = FindCity(route.Path.LastOrDefault()) ?? FindCity(route.Path.FirstOrDefault());
        var request = city?.Requests.Find(request => request.TransportableInfo.Type == route.TransportableType);
        // Without a city, or without a request for the route's goods, the pair is (false, None);
        // otherwise it is true with the length of the first matching request.
        Track(new GoalSystem.AddVehicle { Type = (request is not null, request?.Length ?? RequestLength.None) });
    }

    public void TrackBuyVehicle(string type) => Track(new GoalSystem.BuyVehicle { Type = type });
    public void TrackSellVehicle() => Track(new GoalSystem.SellVehicle());
    public void TrackUpgradeVehicle(string type, int level) => Track(new GoalSystem.UpgradeVehicle { Type = type, Target = level });
    public void TrackBuy(HardCoded.Buildables type) => Track(new GoalSystem.Buy { Type = type });
    public void TrackPlace(HardCoded.Buildables type) => Track(new GoalSystem.Place { Type = type });

    /// <summary>A building was paid for and put up in one go.</summary>
    public void TrackNew(HardCoded.Buildables type)
    {
        TrackBuy(type);
        TrackPlace(type);
    }

    public void TrackMove(HardCoded.Buildables type) => Track(new GoalSystem.Move { Type = type });
    public void TrackUpgrade(HardCoded.Buildables type) => Track(new GoalSystem.Upgrade { Type = type });
    public void TrackCollectAction(HardCoded.Collectibles type) => Track(new GoalSystem.CollectAction { Type = type });
    public void TrackTaskAction(HardCoded.Actions action) => Track(new GoalSystem.TaskAction { Type = action });
    public void TrackWatchAd(RewardedPlacement placement) => Track(new GoalSystem.WatchAd { Type = (false, placement) });

    public static void TrackDelivery(SandboxData sandbox, RouteData? route, int count)
    {
        // All three fields are written on each call, with NONE where there is no route, so nothing
        // of the previous delivery stays in the shared report.
        DeliveryReport.Source = route?.Source.CommonType ?? Matcher.NONE;
        DeliveryReport.Target = route?.Destination.CommonType ?? Matcher.NONE;
        DeliveryReport.Resource = route?.TransportableInfo.Type ?? Matcher.NONE;
        Track(sandbox, DeliveryReport, count);
    }

    public static void TrackCityLevelUp(SandboxData sandbox, CityData city) => Track(sandbox, new GoalSystem.CityLevelUp { Target = city.CommonType });

    public static void TrackCompleteCityRequest(SandboxData sandbox, RequestLength length, string target, string resource) =>
        Track(sandbox, new GoalSystem.CompleteCityRequest { Type = length, Target = target, Resource = resource });

    public static void TrackCompleteFacilityRequest(SandboxData sandbox, string target, string resource) =>
        Track(sandbox, new GoalSystem.CompleteFacilityRequest { Target = target, Resource = resource });

    public static void TrackPlayerLevelReached(SandboxData sandbox, int level) => Track(sandbox, new GoalSystem.PlayerLevelReached { Type = level });

    public static void TrackResourcesReached(PlayerData player, string currency, long amount)
    {
        BalanceReport.Type = new(currency);
        // The amount is the whole balance and not a change, so it must not be added to earlier
        // progress.
        player.GoalManager.Track(BalanceReport, amount, incrementProgress: false);
    }

    public static void TrackSpendOrGain(PlayerData player, string currency, int change)
    {
        SpendReport.Type = GainReport.Type = new(currency);
        // The sign picks the report and the size becomes the value: -250 is a spend of 250, 40 a
        // gain of 40, and 0 a gain of 0. The cast to long comes first because Math.Abs throws on
        // the smallest int.
        player.GoalManager.Track(change < 0 ? SpendReport : GainReport, Math.Abs((long)change), incrementProgress: true);
    }

    /// <summary>
    /// A sandbox without a player drops the report. The value is 1 for deeds that are counted one
    /// by one.
    /// </summary>
    private static void Track(SandboxData sandbox, GoalSystem.TaskData report, long value = 1) =>
        sandbox.Player?.GoalManager.Track(report, value, incrementProgress: true);

    private void Track(GoalSystem.TaskData report) => Track(Sandbox, report);
    /// <summary>
    /// A node that isn't in the dictionary, such as the -1 of a loose road end, is reported as
    /// NONE.
    /// </summary>
    private string NameBuilding(int node) => Sandbox.DataChildFacilityDictionary.GetValueOrDefault(node)?.CommonType ?? Matcher.NONE;
    /// <summary>
    /// Gives null both for an unknown node and for a facility that is no city.
    /// </summary>
    private CityData? FindCity(int id) => Sandbox.DataChildFacilityDictionary.GetValueOrDefault(id) as CityData;
}
