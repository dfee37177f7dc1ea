using Engine.Pointing;
using Engine.Scenes;

namespace Engine.Interface;

/// <summary>The common part of buttons, sliders and fields: whether they work, and how they look just now.</summary>
public abstract class Control : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, ISelectionListener
{
    private bool _isOver, _isPressed;

    /// <summary>Tab leads past it: its screen hears the keys by itself.</summary>
    public bool IsForPointer;

    /// <summary>Off, it stays to be seen but doesn't work.</summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            // keys look at this alone: while a window opens, a group holds all controls off, and the state stays the same
            RefreshState(mustTell: true);
        }
    } = true;

    /// <summary>Whether it works: by itself, and as far as the groups above allow.</summary>
    public bool IsInteractable => Interactable && IsActiveAndEnabled && UiGroup.AllowsControls(Object);

    public ControlState State { get; private set; }

    /// <summary>The keyboard has led here.</summary>
    public bool IsFocused { get; private set; }

    /// <summary>Its state or its focus is another one.</summary>
    public Signal<ControlState> StateChanged { get; } = new();

    public virtual void OnPointerEnter(PointerEvent e)
    {
        _isOver = true;
        RefreshState();
    }

    public virtual void OnPointerExit(PointerEvent e)
    {
        _isOver = false;
        RefreshState();
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        _isPressed = true;
        RefreshState();
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        _isPressed = false;
        // a finger is over nothing once it's lifted
        if (e.IsTouch) _isOver = false;
        RefreshState();
    }

    public virtual void OnSelected()
    {
        IsFocused = KeyboardFocus.IsMoving;
        StateChanged.Raise(State);
    }

    public virtual void OnDeselected()
    {
        if (!IsFocused) return;
        IsFocused = false;
        StateChanged.Raise(State);
    }

    protected internal override void OnEnabled() => RefreshState();

    protected internal override void OnDisabled()
    {
        (_isOver, _isPressed) = (false, false);
        RefreshState();
    }

    /// <summary>Enter or the space bar was pressed while the keyboard was here.</summary>
    internal virtual void Activate() { }

    internal void RefreshState(bool mustTell = false)
    {
        if (Object is null) return;
        var state = !IsInteractable ? ControlState.Off : !_isOver ? ControlState.Rest : _isPressed ? ControlState.Pressed : ControlState.Over;
        if (State == state && !mustTell) return;
        State = state;
        StateChanged.Raise(state);
    }
}
