using Simulation.Model;

namespace Simulation.Collision;

public sealed partial class Sphere(float radius, SandboxDataChildEntity? parent = null) : ICollider
{
    public Vector3 Position { get; set; }
    public float Radius { get; set; } = radius;
    public SandboxDataChildEntity? Parent { get; set; } = parent;

    public Vector3 GetWorldPosition() => Position + (Parent?.Position ?? Vector3.Zero);
}
