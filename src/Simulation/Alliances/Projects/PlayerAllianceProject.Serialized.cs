/*
 * Saves a player's share in a week along with the alliance's record of it, so that the tiers
 * reached can still be worked out after loading. TaskAskedFor is left out, so a wait for the
 * server's answer does not outlast a reload.
 */
namespace Simulation.Alliances.Projects;

public sealed partial class PlayerAllianceProject
{
    public sealed class Serialized
    {
        public AllianceProjectData.Serialized AllianceProject = new();
        public int ChosenPlayerRewardNumber;
        /// <summary>
        /// May hold up to TierCount numbers, as loading copies them into an array of that size and
        /// more would throw. Null leaves every choice at 0.
        /// </summary>
        public int[]? ChosenTierRewardNumbers;
        public List<TaskData.Serialized>? FiniteVariantPoolTasks;
        public int ID;
        public int ProjectPoints;
        public TaskProgressData.SerializedProgress? TaskInProgress;
        public List<TaskData.Serialized>? Tasks;

        public Serialized() { }

        public Serialized(PlayerAllianceProject data)
        {
            (ID, ProjectPoints, AllianceProject) = (data.ID, data.ProjectPoints, new(data.AllianceProject));
            (ChosenPlayerRewardNumber, ChosenTierRewardNumbers) = (data.ChosenPlayerRewardNumber, data.ChosenTierRewardNumbers);
            (Tasks, FiniteVariantPoolTasks) = (TaskData.Serialize(data.Tasks), TaskData.Serialize(data.FiniteVariantPoolTasks));
            TaskInProgress = data.TaskInProgress is { } task ? new(task) : null;
        }
    }
}
