namespace Art.Modelling;

/// <summary>
/// A model that rays can hit. Its parts are built one after another, so neighbours in the list are neighbours in space:
/// boxes around every few triangles, and around every few boxes, are index enough.
/// </summary>
internal sealed class Solid
{
    private const int Group = 8;

    private readonly (Vector3 Corner, Vector3 One, Vector3 Other)[] _sides;
    private readonly (Vector3 Low, Vector3 High)[] _boxes, _blocks;

    /// <param name="corners">Three for each triangle.</param>
    public Solid(List<Corner> corners)
    {
        _sides = new (Vector3, Vector3, Vector3)[corners.Count / 3];
        for (int i = 0; i < _sides.Length; i++)
        {
            var first = corners[3 * i].Position;
            _sides[i] = (first, corners[3 * i + 1].Position - first, corners[3 * i + 2].Position - first);
        }
        _boxes = Around([.. corners.Select(corner => (corner.Position, corner.Position))], 3 * Group);
        _blocks = Around(_boxes, Group);
    }

    /// <summary>The distance at which a ray meets the nearest triangle, or the one given if it meets none before.</summary>
    public float Nearest(Vector3 from, Vector3 way, float near)
    {
        var steep = Vector3.One / (way + new Vector3(1e-9f)); // never divides by nothing
        for (int block = 0; block < _blocks.Length; block++)
        {
            if (!Meets(_blocks[block], from, steep, near)) continue;
            for (int box = block * Group, lastBox = Math.Min(_boxes.Length, box + Group); box < lastBox; box++)
            {
                if (!Meets(_boxes[box], from, steep, near)) continue;
                for (int i = box * Group, last = Math.Min(_sides.Length, i + Group); i < last; i++) near = Hit(_sides[i], from, way, near);
            }
        }
        return near;
    }

    private static (Vector3 Low, Vector3 High)[] Around((Vector3 Low, Vector3 High)[] parts, int size)
    {
        var boxes = new (Vector3 Low, Vector3 High)[(parts.Length + size - 1) / size];
        Array.Fill(boxes, (new(float.MaxValue), new(float.MinValue)));
        for (int i = 0; i < parts.Length; i++)
        {
            ref var box = ref boxes[i / size];
            box = (Vector3.Min(box.Low, parts[i].Low), Vector3.Max(box.High, parts[i].High));
        }
        return boxes;
    }

    private static bool Meets(in (Vector3 Low, Vector3 High) box, Vector3 from, Vector3 steep, float near)
    {
        Vector3 a = (box.Low - from) * steep, b = (box.High - from) * steep, enter = Vector3.Min(a, b), leave = Vector3.Max(a, b);
        float first = MathF.Max(MathF.Max(enter.X, enter.Y), MathF.Max(enter.Z, 0)), last = MathF.Min(MathF.Min(leave.X, leave.Y), MathF.Min(leave.Z, near));
        return first <= last + 1e-4f;
    }

    private static float Hit(in (Vector3 Corner, Vector3 One, Vector3 Other) side, Vector3 from, Vector3 way, float near)
    {
        var across = Vector3.Cross(way, side.Other);
        float det = Vector3.Dot(side.One, across);
        if (MathF.Abs(det) < 1e-9f) return near;
        var s = from - side.Corner;
        float u = Vector3.Dot(s, across) / det;
        if (u < 0 || u > 1) return near;
        var q = Vector3.Cross(s, side.One);
        float v = Vector3.Dot(way, q) / det;
        if (v < 0 || u + v > 1) return near;
        float t = Vector3.Dot(side.Other, q) / det;
        return t > 0.001f && t < near ? t : near;
    }
}
