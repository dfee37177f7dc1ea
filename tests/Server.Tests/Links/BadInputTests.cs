/*
 * Sends broken, oversized and dishonest input to a real server process and checks that at most the
 * sender loses something. The table of cases runs through NobodyElseNotices, where each case names
 * its input and the expected loss: nothing, the link or the world. Companies are registered at the
 * server's port and played at the port after it. Many tests share one server and a logged-in
 * neighbour who must stay alive throughout, while tests that use up an allowance or read the log
 * start a server of their own.
 */
using System.Diagnostics;
using System.Net;
using Newtonsoft.Json.Linq;

namespace Server.Tests.Links;

/// <summary>Somebody sends what no client would. The others must not notice.</summary>
public sealed class BadInputTests
{
    /// <summary>
    /// Registering an installation again gives back the company it already has, so the cases play
    /// one company in turn and don't use up the allowance for new ones.
    /// </summary>
    private const string Installation = "8f14e45f-installation-of-a-rascal";
    private const string Token = "push-token-that-nobody-may-read";
    /// <summary>
    /// In bytes this is 209,715,200, far below the gigabyte that the bomb unfolds to.
    /// </summary>
    private const long MostGrowth = 200 << 20;

    /// <summary>
    /// WriteBare sends nothing but the four bytes of a length, highest byte first: four times 255
    /// is -1, and 127, 255, 255, 255 is the greatest int. Input that breaks the framing or the
    /// header costs the link, and an event that breaks the rules of the game costs the world. What
    /// the server can simply pass over costs nothing. Some cases stand on either side of a limit:
    /// the same zigzag road is accepted with 3 knots and refused with 8.
    /// </summary>
    private static readonly Case[] Cases =
    [
        new("a negative length", Ends.Link, (link, _) => link.WriteBare([255, 255, 255, 255])),
        new("no length", Ends.Link, (link, _) => link.WriteBare([0, 0, 0, 0])),
        new("the greatest length", Ends.Link, (link, _) => link.WriteBare([127, 255, 255, 255])),
        new("garbage", Ends.Link, (link, _) => link.Write([7, 7, 7, 7, 7])),
        new("a bomb", Ends.Link, (link, _) => link.Write(Bomb())),
        new("a header that is longer than its packet", Ends.Link, (link, _) => link.Write(RawClient.Deflate([255, 255, 1, 2]))),
        new("no number", Ends.Link, (link, _) => link.Write(RawClient.Deflate(RawClient.Pack("""{"Type":"AddCoins"}""", """{"Amount":5}""")))),
        new("no type", Ends.Link, (link, _) => link.Write(RawClient.Deflate(RawClient.Pack("""{"ID":1}""", """{"Amount":5}""")))),
        new("an unknown type", Ends.Nothing, (link, _) => link.Send("MakeMeRich", 1, new JObject())),
        new("a hundred brackets", Ends.Nothing, (link, _) => link.Send("AddCoins", 1, new JRaw(new string('[', 100) + new string(']', 100)))),
        new("a foreign class", Ends.Nothing, (link, _) => link.Send("EntityContainerCreateRequests", 1, new JObject { ["$type"] = "System.IO.FileInfo, System.IO.FileSystem", ["fileName"] = "/etc/passwd" })),
        new("a repeated number", Ends.Nothing, (link, _) =>
        {
            // Events are numbered from 1 after each login. The second one repeats a number and is
            // passed over, so the company gains 5 coins and not 10. A gap, as in the next case,
            // costs the world.
            link.Send("AddCoins", 1, new JObject { ["Amount"] = 5 });
            link.Send("AddCoins", 1, new JObject { ["Amount"] = 5 });
        }) { Coins = 5 },
        new("a skipped number", Ends.World, (link, _) => link.Send("AddCoins", 7, new JObject { ["Amount"] = 5 })),
        new("a long text", Ends.World, (link, _) => link.Send("SetLastUsedVehicleType", 1, new JObject { ["Type"] = new string('x', 5000) })),
        new("an event as large as an upload", Ends.Link, (link, _) => link.Send("SetLastUsedVehicleType", 1, new JObject { ["Type"] = new string('x', 1 << 20) })),
        new("a large upload", Ends.Nothing, (link, _) => link.Send("LogScreenshot", 0, new JObject { ["Log"] = new string('x', 4 << 20) })),
        new("a flood of large events", Ends.Link, (link, _) => Flood(link, 200, _ => ("AutoSave", new JObject { ["Filling"] = new JArray(new int[15_000]) }))),
        new("ever new keys", Ends.World, (link, _) => Flood(link, 600, number => ("ApplyAdCooldown", new JObject { ["Type"] = $"ad {number}", ["Timestamp"] = 5 }))),
        new("a turn that is no number", Ends.World, (link, _) => link.Send("PlaceableBuildingCreation", 1, Bench(double.NaN))),
        new("a turn that is too large", Ends.World, (link, _) => link.Send("PlaceableBuildingCreation", 1, Bench(1e300))),
        new("a turn in words", Ends.World, (link, _) => link.Send("PlaceableBuildingCreation", 1, Bench("-Infinity"))),
        new("a company called Infinity", Ends.Nothing, (link, _) => link.Send("PlayerCompanyNameTest", 1, new JObject { ["Name"] = "Infinity" })),
        new("the longest road that can be drawn", Ends.Nothing, (link, _) => link.Send("RoadCreation", 1, Road(20100, knots: 3, junctions: 2))) { Coins = null },
        new("a zigzag across the country", Ends.World, (link, _) => link.Send("RoadCreation", 1, Road(20200, knots: 8, junctions: 2))),
        new("a road of many knots", Ends.World, (link, _) => link.Send("RoadCreation", 1, Road(20300, knots: 100, junctions: 2, reach: 5))),
        new("a road of many junctions", Ends.World, (link, _) => link.Send("RoadCreation", 1, Road(20400, knots: 3, junctions: 50))),
        new("a level without experience", Ends.World, (link, _) => link.Send("PlayerLevelUpCompleted", 1, new JObject { ["Level"] = 60 })),
        new("jobs that nobody has done", Ends.World, (link, _) => link.Send("CollectGoalsReward", 1, new JObject { ["Level"] = 2 })),
        new("a smaller garage", Ends.World, (link, _) => Flood(link, 2, number => ("GarageLevelUpgrade", new JObject { ["ToLevel"] = 4 - number }))),
        new("an event without a number", Ends.Nothing, (link, _) => link.Send("AddCoins", 0, new JObject { ["Amount"] = 5 })),
        new("tokens of a kind that doesn't exist", Ends.World, (link, _) => link.Send("AddTokens", 1, JToken.Parse("""{"PlayerToken":{"Amount":1,"Type":99}}"""))),
        new("a negative gain", Ends.World, (link, _) => link.Send("AddCoins", 1, new JObject { ["Amount"] = -5 })),
        new("a road to the moon", Ends.World, (link, _) => link.Send("RoadCreation", 1, JToken.Parse("""{"ID":20000,"Position":{},"Spline":{"SplinePosition":{},"Knots":[{},{"x":1e30}]}}"""))),
        new("a factory that nobody builds", Ends.World, (link, _) => link.Send("FacilityCreation", 1, new JObject { ["ID"] = 20000, ["Name"] = "Mint" })),
        new("a ship of the last level", Ends.World, (link, _) => link.Send("VehiclePurchase", 1, new JObject { ["ID"] = 20000, ["Type"] = "Leviathan" })),
        new("something that doesn't exist", Ends.Nothing, (link, _) => link.Send("VehicleSell", 1, new JObject { ["ID"] = 12345 })),
        new("another login", Ends.Nothing, (link, id) => link.Send("Init", 0, new JObject { ["Player"] = id, ["Installation"] = Installation })),
    ];

