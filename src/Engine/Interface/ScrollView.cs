using Engine.Pointing;
using Engine.Scenes;
using Engine.Time;

namespace Engine.Interface;

/// <summary>
/// Shows a part of a larger content, which is moved by drags and by the wheel. It glides on after a quick drag, and gives way a little beyond its ends.
/// </summary>
public sealed class ScrollView : Component, IDragReady, IDragBegin, IDrag, IDragEnd, IWheel
{
    // of the speed is left after a second of gliding
    private const float Glide = 0.135f;

    // seconds in which it springs back from beyond an end
    private const float Spring = 0.1f;

    private const float SlowestGlide = 5;

    // in most sizes of a window, rounding puts a content at its end a little beyond it
    private const float Hair = 0.1f;

    private Vector2 _dragStart, _contentStart, _lastPosition, _wheelRest;
    private bool _isDragged;

    public UiRect Content = null!;

    /// <summary>The window onto the content: its own rectangle if there's no other.</summary>
    [Optional] public UiRect? Viewport;

    public bool IsHorizontal;
    public bool IsVertical = true;

    /// <summary>Canvas units in a second.</summary>
    [NotAuthored] public Vector2 Velocity;

    /// <summary>The content has moved.</summary>
    public Signal<Vector2> Scrolled { get; } = new();
    public Signal DragBegan { get; } = new();
    public Signal DragEnded { get; } = new();

    public bool IsDragged => _isDragged;

    /// <summary>Canvas units that a notch of the wheel moves.</summary>
    public float WheelStep = 90;

    /// <summary>Nobody else may move the content now.</summary>
    internal bool IsHeld => _isDragged || _wheelRest != Vector2.Zero;

    /// <summary>How far it's scrolled along each axis: 0 at the left and at the bottom, 1 at the right and at the top.</summary>
    [NotAuthored]
    public Vector2 NormalizedPosition
    {
        get => new(GetShare(Axis.Horizontal), GetShare(Axis.Vertical));
        set
        {
            Stop();
            var free = Free;
            var wanted = GetOffset() + free.Min + free.Size * (Vector2.One - value);
            MoveContent(Content.AnchoredPosition + OnAxes(wanted - Content.AnchoredPosition));
        }
    }

    private UiRect Window => Viewport.IsAlive() ? Viewport : Object.Get<UiRect>()!;

    /// <summary>The places between which the content's lower left corner may move, seen from the window's.</summary>
    private Rect Free
    {
        get
        {
            var room = Window.Size - Content.Size;
            // a content smaller than the window stays at its upper left corner
            return Rect.FromEdges(MathF.Min(0, room.X), room.Y, 0, MathF.Max(0, room.Y));
        }
    }

    public void Stop() => (Velocity, _wheelRest) = (Vector2.Zero, Vector2.Zero);

    public void OnDragReady(PointerEvent e) => Stop();

    public void OnDragBegin(PointerEvent e)
    {
        // the move that made it a drag counts already
        if (!IsActiveAndEnabled || !TryGetPoint(e.Position - e.Delta, out _dragStart)) return;
        Stop();
        _contentStart = _lastPosition = Content.AnchoredPosition;
        _isDragged = true;
        DragBegan.Raise();
    }

    public void OnDrag(PointerEvent e)
    {
        if (!_isDragged || !TryGetPoint(e.Position, out var point)) return;
        var wanted = _contentStart + OnAxes(point - _dragStart);
        var beyond = GetBeyond(wanted);
        MoveContent(wanted - new Vector2(Yield(beyond.X, Window.Width), Yield(beyond.Y, Window.Height)));

        // the farther it's pulled beyond its end, the less it follows
        static float Yield(float beyond, float room) =>
            beyond - MathF.Sign(beyond) * (1 - 1 / (MathF.Abs(beyond) * 0.55f / MathF.Max(1, room) + 1)) * room;
    }

    public void OnDragEnd(PointerEvent e)
    {
        if (!_isDragged) return;
        _isDragged = false;
        DragEnded.Raise();
    }

    public void OnWheel(PointerEvent e)
    {
        if (!IsActiveAndEnabled) return;
        // a plain wheel turns a list that lies on its side as well
        var notches = IsVertical ? e.Wheel : new Vector2(e.Wheel.X - e.Wheel.Y, 0);
        GlideBy(-notches * WheelStep);
    }

