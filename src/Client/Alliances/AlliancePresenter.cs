using Client.Leaderboards;
using Client.Services.Notifications;
using Client.Tutorial;
using Simulation.Alliances;
using Simulation.Model;

namespace Client.Alliances;

/// <summary>Shows what happens to the player's alliance. Each screen adds what concerns it in a file of its own.</summary>
internal sealed partial class AlliancePresenter : IAlliancePresenter
{
    /// <summary>The alliance has changed since the player found it, so the list in which he did is asked for anew.</summary>
    public void TurnedAway()
    {
        FloatingNotices.Post("Alliance/TURNED_AWAY");
        if (UIAlliancesPanel.Current?.SearchView is { ResultsView.ActiveInHierarchy: true } search) search.Search();
        if (UILeaderboardPanel.Current is { IsVisible: true }) SandboxData.Client?.SendEvent.AllianceProjectLeaderboard();
    }

    public void OfficePlaced() => TutorialTrigger.OnAllianceUnlockedTrigger?.Invoke();
}
