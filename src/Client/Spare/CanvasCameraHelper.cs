using Client.Cameras;
using Engine.Cameras;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>Gives a canvas without a camera that of the overlays, as soon as there is one.</summary>
public sealed class CanvasCameraHelper : Component
{
    private UiCanvas? CanvasComponent { get; set; }

    protected override void OnStart() => CanvasComponent = Get<UiCanvas>();

    protected override void OnFrame()
    {
        if (!CanvasComponent.IsAlive() || CanvasComponent.Camera.IsAlive() || CameraScript.Current is not { } rig) return;
        if (rig.Cameras.Exists(Sees)) CanvasComponent.Camera = rig.OverlayCamera;
    }

    private bool Sees(Camera camera) => Layers.Contains(camera.CullingMask, Object.Layer);
}
