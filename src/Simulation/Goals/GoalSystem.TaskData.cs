using Engine.Pictures;
using Simulation.Model;

namespace Simulation.Goals;

public static partial class GoalSystem
{
    /// <summary>A kind of task: the pattern of what the player has to do, and at the same time the report of what the player did.</summary>
    public abstract class TaskData
    {
        /// <summary>Done once, whatever the required count says.</summary>
        [Newtonsoft.Json.JsonIgnore] public virtual bool Single => false;

        /// <summary>Whether a report fits this pattern.</summary>
        public abstract bool Match(TaskData other);

        public abstract string GetDescription();
        public abstract Sprite? GetSprite();

        /// <summary>Whether the world shows that some of it has been done, and how much.</summary>
        public virtual bool CheckInitStatus(SandboxData sandbox, out long count)
        {
            count = 0;
            return false;
        }
    }

    /// <summary>Only a report of the same kind can fit.</summary>
    public abstract class TaskDataTyped<T> : TaskData where T : TaskDataTyped<T>
    {
        public sealed override bool Match(TaskData other) => other is T typed && Match(typed);
        public abstract bool Match(T other);
    }

    public interface ITypedTask<T>
    {
        T Type { get; set; }
    }

    public interface ITargetedTask<T>
    {
        T Target { get; set; }
    }

    public interface IResourceTask
    {
        string Resource { get; set; }
    }
}
