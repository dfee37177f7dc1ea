/*
 * Links the player to the simulation server at _simContact, which must be set before the connect
 * routine runs. That routine races several connections, keeps the winner in _simProtocol and hands
 * over to the init routine, which sends the init and waits for its answer. Failure leads to a
 * delayed retry, to the hub, or to a new login.
 */
using Client.Diagnostics;
using Engine.Application;
using Engine.Running;
using Simulation.Protocol;

namespace Client.Connection;

public sealed partial class ClientConnectionManager
{
    /// <summary>The address of the server; none when the hub must be asked.</summary>
    private HostIPPort? _simContact;

    /// <summary>
    /// Null until a race is won, and again once the link is dropped.
    /// </summary>
    private SimulatorClientProtocol? _simProtocol;

    private IEnumerator<Wait?> SimulatorConnectRoutine()
    {
        _retryCounter++;
        if (App.Server is null) yield return LocalServer.Ensure();
        // The simulation server listens one port above the local hub. With no local server Port is
        // null, so the comparison holds and the hub is asked.
        if (App.Server is null && _simContact!.Port != LocalServer.Port + 1)
        {
            // Whoever is at the remembered port by now keeps the companies of another data folder.
            ConnectSepionHub();
            yield break;
        }
        using var race = new HandshakeRace<SimulatorClientProtocol>(OpenSimulatorLinks(_simContact!));
        while (!race.HasWinner())
        {
            if (race.IsLost)
            {
                ReportLost("simulation server connect disconnect");
                // Counted from 0, failed attempts 1 to 3 wait 3, 6 and 9 seconds; the fourth goes
                // to the hub.
                if (_retryCounter > MaxRetries)
                {
                    LogNoTrace("too many retries to simulator, falling back to sepion hub");
                    ConnectSepionHub();
                    yield break;
                }
                yield return StartRoutine(WaitForRetry());
                Run(SimulatorConnectRoutine());
                yield break;
            }
            if (race.IsOver)
            {
                // A server that keeps silent may have moved.
                ReportLost("simulation server connect timeout");
                ConnectSepionHub();
                yield break;
            }
            yield return null;
        }
        // Must be set before the next stage starts, which reads it at once.
        _simProtocol = race.Winner;
        Run(SimulatorInitRoutine());
    }

    /// <summary>
    /// Order matters: if several have shaken hands at the same check, the earliest in the list
    /// wins. With IPv4 disabled in local mode the list is empty, which counts as lost.
    /// </summary>
    private List<SimulatorClientProtocol> OpenSimulatorLinks(HostIPPort server)
    {
        List<SimulatorClientProtocol> links = [];
        if (!_ipv4Disabled) links.AddRange(SimulatorClientProtocol.CreateIPv4Connection(server));
        if (!LocalMode) links.AddRange(SimulatorClientProtocol.CreateIPv6Connection(server));
        // In a container, or behind a forwarded port, a server knows only its inner address.
        if (App.Server is { } host && _hubContactOverride is null && !_ipv4Disabled)
            links.Add(new(TcpSocketConnection.ConnectHost(new() { Host = host }, SepionClientProtocol.Port + 1)));
        return links;
    }

    /// <summary>The answer itself ends it.</summary>
    private IEnumerator<Wait?> SimulatorInitRoutine()
    {
        UIConsole.SetSimulatorPingText("CONNECTED");
        var server = _simProtocol!;
        server.SendInit();
        var end = Timestamp.Now + StageDuration;
        while (server.State != ConnectionState.Disconnected && Timestamp.Now <= end) yield return null;

        // Only failure leads here, since the loop has no exit for success.
        ReportLost(server.State == ConnectionState.Disconnected ? "simulation server init disconnect" : "simulation server init timeout");
        DropSimulatorLink();
        Run(RetryLoginRoutine());
    }

    private void DropSimulatorLink()
    {
        _simProtocol?.Disconnect();
        _simProtocol = null;
    }
}
