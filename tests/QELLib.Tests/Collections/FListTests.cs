/*
 * Follows one list through removal, reuse and trimming, where removed slots stay readable behind
 * Count and are counted by Excess.
 */
namespace QELLib.Tests.Collections;

public class FListTests
{
    [Test]
    public void ReusesWhatWasRemoved()
    {
        var list = new FList<string> { "a", "b", "c" };

        list.RemoveAt(0);
        // The last element fills the gap, so removal does not keep the order.
        Assert.That(list, Is.EqualTo((string[])["c", "b"]));
        Assert.That((list[2], list.Contains("x"), list.Excess), Is.EqualTo(("c", false, 1)));

        list.Clear();
        // An index beyond the end appends: "d" takes slot 0, and "b" remains in slot 1.
        list.Insert(5, "d");
        Assert.That((list.Count, list.Excess, list.IndexOf("b"), list.Remove("b"), list[1]), Is.EqualTo((1, 2, -1, false, "b")));

        list.CleanUp();
        Assert.That((list[1], list.Excess), Is.EqualTo(((string?)null, 2)));
        list.Trim();
        Assert.That((list.AsList, list.Excess), Is.EqualTo(((List<string>)["d"], 0)));
        Assert.Throws<ArgumentOutOfRangeException>(() => list.RemoveAt(1));
    }
}
