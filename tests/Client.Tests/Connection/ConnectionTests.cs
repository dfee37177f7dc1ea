/*
 * Plays through lost links, dead servers, pauses and failed logins with the whole client. The
 * usual pattern is to play, change Server.WorldAnswer, cause the trouble, and wait until IsPlaying
 * holds again. What the client did is then read from the requests and events that the server
 * collected, and from whether SandboxData.Client is still the same world. WorldAnswer has to be
 * set before the trouble starts, because the client may ask again during any later frame.
 */
using Client.Connection;
using Client.Hud.Prompts;
using Client.Interface.Dialogs;
using Client.PanelKit;
using Client.Startup;
using Engine.Logs;
using Engine.Running;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Profiles;

namespace Client.Tests.Connection;

public sealed class ConnectionTests
{
    /// <summary>
    /// NUnit by default runs all tests on one instance of this class, so the client is made in Open
    /// and not by an initialiser.
    /// </summary>
    private ClientWithDouble _client = null!;

    private static UIDynamicDialog Message => ClientWithDouble.Screens.GenericDialog;
    private static bool IsLost => ClientWithDouble.Screens.ConnectionIndicator.ParentGo.ActiveSelf;
    /// <summary>
    /// Both halves are needed, since a loaded world can outlast the link over which it came.
    /// </summary>
    private static bool IsPlaying => GameLoader.State == GameLoader.LoadingState.Loaded && SimulatorClientProtocol.Instance is { State: ConnectionState.Go };

    private ServerDouble Server => _client.Server;

    [SetUp]
    public void Open() => _client = new();

    [TearDown]
    public void Close() => _client.Dispose();

    [Test]
    public void ABrokenLinkIsRenewedAndNothingIsLost()
    {
        _client.Play();
        var world = SandboxData.Client!;
        // A recognisable number: the client must name it as the point from which the server should
        // resume.
        world.PacketQueuePointerIn = 12;
        // Waits until all that was sent has arrived, so that what is in Events after the Clear was
        // sent over the new link.
        _client.WaitFor(() => Server.Events.Count == world.PacketQueuePointerOut);
        Server.Events.Clear();
        var last = world.PacketQueuePointerOut;
        var later = Timekeeper.CurrentPhysicsStamp + QelTimespan.FromMinutes(1);
        // The server claims to lack the last packet. If last is 7, it has them up to 6, so 7 must
        // come again and 8 is the first new one.
        Server.WorldAnswer = _ => new() { Instance = Server.Instance, Resume = true, Stamp = later, PacketQueuePointer = last - 1 };

        Server.Link!.Disconnect();
        _client.WaitFor(() => Server.WorldRequests.Count == 2 && IsPlaying && Server.Events.Count > 1);

        Assert.That((Server.WorldRequests[1].ResumeInstance, Server.WorldRequests[1].ResumePointer), Is.EqualTo(("first run", 12)));
        Assert.That(Server.Events.Select(packet => packet.ID), Is.EqualTo(new[] { last, last + 1 }), "what the server has is not told again");
        Assert.That(Server.Events.Select(packet => packet.Happened.HasValue), Is.EqualTo(new[] { true, false }), "the past comes with its time");
        Assert.That(world.PacketQueueOut.Select(packet => packet.ID), Is.EqualTo(new[] { last, last + 1 }), "but kept until the server says so");
        Assert.That(SandboxData.Client, Is.SameAs(world));
        Assert.That(world.Connections, Is.EqualTo(new[] { SimulatorClientProtocol.Instance }));
        Assert.That(Timekeeper.CurrentPhysicsStamp, Is.GreaterThanOrEqualTo(later));
    }

    /// <summary>On some systems the frames hear of the time asleep as well, and would make up for it once more.</summary>
    [TestCase(10)]
    [TestCase(600)]
    public void ATimeAsleepIsMadeUpForOnce(int minutes)
    {
        _client.Play();
        // Ten minutes are answered with a resumed world and ten hours with a fresh one, so both
        // ways of setting the clock are tried.
        Server.WorldAnswer = _ => minutes < 30 ? new() { Instance = Server.Instance, Resume = true, Stamp = Timestamp.Now } : Server.FreshStart();

        Server.Link!.Disconnect();
        _client.Host.LongFrame(minutes * 60);
        _client.WaitFor(() => Server.WorldRequests.Count == 2 && IsPlaying);
        _client.Host.Run(2);

        // Counting the ten minutes twice would put the game 600 seconds ahead, far outside the 5
        // allowed.
        Assert.That((Timekeeper.CurrentPhysicsStamp - Timestamp.Now).Seconds, Is.Zero.Within(5));
    }

