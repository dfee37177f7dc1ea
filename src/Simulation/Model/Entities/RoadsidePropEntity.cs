using Simulation.Collision;

namespace Simulation.Model.Entities;

/// <summary>A thing beside the road that stands in nobody's way.</summary>
public sealed class RoadsidePropEntity : ColliderSandboxDataChildEntity
{
    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Nothing;
}
