namespace Engine.Storage;

public interface ISettingsStore
{
    /// <summary>Where the file lies that couldn't be read at the start; none if all was well.</summary>
    string? BrokenFile => null;

    /// <summary>A text, an int, a float, or null when there is none.</summary>
    object? Read(string key);

    /// <summary>Null deletes.</summary>
    void Write(string key, object? value);
    void Clear();
    void Flush();

    /// <summary>Takes over what another window has brought to the disk, unless something waits here to get there.</summary>
    void Reload() { }

    /// <summary>Brings a value that must never be lost to the disk at once, as safely as this store can. False if the disk refuses.</summary>
    bool Secure(string key)
    {
        Flush();
        return true;
    }
}
