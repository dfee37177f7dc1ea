/*
 * Checks the leaderboards and the event ranking, first across two runs of a server process, then
 * in a Duet against the client's own lists. The first test drives the server with raw messages:
 * one company takes part in an event, its save is deleted, the server restarts, and a second
 * company must still see the first in both rankings. The second test reads the static client
 * managers, which are filled once the Duet exists, and then offers company names that must be
 * turned down.
 */
using Newtonsoft.Json.Linq;
using Simulation.Leaderboards;
using Simulation.LiveEvents;
using Simulation.Players;

namespace Server.Tests.Society;

public sealed class SocietyTests
{
    [Test]
    public void PlayersMeetOnTheBoardsAlsoWhenOneIsAwayAndTheServerHasRestarted()
    {
        using var server = new ServerProcess("--manual");
        server.Ask($"clock {SampleCompany.Now.Milliseconds}");
        // A new company is too small for the events.
        var first = SampleCompany.ID;
        // The save has to be in the folder before the company enters over the link.
        SampleCompany.WriteTo(server.Folder);
        using (var link = new RawClient(server.Port + 1))
        {
            link.Enter(first, SampleCompany.Installation);
            link.Send("RequestEvent", 1, new JObject());
            // Waiting for the answer makes sure that the server has handled the request before the
            // link closes and the server stops.
            link.ReceiveNext("EventStart");
        }
        server.Stop();
        // Nobody's world is needed to tell of him.
        Directory.Delete(Path.Combine(server.Folder, "players"), recursive: true);
        server.Start("--manual");
        // The new process is told the time again, so that the event week worked out below from the
        // same moment is the one it runs.
        server.Ask($"clock {SampleCompany.Now.Milliseconds}");

        const string second = "SAMPLE43";
        Directory.CreateDirectory(Path.Combine(server.Folder, "players"));
        SampleCompany.WriteTwinTo(server.Folder, second);
        using var other = new RawClient(server.Port + 1);
        var welcome = other.Enter(second, second);
        other.Send("RequestEvent", 1, new JObject());
        other.Send("EventLeaderboard", 2, new JObject { ["Event"] = EventWeek.At(SampleCompany.Now).EventID });
        var ranking = other.ReceiveNext("EventLeaderboard")["Leaderboard"]!.Select(row => (string?)row["Profile"]!["ID"]).ToList();

        var everybody = welcome["LeaderboardGlobal"]!.Select(row => (string?)row["PlayerID"]);
        // Uniqueness matters as much as presence: a company that is known from before the restart
        // must not be listed twice.
        Assert.That(everybody, Is.Unique.And.SupersetOf((string[])[first, second, "bot-01", "bot-60"]));
        Assert.That(ranking, Has.Count.EqualTo(51).And.SupersetOf((string[])[first, second]));
    }

    [Test]
    public void APlayerFindsHimselfAmongBotsThatNobodyCanPassFor()
    {
        using var duet = new Duet();
        var player = PlayerData.Client!;
        var (global, regional) = (LeaderboardManagerClient.Global, LeaderboardManagerClient.Regional);

        Assert.That(global.Select(row => row.Score), Is.Ordered.Descending);
        // The player's own row is left out because only the others must carry the suffix.
        Assert.That(global.Where(row => row.PlayerID != player.ID).Select(row => row.CompanyName), Is.Unique.And.All.EndsWith(" [bot]"));
        Assert.That(regional.Select(row => row.Region), Has.All.EqualTo(player.RegionCodeISO ?? ""));
        Assert.That(regional, Has.Count.GreaterThan(10).And.One.Matches<LeaderboardScoreData>(row => row.PlayerID == player.ID));
        Assert.That(player.FriendsAndI.Select(row => (row.PlayerID, row.Level)), Is.EqualTo(new[] { (player.ID, 30) }));

        // The names try the mark at the end, at the start in capitals, and in full-width brackets
        // with spaces inside.
        foreach (var name in (string[])["Otter Cargo [bot]", "[BOT] Otter", "Otter ［ bot ］"])
        {
            HeadlessClient.World.SendEvent.PlayerAcceptNewCompanyInfo(name, CompanyLogoData.Default);
            // The tuple is evaluated from left to right, so the name is read after the delivery;
            // it must still be empty.
            Assert.That((duet.Deliver(), player.CompanyName), Is.EqualTo(("PlayerCompanyNameTest", "")));
        }
    }
}
