using Engine.Running;
using Simulation.Players;

namespace Simulation.Goals;

/// <summary>Counts what a player does for the jobs that ask for it. Both ends count by themselves.</summary>
public sealed class GoalManager(PlayerData player)
{
    private readonly PlayerData _player = player;

    static GoalManager() => Statics.AtReload(static () => (OnJobProgressEvent, OnGoalsUpdateEvent) = (null, null));

    public delegate void OnGoalProgressCallback(GoalSystem.Goals goals, int level);

    public delegate void OnGoalsUpdateCallback();

    /// <summary>Once for each task that a deed of the player at this end counts for.</summary>
    public static event OnGoalProgressCallback? OnJobProgressEvent;

    /// <summary>All jobs were replaced.</summary>
    public static event OnGoalsUpdateCallback? OnGoalsUpdateEvent;

    public static void GoalUpdated() => OnGoalsUpdateEvent?.Invoke();

    /// <summary>Whether rewards wait for the player at this end, and for how many levels.</summary>
    public static bool Notify(out int count)
    {
        count = PlayerData.Client is { } client ? client.LevelGoals.Count(entry => entry.Key <= client.LevelInfo.Level && entry.Value.DoNotify) : 0;
        return count > 0;
    }

    public static bool HasCollectedAllRewards() => PlayerData.Client?.LevelGoals.Values.All(goals => goals.RewardCollected) == true;

    /// <summary>The tasks of a job that the player can do now.</summary>
    public IEnumerable<GoalSystem.TaskData> ListOpenTasks() =>
        from level in _player.LevelGoals
        from goal in level.Value.GoalList
        where goal.ShouldTrack(_player, level.Key)
        from task in goal.Tasks
        where task.Data?.Task is not null && !task.IsCompleted()
        select task.Data!.Task!;

    /// <param name="taskData">The deed that was done.</param>
    /// <param name="value">How much of it.</param>
    /// <param name="incrementProgress">Adds the value; otherwise the highest one counts.</param>
    public void Track(GoalSystem.TaskData taskData, long value, bool incrementProgress)
    {
        foreach (var (level, goals) in _player.LevelGoals)
            foreach (var goal in goals.GoalList)
            {
                if (!goal.ShouldTrack(_player, level)) continue;
                foreach (var task in goal.Tasks)
                {
                    if (task.Data is not { Task: { } pattern } data || task.Count >= data.Requirement || !pattern.Match(taskData)) continue;
                    task.Count = Math.Min(incrementProgress ? task.Count + value : Math.Max(task.Count, value), data.Requirement);
                    if (_player.IsClient) OnJobProgressEvent?.Invoke(goals, level);
                }
            }
    }
}
