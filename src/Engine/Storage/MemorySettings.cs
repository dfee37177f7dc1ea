/*
 * Keeps values boxed in a dictionary, with their type; null is never stored, so null from Read
 * means that the key is missing.
 */
namespace Engine.Storage;

/// <summary>Forgets everything with the process.</summary>
public sealed class MemorySettings : ISettingsStore
{
    private readonly Dictionary<string, object> _values = [];

    public object? Read(string key) => _values.GetValueOrDefault(key);

    public void Write(string key, object? value)
    {
        if (value is null) _values.Remove(key);
        else _values[key] = value;
    }

    public void Clear() => _values.Clear();
    public void Flush() { }
}
