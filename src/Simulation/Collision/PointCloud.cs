/*
 * Moves each point by the parent's position and hands it to the other shape's own point test,
 * stopping at the first hit; an empty cloud hits nothing.
 */
using Simulation.Model.Entities;

namespace Simulation.Collision;

/// <summary>Collides with whatever holds one of its points.</summary>
public sealed class PointCloud(List<Vector3> points, SandboxDataChildEntity? parent = null) : ICollider
{
    /// <summary>
    /// Compared with a squared distance, so points up to about 0.0003 apart count as the same.
    /// </summary>
    private const float SamePlace = 1e-7f;

    /// <summary>From the parent.</summary>
    public List<Vector3> Points { get; } = points;

    public SandboxDataChildEntity? Parent { get; set; } = parent;

    public bool CollidesWith(Vector3 point) => HasPoint(own => (own - point).LengthSquared < SamePlace);
    public bool CollidesWith(Box box) => HasPoint(box.CollidesWith);
    public bool CollidesWith(Sphere sphere) => HasPoint(sphere.CollidesWith);
    /// <summary>
    /// The other shape must have a point test, or the default in ICollider throws.
    /// </summary>
    public bool CollidesWith(ICollider? other) => other is not null && HasPoint(other.CollidesWith);

    public Vector3 GetWorldPosition() => Parent?.Position ?? Vector3.Zero;

    private bool HasPoint(Predicate<Vector3> isHit)
    {
        foreach (var point in Points)
            if (isHit(point + GetWorldPosition())) return true;
        return false;
    }
}
