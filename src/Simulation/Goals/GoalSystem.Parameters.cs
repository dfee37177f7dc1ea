using Newtonsoft.Json;
using Simulation.Rewards;

namespace Simulation.Goals;

/// <summary>Goals, shown to the player as jobs: sets by level, of goals that are made of tasks.</summary>
public static partial class GoalSystem
{
    /// <summary>The goals of a level.</summary>
    public class GoalParameters
    {
        public List<GoalParameter> Goals = [];

        /// <summary>The reward for all goals of the level together.</summary>
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public Reward? Reward;
    }

    public class GoalParameter
    {
        /// <summary>The tasks' texts are not shown.</summary>
        public bool Hidden;

        /// <summary>Counts even while the player is below its level.</summary>
        public bool LevelUnrestricted;

        public string NameKey = "";
        public List<TaskParameter> Tasks = [];
    }

    public class TaskParameter
    {
        /// <summary>The count that completes the task.</summary>
        public long Requirement = 1;

        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public TaskData? Task;

        [JsonIgnore] public bool Single => Task is { Single: true };

        public long GetRequirement() => Task switch
        {
            null => 0,
            { Single: true } => 1,
            _ => Requirement,
        };
    }
}
