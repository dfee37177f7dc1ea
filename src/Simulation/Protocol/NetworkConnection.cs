namespace Simulation.Protocol;

/// <summary>Carries the messages of one protocol. It opens once and closes once; whatever happens to it is told on the main thread.</summary>
public abstract class NetworkConnection : LogableObject
{
    private readonly ThreadSafeBool _socketClosing = new();
    private readonly CancellationTokenSource _closing = new();

    // Set on the main thread, read on those of the network.
    private volatile bool _compressedPayload;
    private volatile int _maxPayloadSize = 16 << 20;

    protected NetworkConnection(string logName, string remoteHost, int remotePort)
    {
        _logName = logName;
        RemoteHost = remoteHost;
        RemotePort = remotePort;
        NetworkConnections.Add(this);
    }

    public enum ConnectionState { NotConnected, Connected, Disconnected }

    /// <summary>Tries out a dead network: events wait in <see cref="DelayedActions"/> until somebody runs them.</summary>
    public static bool IsBlocked { get; set; }

    public static Queue<Action> DelayedActions { get; } = [];

    /// <summary>All that are open or opening.</summary>
    public static List<NetworkConnection> NetworkConnections { get; } = [];

    public string RemoteHost { get; }
    public int RemotePort { get; }
    public ProtocolBase? Protocol { get; set; }
    public ConnectionState State { get; private set; }

    /// <summary>Whether messages are deflated, in both directions.</summary>
    public bool CompressedPayload
    {
        get => _compressedPayload;
        set => _compressedPayload = value;
    }

    /// <summary>In bytes, as messages come in; inflated they may have four times as many. A larger one ends the link.</summary>
    public int MaxPayloadSize
    {
        get => _maxPayloadSize;
        set => _maxPayloadSize = value;
    }

    /// <summary>Bytes that the link needs in front of each message.</summary>
    protected abstract int PrefixLength { get; }

    /// <summary>Opens the link. Its protocol has until the next frame to be there.</summary>
    public void Start() => Task.Run(async () =>
    {
        try
        {
            await ConnectAndReceive(_closing.Token);
            DisconnectCallback(null);
        }
        catch (Exception e) { DisconnectCallback(e); }
    });

    /// <param name="packet">Whether it arrives is never certain.</param>
    /// <param name="isLastPlain">From now on both ends deflate what they send. The other end may answer at once, so the switch can't wait until this has returned.</param>
    /// <returns>False if the link is closing.</returns>
    public bool Send(IPacket packet, bool isLastPlain = false)
    {
        if (_socketClosing)
        {
            LogNoTrace("is being closed, skip sending", packet.Type);
            return false;
        }

        var segment = packet.AsByteArraySegment(CompressedPayload, PrefixLength);
        if (isLastPlain) CompressedPayload = true;
        _ = SendSegment(segment);
        return !_socketClosing;
    }

    /// <summary>False if somebody has done it before.</summary>
    public bool Disconnect()
    {
        if (State == ConnectionState.Disconnected) return false;

        State = ConnectionState.Disconnected;
        NetworkConnections.Remove(this);
        _socketClosing.Value = true;
        Close();
        _closing.Cancel();
        return true;
    }

    /// <summary>Runs on the threads of the network and returns when the other end has closed.</summary>
    protected abstract Task ConnectAndReceive(CancellationToken closing);

    /// <summary>Hands a message to the socket, behind all earlier ones.</summary>
    protected abstract Task Write(ArraySegment<byte> segment);

    /// <summary>Says good-bye if anybody listens. <see cref="ConnectAndReceive"/> is cancelled afterwards.</summary>
    protected abstract void Close();

    /// <summary>A whole message, inflated. Runs on the threads of the network, one message after the other.</summary>
    protected virtual void Receive(ArraySegment<byte> payload) => RunInUpdate("ReceiveThread", () =>
    {
        Protocol?.DataEvent(payload);
        ActivityEvent();
    });

    protected void ReceivePacked(ArraySegment<byte> payload) => Receive(CompressedPayload ? Deflate.Inflate(payload, GetMostInflatedBytes(payload)) : payload);

    /// <summary>The size that a message which is still deflated may grow to. Runs on the threads of the network.</summary>
    protected virtual int GetMostInflatedBytes(ArraySegment<byte> deflated) => (int)Math.Min(4L * MaxPayloadSize, Array.MaxLength);

    protected void ReportActivity() => RunInUpdate("ReceiveThread", ActivityEvent);

    protected void ReportConnected() => RunInUpdate("ConnectCallback", () =>
    {
        State = ConnectionState.Connected;
        ActivityEvent();
        Protocol?.ConnectEvent();
    });

    /// <summary>The link is broken, or the other end has closed it. Only the first report counts.</summary>
    protected void DisconnectCallback(Exception? error)
    {
        if (_socketClosing.TestAndSet()) return;

        var reasons = new List<string>();
        for (var reason = error; reason is not null; reason = reason.InnerException) reasons.Add(reason.Message);
        RunInUpdate("DisconnectCallback", () => DisconnectCallbackBase(string.Join('\n', reasons)));
    }

    private void DisconnectCallbackBase(string reason)
    {
        LogNoTrace("disconnect from", RemoteHost, reason);
        if (Protocol is { } protocol) protocol.Disconnect();
        else Disconnect();
    }

    private async Task SendSegment(ArraySegment<byte> segment)
    {
        try { await Write(segment).ConfigureAwait(false); }
        catch (Exception e) { DisconnectCallback(e); }
    }

    private void ActivityEvent()
    {
        if (State != ConnectionState.Disconnected) Protocol?.ActivityEvent();
    }

    private void RunInUpdate(string source, Action happening) => MainThreadUtils.RunInUpdate($"{_logName} {source}", () => Tell(happening));

    /// <summary>Nothing that happens to a closed link reaches its protocol.</summary>
    private void Tell(Action happening)
    {
        if (IsBlocked) DelayedActions.Enqueue(() => Tell(happening));
        else if (State != ConnectionState.Disconnected) happening();
    }
}
