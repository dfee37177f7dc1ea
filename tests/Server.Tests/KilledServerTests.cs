/*
 * Runs the server as a process of its own, stops or kills it, and checks what is left in its data
 * folder. One test kills it again and again while a client builds, and compares what the client
 * has built with what the restarted server still knows. The others damage a save while the server
 * is down, or start a second server on a folder that is in use.
 */
using System.Diagnostics;
using Newtonsoft.Json.Linq;
using Simulation.Players;
using Simulation.Protocol;

namespace Server.Tests;

/// <summary>The server dies at any moment, also while it writes, and is started again.</summary>
public sealed class KilledServerTests
{
    private const int Kills = 10;
    private const double MostSecondsLost = 1;

    [Test]
    public void AtMostASecondIsLost()
    {
        using var server = new ServerProcess();
        using var client = new HeadlessClient(server.Port);
        client.Until(() => HeadlessClient.IsPlaying);
        var id = PlayerData.Client!.ID;
        var dice = new Dice(7);
        // The ID of each bench and the second on the clock at which the client placed it.
        Dictionary<int, double> built = [];
        var clock = Stopwatch.StartNew();

        for (var kill = 0; kill < Kills; kill++)
        {
            // The kill comes half a second to two and a half seconds later, so it falls at varying
            // moments of the server's saving. The present world is kept to tell it from the one
            // after the restart.
            var (world, end) = (HeadlessClient.World, clock.Elapsed.TotalSeconds + dice.Range(0.5f, 2.5f));
            client.Until(() =>
            {
                // Until calls this over and over, and each call places one more bench, so there
                // are fresh changes right up to the kill.
                built[world.SendEvent.PlaceableBuildingCreate("Bench", new(700, 0, 700), Quaternion.Identity).ID] = clock.Elapsed.TotalSeconds;
                return clock.Elapsed.TotalSeconds > end;
            });
            server.Kill();
            var killed = clock.Elapsed.TotalSeconds;
            // The save must be whole at the moment of the kill. Parse throws on a file that is cut
            // off or empty.
            Assert.That(JObject.Parse(File.ReadAllText(Path.Combine(server.Folder, "players", id + ".json"))), Is.Not.Empty);

            server.Start();
            // The client may still count as playing in its old world, so only a different world
            // shows that it has logged in again.
            client.HurryUntil(() => HeadlessClient.IsPlaying && HeadlessClient.World != world);
            var known = HeadlessClient.World.PlaceableBuildingList.Select(building => building.ID).ToHashSet();
            // With a kill at 4.0, a bench from 2.9 must have survived, while one from 3.2 may be
            // gone.
            Assert.That(built.Where(bench => bench.Value < killed - MostSecondsLost && !known.Contains(bench.Key)), Is.Empty);
            // Benches that were lost within the allowed second are forgotten, or the next round
            // would report them. Those that survived must survive the later kills too.
            built = built.Where(bench => known.Contains(bench.Key)).ToDictionary();
        }

        Assert.That(PlayerData.Client.ID, Is.EqualTo(id));
        AssertThatBothEndsAgree(server, client);
    }

    /// <summary>
    /// The newest save is empty, cut off in the middle, or, for null, deleted.
    /// </summary>
    [TestCase("")]
    [TestCase("{\"Player\":{\"ID\":\"x\"")]
    [TestCase(null)]
    public void ABrokenSaveGivesWayToTheOneBefore(string? content)
    {
        using var server = new ServerProcess();
        var id = RawClient.Register(server.Port, "mine");
        var file = Path.Combine(server.Folder, "players", id + ".json");
        using (var link = new RawClient(server.Port + 1))
        {
            link.Enter(id, "mine");
            link.Send("AutoSave", 0, new JObject());
            // Looks every 10 milliseconds for up to ten seconds, as the save is written in the
            // server's own time.
            Assert.That(() => File.Exists(file), Is.True.After(10_000, 10));
        }
        // The server has to be down before the file is damaged, or it could write over the damage.
        server.Stop();
        if (content is null) File.Delete(file);
        else File.WriteAllText(file, content);

        server.Start();
        using var again = new RawClient(server.Port + 1);
        Assert.That((string?)again.Enter(id, "mine")["Player"]?["ID"], Is.EqualTo(id));
    }

    [Test]
    public void ASecondServerLeavesTheFolderAlone()
    {
        using var server = new ServerProcess();
        // The second server gets the same folder but ports of its own, so only the folder can be
        // what stops it.
        using var second = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Server.dll"), "--data", server.Folder, "--port", $"{ServerProcess.FindPorts()}"]) { RedirectStandardError = true })!;
        Assert.That(second.WaitForExit(TimeSpan.FromSeconds(30)));
        Assert.That(second.ExitCode, Is.Not.Zero);
        Assert.That(second.StandardError.ReadToEnd(), Does.Contain("Another server"));
    }

    /// <summary>The clock of the next one stands, so that both can be looked at.</summary>
    private static void AssertThatBothEndsAgree(ServerProcess server, HeadlessClient client)
    {
        // Remembered before the kill, so that the wait below ends only with the world that the
        // restarted server has sent. The comparison therefore also covers what went through the
        // save.
        var world = HeadlessClient.World;
        server.Kill();
        server.Start("--manual");
        server.Ask($"clock {Timestamp.Now.Milliseconds}");
        Engine.Time.Clock.Scale = 0;
        client.HurryUntil(() => HeadlessClient.IsPlaying && HeadlessClient.World != world);
        Assert.That(Mirror.Compare(PlayerSandboxSerialized.FromSandbox(HeadlessClient.World), server.Ask($"dump {PlayerData.Client!.ID}")), Is.Empty);
    }
}
