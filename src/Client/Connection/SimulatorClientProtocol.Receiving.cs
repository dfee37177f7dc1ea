/*
 * Sorts what the simulation server sends by State and packet type. The handshake reply and the
 * Init answer are each taken in one state only; after Init, packets wait in _packetCache until the
 * Go coroutine has worked them off, and from then on they are processed on arrival. The order of
 * the cases matters, because the ones for Ping stand above those that take any type.
 */
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Link;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Client.Connection;

public sealed partial class SimulatorClientProtocol
{
    public override void DataEvent(ArraySegment<byte> payload)
    {
        if (State == ConnectionState.Disconnected) return;

        var packet = new SimulationDataPacket(payload);
        switch (State, packet.Type)
        {
            // Also while others wait: the link would be taken for dead.
            case (ConnectionState.Go or ConnectionState.InitReceived, nameof(Types.Ping)):
                ClientConnectionManager.Instance?.SimulatorPingReceive(packet.GetData<PingParam>());
                break;
            case (ConnectionState.Go, _):
                ProcessPacket(packet);
                break;
            case (ConnectionState.InitReceived, _):
                // Go changes the state only once this queue is empty, so a new packet can't
                // overtake one that still waits.
                _packetCache.Enqueue(packet);
                break;
            case (ConnectionState.InitSent, nameof(Types.Init)):
                ReceiveInit(packet);
                break;
            case (ConnectionState.HandshakeSent, nameof(Types.Handshake)):
                ReceiveHandshake(packet);
                break;
            default:
                LogErrorNoTrace("received packet with unexpected type", packet.Type, "in state", $"{State},", "disconnecting");
                Disconnect();
                break;
        }
    }

    protected override void ReceiveExpunged(SimulationDataPacket packet) => ClientConnectionManager.Instance?.Expunged();
    protected override void ReceiveReplaced(SimulationDataPacket packet) => ClientConnectionManager.Instance?.Replaced();

    private void ReceiveHandshake(SimulationDataPacket packet)
    {
        if (packet.GetData<HandshakeReplyParam>() is { Protocol: ProtocolID, Reply: true })
        {
            LogNoTrace("received handshake from", Connection.RemoteHost, packet.DataString);
            // Switched on only after the reply has proved valid, so the handshake itself passes
            // before the flag is set.
            Connection.CompressedPayload = true;
            State = ConnectionState.HandshakeReceived;
            return;
        }
        LogErrorNoTrace("received invalid handshake reply from", Connection.RemoteHost, packet.DataString);
        Disconnect();
    }

    private void ReceiveInit(SimulationDataPacket packet)
    {
        LogNoTrace("received", packet.HeaderString, "length", packet.DataString.Length);
        // Without a manager, or when it returns false, the state stays InitSent and nothing is
        // queued; the next packet that isn't an Init then ends the link.
        if (ClientConnectionManager.Instance is { } manager && manager.SimulatorInitTryCatch(packet)) State = ConnectionState.InitReceived;
    }
}
