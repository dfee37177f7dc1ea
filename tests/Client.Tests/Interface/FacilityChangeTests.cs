/*
 * Checks that the search for the next change of an upgrade starts above the present level and
 * hands the level found back through its ref argument.
 */
using Client.EntityDialogs;
using Simulation.Places;

namespace Client.Tests.Interface;

public sealed class FacilityChangeTests
{
    /// <summary>
    /// From level 2 the change at 2 itself does not count and 3 changes something else, so 4 is
    /// found. From 4 nothing lies above, and the level stays as it was.
    /// </summary>
    [TestCase(1, true, 2)]
    [TestCase(2, true, 4)]
    [TestCase(4, false, 4)]
    public void TheNextChangeLiesAboveThePresentLevel(int level, bool isFound, int next)
    {
        Dictionary<int, FacilityUpgradeChangeLog> logs = new()
        {
            [2] = new() { MovableChanged = true },
            [3] = new() { CapacityIncreaseChanged = true },
            [4] = new() { MovableChanged = true },
        };

        // The tuple is evaluated from left to right, so its second part reads the level after the
        // call has written it.
        Assert.That((UIFacilityUpgradeDialog.TryGetNextChange(logs, log => log.MovableChanged, ref level), level), Is.EqualTo((isFound, next)));
    }
}
