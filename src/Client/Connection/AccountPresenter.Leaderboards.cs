/*
 * Refreshes the leaderboard panel on a change, if there is one.
 */
using Client.Leaderboards;

namespace Client.Connection;

internal sealed partial class AccountPresenter
{
    public void LeaderboardChanged() => UILeaderboardPanel.Current?.Refresh();
}
