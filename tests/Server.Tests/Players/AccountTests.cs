/*
 * Talks to a server process over raw links, without the game's client, about cheats, fresh starts,
 * deletion, support uploads and ad cooldowns. The tests share one server that knows the cheat
 * word, except the one that needs a server without any; each registers visitors of its own, so
 * they don't meet in one company. A Visitor says events, waits for the answer with ReceiveNext,
 * and comes back to see what the server has kept. Its Player, Coins and Level change only with
 * ComeBack, so a check without it would see the state of the login before.
 */
using Newtonsoft.Json.Linq;
using Server.Rules;
using Server.Saves;

namespace Server.Tests.Players;

/// <summary>Beginning anew, leaving for good, cheating, and writing to the support.</summary>
public sealed class AccountTests
{
    private const string Word = "open sesame";

    private ServerProcess _server = null!;

    [OneTimeSetUp]
    public void Start() => _server = new("--cheat-word", Word);

    [OneTimeTearDown]
    public void Stop() => _server.Dispose();

    [Test]
    public void NoCheatCountsWithoutTheWord()
    {
        using var visitor = new Visitor(_server);
        var coins = visitor.Coins;
        foreach (var cheat in EventTable.All.Where(rule => rule.IsCheat))
        {
            // The right word in capitals, which must not open the cheats: the comparison minds the
            // case.
            visitor.Say("PlayerResetOrEnableCheats", new { From = Word.ToUpperInvariant() });
            // One object carries the fields for different kinds of cheat, so the same line serves
            // each rule of the table.
            visitor.Say(cheat.Type.ToString(), new { Amount = new { Amount = 5, Currency = "Coins" }, From = "", Level = 9, PlayerID = visitor.ID });
            visitor.Link.ReceiveNext("Expunged");
            // A refused cheat ends in Expunged, so the next one needs a new link.
            visitor.ComeBack();
        }
        Assert.That((visitor.Coins, visitor.Level), Is.EqualTo((coins, 1)));
    }

    [Test]
    public void AServerWithoutAWordKnowsNone()
    {
        using var server = new ServerProcess();
        using var visitor = new Visitor(server);
        // Neither an empty word nor a missing one may pass for the word that this server doesn't
        // have. The cheat after them is refused as proof.
        visitor.Say("PlayerResetOrEnableCheats", new { From = "" });
        visitor.Say("PlayerResetOrEnableCheats", new { From = (string?)null });
        visitor.Say("DropCoins", new { });
        visitor.Link.ReceiveNext("Expunged");

        visitor.ComeBack();
        Assert.That(visitor.Coins, Is.Positive);
    }

    [Test]
    public void AnybodyMayBeginAnewUnderTheSameID()
    {
        using var visitor = new Visitor(_server);
        var coins = visitor.Coins;
        visitor.Say("AddCoins", new { Amount = 50 });

        // This phrase works for anybody, without the cheat word. The 50 coins are gone afterwards,
        // the ID stays, and the reset counter stands at 1.
        visitor.Say("PlayerResetOrEnableCheats", new { From = "confirmfreshstart" });
        visitor.Link.ReceiveNext("PlayerResetProgress");
        visitor.ComeBack();

        Assert.That((visitor.Coins, (string?)visitor.Player["ID"], (int)visitor.Player["ProgressResetCounter"]!), Is.EqualTo((coins, visitor.ID, 1)));
    }

    [Test]
    public void ATesterBeginsAtAnyLevelAndTheOperatorCopiesACompany()
    {
        using var tester = new Visitor(_server);
        using var keeper = new Visitor(_server);
        foreach (var visitor in (Visitor[])[tester, keeper]) visitor.Say("PlayerResetOrEnableCheats", new { From = Word });

        tester.Say("PlayerResetProgressCheat", new { From = "CheatConsole", Level = 12, Coins = 1234, Notes = -5 });
        tester.Link.ReceiveNext("PlayerResetProgress");
        tester.ComeBack();
        // The notes asked for were -5, but a company can't begin in debt, so they come out as 0. A
        // missing entry counts as 0 too.
        Assert.That((tester.Level, tester.Coins, (int?)tester.Player["Notes"] ?? 0), Is.EqualTo((12, 1234, 0)));
        Assert.That((bool)tester.Player["CheatConsoleEnabled"]!);

        // A path instead of an ID copies nothing and doesn't end the link, since the next request
        // is still answered.
        keeper.Say("StateSet", new { PlayerID = "../lock" });
        keeper.Say("StateSet", new { PlayerID = tester.ID });
        keeper.Link.ReceiveNext("PlayerResetProgress");
        keeper.ComeBack();
        // The level and coins are the tester's, but the ID stays the keeper's own.
        Assert.That((keeper.Level, keeper.Coins, (string?)keeper.Player["ID"]), Is.EqualTo((12, 1234, keeper.ID)));
        Assert.That(tester.Link.IsAlive());
    }

