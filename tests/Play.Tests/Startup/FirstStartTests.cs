namespace Play.Tests.Startup;

public sealed class FirstStartTests : PlayedTest
{
    private const string Agreement = "Agree and play";

    [Test]
    public void ANewPlayerAgreesOnceAndKeepsHisCompany()
    {
        var pilot = Start(new PilotOptions());
        pilot.Click(Agreement);
        pilot.SeesNo(Agreement);
        var id = pilot.Owner.ID;

        pilot.Restart();

        Assert.That(pilot.CanSee(Agreement), Is.False);
        Assert.That(pilot.Owner.ID, Is.EqualTo(id));
    }
}
