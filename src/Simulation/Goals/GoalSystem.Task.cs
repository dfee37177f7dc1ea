using Simulation.Configuration;

namespace Simulation.Goals;

public static partial class GoalSystem
{
    /// <summary>How far the player is with one task. What it asks for stays in the configuration.</summary>
    public class Task(Task.ParamIndex index, long count = 0)
    {
        public long Count = count;
        public ParamIndex IndexData = index;

        /// <summary>The task in the configuration; none when the game no longer has it.</summary>
        public TaskParameter? Data => Parameters.Current.GetTaskParameter(IndexData);

        public long Requirement => Data?.Requirement ?? 0;

        public bool IsCompleted() => Data is { } data && Count >= data.Requirement;
        public string GetDescription() => Data?.Task?.GetDescription() ?? "";

        public override string ToString() => $"task {IndexData.Level}.{IndexData.Goal}.{IndexData.Task}, {Count} of {Requirement}";

        /// <summary>Where a task stands in the configuration.</summary>
        public struct ParamIndex(int level, int goal, int task)
        {
            public int Level = level;
            public int Goal = goal;
            public int Task = task;
        }

        public class Serialized
        {
            public long Count;
            public ParamIndex Index;

            public Serialized() { }
            public Serialized(Task task) => (Count, Index) = (task.Count, task.IndexData);
        }
    }
}
