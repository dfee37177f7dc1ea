/*
 * Runs particle systems on the simulated time of the host to check when an effect is over and what
 * its particles do once emission is off.
 */
using Engine.Drawing;
using Engine.Scenes;

namespace Engine.Tests.Drawing;

public class ParticleTests : EngineTest
{
    [Test]
    public void AnEffectSaysOnceThatItIsOver()
    {
        var sparks = new SceneObject("effect").Add<ParticleSystem>();
        (sparks.Loops, sparks.Duration, sparks.Rate, sparks.Lifetime) = (false, 1, 20, 1);
        var stops = 0;
        sparks.Stopped += _ => stops++;

        Host.Run(1);
        Assert.That(ParticleSystem.AnyPlaying(sparks.Object));
        // It throws for 1 second and the last spark lives 1 more, so the end at 2 lies well within
        // these 3 seconds.
        Host.Run(2);
        Assert.That((ParticleSystem.AnyPlaying(sparks.Object), stops), Is.EqualTo((false, 1)));

        sparks.Restart();
        Host.Run(3);
        Assert.That(stops, Is.EqualTo(2));
    }

    [Test]
    public void WithoutEmissionTheOldOnesFlyOnWhereTheyWereThrown()
    {
        var smoke = new SceneObject("smoke").Add<ParticleSystem>();
        (smoke.Rate, smoke.Lifetime, smoke.Radius) = (50, 10, 0);
        Host.Run(1);
        var count = smoke.Particles.Length;
        Assert.That(count, Is.InRange(48, 52));

        smoke.Emission = false;
        smoke.Object.Position = new(1000, 0, 0);
        Host.Run(1);

        // A lifetime of 10 outlasts the 2 seconds, so an equal count means none was added.
        Assert.That(smoke.Particles.Length, Is.EqualTo(count));
        foreach (var puff in smoke.Particles) Assert.That(puff.Position.X, Is.LessThan(100));
        Assert.That(smoke.IsPlaying);
    }
}
