using Simulation.Configuration;
using Simulation.Model.Entities;

namespace Simulation.Roads;

public sealed partial class RoadData
{
    private readonly List<(SandboxDataChildNode Node, Vector3 Position, float RoadPosition)> _nodePlaces = [];
    private float[] _nodeMileposts = [];
    private int _nodeMilepostsVersion;

    /// <summary>Lengths from the start of the road, at equal steps of the curve's parameter.</summary>
    public float[] RoadLengthPoints { get; private set; } = [];

    public int Resolution => RoadHelpers.GetResolution(Spline, Parameters.Current.RoadResolutionFactor);
    public int CollisionResolution => RoadHelpers.GetResolution(Spline, Parameters.Current.RoadCollisionResolutionFactor);

    // Vehicles stop as far from the ends of the road as a lane is wide.
    public float GetClampStartPos => LevelInfo.laneWidth * Spline.invLength;
    public float GetClampEndPos => 1 - GetClampStartPos;

    public bool GetIsRoadPositionAtEnd(float position) => !(position > GetClampStartPos && position < GetClampEndPos);

    public float GetClosestPoint(Vector3 point) => Spline.GetClosestPoint(point);

    /// <summary>The point nearest to a node. Vehicles ask at each one that they pass, so it is measured with the route tables.</summary>
    public float GetClosestPoint(SandboxDataChildNode node)
    {
        foreach (var place in _nodePlaces)
            if (place.Node == node && place.Position.Equals(node.Position)) return place.RoadPosition;
        return GetClosestPoint(node.Position);
    }

    public Vector3 GetWorldPoint(float roadPosition) => Spline.GetWorldPoint(roadPosition);
    public Vector3 GetClosestWorldPoint(Vector3 point) => GetWorldPoint(GetClosestPoint(point));

    /// <summary>Whether a point lies on the road, between its ends.</summary>
    public bool ContainsPoint(Vector3 point)
    {
        var position = GetClosestPoint(point);
        return position is > 0 and < 1 && Vector3.Distance(point, GetWorldPoint(position)) <= LevelInfo.laneWidth * (LevelInfo.lanes + 1) * 0.5f;
    }

    /// <summary>All of it lies on the ground.</summary>
    public void FlattenKnots()
    {
        Spline.SplinePosition = Spline.SplinePosition with { Y = 0 };
        for (var i = 0; i < Spline.Knots.Count; i++) Spline.Knots[i] = Spline.Knots[i] with { Y = 0 };
    }

    public void CalculateLengths()
    {
        var resolution = Resolution;
        RoadLengthPoints = new float[resolution + 1];
        var (sum, previous) = (0f, GroundPoint(0));
        for (var k = 1; k <= resolution; k++)
        {
            var point = GroundPoint(k == resolution ? 1 : (float)k / resolution);
            sum += Vector3.Distance(previous, point);
            RoadLengthPoints[k] = sum;
            previous = point;
        }
    }

    /// <summary>Distance along the road between two places on it, whichever comes first.</summary>
    public float GetRoadLengthBetweenPoints(float from, float to)
    {
        if (RoadLengthPoints.Length != Resolution + 1) CalculateLengths();
        return MathF.Abs(RoadPositionToMilepost(from) - RoadPositionToMilepost(to));
    }

    public float RoadPositionToMilepost(float position)
    {
        if (RoadLengthPoints.Length == 0) CalculateLengths();
        var place = MathF.Max(position, 0) * Resolution;
        var floor = (int)MathF.Floor(place);
        var low = Math.Clamp(floor, 0, RoadLengthPoints.Length - 1);
        var high = floor + 1 < RoadLengthPoints.Length ? floor + 1 : low;
        return RoadLengthPoints[low] + Math.Clamp(place - floor, 0, 1) * (RoadLengthPoints[high] - RoadLengthPoints[low]);
    }

    public float MilepostToRoadPosition(float milepost)
    {
        if (RoadLengthPoints.Length == 0) CalculateLengths();
        var segment = 0;
        for (var i = 0; i < RoadLengthPoints.Length - 1 && RoadLengthPoints[i] <= milepost; i++) segment = i;
        var (from, to) = (RoadLengthPoints[segment], RoadLengthPoints[segment + 1]);
        var fraction = from == to ? 0 : Math.Clamp((milepost - from) / (to - from), 0, 1);
        return (segment + fraction) / Resolution;
    }

    public void GenerateCollisionLines() => CollisionLines = RoadHelpers.SimplifySpline(
        Spline, CollisionResolution, Parameters.Current.CombineMeshUpUntilAngle, Parameters.GetMaxHalfRoadWidth(), 0);

    /// <summary>False for a road that is hardly longer than nothing, or that bends sharply.</summary>
    public bool CheckValidity()
    {
        var lines = CollisionLines;
        if (lines.Count <= 4 && HasPairWithin(lines.ConvertAll(point => point.X0Y()), 1e-10f)) return false;
        for (var i = 0; i < lines.Count - 2; i += 2)
        {
            var turn = MathF.Abs(Vector2.Dot((lines[i] - lines[i + 2]).Normalized, (lines[i + 1] - lines[i + 3]).Normalized));
            if (turn is >= 0.25f and <= 0.75f) return false;
        }
        return true;
    }

    public bool HasIdenticalKnots() => HasPairWithin(Spline.Knots, 0.5f);

    /// <summary>Where each node of the road really stands along it. A rebuild of the route tables asks for it often and measures once.</summary>
    internal float[] MeasureNodes(int routeTablesVersion)
    {
        if (_nodeMilepostsVersion == routeTablesVersion) return _nodeMileposts;

        Spline.Recompute();
        if (_nodeMileposts.Length != Nodes.Count) _nodeMileposts = new float[Nodes.Count];
        _nodePlaces.Clear();
        for (var i = 0; i < Nodes.Count; i++)
        {
            var position = GetClosestPoint(Nodes[i].Position);
            _nodePlaces.Add((Nodes[i], Nodes[i].Position, position));
            _nodeMileposts[i] = RoadPositionToMilepost(position);
        }
        _nodeMilepostsVersion = routeTablesVersion;
        return _nodeMileposts;
    }

    private static bool HasPairWithin(List<Vector3> points, float squaredDistance)
    {
        for (var i = 0; i < points.Count; i++)
            for (var j = 0; j < i; j++)
                if ((points[i] - points[j]).LengthSquared <= squaredDistance) return true;
        return false;
    }

    private Vector3 GroundPoint(float roadPosition) => GetWorldPoint(roadPosition) with { Y = 0 };
}
