/*
 * Puts damaged saves into the folder of a running server and checks what the player gets when he
 * enters, and what becomes of the files. All tests share one server, which is started by
 * hand-driven clock and set to the moment at which the sample was saved. The table of damages
 * drives the main test: each row spoils the main file and the one before, and names the outcome.
 * The other two tests load the undamaged sample and look up a company by its installation. Since
 * the folder is shared too, each test works under IDs of its own.
 */
using Newtonsoft.Json.Linq;
using Simulation.Protocol;

namespace Server.Tests.Saves;

/// <summary>Whatever has happened to its files, a company is either there, or they are untouched and the player hears why.</summary>
public sealed class DamagedSaveTests
{
    private static readonly Func<string, string> Whole = text => text;
    /// <summary>
    /// Cuts inside the JSON, so that it can't be parsed. The text must have at least 9000
    /// characters, or the range throws.
    /// </summary>
    private static readonly Func<string, string> Truncated = text => text[..9000];

    /// <summary>
    /// Static fields are initialised in the order of the text, so the functions above must stay
    /// above, or the rows would hold null. A row whose second damage is null spoils both files
    /// alike: "both truncated" leaves nothing to load, while "one truncated" has a whole file to
    /// fall back on.
    /// </summary>
    private static readonly Damage[] Damages =
    [
        new("none", Whole, Whole, Outcome.Plays),
        new("a member of another type", Change("\"Coins\":38924", "\"Coins\":\"x\""), null, Outcome.IsTold),
        new("both truncated", Truncated, null, Outcome.IsTold),
        new("both empty", _ => "", null, Outcome.IsTold),
        new("no towns", Change("\"Cities\":", "\"Towns\":"), null, Outcome.IsTold),
        new("neither can be built", Change("\"BrokenVehicles\":[", "\"BrokenVehicles\":[null,"), null, Outcome.IsTold),
        new("one truncated", Truncated, Whole, Outcome.PlaysAndKeeps),
        new("a slot that is none", Change("\"ContractSlots\":[", "\"ContractSlots\":[null,"), Whole, Outcome.PlaysAndKeeps),
        new("a wreck that is none", Change("\"BrokenVehicles\":[", "\"BrokenVehicles\":[null,"), Whole, Outcome.PlaysAndKeeps),
        new("no owner", Change("{\"Installation\":", "{\"Installation\":null,\"Was\":"), Whole, Outcome.PlaysAndKeeps),
        new("a vehicle type that is gone", Change("\"Dora\"", "\"Dodo\""), null, Outcome.PlaysAndKeeps),
        new("a list that nobody reads", Change("\"PlaceableBuildings\":", "\"Decorations\":"), null, Outcome.PlaysAndKeeps),
        new("of a newer game", Change("\"Version\":195", $"\"Version\":{SimulatorProtocol.SimulationVersion + 1}"), Whole, Outcome.MustUpdate),
    ];

    private ServerProcess _server = null!;
    /// <summary>
    /// NUnit uses one instance for all cases by default, so this goes on counting from case to case
    /// and gives GROWN1, GROWN2 and so on.
    /// </summary>
    private int _companies;

    /// <summary>
    /// Plays leaves no copy behind, PlaysAndKeeps leaves one of the main file as it was found. With
    /// the other two, entering is refused and both files stay: IsTold has the hub name the file,
    /// MustUpdate has it answer with no_downgrade.
    /// </summary>
    public enum Outcome { Plays, PlaysAndKeeps, IsTold, MustUpdate }

    private string Players => Path.Combine(_server.Folder, "players");

    [OneTimeSetUp]
    public void Start()
    {
        // The clock is set before anybody enters, so companies are loaded at the time of their
        // save and not years before or after it.
        _server = new("--manual");
        _server.Ask($"clock {FirstVersionSave.Saved.Milliseconds}");
    }

    [OneTimeTearDown]
    public void Stop() => _server.Dispose();

    [TestCaseSource(nameof(Damages))]
    public void NothingIsOverwritten(Damage damage)
    {
        var id = $"GROWN{++_companies}";
        var good = FirstVersionSave.As(id, id);
        // Without a second damage the first is applied to both files. Both texts are held here to
        // be compared with the files later.
        var (main, before) = (damage.Main(good), (damage.Before ?? damage.Main)(good));
        File.WriteAllText(PathOf(id, ".json"), main);
        File.WriteAllText(PathOf(id, ".bak"), before);

        // Without the hub, as a client does that remembers its server.
        using var link = new RawClient(_server.Port + 1);
        var answer = link.Enter(id, id);
        if (damage.Outcome is Outcome.Plays or Outcome.PlaysAndKeeps)
        {
            Assert.That((long?)answer["Player"]?["Coins"], Is.EqualTo(FirstVersionSave.Coins));
            // Two saves push the damaged text out of the main file and out of the one before. From
            // then on only a kept copy can still prove that it wasn't lost.
            SaveTwice(link, id);
            // The dot after the ID keeps the copies of GROWN10 out of the search for GROWN1.
            var kept = Directory.GetFiles(Players, id + ".*.kept").Select(File.ReadAllText);
            // Exactly one copy is expected, equal to the main file to the last character, even
            // after two saves.
            Assert.That(kept.SequenceEqual(damage.Outcome == Outcome.Plays ? [] : [main]), $"{kept.Count()} copies");
            return;
        }

        Assert.That((bool?)answer["Expunged"], Is.True);
        var hub = RawClient.Ask(_server.Port, id, id);
        // The hub may give no ID or the same one. Another one would let the player begin a new
        // company while his own lies there damaged.
        Assert.That((string?)hub["id"], Is.Null.Or.EqualTo(id));
        if (damage.Outcome == Outcome.MustUpdate) Assert.That((bool)hub["no_downgrade"]!);
        else Assert.That((string?)hub["error"], Does.Contain(PathOf(id, ".json")));
        Assert.That(File.ReadAllText(PathOf(id, ".json")) == main && File.ReadAllText(PathOf(id, ".bak")) == before);

        // The server still runs, so a refusal must not be remembered: as soon as a good file is
        // there, the same player gets in.
        File.WriteAllText(PathOf(id, ".json"), good);
        using var again = new RawClient(_server.Port + 1);
        Assert.That((long?)again.Enter(RawClient.Register(_server.Port, id, id), id)["Player"]?["Coins"], Is.EqualTo(FirstVersionSave.Coins));
    }

