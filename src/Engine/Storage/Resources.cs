namespace Engine.Storage;

/// <summary>Everything that came with the game or is made by its code, by path and type.</summary>
public static class Resources
{
    private static readonly Dictionary<(string, Type), object> Loaded = [];

    /// <summary>Asked in their order.</summary>
    public static List<IResourceSource> Sources { get; } = [];

    /// <summary>None when no source has it.</summary>
    public static T? Load<T>(string path) where T : class
    {
        if (Loaded.TryGetValue((path, typeof(T)), out var known)) return (T)known;
        foreach (var source in Sources)
            if (source.Load(path, typeof(T)) is T found)
            {
                Loaded[(path, typeof(T))] = found;
                return found;
            }
        return null;
    }

    public static void Unload(object asset)
    {
        foreach (var (key, value) in Loaded)
            if (ReferenceEquals(value, asset)) Loaded.Remove(key);
    }

    public static void UnloadAll() => Loaded.Clear();
}
