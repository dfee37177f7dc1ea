using Engine.Cameras;
using Engine.Pointing;
using Engine.Scenes;
using Simulation.Places;

namespace Client.Overlays.Elements;

/// <summary>
/// Carries some parts of an overlay in one of the layers. There it no longer moves with its overlay, so it places and scales itself,
/// and passes drags on to the map. It shows while its overlay has context.
/// </summary>
public abstract class UIOverlayPositionParent<T> : UIOverlaySubElement<T>, IOverlayChild, IDragBegin, IDrag, IDragEnd where T : UIOverlayElementBase
{
    public OverlayChildType OverlayChildType;
    public bool OverrideSettings;
    public ZoomingInfo ZoomInfo = new();

    /// <summary>Metres from its overlay.</summary>
    public Vector3 Offset = new(-5, 0, -5);

    public bool DoScaling = true;
    public bool DoPosition = true;

    public OverlayChildType ChildType => OverlayChildType;
    public virtual Vector3 WorldPositionOffset => Offset;

    public void SetParent(SceneObject parent) => Object.PlaceBelow(parent);
    public ZoomingInfo GetZoomingInfo() => ZoomInfo.OrDefault(OverrideSettings);

    public override void SetOverlay(T overlay) { }
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) { }
    public override void UpdateVisibility(bool hasContext) => SetVisibility(hasContext || IsVisible);

    public override void HandleElementZooming(float relativeZoom)
    {
        if (DoScaling && UpdateZoomingScale(relativeZoom, GetZoomingInfo(), out var scale)) Object.LocalScale = scale;
    }

    public override void HandleElementPosition(Camera? cam, bool isWorld, Vector3 worldPosition)
    {
        if (DoPosition) Object.PlaceOver(worldPosition + WorldPositionOffset, cam, isWorld);
    }

    public void OnDragBegin(PointerEvent e) => Overlay.OnDragBegin(e);
    public void OnDrag(PointerEvent e) => Overlay.OnDrag(e);
    public void OnDragEnd(PointerEvent e) => Overlay.OnDragEnd(e);
}
