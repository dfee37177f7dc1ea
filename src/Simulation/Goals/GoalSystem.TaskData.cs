namespace Simulation.Goals;

public static partial class GoalSystem
{
    /// <summary>A kind of task: the pattern of what the player has to do, and at the same time the report of what the player did.</summary>
    public abstract class TaskData
    {
        /// <summary>Done once, whatever the required count says.</summary>
        [Newtonsoft.Json.JsonIgnore] public virtual bool Single => false;
    }
}
