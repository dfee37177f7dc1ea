using Client.Diagnostics;
using Client.Services.Analytics;
using Client.Startup;
using Engine.Running;
using Simulation.Model;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Link;

namespace Client.Connection;

public sealed partial class ClientConnectionManager
{
    /// <summary>After the last answer.</summary>
    public static readonly QelTimespan PingSendInterval = QelTimespan.FromSeconds(5);

    /// <summary>Without an answer for so long, a link is dead even if nothing says so.</summary>
    public static readonly QelTimespan PingTimeout = QelTimespan.FromSeconds(10);

    /// <summary>A server that takes longer for an answer may not be there any more.</summary>
    private static readonly QelTimespan UsualPing = QelTimespan.FromSeconds(1);

    /// <summary>
    /// In seconds. The server has gone on during a pause, so a deed in a world that hasn't caught up yet comes too late there,
    /// and costs the player his open screens. Without a link he needn't wait any longer.
    /// </summary>
    private const float LongestReturn = 3;

    // Numbers of the player's events: the last that has surely arrived, and the last before the ping that is on its way.
    private int _lastArrived, _lastBeforePing;

    // 0 stands for none
    private Timestamp _pauseStartStamp, _pingReceived, _pingSent;
    private int _pingsArrived;
    private QelTimespan _pingAverage, _pingRtt;

    /// <summary>It has heard of a pause, and goes on without this world. After a sleep or a cut link it has waited.</summary>
    private bool _isServerAhead;

    internal bool IsWaitingForPing => _pingSent.Milliseconds != 0;

    /// <summary>What the player has done last may be known to this program alone.</summary>
    public bool IsAhead => SandboxData.Client?.PacketQueuePointerOut > _lastArrived && !IsServerNear;

    private bool IsServerNear => _simProtocol is { State: ConnectionState.Go } && (!IsWaitingForPing || Timestamp.Now - _pingSent < UsualPing);

    /// <summary>Finds out without waiting for the next ping. The answer counts for all that was done before.</summary>
    public void AskWhatHasArrived()
    {
        if (_simProtocol is { State: ConnectionState.Go } server && !IsWaitingForPing) SendPing(server, Timestamp.Now);
    }

    public void SimulatorPingReceive(PingParam message)
    {
        if (_pingSent.Milliseconds == 0 || message.First != _pingSent)
        {
            LogNoTrace("got unexpected ping");
            return;
        }
        var now = Timestamp.Now;
        _pingRtt = now - _pingSent;
        // rounded up, without remembering all of them
        _pingAverage = new((_pingAverage.Milliseconds * _pingsArrived + _pingRtt.Milliseconds + _pingsArrived) / (_pingsArrived + 1));
        _pingsArrived++;
        UIConsole.SetSimulatorPingText($"{_pingRtt.Milliseconds} ms");
        _pingReceived = now;
        _pingSent = default;
        _lastArrived = _lastBeforePing;
    }

    protected override void OnPaused(bool paused)
    {
        RunTimeTracker.BeginSample("ClientConnectionManager OnPaused");
        if (paused) Pause();
        else if (_pauseStartStamp.Milliseconds != 0) ReturnFromPause();
        RunTimeTracker.EndSample();
    }

    private void Pause()
    {
        LogNoTrace("pausing");
        _pauseStartStamp = Timestamp.Now;
        if (_simProtocol is { State: ConnectionState.Go } server)
        {
            server.SendApplicationPause(true);
            _isServerAhead = true;
        }
        Stop();
        if (_pingAverage > QelTimespan.Zero) AnalyticsManager.Technical("PingAverage", (float)_pingAverage.Milliseconds);
        AnalyticsManager.Technical("ReachedStage", GameLoader.MaxAttainedProgress);
    }

    private void ReturnFromPause()
    {
        LogNoTrace("un-pausing");
        // Another window plays, and must not lose the company before the player asks for it here.
        if (GameLoader.IsUnloadRequested) return;
        var pause = Timestamp.Now - _pauseStartStamp;
        if (pause < QelTimespan.Zero || pause > FastForwardLimit) GameLoader.Reload();
        else if (_isServerAhead) GameLoop.IgnoreInput(LongestReturn);
        Resume();
    }

    /// <summary>Watches over the link while the player plays.</summary>
    private IEnumerator<Wait?> SimulatorPingRoutine()
    {
        var server = _simProtocol!;
        (_pingReceived, _pingSent) = (Timestamp.Now, default);
        while (server.State != ConnectionState.Disconnected)
        {
            var now = Timestamp.Now;
            if (_pingSent.Milliseconds == 0)
            {
                // Also when the clock was set back: the server hangs up on whoever keeps silent.
                if (now > _pingReceived + PingSendInterval || now < _pingReceived) SendPing(server, now);
            }
            else if (now > _pingSent + PingTimeout)
            {
                LoseServer("simulation server ping timeout");
                DropSimulatorLink();
                Run(SimulatorConnectRoutine());
                yield break;
            }
            else if (now > _pingSent + _pingRtt) UIConsole.SetSimulatorPingText($"{(now - _pingSent).Milliseconds} ms");
            yield return null;
        }
        LoseServer("simulation server disconnect");
        Run(SimulatorConnectRoutine());
    }

    private void SendPing(SimulatorProtocol server, Timestamp now)
    {
        _lastBeforePing = SandboxData.Client?.PacketQueuePointerOut ?? 0;
        _pingSent = now;
        server.Send(SimulatonDataPacketTypes.Ping, new PingParam { First = now });
    }

    private void LoseServer(string reason)
    {
        _sentWhenLost = SandboxData.Client?.PacketQueuePointerOut;
        UIConsole.SetSimulatorPingText("DISCONNECTED");
        ReportLost(reason);
    }
}
