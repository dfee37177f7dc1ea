/*
 * Checks how long a reminder mark shows after Start and what End does to it. Each test registers
 * settings for the Glow type, and the main one plays a story of words against the clock of the
 * test host.
 */
using Simulation.Configuration;

namespace Simulation.Tests.Players;

public sealed class ReminderTests
{
    private const Parameters.UIReminderType Glow = Parameters.UIReminderType.Glow;

    /// <summary>A mark lasts ten seconds; the numbers are seconds that pass.</summary>
    [TestCase("", false, 0)]
    [TestCase("start", true, 10)]
    [TestCase("start 3", true, 7)]
    [TestCase("start 10", true, 0)]
    [TestCase("start 11", false, 0)]
    [TestCase("start 3 start", true, 7)]
    [TestCase("start 1 end 1", false, 0)]
    [TestCase("start 1 end 1 start 1", false, 0)]
    [TestCase("start 1 end 10 start 1", true, 9)]
    public void AMarkShowsForItsTimeUnlessItIsEnded(string story, bool isActive, int remaining)
    {
        using var world = new TestWorld();
        Parameters.Current.ReminderInfos.Add(new() { UIReminderType = Glow, IsEnabled = true, Duration = QelTimespan.FromSeconds(10) });
        var reminders = world.Player.UIReminders;

        // A second start while the mark runs does not extend it: "start 3 start" leaves 7 seconds.
        // After an early end the mark stays off until its ten seconds are over, so only the start
        // after "end 10" works again.
        foreach (var word in story.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            switch (word)
            {
                case "start": reminders.Start(Glow, "offer"); break;
                case "end": reminders.End(Glow, "offer"); break;
                default: world.Host.Skip(TimeSpan.FromSeconds(int.Parse(word))); break;
            }

        // At exactly ten seconds the mark is still active with nothing remaining; at eleven it is
        // gone.
        Assert.That((reminders.IsActive(Glow, "offer"), reminders.Remaining(Glow, "offer")), Is.EqualTo((isActive, QelTimespan.FromSeconds(remaining))));
        Assert.That(reminders.IsActive(Glow, "another offer"), Is.False);
    }

    [Test]
    public void AMarkThatIsSwitchedOffNeverShows()
    {
        using var world = new TestWorld();
        // IsEnabled is left out here, and that alone must keep the mark from showing.
        Parameters.Current.ReminderInfos.Add(new() { UIReminderType = Glow, Duration = QelTimespan.FromSeconds(10) });

        world.Player.UIReminders.Start(Glow, "offer");

        Assert.That(world.Player.UIReminders.IsActive(Glow, "offer"), Is.False);
    }
}
