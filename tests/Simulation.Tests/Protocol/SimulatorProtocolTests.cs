/*
 * Tests how SimulatorProtocol ties a link to a simulated world. Open builds a new client world and
 * joins an End to it over a Wire, which opens no socket but parses what is written and keeps it in
 * Sent. Incoming messages skip the link: tests hand them to ProcessPacket, then look at the
 * world's queue pointer, its errors or the End's counter. Close disconnects the End before it
 * disposes of the world.
 */
using Engine.Storage;
using Newtonsoft.Json.Linq;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Account;

namespace Simulation.Tests.Protocol;

public sealed class SimulatorProtocolTests
{
    private TestWorld _world = null!;
    private End _end = null!;

    [SetUp]
    public void Open()
    {
        _world = new() { IsClient = true };
        _end = new(new Wire());
        _end.Join(_world.Sandbox);
    }

    [TearDown]
    public void Close()
    {
        // This can be the second call, as a test may have disconnected already.
        _end.Disconnect();
        _world.Dispose();
    }

    [Test]
    public void AWorldKnowsTheLinksThatServeIt()
    {
        Assert.That(_world.Sandbox.Connections, Is.EqualTo(new[] { _end }));
        _end.Disconnect();
        Assert.That((_world.Sandbox.Connections.Count, _end.Receiver), Is.EqualTo((0, default(Simulation.Events.SandboxEventReceiver))));
    }

    [Test]
    public void AnEventCountsAsReceivedEvenIfItFails()
    {
        _world.Sandbox.PacketQueuePointerIn = 20;
        _end.ProcessPacket(Packet("ApplicationPause", 0));
        // An ID of 0 leaves the pointer alone, though the event itself is handled.
        Assert.That(_world.Sandbox.PacketQueuePointerIn, Is.EqualTo(20));

        _end.IsFailing = true;
        Assert.That(() => _end.ProcessPacket(Packet("ApplicationPause", 17)), Throws.InstanceOf<NotSupportedException>());
        // The pointer takes over the last ID even when that is lower, 17 after 20, and even though
        // the handler threw.
        Assert.That((_world.Sandbox.PacketQueuePointerIn, _end.Pauses), Is.EqualTo((17, 2)));
    }

    /// <summary>
    /// Names must match exactly: neither another case nor a number passes for an event. The ID 5
    /// must not move the pointer, and the error names the type without the content.
    /// </summary>
    [TestCase("Ping")]
    [TestCase("Init")]
    [TestCase("TradeDealRequestRefresh")]
    [TestCase("applicationpause")]
    [TestCase("2")]
    public void AMessageThatNobodyExpectsIsOnlyReported(string type)
    {
        _end.ProcessPacket(Packet(type, 5));
        Assert.That(_world.TakeErrors(), Has.Length.EqualTo(1).And.All.Contains(type).And.All.Not.Contains("secret"));
        Assert.That(_world.Sandbox.PacketQueuePointerIn, Is.Zero);
    }

    [TestCase("AddCoins", true)]
    [TestCase("ChatMessage", false)]
    [TestCase("AccountAppleLogin", false)]
    [TestCase("NotificationToken", false)]
    [TestCase("SupportMessage", false)]
    [TestCase("Init", false)]
    [TestCase("LogScreenshot", false)]
    public void TheLogKeepsNoSecrets(string type, bool isHarmless)
    {
        // Packet puts the word secret into its payload, so finding it in Lines means that the
        // content was logged.
        _end.Send(Packet(type, 1));
        Assert.That(string.Join(' ', _end.Lines).Contains("secret"), Is.EqualTo(isHarmless));
    }

    [Test]
    public void TheSupportGetsTheLogsAndTheWorld()
    {
        PrefsHelper.Set("PlayerID", "TESTER");
        Settings.Set(LogWatcher.Log3Key, "three runs ago");
        _world.AddVehicle();

        var stamp = _end.SendLog([1, 2, 3], "console", "");

        var sent = _end.Wire.Sent.Single();
        var data = sent.GetData<LogScreenshotParam>();
        Assert.That((sent.Type, sent.ID, data.ID, data.Timestamp, data.Trigger), Is.EqualTo(("LogScreenshot", 0, "TESTER", stamp, "console")));
        Assert.That((stamp, data.Log3, data.Screenshot), Is.EqualTo(("2030-05-15T120000", "three runs ago", new byte[] { 1, 2, 3 })));
        Assert.That(data.ClientState,
            Is.EqualTo("PlayerLevelUpDialogVisible False\nReturnExperienceHandlerIsActive False\nContractCompletedDialogIsActive False\n"));
        Assert.That((string?)JObject.Parse(data.PlayerSandbox!).SelectToken("Player.ID"), Is.EqualTo("TESTER"));
    }

    [Test]
    public void AWorldThatCannotBeWrittenDoesNotSilenceThePlayer()
    {
        // The null entry makes writing the world fail. The report still goes out, without the
        // world, and the failure is logged once.
        _world.Sandbox.VehicleList.Add(null!);
        _end.SendLog(null, "console", "");
        Assert.That(_end.Wire.Sent.Single().GetData<LogScreenshotParam>().PlayerSandbox, Is.Null);
        Assert.That(_world.TakeErrors(), Has.Length.EqualTo(1));
    }

    private static SimulationDataPacket Packet(string type, int id) => new(type, id, new NameParam { Name = "secret" });

    private sealed class Wire() : NetworkConnection("wire", "nowhere", 0)
    {
        public List<SimulationDataPacket> Sent { get; } = [];

        /// <summary>
        /// Without a prefix, the segment given to Write begins with the header's length, as the
        /// SimulationDataPacket constructor expects.
        /// </summary>
        protected override int PrefixLength => 0;

        protected override Task ConnectAndReceive(CancellationToken closing) => Task.CompletedTask;

        protected override Task Write(ArraySegment<byte> segment)
        {
            Sent.Add(new(segment));
            return Task.CompletedTask;
        }

        protected override void Close() { }
    }

    private sealed class End(Wire wire) : SimulatorProtocol(wire)
    {
        public Wire Wire => wire;
        public bool IsFailing { get; set; }
        public int Pauses { get; private set; }
        public List<object?> Lines { get; } = [];

        public override void ActivityEvent() { }
        public override void DataEvent(ArraySegment<byte> payload) { }
        public override void LogNoTrace(params object?[] values) => Lines.AddRange(values);

        protected override void ReceivePause(SimulationDataPacket packet)
        {
            // Counts before it throws, so that a failed event shows up in Pauses too.
            Pauses++;
            if (IsFailing) throw new NotSupportedException();
        }
    }
}
