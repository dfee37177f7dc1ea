namespace Engine.Storage;

public interface ISettingsStore
{
    /// <summary>A text, an int, a float, or null when there is none.</summary>
    object? Read(string key);

    /// <summary>Null deletes.</summary>
    void Write(string key, object? value);
    void Clear();
    void Flush();
}
