using Engine.Pointing;
using Engine.Scenes;
using Engine.Typing;

namespace Engine.Interface;

/// <summary>Leads the keyboard from control to control.</summary>
public static class KeyboardFocus
{
    /// <summary>The selection is changing because of a key, so the control shows that it has the keyboard.</summary>
    internal static bool IsMoving { get; private set; }

    /// <summary>A control has answered Enter or the space bar in this frame. Whoever listens to them for a whole screen leaves them to it.</summary>
    public static bool HasAnswered { get; private set; }

    /// <summary>Enter or the space bar goes down, and does what a click anywhere does.</summary>
    public static bool IsClickAnywhere => !HasAnswered && (Keyboard.IsPressed(KeyboardKey.Enter) || Keyboard.IsPressed(KeyboardKey.Space));

    /// <summary>To the next control of the canvas that lies on top, in the order in which they are drawn; round to the first after the last.</summary>
    public static void Move(bool backwards = false)
    {
        var controls = GetReachable();
        if (controls.Count == 0) return;
        var at = controls.FindIndex(control => control.Object == Selection.Current);
        var step = backwards ? -1 : 1;
        var next = at < 0 ? (backwards ? controls.Count - 1 : 0) : (at + step + controls.Count) % controls.Count;
        IsMoving = true;
        try { Selection.Set(controls[next].Object); }
        finally { IsMoving = false; }
    }

    /// <summary>The control works, and a pointer could reach its middle.</summary>
    public static bool IsReachable(Control control) => control.IsInteractable && IsUncovered(control.Object);

    /// <summary>Nothing else lies over its middle.</summary>
    public static bool IsUncovered(SceneObject target)
    {
        if (target.Placement is not UiRect rect) return false;
        var hits = Pointer.RaycastAll(target.ToWorld(rect.Rect.Center));
        for (var at = hits.Count > 0 ? hits[0].Object : null; at is not null; at = at.Parent)
            if (at == target) return true;
        return false;
    }

    /// <summary>Does what a click on its middle does.</summary>
    public static void Activate(Control control)
    {
        HasAnswered = true;
        CurrentClick.Answer(
            control.Object.ToWorld(control.Get<UiRect>()!.Rect.Center), control.Object, () => { if (CurrentClick.Counts) control.Activate(); });
    }

    /// <summary>
    /// Once a frame. Tab leads to the next control; Enter and the space bar do what a click on this one does. They are lost on a control that is
    /// off, but one that a window covers leaves them to the window.
    /// </summary>
    internal static void Listen()
    {
        HasAnswered = false;
        if (Keyboard.IsPressed(KeyboardKey.Tab)) Move(Keyboard.IsHeld(KeyboardKey.Shift));
        else if (IsClickAnywhere && Selection.Current?.Get<Control>() is { IsFocused: true } control && IsUncovered(control.Object)) Activate(control);
    }

    /// <summary>Those that a pointer could reach as well: nothing lies over their middle.</summary>
    private static List<Control> GetReachable()
    {
        var found = new List<Control>();
        foreach (var canvas in UiCanvas.Roots)
            foreach (var control in canvas.Object.GetBelow<Control>())
                if (!control.IsForPointer && IsReachable(control)) found.Add(control);
        return found;
    }
}
