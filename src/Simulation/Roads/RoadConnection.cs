using System.Globalization;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Roads;

/// <summary>Where a node sits on a road.</summary>
public sealed partial class RoadConnection : IRoadSnapTarget
{
    private RoadConnection(RoadData road, float milepost, float roadPosition, Vector3? worldPosition = null)
    {
        Road = road;
        Milepost = milepost;
        RoadPosition = Math.Clamp(roadPosition, 0, 1);
        WorldPosition = worldPosition ?? road.GetWorldPoint(RoadPosition);
    }

    /// <summary>Distance along the road from its start.</summary>
    public float Milepost { get; }

    public RoadData Road { get; }

    /// <summary>The same place as a parameter of the road's curve, 0 to 1.</summary>
    public float RoadPosition { get; }

    public Vector3 WorldPosition { get; }
    public bool IsSnapped { get; private set; }

    public static RoadConnection Create(SandboxData sandbox, Serialized data) =>
        CreateFromMilepost(sandbox.FindRoad(data.Road) ?? throw new ArgumentException($"There is no road {data.Road}"), data.Milepost);

    /// <summary>At the point of the road that lies closest.</summary>
    public static RoadConnection Create(RoadData road, Vector3 worldPosition) => CreateFromRoadPosition(road, road.GetClosestPoint(worldPosition));

    public static RoadConnection Create(RoadData road, Vector3 worldPosition, float roadPosition) =>
        new(road, road.RoadPositionToMilepost(roadPosition), roadPosition, worldPosition);

    public static RoadConnection CreateFromRoadPosition(RoadData road, float roadPosition) =>
        new(road, road.RoadPositionToMilepost(roadPosition), roadPosition);

    public static RoadConnection CreateFromMilepost(RoadData road, float milepost) => new(road, milepost, road.MilepostToRoadPosition(milepost));

    /// <summary>The nodes right before and after this place on its road.</summary>
    public ClosestNodes GetClosestNodes()
    {
        var probe = new RoadJunctionData();
        probe.RoadConnections.Add(this);
        var index = Road.Nodes.IndexOf(probe);
        // Not found, the search tells where the probe would stand.
        var (low, high) = index < 0 ? (~index - 1, ~index) : (index - 1, index + 1);
        return new(low >= 0 ? Road.Nodes[low] : null, high < Road.Nodes.Count ? Road.Nodes[high] : null);
    }

    public bool IsSnapValid() => true;
    public void OnSnapReceived(Vector3 from) => IsSnapped = true;
    public void OnSnapReleased() => IsSnapped = false;
    public int GetID() => Road.ID;
    public List<IRoadSnapTarget> GetRelatedTargets() => [this];
    public float GetColliderSize() => Parameters.GetMaxHalfRoadWidth();
    public bool HasLoadingStation() => false;

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Road} mp {Milepost:F1}");

    public readonly record struct ClosestNodes(SandboxDataChildNode? LowSideNode, SandboxDataChildNode? HighSideNode);
}
