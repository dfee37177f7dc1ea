using Client.Country.Land;
using Engine.Drawing;

namespace Client.Country;

/// <summary>Stone walls along a road wherever it crosses water. Whoever shows a road asks for them again when its course or width changes.</summary>
public static class Bridge
{
    private const float Step = 1.2f, Height = 0.85f, Foot = -0.5f, Thickness = 0.55f; // metres
    private const float Wet = -0.3f; // ground that lies lower is a river's, fords included
    private const int Overlap = 2, PierEvery = 4; // pieces of a wall

    private static readonly Color Stone = new Color32(0xE3, 0xD6, 0xBC), Top = new Color32(0xF4, 0xEB, 0xD6), Pier = new Color32(0xC9, 0xB8, 0x98);

    /// <param name="land">Where the water is.</param>
    /// <param name="surface">The road as it's drawn: pairs of points along it, the right edge first.</param>
    /// <param name="at">The place of the road in the world. The walls are made around it, too.</param>
    /// <returns>None for a road that stays on land.</returns>
    public static Mesh? Build(LandForm land, ReadOnlySpan<Vector3> surface, Vector3 at)
    {
        var rows = Divide(surface);
        var isOverWater = rows.ConvertAll(row => land.ShoreHeight((at + (row.Right + row.Left) / 2).XZ()) < Wet);
        var walls = new Facets();
        var length = 0;
        for (var i = 0; i + 1 < rows.Count; i++)
        {
            if (!HasWaterNear(i) || !HasWaterNear(i + 1))
            {
                length = 0;
                continue;
            }
            var isLast = i + 2 == rows.Count || !HasWaterNear(i + 2);
            AddWalls(walls, rows[i], rows[i + 1], hasPier: length++ % PierEvery == 0, isLast);
        }
        return walls.IsEmpty ? null : walls.ToMesh("bridge");

        bool HasWaterNear(int row)
        {
            for (var i = Math.Max(0, row - Overlap); i <= Math.Min(rows.Count - 1, row + Overlap); i++)
                if (isOverWater[i]) return true;
            return false;
        }
    }

    /// <summary>A straight road has few points; walls need more.</summary>
    private static List<(Vector3 Right, Vector3 Left)> Divide(ReadOnlySpan<Vector3> surface)
    {
        List<(Vector3 Right, Vector3 Left)> rows = [];
        for (var i = 0; i + 3 < surface.Length; i += 2)
        {
            var pieces = Maths.CeilToInt(Vector3.Distance(surface[i], surface[i + 2]) / Step);
            for (var piece = 0; piece < pieces; piece++)
            {
                var share = piece / (float)pieces;
                rows.Add((Vector3.Lerp(surface[i], surface[i + 2], share), Vector3.Lerp(surface[i + 1], surface[i + 3], share)));
            }
        }
        return rows;
    }

    private static void AddWalls(Facets walls, (Vector3 Right, Vector3 Left) from, (Vector3 Right, Vector3 Left) to, bool hasPier, bool isLast)
    {
        // they stand on the verges
        var inwards = (from.Left - from.Right).Normalized * (Thickness / 4);
        foreach (var (start, end) in (ReadOnlySpan<(Vector3, Vector3)>)[(from.Right + inwards, to.Right + inwards), (from.Left - inwards, to.Left - inwards)])
        {
            AddWall(walls, start, end, Thickness, Height, Stone);
            if (hasPier || isLast) AddPier(walls, isLast ? end : start, (end - start).Normalized);
        }
    }

    private static void AddPier(Facets walls, Vector3 at, Vector3 along) =>
        AddWall(walls, at - along * 0.45f, at + along * 0.45f, Thickness + 0.35f, Height + 0.3f, Pier);

    /// <summary>A box without ends and floor: neighbours hide those.</summary>
    private static void AddWall(Facets walls, Vector3 start, Vector3 end, float thickness, float height, Color color)
    {
        var along = (end - start).Normalized;
        Vector3 right = new Vector3(along.Z, 0, -along.X) * (thickness / 2), low = Vector3.Up * Foot, high = Vector3.Up * height;
        AddFace(walls, start + right + low, start + right + high, end + right + high, end + right + low, color);
        AddFace(walls, end - right + low, end - right + high, start - right + high, start - right + low, color);
        AddFace(walls, start - right + high, end - right + high, end + right + high, start + right + high, Top);
        AddFace(walls, start - right + low, start - right + high, start + right + high, start + right + low, color);
        AddFace(walls, end + right + low, end + right + high, end - right + high, end - right + low, color);
    }

    /// <summary>Clockwise, seen from outside.</summary>
    private static void AddFace(Facets walls, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Color color)
    {
        walls.Add(a, b, c, color);
        walls.Add(a, c, d, color);
    }
}
