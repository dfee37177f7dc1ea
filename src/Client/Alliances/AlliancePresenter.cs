using Client.Hud;
using Client.Leaderboards;
using Client.Services.Notifications;
using Client.Tutorial;
using Simulation.Alliances;
using Simulation.Model;
using Simulation.Protocol.Payloads.Alliances;

namespace Client.Alliances;

/// <summary>Shows what happens to the player's alliance.</summary>
internal sealed class AlliancePresenter : IAlliancePresenter
{
    /// <summary>The alliance has changed since the player found it, so the list in which he did is asked for anew.</summary>
    public void TurnedAway()
    {
        FloatingNotices.Post("Alliance/TURNED_AWAY");
        if (UIAlliancesPanel.Current?.SearchView is { ResultsView.ActiveInHierarchy: true } search) search.Search();
        if (UILeaderboardPanel.Current is { IsVisible: true }) SandboxData.Client?.SendEvent.AllianceProjectLeaderboard();
    }

    public void OfficePlaced() => TutorialTrigger.OnAllianceUnlockedTrigger?.Invoke();
    public void OfficeBuilt() => ResourceUIHandler.Current?.AllianceIcon.Initialize();
    public void LeaderboardReceived() => UILeaderboardPanel.Current?.RefreshAllianceLeaderBoard();

    public void RewardsArrived(ProjectRewardsCollectionResultParam result)
    {
        if (UIAlliancesDialog.Current is { } dialog) dialog.Show(dialog.ProjectRewards.SetData(result));
    }

    public void RewardsGranted()
    {
        UIAlliancesPanel.Current?.ProjectView.OnReceiveProjectRewards();
        UIAlliancesPanel.Current?.UpdateProjectTag();
    }
}
