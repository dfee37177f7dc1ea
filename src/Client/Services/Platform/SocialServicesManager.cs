/*
 * Stands between the game and the current game service: it signs in, reports scores and
 * achievements, and opens the service's dialogs. Achievements are chosen from the configuration by
 * the type and value of their requirement, and the service itself decides whether one is new.
 * Results go to the log and nowhere else. ThisComputer records nothing before the sign-in, so that
 * has to come before any report.
 */
using Client.Startup;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Players;

namespace Client.Services.Platform;

/// <summary>Reports scores and achievements to the game service. A report that fails is worth a line and no more.</summary>
public static class SocialServicesManager
{
    public const string MainLeaderboard = "score";

    private const double Reached = 100; // percent

    /// <summary>
    /// Read anew at each use, so a service that is replaced in OutsideServices counts at once.
    /// </summary>
    private static IGameService Service => OutsideServices.Games;

    public static string GetPlatformName() => Service.Name;
    public static bool IsSignedIn() => Service.IsAuthenticated;

    /// <summary>Signs in without ever asking the player, whatever is passed.</summary>
    public static void SignIn(bool isSilent) => SignIn(SignInCallback, isSilent: false);

    /// <summary>
    /// The callback is passed on only if a sign-in starts; for a player who is already signed in it
    /// doesn't run.
    /// </summary>
    public static void SignIn(Action<SignInStatus> callback, bool isSilent)
    {
        if (!IsSignedIn()) Service.Authenticate(callback);
    }

    public static void ManualSignIn()
    {
        if (!IsSignedIn()) Service.ManuallyAuthenticate(SignInCallback);
    }

    public static void ReportCompanyScore(long score, string? region)
    {
        ReportScore(score, MainLeaderboard);
        ReportRegionalScore(score, region);
    }

    public static void ReportScore(long score, string board) => Service.ReportScore(score, board, ReportScoreCallback);

    public static void ReportRegionalScore(long score, string? regionalCode)
    {
        // A code for which no board is configured reports nothing, and the main board isn't
        // affected.
        if (FindRegionalLeaderboard(regionalCode) is { } board) Service.ReportScore(score, board.ID, ReportScoreRegionalCallback);
    }

    public static RegionalLeaderboard? FindRegionalLeaderboard(string? regionalCode) =>
        Parameters.Current.RegionalLeaderboards.Find(board => board.RegionalCode == regionalCode);

    public static void ShowLeaderboards(bool showNative)
    {
        if (showNative) Service.ShowLeaderboards();
    }

    public static void ShowAchievements(bool showNative)
    {
        if (showNative) Service.ShowAchievements();
    }

    /// <summary>
    /// The size has to match exactly: a large request doesn't meet the achievement for a small one.
    /// Levels differ, as level 10 also meets a requirement of 5.
    /// </summary>
    public static void CheckRequestCompletedAchievements(RequestLength requestLength) =>
        ReportAchievements(QelAchievementRequirementData.RequestCompleteEvent, size => size == ConvertLengthToInt(requestLength));

    /// <summary>Also those of earlier levels.</summary>
    public static void CheckLevelUpAchievements(int currentLevel) =>
        ReportAchievements(QelAchievementRequirementData.LevelUpEvent, level => level <= currentLevel);

    /// <summary>
    /// Any other length gives -1, so that it doesn't match the size of one of these three by
    /// accident.
    /// </summary>
    public static int ConvertLengthToInt(RequestLength requestLength) =>
        requestLength is RequestLength.Small or RequestLength.Medium or RequestLength.Large ? (int)requestLength : -1;

    [WorldReady(LoadStep.PlatformServices)]
    private static void Initialize() => SignIn(isSilent: true);

    /// <summary>
    /// The player has to be loaded by this step, as Client is read without a check. Reporting the
    /// same level at a later start does no harm, because ThisComputer takes each ID once.
    /// </summary>
    [WorldReady(LoadStep.Achievements)]
    private static void ReportLevel() => CheckLevelUpAchievements(PlayerData.Client!.LevelInfo.Level);

    private static void ReportAchievements(string type, Predicate<int> isMet)
    {
        foreach (var achievement in Parameters.Current.Achievements)
        {
            // The type is compared first, because the same value is a size for requests and a
            // level for level-ups.
            if (achievement.Requirement.Type != type || !isMet(achievement.Requirement.PrimaryValue)) continue;
            Service.ReportProgress(achievement.ID, Reached, success =>
                Logger.LogNoTrace($"{(success ? "SUCCESS" : "FAILED")}: setting achievement: {achievement.ID}"));
        }
    }

    private static void SignInCallback(SignInStatus status) =>
        Logger.LogNoTrace(GetPlatformName() + (status == SignInStatus.Success ? " Sign-in success!" : $" Sign-in failed with status: {status}"));

    private static void ReportScoreCallback(bool success) => Note(nameof(ReportScoreCallback), success);
    private static void ReportScoreRegionalCallback(bool success) => Note(nameof(ReportScoreRegionalCallback), success);
    private static void Note(string report, bool success) => Logger.LogNoTrace(report, success ? "success!" : "failed!");
}
