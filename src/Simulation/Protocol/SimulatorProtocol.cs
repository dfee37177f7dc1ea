using Simulation.Events;
using Simulation.Model;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Account;

namespace Simulation.Protocol;

/// <summary>One end of a link between a player's window and the server that simulates the company.</summary>
public abstract partial class SimulatorProtocol(NetworkConnection connection) : ProtocolBase(connection)
{
    /// <summary>Both ends must agree on it, or their worlds drift apart.</summary>
    public const int SimulationVersion = 195;

    public const string ProtocolID = "VeloragrandSimulator";
    public const string WebSocketPath = "VRGSWS";

    /// <summary>Applies events to the world that this link serves; none before there is one.</summary>
    public SandboxEventReceiver? Receiver { get; private set; }

    /// <summary>From now on the events of a world come and go here.</summary>
    public void Join(SandboxData sandbox)
    {
        Receiver = new(sandbox);
        sandbox.Connections.Add(this);
        PacketDispatchTable = GetPacketDispatchTable();
    }

    public override void Disconnect()
    {
        Receiver?.Sandbox.Connections.Remove(this);
        Receiver = null;
        base.Disconnect();
    }

    public void Send(SimulationDataPacket packet)
    {
        LogSending(packet);
        Connection.Send(packet);
    }

    public void Send(string dataType, ParamBase data) => Send(new SimulationDataPacket(dataType, 0, data));
    public void Send(SimulatonDataPacketTypes dataType, ParamBase data) => Send(dataType.ToString(), data);

    public void SendApplicationPause(bool isPausing) => Send(SimulatonDataPacketTypes.ApplicationPause, new IsOnParam { IsOn = isPausing });

    /// <summary>Asks the server to save the world now.</summary>
    public void SendAutoSave() => Send(SimulatonDataPacketTypes.AutoSave, new NoDataParam());

    /// <summary>Asks the server for another player's world.</summary>
    public void SendStateSet(string playerID, bool fromRelease) =>
        Send(SimulatonDataPacketTypes.StateSet, new StateSetParam { PlayerID = playerID, FromRelease = fromRelease });

    public override void Log(params object?[] values) => Logger.Log(values);
    public override void LogNoTrace(params object?[] values) => Logger.LogNoTrace(values);
    public override void LogErrorNoTrace(params object?[] values) => Logger.LogErrorNoTrace(values);
}
