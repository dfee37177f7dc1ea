/*
 * Does the arithmetic for points and directions in space, from lengths and products up to stepwise
 * movement and rotation. ProjectOnPlane builds on Project, SignedAngle on Angle and Cross, and
 * RotateTowards on Angle, Cross and Quaternion, with MoveTowards for vectors too short to have a
 * direction. Angles are returned in degrees, but RotateTowards takes its limit in radians. The ==
 * operator tolerates small differences, while Equals and GetHashCode go by the exact fields.
 */
namespace Engine.Values;

/// <summary>A point or a way in the left-handed world: x to the right, y up, z away. Nearly equal ones count as equal.</summary>
public struct Vector3(float x, float y, float z) : IEquatable<Vector3>
{
    public float X = x;
    public float Y = y;
    public float Z = z;

    public static Vector3 Zero => default;
    public static Vector3 One => new(1, 1, 1);
    public static Vector3 Up => new(0, 1, 0);
    public static Vector3 Down => new(0, -1, 0);
    public static Vector3 Right => new(1, 0, 0);
    public static Vector3 Left => new(-1, 0, 0);
    public static Vector3 Forward => new(0, 0, 1);
    public static Vector3 Back => new(0, 0, -1);

    public readonly float LengthSquared => X * X + Y * Y + Z * Z;
    public readonly float Length => MathF.Sqrt(LengthSquared);
    public readonly Vector3 Normalized => Length is var length && length > 1e-5f ? this / length : Zero;

