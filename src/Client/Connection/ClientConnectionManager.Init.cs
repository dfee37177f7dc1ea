using Client.Services.Analytics;
using Client.Services.Notifications;
using Client.Startup;
using Client.Views;
using Engine.Running;
using Simulation.Alliances;
using Simulation.Chat;
using Simulation.Leaderboards;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Link;

namespace Client.Connection;

public sealed partial class ClientConnectionManager
{
    /// <summary>The program keeps drawing while a world makes up for the time that it has missed.</summary>
    private const int MaxStepsPerFrame = 100;

    private bool _initLogSent;

    /// <summary>The number of the last event when the sign of a lost connection came; none while there is a link.</summary>
    private int? _sentWhenLost;

    /// <summary>An answer that can't be read won't be readable the next time either, so the player and the support hear of it.</summary>
    public bool SimulatorInitTryCatch(SimulationDataPacket packet)
    {
        try { return SimulatorInitReceive(packet.GetData<InitResponseParam>()); }
        catch (Exception e)
        {
            Logger.LogException(e, nameof(ClientConnectionManager), "can't use the server's answer");
            ReportUnusableWorld(packet.DataString);
            return false;
        }
    }

    /// <summary>False when the player isn't there any more.</summary>
    public bool SimulatorInitReceive(InitResponseParam data)
    {
        _routine?.Stop();
        _routine = null;
        if (data.Expunged)
        {
            LogNoTrace("simulator server expunged");
            DropSimulatorLink();
            Run(RetryLoginRoutine());
            return false;
        }
        _retryCounter = _failedLogins = 0;
        Run(data.Resume ? SimulatorInitWithResume(data) : SimulatorInitWithoutResume(data));
        return true;
    }

    /// <summary>A whole world comes. It is built as soon as there is room for it.</summary>
    private IEnumerator<Wait?> SimulatorInitWithoutResume(InitResponseParam data)
    {
        LogNoTrace("received InitResponse no-resume", data.Player?.Describe(), data.Sandbox?.Describe());
        var areDeedsLost = SandboxData.Client is { } old && _sentWhenLost is { } heard && LostDeeds.AreIn(old, heard);
        (_sentWhenLost, _isServerAhead) = (null, false);
        GameLoop.IgnoreInput(0);
        if (SandboxData.Client is not null)
        {
            LogNoTrace("clean up local state");
            GameLoader.Reload();
        }
        Timekeeper.ResetAndStartPhysicsFrom(data.Sandbox!.LastTimestamp, true);
        ReceiveSociety(data);
        if (data.ResetDueTutorial) AnalyticsManager.Technical("ProgressReset", "Tutorial");
        DidConnectWithinSessionToSimulatorServer = true;
        yield return Wait.Until(() => GameLoader.State == GameLoader.LoadingState.WaitingData);

        // Earlier it would go with the old world. It comes before all other notices.
        if (areDeedsLost) FloatingNotices.Answer("Trouble/DEEDS_LOST");
        if (BuildWorld(data) is not { } sandbox) yield break;
        _lastArrived = 0;
        StartRoutine(_simProtocol!.Go(sandbox));
        // Events that the world has sent while it was being built come first: the server takes none before it has all earlier ones.
        foreach (var packet in sandbox.PacketQueueOut) _simProtocol.Send(packet);
        Run(SimulatorPingRoutine());
    }

    private static void ReceiveSociety(InitResponseParam data)
    {
        var alliances = AllianceInfoManager.Client;
        foreach (var profile in data.Profiles ?? []) ProfileInfoManager.Client.Update(profile);
        AllianceData.Client = data.Alliance is null ? null : new(data.Alliance, isClient: true);
        if (AllianceData.Client is { } own) alliances.Update(own);
        (alliances.CurrentProject, alliances.LastSeasonWinners) = (data.AllianceCurrentProject, alliances.Update(data.AllianceProjectWinners));
        ChatManager.Client.ReceiveInitial(data.Chats ?? []);
        (LeaderboardManagerClient.Global, LeaderboardManagerClient.Regional) = (data.LeaderboardGlobal ?? [], data.LeaderboardRegional ?? []);
    }

