/*
 * Holds the choices that PointAtTarget reads on each pass: how to track, how far to stand off and
 * when to hide.
 */
using Engine.Interface;
using Engine.Scenes;

namespace Client.Overlays.Indicators;

public partial class UIPointerElement
{
    public enum TrackMode { ScreenCenter, ScreenPosition, ForceDirection }
    public enum ForceDirection { ToLeft, ToRight, ToTop, ToBottom }
    public enum State { Active, Inactive }

    [Authored]
    public sealed class HighlightSettings
    {
        public TrackMode Mode;
        /// <summary>
        /// Read only in ForceDirection mode. ToRight turns the arrow right, so it stands left of
        /// the target.
        /// </summary>
        public ForceDirection ForcedDirection;

        /// <summary>Pixels between the arrow and the target.</summary>
        public float DistanceOffset = 60;

        /// <summary>Pointed at instead of the target.</summary>
        [Optional] public UiRect? OverrideTarget;

        public bool ClampToScreen = true;
        public bool HideWhenTargetVisible;
    }
}
