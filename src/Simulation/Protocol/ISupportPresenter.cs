namespace Simulation.Protocol;

/// <summary>What the support asks about the player's screen.</summary>
public partial interface ISupportPresenter
{
    bool IsLevelUpDialogVisible => false;
    bool IsReturnExperienceActive => false;
    bool IsContractCompletedDialogActive => false;
}
