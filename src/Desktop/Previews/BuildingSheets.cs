using Art.Modelling;
using Art.Models.Buildings;
using Art.Models.Buildings.Towns;
using Engine.Application;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Scenes;

namespace Desktop.Previews;

/// <summary>Everything that stands, side by side as on the map: whoever makes a new one looks here whether it can be told from the others.</summary>
internal static class BuildingSheets
{
    private const float Cell = 19; // metres

    [Preview("facilities")] public static void ShowFacilities() => ShowPlaces(12, Cell, FacilityBook.Names.Select(name => $"{name}-4"));
    [Preview("facilities-night")]
    public static void ShowFacilitiesByNight() =>
        ShowPlaces(12, Cell, FacilityBook.Names.Select(name => $"{name}-4"), Daylight.Night);
    [Preview("facility-levels")]
    public static void ShowFacilityLevels() =>
        ShowPlaces(12, Cell, FacilityBook.Names.Where((_, i) => i % 6 == 0).SelectMany(name => Levels(name, 6)));

    [Preview("buildings")]
    public static void ShowBuildings() => ShowPlaces(10, Cell,
    [
        .. Levels("coldstorage", Stores.Levels), .. Levels("industrial", Stores.Levels), .. Levels("retail", Stores.Levels), .. Levels("alliance-office", Stores.Levels),
        .. Levels("bus-stop", Stops.Levels), .. Levels("gas-station", Stops.Levels), .. Levels("loading-station", 4), "under-construction", .. Ornaments.All.Keys,
    ]);

    /// <summary>The six kinds of town at their first, fifth and last level.</summary>
    [Preview("towns")] public static void ShowTowns() => ShowTowns(Daylight.Day);
    [Preview("towns-night")] public static void ShowTownsByNight() => ShowTowns(Daylight.Night);

    [Preview("seaport")]
    public static void ShowSeaport()
    {
        var root = Open(Daylight.Day, 48);
        Lay(root, new Shape().Raise(Polygon.Rect(-90, -2, 90, 90), -3, -0.05f, Paint.Beach, 0.5f, Paint.Lawn), Materials.Solid);
        Lay(root, new Shape().Raise(Polygon.Rect(-90, -90, 90, 0), -3, Seaport.Sea, 0x4FBCE8), Materials.Solid);
        Stand(root, "ruined-seaport", new(-32, 0, 0));
        var port = Stand(root, "seaport-6", new(16, 0, 0));
        string[] ships = ["leviathan-4", "maru-1", "narwhal-2", "orca-3", "pufferfish-1", "marlin-4"];
        for (int i = 0; i < ships.Length; i++) Stand(root, ships[i], port.Find($"Dock {i + 1}")!.Position);
    }

    private static void ShowPlaces(int columns, float cell, IEnumerable<string> names, Daylight? light = null)
    {
        var all = names.ToArray();
        int rows = (all.Length + columns - 1) / columns;
        var root = Open(light ?? Daylight.Day, MathF.Max(columns * cell * 0.53f, rows * cell * 0.74f));
        Lay(root, new Shape().Raise(Polygon.Rect(-300, -300, 300, 300), -1, 0, Paint.Lawn), Materials.Solid);
        for (int i = 0; i < all.Length; i++) Stand(root, all[i], new((i % columns - (columns - 1) / 2f) * cell, 0, ((rows - 1) / 2f - i / columns) * cell));
    }

    private static void ShowTowns(Daylight light)
    {
        var root = Open(light, 128);
        Lay(root, new Shape().Raise(Polygon.Rect(-300, -300, 300, 300), -1, 0, Paint.Lawn), Materials.Solid);
        int column = 0;
        foreach (var style in TownBook.Styles.Keys)
        {
            for (int row = 0; row < 3; row++) BuildTown(root, style, row, new(column * 41 - 102.5f, 0, 42 - row * 42));
            column++;
        }
    }

    /// <summary>Rings as the game lays them out.</summary>
    private static void BuildTown(SceneObject root, string style, int stage, Engine.Values.Vector3 at)
    {
        string[][] rings = stage switch
        {
            0 => [["cottage", "villa", "garden"], ["grove", "cottage", "villa", "garden"]],
            1 => [["hall", "house", "shop", "terrace", "square", "house"], ["cottage", "house", "villa", "house", "garden"]],
            _ => [["hall", "tower", "flats", "highrise", "square", "tower"], ["tower", "terrace", "flats", "terrace", "tower", "shop"]],
        };
        List<SceneObject> houses = [];
        Stand(root, $"{style}-centre", at);
        for (int ring = 0; ring < rings.Length; ring++)
        {
            float radius = 6 * ring + 10;
            int spots = (int)(radius * MathF.Tau / 10);
            for (int i = 0; i < spots; i++)
            {
                var away = Engine.Values.Quaternion.AngleAxis(360f * i / spots, Engine.Values.Vector3.Up) * Engine.Values.Vector3.Right * radius;
                var block = Stand(root, $"{style}-{rings[ring][i % rings[ring].Length]}", at + away - Engine.Values.Vector3.Up * 0.6f);
                block.LocalRotation = Engine.Values.Quaternion.Look(-away);
                houses.Add(block);
            }
        }
        new Client.Views.Towns.TownGreenery().Plant(
            new SceneObject("town", root) { LocalPosition = at }, style, seed: stage, level: 1 + stage * 4, radius: 21,
            new(at, houses, static (_, _) => true), animate: false);
    }

    private static IEnumerable<string> Levels(string name, int count) => Enumerable.Range(1, count).Select(level => $"{name}-{level}");

    /// <param name="reach">Metres from the middle to the edge of the picture.</param>
    private static SceneObject Open(Daylight light, float reach)
    {
        var root = new SceneObject("buildings");
        light.Show();
        new SceneObject("sun", root) { Forward = -light.Sun }.Add<Sun>();
        float distance = reach * 3.05f;
        var camera = new SceneObject("camera", root) { LocalPosition = new(0, distance * 0.74f, distance * -0.67f) }.Add<Camera>();
        (camera.FieldOfView, camera.Near, camera.Far) = (20.6f, 1, distance * 2);
        camera.Object.LookAt(default);
        return root;
    }

    private static SceneObject Stand(SceneObject root, string name, Engine.Values.Vector3 at)
    {
        var thing = Templates.Load("model/" + name)!.Copy(root);
        thing.LocalPosition = at;
        return thing;
    }

    private static void Lay(SceneObject root, Shape ground, Engine.Pictures.Material material)
    {
        var mesh = Site.Facing(ground.WithoutUnderside()).ToWorld().ToMesh("ground");
        var renderer = new SceneObject("ground", root).Add<MeshRenderer>();
        (renderer.Mesh, renderer.Material, renderer.CastsShadow) = (mesh, material, false);
    }
}
