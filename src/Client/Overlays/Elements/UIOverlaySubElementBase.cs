using Engine.Cameras;
using Engine.Scenes;
using Simulation.Places;

namespace Client.Overlays.Elements;

/// <summary>One part of an overlay: an icon, a label, a key, or what holds some of them. Its overlay hands every pass on to it.</summary>
public abstract class UIOverlaySubElementBase : Component
{
    /// <summary>A zoom that differs by no more scales nothing.</summary>
    public const float Epsilon = 0.0001f;

    private float _currentRelativeZoom = float.MaxValue;

    /// <summary>The decision of its last check.</summary>
    [NotAuthored] public bool IsVisible { get; set; }

    /// <summary>The element asks the rest of its overlay to show as well.</summary>
    [NotAuthored] public bool ContextActive { get; set; }

    /// <summary>The element is shown or hidden anew when the camera comes near or goes far.</summary>
    public virtual bool AllowContinuousUpdate => false;

    protected static bool IsZoomedIn => UIOverlayManager.Current is { ZoomedIn: true };

    public abstract void SetOverlay(UIOverlayElementBase overlay);

    /// <summary>Decides by what is selected on the map, and changes nothing yet.</summary>
    public abstract void CheckElementVisibility(UIOverlayElementVisibilityData data);

    public virtual void UpdateVisibility(bool hasContext) => SetVisibility(IsVisible);
    public virtual void SetVisibility(bool state) => Object.SetActive(state);

    /// <summary>Reads the model again.</summary>
    public virtual void Refresh() { }

    public virtual void HandleElementZooming(float relativeZoom) { }
    public virtual void HandleElementPosition(Camera? cam, bool isWorld, Vector3 worldPosition) { }
    public virtual void OverlaySelected() { }
    public virtual void OverlayDeselected() { }

    /// <returns>False while the zoom is the one that it has followed already.</returns>
    public bool UpdateZoomingScale(float relativeZoom, ZoomingInfo info, out Vector3 scale) =>
        info.TryFollow(relativeZoom, ref _currentRelativeZoom, out scale);

    /// <summary>How something grows and shrinks with the camera's distance.</summary>
    [Authored]
    public sealed class ZoomingInfo
    {
        public float ScaleFactorClose = 1;
        public float ScaleFactorFar = 1;

        /// <summary>From the relative zoom to the blend between the two factors.</summary>
        public AnimationCurve ScaleCurve = AnimationCurve.Linear(0, 0, 1, 1);

        /// <summary>The zoom that all overlays share, unless this one is insisted on.</summary>
        public ZoomingInfo OrDefault(bool overrides) => overrides ? this : UIOverlayManager.Current?.DefaultZoomInfo ?? this;

        /// <param name="relativeZoom">0 is nearest, 1 farthest.</param>
        /// <param name="followed">The zoom of the last scale that was given out.</param>
        /// <param name="scale">One, if there is no new one.</param>
        public bool TryFollow(float relativeZoom, ref float followed, out Vector3 scale)
        {
            scale = Vector3.One;
            if (MathF.Abs(relativeZoom - followed) <= Epsilon) return false;

            scale *= float.Lerp(ScaleFactorClose, ScaleFactorFar, Maths.Clamp01(ScaleCurve.Evaluate(relativeZoom)));
            followed = relativeZoom;
            return true;
        }
    }
}
