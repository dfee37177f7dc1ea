using Engine.Scenes;

namespace Engine.Pointing;

/// <summary>
/// One finger or mouse button, from its press to its release, as handlers see it. Handlers may pass it on to others,
/// and code may make one of its own to send an event. All positions are pixels from the lower left.
/// </summary>
public sealed class PointerEvent
{
    /// <summary>-1, -2 and -3 for the mouse's buttons, 0 and up for fingers.</summary>
    public int PointerId { get; init; } = -1;
    public PointerButton Button { get; init; }
    public bool IsTouch => PointerId >= 0;

    public Vector2 Position { get; set; }
    public Vector2 PressPosition { get; set; }

    /// <summary>The way since the event before this one.</summary>
    public Vector2 Delta { get; set; }

    /// <summary>Notches that the wheel turned, up and to the right positive.</summary>
    public Vector2 Wheel { get; set; }

    /// <summary>The pointer has moved far enough from its press; no click will follow.</summary>
    public bool IsDragging { get; set; }

    /// <summary>The topmost thing under the pointer now.</summary>
    public PointerHit Hit { get; set; }

    /// <summary>The topmost thing under the pointer when it was pressed.</summary>
    public PointerHit PressHit { get; set; }

    /// <summary>The object that got the press, and will get the release.</summary>
    public SceneObject? PressTarget { get; set; }

    /// <summary>The object that gets the drag. A handler that writes another one here hands all further steps over to it.</summary>
    public SceneObject? DragTarget { get; set; }
}
