using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Roads;
using Simulation.Roads.Rules;

namespace Client.Samples;

/// <summary>Finds legal ways and free ground, by trying what a hand would try.</summary>
public static class Surveyor
{
    private const float Stride = 12;
    private const float LongestRoad = 260;
    private const int MostBeginnings = 40;

    /// <summary>How far the middle of a road is pulled aside, in parts of its length.</summary>
    private static readonly float[] Bends = [0, 0.12f, -0.12f, 0.25f, -0.25f, 0.4f, -0.4f];

    private static SandboxData World => SandboxData.Client!;

    /// <summary>The town where everybody begins. What a road leads to from there belongs to the network.</summary>
    private static CityData Home => World.Cities.Find(city => city.RoadConnections.Count > 0)!;

    /// <summary>A road from the network to a place that has none; if that needs two, the first of them.</summary>
    public static RoadPlan? FindRoad(SandboxDataChildNode place) => ListRoads(place).FirstOrDefault();

    /// <summary>All such, the nearest first.</summary>
    public static IEnumerable<RoadPlan> ListRoads(SandboxDataChildNode place)
    {
        var beginnings = ListBeginnings(place.Position);
        foreach (var beginning in beginnings)
            if (Draw(beginning, place, place.Position) is { } road) yield return road;

        foreach (var stop in ListStops(place))
            foreach (var beginning in ListBeginnings(stop).Take(MostBeginnings / 4))
                if (Draw(beginning, null, stop) is { } road) yield return road;
    }

    /// <summary>A place beside the network where a building of this kind may stand and a road can reach it.</summary>
    /// <param name="rules">The distances to keep from other things.</param>
    /// <param name="cost">The less, the better.</param>
    public static Vector3? FindGround(Parameters.PlacementData rules, Func<Vector3, float> cost)
    {
        List<(float Cost, RoadConnection Road, Vector3 Position)> choice = [];
        foreach (var road in World.Roads.Where(IsInNetwork))
            for (var along = Stride; along < road.Spline.Length - Stride; along += Stride)
            {
                var at = road.MilepostToRoadPosition(along);
                var across = Quaternion.AngleAxis(90, Vector3.Up) * road.Spline.GetDirection(at);
                foreach (var distance in (float[])[28, -28, 42, -42])
                    if (road.GetWorldPoint(at) + across * distance is var position && IsFree(rules, position))
                        choice.Add((cost(position), RoadConnection.CreateFromRoadPosition(road, at), position));
            }
        foreach (var (_, road, position) in choice.OrderBy(spot => spot.Cost).Take(100))
            if (Draw(road, null, position) is not null) return position;
        return null;
    }

    /// <summary>A short road that leads nowhere.</summary>
    public static RoadPlan? FindLane()
    {
        if (FindGround(Parameters.Current.FacilityPlacementCollision, place => -Vector3.Distance(place, Home.Position)) is not { } end) return null;
        return ListBeginnings(end).Select(beginning => Draw(beginning, null, end)).FirstOrDefault(road => road is not null);
    }

    /// <summary>A place on a road where something can stand that vehicles drive past.</summary>
    public static RoadConnection? FindRoadside(Parameters.PlacementData rules, Func<Vector3, float> cost)
    {
        List<(float Cost, RoadConnection Road)> choice = [];
        foreach (var road in World.Roads.Where(IsInNetwork))
            for (var along = Stride; along < road.Spline.Length - Stride; along += Stride)
            {
                var at = road.MilepostToRoadPosition(along);
                if (!RoadHelpers.SnapToRoadPosition(road, null, ref at) || !IsFree(rules, road.GetWorldPoint(at), [road])) continue;
                choice.Add((cost(road.GetWorldPoint(at)), RoadConnection.CreateFromRoadPosition(road, at)));
            }
        return choice.Count == 0 ? null : choice.MinBy(spot => spot.Cost).Road;
    }

    private static bool IsInNetwork(RoadData road) => road.Nodes.Any(node => node == Home || node.GetHeadingTo(Home) is not null);
    private static bool IsOpen(Vector3 position) => World.GetArea(position) is { Unlocked: true };

    private static bool IsFree(Parameters.PlacementData rules, Vector3 position, List<SandboxDataChildEntity>? ignored = null) =>
        IsOpen(position) && !rules.Layers.Exists(layer => World.Colliders.CollidesAll(new Sphere(layer.Radius) { Position = position }, layer.Layer, ignored));

    /// <summary>Where a road to somewhere may leave the network, the nearest first.</summary>
    private static List<IRoadSnapTarget> ListBeginnings(Vector3 target)
    {
        List<(float Distance, IRoadSnapTarget Target)> choice = [];
        foreach (var road in World.Roads.Where(IsInNetwork))
            for (var along = Stride / 2; along < road.Spline.Length; along += Stride)
            {
                var at = road.MilepostToRoadPosition(along);
                if (!RoadHelpers.SnapToRoadPosition(road, null, ref at)) continue;
                var connection = RoadConnection.CreateFromRoadPosition(road, at);
                if (Vector3.Distance(connection.WorldPosition, target) is < LongestRoad and var distance && IsOpen(connection.WorldPosition))
                    choice.Add((distance, connection));
            }
        foreach (var junction in World.Junctions)
            if (junction.IsSnapValid() && junction.AllowRoadSnapping() && junction.GetHeadingTo(Home) is not null
                && Vector3.Distance(junction.Position, target) is < LongestRoad and var distance)
                choice.Add((distance, junction));
        return [.. choice.OrderBy(beginning => beginning.Distance).Take(MostBeginnings).Select(beginning => beginning.Target)];
    }

    /// <summary>Places on the way from which the last stretch can be built.</summary>
    private static IEnumerable<Vector3> ListStops(SandboxDataChildNode place)
    {
        foreach (var distance in (float[])[50, 80, 120, 160])
            for (var angle = 0; angle < 360; angle += 30)
            {
                var stop = place.Position + Quaternion.Euler(0, angle, 0) * new Vector3(0, 0, distance);
                if (IsOpen(stop) && Draw(null, place, stop, place.Position) is not null) yield return stop;
            }
    }

    private static RoadPlan? Draw(IRoadSnapTarget from, SandboxDataChildNode? target, Vector3 to) => Draw(from, target, from switch
    {
        RoadConnection connection => connection.WorldPosition,
        SandboxDataChildNode node => node.Position,
        _ => throw new ArgumentOutOfRangeException(nameof(from), from, "has no place"),
    }, to);

    private static RoadPlan? Draw(IRoadSnapTarget? from, SandboxDataChildNode? target, Vector3 start, Vector3 end)
    {
        var aside = Quaternion.AngleAxis(90, Vector3.Up) * (end - start);
        foreach (var bend in Bends)
        {
            var draft = new RoadDraft(World, SplineHelpers.Reset(start, end, addHelpers: true));
            draft.Start.StickTo(from, start, Quaternion.Identity);
            draft.End.StickTo(target, end, target?.Rotation ?? Quaternion.Identity);
            if (bend != 0)
            {
                draft.Spline.Knots[2] += aside * bend;
                draft.MovedMiddlePoint = true;
            }
            draft.Validate();
            if (draft.IsAllowed) return new(draft);
        }
        return null;
    }
}
