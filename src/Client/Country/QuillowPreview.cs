/*
 * Opens the built country from fixed viewpoints. Each entry passes a target and a distance to the
 * private Open, which builds the scene, sets a camera, fills in sample area marks and hands the
 * camera to the canvases.
 */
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

    [Preview("q1")] public static void Open1() => Open(new(750, 0, 455), 300);
    [Preview("q2")] public static void Open2() => Open(new(250, 0, 250), 250);
    [Preview("q3")] public static void Open3() => Open(new(469, 0, 755), 160);

    private static void Open(Vector3 target, float distance)
    {
        foreach (var build in CountryScene.Parts) build();
        var eye = new SceneObject("Main Camera");
        var camera = eye.Add<Camera>();
        (camera.FieldOfView, camera.Near, camera.Far) = (21, 1, 9000);
        const float turn = 0.3f, tilt = 0.82f;
        // Both angles are in radians, about 17 and 47 degrees. The offset has length 1 before it
        // is multiplied, so the eye is exactly the given distance from the target: at 400 it
        // stands about 292 above it.
        eye.Position = target + new Vector3(MathF.Cos(tilt) * MathF.Sin(turn), MathF.Sin(tilt), -MathF.Cos(tilt) * MathF.Cos(turn)) * distance;
        eye.LookAt(target);
        var markers = LevelMarkersContainer.Instance;
        // Needs at least twelve marks. They get levels 0 to 44 in steps of 4, and areas 0 and 2
        // appear open.
        for (var i = 0; i < 12; i++)
        {
            markers.LevelMarkers[i].TextObject.Text = $"{4 * i}";
            markers.LevelMarkers[i].Toggle(i is not (0 or 2));
        }
        foreach (var canvas in Stage.FindAll<Engine.Interface.UiCanvas>()) canvas.Camera = camera;
    }
}
