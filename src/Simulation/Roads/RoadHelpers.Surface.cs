using Simulation.Configuration;

namespace Simulation.Roads;

/// <summary>The surfaces of whole roads, with round ends where somebody is still dragging them.</summary>
public static partial class RoadHelpers
{
    /// <summary>Points of a round end, between both edges.</summary>
    private const int CapPoints = 5;

    /// <summary>Fills lists that the caller keeps with the mesh of a road. Straight stretches need no rows of their own.</summary>
    /// <param name="spline">The road, in its own units.</param>
    /// <param name="width">From edge to edge.</param>
    /// <param name="wantedResolution">Samples along the road.</param>
    /// <param name="vertices">Rows from the start to the end, the right edge first.</param>
    /// <param name="uv">Across the road from 0 on the left to 1 on the right, and along it in widths.</param>
    /// <param name="indices">Three for each triangle.</param>
    /// <param name="useVertexCount3">With a row of points in the middle.</param>
    /// <param name="positionOffset">Is added to every point.</param>
    /// <param name="yOffset">Height of the surface.</param>
    /// <param name="yOffsetEnds">Height of its two ends.</param>
    /// <param name="doCaps">Round ends; they need the row in the middle.</param>
    public static void CalculateMeshData(
        Spline spline, float width, int wantedResolution, List<Vector3> vertices, List<Vector2>? uv, List<int> indices, bool useVertexCount3, Vector3 positionOffset,
        float yOffset, float yOffsetEnds, bool doCaps)
    {
        vertices.Clear();
        uv?.Clear();
        indices.Clear();
        var resolution = LimitResolution(wantedResolution, useVertexCount3 ? 3 : 2);
        var hasCaps = doCaps && useVertexCount3;
        var offset = hasCaps ? CapPoints : 0;
        var row = 0;
        var along = 0f;

        var center = GetLocalPoint(spline, 0, yOffsetEnds);
        if (hasCaps) AddCap(center, GetSide(spline, 0), 0);
        AddRow(center, 0);

        var (start, angle) = (center with { Y = yOffset }, Parameters.Current.CombineMeshUpUntilAngle);
        var last = WalkSamples(spline, resolution, angle, start, t => GetLocalPoint(spline, t, yOffset), (point, t, bends) =>
        {
            if (bends || !Parameters.Current.OptimizeRoadMeshByAngle) AddRow(point, t);
        });
        AddRow(GetLocalPoint(spline, 1, yOffsetEnds), last);

        if (!hasCaps) return;
        AddCap(center, -GetSide(spline, 1), along);
        InsertStartCap(indices);
        InsertEndCap(vertices.Count - CapPoints - 3, indices);

        void AddRow(Vector3 middle, float normalAt)
        {
            if (row > 0) along += Vector3.Distance(center, middle) / width;
            center = middle;
            var toRight = width / 2 * GetSide(spline, normalAt);
            if (useVertexCount3)
                InsertLine3V(middle, middle + toRight, middle - toRight, new(0.5f, along), new(1, along), new(0, along), vertices, uv, positionOffset);
            else
                InsertLine2V(middle + toRight, middle - toRight, new(1, along), new(0, along), vertices, uv, positionOffset);
            if (row > 0 && useVertexCount3) InsertIndex3V(row, offset, indices, false);
            else if (row > 0) InsertIndex2V(row, offset, indices, false);
            row++;
        }

        void AddCap(Vector3 middle, Vector3 side, float v)
        {
            var start = MathF.Atan2(side.X, side.Z) * Maths.Degrees;
            foreach (var point in GetArcPoints(width / 2, start, start + 180, CapPoints + 1, false))
            {
                vertices.Add(middle + point.X0Y() + positionOffset);
                uv?.Add(new(0, v));
            }
        }
    }

    /// <summary>Points on a part of a circle around the origin, from an angle to another.</summary>
    /// <param name="radius">The radius of the circle.</param>
    /// <param name="startAngle">Degrees; 0 is up, a quarter turn is right.</param>
    /// <param name="endAngle">Degrees.</param>
    /// <param name="segments">Pieces of the arc.</param>
    /// <param name="includeStartEnd">Also the first and the last point.</param>
    public static List<Vector2> GetArcPoints(float radius, float startAngle, float endAngle, int segments, bool includeStartEnd)
    {
        List<Vector2> points = [];
        var (first, last) = includeStartEnd ? (0, segments) : (1, segments - 1);
        for (var i = first; i <= last; i++)
        {
            var (sin, cos) = MathF.SinCos((startAngle + i * (endAngle - startAngle) / segments) / Maths.Degrees);
            points.Add(new(sin * radius, cos * radius));
        }
        return points;
    }

    /// <summary>Level, to the right of the road.</summary>
    private static Vector3 GetSide(Spline spline, float t) => spline.GetNormal(t).XZ().Normalized.X0Y();

    /// <summary>A fan around the middle of the first row, behind the start.</summary>
    private static void InsertStartCap(List<int> indices)
    {
        const int right = CapPoints, center = right + 1, left = right + 2;
        indices.AddRange([center, right, 0, center, 0, 1, center, 1, 2, center, 2, 3, center, 3, 4, center, 4, left]);
    }

    /// <summary>The same around the last row, from its left edge to its right one.</summary>
    private static void InsertEndCap(int right, List<int> indices)
    {
        int center = right + 1, left = right + 2, first = right + 3;
        indices.AddRange([center, first + 4, right, center, left, first]);
        for (var i = first; i < first + 4; i++) indices.AddRange([center, i, i + 1]);
    }
}
