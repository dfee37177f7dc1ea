using Simulation.Model;

namespace Simulation.Collision;

/// <summary>A shape that can stand in the way of others.</summary>
public interface ICollider
{
    /// <summary>Who carries the shape around; none for one that stands still.</summary>
    SandboxDataChildEntity? Parent { get; set; }

    Vector3 GetWorldPosition();
}
