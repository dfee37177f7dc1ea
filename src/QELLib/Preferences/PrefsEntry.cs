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

    /// <summary>Saves a value that must never be lost: it doesn't wait for the others to reach the disk, and gets a second copy. False if it fails.</summary>
    public bool Secure() => Settings.Secure(key);

    public bool HasKey() => Settings.Has(key);
    public void DeleteKey() => PrefsHelper.DeleteKey(key);
}
