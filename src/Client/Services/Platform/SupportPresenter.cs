/*
 * Reads the live dialogs and the handler at each question and keeps nothing itself; a dialog that
 * doesn't exist counts as not shown.
 */
using Client.Contracts;
using Client.Rewards;
using Client.Sequences;
using Simulation.Protocol;

namespace Client.Services.Platform;

/// <summary>Tells the support what the player was looking at.</summary>
internal sealed class SupportPresenter : ISupportPresenter
{
    public bool IsLevelUpDialogVisible => LevelUpRewardsDialog.Current is { IsDialogCurrentlyVisible: true };
    public bool IsReturnExperienceActive => ReturnExperienceHandler.IsActive;
    public bool IsContractCompletedDialogActive => ContractCompletedDialog.Current?.IsActive() == true;
}
