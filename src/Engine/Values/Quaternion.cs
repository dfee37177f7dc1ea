/*
 * Builds rotations from angles, an axis or directions, combines and blends them, and turns vectors
 * by them. In a product the right factor applies first. Inverse and the vector product assume
 * length 1, which the builders yield up to rounding; the constructor takes its parts as they are,
 * so call Normalized on parts from elsewhere.
 */
namespace Engine.Values;

/// <summary>A rotation in the left-handed world. Euler angles are degrees and apply about z first, then x, then y.</summary>
public struct Quaternion(float x, float y, float z, float w) : IEquatable<Quaternion>
{
    public float X = x;
    public float Y = y;
    public float Z = z;
    public float W = w;

    public static Quaternion Identity => new(0, 0, 0, 1);

    /// <summary>Read back between 0 and 360; what lies a hair below 0 or below 360 snaps to the near side of 0.</summary>
    public readonly Vector3 EulerAngles
    {
        get
        {
            var (x, y, z, w) = (X, Y, Z, W);
            // Dividing by the squared length lets the angles come out right for a quaternion that
            // isn't of length 1.
            var size = x * x + y * y + z * z + w * w;
            // The sine of the turn about x.
            var lift = 2 * (w * x - y * z) / size;
            Vector3 radians;
            // Looking straight up or down, y and z turn about the same line and can't be told
            // apart, so the whole turn goes to y and z becomes 0.
            if (lift > 0.99999f) radians = new(MathF.PI / 2, 2 * MathF.Atan2(y, x), 0);
            else if (lift < -0.99999f) radians = new(-MathF.PI / 2, -2 * MathF.Atan2(y, x), 0);
            else
                radians = new(
                    MathF.Asin(lift),
                    MathF.Atan2(2 * (w * y + x * z), w * w - x * x - y * y + z * z),
                    MathF.Atan2(2 * (w * z + x * y), w * w - x * x + y * y - z * z));
            return new(Positive(radians.X), Positive(radians.Y), Positive(radians.Z));

            static float Positive(float radians)
            {
                const float hair = 0.005729578f;
                var degrees = radians * Maths.Degrees;
                // -30 becomes 330, while -0.001 stays and 359.999 becomes about -0.001, so noise
                // around 0 doesn't jump by a full circle.
                return degrees < -hair ? degrees + 360 : degrees > 360 - hair ? degrees - 360 : degrees;
            }
        }
    }

    /// <summary>
    /// Negating the axis part undoes the turn only at length 1.
    /// </summary>
    public readonly Quaternion Inverse => new(-X, -Y, -Z, W);

    public readonly Quaternion Normalized
    {
        get
        {
            var length = MathF.Sqrt(Dot(this, this));
            // Too short to hold a direction; dividing would magnify noise or give NaN.
            return length < 1e-10f ? Identity : new(X / length, Y / length, Z / length, W / length);
        }
    }

    public static float Dot(Quaternion a, Quaternion b) => a.X * b.X + a.Y * b.Y + a.Z * b.Z + a.W * b.W;

    public static Quaternion Euler(Vector3 degrees) => Euler(degrees.X, degrees.Y, degrees.Z);

    public static Quaternion Euler(float x, float y, float z)
    {
        // Degrees to radians, then halved, since a quaternion holds the sine and cosine of half
        // the angle.
        var (sx, cx) = MathF.SinCos(x / Maths.Degrees / 2);
        var (sy, cy) = MathF.SinCos(y / Maths.Degrees / 2);
        var (sz, cz) = MathF.SinCos(z / Maths.Degrees / 2);
        return new Quaternion(0, sy, 0, cy) * new Quaternion(sx, 0, 0, cx) * new Quaternion(0, 0, sz, cz);
    }

    public static Quaternion AngleAxis(float degrees, Vector3 axis)
    {
        axis = axis.Normalized;
        if (axis.LengthSquared == 0) return Identity;
        var (sin, cos) = MathF.SinCos(degrees / Maths.Degrees / 2);
        return new(axis.X * sin, axis.Y * sin, axis.Z * sin, cos);
    }

    /// <summary>Opposite ways turn about the vertical axis.</summary>
    public static Quaternion FromTo(Vector3 from, Vector3 to)
    {
        (from, to) = (from.Normalized, to.Normalized);
        if (from.LengthSquared == 0 || to.LengthSquared == 0) return Identity;
        var cos = Vector3.Dot(from, to);
        // For opposite directions the cross product vanishes and gives no axis. Up, flattened at
        // right angles to from, serves instead, or Right when from is itself vertical.
        if (cos < -0.99999f)
        {
            var about = Vector3.ProjectOnPlane(Vector3.Up, from);
            return AngleAxis(180, about.Length > 1e-3f ? about : Vector3.Right);
        }
        var axis = Vector3.Cross(from, to);
        // Adding 1 to the cosine and normalizing halves the angle: at 90 degrees the axis part and
        // W are both 1, and become 0.707, the sine and cosine of 45 degrees.
        return new Quaternion(axis.X, axis.Y, axis.Z, 1 + cos).Normalized;
    }

