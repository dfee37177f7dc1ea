using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;

namespace Client.Interface.Dialogs;

/// <summary>Lets the dialog on its object grow or slide in and out.</summary>
public sealed class UIGenericPanelTween : Component
{
    public bool UseDefaultSettings = true;

    /// <summary>One that slides rests at the anchored position (0, 0).</summary>
    [Optional] public UiRect? RectTweenTarget;
    [Optional] public UiGroup? FadeTweenTarget;

    /// <summary>Its keys don't work while the dialog moves.</summary>
    [Optional] public UiGroup? InteractableCanvasGroup;
    public GlobalTweenSettings.SlideDirection Direction;
    public bool UseSlideTween;

    private Sequence? _sequence;

    /// <summary>From the start of a movement until <see cref="Complete"/>.</summary>
    public bool IsTweening => _sequence is not null;

    public float Duration => _sequence?.FullDuration ?? 0;

    public Sequence DoShow(Action? onStart, Action? onComplete) => Run(isShow: true, onStart, onComplete);
    public Sequence DoHide(Action? onComplete, Action? onStart) => Run(isShow: false, onStart, onComplete);

    /// <summary>Jumps to the end of the movement, with all that follows on it.</summary>
    public void EndTween() => _sequence?.Complete();

    public void Complete() => _sequence = null;

    /// <summary>As after opening: closing has left it small or aside, and unseen.</summary>
    public void PutAtRest() => Build(isShow: true, null, null).Complete();

    private Sequence Run(bool isShow, Action? onStart, Action? onComplete)
    {
        var hasStarted = false;
        _sequence = Build(isShow, Start, End);
        // A reload kills all that moves. A dialog that outlives it must not stay half open, and deaf for ever.
        return _sequence.OnKill(() =>
        {
            if (!IsDestroyed) Build(isShow, hasStarted ? null : Start, End).Complete();
        });

        void Start()
        {
            hasStarted = true;
            if (!IsDestroyed) onStart?.Invoke();
        }

        void End()
        {
            if (!IsDestroyed) onComplete?.Invoke();
        }
    }

    private Sequence Build(bool isShow, Action? onStart, Action? onComplete) => (UseSlideTween, isShow) switch
    {
        (true, true) => VeloraDefaultTweens.SlideShow(this, onStart, onComplete, RectTweenTarget, FadeTweenTarget),
        (true, false) => VeloraDefaultTweens.SlideHide(this, onComplete, onStart, RectTweenTarget, FadeTweenTarget),
        (false, true) => VeloraDefaultTweens.ScaleShow(onStart, onComplete, RectTweenTarget, FadeTweenTarget),
        (false, false) => VeloraDefaultTweens.ScaleHide(onComplete, onStart, RectTweenTarget, FadeTweenTarget),
    };
}
