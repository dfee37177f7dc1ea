using Simulation.Configuration;

namespace Simulation.Roads;

public sealed partial class RoadData
{
    private float[] _nodeMileposts = [];
    private int _nodeMilepostsVersion;

    /// <summary>Lengths from the start of the road, at equal steps of the curve's parameter.</summary>
    public float[] RoadLengthPoints { get; private set; } = [];

    public int Resolution => RoadHelpers.GetResolution(Spline, Parameters.Current.RoadResolutionFactor);
    public int CollisionResolution => RoadHelpers.GetResolution(Spline, Parameters.Current.RoadCollisionResolutionFactor);

    public float GetClosestPoint(Vector3 point) => Spline.GetClosestPoint(point);
    public Vector3 GetWorldPoint(float roadPosition) => Spline.GetWorldPoint(roadPosition);
    public Vector3 GetClosestWorldPoint(Vector3 point) => GetWorldPoint(GetClosestPoint(point));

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

    /// <summary>Where each node of the road really stands along it. A rebuild of the route tables asks for it often and measures once.</summary>
    internal float[] MeasureNodes(int routeTablesVersion)
    {
        if (_nodeMilepostsVersion == routeTablesVersion) return _nodeMileposts;

        Spline.Recompute();
        if (_nodeMileposts.Length != Nodes.Count) _nodeMileposts = new float[Nodes.Count];
        for (var i = 0; i < Nodes.Count; i++) _nodeMileposts[i] = RoadPositionToMilepost(GetClosestPoint(Nodes[i].Position));
        _nodeMilepostsVersion = routeTablesVersion;
        return _nodeMileposts;
    }

    private Vector3 GroundPoint(float roadPosition) => GetWorldPoint(roadPosition) with { Y = 0 };
}
