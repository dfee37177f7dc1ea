/*
 * Checks what the client makes of the hub's answer: a refusal with a message, a server of another
 * build, a redirect, or a contact remembered from earlier. The first three set Server.HubAnswer
 * before the start and then look at the generic dialog or wait for the world to load. The last
 * calls IsFresh directly and needs no server.
 */
using Client.Connection;
using Client.Services.Pages;
using Client.Startup;
using Simulation.Protocol;
using Sepion = Simulation.Protocol.Sepion;

namespace Client.Tests.Connection;

public sealed class HubTests
{
    private const int Version = SimulatorProtocol.SimulationVersion;

    /// <summary>
    /// Names the loopback address, where the double listens, so that following the redirect does
    /// not lead out of the test.
    /// </summary>
    private static readonly Sepion.HostInfo Elsewhere = new() { host4 = "127.0.0.1" };

    /// <summary>
    /// The first two carry an error text too, but their flags must decide the title. Without flags
    /// the title is empty, and the test uses that to tell a plain error from the others.
    /// </summary>
    private static IEnumerable<TestCaseData> Refusals =>
    [
        new TestCaseData(new Sepion.InitResponseParam { no_downgrade = true, force_update = true, error = "x" }, "This game is too old") { TestName = "a newer save" },
        new TestCaseData(new Sepion.InitResponseParam { force_update = true, error = "x" }, "Something new!") { TestName = "an old client" },
        new TestCaseData(new Sepion.InitResponseParam { error = "Closed for lunch" }, "") { TestName = "an error" },
    ];

    [TestCaseSource(nameof(Refusals))]
    public void TheHubCanSendThePlayerAway(Sepion.InitResponseParam answer, string title)
    {
        using var client = new ClientWithDouble();
        client.Server.HubAnswer = answer;
        client.Start();
        var message = ClientWithDouble.Screens.GenericDialog;
        // Waits for the button and not just for the dialog, because the test presses it next.
        client.WaitFor(() => message.NormalButton.IsInteractable);
        client.Host.Run(1);
        client.Host.TakeLines();
        Assert.That((message.Frame.Title.Text, client.Server.HubRequests.Count), Is.EqualTo((title, 1)));

        // From here a new attempt gets no reply, so a dialog still visible after the click is the
        // old one and not a second refusal.
        client.Server.IsSilent = true;
        client.Host.Click(message.NormalButton.Object);
        client.Host.Run(0.5f);
        Assert.That(message.IsVisible, Is.EqualTo(title.Length > 0), "only an error may go away by itself");
        Assert.That(ReaderDialog.Instance.IsVisible, Is.EqualTo(title.Length > 0), "a desktop finds no update, and says where to get one");
        client.Host.Forgive("ERROR AppUpdater no update available");
    }

    /// <summary>A server that makes way is asked once more, for by then it should be the game's own.</summary>
    [TestCase(TroubleKind.OlderServer, 1, "This server is older")]
    [TestCase(TroubleKind.OtherBuild, 1, "This server has another version")]
    [TestCase(TroubleKind.MakesWay, 2, "Another version is still running")]
    public void AServerOfAnotherBuildIsExplained(TroubleKind trouble, int requests, string title)
    {
        using var client = new ClientWithDouble();
        // The trouble travels as text in the error field, and the client has to recognise its kind
        // from that to choose the title.
        client.Server.HubAnswer = new() { error = $"{new ServerTrouble(trouble)}" };
        client.Start();
        var message = ClientWithDouble.Screens.GenericDialog;
        client.WaitFor(() => message.NormalButton.IsInteractable);
        client.Host.Run(1);
        client.Host.TakeLines();
        // The count is compared together with the title: a server that makes way has been asked
        // twice by then, the other kinds once.
        Assert.That((message.Frame.Title.Text, client.Server.HubRequests.Count), Is.EqualTo((title, requests)));
    }

    [Test]
    public void TheHubCanSendThePlayerToAnother()
    {
        using var client = new ClientWithDouble();
        var server = client.Server.HubAnswer;
        // The flag is set beside the redirect, which must be followed all the same.
        client.Server.HubAnswer = new() { redirect = Elsewhere, no_downgrade = true };
        client.Start();
        client.WaitFor(() => client.Server.HubRequests.Count == 1);
        // The server records a request and answers it in the same call, so once the count is 1 the
        // redirect is out and the normal answer can take its place.
        client.Server.HubAnswer = server;
        client.WaitFor(() => GameLoader.State == GameLoader.LoadingState.Loaded);
    }

    /// <summary>
    /// The age must lie above 0 and below 10 hours: 9.99 passes, while 10, 0 and -1, a time in the
    /// future, do not. An older version or a port of 0 rules the contact out whatever its age.
    /// </summary>
    [TestCase(Version, 1, 41482, true)]
    [TestCase(Version, 9.99, 41482, true)]
    [TestCase(Version, 10, 41482, false)]
    [TestCase(Version, -1, 41482, false)]
    [TestCase(Version, 0, 41482, false)]
    [TestCase(Version - 1, 1, 41482, false)]
    [TestCase(Version, 1, 0, false)]
    public void AServerIsRememberedForAWhile(int version, double hours, int port, bool isFresh)
    {
        using var host = new Engine.Running.TestHost();
        var known = new ContactInfoCached { Version = version, Updated = Timestamp.Now - QelTimespan.FromMilliseconds(hours * 3600_000), Contact = new() { Port = port } };
        Assert.That(ClientConnectionManager.IsFresh(known), Is.EqualTo(isFresh));
    }
}
