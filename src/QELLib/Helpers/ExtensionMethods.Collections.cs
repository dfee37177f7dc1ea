/*
 * Extends lists, dictionaries and other collections with adding without duplicates, searching,
 * filling, converting and random choice. The binary searches expect the list to be in ascending
 * order already and don't check it. The random picks and the shuffle draw from the one
 * Dice.Shared, and rely on its Range leaving out the upper bound. Several methods are thin layers:
 * the range form of adding calls AddUnique for each item, and BinarySearchNearest looks up the
 * index that BinarySearchNearestIndex returns.
 */
using System.Diagnostics.CodeAnalysis;

namespace QELLib.Helpers;

/// <summary>Questions that the whole game asks lists, scene objects and numbers.</summary>
public static partial class ExtensionMethods
{
    public static bool AddUnique<T>(this ICollection<T> collection, T item)
    {
        if (collection.Contains(item)) return false;
        collection.Add(item);
        return true;
    }

    /// <summary>
    /// Each item is checked against the collection as it grows, so repeats within the items are
    /// dropped too.
    /// </summary>
    public static void AddRangeUnique<T>(this ICollection<T> collection, IEnumerable<T> items)
    {
        foreach (var item in items) collection.AddUnique(item);
    }

    public static void AddValueToListForKey<TKey, TValue>(this IDictionary<TKey, List<TValue>> lists, TKey key, TValue value)
    {
        if (lists.TryGetValue(key, out var list)) list.Add(value);
        else lists[key] = [value];
    }

    /// <summary>The index of the first element of a sorted list that is greater than the item; the count when none is.</summary>
    public static int BinarySearchIndexGreaterThan<T>(this IList<T> list, T item, IComparer<T>? comparer = null)
    {
        // The answer stays within low to high throughout. Equal elements send low past them: in
        // [1, 3, 3, 5] with item 3, low goes from 0 to 3, then high to 3, and the result is 3.
        comparer ??= Comparer<T>.Default;
        int low = 0, high = list.Count;
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (comparer.Compare(list[middle], item) > 0) high = middle;
            else low = middle + 1;
        }
        return low;
    }

    /// <summary>The index of the element of an ascending list that lies nearest; of two as near, the lower one.</summary>
    public static int BinarySearchNearestIndex(this List<decimal> list, decimal value)
    {
        var found = list.BinarySearch(value);
        if (found >= 0) return found;

        // A failed search returns the complement of the index where the value would be inserted,
        // so its neighbours are next - 1 and next. For 2.5 in [1, 4], next is 1, both distances
        // are 1.5, and index 0 wins. An empty list gives 0, which is no valid index there.
        var next = ~found;
        if (next == 0) return 0;
        if (next == list.Count) return next - 1;
        return value - list[next - 1] <= list[next] - value ? next - 1 : next;
    }

    public static decimal BinarySearchNearest(this List<decimal> list, decimal value) => list[list.BinarySearchNearestIndex(value)];

    /// <summary>Adds the same value until the list is as long as it has room for.</summary>
    public static void FillCapacity<T>(this List<T> list, T obj, bool replaceExisting)
    {
        // Adding only happens while Count is below Capacity, so the list never grows its storage
        // and the bound stays put.
        for (var i = 0; i < list.Capacity; i++)
            if (i >= list.Count) list.Add(obj);
            else if (replaceExisting) list[i] = obj;
    }

    public static void FillCapacity<T>(this List<T>? list, int newCapacity, T obj, bool replaceExisting)
    {
        if (list is null) return;
        // List throws if the new capacity is smaller than its count.
        list.Capacity = newCapacity;
        list.FillCapacity(obj, replaceExisting);
    }

    public static List<TOut> FilterConvert<T, TOut>(this IList<T> list, FilterConvertDelegate<T, TOut> convert)
    {
        var converted = new List<TOut>();
        foreach (var item in list)
            if (convert(item, out var newItem)) converted.Add(newItem);
        return converted;
    }

    public static T GetRandomElement<T>(this IList<T> collection) => collection[Dice.Shared.Range(0, collection.Count)];

    /// <summary>The heavier the likelier; all alike when nothing weighs anything.</summary>
    public static T GetRandomWeighted<T>(this IList<T> collection, Func<T, int> weightFunc)
    {
        // Throws on an empty list, before anything is drawn.
        var first = collection[0];
        var total = 0;
        foreach (var item in collection) total += weightFunc(item);
        if (total == 0) return collection.GetRandomElement();

        // Weights 1, 0 and 3 make a total of 4: a draw of 0 takes the first item, 1 to 3 the
        // third, and the second never comes up. The weights are asked for twice, so the function
        // must answer alike both times.
        var drawn = Dice.Shared.Range(0, total);
        var sum = 0;
        foreach (var item in collection)
        {
            sum += weightFunc(item);
            if (drawn < sum) return item;
        }
        return first;
    }

    public static bool RemoveFirst<T>(this List<T> list, Predicate<T> match)
    {
        var index = list.FindIndex(match);
        if (index < 0) return false;
        list.RemoveAt(index);
        return true;
    }

    public static void Shuffle<T>(this IList<T> list) => list.Shuffle(0, list.Count);

    public static void Shuffle<T>(this IList<T> list, int index, int count)
    {
        var end = index + count;
        for (var i = index; i < end; i++)
        {
            // Starting at i lets an element stay where it is; places before i are settled and no
            // longer touched.
            var other = Dice.Shared.Range(i, end);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }

    public static bool TryFind<T>(this IList<T> list, Predicate<T> match, [MaybeNullWhen(false)] out T value)
    {
        for (var i = 0; i < list.Count; i++)
        {
            if (!match(list[i])) continue;
            value = list[i];
            return true;
        }
        value = default;
        return false;
    }
}
