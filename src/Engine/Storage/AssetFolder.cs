namespace Engine.Storage;

/// <summary>Text assets from a folder: "texts/en" finds "texts/en.json", whatever the ending.</summary>
public sealed class AssetFolder(string folder) : IResourceSource
{
    private static readonly string[] Endings = ["", ".json", ".txt", ".csv"];

    public string Root => folder;

    /// <summary>The assets that lie beside the program, or, while developing, in the project.</summary>
    public static AssetFolder? Find()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at is not null; at = at.Parent)
            if (Directory.Exists(Path.Combine(at.FullName, "assets", "data"))) return new AssetFolder(Path.Combine(at.FullName, "assets"));
        return null;
    }

    /// <summary>The bytes of all tables in one of its folders, in the order of their names. macOS may leave a "._" beside a file.</summary>
    public IEnumerable<byte[]> ReadTables(string place) => Directory.GetFiles(Path.Combine(folder, place), "*.json")
        .Where(static file => !Path.GetFileName(file).StartsWith('.')).Order(StringComparer.Ordinal).Select(File.ReadAllBytes);

    public object? Load(string path, Type type)
    {
        if (type != typeof(TextAsset) || path.Contains("..", StringComparison.Ordinal) || Path.IsPathRooted(path)) return null;
        foreach (var place in (string[])[path, "data/" + path, "settings/" + path])
            foreach (var ending in Endings)
                if (Path.Combine(folder, place + ending) is var file && File.Exists(file))
                    return new TextAsset(Path.GetFileNameWithoutExtension(path), File.ReadAllBytes(file));
        return null;
    }
}
