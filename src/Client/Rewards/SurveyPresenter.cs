using Client.Hud;
using Client.Options;
using Simulation.Model;
using Simulation.Rewards;

namespace Client.Rewards;

/// <summary>Asks the player, and thanks him for his answers.</summary>
internal sealed class SurveyPresenter : ISurveyPresenter
{
    public void Opened(Surveys.Parameter survey) => QuestionnaireDialog.Current?.Open(survey);

    public void Completed(string title, string text, Reward reward)
    {
        // While the world is still loading there may be no dialog.
        if (UIReceivedItemsDialog.Current is not { } dialog)
        {
            reward.GiveReward(SandboxData.Client!, isPurchase: false);
            return;
        }

        dialog.SetData(title, text, reward, () => ResourceUIHandler.Current?.DynamicHUD.RefreshFeedback());
        dialog.Show();
    }
}
