/*
 * Sets up a ground slab on the terrain layer and a camera rig looking at Start, then runs one
 * frame before a test takes over. Touch and PutDown pass positions to Pointer and end with a
 * frame, so a test can compare Place before and after without stepping the host itself.
 */
using Client.Cameras;
using Engine.Cameras;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Plane = Engine.Values.Plane;

namespace Client.Tests.Cameras;

/// <summary>Empty ground under the game's own camera, which looks at a place near its middle.</summary>
internal sealed class TestView : IDisposable
{
    public static readonly Vector3 Start = new(500, 0, 500);

    public TestView(bool isReady = true)
    {
        var ground = new SceneObject("ground") { Layer = Layers.Terrain };
        ground.Add<BoxCollider>().Size = new(4000, 0.02f, 4000);
        Ground = ground.Add<TerrainRenderer>();
        View = CameraRig.Build(Start);
        if (isReady) View.Init();
        Host.Frame();
    }

    /// <summary>
    /// An initialiser runs before the constructor's body, so the host exists before the first scene
    /// object is made.
    /// </summary>
    public TestHost Host { get; } = new();
    public TerrainRenderer Ground { get; }
    public CameraScript View { get; }

    public Vector3 Place => View.Object.Position;
    public static Vector2 Middle => Screen.Size / 2;

    /// <summary>
    /// Meets the pixel's ray with the plane at height 0, so the pixel has to look at the ground and
    /// not above the horizon.
    /// </summary>
    public Vector3 Under(Vector2 pixel)
    {
        var ray = View.MainCamera.ScreenToRay(pixel);
        new Plane(Vector3.Up, 0).Raycast(ray, out var distance);
        return ray.At(distance);
    }

    /// <summary>Where two fingers are now, then a frame.</summary>
    public void Touch(Vector2 first, Vector2 second)
    {
        Pointer.TouchMoved(0, first);
        Pointer.TouchMoved(1, second);
        Host.Frame();
    }

    public void PutDown(params Vector2[] fingers)
    {
        for (var i = 0; i < fingers.Length; i++) Pointer.TouchDown(i, fingers[i]);
        Host.Frame();
    }

    public SceneObject AddLorry(Vector3 place) => new("lorry") { Position = place };

    public void Dispose() => Host.Dispose();
}