    /// <summary>
    /// Shared by the tests of this class and started once, so a test mustn't stop it or count on a
    /// fresh state.
    /// </summary>
    private ServerProcess _server = null!;
    /// <summary>
    /// Plays from the first test to the last. If its link dies, somebody's input has harmed a
    /// bystander.
    /// </summary>
    private RawClient _neighbour = null!;

    /// <summary>The loss of whoever sends it.</summary>
    public enum Ends { Nothing, Link, World }

    [OneTimeSetUp]
    public void Start()
    {
        _server = new();
        _neighbour = new(_server.Port + 1);
        _neighbour.Enter(RawClient.Register(_server.Port, "a neighbour"), "a neighbour");
    }

    [OneTimeTearDown]
    public void Stop()
    {
        _neighbour.Dispose();
        _server.Dispose();
    }

    /// <summary>
    /// Runs once for each entry of Cases: log in, send the input, check the loss, then log in again
    /// to see what the server has kept.
    /// </summary>
    [TestCaseSource(nameof(Cases))]
    public void NobodyElseNotices(Case input)
    {
        var id = RawClient.Register(_server.Port, Installation);
        using var link = new RawClient(_server.Port + 1);
        // Read anew for each case, because earlier ones have changed the balance of the same
        // company.
        var coins = (long)link.Enter(id, Installation)["Player"]!["Coins"]!;
        // Measured after the login, so that the growth is that of the input alone.
        var memory = _server.Memory;

        input.Send(link, id);

        // The loss is checked first, because each branch waits for the server's reaction. The
        // neighbour and the memory are looked at only after the input has had its effect.
        if (input.Ends == Ends.Link) Assert.That(link.IsClosed());
        else if (input.Ends == Ends.World) link.ReceiveNext("Expunged");
        else Assert.That(IsPlaying(link));
        Assert.That(_neighbour.IsAlive());
        Assert.That(_server.Memory - memory, Is.LessThan(MostGrowth));

        // The first link is still open here, so this also logs the company in a second time.
        using var again = new RawClient(_server.Port + 1);
        // Null means that the price is left open and only a smaller balance is asked for.
        // Otherwise the balance must match exactly: unchanged for the usual 0, or 5 more for the
        // repeated number.
        Assert.That((long)again.Enter(id, Installation)["Player"]!["Coins"]!, input.Coins is null ? Is.LessThan(coins) : Is.EqualTo(coins + input.Coins));
    }

