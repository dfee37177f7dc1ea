namespace Engine.Interface;

internal static class AlignmentExtensions
{
    /// <summary>How much of the free room lies before the thing: left of it, or above it.</summary>
    public static float Share(this Alignment alignment, Axis axis) =>
        (axis == Axis.Horizontal ? (int)alignment % 3 : (int)alignment / 3) * 0.5f;
}
