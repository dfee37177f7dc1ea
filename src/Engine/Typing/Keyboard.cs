namespace Engine.Typing;

/// <summary>The keys as they are now. The window reports them through the methods at the end; the selected object gets what is typed.</summary>
public static class Keyboard
{
    public static bool IsHeld(Key key) => false;

    /// <summary>Went down in this frame.</summary>
    public static bool IsPressed(Key key) => false;

    /// <summary>Came up in this frame.</summary>
    public static bool IsReleased(Key key) => false;

    public static void KeyDown(KeyPress press) { }
    public static void KeyUp(Key key) { }
    public static void Text(string text) { }
    public static void Composing(string text) { }
}
