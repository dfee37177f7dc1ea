using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Simulation.Catalog;

/// <summary>A small dictionary in the order of its file. A key may stand there twice; the first one counts.</summary>
public class ReferenceCollection<TKey, TValue> : IDictionary<TKey, TValue>
{
    private readonly List<TKey> _keys = [];
    private readonly List<TValue> _values = [];

    public TValue this[TKey key]
    {
        get => TryGetValue(key, out var value) ? value : throw new KeyNotFoundException($"Key '{key}' not found in collection of type '{nameof(ReferenceCollection<,>)}'.");
        set
        {
            var index = _keys.IndexOf(key);
            if (index < 0) Add(key, value);
            else _values[index] = value;
        }
    }

    /// <summary>The live list, as is <see cref="Values"/>.</summary>
    public ICollection<TKey> Keys => _keys;
    public ICollection<TValue> Values => _values;
    public int Count => _keys.Count;
    public bool IsReadOnly => false;

    public bool ContainsKey(TKey key) => _keys.Contains(key);

    /// <summary>Appends, even if the key is there already.</summary>
    public void Add(TKey key, TValue value)
    {
        _keys.Add(key);
        _values.Add(value);
    }

    public bool Remove(TKey key) => RemoveAtIndex(_keys.IndexOf(key));

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value)
    {
        var index = _keys.IndexOf(key);
        value = index < 0 ? default : _values[index];
        return index >= 0;
    }

    public void Add(KeyValuePair<TKey, TValue> item) => Add(item.Key, item.Value);

    public void Clear()
    {
        _keys.Clear();
        _values.Clear();
    }

    /// <summary>Both are there, whether or not they belong together.</summary>
    public bool Contains(KeyValuePair<TKey, TValue> item) => _keys.Contains(item.Key) && _values.Contains(item.Value);

    public void CopyTo(KeyValuePair<TKey, TValue>[] array, int arrayIndex)
    {
        ArgumentNullException.ThrowIfNull(array);
        if (arrayIndex < 0 || arrayIndex >= array.Length) throw new ArgumentOutOfRangeException(nameof(arrayIndex), "Index is out of range.");
        for (var i = 0; i < Count; i++) array[arrayIndex + i] = new(_keys[i], _values[i]);
    }

    public bool Remove(KeyValuePair<TKey, TValue> item)
    {
        var index = _keys.IndexOf(item.Key);
        return index >= 0 && EqualityComparer<TValue>.Default.Equals(_values[index], item.Value) && RemoveAtIndex(index);
    }

    /// <summary>False for the index of something that was not found.</summary>
    public bool RemoveAtIndex(int index)
    {
        if (index < 0) return false;
        _keys.RemoveAt(index);
        _values.RemoveAt(index);
        return true;
    }

    /// <summary>Also yields what is added on the way.</summary>
    public IEnumerator<KeyValuePair<TKey, TValue>> GetEnumerator()
    {
        for (var i = 0; i < Count; i++) yield return new(_keys[i], _values[i]);
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