    public static float Dot(Vector3 a, Vector3 b) => a.X * b.X + a.Y * b.Y + a.Z * b.Z;
    /// <summary>
    /// The order matters, as swapping the two flips the sign. Right with Up gives Forward, and
    /// Forward with Right gives Up.
    /// </summary>
    public static Vector3 Cross(Vector3 a, Vector3 b) => new(a.Y * b.Z - a.Z * b.Y, a.Z * b.X - a.X * b.Z, a.X * b.Y - a.Y * b.X);
    public static float Distance(Vector3 a, Vector3 b) => (a - b).Length;
    public static Vector3 Min(Vector3 a, Vector3 b) => new(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Min(a.Z, b.Z));
    public static Vector3 Max(Vector3 a, Vector3 b) => new(MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y), MathF.Max(a.Z, b.Z));
    public static Vector3 Scale(Vector3 a, Vector3 b) => new(a.X * b.X, a.Y * b.Y, a.Z * b.Z);
    public static Vector3 Lerp(Vector3 a, Vector3 b, float t) => LerpUnclamped(a, b, Maths.Clamp01(t));
    public static Vector3 LerpUnclamped(Vector3 a, Vector3 b, float t) => a + (b - a) * t;

    /// <summary>
    /// Dividing by the squared length means that onto needn't have length 1: (3, 4, 0) onto (2, 0,
    /// 0) is 6 / 4 = 1.5 times onto, so (3, 0, 0). An onto shorter than 1e-6 gives Zero.
    /// </summary>
    public static Vector3 Project(Vector3 v, Vector3 onto) =>
        onto.LengthSquared is var square && square < 1e-12f ? Zero : onto * (Dot(v, onto) / square);

    /// <summary>
    /// Takes away the share along the normal. When the normal is too short for Project, v comes
    /// back unchanged.
    /// </summary>
    public static Vector3 ProjectOnPlane(Vector3 v, Vector3 normal) => v - Project(v, normal);

    public static Vector3 MoveTowards(Vector3 from, Vector3 to, float step)
    {
        var way = to - from;
        var length = way.Length;
        // Returning the target itself within reach prevents overshooting. The test for 0 keeps a
        // negative step from dividing by zero when both points coincide. From the origin to (3, 4,
        // 0), a step of 2 gives (1.2, 1.6, 0).
        return length <= step || length == 0 ? to : from + way / length * step;
    }

    /// <summary>Turns one way towards another by at most this angle; the length changes by at most <paramref name="lengthStep"/>.</summary>
    public static Vector3 RotateTowards(Vector3 from, Vector3 to, float radians, float lengthStep = 0)
    {
        float fromLength = from.Length, toLength = to.Length;
        // Without a direction on both sides there is nothing to turn, so only the length step
        // applies; at its default of 0, from stays where it is.
        if (fromLength < 1e-5f || toLength < 1e-5f) return MoveTowards(from, to, lengthStep);

        // The length changes independently of the angle: from 2 towards 5 with a step of 1 gives
        // 3. The step must not be negative, or Clamp throws because its bounds are reversed.
        var length = fromLength + Math.Clamp(toLength - fromLength, -lengthStep, lengthStep);
        var angle = Angle(from, to) / Maths.Degrees;
        // Within reach the target's direction is taken directly, so repeated calls arrive at it
        // instead of swinging around it.
        if (angle <= radians) return to / toLength * length;

        var axis = Cross(from, to);
        // Opposite vectors have a cross product near zero, which gives no usable axis. Up takes
        // its place unless from itself runs nearly along it; then Right does, as turning a vector
        // about its own direction wouldn't move it.
        if (axis.Length < 1e-5f * fromLength * toLength) axis = MathF.Abs(from.Y) < 0.9f * fromLength ? Up : Right;
        return Quaternion.AngleAxis(radians * Maths.Degrees, axis) * (from / fromLength) * length;
    }

    /// <summary>Degrees between two ways, 0 to 180; 0 when one of them has no length. The same on every system, which MathF.Acos is not.</summary>
    public static float Angle(Vector3 from, Vector3 to)
    {
        var lengths = MathF.Sqrt(from.LengthSquared * to.LengthSquared);
        // The clamp keeps rounding from taking the quotient out of the range of Acos, which would
        // give NaN.
        return lengths < 1e-15f ? 0 : (float)Math.Acos(Math.Clamp(Dot(from, to) / lengths, -1, 1)) * Maths.Degrees;
    }

    /// <summary>About the up axis positive angles turn clockwise, seen from above.</summary>
    public static float SignedAngle(Vector3 from, Vector3 to, Vector3 axis) =>
        Angle(from, to) * (Dot(axis, Cross(from, to)) < 0 ? -1 : 1);

    public static Vector3 operator +(Vector3 a, Vector3 b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z);
    public static Vector3 operator -(Vector3 a, Vector3 b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z);
    public static Vector3 operator -(Vector3 a) => new(-a.X, -a.Y, -a.Z);
    public static Vector3 operator *(Vector3 a, float f) => new(a.X * f, a.Y * f, a.Z * f);
    public static Vector3 operator *(float f, Vector3 a) => new(a.X * f, a.Y * f, a.Z * f);
    public static Vector3 operator /(Vector3 a, float f) => new(a.X / f, a.Y / f, a.Z / f);
    /// <summary>
    /// Squared 1e-5, the greatest distance that still passes for equal. A NaN in either operand
    /// makes this false.
    /// </summary>
    public static bool operator ==(Vector3 a, Vector3 b) => (a - b).LengthSquared < 1e-10f;
    public static bool operator !=(Vector3 a, Vector3 b) => !(a == b);

    public static implicit operator System.Numerics.Vector3(Vector3 v) => new(v.X, v.Y, v.Z);
    public static implicit operator Vector3(System.Numerics.Vector3 v) => new(v.X, v.Y, v.Z);

    public readonly void Deconstruct(out float x, out float y, out float z) => (x, y, z) = (X, Y, Z);

    /// <summary>
    /// Stricter than ==, to match GetHashCode: (0, 0, 0) and (0.000001, 0, 0) are equal by the
    /// operator but not here.
    /// </summary>
    public readonly bool Equals(Vector3 other) => X.Equals(other.X) && Y.Equals(other.Y) && Z.Equals(other.Z);
    public override readonly bool Equals(object? other) => other is Vector3 v && Equals(v);
    public override readonly int GetHashCode() => HashCode.Combine(X, Y, Z);
    public override readonly string ToString() => FormattableString.Invariant($"({X:0.00}, {Y:0.00}, {Z:0.00})");
}
