/*
 * Checks the search for the next level at which a value differs from that of the present level, on
 * rows linked through NextLevel.
 */
using Simulation.Configuration;
using Dialog = Client.EntityDialogs.UIDataDialog<Client.Views.Buildings.BusStop>;

namespace Client.Tests.Interface;

public class DataDialogTests
{
    /// <summary>
    /// With 60, 60, 80 from level 1, level 2 brings nothing new, so level 3 with 80 is found.
    /// Without a change the answer is false, -1 and 0.
    /// </summary>
    [TestCase(new[] { 60, 60, 80 }, 1, 3, 80)]
    [TestCase(new[] { 60, 80, 90 }, 1, 2, 80)]
    [TestCase(new[] { 50, 60, 60 }, 2, -1, 0)]
    [TestCase(new[] { 60, 80 }, 2, -1, 0)]
    public void TheNextChangeOfAValueIsFound(int[] speeds, int level, int nextLevel, int nextSpeed)
    {
        var levels = speeds.Select((speed, index) => new Row { Level = index + 1, Speed = speed }).ToList();
        // The last row keeps no next level, which ends the search.
        for (var i = 1; i < levels.Count; i++) levels[i - 1].NextLevel = levels[i];

        var changes = Dialog.HasValueChange(levels, levels[level - 1], row => row.Speed, out var foundLevel, out var foundSpeed);

        Assert.That((changes, foundLevel, foundSpeed), Is.EqualTo((nextLevel > 0, nextLevel, nextSpeed)));
    }

    private sealed class Row : Parameters.LevelInfo<Row>
    {
        public int Speed;
    }
}
