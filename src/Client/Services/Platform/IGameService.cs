namespace Client.Services.Platform;

/// <summary>Keeps achievements and best scores, and has screens for them. Each callback tells whether it worked.</summary>
public interface IGameService
{
    string Name { get; }
    bool IsAuthenticated { get; }

    void Authenticate(Action<SignInStatus> done);

    /// <summary>May ask the player.</summary>
    void ManuallyAuthenticate(Action<SignInStatus> done);

    void ReportScore(long score, string board, Action<bool> done);
    void ReportProgress(string achievement, double percent, Action<bool> done);
    void ShowLeaderboards();
    void ShowAchievements();
}
