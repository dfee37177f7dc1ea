using System.Collections;

namespace QELLib.Collections;

/// <summary>Keeps its elements in ascending order. Equal ones stand side by side.</summary>
public sealed class QelSortedList<T>(IComparer<T> comparer) : IList<T>, IReadOnlyList<T>
{
    private readonly IComparer<T> _comparer = comparer;
    private readonly List<T> _values = [];

    public QelSortedList() : this(Comparer<T>.Default) { }

    public int Count => _values.Count;
    public bool IsReadOnly => false;

    public T this[int index]
    {
        get => _values[index];
        set => throw new NotImplementedException("Element setting compromises sort order");
    }

    /// <summary>The index of an equal element; without one, the bitwise complement of the place where it would go.</summary>
    public int IndexOf(T item) => _values.BinarySearch(item, _comparer);

    public bool Contains(T item) => IndexOf(item) >= 0;

    public void Add(T item)
    {
        var index = IndexOf(item);
        if (index < 0)
        {
            _values.Insert(~index, item);
            return;
        }
        Logger.LogWarning("sorting collision when adding, between", item, "and", _values[index]);
        _values.Insert(index + 1, item);
    }

    /// <summary>Equal elements end up in any order.</summary>
    public void AddRange(IEnumerable<T> collection)
    {
        _values.AddRange(collection);
        Sort();
    }

    public void Insert(int index, T item) => throw new NotImplementedException("Insertion compromises sort order");

    /// <summary>Takes out this very element if it is there, or else one that compares equal.</summary>
    public bool Remove(T item)
    {
        var index = IndexOf(item);
        if (index < 0) return false;
        _values.RemoveAt(FindSame(item, index));
        return true;
    }

    public void RemoveAt(int index) => _values.RemoveAt(index);
    public void RemoveAll(Predicate<T> match) => _values.RemoveAll(match);
    public void Clear() => _values.Clear();

    /// <summary>Serves elements whose place in the order has changed.</summary>
    public void Sort() => _values.Sort(_comparer);

    public void CopyTo(T[] array, int arrayIndex) => _values.CopyTo(array, arrayIndex);

    public List<T>.Enumerator GetEnumerator() => _values.GetEnumerator();
    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private int FindSame(T item, int equal)
    {
        for (var i = equal; i >= 0 && _comparer.Compare(_values[i], item) == 0; i--)
            if (IsSame(_values[i], item)) return i;
        for (var i = equal + 1; i < _values.Count && _comparer.Compare(_values[i], item) == 0; i++)
            if (IsSame(_values[i], item)) return i;
        return equal;
    }

    private static bool IsSame(T a, T b) => typeof(T).IsValueType ? EqualityComparer<T>.Default.Equals(a, b) : ReferenceEquals(a, b);
}
