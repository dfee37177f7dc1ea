namespace Simulation.Events;

public sealed partial class SandboxEventProcessor
{
    /// <summary>Each end grants the reward by itself: the server at once, the client when the player takes it.</summary>
    public void CollectGoalsReward(int level)
    {
        if (Player.LevelGoals.GetValueOrDefault(level) is not { RewardCollected: false, IsRewardShown: false, Reward: { } reward } goals) return;
        if (!IsClient)
        {
            goals.RewardCollected = true;
            reward.GiveReward(Sandbox, isPurchase: false);
            return;
        }

        goals.IsRewardShown = true;
        Presenters.Jobs.RewardReceived(Sandbox, level, reward, () =>
        {
            (goals.RewardCollected, goals.IsRewardShown) = (true, false);
            Presenters.Jobs.RewardCollected(level);
        });
        Presenters.Analytics.JobsRewarded(reward);
    }

    /// <summary>The player keeps the reward for later. The client has seen to that and to its own mark.</summary>
    public void MarkAsCollectedGoalsReward(int level)
    {
        if (!IsClient && Player.LevelGoals.GetValueOrDefault(level) is { Reward: not null } goals) goals.RewardCollected = true;
    }
}
