using Engine.Pointing;

namespace Client.Cameras;

/// <summary>Follows a finger or the mouse on the ground.</summary>
public sealed class TerrainTouch
{
    /// <summary>The way over the ground since the step before; only in steps of a drag.</summary>
    public Vector3 DragDelta;
    public PointerEvent PointerEventData = null!;

    /// <summary>In pixels, as is the next one.</summary>
    public Vector2 ScreenTouchDelta;
    public Vector2 ScreenTouchPoint;

    /// <summary>Always zero.</summary>
    public Vector3 TouchDelta;
    public Vector3 TouchPoint;
}
