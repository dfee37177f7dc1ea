using Client.Diagnostics;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Scenes;
using Engine.Sound;

namespace Client.Cameras;

/// <summary>Builds what carries the player's view.</summary>
public static class CameraRig
{
    /// <summary>Looks down steeply and a little from the right, through a narrow lens, so that everything stays legible. Only the distance changes.</summary>
    private static readonly Vector3 Slant = new(47, -17, 0);
    internal const float Lens = 21, Nearest = -80, Farthest = -700;
    private const float UnitsHigh = 1080;

    /// <summary>Metres: a little beyond the upper edge of the farthest view.</summary>
    internal const float Sight = 1200;

    /// <summary>Where a new company has its first town.</summary>
    private static readonly Vector3 Start = new(617, 0, 790);

    private static readonly Bounds Country = Bounds.FromCorners(new(80, 0, 130), new(880, 0, 930));

    /// <summary>The same at every distance.</summary>
    public static Quaternion Turn => Quaternion.Euler(Slant);

    /// <summary>Along the ground, towards the upper edge of the screen.</summary>
    public static Vector3 Away => Quaternion.Euler(0, Slant.Y, 0) * Vector3.Forward;

    /// <summary>How much of the world a canvas unit covers in the middle of the screen.</summary>
    public static float GetMetresPerUnit(float relativeZoom) =>
        -float.Lerp(Nearest, Farthest, relativeZoom) * MathF.Tan(Lens / 2 / Maths.Degrees) * 2 / UnitsHigh;

    public static void Build() => Build(Start);

    public static CameraScript Build(Vector3 lookingAt)
    {
        var root = new SceneObject("Camera") { Position = lookingAt };
        var turning = new SceneObject("rotation", root);
        var distance = new SceneObject("position", turning);
        var view = new CameraScript
        {
            NormalMask = ~(1 << Layers.Ui),
            BuildModeMask = ~(1 << Layers.Ui),
            RotationParent = turning,
            PositionParent = distance,
            MinZoomInfo = new() { Fov = Lens, Distance = Nearest, Rotation = Slant },
            MaxZoomInfo = new() { Fov = Lens, Distance = Farthest, Rotation = Slant },
            Bounds = Country,
            BoundsSettings = BoundsModifier.FirstThenAll,
            // the country must not slip away from under a fast mouse
            CameraDragSpeed = 1000,
            ViewportMin = FreeView.ForPlace.Min,
            ViewportMax = FreeView.ForPlace.Max,
        };
        var main = BuildCamera(distance, "Main Camera", view.NormalMask);
        main.Object.Add<WorldHitReceiver>();
        main.Object.Add(new OverdrawDrawer { Enabled = false });
        var icons = BuildCamera(distance, "Overlay Camera", 1 << Layers.Ui);
        (icons.Order, icons.Clear) = (1, ClearMode.Nothing);
        view.Cameras = [main, icons];
        root.Add(view);
        root.Add<PlayerView>();
        Sun.ShadowDistance = Sight;
        // the player is where he looks, not where the lens hangs
        Ears.At = turning;
        return view;
    }

    private static Camera BuildCamera(SceneObject parent, string name, int mask)
    {
        var camera = new SceneObject(name, parent).Add<Camera>();
        (camera.FieldOfView, camera.Near, camera.Far, camera.CullingMask) = (Lens, 10, Sight, mask);
        return camera;
    }
}
