/*
 * Fills a country with roads, towns and works taken from the data of a world. Put goes through the
 * three lists. Roads get a mesh from their spline, while cities and facilities each get a root
 * object that carries place, heading and scale, so the builders below it work around their own
 * origin.
 */
using Art.Country;
using Client.Country;
using Desktop.Previews.Country;
using Engine.Drawing;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Model;
using Simulation.Places;
using Simulation.Roads;

namespace Desktop.Previews.Quillow;

/// <summary>Roads, towns and farms as far as the land's look needs them: their places are the real ones, their models only resemble what stands there.</summary>
internal static class StandIns
{
    private const float Scale = 1.3f; // of the models, which were drawn for narrower roads

    public static void Put(SandboxData world)
    {
        // Roads are paved whatever their area; cities and facilities appear only where an area is
        // set and unlocked.
        foreach (var road in world.Roads) Pave(road);
        foreach (var city in world.Cities)
            if (city.Area is { Unlocked: true }) Build(city);
        foreach (var facility in world.FacilityList)
            if (facility.Area is { Unlocked: true }) Build(facility);
    }

    private static void Pave(RoadData road)
    {
        var level = road.LevelInfo;
        var mesh = RoadHelpers.GenerateMeshForLane(road.Spline, road.Resolution, 0, 1, -1, 0, road.Spline.Length, level.lanes, level.laneWidth, true, false, null, 0.05f);
        var renderer = new SceneObject("road") { Position = road.Position }.Add<MeshRenderer>();
        (renderer.Mesh, renderer.Material) = (mesh, new Material("road") { Surface = Surface.Layer, Texture = new("ground/road/2") });
        // The mesh is relative to the road, so the position goes along to compare it with the
        // land. Null means that no bridge is added.
        if (Bridge.Build(CountryScene.Form, mesh.Vertices, road.Position) is { } bridge) new SceneObject("bridge", renderer.Object).Add<MeshRenderer>().Mesh = bridge;
    }

    private static void Build(CityData city)
    {
        var town = Root("town", city.Position, 12);
        // The root already holds the place and the heading, hence the zeros. The ID as seed gives
        // a city the same look each time, and different IDs different dice.
        new TownBuilder(new(town)).Build(0, 0, 0, 3, 3, city.ID);
    }

    private static void Build(FacilityData facility)
    {
        // The first match wins and case counts: "farm" is sought in small letters, "Fishery" with
        // a capital. What matches nothing becomes a factory.
        string model = facility.TypeName switch
        {
            var type when type.Contains("farm") || type.Contains("orchard") => "farm",
            var type when type.Contains("Fishery") || type.Contains("Salt") => "warehouse",
            _ => "factory",
        };
        // The root lies at -Ground * 1.3 and scales by 1.3, so a local height of Ground comes out
        // at exactly 0 in the world.
        new CountryBuilder(Root("facility", facility.Position, 80)).Stand(model, new(0, LandShape.Ground, 0), 0, 0.85f);
    }

    /// <summary>Stands so that the models' ground is the land's.</summary>
    private static SceneObject Root(string name, Engine.Values.Vector3 at, float heading) => new(name)
    {
        Position = at with { Y = -LandShape.Ground * Scale },
        Rotation = Engine.Values.Quaternion.AngleAxis(heading, Engine.Values.Vector3.Up),
        LocalScale = Engine.Values.Vector3.One * Scale,
    };
}
