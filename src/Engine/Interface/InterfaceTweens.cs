/*
 * Offers tweens for interface parts as extension methods. Each hands Tweens.To the target, a way
 * to read the present value, a way to write it, the goal and the duration, and returns the
 * resulting tween. The lambdas are static and get the target as an argument, so they capture
 * nothing.
 */
using Engine.Tweening;

namespace Engine.Interface;

/// <summary>Moves, fades and fills things on canvases.</summary>
public static class InterfaceTweens
{
    /// <summary>In canvas units, from the anchors.</summary>
    public static Tween AnchorTo(this UiRect target, Vector2 position, float seconds) =>
        Tweens.To(target, static rect => rect.AnchoredPosition, static (rect, value) => rect.AnchoredPosition = value, position, seconds);

    /// <summary>
    /// Each step reads the position again and replaces only X, so a tween of Y can run on the same
    /// rectangle.
    /// </summary>
    public static Tween AnchorXTo(this UiRect target, float x, float seconds) =>
        Tweens.To(target,
            static rect => rect.AnchoredPosition.X, static (rect, value) => rect.AnchoredPosition = rect.AnchoredPosition with { X = value }, x, seconds);

    public static Tween AnchorYTo(this UiRect target, float y, float seconds) =>
        Tweens.To(target,
            static rect => rect.AnchoredPosition.Y, static (rect, value) => rect.AnchoredPosition = rect.AnchoredPosition with { Y = value }, y, seconds);

    public static Tween FadeTo(this UiGroup target, float alpha, float seconds) =>
        Tweens.To(target, static group => group.Alpha, static (group, value) => group.Alpha = value, alpha, seconds);

    public static Tween FadeTo(this Graphic target, float alpha, float seconds) =>
        Tweens.To(target, static graphic => graphic.Alpha, static (graphic, value) => graphic.Alpha = value, alpha, seconds);

    /// <summary>
    /// Inside the setter, value is the step's number and hides the parameter, which is the goal.
    /// </summary>
    public static Tween ValueTo(this Slider target, float value, float seconds) =>
        Tweens.To(target, static slider => slider.Value, static (slider, value) => slider.Value = value, value, seconds);
}
