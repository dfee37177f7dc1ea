/*
 * Does arithmetic on pairs of floats, with operators that return new values and leave their
 * operands alone. Length, Distance and Angle rest on LengthSquared, and Lerp limits t before it
 * hands over to LerpUnclamped. The == operator allows a small difference while Equals and
 * GetHashCode use the exact fields, so hash-based collections keep nearly equal keys apart.
 * Implicit conversions lead to and from Vector3 and the System.Numerics type.
 */
namespace Engine.Values;

/// <summary>A point or a way in two dimensions. Two are equal when they lie closer than a hundredth of a thousandth.</summary>
public struct Vector2(float x, float y) : IEquatable<Vector2>
{
    public float X = x;
    public float Y = y;

    public static Vector2 Zero => default;
    public static Vector2 One => new(1, 1);
    public static Vector2 Up => new(0, 1);
    public static Vector2 Right => new(1, 0);

    public readonly float LengthSquared => X * X + Y * Y;
    public readonly float Length => MathF.Sqrt(LengthSquared);
    /// <summary>
    /// A length of 1e-5 or less gives Zero rather than a division by almost nothing, so callers
    /// must expect a result without direction. (3, 4) has length 5 and becomes (0.6, 0.8).
    /// </summary>
    public readonly Vector2 Normalized => Length is var length && length > 1e-5f ? this / length : Zero;

    public static float Dot(Vector2 a, Vector2 b) => a.X * b.X + a.Y * b.Y;

    /// <summary>Positive when the second way lies counter-clockwise of the first.</summary>
    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    public static float Distance(Vector2 a, Vector2 b) => (a - b).Length;
    public static Vector2 Min(Vector2 a, Vector2 b) => new(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y));
    public static Vector2 Max(Vector2 a, Vector2 b) => new(MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y));
    public static Vector2 Scale(Vector2 a, Vector2 b) => new(a.X * b.X, a.Y * b.Y);
    public static Vector2 Lerp(Vector2 a, Vector2 b, float t) => LerpUnclamped(a, b, Maths.Clamp01(t));
    /// <summary>
    /// A t outside 0 to 1 goes past the ends: from 2 to 6 with 1.5 gives 2 + 4 * 1.5 = 8.
    /// </summary>
    public static Vector2 LerpUnclamped(Vector2 a, Vector2 b, float t) => a + (b - a) * t;

    /// <summary>Degrees between two ways, 0 to 180; 0 when one of them has no length.</summary>
    public static float Angle(Vector2 from, Vector2 to)
    {
        // One root of the product of the squares gives the product of both lengths.
        var lengths = MathF.Sqrt(from.LengthSquared * to.LengthSquared);
        // Rounding can push the quotient slightly past 1 or -1, where Acos would return NaN, hence
        // the clamp.
        return lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Dot(from, to) / lengths, -1, 1)) * Maths.Degrees;
    }

    public static Vector2 operator +(Vector2 a, Vector2 b) => new(a.X + b.X, a.Y + b.Y);
    public static Vector2 operator -(Vector2 a, Vector2 b) => new(a.X - b.X, a.Y - b.Y);
    public static Vector2 operator -(Vector2 a) => new(-a.X, -a.Y);
    public static Vector2 operator *(Vector2 a, float f) => new(a.X * f, a.Y * f);
    public static Vector2 operator *(float f, Vector2 a) => new(a.X * f, a.Y * f);
    public static Vector2 operator *(Vector2 a, Vector2 b) => new(a.X * b.X, a.Y * b.Y);
    public static Vector2 operator /(Vector2 a, float f) => new(a.X / f, a.Y / f);
    public static Vector2 operator /(Vector2 a, Vector2 b) => new(a.X / b.X, a.Y / b.Y);
    /// <summary>
    /// Compares squares to save the root, so 1e-10 means a distance of 1e-5. It isn't transitive: a
    /// can equal b and b equal c while a and c differ.
    /// </summary>
    public static bool operator ==(Vector2 a, Vector2 b) => (a - b).LengthSquared < 1e-10f;
    public static bool operator !=(Vector2 a, Vector2 b) => !(a == b);

    public static implicit operator Vector3(Vector2 v) => new(v.X, v.Y, 0);
    /// <summary>
    /// Z is dropped, and being implicit this needs no cast at the place where it happens.
    /// </summary>
    public static implicit operator Vector2(Vector3 v) => new(v.X, v.Y);
    public static implicit operator System.Numerics.Vector2(Vector2 v) => new(v.X, v.Y);
    public static implicit operator Vector2(System.Numerics.Vector2 v) => new(v.X, v.Y);

    public readonly void Deconstruct(out float x, out float y) => (x, y) = (X, Y);

    /// <summary>
    /// Exact, so that equal values share a hash code. Unlike ==, it takes NaN as equal to NaN.
    /// </summary>
    public readonly bool Equals(Vector2 other) => X.Equals(other.X) && Y.Equals(other.Y);
    public override readonly bool Equals(object? other) => other is Vector2 v && Equals(v);
    public override readonly int GetHashCode() => HashCode.Combine(X, Y);
    public override readonly string ToString() => FormattableString.Invariant($"({X:0.00}, {Y:0.00})");
}
