using System.Globalization;
using Simulation.Roads;

namespace Simulation.Model;

public abstract partial class SandboxDataChildNode
{
    // Searches run one after the other on the thread of the simulation; they share their scratch.
    private static readonly RouteFrontier Frontier = new();
    private static int _lastFlood;

    private int _reachedByFlood;
    private int _visitedByFlood;
    private float _floodDistance;

    /// <summary>The next nodes along each connected road: the one behind, then the one ahead.</summary>
    public List<RouteHeading> Neighbors { get; } = [];

    /// <summary>The shortest way to each node that can be reached, in the order of the world's nodes.</summary>
    public Dictionary<SandboxDataChildNode, RouteHeading> KnownRoutes { get; } = [];

    /// <summary>First pass of a rebuild: who is next on each road. The order follows the stored mileposts, the distances are measured afresh.</summary>
    public void ImportNeighbors()
    {
        Neighbors.Clear();
        KnownRoutes.Clear();
        foreach (var connection in RoadConnections)
        {
            var road = connection.Road;
            var index = road.Nodes.IndexOf(this);
            if (index < 0)
            {
                LogError("integrity failure, a road connection to a road that I am not on,", road);
                continue;
            }

            var mileposts = road.MeasureNodes(Sandbox.RouteTablesVersion);
            if (index > 0) Neighbors.Add(new(road, road.Nodes[index - 1], mileposts[index] - mileposts[index - 1]));
            if (index + 1 < road.Nodes.Count) Neighbors.Add(new(road, road.Nodes[index + 1], mileposts[index + 1] - mileposts[index]));
        }
    }

    /// <summary>Second pass of a rebuild: every node that a road leads to learns the shortest way here.</summary>
    public void AdvertiseYourself()
    {
        var flood = ++_lastFlood;
        Frontier.Clear();
        _visitedByFlood = flood;
        foreach (var neighbor in Neighbors) Offer(neighbor, neighbor.Distance, flood);

        while (Frontier.TryPop(out var step, out var distance))
        {
            if (step.Destination._visitedByFlood == flood) continue;
            step.Destination._visitedByFlood = flood;
            step.Destination.NewNodeAnnouncement(flood, this, new(step.Road, step.Source!, distance));
        }
    }

    public RouteHeading? GetHeadingTo(SandboxDataChildNode target) => KnownRoutes.GetValueOrDefault(target);

    /// <summary>The way to the nearest node of a kind; among equally near ones the first of the world's nodes.</summary>
    public RouteHeadingTarget<T>? GetHeadingTo<T>() where T : SandboxDataChildNode
    {
        RouteHeading? nearest = null;
        T? target = null;
        foreach (var (node, heading) in KnownRoutes)
            if (node is T candidate && (nearest is null || heading.Distance < nearest.Distance))
                (nearest, target) = (heading, candidate);
        return nearest is null ? null : new(nearest, target!);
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
        while (Frontier.TryPop(out var step, out var key))
            if (visited.Add(step.Destination))
                step.Destination.AppendArcsInRange(arcs, visited, step.Source, -key);
        return arcs;
    }

    public void AppendNeighborInfoTo(List<string> lines)
    {
        foreach (var heading in Neighbors)
            lines.Add(string.Create(CultureInfo.InvariantCulture, $"To {heading.Node} via {heading.Road} distance {heading.Distance:F1}"));
    }

    public void AppendKnownRoutesInfoTo(List<string> lines, bool listJunctions)
    {
        foreach (var (target, shortest) in KnownRoutes)
        {
            if (target is RoadJunctionData && !listJunctions) continue;
            for (var heading = shortest; heading is not null; heading = heading.Alternative)
                lines.Add(string.Create(CultureInfo.InvariantCulture,
                    $"{(heading == shortest ? "To" : "Alt")} {target} distance {heading.Distance:F1} through {heading.Node}"));
        }
    }

    /// <summary>The search from another node has got here, on the shortest way: note that way back, and go on to the neighbours.</summary>
    private void NewNodeAnnouncement(int flood, SandboxDataChildNode originNode, RouteHeading newRouteInfo)
    {
        if (KnownRoutes.TryGetValue(originNode, out var known))
        {
            if (known.Distance < newRouteInfo.Distance) return;
            newRouteInfo.Alternative = known;
        }
        KnownRoutes[originNode] = newRouteInfo;
        foreach (var neighbor in Neighbors) Offer(neighbor, newRouteInfo.Distance + neighbor.Distance, flood);
    }

    /// <summary>Puts a neighbour on the list of the search, unless an earlier and no longer way already leads to it: that one would win anyway.</summary>
    private void Offer(RouteHeading neighbor, float distance, int flood)
    {
        var node = neighbor.Node;
        if (node._visitedByFlood == flood) return;
        if (node._reachedByFlood == flood && node._floodDistance <= distance) return;
        node._reachedByFlood = flood;
        node._floodDistance = distance;
        Frontier.Push(distance, this, neighbor.Road, node);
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
