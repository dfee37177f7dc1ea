using Client.Startup;
using Simulation.DailyRewards;

namespace Client.DailyRewards;

/// <summary>Each start of the game is a visit.</summary>
internal static class DailyRewardsStart
{
    [WorldReady(LoadStep.DailyRewards)]
    private static void Visit() => DailyRewardHandler.OnGameStarted();
}
