/*
 * Answers false to each test, so an entity that blocks nothing can still carry a collider instead
 * of null, which ICollider reports as an error. Box and OBB likewise answer false when they meet
 * one.
 */
using Simulation.Model.Entities;

namespace Simulation.Collision;

/// <summary>Stands in nobody's way.</summary>
public sealed class NonCollider : ICollider
{
    public SandboxDataChildEntity? Parent { get; set; }

    public bool CollidesWith(Vector3 point) => false;
    public bool CollidesWith(Box box) => false;
    public bool CollidesWith(Ray ray) => false;
    public bool CollidesWith(Sphere sphere) => false;
    public bool CollidesWith(Shape shape) => false;
    public bool CollidesWith(RoadCollider road) => false;
    public bool CollidesWith(SplineCollider preview) => false;
    public bool CollidesWith(ICollider? other) => false;

    public Vector3 GetWorldPosition() => new(500, 0, 500);
}
