using Simulation.Model;

namespace Simulation.Rewards;

/// <summary>What the player sees of a survey.</summary>
public interface ISurveyPresenter
{
    /// <summary>The player has accepted the invitation: shows the questions, and sends the answers with the survey's <c>Send</c>.</summary>
    void Opened(Surveys.Parameter survey) { }

    /// <summary>Thanks the player and gives the reward as it is revealed. Afterwards the invitation is gone.</summary>
    void Completed(string title, string text, Reward reward) => reward.GiveReward(SandboxData.Client!, isPurchase: false);
}
