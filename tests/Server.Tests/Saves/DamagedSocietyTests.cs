/*
 * Spoils the society file between two runs of a server and checks that a player can still enter.
 * Every test first has a server write a real file and stops it, since the files may be changed
 * only while nobody else writes them. Then it puts damaged or altered text in place, starts the
 * server again and lets somebody play. A marked message number in the good text tells afterwards
 * whether that text was loaded or people began anew.
 */
using Newtonsoft.Json.Linq;
using Simulation.Protocol;

namespace Server.Tests.Saves;

/// <summary>The file of what players have in common is damaged. Their companies are whole, so nobody may be kept out.</summary>
public sealed class DamagedSocietyTests
{
    /// <summary>
    /// Written into the good text only. If it is still in the file after another run, the society
    /// came from that text.
    /// </summary>
    private const int LastMessage = 77;

    /// <summary>
    /// Each case is a path into the file and the JSON to put there. Most of these texts can still
    /// be parsed, so the damage shows only when the society is built from them. Two nulls stand for
    /// a file that is cut off.
    /// </summary>
    [TestCase("Chats", "[null]")]
    [TestCase("Circles", "null")]
    [TestCase("Circles", "{ 'SOMEBODY': null }")]
    [TestCase("FinishedProjects", "null")]
    [TestCase("FinishedProjects", "{ 'SOMEBODY': { 'Project': null } }")]
    [TestCase("Companies", "{ 'SOMEBODY': null }")]
    [TestCase("Alliances[0].Members[0].Role", "'King'")]
    [TestCase("Alliances[0].Name", "null")]
    [TestCase("WorkedUntil", "9223372036854775807")]
    [TestCase(null, null)]
    public void TheFileBeforeCounts(string? member, string? value)
    {
        using var server = new ServerProcess();
        var (file, good) = Prepare(server);
        File.WriteAllText(file, Damage(good, member, value));
        File.WriteAllText(Path.ChangeExtension(file, ".bak"), good);

        server.Start();
        AssertThatSomebodyPlays(server);
        server.Stop();

        Assert.That((int)JObject.Parse(File.ReadAllText(file))["LastMessageID"]!, Is.EqualTo(LastMessage));
    }

    [TestCase("Circles", "null")]
    [TestCase(null, null)]
    public void WithoutAGoodFilePeopleBeginAnewAndHearOfIt(string? member, string? value)
    {
        using var server = new ServerProcess();
        var (file, good) = Prepare(server);
        // Both files get the same bad text, so there is nothing to fall back on.
        var bad = Damage(good, member, value);
        foreach (var path in (string[])[file, Path.ChangeExtension(file, ".bak")]) File.WriteAllText(path, bad);

        server.Start();
        // The trouble is the first line that is read after the start, and it names the first copy,
        // SOCIETY.1.kept.
        Assert.That(ServerTrouble.Read(server.ReadLine()), Is.EqualTo(new ServerTrouble(TroubleKind.LostSociety, Path.ChangeExtension(file, ".1.kept"))));
        AssertThatSomebodyPlays(server);
        server.Stop();
        // Main file and the one before are both kept, though their texts are equal.
        Assert.That(Directory.GetFiles(Path.GetDirectoryName(file)!, "*.kept").Select(File.ReadAllText), Is.EqualTo(new[] { bad, bad }));

        server.Start("--manual");
        Assert.That(server.Ask("step 1"), Is.EqualTo("done"), "it says so once");
    }

    /// <summary>As after a change of the tables that takes away the last levels of alliances, boosters and perks, sizes of projects and variants of tasks.</summary>
    [Test]
    public void AnAllianceBeyondTheTablesGoesOn()
    {
        using var server = new ServerProcess();
        var (file, good) = Prepare(server);
        var society = JObject.Parse(good);
        // The list is made before anything is replaced, because the search is lazy and would
        // otherwise walk through a tree that changes under it.
        foreach (var reached in society["Alliances"]![0]!.SelectTokens("$..Level").Concat(society.SelectTokens("Alliances[0].Project.Scale")).ToList()) reached.Replace(99);
        File.WriteAllText(file, society.ToString());
        // Just one player has entered so far, so there is one save; Single would throw at a
        // second.
        var member = Directory.GetFiles(Path.Combine(server.Folder, "players"), "*.json").Single();
        var save = JObject.Parse(File.ReadAllText(member));
        save["Player"]!["AllianceProject"] = JObject.Parse("{ ID: 9999, AllianceProject: { Scale: 99 }, Tasks: [{ Variant: 99 }] }");
        File.WriteAllText(member, save.ToString());

        server.Start();
        AssertThatSomebodyPlays(server);
        server.Stop();

        Assert.That((int)JObject.Parse(File.ReadAllText(file))["LastMessageID"]!, Is.EqualTo(LastMessage));
    }

    /// <summary>
    /// Expects a server that runs, and leaves it stopped. The mark is only in the returned text,
    /// not in the file, so the caller has to write it where he wants it.
    /// </summary>
    private static (string File, string Text) Prepare(ServerProcess server)
    {
        AssertThatSomebodyPlays(server);
        server.Stop();
        var file = Path.Combine(server.Folder, "society", "SOCIETY.json");
        var society = JObject.Parse(File.ReadAllText(file));
        society["LastMessageID"] = LastMessage;
        return (file, society.ToString());
    }

    /// <summary>Without a member, half of the file is missing.</summary>
    private static string Damage(string text, string? member, string? value)
    {
        if (member is null) return text[..(text.Length / 2)];
        var society = JObject.Parse(text);
        // The path must exist in a freshly made society, or this throws. So a renamed member is
        // noticed here.
        society.SelectToken(member)!.Replace(JToken.Parse(value!));
        return society.ToString();
    }

    private static void AssertThatSomebodyPlays(ServerProcess server)
    {
        using var link = new RawClient(server.Port + 1);
        Assert.That(link.Enter(RawClient.Register(server.Port, "somebody"), "somebody")["Player"]!.HasValues);
    }
}
