/*
 * Reports what becomes of advertisements: loads, shows, skips, failures, milestones and revenue.
 * The methods turn placement and network into event parameters and pass them to the class's shared
 * Report or Send, the latter inside Guard. Some also build events for the app-events or the second
 * analytics service directly, so one call may lead to several events.
 */
using Client.Services.Ads;
using Simulation.Rewards;

namespace Client.Services.Analytics;

public static partial class AnalyticsManager
{
    /// <summary>
    /// Totals worth an event. A count must match exactly: 50 is reported, 51 is not, so the caller
    /// has to pass each new total and not skip over any.
    /// </summary>
    private static readonly int[] AdMilestones = [10, 20, 50, 100, 200, 500, 1000, 2000, 5000, 10000, 20000, 30000, 40000, 50000];

    public static void AdFallbackReward() => Report("AdFallbackReward");
    public static void RewardedAdLoaded(IAdController? controller) => Report("rewarded_available");

    public static void RewardedAdBegin(RewardedPlacement placement, IAdController controller) =>
        Guard(() => Send("RewardedAdBegin", ("Placement", placement), ("Network", controller.NetworkName)));

    /// <summary>
    /// Besides the common event, the app-events service gets an impression without the placement.
    /// </summary>
    public static void RewardedAdCompleted(RewardedPlacement placement, IAdController controller) => Guard(() =>
    {
        Send("RewardedAdCompleted", ("Placement", placement), ("Network", controller.NetworkName));
        new AnalyticsEventFacebook("AdImpression", new Dictionary<string, object?> { ["ad_type"] = "rewarded_video" }).Send();
    });

    public static void RewardedAdSkipped(RewardedPlacement placement, string network) =>
        Report("RewardedAdSkipped", ("Placement", placement), ("Network", network));

    public static void RewardedAdFailedToShow(RewardedPlacement placement, IAdController controller, string error) =>
        Guard(() => Send("RewardedAdFailedToShow", ("Placement", placement), ("Network", controller.NetworkName), ("Error", error)));

    public static void InterstitialWatched(IAdController provider, InterstitialPlacement placement) =>
        Guard(() => Send("InterstitialWatched", ("Placement", placement), ("Network", provider.NetworkName)));

    public static void RewardedAdCompletedCount(int count) => Guard(() =>
    {
        if (!AdMilestones.Contains(count)) return;
        Send("RewardedAdCompletedCount", ("Count", count));
        // The count is part of the name here, so each milestone is an event of its own for the
        // app-events service, whereas the common event carries it as a parameter.
        new AnalyticsEventFacebook("RewardedAdCompletedCount" + Digits(count)).Send();
    });

    /// <summary>
    /// The amount in euros goes into both AdRevenue events; the one in dollars is used only for the
    /// impression that follows.
    /// </summary>
    public static void AdRevenue(AdUnit unit, decimal revenueEUR, decimal revenueUSD, RewardedPlacement placement, IAdController controller) =>
        Guard(() =>
        {
            Send("AdRevenue", ("Unit", unit), ("Placement", placement), ("Network", controller.NetworkName),
                (StandardNames.Currency, "EUR"), (StandardNames.Value, revenueEUR));
            // The amount is cast to float because the second service's event treats decimal as
            // unsupported. Its constructor takes the dictionary as it is, without the warning that
            // Add would give.
            new AnalyticsEventGamingServices("AdRevenue", new()
            {
                ["Unit"] = unit.ToString(),
                ["Placement"] = placement.ToString(),
                ["Network"] = controller.NetworkName,
                ["Revenue"] = (float)revenueEUR,
            }).Send();
            SendImpression(unit, revenueUSD, placement, controller);
        });

    private static void SendImpression(AdUnit unit, decimal revenueUSD, RewardedPlacement placement, IAdController controller)
    {
        // An undefined unit only warns. The impression still goes out, with "None" as its type,
        // since Enum.GetName gives null for such a value.
        if (!Enum.IsDefined(unit)) Logger.LogWarningNoTrace("AnalyticsManager AdRevenue unsupported ad unit");
        new AnalyticsEventGamingServices(StandardNames.AdImpression, new()
        {
            ["status"] = "Completed",
            ["provider"] = controller.NetworkName,
            ["ecpm_usd"] = (double)revenueUSD,
            ["placement_id"] = placement.ToString(),
            ["placement_name"] = placement.ToString(),
            ["placement_type"] = Enum.GetName(unit) ?? "None",
        }).Send();
    }
}