    /// <summary>
    /// The wrong protocol, an event in place of a greeting, and a line of HTTP. Both ports must
    /// close the link.
    /// </summary>
    [TestCase("""{"Protocol":"AnotherGame"}""")]
    [TestCase("""{"ID":0,"Type":"Init"}""")]
    [TestCase("GET / HTTP/1.1")]
    public void AStrangerIsShownTheDoor(string greeting)
    {
        foreach (var port in (int[])[_server.Port, _server.Port + 1])
        {
            using var link = new RawClient(port);
            link.Send(greeting);
            Assert.That(link.IsClosed());
        }
        Assert.That(_neighbour.IsAlive());
    }

    [Test]
    public void NothingHappensBeforeTheLogin()
    {
        using var link = new RawClient(_server.Port + 1);
        // The greeting is in order but no login follows, so the closed link is due to the missing
        // login and not to a bad greeting.
        link.Greet();
        link.Send("AddCoins", 1, new JObject { ["Amount"] = 5 });
        Assert.That(link.IsClosed());
    }

    /// <summary>
    /// A path, a plain word, an ID that nobody has, and none at all. The word mine is replaced
    /// below by a company that exists but belongs to a different installation.
    /// </summary>
    [TestCase("../../secret", Installation)]
    [TestCase("lock", Installation)]
    [TestCase("NOBODY42", Installation)]
    [TestCase(null, Installation)]
    [TestCase("mine", "another installation")]
    public void NobodyGetsAForeignCompany(string? player, string installation)
    {
        if (player == "mine") player = RawClient.Register(_server.Port, Installation);
        using var link = new RawClient(_server.Port + 1);
        Assert.That((bool?)link.Enter(player!, installation)["Expunged"], Is.True);
        // Whoever asks for a company that isn't his gets one of his own, with another ID of eight
        // characters.
        Assert.That(RawClient.Register(_server.Port, installation, player ?? ""), Is.Not.EqualTo(player).And.Length.EqualTo(8));
    }

