using System.Globalization;
using Simulation.Roads;

namespace Simulation.Model.Entities;

public abstract partial class SandboxDataChildNode
{
    // Searches run one after the other on the thread of the simulation; they share their scratch.
    private static readonly RouteFrontier Frontier = new();
    private static int _lastFlood;

    private int _reachedByFlood;
    private int _visitedByFlood;
    private float _floodDistance;

    // The table of a target holds how each node gets there, by the places of the nodes at the last rebuild. So one search
    // writes into one table, and nothing is made anew at the next rebuild.
    private RouteHeading[] _waysHere = [];
    private int _tablePlace;
    private int _tableVersion;

    /// <summary>The next nodes along each connected road: the one behind, then the one ahead.</summary>
    public List<RouteHeading> Neighbors { get; } = [];

    /// <summary>The shortest way to each node that can be reached, in the order of the world's nodes.</summary>
    public IEnumerable<(SandboxDataChildNode Target, RouteHeading Heading)> KnownRoutes
    {
        get
        {
            foreach (var target in Sandbox.DataChildNodeList)
                if (GetHeadingTo(target) is { } heading) yield return (target, heading);
        }
    }

    /// <summary>First pass of a rebuild: who is next on each road. The order follows the stored mileposts, the distances are measured afresh.</summary>
    /// <param name="place">The index of the node among all nodes.</param>
    internal void ImportNeighbors(int place)
    {
        _tablePlace = place;
        _tableVersion = Sandbox.RouteTablesVersion;
        Neighbors.Clear();
        foreach (var connection in RoadConnections)
        {
            var road = connection.Road;
            var index = road.Nodes.IndexOf(this);
            if (index < 0)
            {
                LogError("integrity failure, a road connection to a road that I am not on,", road);
                continue;
            }

            var mileposts = road.MeasureNodes(_tableVersion);
            if (index > 0) Neighbors.Add(new(road, road.Nodes[index - 1], mileposts[index] - mileposts[index - 1]));
            if (index + 1 < road.Nodes.Count) Neighbors.Add(new(road, road.Nodes[index + 1], mileposts[index + 1] - mileposts[index]));
        }
    }

    /// <summary>Second pass of a rebuild: finds the shortest way here from every node that a road leads to.</summary>
    internal void AdvertiseYourself()
    {
        if (_waysHere.Length == Sandbox.DataChildNodeList.Count) Array.Clear(_waysHere);
        else _waysHere = new RouteHeading[Sandbox.DataChildNodeList.Count];

        var flood = ++_lastFlood;
        Frontier.Clear();
        _visitedByFlood = flood;
        OfferNeighbors(flood, 0);
        while (Frontier.TryPop(out var step))
            if (step.DestNode._visitedByFlood != flood) step.DestNode.NewNodeAnnouncement(flood, this, new(step.Road, step.SourceNode!, step.Key));
    }

    /// <summary>Gives none when no road leads there, or when one of the two is newer than the tables.</summary>
    public RouteHeading? GetHeadingTo(SandboxDataChildNode target)
    {
        if (target._tableVersion != _tableVersion || _tablePlace >= target._waysHere.Length) return null;
        var heading = target._waysHere[_tablePlace];
        return heading.Road is null ? null : heading;
    }

    /// <summary>The way to the nearest node of a kind; among equally near ones the first of the world's nodes.</summary>
    public RouteHeadingTarget<T>? GetHeadingTo<T>() where T : SandboxDataChildNode
    {
        RouteHeadingTarget<T>? nearest = null;
        foreach (var node in Sandbox.DataChildNodeList)
            if (node is T target && GetHeadingTo(target) is { } heading && !(nearest?.Distance <= heading.Distance))
                nearest = new(target, heading);
        return nearest;
    }

    /// <summary>Whether any way leads there that leaves out a road.</summary>
    public bool RouteExists(SandboxDataChildNode targetNode, RoadData? excludedRoad)
    {
        if (targetNode == this) return true;

        HashSet<SandboxDataChildNode> seen = [this];
        Stack<SandboxDataChildNode> open = new([this]);
        while (open.TryPop(out var node))
            foreach (var neighbor in node.Neighbors)
            {
                if (neighbor.Road == excludedRoad || !seen.Add(neighbor.Node)) continue;
                if (neighbor.Node == targetNode) return true;
                open.Push(neighbor.Node);
            }
        return false;
    }

