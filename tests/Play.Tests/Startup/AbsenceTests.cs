/*
 * Lets company 20 drive, restarts it after 10.8 seconds away, and has Agree compare both ends.
 */
namespace Play.Tests.Startup;

public sealed class AbsenceTests : PlayedTest
{
    [Test]
    public void LorriesThatDroveOnWithoutThePlayerGoTheSameWayAtBothEnds()
    {
        var pilot = Start(company: 20);
        pilot.Play(26);

        pilot.Restart(TimeSpan.FromSeconds(10.8));
        pilot.Play(6);

        pilot.Agree();
    }
}
