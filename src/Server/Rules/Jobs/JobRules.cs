using Server.Worlds;
using Simulation.Goals;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;

namespace Server.Rules.Jobs;

internal static class JobRules
{
    /// <summary>Lorries' share of a job may lag: one delivery in so many may have been made there and not yet here.</summary>
    private const int LagOfTraffic = 10;

    /// <summary>False when the reward has been taken.</summary>
    public static bool Finish(World world, LevelParam data)
    {
        var goals = world.Player.LevelGoals.GetValueOrDefault(data.Level) ?? throw new RefusalException("that level has no jobs");
        if (goals.RewardCollected) return false;
        if (goals.IsComplete) return true;

        Requirements.RequireLevel(world, data.Level);
        if (goals.GoalList.SelectMany(goal => goal.Tasks).Any(task => task.Requirement - task.Count > GetLag(world, task)))
            throw new RefusalException("the jobs aren't done");

        Journal.Write($"{world} finishes the jobs of a level that has {goals.CompletedCount} of {goals.RequirementCount}");
        goals.Complete();
        return true;
    }

    /// <summary>
    /// Only traffic lags: what the player does by hand arrives in its order. But a factory that he has finished while his link was cut
    /// counts there from the click on, and here with the answer.
    /// </summary>
    private static long GetLag(World world, GoalSystem.Task task)
    {
        var share = 1 + task.Requirement / LagOfTraffic;
        return task.Data?.Task switch
        {
            GoalSystem.Delivery => share + FindLargestLoad(world),
            GoalSystem.CompleteCityRequest or GoalSystem.CompleteFacilityRequest or GoalSystem.CityLevelUp => share,
            GoalSystem.Gain or GoalSystem.Spend or GoalSystem.ReachResource => share,
            GoalSystem.Upgrade => world.CountQuestions(SimulatonDataPacketTypes.FacilityUpgradeComplete),
            _ => 0,
        };
    }

    private static int FindLargestLoad(World world) => world.Sandbox.VehicleList
        .Where(vehicle => vehicle.Route is not null)
        .Select(vehicle => vehicle.LevelInfo.MaxCargoCount)
        .DefaultIfEmpty().Max();
}
