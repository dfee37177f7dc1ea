using Client.Tutorial;
using Engine.Tweening;

namespace Client.Overlays;

// Two scales that swell and shrink for ever. Icons copy them, and so pulse in step.
public sealed partial class UIOverlayManager
{
    public Vector3 IdleAnimScale = Vector3.One * 1.1f, HighlightAnimScale = Vector3.One * 1.1f;

    /// <summary>Growing takes twice as many seconds, and so does shrinking.</summary>
    public float IdleAnimDuration = 0.25f, HighlightAnimDuration = 0.12f;
    public Ease IdleAnimEase = Ease.InOutSine, HighlightAnimEase = Ease.InOutSine;
    public int IdlePulseCount = 1, HighlightPulseCount = 3;

    /// <summary>Seconds of rest before the pulses, and after them.</summary>
    public float IdleAnimInterval = 0.6f, HighlightAnimInterval = 0.4f;

    private Sequence? _idlePulse, _highlightPulse;
    private Vector3 _idleScale = Vector3.One, _highlightScale = Vector3.One;

    public Vector3 GetIdleScale() => _idleScale;
    public Vector3 GetHighlightScale() => _highlightScale;

    /// <summary>Starts both anew. In the guided start only what it points at may pulse, unless it asks.</summary>
    public void InitCityPulseTween(bool tutorialForce)
    {
        StopCityPulseTween();
        if (TutorialTrigger.IsActive && !tutorialForce && !TutorialTrigger.IsOverrideTutorialPulse) return;

        var idle = Tweens.To(this, static it => it._idleScale, static (it, scale) => it._idleScale = scale, IdleAnimScale, 2 * IdleAnimDuration);
        _idlePulse = Repeat(idle.SetEase(IdleAnimEase), IdlePulseCount, IdleAnimInterval);

        _highlightPulse?.Complete();
        _highlightScale = Vector3.One;
        var highlight = Tweens.To(
            this, static it => it._highlightScale, static (it, scale) => it._highlightScale = scale, HighlightAnimScale, 2 * HighlightAnimDuration);
        _highlightPulse = Repeat(highlight.SetEase(HighlightAnimEase), HighlightPulseCount, HighlightAnimInterval);
    }

    public void StopCityPulseTween()
    {
        _idlePulse?.Complete();
        _idleScale = Vector3.One;
    }

    private static Sequence Repeat(Tween growing, int pulses, float restSeconds) => Tweens.Sequence()
        .Append(growing.SetDelay(restSeconds).SetLoops(2 * pulses, Looping.ToAndFro))
        .AppendInterval(restSeconds)
        .SetLoops(-1)
        .SetUnscaled();
}
