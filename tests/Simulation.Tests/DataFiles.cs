/*
 * Answers asset reads from texts held in memory and gathers logged errors, by standing first in
 * the shared resource sources and replacing the shared log output. Both are static state, so each
 * instance must be disposed, nested ones innermost first, or the next test inherits them.
 */
using Engine.Logs;
using Engine.Storage;
using Simulation.Configuration;

namespace Simulation.Tests;

/// <summary>Data files that a test writes itself, and the errors that reading them logs.</summary>
public sealed class DataFiles : IResourceSource, IDisposable
{
    private readonly Dictionary<string, string> _texts = new()
    {
        [Parameters.AssetName] = "{}",
        [DailyRewardsParameters.AssetName] = "{}",
        ["EventParameters"] = "{}",
    };

    private readonly Action<LogLine> _output = Log.Output;

    public DataFiles()
    {
        Resources.UnloadAll();
        Resources.Sources.Insert(0, this);
        // Lines of other types are dropped; nothing is passed on to the earlier output.
        Log.Output = line =>
        {
            if (line.Type == LogType.Error) Errors.Add(line.Text);
        };
    }

    public List<string> Errors { get; } = [];

    /// <summary>Reads a configuration from the text; single quotes serve as double ones.</summary>
    public Parameters Load(string parameters)
    {
        this[Parameters.AssetName] = parameters;
        return Parameters.Current = Parameters.GetFromJsonAsset();
    }

    public string this[string name]
    {
        set
        {
            _texts[name] = value;
            Resources.UnloadAll();
        }
    }

    /// <summary>
    /// A name without a text, or a type other than TextAsset, gives null.
    /// </summary>
    public object? Load(string path, Type type) =>
        type == typeof(TextAsset) && _texts.TryGetValue(path, out var text) ? new TextAsset(path, System.Text.Encoding.UTF8.GetBytes(text)) : null;

    public void Dispose()
    {
        Log.Output = _output;
        Resources.Sources.Remove(this);
        Resources.UnloadAll();
        Parameters.Current = null!;
    }
}
