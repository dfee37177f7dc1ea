/*
 * Builds the sequences that open and close a panel, each from a movement of its rect and a fade of
 * its group, with values from GlobalTweenSettings. The scale and slide methods make the movement,
 * DoPanelShow or DoPanelHide adds the fade, and PanelSequence joins the two. Building a sequence
 * already moves the panel to its start values, so it should be built only when the movement is
 * wanted. The hiding methods take onComplete before onStart, the showing ones the other way round;
 * both have the same type, so the compiler won't notice a swap.
 */
using Engine.Interface;
using Engine.Tweening;
using static Client.Interface.Dialogs.GlobalTweenSettings;

namespace Client.Interface.Dialogs;

/// <summary>The movements of panels. They take their start values at once, and run whatever the time scale.</summary>
public static class VeloraDefaultTweens
{
    public static Sequence ScaleShow(Action? onStart, Action? onComplete, UiRect? rect, UiGroup? group) =>
        DoPanelShow(rect?.DOPanelScale(Instance.PanelScaleShow), group, onStart, onComplete);

    public static Sequence ScaleHide(Action? onComplete, Action? onStart, UiRect? rect, UiGroup? group) =>
        DoPanelHide(rect?.DOPanelScale(Instance.PanelScaleHide), group, onComplete, onStart);

    public static Sequence SlideShow(UIGenericPanelTween panel, Action? onStart, Action? onComplete, UiRect? rect, UiGroup? group) =>
        DoPanelShow(rect?.DOPanelSlide(Instance.PanelSlideShow, panel.Direction), group, onStart, onComplete);

    public static Sequence SlideHide(UIGenericPanelTween panel, Action? onComplete, Action? onStart, UiRect? rect, UiGroup? group) =>
        DoPanelHide(rect?.DOPanelSlide(Instance.PanelSlideHide, panel.Direction), group, onComplete, onStart);

    /// <summary>Any movement, while the panel fades in.</summary>
    public static Sequence DoPanelShow(Tween? move, UiGroup? group, Action? onStart, Action? onComplete) =>
        PanelSequence(onStart, onComplete, move, group?.DOPanelFade(Instance.PanelFadeShow));

    /// <summary>Any movement, while the panel fades out.</summary>
    public static Sequence DoPanelHide(Tween? move, UiGroup? group, Action? onComplete, Action? onStart) =>
        PanelSequence(onStart, onComplete, move, group?.DOPanelFade(Instance.PanelFadeHide));

    public static Tween DOPanelScale(this UiRect rect, PanelScale scale)
    {
        rect.Scale = scale.StartValue;
        return rect.Object.ScaleTo(scale.EndValue, scale.Duration).SetEase(scale.Ease).SetUnscaled();
    }

    public static Tween DOPanelFade(this UiGroup group, PanelFade fade)
    {
        group.Alpha = fade.StartValue;
        return group.FadeTo(fade.EndValue, fade.Duration).SetEase(fade.Ease).SetUnscaled();
    }

    public static Tween DOPanelSlide(this UiRect rect, PanelSlide slide, SlideDirection direction)
    {
        rect.AnchoredPosition = slide.GetStartValue(rect, direction);
        // The rect already stands at its start position when the end value is asked for, so
        // GetEndValue sees the moved rect.
        return rect.AnchorTo(slide.GetEndValue(rect, direction), slide.Duration).SetEase(slide.Ease).SetUnscaled();
    }

    /// <summary>
    /// Joined tweens run side by side: a move of 0.3 seconds and a fade of 0.2 make a sequence of
    /// 0.3. Without rect or group that part is left out; without both, only the callbacks remain.
    /// </summary>
    private static Sequence PanelSequence(Action? onStart, Action? onComplete, Tween? move, Tween? fade)
    {
        var sequence = Tweens.Sequence().SetUnscaled();
        if (onStart is not null) sequence.OnStart(onStart);
        if (onComplete is not null) sequence.OnComplete(onComplete);
        if (move is not null) sequence.Join(move);
        if (fade is not null) sequence.Join(fade);
        return sequence;
    }
}
