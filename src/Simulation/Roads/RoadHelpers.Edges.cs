namespace Simulation.Roads;

/// <summary>Tests of outlines, which are pairs of points along a road. The first and the last pair close the outline.</summary>
public static partial class RoadHelpers
{
    /// <summary>Whether a line crosses one of both edges, or one of the ends.</summary>
    public static bool CollidesLineWithLinePair(List<Vector2> lines, Vector2 a, Vector2 b, bool checkCaps)
    {
        for (var i = 0; i < lines.Count - 3; i += 2)
            if (MathHelpers.CheckIntersection(a, b, lines[i], lines[i + 2]) || MathHelpers.CheckIntersection(a, b, lines[i + 1], lines[i + 3])) return true;
        return checkCaps && lines.Count > 3
            && (MathHelpers.CheckIntersection(a, b, lines[0], lines[1]) || MathHelpers.CheckIntersection(a, b, lines[^1], lines[^2]));
    }

    /// <summary>Whether two outlines cross.</summary>
    public static bool CollidesPairLinesWithOther(List<Vector2> lines, List<Vector2> otherLines, bool checkCaps)
    {
        for (var i = 0; i < lines.Count - 3; i += 2)
            if (Crosses(lines[i], lines[i + 2]) || Crosses(lines[i + 1], lines[i + 3])) return true;
        return checkCaps && lines.Count > 3 && (Crosses(lines[0], lines[1]) || Crosses(lines[^2], lines[^1]));

        bool Crosses(Vector2 a, Vector2 b) => CollidesLineWithLinePair(otherLines, a, b, true);
    }

    /// <summary>Whether a line through several points crosses one of both edges.</summary>
    public static bool CollidesWithLinePair(Vector2[] points, List<Vector2> lines)
    {
        for (var i = 0; i < points.Length - 1; i++)
            if (CollidesLineWithLinePair(lines, points[i], points[i + 1], false)) return true;
        return false;
    }

    /// <summary>Whether one of two rectangles holds the other.</summary>
    public static bool Inside(Rect a, Rect b) => a.Contains(b.Min) && a.Contains(b.Max) || b.Contains(a.Min) && b.Contains(a.Max);
}
