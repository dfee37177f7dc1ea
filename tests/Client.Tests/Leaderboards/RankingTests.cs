/*
 * Checks how leaderboard entries become ranked rows and how a score history becomes chart values,
 * by comparing both results with literal expectations.
 */
using Client.Leaderboards;
using Client.Samples;
using Client.Tests.Widgets;
using Simulation.Leaderboards;
using Simulation.Players;

namespace Client.Tests.Leaderboards;

public sealed class RankingTests : WidgetTest
{
    [TestCase(UILoopListViewScores.TargetCategory.Global, "1:500 2:400 2:400 4:300")]
    [TestCase(UILoopListViewScores.TargetCategory.Friends, "1:400 2:400 3:300 4:500")]
    public void EqualScoresShareARankAndFriendsWhoAreAwayComeLast(UILoopListViewScores.TargetCategory board, string expected)
    {
        Sample.Company();
        int[] scores = [500, 400, 400, 300];
        List<LeaderboardScoreData> entries = [.. scores.Select(static (score, i) => new LeaderboardScoreData { PlayerID = $"P{i}", Score = score })];
        // P0, the best score, is not set online. On the Friends board its 500 therefore drops to
        // the fourth row, and ranks run 1 to 4 there even across the two 400s; on the Global board
        // those share rank 2 and the 300 gets rank 4.
        foreach (var entry in entries.Skip(1)) ProfileInfoManager.Client.Get(entry.PlayerID!).IsOnline = true;
        var source = new UILoopListDataScores();
        source.SetTargetList(board);

        Assert.That(string.Join(' ', source.CreateFrom(entries).Select(static row => $"{row.Rank}:{row.Data!.Score}")), Is.EqualTo(expected));
    }

    /// <summary>
    /// Seven values come back even for an empty history. The lone 12 at the end shows in the first
    /// value, so the result starts from the end of the history.
    /// </summary>
    [TestCase(new long[0], new long[] { 0, 0, 0, 0, 0, 0, 0 })]
    [TestCase(new long[] { 5, 5, 5, 5, 5, 5, 5, 12 }, new long[] { 8, 5, 5, 5, 5, 5, 5 })]
    public void TheChartHasSevenMeans(long[] history, long[] expected) =>
        Assert.That(UILeaderboardPanel.GetChartValues(history), Is.EqualTo(expected));
}
