/*
 * Stores a box as centre and half size, and derives its corners from them on demand. Growing to
 * take in a point or box goes through corners and back by FromCorners, which moves the centre too.
 * Containment and distance queries work on the corners, with the faces counted as inside.
 */
namespace Engine.Values;

/// <summary>An upright box in the world, by its centre and half its size.</summary>
public struct Bounds(Vector3 center, Vector3 size) : IEquatable<Bounds>
{
    public Vector3 Center = center;
    public Vector3 Extents = size / 2;

    public Vector3 Size
    {
        readonly get => Extents * 2;
        // Keeps the centre, so the box grows or shrinks on both sides.
        set => Extents = value / 2;
    }

    public readonly Vector3 Min => Center - Extents;
    public readonly Vector3 Max => Center + Extents;

    public static Bounds FromCorners(Vector3 min, Vector3 max) => new((min + max) / 2, max - min);

    /// <summary>True for two boxes, each given by its corners, that share room or touch.</summary>
    public static bool Overlap(Vector3 min, Vector3 max, Vector3 low, Vector3 high) =>
        min.X <= high.X && max.X >= low.X && min.Y <= high.Y && max.Y >= low.Y && min.Z <= high.Z && max.Z >= low.Z;

    public void Encapsulate(Vector3 point) => this = FromCorners(Vector3.Min(Min, point), Vector3.Max(Max, point));
    public void Encapsulate(Bounds other) => this = FromCorners(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));
    /// <summary>
    /// The amount is added to the whole size: 2 moves each face out by 1.
    /// </summary>
    public void Expand(float amount) => Extents += Vector3.One * (amount / 2);

    /// <summary>
    /// The point is treated as a box whose corners coincide.
    /// </summary>
    public readonly bool Contains(Vector3 p) => Overlap(Min, Max, p, p);

    /// <summary>
    /// Clamps each axis on its own; a point inside comes back unchanged, which makes its squared
    /// distance 0.
    /// </summary>
    public readonly Vector3 ClosestPoint(Vector3 p) => Vector3.Min(Vector3.Max(p, Min), Max);
    public readonly float SquaredDistance(Vector3 p) => (ClosestPoint(p) - p).LengthSquared;

    /// <summary>
    /// Narrows the stretch near to far by each axis's pair of faces; the ray misses once it is
    /// empty. Distance counts in lengths of the direction, and is negative when the origin is
    /// inside: for faces at -1 and 1, a unit ray from -3 gives 2, from 0 gives -1.
    /// </summary>
    public readonly bool IntersectRay(Ray ray, out float distance)
    {
        distance = 0;
        float near = float.NegativeInfinity, far = float.PositiveInfinity;
        Vector3 min = Min, max = Max;
        if (!Slab(ray.Origin.X, ray.Direction.X, min.X, max.X) || !Slab(ray.Origin.Y, ray.Direction.Y, min.Y, max.Y)
            || !Slab(ray.Origin.Z, ray.Direction.Z, min.Z, max.Z)) return false;
        // The box lies wholly behind the origin.
        if (far < 0) return false;
        distance = near;
        return true;

        bool Slab(float origin, float way, float low, float high)
        {
            // A ray parallel to these faces never crosses them, so the origin alone decides; this
            // also avoids dividing by zero.
            if (way == 0) return origin >= low && origin <= high;
            float a = (low - origin) / way, b = (high - origin) / way;
            near = MathF.Max(near, MathF.Min(a, b));
            far = MathF.Min(far, MathF.Max(a, b));
            return near <= far;
        }
    }

    public static bool operator ==(Bounds a, Bounds b) => a.Center == b.Center && a.Extents == b.Extents;
    public static bool operator !=(Bounds a, Bounds b) => !(a == b);

    public readonly bool Equals(Bounds other) => Center.Equals(other.Center) && Extents.Equals(other.Extents);
    public override readonly bool Equals(object? other) => other is Bounds b && Equals(b);
    public override readonly int GetHashCode() => HashCode.Combine(Center, Extents);
    public override readonly string ToString() => $"{Center} +- {Extents}";
}
