using Simulation.Collision;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Protocol.Payloads.Traffic;

namespace Simulation.Roads.Rules;

/// <summary>
/// A road in the making. Its curve has three knots (start, middle, end), or five when it is long: then a helper stands
/// beside each end.
/// </summary>
public sealed class RoadDraft(SandboxData sandbox, Spline spline)
{
    // The order counts: what a rule moves is seen by those after it.
    private static readonly RoadRule[] Rules =
    [
        new ModifyKnotsCountRule(),
        new LerpMiddlePointRule(),
        new LerpKnotsRule(),
        new RotateFacilitiesRule(),
        new LerpKnotsRule(),
        new RotateFacilitiesRule(),
        new ForceRoadDirection(),
        new JunctionRule(isStart: true),
        new JunctionRule(isStart: false),
        new RotateFacilitiesRule(),
        new LengthRule(),
        new KnotsDistanceRule(),
        new ConnectedRule(),
        new SameRoadRule(),
        new CollidesRule(),
        new SelfCollisionRule(),
    ];

    public SandboxData Sandbox { get; } = sandbox;

    /// <summary>Its knots are places in the world.</summary>
    public Spline Spline { get; } = spline;

    public SplineCollider Collider { get; } = new(spline);
    public RoadEnd Start { get; } = new();
    public RoadEnd End { get; } = new();

    /// <summary>The knot that the player moved last; -1 for none.</summary>
    public int MoveIndex { get; set; } = -1;

    /// <summary>The player has put the middle knot somewhere; it no longer keeps to the middle by itself.</summary>
    public bool MovedMiddlePoint { get; set; }

    public BuildStatus Status { get; set; }

    /// <summary>The things that are in the way.</summary>
    public Dictionary<SandboxDataChildEntity, ColliderDataLayer> Collisions { get; } = [];

    public bool IsAllowed => (Status & BuildStatus.Forbidden) == 0;

    /// <summary>Bends the road as the rules want it, up to the first one that forbids it.</summary>
    public void Validate()
    {
        Collisions.Clear();
        Status = BuildStatus.None;
        Start.IsHelperFixed = End.IsHelperFixed = false;
        foreach (var rule in Rules)
            if (rule.ActRule(this) == RoadRule.ModifyResult.Error) break;
        Spline.Recompute();
    }

    /// <summary>Makes the order that builds the road. The knots are no places in the world any more then.</summary>
    public RoadCreationParam Finish()
    {
        SplineHelpers.MoveToLocal(Spline);
        Spline.Recompute();
        var road = new RoadData(Spline);
        List<int> nodes = [];
        List<RoadJunctionCreationParam> junctions = [];
        RoadSnap.AddData(Start.Target, 0, road, junctions, nodes);
        RoadSnap.AddData(End.Target, 1, road, junctions, nodes);
        return new() { Position = Spline.SplinePosition, Spline = Spline, ConnectedNodes = nodes, CreatedJunctions = junctions };
    }
}
