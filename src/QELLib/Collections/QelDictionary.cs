using Engine.Logs;
using Newtonsoft.Json;

namespace QELLib.Collections;

/// <summary>A small map by name whose keys can be listed and edited. In JSON it is an object with a member for each key.</summary>
[JsonConverter(typeof(StringMapConverter))]
public sealed class QelDictionary<T> : IStringMap
{
    private readonly List<T> _values = [];

    /// <summary>The live list: who adds a key here adds its value with <see cref="Add"/>.</summary>
    public List<string> Keys { get; } = [];

    public int Count => Keys.Count;

    public bool ContainsKey(string key) => IndexOf(key) >= 0;
    public int IndexOf(string key) => Keys.IndexOf(key);

    /// <summary>Replaces the value of a key that is there.</summary>
    public void Add(string key, T value)
    {
        var index = IndexOf(key);
        if (index < 0)
        {
            Keys.Add(key);
            _values.Add(value);
            if (_values.Count != Keys.Count) Log.Warning("QelDictionary -> _Keys & _Values r not synced!");
        }
        else if (index < _values.Count)
        {
            _values[index] = value;
        }
        else
        {
            _values.Add(value);
            Log.Warning("QelDictionary -> _Keys & _Values was not synced - Fixed Now");
        }
    }

    public T? Get(string key)
    {
        var index = IndexOf(key);
        if (index >= 0 && index < _values.Count) return _values[index];

        Log.Warning("QelDictionary -> _Value is null from Get()");
        return default;
    }

    public void Remove(string key)
    {
        var index = IndexOf(key);
        if (index < 0) return;
        _values.RemoveAt(index);
        Keys.RemoveAt(index);
    }

    Type IStringMap.ValueType => typeof(T);
    object? IStringMap.this[string key]
    {
        get => Get(key);
        set => Add(key, (T)value!);
    }
}
