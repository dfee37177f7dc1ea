using Client.Country;
using Simulation.Catalog;
using Simulation.Model;
using Simulation.Roads;

namespace Client.Views.Roads;

/// <summary>Lines roads with lamps and trees, away from their ends and from whatever stands along them.</summary>
public static partial class RoadPropManager
{
    private const float LeastSpacing = 0.1f;

    /// <summary>All roads, when the world has been loaded.</summary>
    public static void Update()
    {
        foreach (var road in SandboxData.Client!.Roads) UpdateRoad(road, animate: false, updateConnected: false);
    }

    /// <summary>Puts everything beside a road anew.</summary>
    /// <param name="road">The road whose things they are.</param>
    /// <param name="animate">They grow.</param>
    /// <param name="updateConnected">Also those of the roads that it meets.</param>
    public static void UpdateRoad(RoadData road, bool animate, bool updateConnected)
    {
        if (!road.UseProps || road.ClientScript is not { } view) return;

        if (updateConnected)
            foreach (var node in road.Nodes)
                if (node is RoadJunctionData junction) UpdateRoadsAt(junction, road, animate);

        view.ClearProps();
        var looks = ObjectParams.Current;
        var positions = GetSpawnPositionsBySegment(looks.PropSpacing, looks.PropOffset, road);
        Dictionary<string, int> layerHelpers = [];
        for (var i = 0; i < positions.Count; i++)
            if (!CountryScene.IsWater(road.GetWorldPoint(positions[i]))) RoadProp.SetPropPoint(i, positions.Count, positions[i], road, animate, layerHelpers);
    }

    /// <summary>The roads that it meets, when it is going to disappear.</summary>
    public static void UpdateNeighbours(RoadData road)
    {
        foreach (var node in road.Nodes)
            if (node is RoadJunctionData junction) UpdateRoadsAt(junction, road, animate: false);
    }

    /// <summary>The room that must be left free around the nodes of a road.</summary>
    public static List<Restrictions> GetRestrictions(RoadData road, float offset)
    {
        List<Restrictions> restrictions = [];
        foreach (var node in road.Nodes)
            foreach (var connection in node.RoadConnections)
                if (connection.Road == road) restrictions.Add(new(connection.RoadPosition, road.Spline.invLength * offset));
        return restrictions;
    }

    /// <summary>The stretches in between. One that ends before it starts has no room for anything.</summary>
    public static List<(float Start, float End)> GetSegments(RoadData road, float offset)
    {
        var start = road.Spline.invLength * offset;
        var end = 1 - start;
        List<(float, float)> segments = [];
        foreach (var restriction in GetRestrictions(road, offset))
        {
            segments.Add((start, restriction.Start));
            start = restriction.End;
        }
        segments.Add((start, end));
        return segments;
    }

    /// <summary>Places on the road, no farther apart than the spacing.</summary>
    public static List<float> GetSpawnPositionsBySegment(float spacing, float offset, RoadData road)
    {
        // 9.000001 steps are nine
        const float hair = 1e-4f;

        List<float> positions = [];
        foreach (var (start, end) in GetSegments(road, offset))
        {
            if (end - start <= 0) continue;
            var steps = Math.Max(1, Maths.CeilToInt((end - start) / (road.Spline.invLength * spacing) - hair));
            for (var i = 0; i <= steps; i++) positions.Add(start + i * (end - start) / steps);
        }
        return positions;
    }

    public static List<Vector3> GetSpawnPointsBySegment(float spacing, float offset, RoadData road) =>
        GetSpawnPositionsBySegment(MathF.Max(spacing, LeastSpacing), MathF.Max(offset, 0), road).ConvertAll(road.GetWorldPoint);

    private static void UpdateRoadsAt(RoadJunctionData junction, RoadData road, bool animate)
    {
        foreach (var connection in junction.RoadConnections)
            if (connection.Road != road) UpdateRoad(connection.Road, animate, updateConnected: false);
    }
}
