using Newtonsoft.Json.Linq;
using Server.Saves;
using Simulation.Model;

namespace Server.Tests.Worlds;

/// <summary>A world waits for the player whose link has broken, but neither for ever nor at his cost.</summary>
public sealed class WaitingWorldTests
{
    private const int StepsAlone = 700;
    private const int StepsOfTwoMinutes = 600;

    private ServerProcess _server = null!;
    private string _instance = "";

    [SetUp]
    public void LoseTheLink()
    {
        _server = new("--manual");
        SampleCompany.WriteTo(_server.Folder);
        _server.Ask($"clock {SampleCompany.Now.Milliseconds}");
        using (var link = new RawClient(_server.Port + 1))
            _instance = (string)link.Enter(SampleCompany.ID, SampleCompany.Installation)["Instance"]!;
        Await(() => Dump()[nameof(PlayerSave.CoinsWhenLeft)] is { Type: JTokenType.Integer });
        _server.Ask($"step {StepsAlone}");
    }

    [TearDown]
    public void Stop() => _server.Dispose();

    /// <summary>He could gather days, name any time in them, and have everybody wait while they are made up for.</summary>
    [Test]
    public void WhoeverIsBackAndSaysNothingCantHoldItUp()
    {
        using var link = Resume();
        _server.Ask($"step {StepsOfTwoMinutes}");

        Assert.That(GetStamp(Dump()), Is.EqualTo(After(StepsAlone + StepsOfTwoMinutes)));
    }

    [Test]
    public void BeforeItIsPutAwayItLivesThroughTheTime()
    {
        _server.Ask($"clock {(SampleCompany.Now + QelTimespan.FromHours(1)).Milliseconds}");
        Await(() => _server.Ask($"dump {SampleCompany.ID}") == "nobody");
        _server.Stop();

        var save = JObject.Parse(File.ReadAllText(Path.Combine(_server.Folder, "players", SampleCompany.ID + ".json")));
        Assert.That(GetStamp(save), Is.EqualTo(After(StepsAlone)));
    }

    /// <summary>The client reads the late answers first, and hands out by its own events what some of them bring.</summary>
    [Test]
    public void WhatTheClientDoesUntilItHearsOfTheReloadCounts()
    {
        using var link = Resume();
        TellAgain(link, "AddNotes", 1, After(-1), """{"Amount":1}""");
        link.Send("AutoSave", 2, new JObject());
        link.ReceiveNext("Expunged");
        var notes = (int)Dump()["Player"]!["Notes"]!;

        link.Send("AddNotes", 3, new JObject { ["Amount"] = 7 });
        link.Send("CheckNoAds", 4, new JObject { ["ID"] = SampleCompany.ID });
        link.ReceiveNext("CheckNoAds");

        using var again = new RawClient(_server.Port + 1);
        var answer = again.Enter(SampleCompany.ID, SampleCompany.Installation, resume: _instance);
        Assert.That(((bool)answer["Resume"]!, (int)answer["Player"]!["Notes"]!), Is.EqualTo((false, notes + 7)));
    }

    [Test]
    public void QuestionsOfThePastDoNotPileUp()
    {
        using var link = Resume();
        for (var number = 1; number <= 200; number++) TellAgain(link, "CheckNoAds", number, After(1), "{}");

        Assert.That(() => link.ReceiveNext("CheckNoAds"), Throws.Nothing);
    }

    private static void TellAgain(RawClient link, string type, int number, long happened, string data) =>
        link.Write(RawClient.Deflate(RawClient.Pack($$"""{"ID":{{number}},"Type":"{{type}}","Happened":{{happened}}}""", data)));

    private static long After(int steps) => SampleCompany.Now.Milliseconds + steps * Timekeeper.StepInterval.Milliseconds;

    private static long GetStamp(JObject save) => (long)save["Sandbox"]!["LastTimestamp"]!;

    private static void Await(Func<bool> isSo) => Assert.That(SpinWait.SpinUntil(isSo, TimeSpan.FromSeconds(HeadlessClient.Patience)));

    private JObject Dump() => JObject.Parse(_server.Ask($"dump {SampleCompany.ID}"));

    private RawClient Resume()
    {
        var link = new RawClient(_server.Port + 1);
        Assert.That((bool)link.Enter(SampleCompany.ID, SampleCompany.Installation, resume: _instance)["Resume"]!);
        return link;
    }
}
