namespace Simulation.Roads;

/// <summary>The geometry of roads.</summary>
public static partial class RoadHelpers
{
    /// <summary>Indices of points have 16 bits.</summary>
    private const int PointLimit = 65536;

    /// <summary>Samples along a spline, for so many per unit of length.</summary>
    public static int GetResolution(Spline spline, float factor)
    {
        var samples = (int)MathF.Ceiling(spline.Length * factor);
        return samples != 0 && spline.Knots.Count > 1 ? samples * (spline.Knots.Count - 1) : 2;
    }

    /// <summary>Whether a curve has turned so far since it last said so that it needs another cross-section, or begins to turn the other way.</summary>
    /// <param name="targetDirection">From the last sample to this one.</param>
    /// <param name="direction">The direction of the curve at this sample.</param>
    /// <param name="angleTo">Degrees that are allowed.</param>
    /// <param name="lastAngle">The angle of the last sample.</param>
    /// <param name="cumulativeAngle">The angle that has come together.</param>
    public static bool CheckAngle(Vector3 targetDirection, Vector3 direction, float angleTo, ref float lastAngle, ref float cumulativeAngle)
    {
        var angle = Vector3.SignedAngle(targetDirection, direction, Vector3.Up);
        var turnsBack = angle * lastAngle < 0;
        lastAngle = angle;
        if (turnsBack || MathF.Abs(angle + cumulativeAngle) > angleTo)
        {
            cumulativeAngle = 0;
            return true;
        }
        cumulativeAngle += angle;
        return false;
    }

    /// <summary>The outline of a road as pairs of points along it, the right edge first. Straight stretches need no pairs of their own.</summary>
    public static List<Vector2> SimplifySpline(Spline spline, int wantedResolution, float angle, float width, float offset)
    {
        var resolution = LimitResolution(wantedResolution, 2);
        List<Vector2> outline = [];
        AddCrossSection(outline, spline, 0, 0, width);

        var last = WalkSamples(spline, resolution, angle, GetPoint(spline, 0, offset), t => GetPoint(spline, t, offset), (_, t, bends) =>
        {
            if (bends) AddCrossSection(outline, spline, t, t, width);
        });

        AddCrossSection(outline, spline, 1, last, width);
        return outline;
    }

    /// <summary>The outline of a part of a road.</summary>
    public static List<Vector2> SimplifySpline(Spline spline, float start, float end, int wantedResolution, float angle, float width, float offset)
    {
        // A sample that falls on the end but for rounding is the end; two that lie almost at one place would look like a bend.
        const float hair = 1e-5f;

        var resolution = LimitResolution(wantedResolution, 2);
        List<Vector2> outline = [];
        AddCrossSection(outline, spline, start, start, width);

        var previous = GetPoint(spline, start, offset);
        var lastAngle = Vector3.SignedAngle(spline.GetDirection(start), GetPoint(spline, start + 1f / resolution, offset) - previous, Vector3.Up);
        float cumulativeAngle = 0, length = 0;
        var isAtEnd = spline.Length <= 0;
        for (var sample = 1; !isAtEnd && length < spline.Length; sample++)
        {
            var t = start + (float)sample / resolution;
            isAtEnd = t > MathF.Min(end, 1) - hair;
            if (isAtEnd) t = MathF.Min(end, 1);

            var point = GetPoint(spline, t, offset);
            var bends = CheckAngle(point - previous, spline.GetDirection(t), angle, ref lastAngle, ref cumulativeAngle);
            if (bends || isAtEnd) AddCrossSection(outline, spline, t, t, width);
            length += Vector3.Distance(previous, point);
            previous = point;
        }

        AddCrossSection(outline, spline, end, end, width);
        return outline;
    }

    /// <summary>The highest resolution, taken down in steps from the wanted one, at which all rows of points can be told apart.</summary>
    private static int LimitResolution(int wanted, int pointsInRow)
    {
        while ((wanted + 1) * pointsInRow >= PointLimit) wanted -= wanted / 100;
        return wanted;
    }

    private static Vector3 GetPoint(Spline spline, float t, float height) => spline.GetWorldPoint(t) with { Y = height };

    private static void AddCrossSection(List<Vector2> outline, Spline spline, float t, float normalAt, float width)
    {
        var middle = spline.GetWorldPoint(t).XZ();
        var toRight = width / 2 * spline.GetNormal(normalAt).XZ().Normalized;
        outline.Add(middle + toRight);
        outline.Add(middle - toRight);
    }

    /// <summary>Goes along a whole road in even steps; returns the place of the last one.</summary>
    /// <param name="visit">Gets each point, its place, and whether the road bends there by more than the angle.</param>
    private static float WalkSamples(
        Spline spline, int resolution, float angle, Vector3 start, Func<float, Vector3> getPoint, Action<Vector3, float, bool> visit)
    {
        var previous = start;
        var lastAngle = Vector3.SignedAngle(spline.GetDirection(0), getPoint(1f / resolution) - previous, Vector3.Up);
        var cumulativeAngle = 0f;
        var t = 0f;
        for (var sample = 1; t < 1; sample++)
        {
            t = (float)sample / resolution;
            var point = getPoint(t);
            visit(point, t, CheckAngle(point - previous, spline.GetDirection(t), angle, ref lastAngle, ref cumulativeAngle));
            previous = point;
        }
        return t;
    }
}
