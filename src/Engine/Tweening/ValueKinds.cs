/*
 * Supplies the arithmetic that ValueTween needs for each supported type; the mixing functions
 * don't clamp, so an ease that overshoots carries through.
 */
namespace Engine.Tweening;

internal static class ValueKinds
{
    public static readonly ValueKind<float> Float = new(Maths.LerpUnclamped, static (a, b) => a + b, MathF.Round);
    public static readonly ValueKind<int> Int = new(static (a, b, t) => (int)Mix(a, b, t), static (a, b) => a + b, static a => a);
    public static readonly ValueKind<long> Long = new(Mix, static (a, b) => a + b, static a => a);
    public static readonly ValueKind<Vector2> Vector2 = new(Values.Vector2.LerpUnclamped, static (a, b) => a + b, static a => new(MathF.Round(a.X), MathF.Round(a.Y)));
    public static readonly ValueKind<Vector3> Vector3 = new(
        Values.Vector3.LerpUnclamped, static (a, b) => a + b, static a => new(MathF.Round(a.X), MathF.Round(a.Y), MathF.Round(a.Z)));
    public static readonly ValueKind<Color> Color = new(Values.Color.LerpUnclamped, static (a, b) => a + b, static a => a);
    /// <summary>
    /// The start is a and the offset b, so a relative turn applies after the start, about the
    /// world's axes.
    /// </summary>
    public static readonly ValueKind<Quaternion> Rotation = new(Quaternion.SlerpUnclamped, static (a, b) => b * a, static a => a);

    /// <summary>
    /// Returns b itself at 1, because a large difference loses digits as a double. Halves round to
    /// even: 0 to 5 at 0.5 gives 2.
    /// </summary>
    private static long Mix(long a, long b, float t) => t == 1 ? b : a + (long)Math.Round((b - a) * (double)t);
}