    [Test]
    public void TheLogNamesNobody()
    {
        // Has a log of its own, which is read after the server has stopped.
        using var server = new ServerProcess();
        using (var link = new RawClient(server.Port + 1))
        {
            link.Enter(RawClient.Register(server.Port, Installation), Installation);
            // The token and the installation travel in several events, some of them in a field of
            // the wrong kind, because a message about a failed conversion could quote the value.
            link.Send("NotificationToken", 1, new JObject { ["ID"] = Token });
            link.Send("SupportMessage", 2, new JObject { ["Installation"] = Installation, ["MessageContent"] = 5 });
            link.Send("AccountAppleLogin", 3, new JObject { ["IdentityToken"] = new JArray(Token) });
            link.Send("Init", 0, new JObject { ["Installation"] = new JArray(Installation) });
            // The type contains a backslash and an n, which JSON reads as a line break. The log
            // may show the text, but no line may begin with the part after the break, and none may
            // be longer than 500 characters although the type has more than 5000.
            link.Send("Nonsense\\nforged" + new string('x', 5000), 4, new JObject());
            // Called only to wait until the server has worked through the events above. The answer
            // doesn't matter.
            IsPlaying(link);
        }
        server.Stop();
        var log = Path.Combine(server.Folder, "server.log");
        // The words that must appear prove that these events were logged at all. Without them, the
        // absence of the token would prove nothing.
        Assert.That(File.ReadAllText(log), Does.Contain("AccountAppleLogin").And.Contain("forged").And.Not.Contain(Token).And.Not.Contain(Installation));
        Assert.That(File.ReadAllLines(log), Has.None.StartsWith("forged").And.None.Length.GreaterThan(500));
    }

    [Test]
    public void ABalanceStopsAtItsEnd()
    {
        var id = RawClient.Register(_server.Port, "a miser");
        using var link = new RawClient(_server.Port + 1);
        link.Enter(id, "a miser");
        // The sum of the two gifts doesn't fit into an int. The balance has to stay at
        // 2,147,483,647 and not turn negative, and the player must not be thrown out for it.
        Flood(link, 2, _ => ("AddNotes", new JObject { ["Amount"] = int.MaxValue }));
        Assert.That(IsPlaying(link));

        using var again = new RawClient(_server.Port + 1);
        Assert.That((int)again.Enter(id, "a miser")["Player"]!["Notes"]!, Is.EqualTo(int.MaxValue));
    }

    [Test]
    [Platform("Linux", Reason = "only there the handles can be counted")]
    public void ACrowdAtTheDoorKeepsNoPlayerOut()
    {
        // These connections stay open on this side until the end of the test, so it is for the
        // server to let go of them.
        var idlers = Enumerable.Range(0, 300).Select(_ => new RawClient(_server.Port + 1)).ToList();
        // The last in the row greets, so that the server has got through the ones before it when
        // its handles are counted.
        idlers[^1].Greet();

        // Linux lists each open handle of a process in this folder. With fewer than 256 left, the
        // server can't have kept all 300 connections.
        Assert.That(Directory.GetFileSystemEntries($"/proc/{_server.ProcessID}/fd"), Has.Length.LessThan(256));
        using var link = new RawClient(_server.Port + 1);
        Assert.That(link.Enter(RawClient.Register(_server.Port, Installation), Installation)["Player"]!.HasValues);
        Assert.That(_neighbour.IsAlive());
        idlers.ForEach(idler => idler.Dispose());
    }

    [Test]
    public void CompaniesAreNotFoundedByTheHundred()
    {
        // The allowance for new companies is used up here, which would lock out the tests on the
        // shared server.
        using var server = new ServerProcess();
        var ids = Enumerable.Range(0, 60).Select(number => RawClient.Register(server.Port, $"installation {number}")).ToList();

        // A refused registration gives an empty ID. Of sixty in quick succession, ten to thirty
        // may succeed.
        Assert.That(ids.Count(id => id.Length > 0), Is.InRange(10, 30));
        Assert.That(RawClient.Register(server.Port, "installation 0"), Is.EqualTo(ids[0]), "who has one still gets in");
        Assert.That((string?)RawClient.Ask(_server.Port, "", "")["error"], Does.Contain("installation"));
    }

