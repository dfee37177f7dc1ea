using Client.Flows;
using Client.Interface.Navigation;
using Client.Sounds;
using Client.Widgets;
using Engine.Running;
using Engine.Scenes;
using Simulation.Sounds;

namespace Client.Interface.Dialogs;

/// <summary>
/// A screen that opens and closes, with its movement, its sound and its place on the way back. What can't be done now is dropped:
/// opening while another dialog is opening, and opening or closing while this one moves.
/// </summary>
public class UIDialog : Component, IBackButtonHandler
{
    private static UIDialog? _showing;

    /// <summary>All that is seen of it. The dialog's own object stays active.</summary>
    public SceneObject ParentSceneObject = null!;

    public bool PlaySounds = true;
    public bool CustomSounds;
    public UIAudioTypes ShowClip = UIAudioTypes.Open;
    public UIAudioTypes HideClip = UIAudioTypes.Close;
    public bool InheritState;
    public GameState GameUIState;

    private UIGenericPanelTween? _tweener;

    static UIDialog() => Statics.AtReload(static () => _showing = null);

    /// <summary>Once, when the next opening is over. A dialog that doesn't move never raises it.</summary>
    public event Action<UIDialog>? OnShow;

    /// <summary>Once, when it has closed the next time.</summary>
    public event Action<UIDialog>? OnHide;

    /// <summary>Some dialog is opening.</summary>
    public static bool IsShowingDialog => _showing.IsAlive();

    /// <summary>Not yet right after a <see cref="Show"/> that moves, and still while it closes.</summary>
    public bool IsVisible => ParentSceneObject.ActiveSelf;

    public UIGenericPanelTween? Tweener => _tweener ??= Get<UIGenericPanelTween>();

    /// <summary>The frame of a dialog that was dressed in one.</summary>
    public Frame Frame => ParentSceneObject.Get<Frame>()!;

    public virtual bool RegisterDialog => true;
    public virtual ref GameState GameState => ref GameUIState;
    public virtual bool AllowBackNavigation => true;
    public virtual bool InheritGameState => InheritState;

    /// <summary>Makes way for a message that must not be dropped.</summary>
    public static void FinishAnyShow()
    {
        if (_showing.IsAlive()) _showing.FinishShow();
    }

    public void SetOnShow(Action<UIDialog>? action) => OnShow = action;
    public void SetOnHide(Action<UIDialog>? action) => OnHide = action;

    public virtual void NavigateBack(bool visualize = true) => Hide(visualize);

    /// <summary>Answers the red key and a click beside the frame: the same step as Escape takes.</summary>
    public virtual void Close()
    {
        if (AllowBackNavigation) NavigateBack();
    }

    public virtual void Show(bool visualize = true)
    {
        if (IsShowingDialog || Tweener is { IsTweening: true }) return;

        Key.PassOverDoubleClick();
        _showing = this;
        if (Tweener is { } tween) tween.DoShow(() => OnShowStart(visualize), () => Unlocking(OnShowEnd));
        else ShowAtOnce(visualize);
        OnShowExtra();
    }

    public virtual void InstantShow(bool visualize = true)
    {
        if (IsShowingDialog) return;

        _showing = this;
        Tweener?.EndTween();
        Tweener?.PutAtRest();
        ShowAtOnce(visualize);
    }

    public virtual void Hide(bool visualize = true)
    {
        if (!IsVisible || Tweener is { IsTweening: true }) return;

        Key.PassOverDoubleClick();
        // The movement begins later in the frame; a second click may come before it.
        SetInteractable(false);
        if (Tweener is { } tween) tween.DoHide(() => Unlocking(() => OnHideEnd(visualize)), OnHideStart);
        else HideAtOnce(visualize);
        OnHideExtra();
    }

    /// <summary>Also when it is hidden already.</summary>
    public virtual void InstantHide(bool visualize = true)
    {
        Tweener?.EndTween();
        HideAtOnce(visualize);
    }

    /// <summary>If it is opening, it is open now.</summary>
    public void FinishShow()
    {
        if (_showing == this) Tweener?.EndTween();
    }

    /// <summary>If it is closing, it is closed now.</summary>
    /// <returns>Whether it was.</returns>
    public bool TryEndHide()
    {
        if (_showing == this || Tweener is not { IsTweening: true } tween) return false;
        tween.EndTween();
        return true;
    }

    public void Register(bool visualize = true)
    {
        if (RegisterDialog) BackButtonManager.RegisterHandler(this, visualize);
    }

    public void Unregister(bool visualize = true)
    {
        if (RegisterDialog) BackButtonManager.UnregisterHandler(this, visualize);
    }

    public void OnShowExtra() => Play(CustomSounds ? ShowClip : UIAudioTypes.Open);
    public void OnHideExtra() => Play(CustomSounds ? HideClip : UIAudioTypes.Close);

    public void DestroyDialog()
    {
        if (IsVisible) Unregister();
        Object.Destroy();
    }

    protected virtual void OnShowStart(bool visualize)
    {
        SetInteractable(false);
        ParentSceneObject.SetActive(true);
        // The dialog in front on its canvas is the one that Escape closes.
        Object.ToFront();
        Register(visualize);
    }

    protected virtual void OnShowEnd()
    {
        _showing = null;
        if (Tweener is not { } tween) return;

        SetInteractable(true);
        tween.Complete();
        OnShow?.Invoke(this);
        OnShow = null;
    }

    protected virtual void OnHideStart() => SetInteractable(false);

    protected virtual void OnHideEnd(bool visualize)
    {
        Tweener?.Complete();
        ParentSceneObject.SetActive(false);
        Unregister(visualize);
        OnHide?.Invoke(this);
        OnHide = null;
    }

    private void ShowAtOnce(bool visualize) => Unlocking(() =>
    {
        OnShowStart(visualize);
        OnShowEnd();
    });

    private void HideAtOnce(bool visualize)
    {
        OnHideStart();
        OnHideEnd(visualize);
    }

    /// <summary>A fault in one dialog must not keep it, and all others, from ever opening or closing again.</summary>
    private void Unlocking(Action step)
    {
        try { step(); }
        catch
        {
            if (_showing == this) _showing = null;
            Tweener?.Complete();
            Tweener?.PutAtRest();
            SetInteractable(true);
            throw;
        }
    }

    private void SetInteractable(bool isInteractable) => Tweener?.InteractableCanvasGroup?.Interactable = isInteractable;

    private void Play(UIAudioTypes sound)
    {
        if (PlaySounds) AudioManager.Current?.PlayOneShot(sound);
    }
}
