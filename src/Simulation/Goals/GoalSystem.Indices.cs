namespace Simulation.Goals;

public static partial class GoalSystem
{
    public partial class Goal
    {
        /// <summary>Where a goal stands in the configuration.</summary>
        public struct ParamIndex(int level, int goal)
        {
            public int Level = level;
            public int Goal = goal;

            [Newtonsoft.Json.JsonIgnore] public readonly bool IsZero => Level < 1 && Goal < 1;
        }
    }

    public partial class Task
    {
        /// <summary>Where a task stands in the configuration.</summary>
        public struct ParamIndex(int level, int goal, int task)
        {
            public int Level = level;
            public int Goal = goal;
            public int Task = task;
        }
    }
}
