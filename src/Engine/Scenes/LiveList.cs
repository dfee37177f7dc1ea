/*
 * Keeps items in an array that running walks can hold on to. A walk remembers the array and count
 * it began with and raises _walks; a removal or an insertion before the end then moves the list to
 * a fresh array, leaving the old one to the walks. Without walks, changes happen in place. Nothing
 * here is locked.
 */
using System.Collections;

namespace Engine.Scenes;

/// <summary>A list that may change while somebody walks through it: each walk sees what was there when it began.</summary>
public sealed class LiveList<T> : IReadOnlyList<T>
{
    private T[] _items = [];

    // walks through the present array that have not ended
    private int _walks;

    public int Count { get; private set; }

    public T this[int index] => index < Count ? _items[index] : throw new ArgumentOutOfRangeException(nameof(index));

    public int IndexOf(T item) => Array.IndexOf(_items, item, 0, Count);

    public Walk GetEnumerator() => new(this);
    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal void Add(T item) => Insert(Count, item);

    /// <summary>
    /// A full array grows from 0 to 4, then 8, 16. With 3 items in 4 slots, adding writes slot 3,
    /// which a walk begun at count 3 never reaches.
    /// </summary>
    internal void Insert(int at, T item)
    {
        // what is added at the end disturbs no walk
        if (Count == _items.Length) Renew(Math.Max(4, Count * 2));
        else if (at < Count) LeaveToWalks();
        Array.Copy(_items, at, _items, at + 1, Count - at);
        _items[at] = item;
        Count++;
    }

    internal bool Remove(T item)
    {
        var at = IndexOf(item);
        if (at < 0) return false;
        LeaveToWalks();
        Count--;
        Array.Copy(_items, at + 1, _items, at, Count - at);
        // Lets go of the removed item, so the spare slot doesn't keep it in memory.
        _items[Count] = default!;
        return true;
    }

    internal void Clear()
    {
        (_items, _walks, Count) = ([], 0, 0);
    }

    private void LeaveToWalks()
    {
        if (_walks > 0) Renew(_items.Length);
    }

    private void Renew(int size)
    {
        var items = new T[size];
        Array.Copy(_items, items, Count);
        (_items, _walks) = (items, 0);
    }

    public struct Walk : IEnumerator<T>
    {
        private readonly LiveList<T> _list;
        private readonly T[] _items;
        private readonly int _count;
        private int _at = -1;

        internal Walk(LiveList<T> list)
        {
            (_list, _items, _count) = (list, list._items, list.Count);
            list._walks++;
        }

        public readonly T Current => _items[_at];
        readonly object? IEnumerator.Current => Current;

        public bool MoveNext() => ++_at < _count;
        public void Reset() => _at = -1;

        /// <summary>
        /// Renew has already set the count to 0 for walks on a replaced array, so those must not
        /// lower it. A walk that is driven by hand needs this call too, or the next removal copies
        /// needlessly.
        /// </summary>
        public readonly void Dispose()
        {
            if (_list._items == _items) _list._walks--;
        }
    }
}