    [Test]
    [Platform("Linux", Reason = "other systems have only one address of their own")]
    public void NobodysHundredCompaniesKeepAnotherOut()
    {
        // On Linux every address that begins with 127 leads to the machine itself, so one test can
        // play several households.
        var (rascal, newcomer) = (IPAddress.Parse("127.0.0.66"), IPAddress.Parse("127.0.0.67"));
        using var server = new ServerProcess();
        // The newcomer registers before the rascal's 150 attempts and logs in only after them. His
        // second registration below shows that new companies are also still to be had from his
        // address.
        var id = RawClient.Register(server.Port, "a newcomer", from: newcomer);
        for (var i = 0; i < 150; i++) RawClient.Register(server.Port, $"installation {i}", from: rascal);

        using var link = new RawClient(server.Port + 1, newcomer);
        Assert.That(link.Enter(id, "a newcomer")["Player"]!.HasValues, "he was promised one before");
        Assert.That(RawClient.Register(server.Port, "another newcomer", from: newcomer), Is.Not.Empty);
    }

    [Test]
    [Platform("Linux", Reason = "other systems have only one address of their own")]
    public void WhoeverKnocksWithoutEndKeepsNobodyElseWaiting()
    {
        using var server = new ServerProcess();
        // Other programs may hold up any single one.
        var afterAFew = Enumerable.Range(0, 3).Min(_ => WaitBehind(400, "127.0.0.66"));
        // Ten times as many knocks may take at most five times as long plus half a second. If 400
        // take 0.2 seconds, the limit is 1.5, and a server that treats each knock in full would
        // need about 2.
        var afterACrowd = Enumerable.Range(0, 3).Min(_ => WaitBehind(4000, "127.0.0.67"));
        // If everybody were let in, it would take ten times as long.
        Assert.That(afterACrowd, Is.LessThan(5 * afterAFew + 0.5));

        double WaitBehind(int knocks, string rascal)
        {
            // Each connection is closed as soon as it is open, but the server still finds it in
            // the queue ahead of the one that is timed.
            for (var i = 0; i < knocks; i++) new RawClient(server.Port + 1, IPAddress.Parse(rascal)).Dispose();
            // The clock starts after the knocking, so that only the wait of the honest client is
            // measured.
            var since = Stopwatch.GetTimestamp();
            using var link = new RawClient(server.Port + 1, IPAddress.Parse("127.0.0.68"));
            link.Greet();
            return Stopwatch.GetElapsedTime(since).TotalSeconds;
        }
    }

    /// <summary>Deflated, each is a few kilobytes.</summary>
    [Test]
    public void NobodyUploadsWithoutEndByComingInAnew()
    {
        using var server = new ServerProcess();
        var id = RawClient.Register(server.Port, Installation);
        var since = Stopwatch.GetTimestamp();
        // Each round comes in on a new link and sends 20 megabytes of text. An allowance counted
        // per link would start afresh each time and let all eight stay, while the limit below is 4
        // if no time passes and 6 after forty seconds.
        var stayed = Enumerable.Range(0, 8).Count(_ =>
        {
            using var link = new RawClient(server.Port + 1);
            link.Enter(id, Installation);
            link.Send("LogScreenshot", 0, new JObject { ["Log"] = new string('x', 20 << 20) });
            // A link that is still alive means that its upload was accepted.
            return link.IsAlive();
        });
        // There is room for three, and for one more every twenty seconds.
        Assert.That(stayed, Is.InRange(1, 4 + Stopwatch.GetElapsedTime(since).TotalSeconds / 20));
    }

    /// <summary>Any of ten thousand packets may be cut, changed or mixed up.</summary>
    [Test]
    public void MutatedPacketsHarmNobody()
    {
        const int Count = 10_000;
        // The neighbour and the link are checked after each batch of this size, not after each
        // packet, which makes 500 checks.
        const int Together = 20;
        // The seed is fixed so that a failure can be looked for again. The run may still differ,
        // because a write that fails ends its batch early and shifts the later throws.
        var dice = new Dice(42);
        var id = RawClient.Register(_server.Port, Installation);
        var memory = _server.Memory;
        // Null means that the next batch has to log in first.
        RawClient? link = null;
        // The number of the last event on the present link. It goes back to 0 with each new link,
        // and Mutate raises it.
        var number = 0;
        for (var sent = 0; sent < Count; sent += Together)
        {
            if (link is null)
            {
                (link, number) = (new(_server.Port + 1), 0);
                link.Enter(id, Installation);
            }
            try
            {
                for (var i = 0; i < Together; i++) link.Write(Mutate(dice, ref number));
            }
            catch (IOException) { }    // one of them was too much
            Assert.That(_neighbour.IsAlive());
            // A surviving link is used again with its numbering, so that later packets meet a
            // world already changed by earlier ones. A dead one is replaced in the next round.
            if (link.IsAlive()) continue;
            link.Dispose();
            link = null;
        }
        link?.Dispose();

        Assert.That(_neighbour.IsAlive());
        Assert.That(_server.Memory - memory, Is.LessThan(MostGrowth));
        // Losing links is expected here, but the server must not have reported an error of its
        // own.
        Assert.That(_server.Errors, Is.Empty);
    }

