namespace Simulation.Protocol;

/// <summary>One end of a conversation over a link. All of it happens on the main thread.</summary>
public abstract class ProtocolBase : LogableObject
{
    protected ProtocolBase(NetworkConnection connection)
    {
        Connection = connection;
        connection.Protocol = this;
        _logName = GetType().FullName!;
    }

    public NetworkConnection Connection { get; }

    /// <summary>Something came in, if only a part of a message.</summary>
    public abstract void ActivityEvent();

    /// <summary>The link is open.</summary>
    public virtual void ConnectEvent() => LogNoTrace("connected to", Connection.RemoteHost, Connection.RemotePort);

    /// <summary>A whole message came in.</summary>
    public abstract void DataEvent(ArraySegment<byte> payload);

    /// <summary>Ends the conversation, whoever wanted it.</summary>
    public virtual void Disconnect() => Connection.Disconnect();
}
