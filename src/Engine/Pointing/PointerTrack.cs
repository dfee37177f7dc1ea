/*
 * Turns the presses, moves, releases and wheel turns of one pointer into calls on handlers of the
 * scene objects under it. One PointerEvent carries the state of a gesture: Press picks the
 * targets, Move begins and feeds a drag, and Release and Cancel both end in Finish, which clears
 * the targets. Advance has to set the position before Look, because Look searches at that position
 * and then updates the shared hover.
 */
using Engine.Running;
using Engine.Scenes;

namespace Engine.Pointing;

/// <summary>Follows one mouse button or finger, and tells handlers what it does.</summary>
internal sealed class PointerTrack(int id, PointerButton button, PointerHover hover)
{
    private const float DragThreshold = 0.1f; // inches

    private PointerEvent _event = new() { PointerId = id, Button = button };
    private SceneObject? _clickTarget;
    /// <summary>
    /// Press moves this to the press position, so the jump to where a finger lands isn't counted in
    /// FrameDelta.
    /// </summary>
    private Vector2 _frameStart;

    public int Id => id;
    public Vector2 Position => _event.Position;
    public Vector2 FrameDelta => Position - _frameStart;
    public bool IsHeld { get; private set; }

    /// <summary>Held since it went down there.</summary>
    public bool IsOnWorld => IsHeld && _event.PressHit.IsInWorld;
    public bool IsDragging => _event.IsDragging;
    public bool WasPressed { get; private set; }
    public bool WasReleased { get; private set; }

    public void BeginFrame() => (WasPressed, WasReleased, _frameStart) = (false, false, Position);

    public void Press(Vector2 position)
    {
        // A second press without a release ends the first one without a click, so its target still
        // gets OnPointerUp.
        if (IsHeld) Cancel();
        WheelTaker.Forget();
        (IsHeld, WasPressed, _frameStart) = (true, true, position);
        // handlers may have kept the last one
        _event = new PointerEvent { PointerId = id, Button = button, Position = position, PressPosition = position };
        Look();

        var hit = _event.Hit.Object;
        _event.PressHit = _event.Hit;
        // the second half of a double click takes the keyboard from nothing that the first has opened
        if (!CurrentClick.IsTooEarly(position)) Selection.Set(FindPressable(hit));
        // Kept to compare with the object found at release: a click needs the same one at both
        // ends.
        _clickTarget = Pointer.FindHandler<IPointerClick>(hit);
        // The fallback gives an object that handles only clicks a press that LosePress can take
        // away.
        _event.PressTarget = Pointer.FindHandler<IPointerDown>(hit) ?? _clickTarget;
        _event.DragTarget = FindDraggable(hit);
        Pointer.Send<IPointerDown>(_event.PressTarget, _event, static (handler, e) => handler.OnPointerDown(e));
        Pointer.Send<IDragReady>(_event.DragTarget, _event, static (handler, e) => handler.OnDragReady(e));
    }

    public void Move(Vector2 position)
    {
        Advance(position);
        // the first button looks for all of the mouse
        if (!IsHeld && button != PointerButton.Primary) return;
        Look();
        if (!IsHeld || _event.Delta == Vector2.Zero) return;

        // Measured from the press position, so slow moves add up: at a density of 96 the drag
        // begins 9.6 pixels away.
        if (_event.DragTarget is not null && Vector2.Distance(position, _event.PressPosition) >= DragThreshold * Screen.Density) BeginDrag();
        if (!_event.IsDragging) return;

        // Does its work on the first dragged move only, since it leaves PressTarget null.
        LosePress();
        Pointer.Send<IDrag>(_event.DragTarget, _event, static (handler, e) => handler.OnDrag(e));
    }

    public void BeginDrag()
    {
        // Keeps OnDragBegin to one call per drag, whether Move or another caller begins it.
        if (_event.IsDragging) return;
        _event.IsDragging = true;
        Pointer.Send<IDragBegin>(_event.DragTarget, _event, static (handler, e) => handler.OnDragBegin(e));
    }

    public void Release(Vector2 position)
    {
        if (!IsHeld) return;
        Advance(position);
        Look();
        Finish(mayClick: true);
    }