    /// <summary>The world has worked through all that was sent, and still answers. The time is told without it, so that proves nothing.</summary>
    private static bool IsPlaying(RawClient link)
    {
        // The number has to follow the last one sent: a repeated one would be passed over and a
        // gap would cost the world.
        link.Send("PlayerCompanyNameTest", link.LastNumber + 1, new JObject { ["Name"] = "Still here" });
        // Skips the answers to earlier events until its own comes back or the world is taken away.
        // The name is compared too, because a case may have sent the same type of event before.
        while (true)
        {
            var (type, data) = link.Receive();
            if (type == "Expunged") return false;
            if (type == "PlayerCompanyNameTest" && (string?)data["Name"] == "Still here") return true;
        }
    }

    /// <summary>
    /// Numbers its events from 1, so the link must not have sent a numbered event before. The
    /// function is called twice for each number, once for the type and once for the data, and has
    /// to give the same result both times.
    /// </summary>
    private static void Flood(RawClient link, int count, Func<int, (string Type, JObject Data)> make)
    {
        try
        {
            for (var number = 1; number <= count; number++) link.Send(make(number).Type, number, make(number).Data);
        }
        catch (IOException) { }    // the server has had enough
    }

    /// <summary>
    /// The turn is an object so that it can be a number, such as NaN or 1e300, or a text.
    /// </summary>
    private static JObject Bench(object turn) =>
        JObject.FromObject(new { ID = 20500, Type = "Bench", Position = new { x = 700, z = 700 }, Rotation = new { y = turn } });

    /// <summary>To and fro along the diagonal of the country.</summary>
    private static JObject Road(int id, int knots, int junctions, int reach = 400) => JObject.FromObject(new
    {
        ID = id,
        Position = new { x = 480, z = 530 },
        Spline = new
        {
            SplinePosition = new { x = 480, z = 530 },
            Knots = Enumerable.Range(0, knots).Select(i => new { x = i % 2 == 0 ? -reach : reach, z = i % 2 == 0 ? 20 * (i % 4) - reach : reach }),
        },
        CreatedJunctions = Enumerable.Range(1, junctions)
            .Select(i => new { ID = id + i, Position = new { x = 80, z = 130 + i }, RoadConnections = new[] { new { Road = id, Milepost = i - 1 } } }),
    });

    /// <summary>
    /// Draws a sample, packs it with the next number, changes up to three bytes and deflates the
    /// result. Some packets stay as they are, so the world also moves on between the broken ones.
    /// </summary>
    private static byte[] Mutate(Dice dice, ref int number)
    {
        var (type, data) = Samples[dice.Range(0, Samples.Length)];
        // A ping isn't counted among the events, so it uses up no number.
        if (type != "Ping") number++;
        var packet = RawClient.Pack($$"""{"ID":{{number}},"Type":"{{type}}"}""", data);
        // The first two bytes hold the length of the header, the higher one first. With 1 and 44
        // the header has 300 bytes, and the data begins at 302.
        var headerEnd = 2 + (packet[0] << 8) + packet[1];
        // Most changes go into the data, or nearly all packets would fail at the door.
        for (var changes = dice.Range(0, 4); changes > 0; changes--)
        {
            // One change in fifty may hit any byte, including the length and the header.
            var from = dice.Range(0, 50) == 0 ? 0 : headerEnd;
            // Half of the changes write any byte at all. The others write one of twenty characters
            // that are common in JSON, so that the text often stays readable but says something
            // else. The check keeps the range for the dice from being empty.
            if (packet.Length > from)
                packet[dice.Range(from, packet.Length)] = (byte)(dice.Range(0, 2) == 0 ? dice.Range(0, 256) : "0123456789-.e\"{}[],:"[dice.Range(0, 20)]);
        }
        // One packet in fifty is cut at a random place, possibly down to nothing.
        if (dice.Range(0, 50) == 0) packet = packet[..dice.Range(0, packet.Length)];
        var payload = RawClient.Deflate(packet);
        // One in two hundred is damaged after deflating, so that the unpacking itself is put to
        // the test. The value is at least 1, so the XOR does change the byte.
        if (dice.Range(0, 200) == 0) payload[dice.Range(0, payload.Length)] ^= (byte)dice.Range(1, 256);
        return payload;
    }

