using Engine.Pointing;

namespace Play.Tests.Piloting;

public sealed class MonkeyTests : PlayedTest
{
    [Test]
    public void AMonkeyBreaksNothingAndDoesTheSameForTheSameSeed()
    {
        var first = Play();
        Assert.That(first.Screens, Is.Not.Empty);
        Assert.That(Play(), Is.EqualTo(first));

        (int Deeds, string Screens, Vector2 Mouse) Play()
        {
            var monkey = new Monkey(Start(company: 20), seed: 1);
            monkey.Play(TimeSpan.FromSeconds(45));
            return (monkey.Deeds, string.Join(", ", monkey.Screens), Pointer.Position);
        }
    }
}
