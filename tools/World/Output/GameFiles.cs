using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace World.Output;

/// <summary>The files that the game reads, by their place under the assets.</summary>
public static class GameFiles
{
    private static readonly JsonSerializer Serializer = JsonSerializer.Create(new() { ContractResolver = new SparseRecords(), SerializationBinder = new JsonTypes() });

    public static SortedDictionary<string, string> Write(GameData data) => new(StringComparer.Ordinal)
    {
        ["data/Parameters.json"] = Text(data.Configuration),
        ["data/DailyRewardsParameters.json"] = Text(data.DailyRewards),
        ["data/EventParameters.json"] = Text(data.Events),
    };

    private static string Text(object record) => Layout.Write(JToken.FromObject(record, Serializer));
}
