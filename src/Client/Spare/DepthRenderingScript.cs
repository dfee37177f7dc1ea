using Engine.Cameras;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>Lets others read how far away each pixel of the camera's picture is.</summary>
public sealed class DepthRenderingScript : Component
{
    public bool EnableDepthRendering { get; set; } = true;

    protected override void OnStart() => Apply();
    protected override void OnEnabled() => Apply();

    private void Apply() => Get<Camera>()?.DepthTexture = EnableDepthRendering;
}
