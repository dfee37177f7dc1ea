using Engine.Drawing;

namespace Art.Modelling;

/// <summary>
/// Builds low-poly models from few operations. X is forward, Y up, Z to the right; one unit is one metre.
/// Nearly everything is an extrusion with chamfered edges: the chamfers catch the light and make plain boxes look made.
/// </summary>
public sealed class Shape
{
    private const float FarFrom = 0.2f; // metres that are left out
    private const float HalfPixel = 0.14f; // metres, in the farthest view

    [ThreadStatic] private static float _smallest;
    [ThreadStatic] private static bool _isFarthest;
    private float _glow;

    public readonly List<Corner> Corners = [];

    public int Triangles => Corners.Count / 3;

    /// <summary>False while a model is built for the map: a model may then leave out what only a close look shows.</summary>
    public static bool Close => _smallest < 0.05f;

    /// <summary>True while it is built for a view in which a metre has only a few pixels.</summary>
    public static bool Far => _smallest > FarFrom;

    /// <summary>Parts smaller than this, in metres, are left out just now.</summary>
    public static float Smallest => _smallest;

    /// <summary>No narrower face is built.</summary>
    private static float Hairline => _isFarthest ? HalfPixel : 0;

    /// <summary>
    /// Runs a model's code and leaves out whatever would be smaller than this many metres: bolts, narrow chamfers, extra sides of a pipe.
    /// One piece of code so gives the model for the shop, for the map and for the far distance.
    /// </summary>
    public static Shape Build(Func<Shape> model, float smallest = 0)
    {
        var before = (_smallest, _isFarthest);
        // a part that is built coarser than its model is still seen from as near
        if (_smallest == 0) _isFarthest = smallest > FarFrom;
        _smallest = smallest;
        try { return model(); }
        finally { (_smallest, _isFarthest) = before; }
    }

    /// <summary>All that is built inside shines at night.</summary>
    public Shape Glowing(float amount, Action<Shape> build)
    {
        (var before, _glow) = (_glow, amount);
        build(this);
        _glow = before;
        return this;
    }

    public Shape Tri(Vector3 a, Vector3 b, Vector3 c, uint colour)
    {
        var n = Vector3.Cross(b - a, c - a);
        if (n.LengthSquared() < 1e-12f) return this;
        var corner = new Corner { Normal = Vector3.Normalize(n), Colour = Paint.Rgb(colour), Glow = _glow };
        Corners.Add(corner with { Position = a });
        Corners.Add(corner with { Position = b });
        Corners.Add(corner with { Position = c });
        return this;
    }

