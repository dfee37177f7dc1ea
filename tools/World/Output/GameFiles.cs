/*
 * Turns the finished GameData into the texts of its files and helps to put them on disk. Write
 * only builds texts in memory, keyed by paths relative to the assets folder; FindAssets finds that
 * folder, and TryUpdate writes a single file. Each text passes through Tree, which leaves out
 * default values by SparseRecords, and then through Layout, which decides on the line breaks.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Model;
using World.Filling;

namespace World.Output;

/// <summary>The files that the game reads, by their place under the assets.</summary>
public static class GameFiles
{
    public const string Configuration = "data/Parameters.json";

    private static readonly JsonSerializer Serializer =
        JsonSerializer.Create(new() { ContractResolver = new SparseRecords(), SerializationBinder = new JsonTypes() });

    public static SortedDictionary<string, string> Write(GameData data)
    {
        var files = new SortedDictionary<string, string>(StringComparer.Ordinal)
        {
            [Configuration] = Text(data.Configuration),
            ["data/DailyRewardsParameters.json"] = Text(data.DailyRewards),
            ["data/EventParameters.json"] = Text(data.Events),
            ["data/WorldColliders.json"] = Text(data.Borders),
            [$"data/{Parameters.SceneBootstrapAssetPrefix}{SandboxData.SandboxSceneName}.json"] = Text(data.Start),
            ["data/Landscape.json"] = Text(data.Landscape),
            [$"data/{Parameters.CargoTemplates}.json"] = Text(data.CargoTemplates),
            ["data/EURRates.json"] = Text(data.Rates),
            [$"data/{ObjectParams.AssetName}.json"] = Text(data.Objects),
            [$"data/{BuildableAssets.AssetName}.json"] = Text(data.Buildables),
        };
        // One file for each language, with its terms wrapped in the category that Terms.Full puts
        // before a name.
        foreach (var (language, texts) in data.Texts) files[$"texts/names.{language}.json"] = Text(new Dictionary<string, object> { [Terms.Category] = texts });
        return files;
    }

    public static string FindAssets()
    {
        // Climbs from the program's folder to the root and takes the first folder that holds
        // assets/world. The result is the assets folder itself, to match the keys of Write.
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at is not null; at = at.Parent)
            if (Directory.Exists(Path.Combine(at.FullName, "assets", "world"))) return Path.Combine(at.FullName, "assets");
        throw new DirectoryNotFoundException("there is no folder assets/world above the program");
    }

    /// <summary>Leaves a file alone that says the same already.</summary>
    public static bool TryUpdate(string path, string text)
    {
        // The comparison is exact, so a change in line breaks alone also counts. True means that
        // the file was written.
        if (File.Exists(path) && File.ReadAllText(path) == text) return false;

        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
        return true;
    }

    /// <summary>A record as its file has it.</summary>
    public static JToken Tree(object record) => JToken.FromObject(record, Serializer);

    private static string Text(object record) => Layout.Write(Tree(record));
}
