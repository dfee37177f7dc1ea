namespace Client.Services.Platform.Local;

/// <summary>The honours that one player has reached.</summary>
public sealed class PlayerHonours
{
    public HashSet<string> Achievements = [];

    /// <summary>The best scores by leaderboard.</summary>
    public Dictionary<string, long> BestScores = [];
}
