using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Time;

namespace Client.Interface.Controls;

/// <summary>A button that follows the pointer by itself, for kinds that do more in each state than a plain key does.</summary>
public class CustomButton : LazyLoadUI, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IInteractableToggle
{
    public bool isInteractable = true;

    /// <summary>The button of the widget that is its look. It shows the states, and lets the keyboard click.</summary>
    [Optional] public Button? Look;

    protected bool hasEntered, isPressed;
    private long _releaseFrame = -1;

    public Signal OnClick { get; } = new();

    /// <summary>Makes a widget the look of a new button of any kind: <c>CustomButton.Wear(key.Button, new ShopKey())</c>.</summary>
    public static T Wear<T>(Button look, T button) where T : CustomButton
    {
        (button.Look, button.canvasGroup) = (look, look.Object.GetOrAdd<UiGroup>());
        look.Clicked.Bind(button.ClickWithoutPointer);
        return look.Object.Add(button);
    }

    public virtual void OnPointerEnter(PointerEvent e)
    {
        if (isInteractable) SetHasEntered(true);
    }

    public virtual void OnPointerExit(PointerEvent e)
    {
        if (!isInteractable) return;
        SetHasEntered(false);
        if (isPressed) OnRelease();
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (!Obeys(e)) return;
        // a mouse may have rested here since before it worked
        if (!hasEntered) SetHasEntered(true);
        OnPress();
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        _releaseFrame = Clock.FrameCount;
        if (Obeys(e)) OnRelease();
    }

    public virtual void Init() => FadeIn();

    public virtual void SetInteractable(bool interactable)
    {
        isInteractable = interactable;
        Look?.Interactable = interactable;
    }

    public virtual void SetHasEntered(bool entered) => hasEntered = entered;
    public virtual void OnPress() => isPressed = true;

    public virtual void OnRelease()
    {
        isPressed = false;
        if (hasEntered && CurrentClick.Counts) OnClick.Raise();
    }

    protected override void OnStart() => Init();

    private bool Obeys(PointerEvent e) => isInteractable && e.Button == PointerButton.Primary && Look is null or { IsInteractable: true };

    private void ClickWithoutPointer()
    {
        if (!isInteractable || _releaseFrame == Clock.FrameCount) return;
        var wasOver = hasEntered;
        SetHasEntered(true);
        OnPress();
        OnRelease();
        SetHasEntered(wasOver);
    }
}
