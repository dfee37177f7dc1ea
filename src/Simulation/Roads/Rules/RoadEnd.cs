namespace Simulation.Roads.Rules;

/// <summary>One end of a road in the making: what it sticks to, and how that stands in the world.</summary>
public sealed class RoadEnd
{
    /// <summary>None for an open end.</summary>
    public IRoadSnapTarget? Target { get; private set; }

    public Vector3 Position { get; private set; }

    /// <summary>The rules turn a building towards its road; whoever shows the building takes this over.</summary>
    public Quaternion Rotation { get; set; } = Quaternion.Identity;

    /// <summary>A rule has set the knot beside this end; others leave it there.</summary>
    public bool IsHelperFixed { get; set; }

    public void StickTo(IRoadSnapTarget? target, Vector3 position, Quaternion rotation) => (Target, Position, Rotation) = (target, position, rotation);
}
