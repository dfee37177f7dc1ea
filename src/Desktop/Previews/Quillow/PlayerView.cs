/*
 * Builds the game's camera rig and widens its zoom, far plane and shadows to fit the distance
 * asked for.
 */
using Client.Cameras;
using Engine.Drawing;

namespace Desktop.Previews.Quillow;

/// <summary>The game's own camera, which here gets farther away than for players.</summary>
internal static class PlayerView
{
    public static CameraScript Open(Engine.Values.Vector3 lookingAt, float distance)
    {
        var view = CameraRig.Build(lookingAt);
        // Zoom distances are negative, so the lesser is the farther one: the limit only ever moves
        // out. It has to happen before the zoom is worked out from it.
        view.MaxZoomInfo.Distance = MathF.Min(-distance, view.MaxZoomInfo.Distance);
        view.SetZoomRelative(Maths.InverseLerp(view.MinZoomInfo.Distance, view.MaxZoomInfo.Distance, -distance));
        foreach (var camera in view.Cameras) camera.Far = MathF.Max(camera.Far, 2 * distance);
        Sun.ShadowDistance = view.MainCamera.Far;
        view.SetRendering(true);
        return view;
    }
}
