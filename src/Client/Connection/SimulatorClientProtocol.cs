using System.Diagnostics;
using Client.Services.Platform;
using Client.Startup;
using Engine.Running;
using Engine.Time;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Link;

namespace Client.Connection;

/// <summary>
/// The player's end of the link to the simulation server. What comes in while the world is still being built waits, and is
/// then worked through in order, as much of it in each frame as leaves the program time to draw.
/// </summary>
public sealed partial class SimulatorClientProtocol(NetworkConnection connection) : SimulatorProtocol(connection), IClientProtocol
{
    public const string Store = "Google Play";

    /// <summary>The time for messages in each frame. One message a frame would never get to the end while others keep coming.</summary>
    private const double ReplayMilliseconds = 5;

    private readonly Queue<SimulationDataPacket> _packetCache = [];

    /// <summary>The one over which the player plays or is about to.</summary>
    public static SimulatorClientProtocol? Instance { get; private set; }

    public ConnectionState State { get; private set; }

    public static List<SimulatorClientProtocol> CreateIPv4Connection(HostIPPort contact) => contact.IPv4.Length == 0 ? [] :
    [
        new(TcpSocketConnection.ConnectIPv4(contact)),
        new(WebSocketConnection.ConnectIPv4(contact, WebSocketPath)),
    ];

    public static List<SimulatorClientProtocol> CreateIPv6Connection(HostIPPort contact) => contact.IPv6.Length == 0 ? [] :
    [
        new(TcpSocketConnection.ConnectIPv6(contact)),
        new(WebSocketConnection.ConnectIPv6(contact, WebSocketPath)),
    ];

    /// <summary>Asks for the player's world; or, while one is still loaded, only for what has happened in it since.</summary>
    public void SendInit()
    {
        Instance = this;
        // A world that is about to be unloaded must not go on.
        var world = GameLoader.IsReloadRequested ? null : SandboxData.Client;
        Send(SimulatonDataPacketTypes.Init, new InitRequestParam
        {
            Instance = IdentifierManager.InstanceID,
            Build = BuildManifest.Manifest.buildNumber,
            Device = IdentifierManager.deviceUID,
            DeviceStored = IdentifierManager.DeviceID.Value,
            FirebaseToken = FirebaseManager.FirebaseToken,
            Installation = IdentifierManager.InstallationID.Value ?? "",
            LanguageCodeISO = SystemLocale.LanguageCodeISO,
            LanguageTagIETF = SystemLocale.LanguageTagIETF,
            LocalizationLanguageCode = Texts.LanguageCode,
            LocalizationLanguageName = Texts.Language,
            Player = IdentifierManager.PlayerID.Value,
            RegionCodeISO = SystemLocale.RegionCodeISO,
            ResumeInstance = world?.PacketQueueRemote,
            ResumePointer = world?.PacketQueuePointerIn ?? 0,
            SimulationVersion = SimulationVersion,
            Store = Store,
            UTCOffset = QelTimespan.FromMilliseconds((long)Clock.LocalOffset.TotalMilliseconds),
            Version = BuildMark.Version,
        });
        State = ConnectionState.InitSent;
    }

    /// <summary>Lets the world take part: first in what has waited for it, then in everything.</summary>
    public IEnumerator<Wait?> Go(SandboxData sandbox)
    {
        // The link may have broken while the world was being built.
        if (State == ConnectionState.Disconnected) yield break;

        Join(sandbox);
        yield return null;
        while (State != ConnectionState.Disconnected)
        {
            for (var began = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(began).TotalMilliseconds < ReplayMilliseconds;)
            {
                if (!_packetCache.TryDequeue(out var packet))
                {
                    State = ConnectionState.Go;
                    yield break;
                }
                Replay(packet);
                // This may have been the server's last word.
                if (State == ConnectionState.Disconnected) yield break;
            }
            yield return null;
        }
    }

    public override void ActivityEvent() => ClientConnectionManager.Instance?.NetworkActivity();

    public override void ConnectEvent()
    {
        base.ConnectEvent();
        Connection.Send(new HandshakePacket(ProtocolID));
        State = ConnectionState.HandshakeSent;
    }

    public override void Disconnect()
    {
        if (Instance == this) Instance = null;
        State = ConnectionState.Disconnected;
        base.Disconnect();
    }

    public override void Log(params object?[] values) => base.Log(["NCC", .. values]);
    public override void LogNoTrace(params object?[] values) => base.LogNoTrace(["NCC", .. values]);
    public override void LogErrorNoTrace(params object?[] values) => base.LogErrorNoTrace(["NCC", .. values]);

    /// <summary>An event that fails must not keep the others from the world.</summary>
    private void Replay(SimulationDataPacket packet)
    {
        try { ProcessPacket(packet); }
        catch (Exception e) { Logger.LogException(e, "NCC", "could not handle", packet.HeaderString); }
    }
}
