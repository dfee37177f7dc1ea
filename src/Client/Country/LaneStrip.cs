using Client.Widgets;
using Engine.Drawing;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Roads;

namespace Client.Country;

/// <summary>A strip of arrows that lies on both lanes of a road.</summary>
internal static class LaneStrip
{
    private const float Above = 0.1f; // metres over the road

    /// <summary>From one arrow to the next, in widths of a lane. Closer together they look like the sleepers of a railway.</summary>
    private const float Spacing = 3;

    /// <summary>Over a part of a road, its arrows leading from the first place to the second. None without the template.</summary>
    public static SceneObject? Lay(Template? template, RoadData road, Vector3 at, float from, float to, bool withMiddle)
    {
        if (template?.Load() is not { } model) return null;
        var strip = model.Copy(at, Quaternion.Identity);
        var level = road.LevelInfo;
        var mesh = RoadHelpers.GenerateMeshForLane(
            road.Spline, road.Resolution, from, to, -1, 0, road.GetRoadLengthBetweenPoints(from, to), level.lanes, level.laneWidth, true, withMiddle, null, Above);
        var places = mesh.TextureCoordinates.ToArray();
        foreach (ref var place in places.AsSpan()) place.Y /= Spacing;
        mesh.TextureCoordinates = places;
        strip.Get<MeshRenderer>()!.Mesh = mesh;
        GrayoutHelper.KeepInColor(strip);
        return strip;
    }

    [Template("view/UIDirectedRoadHighlight")]
    private static SceneObject BuildHighlight() => Build("highlight", new Color(1, 1, 1, 0.95f), 0.75f);

    [Template("view/UIDirectedRoadSpeedBooster")]
    private static SceneObject BuildBooster() => Build("speed booster", new Color(0.45f, 0.95f, 1, 0.8f), 2.2f);

    private static SceneObject Build(string name, Color color, float speed)
    {
        var material = new Material(name) { Surface = Surface.Ink, Texture = new("ground/arrows"), Color = color, Order = 1 };
        material.Values.Set("_Scroll", speed / Spacing);
        var strip = new SceneObject(name);
        var renderer = strip.Add<MeshRenderer>();
        (renderer.Material, renderer.CastsShadow) = (material, false);
        return strip;
    }
}
