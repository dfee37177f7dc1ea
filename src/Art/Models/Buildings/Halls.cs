using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings;

/// <summary>Walls and roofs, each building around its own middle: the ridge runs along x, the front looks to z.</summary>
public static class Halls
{
    public static Shape Make(Roof roof, float wide, float high, float deep, uint wall, uint top, float rise = 0.36f) => roof switch
    {
        Roof.Flat => Flat(wide, high, deep, wall, top),
        Roof.Saw => Saw(wide, high, deep, wall, top, rise),
        Roof.Hip => Hip(wide, high, deep, wall, top, rise),
        _ => Long(LineOf(roof, high, deep, rise), wide, deep, wall, top),
    };

    /// <summary>Rows of windows on all four walls.</summary>
    public static Shape Windows(this Shape hall, float wide, float deep, float low, float high, int floors = 1, float each = 1.5f, uint colour = Paint.Glass, float glow = 0.8f)
    {
        float w = wide / 2 - 0.35f, d = deep / 2 - 0.35f;
        // from afar a row of windows is a stripe
        (int across, int back) = Shape.Far ? (1, 1) : (Math.Max(1, (int)(wide / each)), Math.Max(1, (int)(deep / each)));
        if (Shape.Far) floors = (floors + 1) / 2;
        hall.Panes(-w, w, low, high, deep / 2, across, floors, colour, 0.42f, glow);
        return hall.Add(new Shape().Panes(-d, d, low, high, wide / 2, back, floors, colour, 0.42f, glow), 0, 0, 0, MathF.PI / 2);
    }

    /// <summary>Nobody misses it from afar.</summary>
    public static bool IsSmall(this Shape part, float scale)
    {
        var (low, high) = part.Bounds();
        return part.Corners.Count == 0 || Vector3.Distance(low, high) * scale < 1.9f;
    }

    private static Shape Flat(float wide, float high, float deep, uint wall, uint top) =>
        new Shape().Box(0, 0, 0, wide, high, deep, wall, 0.14f).Box(0, high - 0.1f, 0, wide + 0.36f, 0.42f, deep + 0.36f, top, 0.12f);

    private static Shape Long(List<Vector2> line, float wide, float deep, uint wall, uint top)
    {
        var side = new Shape();
        side.Extrude([new(-deep / 2, 0), new(deep / 2, 0), .. line], -wide / 2, wide / 2, wall, 0.1f);
        side.Extrude(Shell(line, 0.38f, 0.34f), -wide / 2 - 0.32f, wide / 2 + 0.32f, top, 0.1f);
        return new Shape().Add(side, 0, 0, 0, -MathF.PI / 2);
    }

    /// <summary>Teeth that let in light from one side.</summary>
    private static Shape Saw(float wide, float high, float deep, uint wall, uint top, float rise)
    {
        var m = new Shape();
        int teeth = Math.Max(2, (int)MathF.Round(wide / 2.6f));
        float step = wide / teeth, up = step * rise * 1.5f;
        for (int i = 0; i < teeth; i++)
        {
            float x = -wide / 2 + i * step;
            m.Extrude(Of(x, 0, x + step, 0, x + step, high, x, high + up), -deep / 2, deep / 2, wall, 0.1f);
            m.Extrude(Of(x + 0.1f, high + up, x + step + 0.08f, high, x + step + 0.08f, high + 0.3f, x + 0.1f, high + up + 0.3f), -deep / 2 - 0.15f, deep / 2 + 0.15f, top, 0.07f);
            m.Glowing(0.85f, g => g.Box(x, high + 0.15f, 0, 0.1f, up - 0.2f, deep - 0.7f, Paint.Glass, 0));
        }
        return m;
    }

    private static Shape Hip(float wide, float high, float deep, uint wall, uint top, float rise)
    {
        float w = wide / 2 + 0.35f, d = deep / 2 + 0.35f, ridge = MathF.Max(0.15f, w - d * 0.9f), up = high + deep * rise;
        List<Vector2> eave = Rect(-w, -d, w, d), crown = Rect(-ridge, -0.12f, ridge, 0.12f);
        return new Shape().Box(0, 0, 0, wide, high, deep, wall, 0.12f).Box(0, high - 0.08f, 0, w * 2, 0.26f, d * 2, Paint.Lighter(top, 0.22f), 0)
            .Skin((eave, high + 0.18f, top), (crown, up, top)).Lid(crown, up, top);
    }

    /// <summary>From the front eave over the ridge to the back: z and height.</summary>
    private static List<Vector2> LineOf(Roof roof, float high, float deep, float rise)
    {
        float d = deep / 2, up = deep * rise;
        return roof switch
        {
            Roof.Shed => [new(d, high), new(-d, high + up)],
            Roof.Barn => [new(d, high), new(d * 0.66f, high + up * 0.66f), new(0, high + up), new(-d * 0.66f, high + up * 0.66f), new(-d, high)],
            Roof.Vault => [.. Enumerable.Range(0, 7).Select(i => new Vector2(MathF.Cos(i * MathF.PI / 6) * d, high + MathF.Sin(i * MathF.PI / 6) * up))],
            _ => [new(d, high), new(0, high + up), new(-d, high)],
        };
    }

    /// <summary>The outline of a layer on the walls, a little wider than they are.</summary>
    private static List<Vector2> Shell(List<Vector2> line, float beyond, float thick)
    {
        List<Vector2> low = [.. line];
        low[0] += Vector2.Normalize(line[0] - line[1]) * beyond;
        low[^1] += Vector2.Normalize(line[^1] - line[^2]) * beyond;
        return [.. low, .. low.Select(p => p + new Vector2(0, thick)).Reverse()];
    }
}
