using Engine.Scenes;

namespace Engine.Pointing;

/// <summary>The mouse and the fingers, as they are now. The window reports what happens through the methods at the end; handlers hear of it at the start of the next frame.</summary>
public static class Pointer
{
    /// <summary>Where the mouse is, in pixels from the lower left.</summary>
    public static Vector2 Position { get; private set; }

    public static IReadOnlyList<Touch> Touches => [];

    public static List<IHitReceiver> Receivers { get; } = [];

    public static bool IsHeld(PointerButton button) => false;

    /// <summary>Went down in this frame.</summary>
    public static bool IsPressed(PointerButton button) => false;

    /// <summary>Came up in this frame.</summary>
    public static bool IsReleased(PointerButton button) => false;

    /// <summary>Everything under a pixel, topmost first.</summary>
    public static List<PointerHit> RaycastAll(Vector2 point) => [];

    /// <summary>Calls every switched-on handler of one kind on an object. False when it has none.</summary>
    public static bool Send<T>(SceneObject target, PointerEvent e, Action<T, PointerEvent> call) where T : class => false;

    /// <summary>The same for the nearest object, upward from this one, that has such handlers; it is returned.</summary>
    public static SceneObject? SendUp<T>(SceneObject from, PointerEvent e, Action<T, PointerEvent> call) where T : class => null;

    public static void MouseMoved(Vector2 position) => Position = position;
    public static void MouseDown(PointerButton button, Vector2 position) { }
    public static void MouseUp(PointerButton button, Vector2 position) { }
    public static void MouseWheel(Vector2 notches, Vector2 position) { }

    /// <summary>The mouse has left the window.</summary>
    public static void MouseLeft() { }
    public static void TouchDown(int finger, Vector2 position) { }
    public static void TouchMoved(int finger, Vector2 position) { }
    public static void TouchUp(int finger, Vector2 position) { }
}
