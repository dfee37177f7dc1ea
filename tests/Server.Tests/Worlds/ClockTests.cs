using Engine.Running;
using Engine.Storage;
using Newtonsoft.Json.Linq;
using Server.Saves;
using Server.Worlds;
using Simulation.Configuration;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Link;

namespace Server.Tests.Worlds;

/// <summary>The machine sleeps over an open game. Here the test is the machine.</summary>
public sealed class ClockTests
{
    private static readonly TimeSpan Night = TimeSpan.FromHours(8);

    private readonly AssetFolder _assets = AssetFolder.Find()!;
    private string _folder = "";
    private TestHost _host = null!;
    private FileThread _files = null!;
    private WorldKeeper _keeper = null!;

    private string SavePath => Path.Combine(_folder, "players", SampleCompany.ID + ".json");

    [SetUp]
    public void Start()
    {
        _folder = Directory.CreateTempSubdirectory("clock").FullName;
        SampleCompany.WriteTo(_folder);
        _host = new();
        Resources.Sources.Add(_assets);
        _files = new();
        _host.UtcNow = SampleCompany.Now.ToDateTimeUTC();
        _keeper = OpenKeeper();
    }

    [TearDown]
    public void Stop()
    {
        _files.Dispose();
        Resources.Sources.Remove(_assets);
        Resources.UnloadAll();
        Parameters.Current = null!;
        _host.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Test]
    public void ANightAsleepIsLikeANightClosed()
    {
        Enter();
        _keeper.SaveAll();
        _keeper.Saves.Finish();
        var evening = File.ReadAllText(SavePath);

        _host.UtcNow += Night;
        _keeper.Advance();
        _keeper.Tend();
        Assert.That(_keeper.Find(SampleCompany.ID), Is.Null);
        var asleep = Return();

        _keeper = OpenKeeper();
        File.WriteAllText(SavePath, evening);
        var closed = Return();

        Assert.That((int)closed["Player"]!["OfflineFuelGained"]!, Is.GreaterThan(0));
        Assert.That($"{asleep}", Is.EqualTo($"{closed}"));
    }

    private WorldKeeper OpenKeeper() => new(new(Path.Combine(_folder, "players"), _files), new(), isManual: true);

    private World Enter()
    {
        var request = new InitRequestParam { Player = SampleCompany.ID, Installation = SampleCompany.Installation };
        (request.SimulationVersion, request.Version) = (SimulatorProtocol.SimulationVersion, BuildMark.Version);
        return _keeper.Enter(request, "here", out _)!;
    }

    /// <summary>In the morning, with the same dice.</summary>
    private JObject Return()
    {
        Dice.Shared = new(1);
        return JObject.Parse(JSON.To(PlayerSandboxSerialized.FromSandbox(Enter().Sandbox)));
    }
}
