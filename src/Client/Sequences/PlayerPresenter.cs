using Client.Contracts;
using Client.Flows;
using Client.Rewards;
using Client.Sequences.Levels;
using Client.Startup;
using Simulation.Model;
using Simulation.Players;

namespace Client.Sequences;

/// <summary>Celebrates what the company reaches, as soon as the player has eyes for it.</summary>
internal sealed partial class PlayerPresenter : IPlayerPresenter
{
    public bool IsReadyForLevelUp =>
        GameLoader.State == GameLoader.LoadingState.Loaded && UIManager.Current is not { IsPostponedLevelUpSequence: true }
        && !RequestCompletedSequence.IsActive && !ReturnExperienceHandler.IsActive && UIReceivedItemsDialog.Current is not { IsBusy: true }
        && ContractCompletedDialog.Current?.IsActive() != true;

    private static GameSequenceManager? Stage => Audience.IsPresent ? GameSequenceManager.Current : null;

    public void LevelReached()
    {
        if (Stage is { } stage) stage.TriggerLevelUpSequence();
        else PassLevelUnseen(SandboxData.Client!, PlayerData.Client!.LevelInfo.Level);
    }

    public void AreaReached(SandboxAreaData area)
    {
        if (Stage is { } stage)
        {
            stage.TriggerAreaUnlocked(area);
            return;
        }

        area.Unlock();
        PlayerData.Client?.TryBeginLevelUpSequence();
    }

    /// <summary>A frame later: whatever brought the experience is told to the server first. With less, it couldn't take the price of the level.</summary>
    private static void PassLevelUnseen(SandboxData sandbox, int level) => MainThreadUtils.RunInUpdate(nameof(PlayerPresenter), () =>
    {
        if (SandboxData.Client != sandbox) return;

        PlayerLevelUpSequence.Report(sandbox, level);
        if (!sandbox.Player!.TryBeginAreaUnlockSequence()) sandbox.Player.TryBeginLevelUpSequence();
    });
}
