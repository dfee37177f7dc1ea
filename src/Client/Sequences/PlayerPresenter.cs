using Client.Interface.Navigation;
using Client.Startup;
using Simulation.Model;
using Simulation.Players;

namespace Client.Sequences;

/// <summary>Celebrates what the company reaches, as soon as the player has eyes for it.</summary>
internal sealed partial class PlayerPresenter : IPlayerPresenter
{
    public bool IsReadyForLevelUp => GameLoader.State == GameLoader.LoadingState.Loaded && UIManager.Current is not { IsPostponedLevelUpSequence: true }
        && !RequestCompletedSequence.IsActive && !ReturnExperienceHandler.IsActive;

    public void LevelReached() => GameSequenceManager.TriggerLevelUpSequence();
    public void AreaReached(SandboxAreaData area) => GameSequenceManager.TriggerAreaUnlocked(area);
}
