using Simulation.Model;
using Simulation.Rewards;

namespace Simulation.Goals;

/// <summary>What the player sees of a level's reward. Progress is told by <see cref="GoalManager"/>.</summary>
public interface IJobPresenter
{
    /// <summary>Shows the reward, grants it without telling the server, which has done so by itself, and then says that it is taken.</summary>
    void RewardReceived(SandboxData sandbox, int level, Reward reward, Action taken)
    {
        reward.GiveReward(sandbox, isPurchase: false);
        taken();
    }

    void RewardCollected(int level) { }
}
