/*
 * Holds the jobs of each level with their counts and one shared reward. A set is built fresh from
 * the configuration, from the configuration together with a save, or from a save alone; Convert
 * does the first two for whole dictionaries and also turns sets back into their saved form. Later
 * the counts change through the tasks themselves, and a complete set offers its reward until
 * RewardCollected is set. Requirements are not stored here but looked up in the current
 * configuration, so completeness is worked out anew at each question.
 */
using Simulation.Model;
using Simulation.Rewards;

namespace Simulation.Goals;

public static partial class GoalSystem
{
    /// <summary>The player's jobs of one level, and the reward for all of them together.</summary>
    public class Goals
    {
        public List<Goal> GoalList = [];
        public Reward? Reward;
        public bool RewardCollected;

        public Goals(GoalParameters paramData, int dataLevel, int playerLevel)
        {
            for (var i = 0; i < paramData.Goals.Count; i++) GoalList.Add(CreateGoal(paramData, new(dataLevel, i), playerLevel));
            Reward = paramData.Reward;
            // A list that is done before it has begun pays nothing.
            RewardCollected = IsComplete;
        }

        /// <summary>Fits saved goals to what the game asks for today.</summary>
        public Goals(GoalParameters paramData, Serialized? serialized, int dataLevel, int playerLevel)
        {
            for (var i = 0; i < paramData.Goals.Count; i++)
            {
                var index = new Goal.ParamIndex(dataLevel, i);
                // Saved goals are paired with configured ones by position, and the saved index is
                // replaced. With three goals configured and two saved, the third is created fresh;
                // saved goals beyond the configured count are left out.
                if (serialized is null || i >= serialized.GoalList.Count)
                {
                    GoalList.Add(CreateGoal(paramData, index, playerLevel));
                    continue;
                }
                GoalList.Add(new(serialized.GoalList[i], index));
                // A set that was paid stays done when a requirement has risen since: a saved 5
                // becomes 8 if the task now asks for 8.
                if (serialized.RewardCollected) Fill(GoalList[^1]);
            }
            Reward = paramData.Reward;
            // A saved flag wins even when it is false and all goals are complete, so an earned
            // reward still waits after loading. Completeness decides only when there is no save.
            RewardCollected = serialized?.RewardCollected ?? IsComplete;
            PurgeInvalid();
        }

        /// <summary>
        /// Keeps the saved indices and leaves Reward null, as no parameters are at hand to take it
        /// from.
        /// </summary>
        public Goals(Serialized serialized)
        {
            GoalList = serialized.GoalList.ConvertAll(goal => new Goal(goal));
            RewardCollected = serialized.RewardCollected;
            PurgeInvalid();
        }

        /// <summary>The player has asked for the reward and looks at it; it counts as collected once that is over.</summary>
        public bool IsRewardShown { get; set; }

        /// <summary>
        /// Also true for an empty list, so a fresh set without goals begins as collected.
        /// </summary>
        public bool IsComplete => GoalList.TrueForAll(static goal => goal.IsComplete);
        public int CompletedCount => GoalList.Count(static goal => goal.IsComplete);
        public int RequirementCount => GoalList.Count;
        public bool CanCollectReward => DoNotify && !IsRewardShown;
        /// <summary>
        /// Stays true while the reward is on show; CanCollectReward is false by then, which keeps
        /// it from being asked for twice.
        /// </summary>
        public bool DoNotify => !RewardCollected && IsComplete;

        public static Dictionary<int, Goals> Convert(Dictionary<int, GoalParameters> dict, int playerLevel) =>
            dict.ToDictionary(entry => entry.Key, entry => new Goals(entry.Value, entry.Key, playerLevel));

        /// <summary>
        /// The configured levels decide the result: a level missing from the save starts fresh, and
        /// a saved level that is no longer configured is left out.
        /// </summary>
        public static Dictionary<int, Goals> Convert(Dictionary<int, GoalParameters> paramsDict, Dictionary<int, Serialized> serializedDict, int level) =>
            paramsDict.ToDictionary(entry => entry.Key, entry => new Goals(entry.Value, serializedDict.GetValueOrDefault(entry.Key), entry.Key, level));

        public static Dictionary<int, Serialized> Convert(Dictionary<int, Goals> dict) =>
            dict.ToDictionary(entry => entry.Key, entry => new Serialized(entry.Value));

        /// <summary>Lets the tasks of all levels begin with what the world shows to be done.</summary>
        public static void CheckInitStatus(SandboxData sandbox)
        {
            // The higher count wins, so 7 counted against 4 found stays 7. RewardCollected is not
            // touched, so a set completed here can still pay. The sandbox must have its player by
            // now.
            foreach (var task in sandbox.Player!.LevelGoals.Values.SelectMany(goals => goals.GoalList).SelectMany(goal => goal.Tasks))
                if (task.Data?.Task is { } kind && kind.CheckInitStatus(sandbox, out var count)) task.Count = Math.Max(task.Count, count);
        }

        public void CheckInitCompleted(int playerLevel, int containerLevel)
        {
            foreach (var goal in GoalList) goal.CompleteRetrospectively(playerLevel, containerLevel);
        }

        /// <summary>Everything counts as done, whatever it still lacks.</summary>
        public void Complete() => GoalList.ForEach(Fill);

        /// <summary>Drops what the game no longer has, and what was counted beyond what it asks for now.</summary>
        public void PurgeInvalid()
        {
            foreach (var goal in GoalList)
            {
                // Tasks go first, so that a goal that loses its last one is dropped below.
                goal.Tasks.RemoveAll(task => task.Data is null);
                foreach (var task in goal.Tasks) task.Count = Math.Min(task.Count, task.Requirement);
            }
            GoalList.RemoveAll(goal => goal.Data is null || goal.Tasks.Count == 0);
        }

        private static Goal CreateGoal(GoalParameters paramData, Goal.ParamIndex index, int playerLevel)
        {
            var goal = new Goal(paramData.Goals[index.Goal], index);
            goal.CompleteRetrospectively(playerLevel, index.Level);
            return goal;
        }

        private static void Fill(Goal goal)
        {
            foreach (var task in goal.Tasks)
                if (!task.IsCompleted()) task.Count = task.Requirement;
        }

        public class Serialized
        {
            public List<Goal.Serialized> GoalList = [];
            public bool RewardCollected;

            public Serialized() { }

            /// <summary>
            /// Copies the counts into new lists, so later progress does not reach it. IsRewardShown
            /// is not kept, so a reward that was only being looked at can be asked for again after
            /// loading.
            /// </summary>
            public Serialized(Goals goals)
            {
                GoalList = goals.GoalList.ConvertAll(goal => new Goal.Serialized(goal));
                RewardCollected = goals.RewardCollected;
            }
        }
    }
}
