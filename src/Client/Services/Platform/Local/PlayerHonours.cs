namespace Client.Services.Platform.Local;

/// <summary>What one player has reached.</summary>
public sealed class PlayerHonours
{
    public HashSet<string> Achievements = [];

    /// <summary>By leaderboard.</summary>
    public Dictionary<string, long> BestScores = [];
}
