namespace Engine.Scenes;

/// <summary>Prepared trees of scene objects, by name. Nothing in them comes to life; copies of them do.</summary>
public static class Templates
{
    private static readonly SortedDictionary<string, Func<SceneObject>> Builders = new(StringComparer.Ordinal);
    private static readonly Dictionary<string, SceneObject> Built = [];

    public static IReadOnlyCollection<string> Names => Builders.Keys;

    /// <summary>The method runs when somebody first asks for the template.</summary>
    public static void Register(string name, Func<SceneObject> build)
    {
        if (Builders.TryGetValue(name, out var other) && other != build) throw new ArgumentException($"There are two templates named \"{name}\"");
        Builders[name] = build;
    }

    /// <summary>None when there is no template of that name.</summary>
    public static SceneObject? Load(string name)
    {
        if (Built.TryGetValue(name, out var known) && !known.IsDestroyed) return known;
        return Builders.TryGetValue(name, out var build) ? Built[name] = Build(build) : null;
    }

    /// <summary>A template that has no name, for a field of another.</summary>
    public static SceneObject Build(Func<SceneObject> build)
    {
        SceneObject? root = null;
        Construction.Build(null, () => root = build());
        FieldNames.Give(root!);
        return root!;
    }

    /// <summary>
    /// Builds every template and names what its author forgot:
    /// references neither set nor marked optional, and values that copies would lose.
    /// </summary>
    public static List<string> FindFaults() => [.. Names.SelectMany(name => FindFaults(name, Load(name)!))];

    /// <summary>The same for one tree.</summary>
    public static IEnumerable<string> FindFaults(string name, SceneObject template) => TemplateCheck.FindFaults(name, template);

    /// <summary>They are built anew when next asked for.</summary>
    internal static void Reset() => Built.Clear();
}
