using Client.Services.Notifications;
using Client.Tutorial;
using Simulation.Alliances;

namespace Client.Alliances;

/// <summary>Shows what happens to the player's alliance. Each screen adds what concerns it in a file of its own.</summary>
internal sealed partial class AlliancePresenter : IAlliancePresenter
{
    public void TurnedAway() => FloatingNotices.Post("Alliance/TURNED_AWAY");

    public void OfficePlaced() => TutorialTrigger.OnAllianceUnlockedTrigger?.Invoke();
}
