using Engine.Logs;
using Engine.Scenes;

namespace Engine.Pointing;

/// <summary>
/// The mouse and the fingers, as they are in this frame. The window reports what happens through the methods at the end;
/// it waits in a queue, so that a press and a release within one frame are still a click.
/// </summary>
public static class Pointer
{
    private static readonly Queue<PointerInput> Waiting = [];
    private static readonly PointerHover MouseHover = new();
    private static readonly PointerTrack[] Mouse =
        [.. Enum.GetValues<PointerButton>().Select(button => new PointerTrack(-1 - (int)button, button, MouseHover))];
    private static readonly List<PointerTrack> Fingers = [];
    private static readonly List<Touch> TouchList = [];
    private static readonly HitOrder Order = new();

    private static bool _isMouseInside;

    /// <summary>Where the mouse is, or the first finger, in pixels from the lower left.</summary>
    public static Vector2 Position { get; private set; }

    /// <summary>Notches that the wheel has turned in this frame over the world, where no handler took them. Up positive.</summary>
    public static float WheelOverWorld { get; internal set; }

    /// <summary>The fingers that have gone down on the world: whoever touches the interface means that. The mouse is none.</summary>
    public static IReadOnlyList<Touch> Touches => TouchList;

    /// <summary>All fingers on the screen.</summary>
    public static int FingerCount { get; private set; }

    /// <summary>Canvases and cameras join while they take hits. Among equals the last to join lies on top.</summary>
    public static List<IHitReceiver> Receivers { get; } = [];

    public static bool IsHeld(PointerButton button) => Mouse[(int)button].IsHeld || FingerFor(button) is { IsHeld: true };

    /// <summary>Went down in this frame, over whatever it was.</summary>
    public static bool IsPressed(PointerButton button) => Mouse[(int)button].WasPressed || FingerFor(button) is { WasPressed: true };

    /// <summary>Came up in this frame.</summary>
    public static bool IsReleased(PointerButton button) => Mouse[(int)button].WasReleased || FingerFor(button) is { WasReleased: true };

    /// <summary>Everything under a pixel, topmost first.</summary>
    public static List<PointerHit> RaycastAll(Vector2 point)
    {
        var hits = new List<PointerHit>();
        Order.Collect(Receivers, point, hits, topmostOnly: false);
        return hits;
    }

    /// <summary>Calls every switched-on handler of one kind on an object. False when it has none.</summary>
    public static bool Send<T>(SceneObject? target, PointerEvent e, Action<T, PointerEvent> call) where T : class
    {
        if (target is not { ActiveInHierarchy: true }) return false;
        var isHandled = false;
        foreach (var component in target.Components)
        {
            if (component is not T handler || !component.IsActiveAndEnabled) continue;
            isHandled = true;
            try { call(handler, e); }
            catch (Exception failure) { Log.Exception(failure, component); }
        }
        return isHandled;
    }

    /// <summary>The same for the nearest object, upward from this one, that has such handlers; it is returned.</summary>
    public static SceneObject? SendUp<T>(SceneObject? from, PointerEvent e, Action<T, PointerEvent> call) where T : class
    {
        var target = FindHandler<T>(from);
        Send(target, e, call);
        return target;
    }

    /// <summary>The nearest object, upward from this one, that has a switched-on handler of a kind.</summary>
    public static SceneObject? FindHandler<T>(SceneObject? from) where T : class
    {
        for (var at = from; at is not null; at = at.Parent)
            if (Handles<T>(at)) return at;
        return null;
    }

    public static void MouseMoved(Vector2 position) => Move(-1, position);
    public static void MouseDown(PointerButton button, Vector2 position) => Waiting.Enqueue(new(PointerInputKind.Down, -1 - (int)button, position));
    public static void MouseUp(PointerButton button, Vector2 position) => Waiting.Enqueue(new(PointerInputKind.Up, -1 - (int)button, position));

    /// <param name="notches">Up and to the right positive.</param>
    /// <param name="position">The mouse's position.</param>
    public static void MouseWheel(Vector2 notches, Vector2 position) => Waiting.Enqueue(new(PointerInputKind.Wheel, -1, position, notches));

    /// <summary>The mouse has left the window.</summary>
    public static void MouseLeft() => Waiting.Enqueue(new(PointerInputKind.Leave, -1, Position));

    public static void TouchDown(int finger, Vector2 position) => Waiting.Enqueue(new(PointerInputKind.Down, finger, position));
    public static void TouchMoved(int finger, Vector2 position) => Move(finger, position);
    public static void TouchUp(int finger, Vector2 position) => Waiting.Enqueue(new(PointerInputKind.Up, finger, position));

