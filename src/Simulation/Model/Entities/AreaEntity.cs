using Simulation.Collision;

namespace Simulation.Model.Entities;

/// <summary>Keeps roads and buildings out of an area that is still locked.</summary>
public sealed class AreaEntity : ColliderSandboxDataChildEntity
{
    public SandboxAreaData? Area { get; set; }

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Ground;
}