    public void Turn(Vector2 position, Vector2 notches)
    {
        Advance(position);
        Look();
        _event.Wheel = notches;
        var taker = WheelTaker.Find(_event.Hit, position);
        Pointer.Send<IWheel>(taker, _event, static (handler, e) => handler.OnWheel(e));
        // Only turns that no object takes, with the pointer over the world or empty space, are
        // added here.
        if (taker is null && _event.Hit.IsInWorld) Pointer.WheelOverWorld += notches.Y;
        _event.Wheel = Vector2.Zero;
    }

    public void LookAgain()
    {
        // The pointer has stood still and only things under it may have moved, so handlers must
        // not see the last move's delta again.
        _event.Delta = Vector2.Zero;
        Look();
    }

    public void Leave() => hover.Update(null, _event);

    public void Cancel()
    {
        if (!IsHeld) return;
        // Comes before Finish, so objects hear OnPointerExit ahead of OnPointerUp.
        Leave();
        Finish(mayClick: false);
    }

    /// <summary>
    /// Drops the gesture without telling any handler, unlike Cancel.
    /// </summary>
    public void Forget()
    {
        _event = new() { PointerId = id, Button = button };
        (IsHeld, WasPressed, WasReleased, _clickTarget) = (false, false, false, null);
    }

    private static SceneObject? FindPressable(SceneObject? from)
    {
        // The nearest object that handles either presses or clicks wins; null, when there is none,
        // clears the Selection.
        for (var at = from; at is not null; at = at.Parent)
            if (Pointer.Handles<IPointerDown>(at) || Pointer.Handles<IPointerClick>(at)) return at;
        return null;
    }

    private static SceneObject? FindDraggable(SceneObject? from)
    {
        for (var at = from; at is not null; at = at.Parent)
            if (Pointer.Handles<IDrag>(at) || Pointer.Handles<IDragBegin>(at) || Pointer.Handles<IDragEnd>(at)) return at;
        return null;
    }

    /// <summary>
    /// The right side is evaluated first, so Delta still uses the old position: from (10, 0) to
    /// (14, 0) it is (4, 0).
    /// </summary>
    private void Advance(Vector2 position) => (_event.Delta, _event.Position) = (position - _event.Position, position);

    private void Look()
    {
        _event.Hit = Pointer.Topmost(_event.Position);
        hover.Update(_event.Hit.Object, _event);
    }

    /// <summary>Once another object has the drag, the pressed one must not take the release for a tap.</summary>
    private void LosePress()
    {
        if (_event.PressTarget is not { } pressed || pressed == _event.DragTarget) return;
        // Set before the update, which then drops the pressed object and all below it: with a
        // label in a button in a list, only the list and its parents stay hovered.
        hover.Barred = pressed;
        hover.Update(_event.Hit.Object, _event);
        // Cleared so that Finish doesn't send this object a second OnPointerUp.
        _event.PressTarget = null;
        Pointer.Send<IPointerUp>(pressed, _event, static (handler, e) => handler.OnPointerUp(e));
    }

    private void Finish(bool mayClick)
    {
        (IsHeld, WasReleased) = (false, true);
        var taker = _event.IsDragging ? null : Pointer.FindHandler<IPointerClick>(_event.Hit.Object);
        // The callback reads the targets when it runs, so it relies on being called before they
        // are cleared below.
        CurrentClick.Answer(Position, taker, () =>
        {
            Pointer.Send<IPointerUp>(_event.PressTarget, _event, static (handler, e) => handler.OnPointerUp(e));

            if (mayClick && taker == _clickTarget && CurrentClick.Counts)
                Pointer.Send<IPointerClick>(taker, _event, static (handler, e) => handler.OnPointerClick(e));
        });
        if (_event.IsDragging) Pointer.Send<IDragEnd>(_event.DragTarget, _event, static (handler, e) => handler.OnDragEnd(e));

        (_event.PressTarget, _event.DragTarget, _event.IsDragging, _clickTarget) = (null, null, false, null);
        // the thing may go with its scene, and would keep all of that in memory
        (_event.PressHit, _event.Hit) = (default, button == PointerButton.Primary ? _event.Hit : default);
        hover.Barred = null;
    }
}
