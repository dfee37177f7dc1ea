/*
 * Holds four floats with the basic arithmetic and a length over all four fields. As in the smaller
 * vectors, == accepts a distance below 1e-5, while Equals and GetHashCode work on exact values.
 * Implicit conversions accept a Vector3 and go both ways with the System.Numerics type.
 */
namespace Engine.Values;

public struct Vector4(float x, float y, float z, float w) : IEquatable<Vector4>
{
    public float X = x;
    public float Y = y;
    public float Z = z;
    public float W = w;

    public static Vector4 Zero => default;

    public readonly float LengthSquared => X * X + Y * Y + Z * Z + W * W;
    public readonly float Length => MathF.Sqrt(LengthSquared);

    public static Vector4 operator +(Vector4 a, Vector4 b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z, a.W + b.W);
    public static Vector4 operator -(Vector4 a, Vector4 b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z, a.W - b.W);
    public static Vector4 operator *(Vector4 a, float f) => new(a.X * f, a.Y * f, a.Z * f, a.W * f);
    public static Vector4 operator /(Vector4 a, float f) => new(a.X / f, a.Y / f, a.Z / f, a.W / f);
    /// <summary>
    /// W weighs as much as the other fields here, so two values that differ only in W by 1 are
    /// unequal.
    /// </summary>
    public static bool operator ==(Vector4 a, Vector4 b) => (a - b).LengthSquared < 1e-10f;
    public static bool operator !=(Vector4 a, Vector4 b) => !(a == b);

    /// <summary>
    /// W becomes 0, so a caller who needs another value must set it afterwards.
    /// </summary>
    public static implicit operator Vector4(Vector3 v) => new(v.X, v.Y, v.Z, 0);
    public static implicit operator System.Numerics.Vector4(Vector4 v) => new(v.X, v.Y, v.Z, v.W);
    public static implicit operator Vector4(System.Numerics.Vector4 v) => new(v.X, v.Y, v.Z, v.W);

    /// <summary>
    /// Field by field without tolerance, which the hash code relies on.
    /// </summary>
    public readonly bool Equals(Vector4 other) => X.Equals(other.X) && Y.Equals(other.Y) && Z.Equals(other.Z) && W.Equals(other.W);
    public override readonly bool Equals(object? other) => other is Vector4 v && Equals(v);
    public override readonly int GetHashCode() => HashCode.Combine(X, Y, Z, W);
    public override readonly string ToString() => FormattableString.Invariant($"({X:0.00}, {Y:0.00}, {Z:0.00}, {W:0.00})");
}