    [Test]
    public void NothingOfADeletedPlayerIsLeftWhenItIsConfirmed()
    {
        using var visitor = new Visitor(_server);
        visitor.Say("SupportMessage", new { MessageContent = "Farewell" });
        visitor.Say("AutoSave", new { });
        // Saving goes on after the request, so the folder is read again every 20 ms for up to 20
        // seconds. Without files to begin with, the empty folder below would prove nothing.
        Assert.That(() => FilesOf(visitor), Has.Length.GreaterThan(1).After(20_000, 20));

        visitor.Say("DeletePlayer", new { From = "Client" });
        visitor.Link.ReceiveNext("DeletePlayer");

        Assert.That(FilesOf(visitor), Is.Empty);
        // The same installation asks for its old ID and must get another one.
        Assert.That(RawClient.Register(_server.Port, visitor.Installation, visitor.ID), Is.Not.Empty.And.Not.EqualTo(visitor.ID));
    }

    [Test]
    public void TheSupportKeepsTheNewestUploadsWithoutTheKeyToACompany()
    {
        using var visitor = new Visitor(_server);
        // Made in advance, because listing a folder that doesn't exist would throw.
        var folder = Directory.CreateDirectory(Path.Combine(_server.Folder, "support")).FullName;
        visitor.Say("LogScreenshot", new { Screenshot = new byte[] { 1 } });
        // One screenshot, MostUploads - 1 letters and a last screenshot make one upload too many,
        // so the oldest has to go. Its picture had one byte, and only the one with two bytes may
        // be left.
        for (var i = 1; i < SupportFolder.MostUploads; i++)
            visitor.Say("SupportMessage", new { MessageContent = $"letter {i}", EmailAddress = "mira@quillow.net", visitor.Installation });
        visitor.Say("LogScreenshot", new { ID = "../../lock", Log = $"I am {visitor.Installation}", Screenshot = new byte[] { 1, 2 } });

        Assert.That(() => new DirectoryInfo(folder).GetFiles("*.png").Select(file => file.Length), Is.EqualTo(new[] { 2 }).After(20_000, 20));
        Assert.That(() => Directory.GetFiles(folder, "*.json").Length, Is.EqualTo(SupportFolder.MostUploads).After(20_000, 20));
        var texts = Directory.GetFiles(folder, "*.json").Select(File.ReadAllText).ToList();
        // The closing quotation mark keeps "letter 1" from matching "letter 10". The installation
        // was sent both as a field and within the log text, and must be found in neither.
        Assert.That(texts, Has.Some.Contains("letter 1\"").And.None.Contains(visitor.Installation));
        Assert.That(File.ReadAllText(Path.Combine(_server.Folder, "server.log")), Does.Not.Contain("mira@").And.Not.Contain("letter"));
    }

    [Test]
    public void AnAdCoolsDownForAtLeastItsTime()
    {
        using var visitor = new Visitor(_server);
        // Taken before the request, so a cooldown counted from the server's clock lies later. The
        // visitor's own time, 5, would lie far earlier.
        var earliest = Timestamp.Now + QelTimespan.FromMinutes(25);
        visitor.Say("ApplyAdCooldown", new { Type = "FuelAd", Timestamp = 5 });
        visitor.Say("ApplyAdCooldown", new { Type = "something else", Timestamp = 5 });
        visitor.Link.ReceiveNext("Expunged");

        visitor.ComeBack();
        // Single also shows that the unknown type has left no entry.
        Assert.That(visitor.Player["ProductAdCooldowns"]!.Values<JProperty>().Single()!.Value.Value<long>(), Is.GreaterThan(earliest.Milliseconds));
    }

    private string[] FilesOf(Visitor visitor) => Directory.GetFiles(_server.Folder, $"*{visitor.ID}*", SearchOption.AllDirectories);

    private sealed class Visitor : IDisposable
    {
        private readonly ServerProcess _server;
        private int _sent;

        /// <summary>
        /// The installation's initialiser runs before this body, so it is ready for the
        /// registration. Registering uses the server's port, and the link the port after it.
        /// </summary>
        public Visitor(ServerProcess server)
        {
            (_server, ID) = (server, RawClient.Register(server.Port, Installation));
            ComeBack();
        }

        public string Installation { get; } = Guid.NewGuid().ToString();
        public string ID { get; }
        public RawClient Link { get; private set; } = null!;

        /// <summary>As it was at the last login.</summary>
        public JToken Player { get; private set; } = null!;

        public int Coins => (int)Player["Coins"]!;
        public int Level => (int?)Player["Level"] ?? 1;

        public void ComeBack()
        {
            // There is no link yet at the first call, which comes from the constructor. A new link
            // counts its events from 1 again, so _sent goes back to 0.
            Link?.Dispose();
            (Link, _sent) = (new(_server.Port + 1), 0);
            Player = Link.Enter(ID, Installation)["Player"]!;
        }

        /// <summary>Says something of the link itself, which has no number.</summary>
        public void Say(string type, object data) =>
            Link.Send(type, type is "AutoSave" or "LogScreenshot" or "StateSet" ? 0 : ++_sent, JObject.FromObject(data));

        public void Dispose() => Link.Dispose();
    }
}