    private SandboxData? BuildWorld(InitResponseParam data)
    {
        try
        {
            var player = new PlayerData(data.Player!, true, AllianceData.Client, AllianceInfoManager.Client.Update(data.AllianceApplications));
            var sandbox = new SandboxData(data.Sandbox!, player, true) { PacketQueueRemote = data.Instance };
            LogNoTrace("Drivers:", player.DriverCount);
            LogNoTrace("With extra drivers:", player.DriverCountWithExtras);
            return sandbox;
        }
        catch (Exception e)
        {
            Logger.LogException(e, nameof(ClientConnectionManager), "can't build the world");
            (PlayerData.Client, SandboxData.Client) = (null, null);
            ReportUnusableWorld(JSON.To(data));
            return null;
        }
    }

    /// <summary>The world that is loaded goes on. It runs through what happened meanwhile, and tells what the server hasn't heard.</summary>
    private IEnumerator<Wait?> SimulatorInitWithResume(InitResponseParam data)
    {
        LogNoTrace("received InitResponse with resume");
        GameLoop.ForgetDueSteps();
        var (started, from) = (Timestamp.Now, Timekeeper.CurrentPhysicsStamp);
        do
        {
            // On a slow machine it takes longer than that.
            if (_isServerAhead) GameLoop.IgnoreInput(LongestReturn);
            FastForward(data.Stamp);
            yield return null;
        }
        while (Timekeeper.CurrentPhysicsStamp < data.Stamp);

        if (SandboxData.Client is not { } sandbox)
        {
            // Somebody has unloaded it after all: ask again, for a new one.
            Reconnect();
            yield break;
        }
        foreach (var vehicle in sandbox.VehicleList) vehicle.ClientScript?.JumpToPosition();
        var took = Timestamp.Now - started;
        LogNoTrace("fast forward for", data.Stamp - from, "took", took);
        AnalyticsManager.Technical("ResumeFastForward", took.SecondsWithFraction);

        var server = _simProtocol!;
        (_sentWhenLost, _isServerAhead) = (null, false);
        StartRoutine(server.Go(sandbox));
        _lastArrived = data.PacketQueuePointer;
        var unconfirmed = sandbox.PacketQueueOut;
        while (unconfirmed.TryPeek(out var packet) && packet.ID <= data.PacketQueuePointer) unconfirmed.Dequeue();
        foreach (var packet in unconfirmed) server.Send(packet.Dated());
        // The first event of the present tells the server that it has heard all of the past.
        sandbox.SendEvent.AutoSave();
        GameLoop.IgnoreInput(0);
        Run(SimulatorPingRoutine());
    }

    private static void FastForward(Timestamp end)
    {
        for (var steps = 0; steps < MaxStepsPerFrame && Timekeeper.CurrentPhysicsStamp < end; steps++)
        {
            try { Timekeeper.PhysicsTick(); }
            catch (Exception e) { Logger.LogException(e, nameof(ClientConnectionManager), "missed a step of the fast forward"); }
        }
    }

    /// <summary>Trying again by itself would only fail again. The answer travels first, then the link closes.</summary>
    private void ReportUnusableWorld(string answer)
    {
        _routine?.Stop();
        _routine = null;
        if (!_initLogSent) _simProtocol?.SendLog(null, "init exception", answer);
        _initLogSent = true;
        MainThreadUtils.RunInUpdateWithDelay("ReceiveInitResponse", 0.1f, () =>
        {
            DropSimulatorLink();
            UIManagerClientBackend.Instance?.ShowMessage(
                UIManagerClientBackend.INIT_ERROR, LocalizedTerms.General.MESSAGE_SOMETHING_WENT_WRONG_TITLE, LocalizedTerms.General.MESSAGE_SOMETHING_WENT_WRONG_DESC,
                LocalizedTerms.General.TRY_AGAIN_TEXT, isCloseable: false, closeOnClick: true, Expunged);
        });
    }
}
