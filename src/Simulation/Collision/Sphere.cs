/*
 * Tests a ball against other colliders. The centre is kept relative to the parent and the parent's
 * position is added at each read, so the ball follows a parent that moves. Points, rays and other
 * spheres are worked out here, while the remaining kinds are handed the sphere and answer with
 * their own test.
 */
using Simulation.Model.Entities;

namespace Simulation.Collision;

public sealed class Sphere(float radius, SandboxDataChildEntity? parent = null) : ICollider
{
    /// <summary>The place of its centre, seen from the parent.</summary>
    public Vector3 Position { get; set; }

    public float Radius { get; set; } = radius;
    public SandboxDataChildEntity? Parent { get; set; } = parent;

    public float RadiusSquared => Radius * Radius;
    public Vector3 WorldPos => Position + ParentPos;
    /// <summary>
    /// Only the parent's position counts, not its rotation. Without a parent, Position is already
    /// the place in the world.
    /// </summary>
    public Vector3 ParentPos => Parent?.Position ?? Vector3.Zero;

    /// <summary>Around the middle of some points; not the smallest one for more than two.</summary>
    public static Sphere SurroundingSphere(IReadOnlyCollection<Vector3> points)
    {
        // Aggregate without a start value throws on an empty collection, so no points give a
        // sphere of radius 0.
        if (points.Count == 0) return new(0);
        var middle = points.Aggregate((sum, point) => sum + point) / points.Count;
        // For points at x = 0, 1 and 5 the middle is 2 and the farthest point is 3 away, so the
        // radius is 3.
        return new(points.Max(point => Vector3.Distance(middle, point))) { Position = middle };
    }

    public bool CollidesWith(Vector3 point) => (WorldPos - point).LengthSquared <= RadiusSquared;
    public bool CollidesWith(Box box) => box.CollidesWith(this);
    public bool CollidesWith(OBB box) => box.CollidesWith(this);

    /// <summary>Touching counts.</summary>
    public bool CollidesWith(Sphere other) => MathHelpers.SphereOverlapSqr(WorldPos, Radius, other.WorldPos, other.Radius);

    /// <summary>Asks about the centre alone.</summary>
    public bool CollidesWith(Shape shape) => shape.CollidesWith(WorldPos);

    public bool CollidesWith(Ray ray)
    {
        var toCenter = WorldPos - ray.Origin;
        // The dot product is a distance along the ray only if Direction has length one. Below 0
        // the centre lies behind the start, so the start itself is the closest point.
        var closest = ray.At(MathF.Max(Vector3.Dot(toCenter, ray.Direction), 0));
        return CollidesWith(closest);
    }

    public bool CollidesWith(ICollider? other) => other switch
    {
        NonCollider => false,
        Box box => box.CollidesWith(this),
        Sphere sphere => CollidesWith(sphere),
        RoadCollider road => road.CollidesWith(this),
        SplineCollider preview => preview.CollidesWith(this),
        OBB box => box.CollidesWith(this),
        PlaneCollider plane => plane.CollidesWith(this),
        PointCloud cloud => cloud.CollidesWith(this),
        Shape shape => shape.CollidesWith(this),
        _ => ICollider.ReportUntested(other),
    };

    public Vector3 GetWorldPosition() => WorldPos;
}
