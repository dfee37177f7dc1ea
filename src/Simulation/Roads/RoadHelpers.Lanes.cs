using Engine.Drawing;
using Simulation.Configuration;

namespace Simulation.Roads;

/// <summary>Strips that lie on roads: rows of points along the curve, the right edge first, joined by triangles.</summary>
public static partial class RoadHelpers
{
    private const string LaneMeshName = "Generated Road Lane Mesh";

    /// <summary>A strip over some lanes between two places on a road. The middle line is 0, so lanes -1 to 0 are one on either side of it.</summary>
    /// <param name="spline">The road, in its own units.</param>
    /// <param name="wantedResolution">Samples along the whole road.</param>
    /// <param name="start">Where it begins, 0 to 1.</param>
    /// <param name="end">Before the start for a strip that leads the other way.</param>
    /// <param name="firstLane">The outermost to the left.</param>
    /// <param name="lastLane">The outermost to the right.</param>
    /// <param name="roadLength">Between both places.</param>
    /// <param name="lanes">The road's lanes in each direction; less than one is half as wide.</param>
    /// <param name="laneWidth">The width of the road's lanes.</param>
    /// <param name="directionDependentUV">Let the texture run the way that the strip leads.</param>
    /// <param name="useVertexCount3">With a row of points in the middle.</param>
    /// <param name="reusableMesh">Becomes the strip, in place of a new one.</param>
    /// <param name="yOffset">Its height.</param>
    public static Mesh GenerateMeshForLane(
        Spline spline, int wantedResolution, float start, float end, int firstLane, int lastLane, float roadLength, int lanes, float laneWidth,
        bool directionDependentUV, bool useVertexCount3, Mesh? reusableMesh, float yOffset)
    {
        float from = MathF.Min(start, end), to = MathF.Max(start, end);
        var sign = start < end ? 1 : -1;
        var width = lanes < 1 ? laneWidth / 2 : laneWidth;
        List<Vector3> vertices = [];
        List<Vector2> uv = [];
        List<int> indices = [];
        var row = 0;
        float along = 0, length = 0;

        var previous = GetLocalPoint(spline, from, yOffset);
        var lastT = from;
        AddRow(previous, from);
        if (roadLength > 0)
        {
            var lastAngle = Vector3.Angle(spline.GetDirection(0), GetLocalPoint(spline, from + 1f / wantedResolution, yOffset) - previous);
            var cumulativeAngle = 0f;
            var isAtEnd = false;
            for (var sample = 1; !isAtEnd && length < roadLength; sample++)
            {
                var t = from + (float)sample / wantedResolution;
                isAtEnd = t >= MathF.Min(to, 1);
                if (isAtEnd) t = MathF.Min(to, 1);

                var point = GetLocalPoint(spline, t, yOffset);
                var bends = CheckAngle(point - previous, spline.GetDirection(t), Parameters.Current.CombineMeshUpUntilAngle, ref lastAngle, ref cumulativeAngle);
                var distance = Vector3.Distance(previous, point);
                length += distance;
                along += distance / laneWidth;
                if (isAtEnd || !Parameters.Current.OptimizeRoadMeshByAngle || bends) AddRow(point, t);
                (previous, lastT) = (point, t);
            }
            if (Parameters.Current.OptimizeRoadMeshByAngle) AddRow(previous, lastT);
        }

        var mesh = reusableMesh ?? new Mesh(LaneMeshName);
        mesh.Clear();
        mesh.Vertices = vertices.ToArray();
        mesh.TextureCoordinates = uv.ToArray();
        mesh.Triangles = indices.ToArray();
        return mesh;

        void AddRow(Vector3 center, float t)
        {
            var side = sign * spline.GetNormal(t);
            Vector3 first = center + side * (width * (lastLane + 1)), last = center + side * (width * firstLane);
            var v = directionDependentUV ? sign * along : along;
            if (useVertexCount3) InsertLine3V(center, first, last, new(0.5f, v), new(1, v), new(0, v), vertices, uv, Vector3.Zero);
            else InsertLine2V(first, last, new(1, v), new(0, v), vertices, uv, Vector3.Zero);
            if (row > 0 && useVertexCount3) InsertIndex3V(row, 0, indices, sign < 0);
            else if (row > 0) InsertIndex2V(row, 0, indices, sign < 0);
            row++;
        }
    }

    /// <summary>A row of three: right edge, middle, left edge.</summary>
    public static void InsertLine3V(
        Vector3 center, Vector3 right, Vector3 left, Vector2 uvCenter, Vector2 uvRight, Vector2 uvLeft, List<Vector3> vertices, List<Vector2>? uv, Vector3 offset)
    {
        vertices.AddRange([right + offset, center + offset, left + offset]);
        uv?.AddRange([uvRight, uvCenter, uvLeft]);
    }

    /// <summary>A row of two: right edge, left edge.</summary>
    public static void InsertLine2V(Vector3 right, Vector3 left, Vector2 uvRight, Vector2 uvLeft, List<Vector3> vertices, List<Vector2>? uv, Vector3 offset)
    {
        vertices.AddRange([right + offset, left + offset]);
        uv?.AddRange([uvRight, uvLeft]);
    }

    /// <summary>Joins a row of three to the one before.</summary>
    /// <param name="row">From 1.</param>
    /// <param name="offset">Points before the first row.</param>
    /// <param name="indices">Where the triangles go.</param>
    /// <param name="swapDirection">True for rows whose right edge lies to the left.</param>
    public static void InsertIndex3V(int row, int offset, List<int> indices, bool swapDirection)
    {
        int right = offset + 3 * row, center = right + 1, left = right + 2, rightBefore = right - 3, centerBefore = right - 2, leftBefore = right - 1;
        indices.AddRange(swapDirection
            ? [rightBefore, right, centerBefore, right, center, centerBefore, leftBefore, center, left, centerBefore, center, leftBefore]
            : [rightBefore, centerBefore, right, right, centerBefore, center, leftBefore, left, center, centerBefore, leftBefore, center]);
    }

    /// <summary>Joins a row of two to the one before.</summary>
    /// <param name="row">From 1.</param>
    /// <param name="offset">Points before the first row.</param>
    /// <param name="indices">Where the triangles go.</param>
    /// <param name="swapDirection">True for rows whose right edge lies to the left.</param>
    public static void InsertIndex2V(int row, int offset, List<int> indices, bool swapDirection)
    {
        int right = offset + 2 * row, left = right + 1, rightBefore = right - 2, leftBefore = right - 1;
        indices.AddRange(swapDirection
            ? [rightBefore, right, leftBefore, right, left, leftBefore]
            : [rightBefore, leftBefore, right, right, leftBefore, left]);
    }

    private static Vector3 GetLocalPoint(Spline spline, float t, float height)
    {
        spline.GetPoint(t, out var point);
        return point with { Y = height };
    }
}
