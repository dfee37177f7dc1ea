/*
 * Kills the server process in the midst of play and checks, after a new start on the same folder,
 * how much has survived. The main test places benches without pause, reads from the log of the
 * server which of them it had long enough, and demands them from the reloaded world. At the end it
 * compares the worlds of client and server. Two smaller tests cover a spoilt or missing save and a
 * second server on a folder in use.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;
using Simulation.Players;
using Simulation.Protocol;

namespace Server.Tests.Saves;

/// <summary>The server dies at any moment, also while it writes, and is started again.</summary>
public sealed class KilledServerTests
{
    private const int Kills = 10;

    /// <summary>
    /// The second value caps what a single gap between two lines of the log may add to the time
    /// lived.
    /// </summary>
    private static readonly TimeSpan MostTimeLost = TimeSpan.FromSeconds(1), LongestStep = TimeSpan.FromMilliseconds(50);

    [Test]
    public void AtMostASecondIsLost()
    {
        using var server = new ServerProcess();
        using var client = new HeadlessClient(server.Port);
        client.Until(() => HeadlessClient.IsPlaying);
        var id = PlayerData.Client!.ID;
        var dice = new Dice(7);
        // All benches that may no longer vanish. It grows over the kills, so a bench that was
        // saved once is looked for after each later one too.
        HashSet<int> benches = [];

        for (var kill = 0; kill < Kills; kill++)
        {
            // The world is remembered to tell the old one from the one that is loaded after the
            // restart. The random length lets the kill fall at varying moments of a save.
            var (world, clock, length) = (HeadlessClient.World, Stopwatch.StartNew(), dice.Range(0.5f, 2.5f));
            Dictionary<int, int> built = [];
            client.Until(() =>
            {
                var bench = world.SendEvent.PlaceableBuildingCreate("Bench", new(700, 0, 700), Quaternion.Identity);
                // Read right after sending, the pointer is the number of that event, by which the
                // log is matched to the bench.
                built[world.PacketQueuePointerOut] = bench.ID;
                return clock.Elapsed.TotalSeconds > length;
            });
            server.Kill();
            // Even straight after the kill the main file must be whole; one that is half written
            // would throw in the parser.
            Assert.That(JObject.Parse(File.ReadAllText(Path.Combine(server.Folder, "players", id + ".json"))), Is.Not.Empty);
            // Taken from the log before the next start. Only numbers of this round count, as the
            // log also has events that aren't benches.
            benches.UnionWith(ListEventsToBeSaved(server).Where(built.ContainsKey).Select(number => built[number]));

            server.Start();
            client.HurryUntil(() => HeadlessClient.IsPlaying && HeadlessClient.World != world);
            var known = HeadlessClient.World.PlaceableBuildingList.Select(building => building.ID).ToHashSet();
            Assert.That(benches, Is.SubsetOf(known));
            // More may have survived than was demanded. If the log proves 25 benches and 30 are
            // there, the other 5 are held to it from now on.
            benches.UnionWith(built.Values.Where(known.Contains));
        }

        Assert.That(PlayerData.Client.ID, Is.EqualTo(id));
        AssertThatBothEndsAgree(server, client);
    }

    /// <summary>
    /// An empty file, one that is cut off, and none at all.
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
            // The server saves in its own time, so the file is awaited before the server is
            // stopped.
            Assert.That(() => File.Exists(file), Is.True.After(10_000, 10));
        }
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
        // The same folder but other ports, so that the folder is the only thing to quarrel about.
        string[] words = [Path.Combine(AppContext.BaseDirectory, "Server.dll"), "--data", server.Folder, "--port", $"{Ports.FindPair()}"];
        using var second = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardError = true })!;
        Assert.That(second.WaitForExit(TimeSpan.FromSeconds(30)));
        Assert.That(second.ExitCode, Is.Not.Zero);
        Assert.That(second.StandardError.ReadToEnd(), Does.Contain("Another server"));
    }

    /// <summary>
    /// The numbers of the events that the server had for more than a second when it died. Its own log tells the time: what a busy
    /// machine lets it wait from one line to the next doesn't count.
    /// </summary>
    private static IEnumerable<int> ListEventsToBeSaved(ServerProcess server)
    {
        // Grows from the moment of death back into the past, as the lines are read from the last
        // to the first.
        var lived = TimeSpan.Zero;
        DateTime? next = null;
        // Stops at the line with which the last run began, so earlier runs in the same log don't
        // count.
        foreach (var line in File.ReadAllLines(Path.Combine(server.Folder, "server.log")).Reverse().TakeWhile(line => !line.EndsWith(" begins")))
        {
            // The last one may be cut off.
            if (Regex.Match(line, @"^(\S+ \S+) world \d+ received \w+ (\d+), ") is not { Success: true, Groups: var parts }) continue;

            var now = DateTime.Parse(parts[1].Value, CultureInfo.InvariantCulture);
            // The last line has no next one and adds nothing. With lines at 0, 30 and 900
            // milliseconds, the gap of 870 counts as 50 and that of 30 in full, together 80.
            if (next - now is { } step) lived += step < LongestStep ? step : LongestStep;
            next = now;
            // Once the sum is above a second it stays there, so every earlier event is listed as
            // well.
            if (lived > MostTimeLost) yield return int.Parse(parts[2].Value, CultureInfo.InvariantCulture);
        }
    }

    /// <summary>The clock of the next one stands, so that both can be looked at.</summary>
    private static void AssertThatBothEndsAgree(ServerProcess server, HeadlessClient client)
    {
        var world = HeadlessClient.World;
        server.Kill();
        server.Start("--manual");
        server.Ask($"clock {Timestamp.Now.Milliseconds}");
        // Stops the clock in this process too, before the world is loaded anew. Otherwise the
        // client would run on while the server is asked for its dump.
        Engine.Time.Clock.Scale = 0;
        client.HurryUntil(() => HeadlessClient.IsPlaying && HeadlessClient.World != world);
        Assert.That(Mirror.Compare(PlayerSandboxSerialized.FromSandbox(HeadlessClient.World), server.Ask($"dump {PlayerData.Client!.ID}")), Is.Empty);
    }
}
