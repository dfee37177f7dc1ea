/*
 * Makes a dictionary of texts the single source of resources for a test: the constructor unloads
 * what is cached and replaces the sources, and Dispose unloads again and puts the former ones
 * back.
 */
using System.Text;
using Engine.Storage;

namespace QELLib.Tests;

/// <summary>Stands in for all files of the game while it lives.</summary>
public sealed class TestAssets : IResourceSource, IDisposable
{
    /// <summary>
    /// Field initializers run before the constructor body, so this copy is taken before the list is
    /// cleared.
    /// </summary>
    private readonly IResourceSource[] _others = [.. Resources.Sources];

    public TestAssets()
    {
        Resources.UnloadAll();
        Resources.Sources.Clear();
        Resources.Sources.Add(this);
    }

    public Dictionary<string, string> Texts { get; } = [];
    public int Loads { get; private set; }

    public object? Load(string path, Type type)
    {
        Loads++;
        return type == typeof(TextAsset) && Texts.TryGetValue(path, out var text) ? new TextAsset(path, Encoding.UTF8.GetBytes(text)) : null;
    }

    public void Dispose()
    {
        Resources.UnloadAll();
        Resources.Sources.Clear();
        Resources.Sources.AddRange(_others);
    }
}
