using Simulation.Model;

namespace Simulation.Collision;

/// <summary>Stands in nobody's way.</summary>
public sealed class NonCollider : ICollider
{
    public SandboxDataChildEntity? Parent { get; set; }

    public Vector3 GetWorldPosition() => new(500, 0, 500);
}
