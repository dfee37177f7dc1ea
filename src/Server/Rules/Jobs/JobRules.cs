using Server.Worlds;
using Simulation.Protocol.Payloads;

namespace Server.Rules.Jobs;

internal static class JobRules
{
    /// <summary>What is done there may still be on its way here. False when the reward has been taken.</summary>
    public static bool Finish(World world, LevelParam data)
    {
        var goals = world.Player.LevelGoals.GetValueOrDefault(data.Level) ?? throw new RefusalException("that level has no jobs");
        if (goals.RewardCollected) return false;
        if (goals.IsComplete) return true;

        Requirements.RequireLevel(world, data.Level);
        Journal.Note($"{world} finishes the jobs of a level that has {goals.CompletedCount} of {goals.RequirementCount}");
        goals.Complete();
        return true;
    }
}
