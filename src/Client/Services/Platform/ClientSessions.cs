/*
 * Turns pauses of the program into play sessions. When the world is ready, Begin hooks
 * OnApplicationPause and calls it once as a return; from then on each pause stamps a possible end,
 * and each return compares that stamp with the game time. If the gap is too long, Start opens a
 * new session, tells the server and describes the player to analytics. The stamp lives in the
 * player's data, so the gap is also measured across a restart.
 */
using System.Globalization;
using Client.Services.Analytics;
using Client.Startup;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Client.Services.Platform;

/// <summary>The player's side of <see cref="SessionManager"/>: it knows when somebody sits down to play.</summary>
public static class ClientSessions
{
    /// <summary>Companies that began earlier were not counted from their first day.</summary>
    private const int FirstVersionWithActiveDays = 120;

    extension(SessionManager)
    {
        /// <summary>After a shorter pause the session goes on.</summary>
        public static QelTimespan SessionExpirationDelay => QelTimespan.FromMinutes(5);

        public static void InitializeClient()
        {
            MainThreadUtils.PauseHook.AddUnique(SessionManager.OnApplicationPause);
            // The hook has reported nothing yet for a world that has just been built, so the start
            // is treated as a return from a pause.
            SessionManager.OnApplicationPause(isPausing: false);
        }

        public static void OnApplicationPause(bool isPausing)
        {
            var player = PlayerData.Client;
            if (isPausing)
            {
                // Only tentative, because the program may not come back from a pause. If it
                // returns in time, the stamp has no effect and the next pause overwrites it.
                if (player is not null) SessionManager.SessionEndTentative(player);
                // Without a player the left side is null and the comparison false, so Start gets a
                // real one. With an end at 12:00, a return at 12:04 goes on with the session and
                // one at 12:06 starts another; exactly five minutes still goes on.
                AnalyticsManager.Technical("AverageFPS", Timekeeper.FPSAverage);
            }
            else if (player?.Sessions.EndTimestamp + SessionManager.SessionExpirationDelay < Timekeeper.GameTimeNow) Start(player!);
        }

        public static void SessionEndTentative(PlayerData player) => player.Sessions.EndTimestamp = Timekeeper.GameTimeNow;
    }

    [WorldReady(LoadStep.Session)]
    private static void Begin() => SessionManager.InitializeClient();

    private static void Start(PlayerData player)
    {
        // The day is the player's local one. The invariant culture keeps the year and digits the
        // same everywhere, as some cultures use another calendar. SessionStart and the server's
        // event must get the same text.
        var today = Timestamp.Now.ToDateTimeLocal().ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
        var isNewDay = SessionManager.SessionStart(player, today);
        if (isNewDay && player.StartedSimulationVersion >= FirstVersionWithActiveDays)
            AnalyticsManager.SetProperty("ActiveDaysSinceInstall", player.Sessions.ActiveDays);

        player.Sandbox!.SendEvent.PlayerSessionStart(today);
        Describe(player);
        if (!FirebaseManager.IsInitialized) AnalyticsManager.Technical("FirebaseNotAvailable", FirebaseManager.DependencyStatus.ToString());
        if (player.Sessions.Count == 1) AnalyticsManager.SetCheaterStatus(false);
    }

    private static void Describe(PlayerData player)
    {
        // Measured from the midnight that belongs to the start, not from the start itself, and cut
        // to whole days: 25 hours give 1, 23 hours give 0.
        var sinceInstall = Timekeeper.GameTimeNow - player.GetLastMidnight(player.StartedStamp);
        AnalyticsManager.SetProperty("DaysSinceInstall", sinceInstall.ToTimeSpan().Days);
        AnalyticsManager.SetProperty("StartedSBSVersion", player.StartedSimulationVersion);
        AnalyticsManager.SetProperty("StartedSimulationVersion", player.StartedSimulationVersion);
        AnalyticsManager.SetProperty("SystemLanguageCode", SystemLocale.LanguageCodeISO);
        AnalyticsManager.SetProperty("SystemLanguageTag", SystemLocale.LanguageTagIETF);
        AnalyticsManager.SetProperty("SystemRegionCode", SystemLocale.RegionCodeISO);
        AnalyticsManager.SetProperty("LocalizationLanguage", Texts.Language);
        AnalyticsManager.SetProperty("ProgressResetCounter", player.ProgressResetCounter);
    }
}
