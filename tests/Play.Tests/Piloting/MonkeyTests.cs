/*
 * Lets a seeded monkey play by itself, once twice over to compare both ends, and once against a
 * saboteur in the guided start.
 */
using Engine.Pointing;

namespace Play.Tests.Piloting;

public sealed class MonkeyTests : PlayedTest
{
    [Test]
    public void AMonkeyBreaksNothingAndDoesTheSameForTheSameSeed()
    {
        var first = Play();
        Assert.That(first.Screens, Is.Not.Empty);
        // Tuples compare by value, so deeds, screens and mouse must all match.
        Assert.That(Play(), Is.EqualTo(first));

        (int Deeds, string Screens, Vector2 Mouse) Play()
        {
            var monkey = new Monkey(Start(company: 20), seed: 1);
            monkey.Play(TimeSpan.FromSeconds(45));
            return (monkey.Deeds, string.Join(", ", monkey.Screens), Pointer.Position);
        }
    }

    [Test]
    public void AMonkeyGetsOnInTheGuidedStartWhileLinkAndServerFail()
    {
        var pilot = Start(new PilotOptions());
        var saboteur = new Saboteur(pilot, seed: 1) { MostDeedsOfPeace = 20 };

        new Monkey(pilot, seed: 1) { Saboteur = saboteur }.Play(TimeSpan.FromSeconds(90));

        // Without a cut, the progress checked next would prove nothing about failures.
        Assert.That(saboteur.Cuts, Is.Positive);
        Assert.That(pilot.World.TutorialCheckpoints.Values, Has.Some.Not.Zero);
    }
}
