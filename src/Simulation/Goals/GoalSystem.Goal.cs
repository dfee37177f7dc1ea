using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;

namespace Simulation.Goals;

public static partial class GoalSystem
{
    /// <summary>One job of the player. With a single task it shows that task's count, with several how many of them are done.</summary>
    public class Goal
    {
        public ParamIndex IndexData;
        public List<Task> Tasks;

        public Goal(GoalParameter data, ParamIndex index)
        {
            IndexData = index;
            Tasks = [.. data.Tasks.Select((_, i) => new Task(new(index.Level, index.Goal, i)))];
        }

        /// <summary>The tasks stand where they are found, whatever the save says about that.</summary>
        public Goal(Serialized serialized, ParamIndex index)
        {
            IndexData = index;
            Tasks = [.. serialized.Tasks.Select((task, i) => new Task(new(index.Level, index.Goal, i), task.Count))];
        }

        public Goal(Serialized serialized)
        {
            IndexData = serialized.IndexData;
            Tasks = serialized.Tasks.ConvertAll(task => new Task(task.Index, task.Count));
        }

        /// <summary>The goal in the configuration; none when the game no longer has it.</summary>
        public GoalParameter? Data => Parameters.Current.GetGoalParameter(IndexData);

        public bool IsComplete => GetCount() >= GetRequirement();
        public bool Hidden => Data is { Hidden: true };

        public long GetCount() => Tasks is [var only] ? only.Count : Tasks.Count(task => task.IsCompleted());
        public long GetRequirement() => Tasks is [var only] ? only.Requirement : Tasks.Count;
        public string GetNameLocalized() => Texts.Translate(Data?.NameKey ?? "");
        public Sprite? GetIconSprite() => Tasks.Count == 0 ? ObjectParams.Current.GetSprite("Task") : Tasks[0].Data?.Task?.GetSprite();
        public bool ShouldTrack(PlayerData player, int containerLevel) => player.PlayedLevel >= containerLevel || Data is { LevelUnrestricted: true };

        /// <summary>Nobody has to go back to a level that was passed before it had this goal.</summary>
        public void CompleteRetrospectively(int playerLevel, int containerLevel)
        {
            if (containerLevel >= playerLevel) return;
            foreach (var task in Tasks)
            {
                task.Count = task.Requirement;
                Logger.LogNoTrace($"Goal.CompleteRetrospectively: {task}");
            }
        }

        /// <summary>Where a goal stands in the configuration.</summary>
        public struct ParamIndex(int level, int goal)
        {
            public int Level = level;
            public int Goal = goal;

            [Newtonsoft.Json.JsonIgnore] public readonly bool IsZero => Level < 1 && Goal < 1;
        }

        public class Serialized
        {
            public ParamIndex IndexData;
            public List<Task.Serialized> Tasks = [];

            public Serialized() { }
            public Serialized(Goal goal) => (IndexData, Tasks) = (goal.IndexData, goal.Tasks.ConvertAll(task => new Task.Serialized(task)));
        }
    }
}
