/*
 * Fixes the order of texts with numbers in them, and of records that are compared by a name or a
 * key.
 */
namespace QELLib.Tests.Collections;

public class SortingTests
{
    private class Named : SortableName;
    private class Typed : SortableType<string>;

    /// <summary>
    /// Runs of digits compare as numbers, so 2 comes before 10; at equal value the leading zero
    /// goes last. Letters compare by code, hence "B" before "a", and null precedes the empty text.
    /// </summary>
    [TestCase("file2", "file10", -1)]
    [TestCase("file02", "file2", 1)]
    [TestCase("a1b2", "a1b10", -1)]
    [TestCase("a1b", "a1c", -1)]
    [TestCase("abc", "abcd", -1)]
    [TestCase("B", "a", -1)]
    [TestCase("a1", "a1", 0)]
    [TestCase(null, "", -1)]
    [TestCase(null, null, 0)]
    public void NumbersInTextsCountByTheirValue(string? x, string? y, int order)
    {
        Assert.That(Math.Sign(new NaturalComparer().Compare(x, y)), Is.EqualTo(order));
        Assert.That(Math.Sign(new NaturalComparer().Compare(y, x)), Is.EqualTo(-order));
    }

    [Test]
    public void RecordsAreComparedByTheirKey()
    {
        Assert.That(new Named { Name = "B" }.CompareTo(new Named { Name = "b" }), Is.Negative);
        Assert.That(new Named().CompareTo(new Named { Name = "" }), Is.Negative);
        // Without a SortKey the Type is compared, here "Bus" against "Car".
        Assert.That(new Typed { Type = "Bus" }.CompareTo(new Typed { SortKey = "Car" }), Is.Negative);
        Assert.That(JSON.To(new Typed { Type = "Bus" }), Is.EqualTo("""{"Type":"Bus"}"""));
    }
}
