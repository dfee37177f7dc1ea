/*
 * Checks who gets into a world and what he finds there: somebody new, a game or save of another
 * version, and a player who comes back after a while. Most of it runs against a real server
 * process, through the full client or through a raw link that shows the bare answers. With
 * --manual the test sets the server's clock itself, and the sample company is written straight
 * into the data folder. Two tests look at the edges of the server's life, when it stands still
 * during a login and when it is told to terminate.
 */
using System.Diagnostics;
using Engine.Running;
using Newtonsoft.Json.Linq;
using Server.Worlds;
using Simulation.Players;
using Simulation.Protocol;

namespace Server.Tests.Links;

public sealed class LoginTests
{
    /// <summary>
    /// A constant, because the attributes of the test cases do sums with it.
    /// </summary>
    private const int Version = SimulatorProtocol.SimulationVersion;

    [Test]
    public void SomebodyNewGetsAWorld()
    {
        using var server = new ServerProcess();
        using var client = new HeadlessClient(server.Port);

        client.Until(() => HeadlessClient.IsPlaying);

        Assert.That(HeadlessClient.World.Cities, Is.Not.Empty);
        Assert.That(PlayerData.Client!.ID, Has.Length.EqualTo(8));
        Assert.That(PlayerData.Client.DriverCount, Is.Positive);
        // The towns find something that they need.
        client.Until(() => HeadlessClient.World.Cities.Count(city => city.Requests.Exists(request => !request.IsNone)) > 1);
    }

    /// <summary>
    /// An older game must be updated, equal versions pass, and a save from a newer version must not
    /// be opened by this game.
    /// </summary>
    [TestCase(Version - 1, Version, true, false)]
    [TestCase(Version, Version, false, false)]
    [TestCase(Version, Version + 1, false, true)]
    public void GameAndSaveMustFitTogether(int client, int save, bool mustUpdate, bool isTooOld)
    {
        using var server = new ServerProcess();
        // Written while the server is already running, so the save has to be found when it is
        // asked for and not only at the start.
        SampleCompany.WriteTo(server.Folder, save);
        var answer = RawClient.Ask(server.Port, SampleCompany.Installation, SampleCompany.ID, client);
        Assert.That(((bool)answer["force_update"]!, (bool)answer["no_downgrade"]!), Is.EqualTo((mustUpdate, isTooOld)));
    }

    /// <summary>Somebody runs it for others, so it stays.</summary>
    [TestCase(Version + 1, null, TroubleKind.OlderServer)]
    [TestCase(Version, "1.0.0+another", TroubleKind.OtherBuild)]
    [TestCase(Version, "1.0.0", TroubleKind.OtherBuild)]
    public void AServerTellsAGameOfAnotherBuildWhyItCannotPlayHere(int version, string? build, TroubleKind trouble)
    {
        using var server = new ServerProcess();
        // The second round shows that the first refusal hasn't shut the server down. A game of a
        // later version is told that the server is older, one of the same version that the build
        // differs.
        for (var i = 0; i < 2; i++)
            Assert.That((string?)RawClient.Ask(server.Port, "mine", "", version, build: build)["error"], Is.EqualTo($"{new ServerTrouble(trouble)}"));
    }

    /// <summary>Everything that happens meanwhile is worked out when the player comes back.</summary>
    [Test]
    public void LorriesDriveWhileThePlayerSleeps()
    {
        using var server = new ServerProcess("--manual");
        SampleCompany.WriteTo(server.Folder);
        // The clock is set to the time of the sample company, so that no time passes for it before
        // the player's orders.
        server.Ask($"clock {SampleCompany.Now.Milliseconds}");
        using (var link = new RawClient(server.Port + 1))
        {
            link.Enter(SampleCompany.ID, SampleCompany.Installation);
            // The town first gets a request for apples, and then the lorry gets the route that
            // serves it. The numbers 1 and 2 have to follow each other without a gap.
            link.Send("CityRequestCreation", 1, JObject.Parse("""{"Count":500,"ID":1005,"Length":"Small","Transportable":"Apples"}"""));
            link.Send("VehicleRouteChange", 2, JObject.Parse("""{"ID":1,"Route":{"Path":[105,1005],"TransportableType":"Apples"}}"""));
            // Waits for an answer, so that the link isn't closed before the server has read the
            // request.
            link.ReceiveNext("CityRequestCreation");
        }
        server.Stop();

        server.Start("--manual");
        // Twenty minutes, or 1,200,000 milliseconds, after the orders. The server was down in
        // between, so the earnings can't come from a world that went on running and must be worked
        // out from the save.
        server.Ask($"clock {SampleCompany.Now.Milliseconds + 20 * 60_000}");
        using var again = new RawClient(server.Port + 1);
        var answer = again.Enter(SampleCompany.ID, SampleCompany.Installation);
        Assert.That((int)answer["Player"]!["OfflineCoinsGained"]!, Is.Positive);
        // The world must have been brought up to the new time. The 200 milliseconds leave room for
        // the login itself.
        Assert.That((long)answer["Sandbox"]!["LastTimestamp"]!, Is.EqualTo(SampleCompany.Now.Milliseconds + 20 * 60_000).Within(200));
    }

    /// <summary>The machine has slept, or somebody has stopped the server for a while.</summary>
    [Test]
    public void AServerThatStoodStillDuringALoginLocksNobodyOut()
    {
        using var host = new TestHost();
        var time = new LoginTime(isEndless: false);
        // The two minutes pass between the start of the login and its end, where they could be
        // charged to the household. The next login must still be let in, which means that Spend
        // doesn't throw.
        using (time.Spend("a household")) host.Skip(TimeSpan.FromMinutes(2));
        Assert.That(() => time.Spend("a household"), Throws.Nothing);
    }

    /// <summary>As the system does it when the machine goes down.</summary>
    [Test]
    public void TheServerSavesBeforeItIsTerminated()
    {
        using var server = new ServerProcess();
        var id = RawClient.Register(server.Port, "mine");
        using var link = new RawClient(server.Port + 1);
        link.Enter(id, "mine");
        // Without further options kill sends SIGTERM, which a process can answer by tidying up.
        // The wait is for the kill command, not for the server, so the file is looked for
        // repeatedly below.
        using (var kill = Process.Start("sh", ["-c", $"kill {server.ProcessID}"])) kill.WaitForExit();
        Assert.That(link.IsClosed());
        // The test has sent no AutoSave, so it relies on the server to save by itself when it goes
        // down.
        Assert.That(() => File.Exists(Path.Combine(server.Folder, "players", id + ".json")), Is.True.After(10_000, 10));
    }
}
