/*
 * Keeps each player's scores and achievements in a JSON file named after the player's ID. Honours
 * checks the sign-in and the ID, and loads the file when it is first needed or the player has
 * changed. Reports alter that one loaded object and save it as a whole; without a player they
 * answer false, and the dialogs show empty honours.
 */
using Client.Services.Notifications;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Players;

namespace Client.Services.Platform.Local;

/// <summary>The game service of a desktop: a file for each player who has played here.</summary>
internal sealed class ThisComputer : IGameService
{
    private (string File, PlayerHonours Honours)? _loaded;

    public string Name => "This computer";
    public bool IsAuthenticated { get; private set; }

    /// <summary>None without a player.</summary>
    private PlayerHonours? Honours
    {
        get
        {
            if (!IsAuthenticated || FileOf(PlayerData.Client?.ID) is not { } file) return null;

            if (_loaded?.File != file)
                _loaded = (file, LocalFiles.Load<PlayerHonours>(file, read => read is { Achievements: not null, BestScores: not null }));
            return _loaded!.Value.Honours;
        }
    }

    public static void Forget(string playerID)
    {
        if (FileOf(playerID) is { } file) LocalFiles.Delete(file);
    }

    public void Authenticate(Action<SignInStatus> done)
    {
        IsAuthenticated = true;
        done(SignInStatus.Success);
    }

    public void ManuallyAuthenticate(Action<SignInStatus> done) => Authenticate(done);

    public void ReportScore(long score, string board, Action<bool> done)
    {
        var honours = Honours;
        // Without honours the comparison with null is false. A board without a score counts as 0,
        // and an equal score isn't saved again.
        if (score > honours?.BestScores.GetValueOrDefault(board))
        {
            honours.BestScores[board] = score;
            Save();
        }
        // True means that there is a player to report for, not that the score was a new best.
        done(honours is not null);
    }

    public void ReportProgress(string achievement, double percent, Action<bool> done)
    {
        var honours = Honours;
        // Add is true only for a new ID, so an achievement that is reported again is neither saved
        // nor announced twice. Progress below 100 isn't kept.
        if (percent >= 100 && honours?.Achievements.Add(achievement) == true)
        {
            Save();
            var reached = Parameters.Current.Achievements.Find(known => known.ID == achievement);
            FloatingNotices.Post(Term.Of("Services/ACHIEVEMENT_REACHED_PARAM_0", Term.Of(() => reached?.LocalizedName ?? achievement)));
        }
        done(honours is not null);
    }

    public void ShowLeaderboards() => BestScoresDialog.Current?.Show(Honours ?? new(), PlayerData.Client?.RegionCodeISO);
    public void ShowAchievements() => AchievementsDialog.Current?.Show(Honours ?? new());

    /// <summary>The ID comes from a server, and must not lead out of the folder.</summary>
    private static string? FileOf(string? playerID) =>
        playerID is { Length: > 0 } && playerID.All(char.IsAsciiLetterOrDigit) ? $"achievements-{playerID}.json" : null;

    /// <summary>
    /// Honours must have been read before, as that fills _loaded; both callers do so.
    /// </summary>
    private void Save() => LocalFiles.Save(_loaded!.Value.File, _loaded.Value.Honours);
}
