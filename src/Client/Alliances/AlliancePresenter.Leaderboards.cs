using Client.Leaderboards;

namespace Client.Alliances;

internal sealed partial class AlliancePresenter
{
    public void LeaderboardReceived() => UILeaderboardPanel.Current?.RefreshAllianceLeaderBoard();
}
