/*
 * Writes each decision straight into the player's record and, where a request is pending, clears
 * it at the alliance office of his world. Task lists are replaced as a whole, never merged. A
 * single task moves from TaskAskedFor to TaskInProgress in BeginAllianceTask and is dropped in
 * EndAllianceTask; both need an existing AllianceProject.
 */
using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Chat;
using Simulation.Protocol.Payloads.Alliances;

namespace Simulation.Events;

/// <summary>The effects of the server's decisions about alliances and friends on one player and his world.</summary>
public sealed partial class SandboxEventProcessor
{
    /// <param name="alliance">The player's from now on.</param>
    /// <param name="tasks">Unless he has some of this week.</param>
    public void BeginMembership(AllianceData alliance, List<TaskData.Serialized> tasks)
    {
        Player.Alliance = alliance;
        Player.AllianceApplications.Clear();
        // The tasks received are used only if JoinAlliance returns true; otherwise the player's
        // list stays.
        if (PlayerAllianceProject.JoinAlliance(Player)) Player.AllianceProject!.Tasks = TaskData.ListFrom(tasks);
    }

    /// <summary>
    /// The project data is rebuilt from its serialized form, so the player's project then holds an
    /// object of its own, apart from the alliance's.
    /// </summary>
    public void EndMembership()
    {
        Sandbox.AllianceOffice?.ClearAllianceOfficeRequest();
        Player.Alliance = null;

        // Whatever the others achieve from now on isn't his.
        if (Player.AllianceProject is { } project) project.AllianceProject = new(new AllianceProjectData.Serialized(project.AllianceProject));
    }

    public void RevertToDefaultChannel() => ChatManager.Of(IsClient).RevertToDefaultChannel(Sandbox);

    public void SwitchProject(List<TaskData.Serialized> tasks)
    {
        if (PlayerAllianceProject.TrySwitchProject(Player)) Player.AllianceProject!.Tasks = TaskData.ListFrom(tasks);
    }

    public void CollectProjectRewards(ProjectRewardsCollectionResultParam data)
    {
        PlayerAllianceProject.CollectProjectRewards(Player, data.PersonalReward, data.TierRewards);
        // Without a project the assignment is skipped, and ListFrom isn't called either.
        Player.AllianceProject?.Tasks = TaskData.ListFrom(data.Tasks);
    }

    public TaskProgressData BeginAllianceTask(AllianceProjectTaskSelectionResultParam data)
    {
        Sandbox.AllianceOffice?.ClearAllianceOfficeRequest();
        var project = Player.AllianceProject!;
        var asked = project.TaskAskedFor;
        project.TaskAskedFor = null;
        // Progress made while the task was only asked for carries over if the type matches: 40
        // stays 40, while another type, or no task asked for, starts at 0. The variant isn't
        // compared.
        return project.TaskInProgress = new(new TaskProgressData.SerializedProgress
        {
            CurrentProgress = asked?.Type == data.Type ? asked.CurrentProgress : 0,
            Type = (int)data.Type,
            Variant = data.Variant,
            RelatedProductType = data.RelatedProductType,
            RelatedProductAmount = data.RelatedProductRequiredAmount,
            EndStamp = data.EndStamp,
        });
    }

    /// <param name="points">The points that it has brought.</param>
    public void EndAllianceTask(int points)
    {
        Player.AllianceProject!.ProjectPoints += points;
        Sandbox.AllianceOffice?.ClearAllianceOfficeRequest();
        Player.AllianceProject.TaskInProgress = null;
    }

    public void FriendRemove(string playerID) => Player.FriendsAndI.RemoveAll(row => row.PlayerID == playerID);
    public void InviteRewardClaimed(bool isClaimed) => Player.Invite.Claimed = isClaimed;
    /// <summary>
    /// Stamp and recipients are reset together, since they describe the same last gift.
    /// </summary>
    public void ResetGiftsSent() => (Player.LastSentGiftStamp, Player.LastSentGiftRecipients) = (default, []);
}