    public Shape Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, uint colour) => Tri(a, b, c, colour).Tri(a, c, d, colour);

    /// <summary>A side view (X, Y) pushed out along Z, with chamfered rims. The work horse.</summary>
    public Shape Extrude(IReadOnlyList<Vector2> side, float z0, float z1, uint colour, float bevel = 0, uint? rim = null)
    {
        float w = side.Max(v => v.X) - side.Min(v => v.X), h = side.Max(v => v.Y) - side.Min(v => v.Y), d = z1 - z0;
        if (_smallest > 0)
        {
            if (bevel < _smallest * 0.7f) bevel = 0;
            if (TooSmall(w, h, d)) return this;
        }
        var p = Polygon.CounterClockwise(_isFarthest ? Polygon.Simplify(side, 2 * HalfPixel) : side);
        var q = bevel > 0 ? Polygon.Inset(p, bevel) : p;
        var edge = rim ?? Paint.Lighter(colour, 0.22f); // a light rim is what makes a box look made
        if (MathF.Min(w, h) >= Hairline)
        {
            Cap(q, z1, true);
            Cap(q, z0, false);
        }
        for (int i = 0; i < p.Count; i++)
        {
            int j = (i + 1) % p.Count;
            if (MathF.Min(MathF.Abs(d), Vector2.Distance(p[i], p[j])) < Hairline) continue;
            float a = z0 + bevel, b = z1 - bevel;
            Quad(At(p[i], b), At(p[i], a), At(p[j], a), At(p[j], b), colour);
            if (bevel <= 0) continue;
            Quad(At(q[i], z1), At(p[i], b), At(p[j], b), At(q[j], z1), edge);
            Quad(At(p[i], a), At(q[i], z0), At(q[j], z0), At(p[j], a), edge);
        }
        return this;

        static Vector3 At(Vector2 v, float z) => new(v.X, v.Y, z);

        void Cap(List<Vector2> outline, float z, bool front)
        {
            foreach (var (a, b, c) in Polygon.Triangles(outline))
                if (front) Tri(At(outline[a], z), At(outline[b], z), At(outline[c], z), colour);
                else Tri(At(outline[a], z), At(outline[c], z), At(outline[b], z), colour);
        }
    }

    /// <summary>A ground plan (X, Z) raised from y0 to y1: houses, pads, islands.</summary>
    public Shape Raise(IReadOnlyList<Vector2> plan, float y0, float y1, uint colour, float bevel = 0, uint? top = null)
    {
        var m = new Shape { _glow = _glow };
        m.Extrude(plan.Select(v => new Vector2(v.X, -v.Y)).ToList(), y0, y1, colour, bevel);
        if (top is { } t) m.Recolour(v => v.Normal.Z > 0.5f, t);
        // the extrusion ran along Z: lay it down so that it runs along Y
        return Add(m, new Matrix4x4(1, 0, 0, 0, 0, 0, -1, 0, 0, 1, 0, 0, 0, 0, 0, 1));
    }

    /// <summary>A box that stands on y, centred on x and z, its edges chamfered.</summary>
    public Shape Box(float x, float y, float z, float length, float height, float width, uint colour, float bevel = 0.05f)
    {
        bevel = MathF.Min(bevel, MathF.Min(length, MathF.Min(height, width)) * 0.3f);
        if (_smallest > 0)
        {
            if (TooSmall(length, height, width)) return this;
            if (bevel >= _smallest * 0.7f && _smallest > 0.05f) return Hood(x, y, z, length, height, width, colour, bevel);
            bevel = bevel < _smallest * 0.7f ? 0 : bevel;
        }
        var side = Polygon.Rect(x - length / 2, y, x + length / 2, y + height);
        return Extrude(bevel > 0 ? Polygon.Chamfer(side, bevel) : side, z - width / 2, z + width / 2, colour, bevel);
    }

    /// <summary>A box as the map needs it: walls, a chamfered top and no underside, 18 triangles in place of 60.</summary>
    private Shape Hood(float x, float y, float z, float length, float height, float width, uint colour, float bevel)
    {
        float l = length / 2, w = width / 2, b = bevel, h = y + height;
        Span<Vector3> low = [new(x - l, y, z + w), new(x + l, y, z + w), new(x + l, y, z - w), new(x - l, y, z - w)];
        Span<Vector3> top = [new(x - l + b, h, z + w - b), new(x + l - b, h, z + w - b), new(x + l - b, h, z - w + b), new(x - l + b, h, z - w + b)];
        for (int i = 0; i < 4; i++)
        {
            int j = (i + 1) % 4;
            Vector3 a = low[i] with { Y = h - b }, c = low[j] with { Y = h - b };
            Quad(low[i], low[j], c, a, colour).Quad(a, c, top[j], top[i], Paint.Lighter(colour, 0.22f));
        }
        return Quad(top[0], top[1], top[2], top[3], colour);
    }

    /// <summary>A turned shape around the Y axis, from (radius, height) pairs: tanks, trees, chimneys, heads, bottles.</summary>
    public Shape Lathe(float x, float y, float z, int sides, uint colour, params ReadOnlySpan<(float R, float Y)> profile)
    {
        if (_smallest > 0)
        {
            float r = 0;
            foreach (var p in profile) r = MathF.Max(r, p.R);
            if (r < _smallest * 0.4f) return this;
            // the same for all radii, so that a painted band still fits its pole
            sides = r < _smallest * 1.4f ? Math.Min(sides, 4) : Math.Min(sides, Far ? 6 : _smallest > 0.05f ? 9 : sides);
        }
        for (int from = 0, to = 1; to < profile.Length; to++)
        {
            // a hairline joins the band after it
            if (float.Hypot(profile[to].R - profile[from].R, profile[to].Y - profile[from].Y) < Hairline) continue;
            Band(profile[from], profile[to]);
            from = to;
        }
        return this;

        void Band((float R, float Y) a, (float R, float Y) b)
        {
            if (MathF.Abs(a.Y - b.Y) >= Hairline || a.R * b.R != 0)
            {
                for (int i = 0; i < sides; i++) Quad(At(i, a), At(i + 1, a), At(i + 1, b), At(i, b), colour);
                return;
            }
            // a lid that is all but flat needs no corner in its middle
            var (rim, turn) = b.R == 0 ? ((a.R, b.Y), 1) : ((b.R, a.Y), -1);
            for (int i = 2; i < sides; i++) Tri(At(0, rim), At((i - 1) * turn, rim), At(i * turn, rim), colour);
        }

        Vector3 At(int s, (float R, float Y) p)
        {
            float a = (s + 0.5f) * MathF.Tau / sides;
            return new Vector3(x + MathF.Cos(a) * p.R, y + p.Y, z - MathF.Sin(a) * p.R);
        }
    }

    public Shape Ball(float x, float y, float z, float r, uint colour, int sides = 10, float squash = 1)
    {
        Span<(float, float)> profile = stackalloc (float, float)[7];
        for (int i = 0; i < 7; i++)
        {
            float a = -MathF.PI / 2 + i * MathF.PI / 6;
            profile[i] = (MathF.Max(0, MathF.Cos(a) * r), MathF.Sin(a) * r * squash);
        }
        return Lathe(x, y, z, sides, colour, profile);
    }

    /// <summary>A drum between two points: wheels, pipes, logs, poles.</summary>
    public Shape Rod(Vector3 a, Vector3 b, float radius, uint colour, int sides = 8, uint? ends = null)
    {
        var m = new Shape { _glow = _glow };
        float length = Vector3.Distance(a, b);
        m.Lathe(0, 0, 0, sides, ends ?? colour, (0, 0), (radius, 0));
        m.Lathe(0, 0, 0, sides, colour, (radius, 0), (radius, length));
        m.Lathe(0, 0, 0, sides, ends ?? colour, (radius, length), (0, length));
        return Add(m, Upright(a, b - a));
    }

    /// <summary>Wheels on both sides, seen from outside only. From afar an axle is one dark block.</summary>
    public Shape Wheels(float z, float radius, float width, params ReadOnlySpan<float> xs)
    {
        const uint tyre = 0x2E3440, hub = 0xC9D2DC;
        foreach (var x in xs)
        {
            if (Far)
            {
                Box(x, radius * 0.1f, 0, radius * 1.75f, radius * 1.7f, 2 * z + width, tyre, 0);
                continue;
            }
            foreach (var s in (ReadOnlySpan<float>)[-1, 1])
            {
                var wheel = new Shape().Lathe(0, 0, 0, 12, tyre, (radius, 0), (radius, width), (0, width)).Lathe(0, width + 0.03f, 0, 8, hub, (radius * 0.55f, 0), (0, 0));
                Add(wheel, Upright(new(x, radius, s * (z - width / 2)), new(0, 0, s)));
            }
        }
        return this;
    }

    /// <summary>Rows of panes on the two walls that face ±Z, a hair in front of the wall.</summary>
    public Shape Panes(float x0, float x1, float y0, float y1, float z, int across, int up, uint colour, float gap = 0.3f, float glow = 0.8f)
    {
        float w = (x1 - x0) / across, h = (y1 - y0) / up;
        return Glowing(glow, m =>
        {
            for (int i = 0; i < across; i++)
                for (int j = 0; j < up; j++)
                {
                    float a = x0 + w * (i + gap / 2), b = x0 + w * (i + 1 - gap / 2), c = y0 + h * (j + gap / 2), d = y0 + h * (j + 1 - gap / 2), f = z + 0.015f;
                    m.Quad(new(a, c, f), new(b, c, f), new(b, d, f), new(a, d, f), colour);
                    m.Quad(new(b, c, -f), new(a, c, -f), new(a, d, -f), new(b, d, -f), colour);
                }
        });
    }

    /// <summary>A skin between two ground plans of equal length: hulls and boats.</summary>
    public Shape Loft(List<Vector2> low, float y0, List<Vector2> high, float y1, uint colour)
    {
        for (int i = 0; i < low.Count; i++)
        {
            int j = (i + 1) % low.Count;
            Quad(new(low[j].X, y0, low[j].Y), new(low[i].X, y0, low[i].Y), new(high[i].X, y1, high[i].Y), new(high[j].X, y1, high[j].Y), colour);
        }
        return this;
    }

    /// <summary>Recolours the triangles that fit, asked by their middle: roofs by their normal, stripes by height.</summary>
    public Shape Recolour(Predicate<Corner> where, uint colour)
    {
        for (int i = 0; i < Corners.Count; i += 3)
        {
            var middle = Corners[i] with { Position = (Corners[i].Position + Corners[i + 1].Position + Corners[i + 2].Position) / 3 };
            if (!where(middle)) continue;
            for (int k = i; k < i + 3; k++) Corners[k] = Corners[k] with { Colour = Paint.Rgb(colour) };
        }
        return this;
    }

    public Shape Add(Shape other, Matrix4x4 at)
    {
        foreach (var v in other.Corners)
            Corners.Add(v with { Position = Vector3.Transform(v.Position, at), Normal = Vector3.Normalize(Vector3.TransformNormal(v.Normal, at)) });
        return this;
    }

    public Shape Add(Shape other, float x, float y, float z, float turn = 0, float scale = 1) =>
        Add(other, Matrix4x4.CreateScale(scale) * Matrix4x4.CreateRotationY(turn) * Matrix4x4.CreateTranslation(x, y, z));

    /// <summary>The camera always looks down: what faces the ground is never seen.</summary>
    public Shape WithoutUnderside()
    {
        var kept = new List<Corner>(Corners.Count);
        for (int i = 0; i < Corners.Count; i += 3)
            if (Corners[i].Normal.Y > -0.75f) kept.AddRange([Corners[i], Corners[i + 1], Corners[i + 2]]);
        Corners.Clear();
        Corners.AddRange(kept);
        return this;
    }

    /// <summary>Faces of one colour share their corners, which leaves a third of them. For what is so small on the screen that its facets don't show.</summary>
    public Shape Smooth()
    {
        var lift = Vector3.UnitY * 0.7f; // one sees mostly upper faces, which the mean would darken
        var sums = new Dictionary<(Vector3, Vector3), Vector3>();
        foreach (var corner in Corners.DistinctBy(corner => (PlaceOf(corner), corner.Normal)))
            sums[PlaceOf(corner)] = sums.GetValueOrDefault(PlaceOf(corner)) + corner.Normal;
        for (int i = 0; i < Corners.Count; i++)
        {
            var (place, sum) = (PlaceOf(Corners[i]).Position, sums[PlaceOf(Corners[i])]);
            // both sides of a leaf cancel out
            if (sum.Length() > 0.5f) Corners[i] = Corners[i] with { Position = place, Normal = Vector3.Normalize(Vector3.Normalize(sum) + lift) };
        }
        return this;

        static (Vector3 Position, Vector3) PlaceOf(Corner corner) => (Vector3.Round(corner.Position * 256) / 256, corner.Colour);
    }

    /// <summary>
    /// Lays the model into the world, which is left-handed: nose to +Z, right side to +X.
    /// Exchanging two axes mirrors, so the corners change order to keep the outside outside.
    /// </summary>
    public Shape ToWorld()
    {
        var m = new Shape();
        for (int i = 0; i < Corners.Count; i += 3) m.Corners.AddRange([Turn(Corners[i]), Turn(Corners[i + 2]), Turn(Corners[i + 1])]);
        return m;

        static Corner Turn(Corner c) => c with { Position = new(c.Position.Z, c.Position.Y, c.Position.X), Normal = new(c.Normal.Z, c.Normal.Y, c.Normal.X) };
    }

    /// <summary>Equal corners become one: without a graphics card their number costs most.</summary>
    public Mesh ToMesh(string name = "")
    {
        var seen = new Dictionary<(Vector3, Vector3, Color32), int>(Corners.Count);
        var triangles = new int[Corners.Count];
        for (int i = 0; i < triangles.Length; i++)
        {
            var key = (Corners[i].Position, Corners[i].Normal, Corners[i].Ink);
            if (!seen.TryGetValue(key, out triangles[i])) seen[key] = triangles[i] = seen.Count;
        }
        return new Mesh(name)
        {
            Vertices = seen.Keys.Select(c => (Engine.Values.Vector3)c.Item1).ToArray(),
            Normals = seen.Keys.Select(c => (Engine.Values.Vector3)c.Item2).ToArray(),
            Colors = seen.Keys.Select(c => c.Item3).ToArray(),
            Triangles = triangles,
        };
    }

    public (Vector3 Low, Vector3 High) Bounds()
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var v in Corners) { low = Vector3.Min(low, v.Position); high = Vector3.Max(high, v.Position); }
        return (low, high);
    }

    /// <summary>Lays what was turned around the Y axis along another way.</summary>
    private static Matrix4x4 Upright(Vector3 from, Vector3 way)
    {
        var up = Vector3.Normalize(way);
        var side = Vector3.Normalize(Vector3.Cross(up, MathF.Abs(up.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY));
        var other = Vector3.Cross(side, up);
        return new Matrix4x4(side.X, side.Y, side.Z, 0, up.X, up.Y, up.Z, 0, other.X, other.Y, other.Z, 0, from.X, from.Y, from.Z, 1);
    }

    /// <summary>A plate or a pole counts by its second longest side.</summary>
    private static bool TooSmall(float a, float b, float c) => a + b + c - MathF.Max(a, MathF.Max(b, c)) - MathF.Min(a, MathF.Min(b, c)) < _smallest;
}
