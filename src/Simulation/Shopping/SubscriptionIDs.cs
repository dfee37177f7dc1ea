/*
 * Holds the product identifiers of subscriptions as constants, so that code can refer to them
 * without repeating the text. Regular collects the six weekly and monthly ones, from bronze to
 * gold with weekly before monthly.
 */
namespace Simulation.Shopping;

/// <summary>The subscriptions that the game knows by name.</summary>
public static class SubscriptionIDs
{
    public const string BronzeWeekly = "vrg.subscription.newbronzeweekly";
    public const string BronzeMonthly = "vrg.subscription.newbronzemonthly";
    public const string SilverWeekly = "vrg.subscription.newsilverweekly";
    public const string SilverMonthly = "vrg.subscription.newsilvermonthly";
    public const string GoldWeekly = "vrg.subscription.newgoldweekly";
    public const string GoldMonthly = "vrg.subscription.newgoldmonthly";

    /// <summary>
    /// These four are not in Regular, so code that walks that list doesn't meet them.
    /// </summary>
    public const string FormerSilver = "veloramax.subscription.silver";
    public const string FormerGold = "veloramax.subscription.gold";
    public const string Drivers = "veloramax.subscription.drivers";
    public const string Fuel = "veloramax.subscription.fuel";

    /// <summary>Those of the page of subscriptions.</summary>
    public static readonly string[] Regular = [BronzeWeekly, BronzeMonthly, SilverWeekly, SilverMonthly, GoldWeekly, GoldMonthly];
}
