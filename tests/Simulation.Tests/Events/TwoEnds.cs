using Engine.Logs;
using Engine.Running;
using Engine.Storage;
using Newtonsoft.Json.Linq;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;

namespace Simulation.Tests.Events;

/// <summary>The world of a rich player with a bit of everything, and the server's original of it. A tube joins them.</summary>
public sealed class TwoEnds : IDisposable
{
    /// <summary>A time by the wall clock of each end, and what the client works out where it shows a deal or an offer.</summary>
    private static readonly string[] Own =
        [nameof(PlaceableBuildingData.ClaimedTimestamp), nameof(TradeDeal.IsAccessible), nameof(PlayerData.UIReminders)];

    // Made once: the game's own files take a while.
    private static Parameters? _rules;
    private static string? _start;

    private readonly AssetFolder _assets = AssetFolder.Find()!;
    private readonly TestHost _host = new();
    private readonly TubeEnd _here;
    private readonly TubeEnd _there;

    public TwoEnds()
    {
        Resources.UnloadAll();
        Resources.Sources.Add(_assets);
        Parameters.Current = _rules ??= Parameters.GetFromJsonAsset();
        Timekeeper.ResetAndStartPhysicsFrom(TestWorld.Start, isClient: true);
        _start ??= BuildStart();
        Server = Load(isClient: false);
        Client = Load(isClient: true);
        _there = new(Server);
        _here = new(Client);
    }

    public SandboxData Client { get; }
    public SandboxData Server { get; }

    /// <summary>Something that has happened on both ends before.</summary>
    public void Both(Action<SandboxData> happening)
    {
        happening(Client);
        happening(Server);
    }

    /// <summary>Where the saved forms of both worlds are not the same.</summary>
    public IEnumerable<string> Differences() => Compare(Describe(Client), Describe(Server));

    public static JObject Describe(SandboxData sandbox) => JObject.Parse(JSON.To(PlayerSandboxSerialized.FromSandbox(sandbox)));

    /// <summary>Lets all messages arrive, also the answers, and tells the types of each direction.</summary>
    public (string ToServer, string ToClient) Deliver()
    {
        List<string> toServer = [], toClient = [];
        for (var count = -1; count != toServer.Count + toClient.Count;)
        {
            count = toServer.Count + toClient.Count;
            toServer.AddRange(_here.DeliverTo(_there));
            toClient.AddRange(_there.DeliverTo(_here));
        }
        return (string.Join(' ', toServer), string.Join(' ', toClient));
    }

    /// <summary>Something arrives that this client would not send.</summary>
    public void SendToServer(SimulatonDataPacketTypes type, ParamBase data) => _there.ProcessPacket(new(type.ToString(), 0, data));

    /// <summary>The server's rules have granted what the client asked for last, and say so.</summary>
    public void Grant()
    {
        var request = Client.PacketQueueOut.Last();
        _here.ProcessPacket(new(request.AsByteArraySegment(compress: false, prefixLength: 0)));
    }

    public void Step(int count)
    {
        for (var i = 0; i < count; i++)
        {
            Timekeeper.CurrentPhysicsStamp += Timekeeper.StepInterval;
            Client.PhysicsTick(Timekeeper.StepInterval);
            Server.PhysicsTick(Timekeeper.StepInterval);
        }
    }

    /// <summary>The errors since the last call.</summary>
    public string[] TakeErrors() => [.. _host.TakeLines().Where(line => line.Type is LogType.Error or LogType.Exception).Select(line => line.Text)];

    public void Dispose()
    {
        _here.Disconnect();
        _there.Disconnect();
        Resources.Sources.Remove(_assets);
        Resources.UnloadAll();
        Parameters.Current = null!;
        SandboxData.Client = null;
        PlayerData.Client = null;
        _host.Dispose();
    }

    private static IEnumerable<string> Compare(JToken here, JToken? there) => (here, there) switch
    {
        (JObject from, JObject to) => from.Properties().Where(member => !Own.Contains(member.Name))
            .SelectMany(member => Compare(member.Value, to[member.Name])),
        (JArray from, JArray to) when from.Count == to.Count => from.Zip(to).SelectMany(items => Compare(items.First, items.Second)),
        _ when JToken.DeepEquals(here, there) => [],
        _ => [$"{here.Path}: {here} here, {there} there"],
    };

    private static SandboxData Load(bool isClient)
    {
        var saved = JSON.From<PlayerSandboxSerialized>(_start!)!;
        return new(saved.Sandbox!, new(saved.Player!, isClient), isClient);
    }

    private static string BuildStart()
    {
        var player = new PlayerData(
            new() { ID = "TESTER", Level = 30, Coins = 100_000_000, Notes = 100_000, Fuel = 500, Tokens = new() { [PlayerToken.TokenType.Voyage] = 1000 } }, isClient: false);
        var world = Belongings.CreateWorld(player, "Maru");
        world.SendEvent.CreateBrokenVehicle();
        return JSON.To(PlayerSandboxSerialized.FromSandbox(world));
    }
}
