/*
 * Makes the game's data files available through the static Resources and collects logged errors
 * until Dispose restores the log output and clears both the loaded resources and the current
 * Parameters.
 */
using Engine.Logs;
using Engine.Storage;
using Simulation.Configuration;

namespace Simulation.Tests;

/// <summary>The data files that come with the game.</summary>
public sealed class GameFiles : IDisposable
{
    private readonly AssetFolder _folder = AssetFolder.Find()!;
    private readonly Action<LogLine> _output = Log.Output;

    public GameFiles()
    {
        Resources.UnloadAll();
        Resources.Sources.Insert(0, _folder);
        Log.Output = line =>
        {
            // Other kinds of log lines are dropped, not passed on.
            if (line.Type is LogType.Error or LogType.Exception) Errors.Add(line.Text);
        };
    }

    public List<string> Errors { get; } = [];

    public void Dispose()
    {
        Log.Output = _output;
        Resources.Sources.Remove(_folder);
        Resources.UnloadAll();
        Parameters.Current = null!;
    }
}
