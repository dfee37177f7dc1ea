using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Protocol;

namespace Simulation.Roads;

/// <summary>Where roads meet, or where one ends in the open.</summary>
public sealed partial class RoadJunctionData : SandboxDataChildNode
{
    public const float ColliderSize = 3.5f;

    public RoadJunctionData() { }

    private RoadJunctionData(SandboxData sandbox, Serialized data) : base(sandbox, data) => sandbox.Junctions.Add(this);

    public static RoadJunctionData Create(SandboxData sandbox, Serialized data) => new(sandbox, data);

    public static RoadJunctionData Create(SandboxData sandbox, RoadJunctionCreationParam data) => throw new NotSupportedException("No road can be built yet");

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Roads;
    public override ICollider ColliderGetNew() => new Sphere(ColliderSize, this);
    public override bool IsSnapValid() => RoadConnections.Count < Parameters.Current.JunctionMaxConnections;
    public override float GetColliderSize() => Parameters.Current.SnapRadiusJunction;
    public override bool AllowRoadSnapping() => RoadConnections.Count <= Parameters.Current.JunctionMaxConnections;
    public override void Stash() => Logger.LogError("Road Junction stashing not allowed");

    /// <summary>Puts the junction where its first road says that it is.</summary>
    public void UpdatePosition() => Position = RoadConnections[0].WorldPosition;
}
