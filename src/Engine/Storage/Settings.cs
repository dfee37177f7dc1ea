namespace Engine.Storage;

/// <summary>Small values that survive a restart, each under a key: texts, whole numbers and fractions, kept apart.</summary>
public static class Settings
{
    public static ISettingsStore Store { get; set; } = new MemorySettings();

    public static string GetText(string key, string missing = "") => Store.Read(key) as string ?? missing;
    public static int GetInt(string key, int missing = 0) => Store.Read(key) as int? ?? missing;
    public static float GetFloat(string key, float missing = 0) => Store.Read(key) as float? ?? missing;

    public static void Set(string key, string value) => Store.Write(key, value);
    public static void Set(string key, int value) => Store.Write(key, value);
    public static void Set(string key, float value) => Store.Write(key, value);

    public static bool Has(string key) => Store.Read(key) is not null;
    public static void Delete(string key) => Store.Write(key, null);
    public static void DeleteAll() => Store.Clear();

    /// <summary>Brings what has been written to the disk.</summary>
    public static void Flush() => Store.Flush();

    /// <summary>Keeps a value that must never be lost: it reaches the disk at once, and a second place if there is one. False if neither.</summary>
    public static bool Secure(string key) => Store.Secure(key);
}
