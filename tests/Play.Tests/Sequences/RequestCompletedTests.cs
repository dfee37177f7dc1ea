/*
 * Shows the panel of a completed request and checks that player and town get their experience
 * once, whether a click hurries it or it plays to its end.
 */
using Client.Sequences;

namespace Play.Tests.Sequences;

public sealed class RequestCompletedTests : PlayedTest
{
    [TestCase(false)]
    [TestCase(true)]
    public void ThePanelPaysEachGainOnceWhetherItIsHurriedOrNot(bool isHurried)
    {
        var pilot = Start(company: 20);
        var (panel, town) = (RequestCompletedSequence.Instance, pilot.World.Cities[0]);
        var request = town.Requests.First(request => request.TargetCount > 0);
        var before = (pilot.Owner.Experience, town.Experience);
        // Worked out before the panel opens, so that a second payment would show as a difference.
        var paid = (before.Item1 + request.XPValueForPlayer(), before.Item2 + request.XPValueForCity());

        panel.Show(request);
        pilot.Play(1.2);
        // Nothing may be paid yet after 1.2 seconds; the gains come later.
        Assert.That((pilot.Owner.Experience, town.Experience), Is.EqualTo(before));
        if (isHurried) pilot.Click(new Vector2(10, 360));
        else pilot.PlayUntil(() => panel.ContinueButton.Object.ActiveSelf, mostSeconds: 10);
        pilot.Click("Sequences/CONTINUE");

        Assert.That((RequestCompletedSequence.IsActive, (pilot.Owner.Experience, town.Experience)), Is.EqualTo((false, paid)));

        // The panel tells the server nothing.
        Interruption.Reload(pilot);
    }
}
