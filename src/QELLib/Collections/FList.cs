using System.Collections;
using System.Diagnostics;
using Engine.Logs;

namespace QELLib.Collections;

/// <summary>
/// A list without order that removes in no time: the last element moves into the gap. What lies behind the living elements
/// is kept as excess until <see cref="Trim"/>, and adding reuses it.
/// </summary>
public sealed class FList<T> : ICollection<T>
{
    private const int Loops = 100000;
    private const int Iterations = 5;

    private readonly List<T> _list;

    public FList() => _list = [];
    public FList(int capacity) => _list = new(capacity);

    public FList(IEnumerable<T> collection)
    {
        _list = [.. collection];
        Count = _list.Count;
    }

    public int Count { get; private set; }
    public int Excess => _list.Count - Count;
    public bool IsReadOnly => false;

    /// <summary>A copy of the living elements.</summary>
    public List<T> AsList => _list.GetRange(0, Count);

    /// <summary>Reaches into the excess, too.</summary>
    public T this[int index]
    {
        get => _list[index];
        set => _list[index] = value;
    }

    public void Add(T item)
    {
        if (Excess > 0) _list[Count] = item;
        else _list.Add(item);
        Count++;
    }

    /// <summary>Adds at the end, since there is no order to keep.</summary>
    public void Insert(int index, T item) => Add(item);

    public void Clear() => Count = 0;

    public void RemoveAt(int index)
    {
        if (index < 0 || index >= Count) throw new ArgumentOutOfRangeException(nameof(index));
        Count--;
        _list[index] = _list[Count];
    }

    public bool Remove(T item)
    {
        var index = IndexOf(item);
        if (index < 0) return false;
        RemoveAt(index);
        return true;
    }

    public int IndexOf(T item) => _list.IndexOf(item, 0, Count);

    public bool Contains(T item)
    {
        for (var i = 0; i < Count; i++)
            if (_list[i] is { } element ? element.Equals(item) : item is null) return true;
        return false;
    }

    public void CopyTo(T[] array, int arrayIndex) => _list.CopyTo(0, array, arrayIndex, Count);

    /// <summary>Lets go of what the excess still holds, and keeps the room.</summary>
    public void CleanUp()
    {
        for (var i = Count; i < _list.Count; i++) _list[i] = default!;
    }

    /// <summary>Gives the room of the excess back.</summary>
    public void Trim()
    {
        _list.RemoveRange(Count, Excess);
        _list.TrimExcess();
    }

    public IEnumerator<T> GetEnumerator()
    {
        for (var i = 0; i < Count; i++) yield return _list[i];
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Writes to the log how this list compares with the usual one.</summary>
    public static void TestSpeed()
    {
        var list = Measure(() => new List<int>());
        var flist = Measure(() => new FList<int>());
        Log.Line($"List<T> Average: {list / Iterations} ms\n\nFList<T> Average: {flist / Iterations} ms\n"
            + $"Test took total time of {list + flist} ms, averaging {(list + flist) / (2 * Iterations)} ms per iteration");
    }

    /// <summary>Fills, empties and fills a collection, then removes every other element.</summary>
    public static void ListTest(ICollection<int> list)
    {
        Fill(list);
        list.Clear();
        (list as FList<int>)?.Trim();
        Fill(list);
        Empty(list);
        (list as FList<int>)?.Trim();
        Fill(list);
        for (var i = Loops - 1; i > 0; i -= 2)
        {
            (list as FList<int>)?.RemoveAt(i);
            (list as List<int>)?.RemoveAt(i);
        }
    }

    private static long Measure(Func<ICollection<int>> create)
    {
        var total = 0L;
        for (var i = 0; i < Iterations; i++)
        {
            var list = create();
            var watch = Stopwatch.StartNew();
            ListTest(list);
            total += watch.ElapsedMilliseconds;
        }
        return total;
    }

    private static void Fill(ICollection<int> list)
    {
        for (var i = 0; i < Loops; i++) list.Add(i);
    }

    private static void Empty(ICollection<int> collection)
    {
        switch (collection)
        {
            case FList<int> list:
                while (list.Count > 0) list.RemoveAt(0);
                break;
            case List<int> list:
                while (list.Count > 0) list.RemoveAt(0);
                break;
            default:
                for (var i = 0; i < collection.Count; i++) collection.Remove(i);
                break;
        }
    }
}
