using Client.Interface.Prompts;
using Client.Tutorial;
using Simulation.Alliances;
using Simulation.Localization;

namespace Client.Alliances;

/// <summary>Shows what happens to the player's alliance. Each screen adds what concerns it in a file of its own.</summary>
internal sealed partial class AlliancePresenter : IAlliancePresenter
{
    public void TurnedAway() => UIPromptManager.PromptNotification(
        UIPromptManager.ScreenTopCenter(new(0, 75)), Texts.Translate("Alliance/TURNED_AWAY"), updatePos: false, UIPromptBase.MoveDirection.Up,
        showDuration: 3, fadeDuration: 0.75f, moveAmount: new(0, 30), fontSize: 20);

    public void OfficePlaced() => TutorialTrigger.OnAllianceUnlockedTrigger?.Invoke();
}