    /// <summary>
    /// The samples share their IDs: vehicle 20010 is bought by one, sent on its way by another and
    /// sold by a third. Drawn in any order, they also meet things that don't exist yet or no longer
    /// do.
    /// </summary>
    private static readonly (string Type, string Data)[] Samples =
    [
        ("RoadCreation", """{"ConnectedNodes":[1005],"CreatedJunctions":[{"ID":20001,"Position":{"x":700.0,"z":700.0},"RoadConnections":[{"Milepost":0.0,"Road":20000}]}],"Spline":{"SplinePosition":{"x":700.0,"z":700.0},"Knots":[{},{"z":20.0},{"x":20.0,"z":40.0}]},"Position":{"x":700.0,"z":700.0},"ID":20000}"""),
        ("RoadRemoval", """{"ID":406}"""),
        ("RoadUpgrade", """{"IDs":[406,408],"Level":2,"Price":{"Amount":9,"Currency":"Coins"}}"""),
        ("RoadSpeedBoosterPurchaseShort", """{"ID":406}"""),
        ("VehiclePurchase", """{"ID":20010,"Route":{"Path":[105,1005],"TransportableType":"Apples"},"Type":"Haicee","Variant":""}"""),
        ("VehicleRouteChange", """{"ID":20010,"Route":{"Path":[105,1005],"TransportableType":"Apples"}}"""),
        ("VehicleSell", """{"ID":20010}"""),
        ("BusStopCreation", """{"ID":20020,"Position":{"x":640.0,"z":745.0},"RoadConnection":{"Milepost":10.0,"Road":406}}"""),
        ("FacilityRelocation", """{"ID":105,"Position":{"x":640.0,"z":745.0},"RoadConnection":{"Milepost":10.0,"Road":406},"Buildable":"Facility"}"""),
        ("FacilityCreation", """{"ID":20030,"Name":"Juicery","Position":{"x":640.0,"z":845.0},"UpgradeStatus":{"Upgrading":true,"UpgradeTimestamp":1900000000000}}"""),
        ("CityRequestCreation", """{"Count":12,"ID":1005,"Length":"Small","Transportable":"Apples"}"""),
        ("CollectAllRequests", """{"IDs":[1005,1006]}"""),
        ("PlayerLevelUpCompleted", """{"Level":2}"""),
        ("PlayerCompanyInfoApply", """{"CompanyLogo":{"Background":"a"},"CompanyName":"Apples"}"""),
        ("PlaceableBuildingCreation", """{"ID":20040,"Type":"Bench","Position":{"x":700.0,"z":700.0}}"""),
        ("TutorialModuleCheckpointTrigger", """{"ModuleName":"Roads","CurrentCheckpoint":4,"TotalCheckpoints":9}"""),
        ("AddCoins", """{"Amount":5}"""),
        ("AutoSave", "{}"),
        ("Ping", """{"First":5}"""),
    ];

    /// <summary>A megabyte that stands for a gigabyte.</summary>
    private static byte[] Bomb() => RawClient.Deflate(new byte[1 << 30]);

    /// <summary>
    /// One input with the loss that is expected for it. Send gets the logged-in link and the ID of
    /// the company that plays on it.
    /// </summary>
    public sealed record Case(string Name, Ends Ends, Action<RawClient, string> Send)
    {
        /// <summary>The coins that he has more afterwards; none where that is left open, as for something that has its price.</summary>
        public int? Coins { get; init; } = 0;

        /// <summary>
        /// The test runner shows this text, so a failed case is known by its name and not by a list
        /// of its properties.
        /// </summary>
        public override string ToString() => Name;
    }
}