    [TestCase(false)]
    [TestCase(true)]
    public void ADeadServerIsReportedAndANewOneBringsTheWorldBack(bool playsOn)
    {
        _client.Play();
        var world = SandboxData.Client!;

        Server.Stop();
        _client.WaitFor(() => IsLost);
        // Opening a screen does as much.
        world.SendEvent.ContractCreated(new());
        // This event alone decides whether the notice about lost deeds appears; the one above is
        // sent in both cases and must not cause it.
        if (playsOn) world.SendEvent.AddCoins(5);
        Server.Restart("second run");
        // Three seconds is the wait before the first new attempt, as the test of the server that
        // stays away shows.
        _client.Pass(3);
        _client.WaitFor(() => SandboxData.Client is { PacketQueueRemote: "second run" } && IsPlaying);

        Assert.That(SandboxData.Client, Is.Not.SameAs(world));
        Assert.That(IsLost, Is.False);
        Assert.That(Server.HubRequests, Has.Count.EqualTo(1), "the server is where it was");
        _client.Host.Run(1);
        var notices = UIPromptManager.Current!.PromptPool.OfType<UITextPrompt>().Select(prompt => prompt.Text.Text);
        Assert.That(notices.Contains(Texts.Translate("Trouble/DEEDS_LOST")), Is.EqualTo(playsOn), "what he has done meanwhile is gone");
    }

    [Test]
    public void AServerThatStaysAwayIsLookedForAtTheHub()
    {
        _client.Play();
        Server.Stop();
        _client.WaitFor(() => IsLost && NetworkConnection.NetworkConnections.Count == 0);
        // The waits before the three attempts. For 6, nothing may happen during the first 5
        // seconds, and a connection must appear after one more.
        foreach (var seconds in (int[])[3, 6, 9])
        {
            _client.Pass(seconds - 1);
            Assert.That((Server.HubRequests.Count, NetworkConnection.NetworkConnections.Count), Is.EqualTo((1, 0)), "each attempt waits longer");
            _client.Pass(1);
            _client.WaitFor(() => NetworkConnection.NetworkConnections.Count > 0);
            // A refused attempt empties the list again. After the last one the client may already
            // have asked the hub, so that ends the wait too.
            _client.WaitFor(() => NetworkConnection.NetworkConnections.Count == 0 || Server.HubRequests.Count == 2);
        }
        _client.WaitFor(() => Server.HubRequests.Count == 2);
    }

    [Test]
    public void ASilentLinkIsGivenUp()
    {
        _client.Play();
        Server.WorldAnswer = _ => new() { Instance = Server.Instance, Resume = true };
        var link = SimulatorClientProtocol.Instance;
        // the next question comes five seconds after the last answer
        ClientWithDouble.Manager.AskWhatHasArrived();
        _client.WaitFor(() => !ClientWithDouble.Manager.IsWaitingForPing);

        Server.IsSilent = true;
        // The question falls due within these 5.5 seconds. Nine more must leave the link standing,
        // and the 1.5 after them must end it.
        _client.Pass(5.5);
        _client.Pass(9);
        Assert.That(SimulatorClientProtocol.Instance, Is.SameAs(link));
        _client.Pass(1.5);
        Assert.That((link!.State, IsLost), Is.EqualTo((ConnectionState.Disconnected, true)));

        Server.IsSilent = false;
        _client.WaitFor(() => IsPlaying);
    }

    /// <summary>Somebody has others be told of him without end, at a pace that no frame rate keeps up with.</summary>
    [Test]
    public void NewsThatNeverStopKeepNobodyOut()
    {
        _client.Start();
        _client.WaitFor(() =>
        {
            // Sending from inside the condition makes news arrive for as long as the wait lasts,
            // three packets for each check.
            for (var i = 0; i < 3; i++) Server.Link?.Send(SimulatonDataPacketTypes.ProfileOnline, new ProfileTimestampParam { Profile = "RASCAL" });
            return IsPlaying;
        });
    }

    [Test]
    public void APlayerWhomTheServerForgotStartsAtTheHub()
    {
        // The server records a request before it asks for the answer, so the count is already 1
        // during the first one. That one is expunged, and the second, after another visit to the
        // hub, gets a world.
        Server.WorldAnswer = _ => Server.WorldRequests.Count == 1 ? new() { Expunged = true } : Server.FreshStart();
        _client.Play();
        Assert.That((Server.HubRequests.Count, Server.WorldRequests.Count), Is.EqualTo((2, 2)));
    }

    [Test]
    public void LoginsThatFailAreNotRepeatedAtOnce()
    {
        Server.WorldAnswer = _ => new() { Expunged = true };
        _client.Start();
        // The first repetition is not timed; the clock is read once the second login has been
        // refused, and the third must come more than 2.5 seconds later.
        _client.WaitFor(() => Server.WorldRequests.Count == 2);
        var since = Engine.Time.Clock.Realtime;

        _client.WaitFor(() => Server.WorldRequests.Count == 3);

        Assert.That(Engine.Time.Clock.Realtime - since, Is.GreaterThan(2.5));
    }

