/*
 * Checks how full two bars of the HUD are, from plain numbers and without a screen.
 */
using Client.Hud.Icons;
using Simulation.LiveEvents;

namespace Client.Tests.Hud;

public sealed class HudSummaryTests
{
    /// <summary>
    /// With three targets each is worth a third: 200 points pass 100 and are halfway to 300, so 1/3
    /// + 1/6 = 0.5. A repeated target adds nothing, and no targets give 0.
    /// </summary>
    [TestCase(200, new[] { 100, 300, 600 }, 0.5f)]
    [TestCase(900, new[] { 100, 300, 600 }, 1)]
    [TestCase(900, new[] { 100, 100 }, 0.5f)]
    [TestCase(50, new int[0], 0)]
    public void EachTargetOfAnEventHasAnEqualShareOfTheBar(int points, int[] targets, float fill) => Assert.That(
        EventSummary.GetProgress(points, [.. targets.Select(static target => new EventTargetInfo { Points = target })]), Is.EqualTo(fill).Within(1e-5));

    /// <summary>
    /// One done, one failed and two going on give 1 / (1 + 2 * 1 + 2) = 0.2.
    /// </summary>
    [TestCase(1, 1, 0, 2, 0.2f)]
    [TestCase(0, 0, 2, 0, 0)]
    public void AFailedContractWeighsDouble(int done, int failed, int pending, int onGoing, float fill) =>
        Assert.That(new ContractSummary(null, new(3, done, failed, pending, onGoing)).Fill, Is.EqualTo(fill).Within(1e-5));
}
