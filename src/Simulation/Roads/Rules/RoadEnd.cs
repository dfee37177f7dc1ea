using Simulation.Model.Entities;

namespace Simulation.Roads.Rules;

/// <summary>One end of a road in the making: what it sticks to, and how that stands in the world.</summary>
public sealed class RoadEnd
{
    /// <summary>The thing that it sticks to; none for an open end.</summary>
    public IRoadSnapTarget? Target { get; private set; }

    public Vector3 Position { get; private set; }

    /// <summary>The rules turn a building towards its road; whoever shows the building takes this over.</summary>
    public Quaternion Rotation { get; set; } = Quaternion.Identity;

    /// <summary>A rule has set the knot beside this end; others leave it there.</summary>
    public bool IsHelperFixed { get; set; }

    /// <summary>As the target stands in the world. Only nodes have a place that the rules ask for.</summary>
    public void StickTo(IRoadSnapTarget? target)
    {
        if (target is SandboxDataChildNode node) StickTo(node, node.Position, node.Rotation);
        else StickTo(target, Vector3.Zero, Quaternion.Identity);
    }

    public void StickTo(IRoadSnapTarget? target, Vector3 position, Quaternion rotation) => (Target, Position, Rotation) = (target, position, rotation);
}
