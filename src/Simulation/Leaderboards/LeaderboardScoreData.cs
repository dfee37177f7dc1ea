/*
 * Holds one row of a leaderboard, either for a player or for an alliance. CreateFrom makes a row
 * out of an alliance, while UpdateFrom brings a row that is already held up to date, so that lists
 * keep the same object. Changing a score doesn't move the row: the list must be sorted again, as
 * AddFriends does at its end.
 */
using Newtonsoft.Json;
using Simulation.Alliances;
using Simulation.Players;

namespace Simulation.Leaderboards;

/// <summary>A company on a leaderboard. The best one comes first.</summary>
public class LeaderboardScoreData : IComparable<LeaderboardScoreData>
{
    /// <summary>The alliance of a row, which the client makes by itself.</summary>
    [JsonIgnore] public AllianceInfo? AllianceInfo;

    public ProfileBorder Border;
    public CompanyLogoData.Serialized? CompanyLogo;
    public string? CompanyName;
    public string? FacebookID;
    public int Level;
    /// <summary>
    /// AddFriends matches rows by this. Rows made from an alliance leave it null.
    /// </summary>
    public string? PlayerID;
    public string? Region;
    public long Score;
    public bool UseFacebookImage;

    public static LeaderboardScoreData CreateFrom(AllianceInfo alliance) => new()
    {
        AllianceInfo = alliance,
        CompanyName = alliance.Name,
        Level = alliance.Level,
        Region = alliance.RegionID,
        Score = alliance.Value,
    };

    /// <summary>
    /// Leaves out PlayerID, by which the caller has matched the two rows, and AllianceInfo.
    /// </summary>
    public void UpdateFrom(LeaderboardScoreData row)
    {
        Border = row.Border;
        CompanyLogo = row.CompanyLogo;
        CompanyName = row.CompanyName;
        FacebookID = row.FacebookID;
        Level = row.Level;
        Region = row.Region;
        Score = row.Score;
        UseFacebookImage = row.UseFacebookImage;
    }

    /// <summary>
    /// The other score is compared with this one, which turns the order around: for 50 against 80,
    /// 80.CompareTo(50) is positive, so the row with 50 comes later.
    /// </summary>
    public int CompareTo(LeaderboardScoreData? other) => other is null ? -1 : other.Score.CompareTo(Score);
}
