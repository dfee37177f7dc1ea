/*
 * Connects the job logic to the screen. With a received-items dialog present, the reward and the
 * taken callback are handed to it; without one, the reward is given here and taken is called
 * straight after.
 */
using Client.Hud;
using Client.Rewards;
using Simulation.Goals;
using Simulation.Model;
using Simulation.Rewards;

namespace Client.Jobs;

/// <summary>Reveals the reward for a level's jobs.</summary>
internal sealed class JobPresenter : IJobPresenter
{
    public void RewardReceived(SandboxData sandbox, int level, Reward reward, Action taken)
    {
        if (UIReceivedItemsDialog.Current is { } dialog)
        {
            dialog.SetData(level, reward, taken);
            dialog.Show();
            return;
        }

        reward.GiveReward(sandbox, isPurchase: false);
        taken();
    }

    public void RewardCollected(int level)
    {
        UIJobsContractsPanel.Current?.JobsView.Refresh(level);
        ResourceUIHandler.Current?.ContractIcon.Refresh();
    }
}