    /// <summary>The stretches of road on the known way; none without one.</summary>
    public List<RoadArc> GetRoadArcsTo(SandboxDataChildNode target)
    {
        List<RoadArc> arcs = [];
        var node = this;
        while (node != target)
        {
            if (node.GetHeadingTo(target) is not { } heading)
            {
                Engine.Logs.Log.Line("No known route");
                return [];
            }
            arcs.Add(new(heading.Road, node.GetMilepost(heading.Road), heading.Node.GetMilepost(heading.Road)));
            node = heading.Node;
        }
        return arcs;
    }

    /// <summary>Every stretch of road that lies within a range of a point on a road, measured along the roads.</summary>
    public static List<RoadArc> GetRoadArcsInRange(RoadConnection roadConnection, float range)
    {
        List<RoadArc> arcs = [];
        var (road, start) = (roadConnection.Road, roadConnection.Milepost);
        var (low, high) = roadConnection.GetClosestNodes();
        Frontier.Clear();

        if (low is not null)
        {
            var milepost = low.GetMilepost(road);
            var left = range - (start - milepost);
            if (left >= 0) Frontier.Push(-left, high, road, low);
            arcs.Add(new(road, left >= 0 ? milepost : start - range, start));
        }
        if (high is not null)
        {
            var milepost = high.GetMilepost(road);
            var left = range - (milepost - start);
            if (left >= 0) Frontier.Push(-left, low, road, high);
            arcs.Add(new(road, start, left >= 0 ? milepost : start + range));
        }

        // The one with the most range left goes first, so its key is the range below zero.
        HashSet<SandboxDataChildNode> visited = [];
        while (Frontier.TryPop(out var step))
            if (visited.Add(step.DestNode))
                step.DestNode.AppendArcsInRange(arcs, visited, step.SourceNode, -step.Key);
        return arcs;
    }

    public void AppendNeighborInfoTo(List<string> lines)
    {
        foreach (var heading in Neighbors)
            lines.Add(string.Create(CultureInfo.InvariantCulture, $"To {heading.Node} via {heading.Road} distance {heading.Distance:F1}"));
    }

    public void AppendKnownRoutesInfoTo(List<string> lines, bool listJunctions)
    {
        foreach (var (target, heading) in KnownRoutes)
            if (target is not RoadJunctionData || listJunctions)
                lines.Add(string.Create(CultureInfo.InvariantCulture, $"To {target} distance {heading.Distance:F1} through {heading.Node}"));
    }

    /// <summary>A flood has come here by the shortest way, and goes on from here.</summary>
    private void NewNodeAnnouncement(int flood, SandboxDataChildNode originNode, RouteHeading newRouteInfo)
    {
        _visitedByFlood = flood;
        originNode._waysHere[_tablePlace] = newRouteInfo;
        OfferNeighbors(flood, newRouteInfo.Distance);
    }

    /// <summary>Puts the neighbours on the list of a search, except those to which an earlier and no longer way leads: that one would win anyway.</summary>
    private void OfferNeighbors(int flood, float distanceHere)
    {
        foreach (var neighbor in Neighbors)
        {
            var node = neighbor.Node;
            var distance = distanceHere + neighbor.Distance;
            if (node._visitedByFlood == flood || node._reachedByFlood == flood && node._floodDistance <= distance) continue;
            node._reachedByFlood = flood;
            node._floodDistance = distance;
            Frontier.Push(distance, this, neighbor.Road, node);
        }
    }

    private void AppendArcsInRange(List<RoadArc> arcs, HashSet<SandboxDataChildNode> visited, SandboxDataChildNode? cameFrom, float range)
    {
        foreach (var neighbor in Neighbors)
        {
            if (neighbor.Node == cameFrom || visited.Contains(neighbor.Node)) continue;

            var (from, to) = (GetMilepost(neighbor.Road), neighbor.Node.GetMilepost(neighbor.Road));
            var left = range - MathF.Abs(from - to);
            if (left >= 0) Frontier.Push(-left, this, neighbor.Road, neighbor.Node);
            arcs.Add(new(neighbor.Road, from, left >= 0 ? to : from < to ? from + range : from - range));
        }
    }
}
