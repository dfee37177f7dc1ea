using Engine.Interface;
using Engine.Tweening;
using static Client.Interface.Dialogs.GlobalTweenSettings;

namespace Client.Interface.Dialogs;

/// <summary>The movements of panels. They take their start values at once, and run whatever the time scale.</summary>
public static class VeloraDefaultTweens
{
    public static Sequence ScaleShow(Action? onStart, Action? onComplete, UiRect? rect, UiGroup? group) =>
        PanelSequence(onStart, onComplete, rect?.DOPanelScale(Instance.PanelScaleShow), group?.DOPanelFade(Instance.PanelFadeShow));

    public static Sequence ScaleHide(Action? onComplete, Action? onStart, UiRect? rect, UiGroup? group) =>
        PanelSequence(onStart, onComplete, rect?.DOPanelScale(Instance.PanelScaleHide), group?.DOPanelFade(Instance.PanelFadeHide));

    public static Sequence SlideShow(UIGenericPanelTween panel, Action? onStart, Action? onComplete, UiRect? rect, UiGroup? group) =>
        PanelSequence(onStart, onComplete, rect?.DOPanelSlide(Instance.PanelSlideShow, panel.Direction), group?.DOPanelFade(Instance.PanelFadeShow));

    public static Sequence SlideHide(UIGenericPanelTween panel, Action? onComplete, Action? onStart, UiRect? rect, UiGroup? group) =>
        PanelSequence(onStart, onComplete, rect?.DOPanelSlide(Instance.PanelSlideHide, panel.Direction), group?.DOPanelFade(Instance.PanelFadeHide));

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
        return rect.AnchorTo(slide.GetEndValue(rect, direction), slide.Duration).SetEase(slide.Ease).SetUnscaled();
    }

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
