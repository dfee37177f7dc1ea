/*
 * Pins down where a sorted list places, finds and removes elements, above all equal ones. Events
 * builds lists whose order depends on Time alone, so that elements which tie can still be told
 * apart by name or by reference.
 */
namespace QELLib.Tests.Collections;

public class QelSortedListTests
{
    private record Event(int Time, string Name);

    private static QelSortedList<Event> Events(params Event[] events)
    {
        var list = new QelSortedList<Event>(Comparer<Event>.Create((a, b) => a.Time - b.Time));
        foreach (var one in events) list.Add(one);
        return list;
    }

    /// <summary>
    /// A missing item gives the complement of its place: 4 belongs at index 2 of 1, 3, 5, and ~2 is
    /// -3. In an empty list ~0 is -1.
    /// </summary>
    [TestCase(new[] { 5, 1, 3 }, 4, new[] { 1, 3, 4, 5 }, -3)]
    [TestCase(new[] { 1, 3, 5 }, 9, new[] { 1, 3, 5, 9 }, -4)]
    [TestCase(new int[0], 1, new[] { 1 }, -1)]
    public void AddsWhereItBelongs(int[] before, int item, int[] after, int indexBefore)
    {
        var list = new QelSortedList<int>();
        foreach (var one in before) list.Add(one);

        Assert.That(list.IndexOf(item), Is.EqualTo(indexBefore));
        list.Add(item);
        Assert.That(list, Is.EqualTo(after));
    }

    [Test]
    public void AnEqualElementGoesBehindTheOneThatTheSearchMeets()
    {
        var list = Events(new(1, "a"), new(2, "b"), new(2, "c"), new(2, "d"), new(3, "e"));

        // The binary search over five elements meets index 2 first, so the new one lands at 3,
        // before another event of the same time.
        list.Add(new(2, "new"));

        Assert.That(list[3].Name, Is.EqualTo("new"));
    }

    [Test]
    public void RemovesTheVeryElementAmongEqualOnes()
    {
        // Records are equal by value, so only SameAs can show which of the twins has gone.
        Event[] twins = [new(2, "twin"), new(2, "twin"), new(2, "twin")];
        foreach (var gone in twins)
        {
            var list = Events(twins);
            Assert.That(list.Remove(gone), Is.True);
            Assert.That(list, Has.None.SameAs(gone).And.Count.EqualTo(2));
        }
    }

    [Test]
    public void RefusesWhatWouldBreakTheOrder()
    {
        var list = new QelSortedList<int> { 1 };

        Assert.Throws<NotImplementedException>(() => list[0] = 5);
        Assert.Throws<NotImplementedException>(() => list.Insert(0, 5));
        list.AddRange([9, 0]);
        Assert.That(list, Is.EqualTo((int[])[0, 1, 9]));
    }
}
