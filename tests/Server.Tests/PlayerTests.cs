namespace Server.Tests;

/// <summary>The beginning of a game, as somebody plays it who looks after the company all the time.</summary>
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
}
