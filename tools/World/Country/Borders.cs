using Simulation.Collision;
using Simulation.Configuration;

namespace World.Country;

/// <summary>The lines that keep roads and buildings out: the sea, lakes, mountains, and rivers except at their fords.</summary>
public static class Borders
{
    /// <summary>How far a river stays open to both sides of a ford.</summary>
    private const float FordReach = 13;

    /// <summary>A river's line is followed in steps of about this length, and every third point becomes a corner.</summary>
    private const float Step = 4;

    private const int StepsToCorner = 3;

    public static List<Shape> Build(Landscape land) =>
    [
        Close(Ground.Points(land.Coast), isInverse: true),
        .. land.Lakes.Concat(land.Mountains).Select(outline => Close(Ground.Points(outline.Points))),
        .. land.Rivers.SelectMany(Pieces).Select(piece => Close(piece)),
    ];

    /// <summary>The last corner repeats the first.</summary>
    private static Shape Close(Vector3[] corners, bool isInverse = false) => new()
    {
        Points = [.. corners, corners[0]],
        InverseCheck = isInverse,
        Position = corners.Aggregate(Vector3.Zero, (sum, corner) => sum + corner) / corners.Length,
    };

    private static IEnumerable<Vector3[]> Pieces(Landscape.River river)
    {
        var fords = Ground.Points(river.Fords);
        var run = new List<Vector3>();
        foreach (var point in Follow(Ground.Points(river.Line)))
        {
            if (!fords.Any(ford => Ground.Distance(ford, point) < FordReach))
            {
                run.Add(point);
                continue;
            }
            if (run.Count > 1) yield return Widen(run, river.Width / 2);
            run.Clear();
        }
        if (run.Count > 1) yield return Widen(run, river.Width / 2);
    }

    private static IEnumerable<Vector3> Follow(Vector3[] line)
    {
        for (var i = 1; i < line.Length; i++)
        {
            var steps = Math.Max(1, (int)(Ground.Distance(line[i - 1], line[i]) / Step));
            for (var step = 0; step < steps; step++) yield return line[i - 1] + (line[i] - line[i - 1]) * ((float)step / steps);
        }
        yield return line[^1];
    }

    /// <summary>Both banks as one outline, there and back.</summary>
    private static Vector3[] Widen(List<Vector3> run, float half)
    {
        var middle = run.Where((_, i) => i % StepsToCorner == 0 || i == run.Count - 1).ToList();
        var (left, right) = (new List<Vector3>(), new List<Vector3>());
        for (var i = 0; i < middle.Count; i++)
        {
            var along = (middle[Math.Min(i + 1, middle.Count - 1)] - middle[Math.Max(i - 1, 0)]).Normalized * half;
            var across = new Vector3(-along.Z, 0, along.X);
            left.Add(Round(middle[i] + across));
            right.Add(Round(middle[i] - across));
        }
        right.Reverse();
        return [.. left, .. right];
    }

    private static Vector3 Round(Vector3 point) => new(MathF.Round(point.X, 1), 0, MathF.Round(point.Z, 1));
}
