/*
 * Plays a new player's first start: he agrees, skips the lessons, and is asked before he quits.
 */
using Engine.Application;

namespace Play.Tests.Startup;

public sealed class FirstStartTests : PlayedTest
{
    private const string Agreement = "Agree and play", Question = "General/EXIT_GAME_TITLE";

    [Test]
    public void ANewPlayerAgreesOnceAndIsAskedBeforeHeQuits()
    {
        var pilot = Start(new PilotOptions());
        pilot.Click(Agreement);
        pilot.SeesNo(Agreement);
        pilot.PlayUntil(() => Pupil.IsSpokenTo);
        new Pupil(pilot).Skip();
        // Kept to show after the restart that the same player was loaded and no new one made.
        var id = pilot.Owner.ID;

        pilot.Press("Escape");
        pilot.Click($"{Question} > Cancel");
        pilot.SeesNo(Question);
        Assert.That(App.IsRunning);

        pilot.Press("Escape");
        pilot.Click($"{Question} > OK");
        Assert.That(App.IsRunning, Is.False);

        pilot.Restart();
        Assert.That(pilot.CanSee(Agreement), Is.False);
        Assert.That(pilot.Owner.ID, Is.EqualTo(id));
    }
}
