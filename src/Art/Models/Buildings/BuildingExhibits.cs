using Art.Modelling;
using Art.Models.Buildings.Towns;
using Art.Pictures;
using Engine.Scenes;

namespace Art.Models.Buildings;

/// <summary>
/// Everything that stands, under the names by which the catalog asks for it: "bakery-3", "retail-1", "market-tower", "ferriswheel".
/// Templates look along z with their back to the road, and hold what moves as parts that move by themselves.
/// </summary>
public static class BuildingExhibits
{
    /// <summary>Roofs may reach beyond their plot when they are drawn; on the map nothing does.</summary>
    private const float PlotScale = 0.94f;

    private static readonly Pose FromTheRoad = new(-1.1f, 0.6f, 0.011f);

    public static IEnumerable<(string Name, Exhibit Exhibit)> All() =>
    [
        .. FacilityBook.Names.SelectMany(name => Levels(name, 6, level => FacilityBook.Build(name, level), scale: PlotScale)),
        .. Levels("coldstorage", Stores.Levels, Stores.ColdStorage, scale: PlotScale),
        .. Levels("industrial", Stores.Levels, Stores.Industrial, scale: PlotScale),
        .. Levels("retail", Stores.Levels, Stores.Retail, scale: PlotScale),
        .. Levels("alliance-office", Stores.Levels, Stores.AllianceOffice, scale: PlotScale),
        .. Levels("bus-stop", Stops.Levels, Stops.BusStop),
        .. Levels("gas-station", Stops.Levels, Stops.GasStation),
        .. Levels("loading-station", Stops.MostBays, Stops.LoadingStation),
        .. Levels("seaport", Seaport.Levels, Seaport.Port, AddBerths),
        ("ruined-seaport", Place(Seaport.Ruin)),
        ("under-construction", Place(Stops.Construction) with { Scale = PlotScale }),
        .. Ornaments.All.Keys.Select(name => (name, Place(() => Ornaments.Make(name)))),
        .. TownBook.Styles.Keys.SelectMany(Town),
        .. Roadside.All.Select(entry => (entry.Key, new Exhibit(entry.Value) { IsScenery = true, Pose = FromTheRoad })),
        .. TradeCities.All.Select(entry => (entry.Key, Place(() => TradeCities.Make(entry.Key)))),
    ];

    private static IEnumerable<(string Name, Exhibit Exhibit)> Levels(
        string name, int count, Func<int, Site> build, Action<SceneObject, int>? furnish = null, float scale = 1) =>
        Enumerable.Range(1, count).Select(level =>
            ($"{name}-{level}", Place(() => build(level), furnish is null ? null : root => furnish(root, level)) with { Scale = scale }));

    private static IEnumerable<(string Name, Exhibit Exhibit)> Town(string style) =>
    [
        .. TownBlock.Kinds.Keys.Select(kind =>
            ($"{style}-{kind}", new Exhibit(() => TownBook.Block(style, kind)) { IsScenery = true, Pose = FromTheRoad, Light = block => LampLight.Of(block, TownBlock.Floor + 0.04f) })),
        .. TownGreen.Kinds.Select(entry =>
            ($"{style}-{entry.Key}", new Exhibit(() => Site.Facing(entry.Value(TownBook.Styles[style]))) { IsScenery = true, Pose = FromTheRoad })),
        ($"{style}-centre", Place(() => TownCentre.Make(style))),
    ];

    private static Exhibit Place(Func<Site> build, Action<SceneObject>? furnish = null) => new(() => build().Finish())
    {
        Furnish = root =>
        {
            // only to hear what moves: nothing is large enough to be modelled
            Shape.Build(() => { build().Furnish(root); return new Shape(); }, float.MaxValue);
            furnish?.Invoke(root);
        },
        Portrait = () => build().Finish(isPortrait: true),
        Pose = FromTheRoad,
        PictureSize = 380,
    };

    /// <summary>
    /// Adds the places of ships and lorries. "Dock 1" is where the first ship lies. Below it are "Parking 1" and so on for lorries,
    /// and "Short", "Medium" and "Long" with the places that a ship passes on its way out.
    /// </summary>
    private static void AddBerths(SceneObject port, int berths)
    {
        for (int number = 1; number <= berths; number++)
        {
            var berth = new Berth(number);
            var dock = new SceneObject($"Dock {number}", port) { LocalPosition = berth.Place };
            int spot = 0;
            foreach (var place in berth.Parking) _ = new SceneObject($"Parking {++spot}", dock) { LocalPosition = place - berth.Place };
            foreach (var (name, length) in new[] { ("Short", 2), ("Medium", 3), ("Long", 5) })
            {
                var way = new SceneObject(name, dock);
                int step = 0;
                foreach (var place in berth.Way(length)) _ = new SceneObject($"{step++}", way) { LocalPosition = place };
            }
        }
    }
}