    [Test]
    public void WhoGoesOnElsewhereCanComeBack()
    {
        _client.Play();
        Server.Link!.Send(SimulatonDataPacketTypes.Replaced, new NoDataParam());
        _client.WaitFor(() => GameLoader.State == GameLoader.LoadingState.Unloaded && Message.IsVisible);
        // Two more seconds show that the client does not go back by itself and take the game away
        // from the other place.
        _client.Host.Run(2);
        Assert.That((GameLoader.State, SandboxData.Client, ClientWithDouble.Screens.LoadingScreen.IsActive),
            Is.EqualTo((GameLoader.LoadingState.Unloaded, default(SandboxData), true)));

        _client.Host.Click(Message.NormalButton.Object);
        _client.WaitFor(() => IsPlaying);
        Assert.That(Message.IsVisible, Is.False);
    }

    /// <summary>
    /// The limit of 30 minutes is included: 30.001 is 60 milliseconds too long. A clock that went
    /// back by a minute must start anew as well.
    /// </summary>
    [TestCase(0, true)]
    [TestCase(30, true)]
    [TestCase(30.001, false)]
    [TestCase(-1, false)]
    public void AShortPauseIsMadeUpForALongOneBeginsAnew(double minutes, bool resumes)
    {
        _client.Play();
        var world = SandboxData.Client;
        // The answer follows what the client asks for, so it is the client's own choice between
        // resuming and starting anew that is tested.
        Server.WorldAnswer = request => request.ResumeInstance is null ? Server.FreshStart() : new() { Instance = Server.Instance, Resume = true };

        Pause(minutes);
        _client.WaitFor(() => Server.WorldRequests.Count == 2 && IsPlaying && SandboxData.Client is not null);

        Assert.That(Server.Events.Count(packet => packet.Type == "ApplicationPause"), Is.EqualTo(1));
        Assert.That((Server.WorldRequests[1].ResumeInstance is not null, SandboxData.Client == world), Is.EqualTo((resumes, resumes)));
    }

    [Test]
    public void ALongPauseWhileTheWorldLoadsDoesNotHang()
    {
        _client.Start();
        // The pause has to fall into the loading itself, when a world has arrived but is not yet
        // playable.
        _client.WaitFor(() => GameLoader.State == GameLoader.LoadingState.LoadingData);
        Server.WorldAnswer = request => request.ResumeInstance is null ? Server.FreshStart() : new() { Instance = Server.Instance, Resume = true };
        var world = SandboxData.Client;

        Pause(31);
        // Playing alone would not do: the world must also be another than the one that was loading
        // before the pause.
        _client.WaitFor(() => SandboxData.Client is { } now && now != world && IsPlaying);
    }

    [Test]
    public void AnAgreementStillCountsAfterAPause()
    {
        // Takes back the agreement that the client's constructor recorded, so the start stops at
        // the question.
        UIManagerClientBackend.UserAgreementSavedTimestamp = default;
        _client.Start();
        _client.Host.Frame(3);
        Pause(1);
        _client.Host.Run(2);
        // Nothing may reach the hub before the player agrees, pause or no pause.
        Assert.That(Server.HubRequests, Is.Empty);

        _client.Host.Click(QelLibUIManager.Instance.CharacterPanel.Buttons[0]);
        _client.WaitFor(() => IsPlaying);
    }

    [Test]
    public void AWorldThatCannotBeBuiltIsExplained()
    {
        // An empty sandbox without a player arrives like any answer, but loading it fails.
        Server.WorldAnswer = _ => new() { Instance = Server.Instance, Sandbox = new() };
        _client.Start();
        _client.WaitFor(() => Message.NormalButton.IsInteractable);
        // The failure must be logged once, and LogScreenshot must be the one event that reaches
        // the server.
        Assert.That(_client.Host.TakeLines().Count(line => line.Type == LogType.Exception), Is.EqualTo(1));
        Assert.That(Server.Events.Select(packet => packet.Type), Is.EqualTo(new[] { "LogScreenshot" }));

        Server.WorldAnswer = _ => Server.FreshStart();
        _client.Host.Click(Message.NormalButton.Object);
        _client.WaitFor(() => IsPlaying);
    }

    [Test]
    public void WhoWaitsLongIsToldWhy()
    {
        Server.IsSilent = true;
        _client.Start();
        _client.WaitFor(() => GameLoader.State == GameLoader.LoadingState.WaitingData);
        var panel = QelLibUIManager.Instance.CharacterPanel;
        // The panel must appear between 19 and 20.5 seconds of waiting.
        _client.Pass(19);
        Assert.That(panel.IsVisible, Is.False);
        _client.Pass(1.5);
        Assert.That(panel.IsVisible);

        Server.IsSilent = false;
        // A silent server drops what it receives, so the earlier request will not be answered
        // late. The minute gives the client time to give up and ask again.
        _client.Pass(60);
        _client.WaitFor(() => IsPlaying);
        _client.Host.Run(0.2f);
        Assert.That(panel.IsVisible, Is.False);
    }

    private void Pause(double minutes)
    {
        // The time is skipped between the two calls, so the client sees it as spent in the pause
        // and not as one long frame.
        GameLoop.SetPaused(true);
        _client.Host.Skip(TimeSpan.FromMinutes(minutes));
        GameLoop.SetPaused(false);
    }
}
