using Engine.Storage;

namespace QELLib.Preferences;

/// <summary>One remembered thing, used like a property.</summary>
public sealed class PrefsEntry<T>(string key)
{
    public T? Value
    {
        get => PrefsHelper.Get<T>(key, default);
        set => PrefsHelper.Set(key, value);
    }

    public bool HasKey() => Settings.Has(key);
    public void DeleteKey() => PrefsHelper.DeleteKey(key);
}
