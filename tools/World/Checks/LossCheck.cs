using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using World.Output;
using World.Tables;

namespace World.Checks;

/// <summary>Companies that are there already know what they have by its name and its level, and lose what is no longer in the tables.</summary>
public static class LossCheck
{
    private static readonly (string Records, string File)[] Things =
    [
        ("TransportableInfos", "goods.csv"), ("FacilityInfos", "facilities.csv"), ("VehicleInfos", "vehicles.csv"), ("ShipInfos", "ships.csv"),
        ("PlaceableBuildingInfos", "decorations.csv"),
    ];

    /// <param name="written">The configuration that was written last.</param>
    public static void Run(string written, GameData data, Problems problems)
    {
        JObject before;
        try { before = JObject.Parse(written); }
        catch (JsonReaderException)
        {
            problems.Add(GameFiles.Configuration, "is not JSON, as after a merge; take it from one side, or write it anew with \"drop\"");
            return;
        }

        var now = GameFiles.Tree(data.Configuration);
        foreach (var (records, file) in Things)
            foreach (var thing in before[records]!.Children<JProperty>())
                problems.Want(now[records]?[thing.Name] is not null, file, $"\"{thing.Name}\" is gone, but companies have it");

        foreach (var levels in before.Descendants().OfType<JArray>().Where(list => list.Path.EndsWith("LevelInfos") || list.Path.EndsWith("InventoryDefinitions")))
            // All lorries lose theirs by one row, which is told but once.
            if (now.SelectToken(levels.Path) is JArray left && left.Count < levels.Count)
                problems.Add(levels.Path.Split('.', '[')[0], $"only {left.Count} of {levels.Count} levels are left, but companies have them all");
    }
}
