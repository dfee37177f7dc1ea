using Simulation.Players;

namespace Simulation.Leaderboards;

/// <summary>A company on a leaderboard. The best one comes first.</summary>
public class LeaderboardScoreData : IComparable<LeaderboardScoreData>
{
    public ProfileBorder Border;
    public CompanyLogoData.Serialized? CompanyLogo;
    public string? CompanyName;
    public string? FacebookID;
    public int Level;
    public string? PlayerID;
    public string? Region;
    public long Score;
    public bool UseFacebookImage;

    public int CompareTo(LeaderboardScoreData? other) => other is null ? -1 : other.Score.CompareTo(Score);
}
