namespace Engine.Drawing;

/// <summary>Lines that show a developer what the code thinks. Nobody draws them in the player's game.</summary>
public static class DebugLines
{
    public static event Action<DebugLine>? Drawn;

    public static void Draw(Vector3 from, Vector3 to, Color color, float duration = 0, bool depthTest = true) =>
        Drawn?.Invoke(new DebugLine(from, to, color, duration, depthTest));
}
