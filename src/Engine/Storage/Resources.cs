using Engine.Logs;
using Engine.Scenes;
using Engine.Time;

namespace Engine.Storage;

/// <summary>Everything that came with the game or is made by its code, by path and type.</summary>
public static class Resources
{
    private static readonly Dictionary<(string Path, Type Type), object> Loaded = [];

    /// <summary>Asked in their order, and from several threads.</summary>
    public static List<IResourceSource> Sources { get; } = [];

    /// <summary>Where asynchronous loads are done; a test does them in place.</summary>
    public static Action<Action> Background { get; set; } = static work => Task.Run(work);

    /// <summary>None when no source has it. Scene objects are templates.</summary>
    public static T? Load<T>(string path) where T : class
    {
        if (typeof(T) == typeof(SceneObject)) return Templates.Load(path) as T;

        lock (Loaded)
            if (Loaded.TryGetValue((path, typeof(T)), out var known)) return (T)known;
        foreach (var source in Sources)
            if (source.Load(path, typeof(T)) is T found) return Keep(path, found);
        return null;
    }

    /// <summary>Always answers, once, on the main thread and never inside this call; also when the same path has failed before.</summary>
    public static void LoadAsync<T>(string path, Action<T> loaded, Action failed) where T : class => Background(() =>
    {
        T? found = null;
        try { found = Load<T>(path); }
        catch (Exception e) { Log.Exception(e, path); }
        MainThread.Post(() =>
        {
            if (found is null) failed();
            else loaded(found);
        });
    });

    public static void Unload(object asset)
    {
        lock (Loaded)
            foreach (var (key, value) in Loaded)
                if (ReferenceEquals(value, asset)) Loaded.Remove(key);
    }

    /// <summary>Forgets what nobody holds any more. It looks through the whole memory, which takes a moment.</summary>
    public static void UnloadUnused()
    {
        lock (Loaded)
        {
            var watched = Watch();
            GC.Collect();
            foreach (var (key, asset) in watched)
                if (asset.Target is { } used) Loaded[key] = used;
        }
    }

    public static void UnloadAll()
    {
        lock (Loaded) Loaded.Clear();
    }

    // in a method of its own, so that no variable of the caller keeps an asset alive
    private static List<((string, Type), WeakReference)> Watch()
    {
        var watched = Loaded.Select(static entry => (entry.Key, new WeakReference(entry.Value))).ToList();
        Loaded.Clear();
        return watched;
    }

    private static T Keep<T>(string path, T found) where T : class
    {
        lock (Loaded)
        {
            // two threads may have loaded it at the same time; everybody gets the same one
            if (Loaded.TryGetValue((path, typeof(T)), out var first)) return (T)first;
            Loaded[(path, typeof(T))] = found;
            return found;
        }
    }
}
