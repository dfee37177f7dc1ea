/*
 * Adds friends twice on the client: a known ID replaces its row, IDs that differ in case stay
 * apart, and the rows stand by falling score, here 9, 7 and 5.
 */
using Simulation.Leaderboards;

namespace Simulation.Tests.Leaderboards;

public sealed class BoardTests
{
    [Test]
    public void AFriendKeepsOneRowInHisPlace()
    {
        using var world = new TestWorld { IsClient = true };
        var friends = world.Player.FriendsAndI;

        LeaderboardManagerClient.AddFriends([new() { PlayerID = "A", Score = 1 }, new() { PlayerID = "B", Score = 5 }]);
        LeaderboardManagerClient.AddFriends([new() { PlayerID = "A", Score = 9, CompanyName = "Anew" }, new() { PlayerID = "b", Score = 7 }]);

        Assert.That(friends.Select(row => row.PlayerID + row.CompanyName), Is.EqualTo((string[])["AAnew", "b", "B"]));
    }
}
