namespace Engine.Scenes;

/// <summary>All loaded scenes, and how to find things in them.</summary>
public static class Stage
{
    private static readonly Dictionary<string, Action[]> Known = [];
    private static readonly LiveList<Scene> All = new();
    private static readonly List<SceneLoad> Loads = [];

    static Stage() => Reset();

    public static LiveList<Scene> Loaded => All;

    /// <summary>A scene has gone: whoever keeps something for its things can let go of that.</summary>
    public static event Action? Unloaded;

    /// <summary>New roots go here.</summary>
    public static Scene Active { get; private set; } = null!;

    /// <summary>Is always there: for what outlives every other scene.</summary>
    private static Scene Surviving { get; set; } = null!;

    /// <param name="name">The name by which the scene is loaded.</param>
    /// <param name="parts">Each builds some roots; loading runs one of them in a frame, so that its progress can be shown.</param>
    public static void Register(string name, params Action[] parts) => Known[name] = parts;

    public static bool IsLoaded(string name) => Get(name) is not null;

    /// <summary>Adds a scene to those that are there. Asked for again meanwhile, it is still the same load.</summary>
    public static SceneLoad Load(string name)
    {
        if (!Known.TryGetValue(name, out var parts)) throw new ArgumentException($"There is no scene \"{name}\"");
        if (Loads.Find(load => load.Name == name && !load.IsDone) is { } running) return running;
        var load = new SceneLoad(new Scene(name, isLive: false), parts);
        Loads.Add(load);
        return load;
    }

    public static bool SetActive(string name)
    {
        if (Get(name) is not { } scene) return false;
        Active = scene;
        return true;
    }

    /// <summary>Destroys all that is in it, except what has been made to survive.</summary>
    public static bool Unload(string name)
    {
        if (Get(name) is not { } scene || scene == Surviving) return false;
        All.Remove(scene);
        if (Active == scene) Active = All[^1];
        foreach (var root in scene.Roots)
        {
            if (root.IsSurvivor) root.MoveTo(Surviving);
            else root.Destroy();
        }
        Unloaded?.Invoke();
        return true;
    }

    /// <summary>The first object with exactly this name, active ones only.</summary>
    public static SceneObject? Find(string name) => First(at => at.ActiveInHierarchy, at => at.Name == name);

    /// <summary>Inactive ones too.</summary>
    public static List<SceneObject> FindTagged(string tag)
    {
        var found = new List<SceneObject>();
        foreach (var scene in All)
            foreach (var root in scene.Roots) Collect(root);
        return found;

        void Collect(SceneObject at)
        {
            if (at.Tag == tag) found.Add(at);
            foreach (var child in at.Children) Collect(child);
        }
    }

    /// <summary>The first component of a type on an active object.</summary>
    public static T? FindFirst<T>() where T : class
    {
        foreach (var scene in All)
            foreach (var root in scene.Roots)
                if (root.ActiveSelf && root.GetFirstBelow<T>() is { } found) return found;
        return null;
    }

    /// <summary>All of a type, in the order in which the scenes were loaded and then of their trees.</summary>
    public static List<T> FindAll<T>(bool evenInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var scene in All)
            foreach (var root in scene.Roots)
                if (evenInactive || root.ActiveSelf) root.GetBelow(found, evenInactive);
        return found;
    }

    /// <summary>Brings every component its moment <see cref="Component.OnLanguageChanged"/>.</summary>
    public static void AnnounceLanguage()
    {
        foreach (var component in FindAll<Component>(evenInactive: true)) Lifecycle.TellLanguage(component);
    }

    /// <summary>At the start of a frame.</summary>
    internal static void ContinueLoading()
    {
        for (var i = 0; i < Loads.Count; i++) Loads[i].Continue();
        Loads.RemoveAll(static load => load.IsDone);
    }

    internal static void Open(Scene scene)
    {
        All.Add(scene);
        scene.IsLive = true;
        Lifecycle.Activate([.. scene.Roots]);
    }

    /// <summary>Destroys everything; one empty scene remains.</summary>
    internal static void Reset()
    {
        Loads.Clear();
        foreach (var scene in All)
            foreach (var root in scene.Roots) root.Destroy();
        All.Clear();
        All.Add(Active = Surviving = new Scene("", isLive: true));
    }

    private static Scene? Get(string name)
    {
        foreach (var scene in All)
            if (scene.Name == name) return scene;
        return null;
    }

    private static SceneObject? First(Func<SceneObject, bool> enter, Func<SceneObject, bool> fits)
    {
        foreach (var scene in All)
            foreach (var root in scene.Roots)
                if (Search(root) is { } found) return found;
        return null;

        SceneObject? Search(SceneObject at)
        {
            if (!enter(at)) return null;
            if (fits(at)) return at;
            foreach (var child in at.Children)
                if (Search(child) is { } found) return found;
            return null;
        }
    }
}
