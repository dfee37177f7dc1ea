/*
 * Plays a short warning on a counter by moving its rectangle sideways and fading a background in
 * and out. ActivateWarning starts or restarts it, and OnFrame advances the timer and draws until
 * the time is up.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;

namespace Client.Hud;

/// <summary>Lets a counter flash red and shake when it lacks.</summary>
public sealed class UIResourceLimitWarning : Component
{
    private const float ShakeWidth = 25;

    public Image WarningBackground = null!;
    public AnimationCurve WarningAlphaValue = new(new(0, 0), new(0.15f, 0.9f), new(0.7f, 0.7f), new(1, 0));
    public AnimationCurve ShakeTweening = new(new(0, 0), new(0.12f, 0.5f), new(0.34f, -0.4f), new(0.56f, 0.3f), new(0.78f, -0.15f), new(1, 0));
    public float warningTime = 0.5f;

    private Vector2 _originalPosition;
    private bool _playingWarning;
    private float _warningTimer;

    private UiRect Rect => field ??= Get<UiRect>()!;

    public void ActivateWarning()
    {
        // A restart in mid-shake keeps the stored position, as the current one is displaced and
        // would become the new resting place.
        if (!_playingWarning) _originalPosition = Rect.AnchoredPosition;
        (_playingWarning, _warningTimer) = (true, 0);
        WarningBackground.SetActive(true);
        Draw(0);
    }

    protected override void OnFrame()
    {
        if (!_playingWarning) return;

        _warningTimer += Clock.Delta;
        _playingWarning = _warningTimer <= warningTime;
        WarningBackground.SetActive(_playingWarning);
        // The share is capped at 1, where both default curves are 0, so the last draw restores the
        // position.
        Draw(MathF.Min(1, _warningTimer / warningTime));
    }

    private void Draw(float share)
    {
        Rect.AnchoredPosition = _originalPosition + Vector2.Right * (ShakeTweening.Evaluate(share) * ShakeWidth);
        WarningBackground.Alpha = WarningAlphaValue.Evaluate(share);
    }
}
