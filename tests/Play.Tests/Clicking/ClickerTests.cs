using Player;

namespace Play.Tests.Clicking;

public sealed class ClickerTests : PlayedTest
{
    [Test]
    public void ANewPlayerClicksHisWayToTheFifthLevelOverSeveralDays()
    {
        var pilot = Start(new PilotOptions());
        var diary = new Diary(TestContext.Out, tellsAll: false);
        var clicker = new Clicker(pilot, diary) { Session = TimeSpan.FromMinutes(6) };

        clicker.Play(goal: 5);

        Assert.That(pilot.Owner.LevelInfo.Level, Is.EqualTo(5));
        Assert.That(pilot.Owner.LevelGoals[2].RewardCollected, "the jobs that Mira has begun are finished");
        Assert.That(pilot.Owner.CalendarRewards.Rewards.Count(gift => gift.Claimed), Is.EqualTo(diary.Day).And.GreaterThan(1));
    }
}