    /// <summary>The system has taken the finger for itself, and it clicks nothing.</summary>
    public static void TouchLost(int finger, Vector2 position) => Waiting.Enqueue(new(PointerInputKind.Leave, finger, position));

    /// <summary>At the start of a frame.</summary>
    internal static void Deliver()
    {
        foreach (var button in Mouse) button.BeginFrame();
        foreach (var finger in Fingers) finger.BeginFrame();
        Fingers.RemoveAll(static finger => !finger.IsHeld);
        WheelOverWorld = 0;

        for (var left = Waiting.Count; left > 0; left--) Handle(Waiting.Dequeue());

        // things move under a mouse that rests
        if (_isMouseInside) Mouse[0].LookAgain();
        ListTouches();
    }

    /// <summary>The program is put aside: nothing stays held, nothing is clicked.</summary>
    internal static void ReleaseAll()
    {
        Waiting.Clear();
        foreach (var button in Mouse) button.Cancel();
        foreach (var finger in Fingers) finger.Cancel();
    }

    internal static void Reset()
    {
        Waiting.Clear();
        Receivers.Clear();
        Fingers.Clear();
        TouchList.Clear();
        MouseHover.Forget();
        foreach (var button in Mouse) button.Forget();
        (Position, WheelOverWorld, FingerCount, _isMouseInside) = (default, 0, 0, false);
    }

    internal static PointerHit Topmost(Vector2 point) => Order.Topmost(Receivers, point);

    internal static bool Handles<T>(SceneObject thing) where T : class
    {
        if (!thing.ActiveInHierarchy) return false;
        for (var i = 0; i < thing.Components.Count; i++)
            if (thing.Components[i] is T && thing.Components[i].IsActiveAndEnabled) return true;
        return false;
    }

    /// <summary>The first one counts as the first button.</summary>
    private static PointerTrack? FingerFor(PointerButton button) => button == PointerButton.Primary && Fingers.Count > 0 ? Fingers[0] : null;

    private static void Move(int pointer, Vector2 position) => Waiting.Enqueue(new(PointerInputKind.Move, pointer, position));

    private static void Handle(PointerInput input)
    {
        // a mouse reports many moves in a frame; only the last before something else matters
        if (input.Kind == PointerInputKind.Move && Waiting.TryPeek(out var next) && next.Kind == PointerInputKind.Move && next.Pointer == input.Pointer) return;

        if (input.Pointer >= 0)
        {
            HandleTouch(input);
            return;
        }
        Position = input.Position;
        _isMouseInside = input.Kind != PointerInputKind.Leave;
        var button = Mouse[-1 - input.Pointer];
        switch (input.Kind)
        {
            case PointerInputKind.Move:
                foreach (var each in Mouse) each.Move(input.Position);
                break;
            case PointerInputKind.Down:
                button.Press(input.Position);
                break;
            case PointerInputKind.Up:
                button.Release(input.Position);
                break;
            case PointerInputKind.Wheel:
                button.Turn(input.Position, input.Wheel);
                break;
            case PointerInputKind.Leave:
                button.Leave();
                break;
        }
    }

    private static void HandleTouch(PointerInput input)
    {
        var finger = Fingers.Find(finger => finger.Id == input.Pointer && finger.IsHeld);
        if (Fingers.Find(static finger => finger.IsHeld) == finger) Position = input.Position;
        switch (input.Kind)
        {
            case PointerInputKind.Down:
                finger?.Cancel();
                Fingers.Add(finger = new PointerTrack(input.Pointer, PointerButton.Primary, new PointerHover()));
                finger.Press(input.Position);
                ListTouches();
                BeginPinch();
                break;
            case PointerInputKind.Move:
                finger?.Move(input.Position);
                BeginPinch();
                break;
            case PointerInputKind.Up:
                finger?.Release(input.Position);
                finger?.Leave();
                break;
            case PointerInputKind.Leave when finger is not null:
                finger.Cancel();
                Fingers.Remove(finger);
                break;
        }
    }

    /// <summary>Once a finger moves on the world, none there clicks any more, not even one that rests.</summary>
    private static void BeginPinch()
    {
        if (!Fingers.Exists(static finger => finger is { IsOnWorld: true, IsDragging: true })) return;
        for (var i = 0; i < Fingers.Count; i++)
            if (Fingers[i].IsOnWorld) Fingers[i].BeginDrag();
    }

    private static void ListTouches()
    {
        FingerCount = Fingers.Count(static finger => finger.IsHeld);
        TouchList.Clear();
        foreach (var finger in Fingers)
            if (finger.IsOnWorld) TouchList.Add(new(finger.Id, finger.Position, finger.FrameDelta));
    }
}