    [Test]
    public void ASaveOfTheFirstVersionLoadsWithNothingMissing()
    {
        File.WriteAllText(PathOf(FirstVersionSave.ID, ".json"), FirstVersionSave.Text);
        var saved = JObject.Parse(FirstVersionSave.Text);
        using var link = new RawClient(_server.Port + 1);

        var loaded = link.Enter(FirstVersionSave.ID, SampleCompany.Installation);

        // The order within a list doesn't count. An empty list fails, since two empty ones would
        // agree without proving anything.
        foreach (var list in (string[])["Roads", "Junctions", "Cities", "Facilities", "BusStops", "GasStations", "Warehouses", "PlaceableBuildings", "Seaports", "Ships", "Vehicles"])
            Assert.That(Describe(loaded, list), Is.EquivalentTo(Describe(saved, list)).And.Not.Empty, list);
        foreach (var path in (string[])["Player.Level", "Player.Coins", "Player.Notes", "Player.ExperienceOnLevel", "Sandbox.Ships[0].Voyage.TradeCityType"])
            Assert.That((string?)loaded.SelectToken(path), Is.EqualTo((string?)saved.SelectToken(path)).And.Not.Null, path);

        // A member that a thing lacks becomes an empty text on both sides, so one form of line
        // serves roads as well as vehicles.
        static List<string> Describe(JToken save, string list) =>
            [.. save["Sandbox"]![list]!.Select(thing => $"{thing["ID"]} {thing["Level"]} {thing["Type"]} {thing["Route"]}")];
    }

    /// <summary>Another server has given him another ID, or he has lost his.</summary>
    [Test]
    public void AnInstallationGetsItsCompanyBack()
    {
        const string Owner = "a wanderer";
        // A time of 5 milliseconds makes these two far older than LATEST22, which keeps the time
        // of the sample.
        var earlier = Change($"\"Saved\":{FirstVersionSave.Saved.Milliseconds}", "\"Saved\":5");
        foreach (var id in (string[])["EARLIER1", "LATEST22", "OLDEST33"])
            File.WriteAllText(PathOf(id, ".json"), (id == "LATEST22" ? Whole : earlier)(FirstVersionSave.As(id, Owner)));

        // An ID that belongs to the installation is kept, even if it isn't the latest. No ID, or
        // one without a file, leads to the company that was saved last.
        string[] named = ["EARLIER1", "", "ELSEWHER"];
        Assert.That(named.Select(id => RawClient.Register(_server.Port, Owner, id)), Is.EqualTo(["EARLIER1", "LATEST22", "LATEST22"]));
    }

    /// <summary>
    /// Throws if the text isn't there. Otherwise a row would leave the save whole and test nothing.
    /// </summary>
    private static Func<string, string> Change(string from, string to) =>
        text => text.Contains(from) ? text.Replace(from, to) : throw new ArgumentException($"the save has no {from}");

    private string PathOf(string id, string ending) => Path.Combine(Players, id + ending);

    /// <summary>After that, neither of the two usual files is what it was.</summary>
    private void SaveTwice(RawClient link, string id)
    {
        // Each round waits for its own sum in the file, 38925 and then 38926, so the two saves
        // can't melt into one.
        for (var number = 1; number <= 2; number++)
        {
            link.Send("AddCoins", number, new JObject { ["Amount"] = 1 });
            link.Send("AutoSave", 0, new JObject());
            var coins = $"\"Coins\":{FirstVersionSave.Coins + number}";
            Assert.That(() => File.ReadAllText(PathOf(id, ".json")).Contains(coins), Is.True.After(20_000, 10));
        }
    }

    /// <summary>Damage to the main file, and to the one before; none there means the same.</summary>
    public sealed record Damage(string Name, Func<string, string> Main, Func<string, string>? Before, Outcome Outcome)
    {
        /// <summary>
        /// NUnit names the case by this; a record would otherwise print its functions too.
        /// </summary>
        public override string ToString() => Name;
    }
}
