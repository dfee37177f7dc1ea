using Engine.Cameras;
using Engine.Drawing;
using Engine.Pictures;
using Engine.Scenes;

namespace Client.Diagnostics;

/// <summary>While it is on, its camera draws everything as a faint veil over black: the brighter a pixel, the more often it is painted.</summary>
public sealed class OverdrawDrawer : Component
{
    public Material OverdrawShader = new("overdraw") { Surface = Surface.Ink, Color = new(1, 0.6f, 0.3f, 0.25f) };

    private (ClearMode Clear, Color Background) _before;

    protected override void OnEnabled()
    {
        if (Get<Camera>() is not { } camera) return;

        _before = (camera.Clear, camera.Background);
        (camera.Clear, camera.Background, camera.Replacement) = (ClearMode.Everything, Color.Black, OverdrawShader);
    }

    protected override void OnDisabled()
    {
        if (Get<Camera>() is { } camera) (camera.Clear, camera.Background, camera.Replacement) = (_before.Clear, _before.Background, null);
    }
}