    /// <summary>Moves the content softly, and no farther than its ends.</summary>
    public void GlideBy(Vector2 way)
    {
        Velocity = Vector2.Zero;
        _wheelRest += OnAxes(way);
    }

    /// <summary>Moves the content without anybody seeing it move, even under a finger that drags it.</summary>
    internal void Shift(Vector2 way)
    {
        Content.AnchoredPosition += way;
        _contentStart += way;
        _lastPosition += way;
    }

    protected internal override void OnDisabled()
    {
        _isDragged = false;
        Stop();
    }

    protected internal override void OnAfterWorld()
    {
        var seconds = Clock.UnscaledDelta;
        if (seconds <= 0 || !Content.IsAlive()) return;
        if (_isDragged) MeasureSpeed(seconds);
        else if (_wheelRest != Vector2.Zero) FollowWheel(seconds);
        else if (Velocity != Vector2.Zero || GetBeyond(Content.AnchoredPosition) != Vector2.Zero) GlideOn(seconds);
    }

    private void MeasureSpeed(float seconds)
    {
        var speed = (Content.AnchoredPosition - _lastPosition) / seconds;
        Velocity = Vector2.Lerp(Velocity, speed, seconds * 10);
        _lastPosition = Content.AnchoredPosition;
    }

    private void FollowWheel(float seconds)
    {
        var step = _wheelRest * MathF.Min(1, seconds * 14);
        if (_wheelRest.Length < 1) step = _wheelRest;
        _wheelRest -= step;
        var wanted = Content.AnchoredPosition + step;
        var beyond = GetBeyond(wanted);
        if (beyond != Vector2.Zero) _wheelRest = Vector2.Zero;
        MoveContent(wanted - beyond);
    }

    private void GlideOn(float seconds)
    {
        var position = Content.AnchoredPosition;
        var beyond = GetBeyond(position);
        Velocity = new(Step(Velocity.X, beyond.X), Step(Velocity.Y, beyond.Y));
        var next = position + Velocity * seconds;
        // the spring has brought it home, and must not throw it on from there
        if (beyond != Vector2.Zero && GetBeyond(next).Length < 0.5f) (next, Velocity) = (position - beyond, Vector2.Zero);
        MoveContent(next);

        float Step(float speed, float beyond)
        {
            if (beyond != 0) return -beyond / MathF.Max(Spring, seconds);
            speed *= MathF.Pow(Glide, seconds);
            return MathF.Abs(speed) < SlowestGlide ? 0 : speed;
        }
    }

    /// <summary>How far the content would have left its place if it stood here.</summary>
    private Vector2 GetBeyond(Vector2 position)
    {
        var corner = position - GetOffset();
        var free = Free;
        return OnAxes(new(Measure(corner.X, free.XMin, free.XMax), Measure(corner.Y, free.YMin, free.YMax)));

        static float Measure(float place, float min, float max)
        {
            var beyond = place - Math.Clamp(place, min, max);
            return MathF.Abs(beyond) < Hair ? 0 : beyond;
        }
    }

    /// <summary>From the window's lower left corner to the content's, less the content's anchored position.</summary>
    private Vector2 GetOffset()
    {
        Vector2 corner = Window.Object.ToLocal(Content.Object.ToWorld(Content.Rect.Min));
        return Content.AnchoredPosition - (corner - Window.Rect.Min);
    }

    private float GetShare(Axis axis)
    {
        var free = Free;
        var length = free.Size.Along(axis);
        var corner = (Content.AnchoredPosition - GetOffset() - free.Min).Along(axis);
        return length <= 0 ? (axis == Axis.Vertical ? 1 : 0) : 1 - Maths.Clamp01(corner / length);
    }

    private Vector2 OnAxes(Vector2 way) => new(IsHorizontal ? way.X : 0, IsVertical ? way.Y : 0);

    private bool TryGetPoint(Vector2 pixel, out Vector2 point)
    {
        var isThere = Window.TryGetPlanePoint(pixel, out var seen);
        point = Window.Object.ToLocal(seen);
        return isThere;
    }

    private void MoveContent(Vector2 position)
    {
        if (position == Content.AnchoredPosition) return;
        Content.AnchoredPosition = position;
        Scrolled.Raise(position);
    }
}