    public static Quaternion Look(Vector3 forward) => Look(forward, Vector3.Up);

    public static Quaternion Look(Vector3 forward, Vector3 up)
    {
        var z = forward.Normalized;
        if (z.LengthSquared == 0) return Identity;
        var x = Vector3.Cross(up, z).Normalized;
        // Forward runs along up, so no sideways axis follows from them; take the direct turn
        // instead.
        if (x.LengthSquared == 0) return FromTo(Vector3.Forward, z);
        var y = Vector3.Cross(z, x);

        // The three axes form a rotation matrix. Each branch takes a root for a component that is
        // large enough, with s four times that component, so that no division comes near zero.
        // With no turn the trace is 3, s is 4 and W is 1.
        var trace = x.X + y.Y + z.Z;
        if (trace > 0)
        {
            var s = MathF.Sqrt(trace + 1) * 2;
            return new((y.Z - z.Y) / s, (z.X - x.Z) / s, (x.Y - y.X) / s, s / 4);
        }
        if (x.X >= y.Y && x.X >= z.Z)
        {
            var s = MathF.Sqrt(1 + x.X - y.Y - z.Z) * 2;
            return new(s / 4, (x.Y + y.X) / s, (x.Z + z.X) / s, (y.Z - z.Y) / s);
        }
        if (y.Y > z.Z)
        {
            var s = MathF.Sqrt(1 + y.Y - x.X - z.Z) * 2;
            return new((y.X + x.Y) / s, s / 4, (z.Y + y.Z) / s, (z.X - x.Z) / s);
        }
        else
        {
            var s = MathF.Sqrt(1 + z.Z - x.X - y.Y) * 2;
            return new((z.X + x.Z) / s, (z.Y + y.Z) / s, s / 4, (x.Y - y.X) / s);
        }
    }

    public static Quaternion Slerp(Quaternion a, Quaternion b, float t) => SlerpUnclamped(a, b, Maths.Clamp01(t));

    public static Quaternion SlerpUnclamped(Quaternion a, Quaternion b, float t)
    {
        var cos = Dot(a, b);
        // A quaternion and its negative are the same rotation; flipping one makes the blend take
        // the shorter way.
        if (cos < 0) (b, cos) = (new Quaternion(-b.X, -b.Y, -b.Z, -b.W), -cos);
        float partA = 1 - t, partB = t;
        // For nearly equal rotations the sine approaches 0, so the plain linear weights stay in
        // use and the final normalizing corrects the length.
        if (cos < 0.9995f)
        {
            var angle = MathF.Acos(cos);
            var sin = MathF.Sin(angle);
            partA = MathF.Sin(partA * angle) / sin;
            partB = MathF.Sin(partB * angle) / sin;
        }
        return new Quaternion(a.X * partA + b.X * partB, a.Y * partA + b.Y * partB, a.Z * partA + b.Z * partB, a.W * partA + b.W * partB).Normalized;
    }

    public static Quaternion operator *(Quaternion a, Quaternion b) => new(
        a.W * b.X + a.X * b.W + a.Y * b.Z - a.Z * b.Y,
        a.W * b.Y + a.Y * b.W + a.Z * b.X - a.X * b.Z,
        a.W * b.Z + a.Z * b.W + a.X * b.Y - a.Y * b.X,
        a.W * b.W - a.X * b.X - a.Y * b.Y - a.Z * b.Z);

    /// <summary>
    /// Turns the vector with two cross products, without building a matrix.
    /// </summary>
    public static Vector3 operator *(Quaternion q, Vector3 v)
    {
        var axis = new Vector3(q.X, q.Y, q.Z);
        var turn = Vector3.Cross(axis, v) * 2;
        return v + turn * q.W + Vector3.Cross(axis, turn);
    }

    /// <summary>
    /// Tolerant: rotations of length 1 count as equal within about 0.16 degrees. Equals compares
    /// the exact parts, as hashing requires, so the two can disagree.
    /// </summary>
    public static bool operator ==(Quaternion a, Quaternion b) => Dot(a, b) > 0.999999f;
    public static bool operator !=(Quaternion a, Quaternion b) => !(a == b);

    public static implicit operator System.Numerics.Quaternion(Quaternion q) => new(q.X, q.Y, q.Z, q.W);
    public static implicit operator Quaternion(System.Numerics.Quaternion q) => new(q.X, q.Y, q.Z, q.W);

    public readonly bool Equals(Quaternion other) => X.Equals(other.X) && Y.Equals(other.Y) && Z.Equals(other.Z) && W.Equals(other.W);
    public override readonly bool Equals(object? other) => other is Quaternion q && Equals(q);
    public override readonly int GetHashCode() => HashCode.Combine(X, Y, Z, W);
    public override readonly string ToString() => FormattableString.Invariant($"({X:0.000}, {Y:0.000}, {Z:0.000}, {W:0.000})");
}
