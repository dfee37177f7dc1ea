using Engine.Running;
using Simulation.Alliances;
using Simulation.Players;

namespace Simulation.Leaderboards;

/// <summary>The boards as the server has last told them. That of the friends is part of the player's record.</summary>
public static class LeaderboardManagerClient
{
    static LeaderboardManagerClient() => Statics.AtEnd(static () => (Global, Regional, Alliance, MyAllianceRank) = ([], [], [], 0));

    public static List<LeaderboardScoreData> Global { get; set; } = [];
    public static List<LeaderboardScoreData> Regional { get; set; } = [];
    public static List<LeaderboardScoreData> Alliance { get; private set; } = [];

    /// <summary>Among all alliances, also those that the board doesn't show.</summary>
    public static int MyAllianceRank { get; private set; }

    public static void SetAllianceLeaderboardScoreData(int myAllianceRank, List<AllianceInfo> alliances)
    {
        MyAllianceRank = myAllianceRank;
        Alliance = [.. alliances.Where(alliance => alliance.ID != 0).Select(LeaderboardScoreData.CreateFrom)];
    }

    public static void AddFriends(List<LeaderboardScoreData> rows) => AddFriends(PlayerData.Client!, rows);

    public static void AddFriends(PlayerData player, List<LeaderboardScoreData> rows)
    {
        var friends = player.FriendsAndI;
        foreach (var row in rows)
        {
            if (friends.Find(friend => friend.PlayerID == row.PlayerID) is { } known) known.UpdateFrom(row);
            else friends.Add(row);
        }
        friends.Sort();
    }
}
