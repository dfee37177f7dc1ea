using Simulation.Model.Entities;

namespace Simulation.Collision;

/// <summary>Everything on the far side of a plane is solid.</summary>
public sealed class PlaneCollider(Plane plane) : ICollider
{
    public Plane Plane { get; set; } = plane;
    public SandboxDataChildEntity? Parent { get; set; }

    public bool CollidesWith(Vector3 point) => Plane.DistanceTo(point) <= 0;
    public bool CollidesWith(Sphere sphere) => Plane.DistanceTo(sphere.WorldPos) < sphere.Radius;

    /// <summary>Only a box that the plane cuts.</summary>
    public bool CollidesWith(Box box) => MathF.Abs(Plane.DistanceTo(box.WorldPos)) <= Vector3.Dot(Plane.Normal.Abs(), box.HalfSize);

    public Vector3 GetWorldPosition() => -Plane.Distance * Plane.Normal;
}
