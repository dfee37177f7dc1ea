/*
 * Represents a node that roads join, and keeps the sandbox's junction list in step with it. Both
 * Create methods end in the private constructor, which enters the junction in that list; Delete
 * takes it out again. A junction created from an order is also announced to the presenters, as is
 * a later change of its roads. Losing a road can delete the junction itself, so callers of
 * DisconnectRoad must not count on it afterwards.
 */
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Protocol.Payloads.Traffic;

namespace Simulation.Roads;

/// <summary>Where roads meet, or where one ends in the open.</summary>
public sealed partial class RoadJunctionData : SandboxDataChildNode
{
    public const float ColliderSize = 3.5f;

    /// <summary>
    /// Enters no sandbox list; RoadSnap fills such a junction only to derive a creation order from
    /// it.
    /// </summary>
    public RoadJunctionData() { }

    private RoadJunctionData(SandboxData sandbox, Serialized data) : base(sandbox, data) => sandbox.Junctions.Add(this);

    /// <summary>The only road that is left here goes on both ways.</summary>
    private bool IsInMiddleOfRoad => RoadConnections is [var last] && last.Milepost > 1 && last.Milepost < last.Road.Spline.Length - 1;

    public static RoadJunctionData Create(SandboxData sandbox, Serialized data) => new(sandbox, data);

    public static RoadJunctionData Create(SandboxData sandbox, RoadJunctionCreationParam data)
    {
        var junction = Create(sandbox, new Serialized(data));
        Presenters.Entities.Created(junction, withOverlay: true);
        return junction;
    }

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Roads;
    public override ICollider ColliderGetNew() => new Sphere(ColliderSize, this);
    /// <summary>
    /// A junction at the maximum is full, and ConnectedRule then forbids the road with
    /// ConnectionsExceeded.
    /// </summary>
    public override bool IsSnapValid() => RoadConnections.Count < Parameters.Current.JunctionMaxConnections;
    /// <summary>
    /// CollidesRule hands this to the road's collider for an end that sticks here, so the snap
    /// radius counts there, not ColliderSize.
    /// </summary>
    public override float GetColliderSize() => Parameters.Current.SnapRadiusJunction;
    public override bool AllowRoadSnapping() => RoadConnections.Count <= Parameters.Current.JunctionMaxConnections;
    public override void Stash() => Logger.LogError("Road Junction stashing not allowed");

    /// <summary>Puts the junction where its first road says that it is.</summary>
    public void UpdatePosition() => Position = RoadConnections[0].WorldPosition;

    public override RoadConnection ConnectToRoad(RoadData road)
    {
        var connection = base.ConnectToRoad(road);
        Presenters.Roads.JunctionChanged(this);
        return connection;
    }

    /// <summary>A junction that joins nothing any more disappears.</summary>
    public override void DisconnectRoad(RoadData road)
    {
        base.DisconnectRoad(road);
        // Tested after the base call, on the roads that are left: a sole road of length 100 with
        // milepost 40 passes through, so the junction goes; at milepost 0.5 it stays as that
        // road's end.
        if (RoadConnections.Count == 0 || IsInMiddleOfRoad) Delete();
        else Presenters.Roads.JunctionChanged(this);
    }

    public override void Delete()
    {
        Sandbox.Junctions.Remove(this);
        base.Delete();
    }
}
