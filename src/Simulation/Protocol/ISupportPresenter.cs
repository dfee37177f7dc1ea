namespace Simulation.Protocol;

/// <summary>The support's questions about the player's screen.</summary>
public interface ISupportPresenter
{
    bool IsLevelUpDialogVisible => false;
    bool IsReturnExperienceActive => false;
    bool IsContractCompletedDialogActive => false;
}
