using Engine.Scenes;
using Newtonsoft.Json;

namespace QELLib.Collections;

/// <summary>A dictionary that a template can hold: it is stored as a list of pairs and filled from them when the template is copied.</summary>
[Authored]
public class SerializableDictionary<TKey, TValue> : Dictionary<TKey, TValue>, ICopyAware where TKey : notnull
{
    [JsonIgnore] public List<SerializableKeyPair<TKey, TValue>> pairs = [];

    /// <summary>Writes the entries into the pairs. An entry that has been removed keeps its pair, and comes back with the next copy.</summary>
    public void BeforeCopy()
    {
        foreach (var (key, value) in this)
            if (pairs.Find(pair => pair.CompareTo(key) == 1) is { } known) known.Value = value;
            else pairs.Add(new(key, value));
    }

    /// <summary>Starts again from the pairs, without those whose key is missing or not the only one of its kind.</summary>
    public void AfterCopy()
    {
        Clear();
        var keys = pairs.ConvertAll(pair => pair.Key);
        foreach (var pair in pairs)
        {
            pair.Validate(keys);
            if (pair.IsValid) Add(pair.Key, pair.Value);
        }
    }
}
