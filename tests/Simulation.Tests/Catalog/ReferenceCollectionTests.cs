/*
 * Checks ReferenceCollection, a dictionary-like list that keeps its order and allows the same key
 * more than once. Fill gives each test the entries a=1, b=2, a=3, so the duplicate key shows which
 * entry an operation picks. The tests also fix where it departs from a usual dictionary in
 * searching, copying and walking.
 */
using Simulation.Catalog;

namespace Simulation.Tests.Catalog;

public sealed class ReferenceCollectionTests
{
    private ReferenceCollection<string, int> _collection = null!;

    [SetUp]
    public void Fill() => _collection = new() { { "a", 1 }, { "b", 2 }, { "a", 3 } };

    [Test]
    public void TheFirstOfEqualKeysCounts()
    {
        // Changes the first a from 1 to 7 and leaves the second at 3.
        _collection["a"] = 7;
        Assert.That(_collection.Values, Is.EqualTo(new[] { 7, 2, 3 }));

        // Only the first a goes, so the key is still there afterwards and now leads to 3.
        Assert.That(_collection.Remove("a"), Is.True);
        Assert.That(_collection["a"], Is.EqualTo(3));
    }

    [Test]
    public void PairsAreRemovedOnlyTogetherButFoundApart()
    {
        // True although b holds 2: the value 1 belongs to a, so Contains doesn't require both to
        // sit in one entry. Remove does.
        Assert.That(_collection.Contains(new("b", 1)), Is.True);
        Assert.That(_collection.Remove(new KeyValuePair<string, int>("b", 1)), Is.False);
        Assert.That(_collection.Remove(new KeyValuePair<string, int>("b", 2)), Is.True);
        Assert.That(_collection, Has.Count.EqualTo(2));
    }

    [Test]
    public void AMissingKeyIsNamed()
    {
        var icons = new ReferenceCollection<IconNames, int>();

        Assert.That(() => icons[IconNames.Fuel],
            Throws.TypeOf<KeyNotFoundException>().With.Message.EqualTo("Key 'Fuel' not found in collection of type 'ReferenceCollection'."));
        Assert.That(icons.TryGetValue(IconNames.Fuel, out var value), Is.False);
        Assert.That(value, Is.Zero);
        // An index out of range is answered with false, not with an exception.
        Assert.That(icons.RemoveAtIndex(-1), Is.False);
    }

    [Test]
    public void CopyingFillsWhatItCan()
    {
        var pairs = new KeyValuePair<string, int>[3];

        // Three entries starting at index 1 need four places. The first two are written before the
        // third one throws, so the array is left partly filled.
        Assert.That(() => _collection.CopyTo(pairs, 1), Throws.TypeOf<IndexOutOfRangeException>());
        Assert.That(pairs.Select(pair => pair.Value), Is.EqualTo(new[] { 0, 1, 2 }));
        // Even with nothing to copy, index 0 is out of range for an array of length zero.
        Assert.That(() => new ReferenceCollection<string, int>().CopyTo([], 0), Throws.TypeOf<ArgumentOutOfRangeException>());
    }

    [Test]
    public void WalkingSeesWhatIsAddedOnTheWay()
    {
        var seen = 0;
        // The first two rounds each add an entry, so three become five and the walk reaches them.
        // A List would throw here; the limit of 3 keeps the loop finite.
        foreach (var (_, value) in _collection)
            if (++seen < 3) _collection.Add("c", value);

        Assert.That(seen, Is.EqualTo(5));
    }
}
