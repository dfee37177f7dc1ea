using Client.Country.Land;
using Engine.Application;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Scenes;

namespace Client.Country;

/// <summary>The whole country to fly over, by day and by night.</summary>
internal static class QuillowPreview
{
    [Preview("quillow")] public static void Open() => Open(new(520, 0, 760), 400);
    [Preview("quillow-near")] public static void OpenNear() => Open(new(640, 0, 800), 178);
    [Preview("quillow-far")] public static void OpenFar() => Open(new(480, 0, 520), 2600);

    private static void Open(Vector3 target, float distance)
    {
        var root = new SceneObject("Country");
        var form = new LandForm(Landscape.Load());
        foreach (var tile in LandBuilder.Build(form))
        {
            Lay(tile.Ground, Materials.Solid, root);
            Lay(tile.Rock, Materials.Solid, root);
            Lay(tile.Water, Materials.Water, root);
        }
        var sun = new SceneObject("Sun", root) { Forward = -Daylight.Day.Sun };
        sun.Add<Sun>();
        var eye = new SceneObject("Camera", root);
        var camera = eye.Add<Camera>();
        (camera.FieldOfView, camera.Near, camera.Far) = (21, 1, 9000);
        const float turn = 0.3f, tilt = 0.82f;
        eye.Position = target + new Vector3(MathF.Cos(tilt) * MathF.Sin(turn), MathF.Sin(tilt), -MathF.Cos(tilt) * MathF.Cos(turn)) * distance;
        eye.LookAt(target);
    }

    private static void Lay(Mesh? mesh, Engine.Pictures.Material material, SceneObject parent)
    {
        if (mesh is null) return;
        var renderer = new SceneObject(mesh.Name, parent).Add<MeshRenderer>();
        (renderer.Mesh, renderer.Material, renderer.CastsShadow) = (mesh, material, mesh.Name == "rock");
    }
}
