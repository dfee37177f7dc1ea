/*
 * Stands on a NetworkConnection in tests as its protocol, counting the events of the link and
 * keeping the payloads for a test to inspect.
 */
using Simulation.Protocol;

namespace Simulation.Tests.Protocol;

/// <summary>Remembers what happens to its link.</summary>
internal sealed class Listener(NetworkConnection connection) : ProtocolBase(connection)
{
    public List<byte[]> Messages { get; } = [];
    public int Activities { get; private set; }
    public int Connects { get; private set; }
    public int Disconnects { get; private set; }

    /// <summary>Handles a message, after it was remembered.</summary>
    public Action<byte[]>? Received { get; init; }

    public bool IsOpen => Connects == 1 && Disconnects == 0;

    public override void ActivityEvent() => Activities++;
    public override void ConnectEvent() => Connects++;

    public override void DataEvent(ArraySegment<byte> payload)
    {
        Messages.Add([.. payload]);
        // The message is stored first, so a handler already finds it in Messages, and gets a copy
        // of its own.
        Received?.Invoke([.. payload]);
    }

    public override void Disconnect()
    {
        Disconnects++;
        base.Disconnect();
    }
}
