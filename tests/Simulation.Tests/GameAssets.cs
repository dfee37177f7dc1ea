/*
 * Puts the game's files, settings in memory and a list of log lines in place of the shared static
 * ones, loads the texts in the chosen language, and on Dispose puts back the earlier settings and
 * log output, with the language set to English.
 */
using Engine.Logs;
using Engine.Storage;
using Simulation.Localization;

namespace Simulation.Tests;

/// <summary>The files that come with the game, settings of its own, and what has been logged.</summary>
public sealed class GameAssets : IDisposable
{
    private readonly AssetFolder _folder = AssetFolder.Find() ?? throw new DirectoryNotFoundException("there are no assets above the tests");
    /// <summary>
    /// Field initializers run before the constructor body, so this still holds the earlier output.
    /// </summary>
    private readonly Action<LogLine> _output = Log.Output;
    private readonly ISettingsStore _settings = Settings.Store;

    public GameAssets(string language = "English")
    {
        Resources.UnloadAll();
        Resources.Sources.Add(_folder);
        Settings.Store = new MemorySettings();
        Log.Output = line => Lines.Add(line.Text);
        Texts.Language = language;
        Texts.Reload();
    }

    public List<string> Lines { get; } = [];

    public void Dispose()
    {
        Texts.Language = "English";
        Settings.Store = _settings;
        Log.Output = _output;
        Resources.Sources.Remove(_folder);
        Resources.UnloadAll();
    }
}
