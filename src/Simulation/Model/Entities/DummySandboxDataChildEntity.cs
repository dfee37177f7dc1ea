using Simulation.Collision;

namespace Simulation.Model.Entities;

/// <summary>Carries a fixed outline of the world, such as its border or a lake, in the collision index.</summary>
public sealed class DummySandboxDataChildEntity : SandboxDataChildEntity
{
    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Ground;
}
