/*
 * Turns progress in the game into named analytics events and books the currency and experience
 * that go with some of them. Single reports go through Report or Spent, which bring their own
 * Guard. Methods that send several things in a row open one Guard around the whole row, so a
 * failure part way is logged and the sends after it are dropped. Day, Digits and SendModule shape
 * the parameters that related events share. Event names are literal strings, so renaming a method
 * here does not rename its event.
 */
using System.Globalization;
using Client.Tutorial.Modules;
using Simulation.LiveEvents;
using Step = Client.Tutorial.Modules.Analytics;

namespace Client.Services.Analytics;

/// <summary>Levels, contracts, daily rewards, live events and the guided start.</summary>
public static partial class AnalyticsManager
{
    /// <summary>
    /// The new level goes out three ways before the gains are booked: as a property, as a Facebook
    /// event under that platform's own key names, and as the standard level-up event.
    /// </summary>
    public static void PlayerLevelUp(int level, int coinGain, int fuelGain, int noteGain) => Guard(() =>
    {
        SetProperty("PlayerLevel", level);
        new AnalyticsEventFacebook("fb_mobile_level_achieved", new Dictionary<string, object?> { ["fb_level"] = level }).Send();
        Send(StandardNames.LevelUp, (StandardNames.Level, level));
        SendGains(ItemType.PlayerLevelUp, Coins(coinGain), Fuel(fuelGain), Notes(noteGain));
    });

    public static void CompanyNamePurchase(int notesLoss) => Spent(Notes(notesLoss), ItemType.Misc, "CompanyName", "CompanyNamePurchase");
    public static void GoalsPanelOpened() => Report("GoalsPanelOpened");
    public static void ContractReroll(int cost) => Spent(Coins(cost), ItemType.Misc, "", "ContractReroll");

    /// <summary>
    /// The event carries no amounts; coins and notes are booked through SendGains and experience
    /// through a source event of its own, which is left out when xpGain is zero or negative.
    /// </summary>
    public static void ContractCollect(int coinGain, int noteGain, int xpGain) => Guard(() =>
    {
        Send("ContractCollect");
        SendGains(ItemType.ContractCollect, Coins(coinGain), Notes(noteGain));
        if (xpGain > 0) SendEventExperienceSource(xpGain, ItemType.ContractCollect, "");
    });

    public static void ReturnExperienceBegin() => Report("ReturnExperienceBegin");
    /// <summary>
    /// The event is named ReturnExperience, not after the method, so search for the string when
    /// tracing it.
    /// </summary>
    public static void ReturnExperienceRequestCollectionBegin(int requestsCount) => Report("ReturnExperience", ("Requests", requestsCount));
    public static void ReturnExperienceRequestCollectionEnd() => Report("ReturnExperienceRequestsCollected");

    public static void DailyRewardsOpened() => Report("DailyRewardsOpened");
    /// <summary>
    /// Ordinals count from one while index counts from zero: index 0 is reported as 1.
    /// </summary>
    public static void DailyRewardsAdClaim(int index) => Report("DailyRewardsAdClaim", ("Ordinal", index + 1));
    public static void DailyRewardsProgressiveClaim(int index, string type) => Report("DailyRewardsProgressiveClaim", Day(index, type));
    public static void DailyRewardsStreakClaim(int index, string type) => Report("DailyRewardsStreakClaim", Day(index, type));
    public static void DailyRewardsStreakBreak(int index, string type) => Report("DailyRewardsStreakBreak", Day(index, type));

    /// <summary>
    /// A negative price is raised to zero, so -1 books 0 notes and 25 books 25. The event goes out
    /// in either case.
    /// </summary>
    public static void DailyRewardsStreakRecovered(int index, string type, int price) =>
        Spent(Notes(Math.Max(0, price)), ItemType.Misc, "RecoverStreak", "DailyRewardsStreakRecovered", Day(index, type));

    public static void DailyRewardsCalendarClaim(string day, string type, int claims) =>
        Report("DailyRewardsCalendarClaim", ("Type", type), ("Weekday", day), ("Claims", claims));

