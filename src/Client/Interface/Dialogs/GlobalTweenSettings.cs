/*
 * Holds the easing, duration and end points with which panels scale, fade and slide in and out.
 * Showing runs from 0.92 of the size and no opacity to the full values, and hiding runs the same
 * way back. Slides store no end points, since these depend on the panel's size and are worked out
 * when asked for. One shared Instance carries the values.
 */
using Engine.Interface;
using Engine.Tweening;

namespace Client.Interface.Dialogs;

/// <summary>How all panels come and go: they grow a little beyond their size and settle, and leave more quickly than they came.</summary>
public sealed class GlobalTweenSettings
{
    /// <summary>
    /// Must stay above Instance: static initializers run in the order of the text, and building
    /// Instance reads this field. Placed below, it would still hold its default, and the scales
    /// would be built from that.
    /// </summary>
    private static readonly Vector3 Small = new(0.92f, 0.92f, 1);

    public enum SlideDirection { None, FromLeft, FromRight, FromTop, FromBottom }

    public static GlobalTweenSettings Instance { get; } = new();

    public PanelScale PanelScaleShow { get; } = new(Ease.OutBack, 0.18f, Small, Vector3.One);
    public PanelScale PanelScaleHide { get; } = new(Ease.InQuad, 0.12f, Vector3.One, Small);
    /// <summary>
    /// Half as long as PanelScaleShow, 0.09 against 0.18, so when both start together the panel is
    /// opaque while it still grows.
    /// </summary>
    public PanelFade PanelFadeShow { get; } = new(Ease.OutQuad, 0.09f, 0, 1);
    public PanelFade PanelFadeHide { get; } = new(Ease.InQuad, 0.12f, 1, 0);
    public PanelSlide PanelSlideShow { get; } = new(Ease.OutCubic, 0.22f, EndsInZero: true);
    public PanelSlide PanelSlideHide { get; } = new(Ease.InQuad, 0.14f, EndsInZero: false);

    /// <summary>Shows parts of a screen as a dialog appears.</summary>
    public static Sequence DefaultShow(UiRect? rect, UiGroup? group) => VeloraDefaultTweens.ScaleShow(null, null, rect, group);

    public abstract record TweenBase(Ease Ease, float Duration);

    public abstract record TweenSetting<T>(Ease Ease, float Duration, T StartValue, T EndValue) : TweenBase(Ease, Duration);

    public sealed record PanelScale(Ease Ease, float Duration, Vector3 StartValue, Vector3 EndValue)
        : TweenSetting<Vector3>(Ease, Duration, StartValue, EndValue);

    public sealed record PanelFade(Ease Ease, float Duration, float StartValue, float EndValue)
        : TweenSetting<float>(Ease, Duration, StartValue, EndValue);

    /// <summary>Slides a panel by its own width or height, to its place or away from it.</summary>
    public sealed record PanelSlide(Ease Ease, float Duration, bool EndsInZero) : TweenBase(Ease, Duration)
    {
        /// <summary>
        /// With a width of 400 and FromLeft, showing runs from (-400, 0) to zero, and hiding from
        /// zero to (-400, 0): a panel leaves by the side it came from.
        /// </summary>
        public Vector2 GetStartValue(UiRect rect, SlideDirection direction) => EndsInZero ? GetOffset(rect, direction) : Vector2.Zero;
        public Vector2 GetEndValue(UiRect rect, SlideDirection direction) => EndsInZero ? Vector2.Zero : GetOffset(rect, direction);

        /// <summary>
        /// Height counts upwards, so FromTop is positive. None gives zero at both ends, which
        /// leaves the panel in place.
        /// </summary>
        private static Vector2 GetOffset(UiRect rect, SlideDirection direction) => direction switch
        {
            SlideDirection.FromLeft => new(-rect.Width, 0),
            SlideDirection.FromRight => new(rect.Width, 0),
            SlideDirection.FromTop => new(0, rect.Height),
            SlideDirection.FromBottom => new(0, -rect.Height),
            _ => Vector2.Zero,
        };
    }
}
