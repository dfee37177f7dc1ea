namespace Engine.Storage;

public interface ISettingsStore
{
    /// <summary>A text, an int, a float, or null when there is none.</summary>
    object? Read(string key);

    /// <summary>Null deletes.</summary>
    void Write(string key, object? value);
    void Clear();
    void Flush();

    /// <summary>Brings a value that must never be lost to the disk at once, as safely as this store can.</summary>
    void Secure(string key) => Flush();
}
