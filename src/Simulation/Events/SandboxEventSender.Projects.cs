using Simulation.Alliances.Projects;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Alliances;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Events;

/// <summary>The player's share in the alliance's project. Nothing changes before the server has answered.</summary>
public sealed partial class SandboxEventSender
{
    public void AllianceProjectLeaderboard() => Send(SimulatonDataPacketTypes.AllianceProjectLeaderboard);

    public void AllianceTaskSelect(TaskData task)
    {
        var project = Player.AllianceProject!;
        // Of contracts the server tells, and what it tells before the answer was before the task.
        project.TaskAskedFor = task.Type == Parameters.AllianceProjectTaskType.Contracts ? null : task.Begin(project);
        Send(SimulatonDataPacketTypes.AllianceTaskSelect, new AllianceProjectTaskSelectionParam
        {
            Alliance = OwnAlliance,
            Project = project.ID,
            Type = task.Type,
            Variant = task.Variant.Level,
            RelatedProductType = task.RelatedProductType,
            RelatedProductRequiredAmount = task.RelatedProductRequiredAmount,
        });
    }

    /// <summary>The screen has paid, unless the task has expired.</summary>
    public void AllianceTaskAbandon() => Send(SimulatonDataPacketTypes.AllianceTaskAbandon);

    public void AllianceTaskCollect() => Send(SimulatonDataPacketTypes.AllianceTaskCollect);

    /// <summary>The screen has stored the choice.</summary>
    /// <param name="tierNumber">From 1; 0 for the personal reward.</param>
    /// <param name="rewardNumber">From 1.</param>
    public void AllianceProjectRewardChoose(int tierNumber, int rewardNumber) =>
        Send(SimulatonDataPacketTypes.AllianceProjectRewardsChoose, new IDIndexParam { ID = tierNumber, Index = rewardNumber });

    public void AllianceProjectRewardsCollect(Parameters.PurchasedCurrencyConversion.CustomType? personalReward,
        List<Parameters.PlayerRewardType> tierRewards) =>
        Send(SimulatonDataPacketTypes.AllianceProjectRewardsCollect, new ProjectRewardsCollectionParam
        {
            PersonalReward = personalReward,
            TierRewards = tierRewards,
        });

    public void AllianceRequestProjectSwitch(int projectID)
    {
        if (IsClient) Send(SimulatonDataPacketTypes.AllianceRequestProjectSwitch, new IDParam<int> { ID = projectID });
    }

    /// <summary>The office has made the request already.</summary>
    public void AllianceOfficeRequestCreation(AllianceOfficeData office, string transportable, RequestLength length, int count) => Send(
        SimulatonDataPacketTypes.AllianceOfficeRequestCreation,
        new RequestCreationParam { ID = office.ID, Transportable = transportable, Length = length, Count = count });

    public void AllianceProjectTasksGenerated(List<TaskData> tasks) =>
        Send(SimulatonDataPacketTypes.AllianceProjectTasksGenerated,
            new AllianceProjectTaskGenerationResultParam { Tasks = TaskData.Serialize(tasks) });

    public void ForceProjectID(int projectID)
    {
        LogNoTrace("ForceProjectID");
        SendAmount(SimulatonDataPacketTypes.ForceProjectID, projectID);
    }
}
