using Newtonsoft.Json.Linq;

namespace Server.Tests.Players;

/// <summary>Stretches of a game, as somebody plays it who looks after the company all the time.</summary>
public sealed class PlayerTests
{
    [Test]
    public void TheFirstLevelsComeQuicklyAndThereIsAlwaysSomethingToDo()
    {
        using var match = new Match(seed: 1);
        var diary = new Diary(TestContext.Out, tellsAll: true);

        new Manager(diary).Play(match, seconds: 20 * 60, level: 5);

        Assert.That(diary.Levels, Does.ContainKey(5));
        Assert.That(diary.Levels[2], Is.LessThan(3 * 60));
        Assert.That(diary.LongestPause, Is.LessThan(2 * 60));
        Assert.That(diary.LongestStandstill, Is.LessThan(60));
        Assert.That(match.TakeComplaints(), Is.Empty);
        Assert.That(match.FindDifferences(), Is.Empty);
    }

    /// <summary>Two days, to the last word of the diary and the last lorry. Whatever is found in such a game can be looked for again.</summary>
    [Test]
    public void TheSameSeedBringsTheSameGame()
    {
        var games = Enumerable.Range(0, 2).Select(_ =>
        {
            using var match = new Match(seed: 5, company: 12);
            using var story = new StringWriter();
            var habit = Habit.Average with { Session = TimeSpan.FromMinutes(8) };
            new Manager(new(story, tellsAll: true), habit).Play(match, seconds: 2 * habit.Session.TotalSeconds, level: 60);
            return $"{story}{JObject.Parse(match.Server.Ask($"dump {HeadlessClient.World.Player!.ID}"))["Sandbox"]}";
        }).ToList();

        Assert.That(games[1], Is.EqualTo(games[0]));
    }

    /// <summary>From Sunday to Friday, so that an event and a project end on the way. Each evening both ends are compared.</summary>
    [Test]
    public void AWeekWithItsNightsBringsIncomeFromEveryFeature()
    {
        using var match = new Match(seed: 1, company: 16);
        var diary = new Diary(TestContext.Out, tellsAll: false);
        var habit = Habit.Average with { Session = TimeSpan.FromMinutes(22) };

        new Manager(diary, habit).Play(match, seconds: 6 * habit.Session.TotalSeconds, level: 60);
        diary.End();

        Source[] paying = [Source.Orders, Source.Absences, Source.Levels, Source.Jobs, Source.Contracts,
            Source.Gifts, Source.Events, Source.Alliance, Source.Voyages];
        Assert.That(paying.Where(source => diary.Ledger[source] == default), Is.Empty);
        Assert.That(diary.Counts.Keys, Is.SupersetOf(["items used", "wrecks repaired"]));
        Assert.That(diary.Complaints.Concat(match.TakeComplaints()), Is.Empty);
        Assert.That(match.FindDifferences(), Is.Empty);
    }

    [Test]
    public void WhoGetsNoMoreOrdersIsFoundStuck()
    {
        using var match = new Match(seed: 1);
        HeadlessClient.World.SendEvent.SandboxRequestGenerationState(isOn: false);
        var manager = new Manager(new(TestContext.Out, tellsAll: false));

        Assert.That(() => manager.Play(match, seconds: 3600, level: 60), Throws.TypeOf<StuckException>().With.Message.Contains("no order"));
    }
}
