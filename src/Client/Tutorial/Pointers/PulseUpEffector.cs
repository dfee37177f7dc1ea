/*
 * Makes a target pulse in an endless scaling loop and meanwhile claims clicks for the object that
 * the component sits on. SetActivePulseUp is the switch: the first activation with a living target
 * creates the tween, and later calls without a target resume it, pause it or end the component.
 * Duration, scale and easing are read when the tween is created, so the setters have to be called
 * before that.
 */
using Client.Tutorial.Targets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;

namespace Client.Tutorial.Pointers;

/// <summary>Lets something swell and shrink, and take clicks meanwhile.</summary>
public sealed class PulseUpEffector : Component
{
    public bool IsActiveOnEnable;
    public float Duration = 1, ScaleTo = 1.5f;
    public Ease EaseCurve = Ease.Linear;
    public bool UsePredefinedCurve = true;

    private Tween? _pulseUpTween;
    private CanvasRaycastable? _raycastHandler;

    /// <param name="isActive">Whether it pulses from now on.</param>
    /// <param name="target">The part that pulses; none for the pulse that there is.</param>
    /// <param name="destroyOnEnd">The effector goes when that pulse is switched off.</param>
    public void SetActivePulseUp(bool isActive, SceneObject? target, bool destroyOnEnd)
    {
        // The claim is taken once however often this is called, so a single Release gives it back.
        if (isActive) _raycastHandler ??= CanvasRaycastable.Add(Object);
        else Release();

        // A tween that exists is kept, so a later call with another target or other settings
        // doesn't change it.
        if (target.IsAlive()) _pulseUpTween ??= isActive ? CreatePulse(target) : null;
        else if (isActive) _pulseUpTween?.Play();
        else if (destroyOnEnd && _pulseUpTween is not null) OnDestroyComponent();
        else _pulseUpTween?.Pause();
    }

    public PulseUpEffector SetDuration(float seconds) => With(() => Duration = seconds);
    public PulseUpEffector SetScaleTo(float scale) => With(() => ScaleTo = scale);
    public PulseUpEffector SetEaseCurve(Ease ease) => With(() => EaseCurve = ease);
    public PulseUpEffector SetDestroyOnNextStage() => With(() => TutorialTrigger.AssignCallBackOnNextStage(DestroyOnNextStage));

    public void DestroyOnNextStage()
    {
        TutorialTrigger.OnNextStage -= DestroyOnNextStage;
        OnDestroyComponent();
    }

    public void OnDestroyComponent()
    {
        // Pausing comes before Destroy because the tween's OnPause callback is what sets the scale
        // back to one.
        _pulseUpTween?.Pause();
        Release();
        Destroy();
    }

    public void DestroyOnClick(Action? onDestroy)
    {
        if (Get<Button>() is not { } button)
        {
            Logger.LogError("PulseUpEffector - Button is empty!");
            return;
        }
        button.Clicked.Add(Clicked);

        void Clicked()
        {
            onDestroy?.Invoke();
            OnDestroyComponent();
            button.Clicked.Remove(Clicked);
        }
    }

    protected override void OnEnabled()
    {
        if (!IsActiveOnEnable) return;

        SetActivePulseUp(true, Object, destroyOnEnd: false);
        // After an earlier OnDisabled the tween still exists, only paused, and the call above
        // doesn't create or resume one then.
        _pulseUpTween?.Play();
    }

    protected override void OnDisabled()
    {
        if (IsActiveOnEnable) SetActivePulseUp(false, null, destroyOnEnd: false);
    }

    protected override void OnDestroyed()
    {
        _pulseUpTween?.Kill();
        Release();
    }

    private PulseUpEffector With(Action change)
    {
        change();
        return this;
    }

    private void Release()
    {
        _raycastHandler?.Remove();
        // OnDestroyComponent and OnDestroyed both come here. The empty field turns the second call
        // into nothing and lets a later activation claim clicks anew.
        _raycastHandler = null;
    }

    private Tween CreatePulse(SceneObject target)
    {
        var pulse = target.ScaleTo(ScaleTo, Duration).SetLoops(-1).SetUnscaled().OnPause(() => target.LocalScale = Vector3.One);
        if (!UsePredefinedCurve) return pulse.SetEase(EaseCurve);
        // Without a manager there is no curve to borrow, so a built-in ease stands in.
        return TutorialExecutionManager.Instance is { } manager ? pulse.SetEase(manager.SmallToBigCurve) : pulse.SetEase(Ease.InOutSine);
    }
}