    /// <summary>
    /// When isAd is set the price is ignored and 0 notes are booked; otherwise a negative price is
    /// raised to zero. Neither isAd nor the price is among the event's parameters.
    /// </summary>
    public static void DailyRewardsCalendarReclaim(string day, string type, int reclaims, bool isAd, int price) => Spent(
        Notes(isAd ? 0 : Math.Max(0, price)), ItemType.Misc, "RecoverCalendar",
        "DailyRewardsCalendarReclaim", ("Type", type), ("Weekday", day), ("Reclaims", reclaims));

    public static void EventPanelOpened() => Report("EventPanelOpened");
    public static void EventSeen() => Report("EventSeen");
    public static void SoloEventTabOpened(EventData? eventData) => Report("SoloEventTabOpened");
    public static void SoloEventSuggestionClicked() => Report("SoloEventSuggestionClicked");
    public static void EventTargetCollect(int targetIndex) => Report("EventTargetCollect", ("TargetIndex", targetIndex));
    public static void EventTierCollect(int tier) => Report("EventTierCollect", ("Tier", tier));
    public static void EventLeaderboardOpened() => Report("EventLeaderboardOpened");
    public static void EventLeaderboardFindPlayerClicked() => Report("EventLeaderboardFindPlayerClicked");
    public static void EventLeaderboardTierClicked(int tier) => Report("EventLeaderboardTierClicked", ("Tier", tier));

    /// <summary>
    /// The flag is sent as the text "True" or "False", unlike the tutorial's IsSkipped, which is
    /// handed over as a bool.
    /// </summary>
    public static void EventEnd(int totalPoints, int maxPoints, int exceedingPoints, bool completed) => Report(
        "EventEnd",
        ("TotalPoints", totalPoints), ("MaxPoints", maxPoints), ("ExceedingPoints", exceedingPoints), ("CompletedEvent", completed.ToString()));

    /// <summary>
    /// The step decides which event is sent: a numbered step carries its number, while entry and
    /// exit carry isSkipped instead. The step and module are read inside Guard, so a failure on
    /// reading them is logged and does not reach the tutorial.
    /// </summary>
    public static void TutorialModule(Step step, ModuleData module, bool isSkipped) => Guard(() =>
    {
        // A step that is not enabled ends here without an event or a log entry.
        if (!step.Enabled) return;
        switch (step.Type)
        {
            case Step.EventType.Step: SendModule("TutorialModuleStep", module, ("ModuleStep", Digits(step.Number))); break;
            case Step.EventType.Entry: SendModule("TutorialModuleEntry", module, ("IsSkipped", isSkipped)); break;
            case Step.EventType.Exit: SendModule("TutorialModuleExit", module, ("IsSkipped", isSkipped)); break;
            // A step type without a case above is logged as an error and sends no event, so a new
            // type needs its own case.
            default: Logger.LogError("unhandled step type", step.Type); break;
        }
    });

    public static void TutorialSkipModule(ModuleData module, int stepIndex) =>
        Guard(() => SendModule("TutorialSkipModule", module, ("ModuleStep", Digits(stepIndex))));

    /// <summary>
    /// Returns the complete parameter array, which callers pass in place of separate params
    /// arguments; nothing more can be listed beside it. Day(2, "x") gives Type "x" and Ordinal 3.
    /// </summary>
    private static (string, object)[] Day(int index, string type) => [("Type", type), ("Ordinal", index + 1)];
    /// <summary>
    /// The invariant culture keeps the text of a number, such as a minus sign, the same whatever
    /// language the device is set to.
    /// </summary>
    private static string Digits(int number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Puts the module's name and version before the one parameter that differs between events. It
    /// has no Guard of its own, so callers must wrap it.
    /// </summary>
    private static void SendModule(string name, ModuleData module, (string, object) last) =>
        Send(name, ("ModuleName", module.Name), ("ModuleVersion", Digits(module.Version)), last);
}
