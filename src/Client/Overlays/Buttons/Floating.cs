using Client.Overlays.Elements;
using Engine.Scenes;
using Simulation.Players;

namespace Client.Overlays.Buttons;

/// <summary>Lets a shared key stand on a part of an overlay and grow with the camera's distance.</summary>
[StepOrder(21)]
public sealed class Floating : Component
{
    public FloatingOverlayFlags OverlayFlag;
    public bool DoScaling = true;
    public bool OverrideZoomSettings;
    public UIOverlaySubElementBase.ZoomingInfo ZoomInfo = new();

    private float _currentRelativeZoom = float.MaxValue;

    /// <summary>Without one the key stays where it is.</summary>
    [NotAuthored] public SceneObject? Target { get; set; }

    /// <summary>The guided start keeps its kind away.</summary>
    public bool IsIgnored => (OverlayFlag & ~(UIFloatingMenu.Current?.IgnoreMenuFlags ?? FloatingOverlayFlags.None)) == 0;

    /// <summary>A beginner is offered nothing.</summary>
    public bool MayShow => !IsIgnored && PlayerData.Client is { LevelInfo.Level: > 1 };

    public void Hide()
    {
        Target = null;
        Object.SetActive(false);
    }

    public void UpdatePosition()
    {
        if (Target is { IsDestroyed: true }) Hide();
        else if (Target is not null) Object.Position = Target.Position;
    }

    public void HandleScaling(float relativeZoom)
    {
        if (DoScaling && ZoomInfo.OrDefault(OverrideZoomSettings).TryFollow(relativeZoom, ref _currentRelativeZoom, out var scale))
            Object.LocalScale = scale;
    }

    protected override void OnAfterWorld() => UpdatePosition();
}
