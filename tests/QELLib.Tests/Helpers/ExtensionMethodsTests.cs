/*
 * Exercises the static extension methods and FlagsHelper: sorted searches, weighted picks,
 * shuffling, list filling, scene lookup, ranges and flags. Most tests call a helper directly on
 * small literal data and compare the result. A TestHost is opened before each test and disposed
 * after it, which surrounds the scene lookup test as well as the purely numeric ones. The random
 * helpers are judged over many draws, so their limits are statistical.
 */
using Engine.Running;
using Engine.Scenes;
using static QELLib.Helpers.ExtensionMethods;

namespace QELLib.Tests.Helpers;

public class ExtensionMethodsTests
{
    [Flags] private enum Sides { None, Left = 1, Right = 2, Both = 3 }
    private enum Small : byte { One = 1 }

    private TestHost _host = null!;

    [SetUp] public void Open() => _host = new TestHost();
    [TearDown] public void Close() => _host.Dispose();

    /// <summary>
    /// The result is the index of the first element above the item: in 1, 2, 2, 3 the item 2 gives
    /// 3, past both twos. When nothing is greater it is the length, so 5 gives 3 and an empty list
    /// gives 0.
    /// </summary>
    [TestCase(new[] { 1, 2, 2, 3 }, 2, 3)]
    [TestCase(new[] { 1, 2, 3 }, 5, 3)]
    [TestCase(new[] { 1, 2, 3 }, 0, 0)]
    [TestCase(new int[0], 0, 0)]
    public void FindsTheFirstGreaterElement(int[] list, int item, int expected) =>
        Assert.That(list.BinarySearchIndexGreaterThan(item), Is.EqualTo(expected));

    /// <summary>
    /// 2.5 lies midway between 2 and 3 and goes to the lower index, 1. Values outside the list end
    /// at its first or last index.
    /// </summary>
    [TestCase(2.5, 1)]
    [TestCase(2.6, 2)]
    [TestCase(0, 0)]
    [TestCase(9, 2)]
    [TestCase(2, 1)]
    public void FindsTheNearestElement(decimal value, int expected) =>
        Assert.That(((List<decimal>)[1, 2, 3]).BinarySearchNearestIndex(value), Is.EqualTo(expected));

    [Test]
    public void WeightsDecideHowOftenAnElementComes()
    {
        var counts = new int[3];
        // Each item is its own weight, so 0 must not come and 2 should come twice as often as 1.
        // 4000 draws keep that ratio within 0.2 of 2 in practice.
        for (var i = 0; i < 4000; i++) counts[((int[])[0, 1, 2]).GetRandomWeighted(item => item)]++;

        Assert.That(counts[0], Is.EqualTo(0));
        Assert.That(counts[2] / (double)counts[1], Is.EqualTo(2).Within(0.2));
        // With a total weight of zero the pick still succeeds and can reach each element.
        Assert.That(Enumerable.Range(0, 50).Select(_ => ((int[])[0, 1, 2]).GetRandomWeighted(_ => 0)).Distinct().Count(), Is.EqualTo(3));
    }

    [Test]
    public void ShuffleKeepsAllElementsAndReachesEveryOrder()
    {
        var orders = Enumerable.Range(0, 200).Select(_ =>
        {
            List<int> list = [0, 1, 2, 3, 9];
            // The ends 0 and 9 keep their places while the three elements between them are mixed,
            // which gives 3! = 6 orders.
            list.Shuffle(1, 3);
            return string.Join("", list);
        }).Distinct();

        Assert.That(orders, Is.EquivalentTo((string[])["01239", "01329", "02139", "02319", "03129", "03219"]));
    }

    [TestCase(false, "abxx")]
    [TestCase(true, "xxxx")]
    public void FillsAListToItsCapacity(bool replace, string expected)
    {
        List<char> list = ['a', 'b'];

        list.FillCapacity(4, 'x', replace);

        Assert.That(string.Concat(list), Is.EqualTo(expected));
        // The list now holds four elements, so a capacity of 3 is refused.
        Assert.Throws<ArgumentOutOfRangeException>(() => list.FillCapacity(3, 'x', replace));
    }

    [Test]
    public void ListsAreSearchedAndConverted()
    {
        List<string> list = ["1", "x", "2"];

        Assert.That(list.FilterConvert<string, int>(int.TryParse), Is.EqualTo((int[])[1, 2]));
        Assert.That(list.TryFind(text => text == "y", out _), Is.False);
        // The tuple is evaluated from left to right: "1" is removed, then "x" is refused because
        // it is still there, and two elements remain.
        Assert.That((list.RemoveFirst(text => text.Length == 1), list.AddUnique("x"), list.Count), Is.EqualTo((true, false, 2)));
    }

    [Test]
    public void ChildrenAreSearchedBranchByBranch()
    {
        var root = new SceneObject("Door");
        var first = new SceneObject("Hall", root);
        var deep = new SceneObject("Door left", first);
        var second = new SceneObject("Door", root);

        // The search finishes the branch below "Hall" before it looks at the next child, so the
        // deeper "Door left" wins over the second "Door" as long as a partial match is enough.
        Assert.That(root.FindByName("Door", false, false), Is.SameAs(deep));
        Assert.That(root.FindByName("Door", false, true), Is.SameAs(second));
        Assert.That(root.FindByName("Door", true, true), Is.SameAs(root));
        Assert.That(root.FindByName("door", false, false), Is.Null);
    }

    [Test]
    public void RangesIncludeTheirEndsUnlessToldOtherwise()
    {
        Assert.That((5f.IsBetween(1, 5, true), 5f.IsBetween(1, 5, false), float.NaN.IsBetween(1, 5, true)), Is.EqualTo((true, false, false)));
        Assert.That(new Timestamp(5).IsBetween(new(5), new(5)), Is.True);
        // Remap does not clamp: 20 is twice the input range, so the result is 100 + 2 * 100 = 300.
        Assert.That(20f.Remap(0, 10, 100, 200), Is.EqualTo(300));
    }

    [Test]
    public void FlagsAreSetAndCleared()
    {
        var sides = Sides.Left;
        FlagsHelper.Set(ref sides, Sides.Right);
        Assert.That(sides, Is.EqualTo(Sides.Both));
        FlagsHelper.Unset(ref sides, Sides.Left);

        // Only Right is left. One shared bit is enough for IsSet, so Both counts as set, while
        // None has no bit to share.
        Assert.That((FlagsHelper.IsSet(sides, Sides.Both), FlagsHelper.IsSet(sides, Sides.None), FlagsHelper.IsSet(sides, Sides.Left)),
            Is.EqualTo((true, false, false)));
        // Small is stored in a byte, unlike Sides with its int, and the helper answers with a cast
        // exception.
        Assert.Throws<InvalidCastException>(() => FlagsHelper.IsSet(Small.One, Small.One));
    }
}
