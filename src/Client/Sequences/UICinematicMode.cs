/*
 * Builds two bars at the upper and lower edge and makes the sequences that bring them in or take
 * them away. Animate picks fade, slide or an instant switch from its parameters and returns the
 * sequence for the caller to play. Each way of showing first sets, through ToggleElements, the
 * respects that its tweens leave alone, and the tweens start from the state the bars are in.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;

namespace Client.Sequences;

/// <summary>The dark bars above and below a moment that the player only watches.</summary>
public sealed class UICinematicMode : Component
{
    /// <summary>
    /// Also the height of the bars, so a bar moved by this much lies just outside its edge.
    /// </summary>
    private const float SlideDistance = 130;

    public enum AnimationType { Fade, Slide, Instant }

    public AnimationType DefaultAnimationType = AnimationType.Fade;
    public float DefaultTime = 1;
    public Ease DefaultEase;
    public Image TopBlackBar = null!;
    public Image BottomBlackBar = null!;
    public AnimationParams Instant = new(AnimationType.Instant, 0, default);
    public AnimationParams ShortFade = new(AnimationType.Fade, 1, Ease.InQuad);
    public AnimationParams ShortSlide = new(AnimationType.Slide, 1, Ease.InQuad);

    /// <summary>
    /// Put together at each call, so a change to the three fields counts from the next animation
    /// on.
    /// </summary>
    public AnimationParams DefaultParams => new(DefaultAnimationType, DefaultTime, DefaultEase);

    public static UICinematicMode Create(Spot parent)
    {
        var all = Part.Box(parent, "bars").Filling();
        return all.Object.Add(new UICinematicMode { TopBlackBar = AddBar(Alignment.UpperCenter), BottomBlackBar = AddBar(Alignment.LowerCenter) });

        Image AddBar(Alignment side)
        {
            var bar = Part.Panel(all, "white").At(side, 0, 0, 0, SlideDistance).Tinted(Palette.EdgeOn(Tone.Navy).WithAlpha(0)).Hidden();
            (bar.Rect.AnchorMin, bar.Rect.AnchorMax) = (bar.Rect.AnchorMin with { X = 0 }, bar.Rect.AnchorMax with { X = 1 });
            return bar;
        }
    }

    public Sequence Animate(bool isShow) => Animate(DefaultParams, isShow);

    /// <summary>
    /// An instant hide only switches the bars off and leaves place and alpha as they were. A type
    /// without a case of its own is treated as instant.
    /// </summary>
    public Sequence Animate(AnimationParams animParams, bool isShow) => animParams.Type switch
    {
        AnimationType.Fade => Fade(animParams, isShow),
        AnimationType.Slide => Slide(animParams, isShow),
        _ => Tweens.Sequence().AppendCallback(() => ToggleElements(isShow, doActive: true, doPosition: isShow, doAlpha: isShow)),
    };

    // Keys that try the bars out.
    public void TEST_FADE_ON() => Animate(ShortFade, isShow: true);
    public void TEST_FADE_OFF() => Animate(ShortFade, isShow: false);
    public void TEST_SLIDE_ON() => Animate(ShortSlide, isShow: true);
    public void TEST_SLIDE_OFF() => Animate(ShortSlide, isShow: false);
    public void TEST_INSTANT_ON() => Animate(Instant, isShow: true);
    public void TEST_INSTANT_OFF() => Animate(Instant, isShow: false);

    public void ToggleTop(bool state) => TopBlackBar.SetActive(state);
    public void ToggleBottom(bool state) => BottomBlackBar.SetActive(state);

    /// <summary>Shown or hidden, in the respects that are asked for.</summary>
    public void ToggleElements(bool state, bool doActive, bool doPosition, bool doAlpha)
    {
        if (doActive)
        {
            ToggleTop(state);
            ToggleBottom(state);
        }

        if (doAlpha) TopBlackBar.Alpha = BottomBlackBar.Alpha = state ? 1 : 0;
        if (!doPosition) return;

        // Y is 0 at the edge and grows upwards, so hidden means 130 for the top bar and -130 for
        // the bottom one at the height they are built with.
        var (top, bottom) = (TopBlackBar.Rect, BottomBlackBar.Rect);
        top.AnchoredPosition = top.AnchoredPosition with { Y = state ? 0 : top.Height };
        bottom.AnchoredPosition = bottom.AnchoredPosition with { Y = state ? 0 : -bottom.Height };
    }

    private Sequence Fade(AnimationParams how, bool isShow)
    {
        var sequence = Tweens.Sequence();
        // Puts the bars in place but leaves alpha to the tweens, or they would appear at full
        // strength at once. A fade out ends with the bars still active, at alpha 0.
        if (isShow) sequence.AppendCallback(() => ToggleElements(true, doActive: true, doPosition: true, doAlpha: false));
        return sequence
            .Append(TopBlackBar.FadeTo(isShow ? 1 : 0, how.Time).SetEase(how.Ease))
            .Join(BottomBlackBar.FadeTo(isShow ? 1 : 0, how.Time).SetEase(how.Ease));
    }

    private Sequence Slide(AnimationParams how, bool isShow)
    {
        var sequence = Tweens.Sequence();
        // Here alpha is set and position is left alone, for the tweens move Y to 0 from where the
        // bars stand, which after a slide out is 130 and -130.
        if (isShow) sequence.AppendCallback(() => ToggleElements(true, doActive: true, doPosition: false, doAlpha: true));
        return sequence
            .Append(TopBlackBar.Rect.AnchorYTo(isShow ? 0 : SlideDistance, how.Time).SetEase(how.Ease))
            .Join(BottomBlackBar.Rect.AnchorYTo(isShow ? 0 : -SlideDistance, how.Time).SetEase(how.Ease));
    }

    public readonly record struct AnimationParams(AnimationType Type, float Time, Ease Ease);
}
