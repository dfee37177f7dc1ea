using Simulation.Protocol.Payloads.Traffic;

namespace Simulation.Roads;

/// <summary>Ties the ends of a road that the player built into the network.</summary>
public static class RoadSnap
{
    /// <summary>Tells what one end of a new road needs: an existing node, or a junction that is made with the road.</summary>
    /// <param name="target">The thing that the end sticks to; none for an open end.</param>
    /// <param name="roadPos">The end, 0 or 1.</param>
    /// <param name="road">Not in the world yet.</param>
    /// <param name="createdJunctions">Takes the new junction.</param>
    /// <param name="oldNodes">Takes the identifier of the existing node.</param>
    public static void AddData(IRoadSnapTarget? target, float roadPos, RoadData road, List<RoadJunctionCreationParam> createdJunctions, List<int> oldNodes)
    {
        if (target is not (null or RoadConnection))
        {
            oldNodes.Add(target.GetID());
            return;
        }

        var junction = new RoadJunctionData { Position = road.GetWorldPoint(roadPos) };
        junction.RoadConnections.Add(RoadConnection.CreateFromRoadPosition(road, roadPos));
        if (target is RoadConnection onOtherRoad) junction.RoadConnections.Add(onOtherRoad);
        createdJunctions.Add(RoadJunctionCreationParam.From(junction));
    }

    /// <summary>Whether a road end sticks to something else now; letting go is no such change.</summary>
    public static bool CheckChanged(IRoadSnapTarget? newSnap, IRoadSnapTarget? oldSnap) => newSnap is not null && newSnap.GetID() != oldSnap?.GetID();
}
