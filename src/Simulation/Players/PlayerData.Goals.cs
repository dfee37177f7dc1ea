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
    /// The level that the player plays on. The server hears of a new one only when its show is over, but can tell by the experience:
    /// what is done and asked for meanwhile must count there as it does here.
    /// </summary>
    public int PlayedLevel =>
        !IsClient && !IsBeingPaidForLevel && LevelInfo.NextLevel is { } next && Experience >= LevelInfo.Experience ? next.Level : LevelInfo.Level;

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
