using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Model;

namespace Simulation.Players;

public sealed partial class PlayerData
{
    /// <summary>The jobs of every level that has some.</summary>
    public Dictionary<int, GoalSystem.Goals> LevelGoals = [];

    public GoalManager GoalManager => field ??= new(this);

    /// <summary>
    /// The level that the experience is enough for. The client climbs to it show by show, and the server after each of them:
    /// what is done and asked for meanwhile must count alike at both ends.
    /// </summary>
    public int PlayedLevel
    {
        get
        {
            var level = LevelInfo;
            if (IsBeingPaidForLevel) return level.Level;

            for (var left = Experience; left >= level.Experience && level.NextLevel is { } next; level = next) left -= level.Experience;
            return level.Level;
        }
    }

    private void ReadGoals(Serialized data)
    {
        if (data.LevelGoals is null)
        {
            LevelGoals = GoalSystem.Goals.Convert(Parameters.Current.LevelGoals, data.Level);
            return;
        }
        LevelGoals = GoalSystem.Goals.Convert(Parameters.Current.LevelGoals, data.LevelGoals, data.Level);
        if (IsClient && SandboxData.Client is not null) GoalManager.GoalUpdated();
    }

    /// <summary>A reward may depend on the company, so the player gets his own copy once there is a world.</summary>
    private void CopyGoalRewards(SandboxData sandbox)
    {
        foreach (var goals in LevelGoals.Values) goals.Reward = goals.Reward?.Copy(sandbox);
    }

    public sealed partial class Serialized
    {
        public Dictionary<int, GoalSystem.Goals.Serialized>? LevelGoals;

        private void WriteGoals(PlayerData master) => LevelGoals = GoalSystem.Goals.Convert(master.LevelGoals);
    }
}
