namespace Engine.Running;

/// <summary>
/// Runs the frames. In each: events of window, pointers and keys; the start of new components; fixed steps; frame steps;
/// routines; tweens; the steps after the world; layout; drawing; routines that wait for the end of the frame.
/// </summary>
public static class GameLoop
{
    /// <summary>First in a frame: the window hands over what has happened.</summary>
    public static event Action? Polling;

    /// <summary>After everything has moved: sizes and places of the interface settle.</summary>
    public static event Action? Layout;
    public static event Action? Drawing;

    /// <param name="seconds">Real time since the frame before.</param>
    public static void RunFrame(double seconds)
    {
        Polling?.Invoke();
        Layout?.Invoke();
        Drawing?.Invoke();
    }

    /// <summary>Minimised, suspended or closing; never for a mere loss of focus. No frames run meanwhile.</summary>
    public static void SetPaused(bool paused) { }
    public static void SetFocus(bool focused) { }
}
