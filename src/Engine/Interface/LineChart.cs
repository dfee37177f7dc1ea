/*
 * Draws a series of numbers as a line with a fading area below it. Show turns the numbers into
 * shares of the height and asks for a redraw; Build scales them to the rectangle's size and adds
 * four bands for each stretch between neighbouring points. The area comes first, then the line
 * with its soft edges.
 */
using Engine.Interface.Quads;

namespace Engine.Interface;

/// <summary>Values at even steps from left to right, as a line over a pale area. The lowest lies near the bottom, the highest near the top.</summary>
public sealed class LineChart : Graphic
{
    private const int StepsOfACurve = 8;
    private const float Lowest = 0.15f, Highest = 0.9f, AreaAlpha = 0.35f;

    private float[] _heights = [];
    private bool _isCurved;

    /// <summary>In canvas units.</summary>
    public float Thickness = 4;

    /// <summary>
    /// The least value lands at 0.15 and the greatest at 0.9, so 10, 20, 30 become 0.15, 0.525,
    /// 0.9. Equal values all get 0.525, which avoids dividing by a range of 0. DefaultIfEmpty keeps
    /// Min and Max from throwing on an empty list.
    /// </summary>
    public void Show(IReadOnlyList<long> values, bool isCurved = false)
    {
        double least = values.DefaultIfEmpty().Min(), range = values.DefaultIfEmpty().Max() - least;
        _heights = [.. values.Select(value => float.Lerp(Lowest, Highest, range == 0 ? 0.5f : (float)((value - least) / range)))];
        _isCurved = isCurved;
        Redraw();
    }

    protected override bool Build(QuadMesh mesh, Vector2 size, float scale)
    {
        var points = GetPoints(size);
        var half = Thickness * scale / 2;
        Color solid = Color.WithAlpha(1), pale = Color.WithAlpha(AreaAlpha), clear = Color.WithAlpha(0);
        for (var i = 1; i < points.Count; i++)
        {
            // Neighbouring stretches use the same side vector at the point they share, so their
            // bands meet without a gap.
            Vector2 from = points[i - 1], to = points[i], fromSide = GetSide(points, i - 1), toSide = GetSide(points, i);
            AddBand(mesh, (new(from.X, 0), new(to.X, 0), clear), (from, to, pale));

            // a pixel that fades out on both sides takes the steps off its edges
            AddBand(mesh, Beside(-half - 1, clear), Beside(-half, solid));
            AddBand(mesh, Beside(-half, solid), Beside(half, solid));
            AddBand(mesh, Beside(half, solid), Beside(half + 1, clear));

            (Vector2, Vector2, Color) Beside(float distance, Color color) => (from + fromSide * distance, to + toSide * distance, color);
        }
        return true;
    }

    /// <summary>
    /// Fewer than two values give no points, and nothing is drawn. Three values on a curve give 2 *
    /// 8 + 1 = 17 points.
    /// </summary>
    private List<Vector2> GetPoints(Vector2 size)
    {
        List<Vector2> points = [];
        int steps = _isCurved ? StepsOfACurve : 1, last = _heights.Length - 1;
        for (var i = 0; last > 0 && i <= last * steps; i++)
        {
            var share = (float)(i % steps) / steps;
            // The easing is flat at both ends, so the curve levels out at each value: a share of
            // 0.25 becomes about 0.16. Without a curve the share is 0 throughout. Math.Min matters
            // at the last point, which has no successor.
            var height = float.Lerp(_heights[i / steps], _heights[Math.Min(last, i / steps + 1)], share * share * (3 - 2 * share));
            points.Add(new(size.X * i / (last * steps), size.Y * height));
        }
        return points;
    }

    /// <summary>Across the line, upwards.</summary>
    private static Vector2 GetSide(List<Vector2> points, int at)
    {
        // Takes the direction from the point before to the one after; an end point stands in for
        // its missing neighbour. A way of (3, 4) gives (-0.8, 0.6).
        var way = points[Math.Min(points.Count - 1, at + 1)] - points[Math.Max(0, at - 1)];
        return new Vector2(-way.Y, way.X) / MathF.Max(way.Length, 1e-3f);
    }

    private static void AddBand(QuadMesh mesh, (Vector2 From, Vector2 To, Color Color) lower, (Vector2 From, Vector2 To, Color Color) upper)
    {
        var white = UiBackend.Pictures.White;
        var corners = mesh.AddPiece();
        // Fill overwrites whole vertices, so it must come before positions and colours. All
        // corners take the middle of the white patch, leaving the look to the vertex colours.
        corners.Fill(new UiVertex { Texture = new(white.U + white.Width / 2f, white.V + white.Height / 2f), Page = (byte)white.Page });
        (corners[0].Position, corners[0].Color) = (lower.From, lower.Color);
        (corners[1].Position, corners[1].Color) = (upper.From, upper.Color);
        (corners[2].Position, corners[2].Color) = (upper.To, upper.Color);
        (corners[3].Position, corners[3].Color) = (lower.To, lower.Color);
    }
}
