/*
 * Applies packets about alliance projects, their tasks and the alliance office's requests to the
 * local world. Handlers for decisions of the server first test IsClient, or look up client state
 * through ClientAlliance or FindClientTask, and return without effect if that fails. Larger
 * changes go through _processor, and AllianceEventHandling is notified once the new state is in
 * place. The running project is held twice, in AllianceInfoManager.Client and under Player, so
 * AllianceProjectSwitch and AllianceProjectForceSwitch write to both.
 */
using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Configuration;
using Simulation.Leaderboards;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Alliances;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Events;

/// <summary>The server's decisions about the alliance's project and the player's tasks.</summary>
public sealed partial class SandboxEventReceiver
{
    public void AllianceRequestProjectSwitch(SimulationDataPacket packet) { }
    public void AllianceProjectRewardsChoose(SimulationDataPacket packet) { }

    public void AllianceProjectLeaderboard(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var data = packet.GetData<AllianceProjectLeaderboardParam>();
        // Update merges the received entries into the client's alliance info, and its result, not
        // the raw payload, is what gets stored with the rank.
        LeaderboardManagerClient.SetAllianceLeaderboardScoreData(data.Rank, AllianceInfoManager.Client.Update(data.Leaderboard));
        Presenters.Alliances.LeaderboardReceived();
    }

    public void AllianceProjectProgress(SimulationDataPacket packet)
    {
        if (ClientAlliance is not { } alliance) return;
        var data = packet.GetData<AllianceProjectProgressParam>();
        alliance.Progress(data);
        // The points are added on top of the count held here, so the packet carries an increase
        // and not a total. Without client info nothing is added.
        AllianceInfo.Client?.ProjectPoints += data.Points;
        AllianceEventHandling.NotifyAllianceProjectProgressed();
    }

    public void AllianceProjectSwitch(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var data = packet.GetData<AllianceProjectSwitchParam>();
        var known = AllianceInfoManager.Client;
        Sandbox.AllianceOffice?.ClearAllianceOfficeRequest();
        // Winners are optional in the packet: null keeps the ones already known.
        if (data.Winners is not null) known.LastSeasonWinners = known.Update(data.Winners);
        known.StartProject(data.Project);
        Player.Alliance?.StartProject(data.Project);
        // Without tasks the project has still been started above, but the processor's switch and
        // the notification are left out.
        if (data.Tasks is null) return;

        _processor.SwitchProject(data.Tasks);
        AllianceEventHandling.NotifyAllianceProjectSwitched();
    }

    /// <summary>The week gets another number, and nothing begins anew.</summary>
    public void AllianceProjectForceSwitch(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var id = ReadAmount(packet);
        Sandbox.AllianceOffice?.ClearAllianceOfficeRequest();
        LogWarningNoTrace("AllianceProjectForceSwitch: ", id);
        AllianceInfoManager.Client.CurrentProject = id;
        // The assignment is skipped if the player has no project, while the number in the alliance
        // info above is set regardless.
        Player.AllianceProject?.ID = id;
        AllianceEventHandling.NotifyAllianceProjectSwitched();
    }

    public void ForceProjectID(SimulationDataPacket packet)
    {
        LogNoTrace("ForceProjectID");
        // With no project the right-hand side isn't evaluated either, so the amount is then not
        // even read from the packet.
        Player.AllianceProject?.ID = ReadAmount(packet);
    }

    public void AllianceProjectRewardsCollect(SimulationDataPacket packet)
    {
        if (!IsClient || Player.AllianceProject is null) return;
        var data = packet.GetData<ProjectRewardsCollectionResultParam>();
        // The presenters hear of the rewards twice: here before the processor books them, and
        // again afterwards when they are granted.
        Presenters.Alliances.RewardsArrived(data);
        _processor.CollectProjectRewards(data);
        Presenters.Alliances.RewardsGranted();
    }

    public void AllianceProjectTasksGenerated(SimulationDataPacket packet) =>
        Player.AllianceProject?.Tasks = TaskData.ListFrom(packet.GetData<AllianceProjectTaskGenerationResultParam>().Tasks);

    public void AllianceTaskSelect(SimulationDataPacket packet)
    {
        if (!IsClient || Player.AllianceProject is null) return;
        var task = _processor.BeginAllianceTask(packet.GetData<AllianceProjectTaskSelectionResultParam>());
        AllianceEventHandling.ReceiveAllianceTask(task.Info);
        Presenters.Analytics.AllianceTaskSelected(task);
    }

    public void AllianceTaskAbandon(SimulationDataPacket packet)
    {
        if (FindClientTask("abandonment") is not { } task) return;
        // Ends the task without points. The task was fetched beforehand because the analytics call
        // below still needs it.
        _processor.EndAllianceTask(points: 0);
        AllianceEventHandling.NotifyAllianceTaskChanged();
        Presenters.Analytics.AllianceTaskAbandoned(task, task.IsExpired);
    }

    public void AllianceTaskCollect(SimulationDataPacket packet)
    {
        if (FindClientTask("collection") is not { } task) return;
        // The points come from the packet and aren't worked out here. Collecting changes both the
        // project's progress and the task, hence two notifications, where abandoning sends one.
        _processor.EndAllianceTask(ReadAmount(packet));
        AllianceEventHandling.NotifyAllianceProjectProgressed();
        AllianceEventHandling.NotifyAllianceTaskChanged();
        Presenters.Analytics.AllianceTaskCollected(task);
    }

    public void AllianceOfficeRequestCreation(SimulationDataPacket packet)
    {
        var data = packet.GetData<RequestCreationParam>();
        // A type missing from the parameters becomes NoTransportable, so the request is still
        // created.
        var cargo = Parameters.Current.TransportableInfos.GetValueOrDefault(data.Transportable) ?? HardCodedTransportable.NoTransportable;
        Sandbox.AllianceOffice?.CreateRequest(cargo, data.Length, data.Count);
        if (IsClient) Presenters.Routes.ListChanged();
    }

    /// <summary>
    /// Returns the running task, or null as the caller's signal to stop. On the server the null is
    /// silent; on a client without a running task a warning names the purpose.
    /// </summary>
    private TaskProgressData? FindClientTask(string purpose)
    {
        if (!IsClient) return null;
        if (Player.AllianceProject?.TaskInProgress is { } task) return task;

        LogWarningNoTrace($"no task in progress, discarding task {purpose}");
        return null;
    }
}
