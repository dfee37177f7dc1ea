/*
 * Treats what lies under height 0 as solid by comparing heights alone, so x, z and Parent play no
 * part. A point or box must go below 0, while a sphere already counts when it touches 0.
 */
using Simulation.Model.Entities;

namespace Simulation.Collision;

/// <summary>Everything below height 0.</summary>
public sealed class GroundCollider : ICollider
{
    public SandboxDataChildEntity? Parent { get; set; }

    public bool CollidesWith(Vector3 point) => point.Y < 0;
    public bool CollidesWith(Box box) => box.Min.Y < 0;
    public bool CollidesWith(Sphere sphere) => sphere.WorldPos.Y <= sphere.Radius;

    public bool CollidesWith(ICollider? other) => other switch
    {
        Sphere sphere => CollidesWith(sphere),
        Box box => CollidesWith(box),
        null => false,
        _ => ICollider.ReportUntested(other),
    };

    public Vector3 GetWorldPosition() => new(500, 0, 500);
}
