namespace Engine.Storage;

/// <summary>
/// Settings of which a few must never be lost. Those are in a second store as well, which is written only when one of them
/// changes, and is believed first. Deleting one deletes both of its copies.
/// </summary>
public sealed class TwinSettings(ISettingsStore all, ISettingsStore vital) : ISettingsStore
{
    public string? BrokenFile => vital.BrokenFile ?? all.BrokenFile;

    public static TwinSettings In(string folder) =>
        new(new FileSettings(Path.Combine(folder, "settings.json")), new FileSettings(Path.Combine(folder, "identity.json")));

    public object? Read(string key) => vital.Read(key) ?? all.Read(key);

    public void Write(string key, object? value)
    {
        if (vital.Read(key) is not null) vital.Write(key, value);
        all.Write(key, value);
    }

    public bool Secure(string key)
    {
        var value = Read(key);
        foreach (var store in (ISettingsStore[])[vital, all])
            if (!Equals(store.Read(key), value)) store.Write(key, value);
        return vital.Secure(key) | all.Secure(key);
    }

    public void Clear()
    {
        vital.Clear();
        all.Clear();
    }

    public void Reload()
    {
        vital.Reload();
        all.Reload();
    }

    public void Flush()
    {
        vital.Flush();
        all.Flush();
    }
}
