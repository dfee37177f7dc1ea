/*
 * Decides when notices fire and what they say, and leaves storing and showing them to the
 * INotificationService. Initialize readies the service; once the world is ready, PlanForPlayer
 * calls Refresh, which plans through ScheduleNotification or cancels. Since the numbers are fixed,
 * planning again replaces a notice instead of adding one. Delivered numbers stay blocked until
 * CancelAllDisplayed frees them, at the start and on each return from a pause.
 */
using Client.Services.Platform;
using Client.Startup;
using Client.Widgets;
using Engine.Running;
using Engine.Time;
using Simulation.Configuration;
using Simulation.LiveEvents;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Client.Services.Notifications;

/// <summary>Plans the game's three notices: a month after the start, and when the weekly event begins and is about to end.</summary>
public static class NotificationManager
{
    public const string DefaultChannelID = "veloragrand";
    public const int D30NotificationIntID = 593430, StartEventNotificationIntID = 593431, EndEventSoonNotificationIntID = 593432;

    private const string ProductName = "Velora";

    /// <summary>
    /// Comes to 29 days, 23 hours and 45 minutes.
    /// </summary>
    private static readonly QelTimespan D30 = QelTimespan.FromDays(30) - QelTimespan.FromMinutes(15);

    private static readonly Dictionary<string, NameDescription> Channels = new()
    {
        [DefaultChannelID] = new("Veloragrand messages", "Veloragrand messages"),
    };

    private static INotificationService Service => OutsideServices.Notifications;

    public static void Initialize()
    {
        Service.Initialize();
        foreach (var (id, channel) in Channels) Service.RegisterChannel(id, channel.Name, channel.Description);
        if (Service.OpenedFrom is { } notice) Logger.LogNoTrace(nameof(NotificationManager), "opened from notification", notice.Data);
        // Comes after Service.Initialize, which may itself deliver what fell due, so those numbers
        // are free again before planning.
        Service.CancelAllDisplayed();
        MainThreadUtils.PauseHook.AddUnique(OnApplicationPause);
    }

    /// <param name="player">The player whose notices they are.</param>
    /// <param name="cancelScheduled">Drop those that are planned, if the player wants none.</param>
    public static void Refresh(PlayerData player, bool cancelScheduled)
    {
        // A failure in planning is logged and goes no further, so it cannot stop the caller. With
        // notifications off and cancelScheduled false, planned notices stay.
        try
        {
            if (player.NotificationsEnabled) Plan(player);
            else if (cancelScheduled) Service.CancelAllScheduled();
        }
        catch (Exception e) { Logger.LogException(e, nameof(NotificationManager)); }
    }

    /// <summary>Asks for the permission, and switches the player's notifications as the answer is.</summary>
    public static void AndroidRequestAuthorization(Action? onConfirm, Action? onDecline) =>
        MainThreadUtils.Instance.StartRoutine(AuthorizationRoutine(onConfirm, onDecline));

    /// <summary>One that is planned is replaced; one that was delivered is left alone.</summary>
    public static void ScheduleNotification(Timestamp fireTime, string variant, string message, string reason, int id)
    {
        var data = JSON.To(new PushNotification { Reason = reason, Variant = variant });
        var notice = new Notice { Title = ProductName, Text = message, FireTime = fireTime, Data = data };
        var status = Service.GetStatus(id);
        if (status == NoticeStatus.Scheduled) Service.ReplaceScheduled(id, notice, DefaultChannelID);
        else if (status != NoticeStatus.Delivered) Service.Schedule(id, notice, DefaultChannelID);
    }

    [WorldReady(LoadStep.Notifications)]
    private static void PlanForPlayer() => Refresh(PlayerData.Client!, cancelScheduled: true);

    private static void OnApplicationPause(bool isPausing)
    {
        if (!isPausing) Service.CancelAllDisplayed();
    }

    private static void Plan(PlayerData player)
    {
        var name = player.FacebookFirstName is { Length: > 0 } first ? first : player.CompanyName;
        if (name.Length == 0) name = Texts.Translate("Services/NAMELESS_PLAYER");
        var firstLeague = Parameters.Current.EventParameters.EventLeagues[0];
        // Once that moment has passed, nothing is planned, so an old player does not get the
        // notice late.
        if (player.StartedStamp + D30 > Timekeeper.CurrentPhysicsStamp) UpdateD30Notification(player.StartedStamp + D30, name);
        if (player.LevelInfo.Level >= firstLeague.MinimumLevel) ScheduleEventNotifications(name);
    }

    private static void UpdateD30Notification(Timestamp fireTime, string playerName)
    {
        // Drawn anew at each planning, so a replacement may carry the other text.
        var variant = Dice.Shared.Range(0, 2) == 0 ? "PN_D30_1" : "PN_D30_2";
        ScheduleNotification(fireTime, variant, Term.Of($"General/{variant}", playerName).Text, "D30", D30NotificationIntID);
    }

    private static void ScheduleEventNotifications(string playerName)
    {
        // It begins on the same date, in the afternoon of Greenwich. That may be hours before the notice or after it.
        var start = GetNextTuesdayNoon();
        // Takes the local date as midnight UTC, so the week found does not depend on the player's
        // time zone.
        var week = EventWeek.After(Timestamp.From(new DateTimeOffset(start.Date, TimeSpan.Zero)));
        // Without parameters for that week's event there is no name to put in the text, so neither
        // notice is planned.
        if (Parameters.Current.EventParameters.EventWithId(week.EventID) is not { } next) return;

        Schedule(start, "PN_EVENT_START", StartEventNotificationIntID);
        Schedule(start + (Timestamp.EventDuration - Timestamp.EventEndSoon).ToTimeSpan(), "PN_EVENT_ENDING", EndEventSoonNotificationIntID);

        void Schedule(DateTime localTime, string variant, int id)
        {
            var text = Term.Of($"General/{variant}", playerName, Texts.Translate(next.Localization)).Text;
            // Uses the offset valid at that time, not today's, so noon stays noon across a change
            // to summer time.
            ScheduleNotification(Timestamp.From(new DateTimeOffset(localTime, Clock.Zone.GetUtcOffset(localTime))), variant, text, variant, id);
        }
    }

    /// <summary>Finds the time by the player's own clock, and never today.</summary>
    private static DateTime GetNextTuesdayNoon()
    {
        var today = DateTime.SpecifyKind(Timestamp.Now.ToDateTimeLocal().Date, DateTimeKind.Unspecified);
        // Sunday counts as 0 and Tuesday as 2. Monday gives 1 day; Wednesday gives -1, thus 6;
        // Tuesday gives 0, thus 7, which is why today is never chosen.
        var days = DayOfWeek.Tuesday - today.DayOfWeek;
        return today.AddDays(days > 0 ? days : days + 7).AddHours(12);
    }

    private static IEnumerator<Wait?> AuthorizationRoutine(Action? onConfirm, Action? onDecline)
    {
        Service.RequestPermission();
        yield return null;
        // Yields before the first check, giving the service time to mark the request as pending.
        do yield return null;
        while (Service.IsPermissionPending);
        yield return null;

        var isGranted = Service.HasPermission;
        // The setting is sent before the callback runs, and skipped if there is no client data;
        // the callback comes regardless.
        SandboxData.Client?.SendEvent.NotificationSetting(isGranted);
        (isGranted ? onConfirm : onDecline)?.Invoke();
    }

    /// <summary>The parts of a notice beside its text.</summary>
    public sealed class PushNotification
    {
        public string DeepLink = "";
        public string Reason = "";
        public string Variant = "";
    }

    private sealed record NameDescription(string Name, string Description);
}
