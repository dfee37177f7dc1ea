using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using World.Filling;

namespace World.Output;

/// <summary>The files that the game reads, by their place under the assets.</summary>
public static class GameFiles
{
    private static readonly JsonSerializer Serializer = JsonSerializer.Create(new() { ContractResolver = new SparseRecords(), SerializationBinder = new JsonTypes() });

    public static SortedDictionary<string, string> Write(GameData data)
    {
        var files = new SortedDictionary<string, string>(StringComparer.Ordinal)
        {
            ["data/Parameters.json"] = Text(data.Configuration),
            ["data/DailyRewardsParameters.json"] = Text(data.DailyRewards),
            ["data/EventParameters.json"] = Text(data.Events),
        };
        foreach (var (language, texts) in data.Texts) files[$"texts/names.{language}.json"] = Text(new Dictionary<string, object> { [Terms.Category] = texts });
        return files;
    }

    private static string Text(object record) => Layout.Write(JToken.FromObject(record, Serializer));
}
