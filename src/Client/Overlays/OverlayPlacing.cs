using Engine.Cameras;
using Engine.Scenes;

namespace Client.Overlays;

internal static class OverlayPlacing
{
    /// <summary>At the parent's own point, neither turned nor scaled.</summary>
    public static void PlaceBelow(this SceneObject thing, SceneObject parent)
    {
        thing.SetParent(parent, keepWorld: false);
        (thing.LocalPosition, thing.LocalRotation, thing.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
    }

    /// <summary>Over a place of the world, on a canvas of either kind.</summary>
    public static void PlaceOver(this SceneObject thing, Vector3 place, Camera? camera, bool isWorld) =>
        thing.Position = isWorld ? place : UIOverlayManager.WorldToScreenPointProjected(camera, place);
}
