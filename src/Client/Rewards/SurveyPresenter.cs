using Client.Hud;
using Simulation.Model;
using Simulation.Rewards;

namespace Client.Rewards;

/// <summary>Thanks the player for his answers.</summary>
internal sealed partial class SurveyPresenter : ISurveyPresenter
{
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
