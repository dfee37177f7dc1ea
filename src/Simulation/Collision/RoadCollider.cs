using Simulation.Model;
using Simulation.Roads;

namespace Simulation.Collision;

/// <summary>The surface of a road.</summary>
public sealed partial class RoadCollider(RoadData road) : ICollider
{
    public RoadData RoadData { get; } = road;
    public SandboxDataChildEntity? Parent { get; set; } = road;

    public Vector3 GetWorldPosition() => RoadData.Position;
}
