using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Buildings;

// Things that lie and grow on the ground.
public sealed partial class Site
{
    public const float Floor = 0.16f;

    private const float PlotRadius = 9.05f, PlotFront = 3.9f;
    private const uint Forecourt = 0xEFE2BE;

    private (uint Edge, uint Ground)? _plot;

    /// <summary>Covers the plot. Never with the green of the grass: it is to be clicked, and must be seen first.</summary>
    public Site Yard(uint edge, uint ground)
    {
        (_rise, _plot) = (1.24f, (edge, ground));
        return this;
    }

    public Site Paved(uint ground = 0xC6D0DC) => Yard(Paint.Lighter(ground, 0.35f), ground);
    public Site Meadow() => Sandy().Patch(0, 0.9f, 13.6f, 5.2f, Paint.Green);
    public Site Sandy() => Yard(0xF3DDA6, 0xEACB8C);
    public Site Earthy() => Yard(0xDDB078, 0xD29C5E);

    /// <summary>On the map the plot fills its circle, with a rim in the house's colour and a forecourt so low that roads lie on it.</summary>
    private static Shape RoundPlot(uint ground, uint rim)
    {
        const float low = 0.007f, band = 0.6f, line = 0.25f;
        var plot = new Shape();
        // soft shade would cut the wide faces into hundreds
        plot.Glowing(ContactShade.Unshaded, _ =>
        {
            plot.Lid(Ring(0, 0, PlotRadius - band, PlotSides), low, Forecourt);
            plot.Skin((Ring(0, 0, PlotRadius, PlotSides), low, rim), (Ring(0, 0, PlotRadius - band, PlotSides), low, rim));
            plot.Skin((Terrace(0), 0, rim), (Terrace(0.05f), Floor, Forecourt), (Terrace(band), Floor, rim), (Terrace(band + line), Floor, Paint.White));
        });
        return plot.Lid(Terrace(band + line), Floor, ground);
    }

    private static int PlotSides => Shape.Far ? 16 : 28;

    /// <summary>The part of the circle that lies behind the loading station.</summary>
    private static List<Vector2> Terrace(float inset)
    {
        float radius = PlotRadius - inset, front = PlotFront, beyond = MathF.Asin(front / radius);
        int pieces = PlotSides * 2 / 3;
        var angles = Enumerable.Range(0, pieces + 1).Select(i => float.Lerp(MathF.PI - beyond, MathF.Tau + beyond, i / (float)pieces));
        return [.. angles.Select(angle => new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * radius)];
    }

    /// <summary>In pictures it is no larger than what stands on it.</summary>
    private static Shape TightPlot(uint ground, uint edge) => new Shape()
        .Raise(Of(-7.6f, -3.4f, -3.4f, -7.6f, 3.4f, -7.6f, 7.6f, -3.4f, 7.6f, 2.9f, 6.6f, 3.9f, -6.6f, 3.9f, -7.6f, 2.9f), 0, Floor, edge, 0.1f, ground);

    /// <summary>A patch of another ground.</summary>
    public Site Patch(float x, float z, float wide, float deep, uint colour, uint? top = null)
    {
        _m.Raise(Chamfer(Rect(x - wide / 2, z - deep / 2, x + wide / 2, z + deep / 2), 0.5f), Floor - 0.1f, Floor + 0.07f, colour, 0, top);
        return this;
    }

    /// <summary>A bed with rows of a crop along x.</summary>
    /// <param name="plant">One plant; without it the rows are hedges of one colour.</param>
    public Site Field(
        float x, float z, float wide, float deep, uint soil, uint crop, Func<Shape>? plant = null, float row = 0.95f, float gap = 0.9f, float high = 0.42f)
    {
        Patch(x, z, wide, deep, soil);
        int rows = Math.Max(1, (int)(deep / row));
        for (int i = 0; i < rows; i++)
        {
            float at = z - deep / 2 + (i + 0.5f) * deep / rows;
            if (plant is null || Shape.Far) _m.Box(x, Floor, at, wide - 0.5f, high, row * 0.6f, i % 2 == 0 ? crop : Paint.Lighter(crop, 0.14f), 0.1f);
            else for (float u = x - wide / 2 + 0.55f; u < x + wide / 2 - 0.3f; u += gap) _m.Add(plant(), u, Floor + 0.05f, at, u * 3 + i);
        }
        return this;
    }

    /// <summary>A cone of something poured out, with some pieces of it in another colour.</summary>
    public Site Heap(float x, float z, float r, float high, uint colour, uint? pieces = null)
    {
        _m.Lathe(x, Floor, z, 9, colour, (r, 0), (r * 0.82f, high * 0.3f), (r * 0.4f, high * 0.78f), (0, high));
        if (pieces is not { } other || Shape.Far) return this;
        for (int i = 0; i < 6; i++)
        {
            float a = i * 2.4f, away = r * (0.35f + 0.09f * i);
            _m.Lathe(x + MathF.Cos(a) * away, Floor + high * (1 - away / r) * 0.92f, z + MathF.Sin(a) * away, 5, other, (r * 0.17f, 0), (r * 0.12f, r * 0.17f), (0, r * 0.22f));
        }
        return this;
    }

    public Site Tree(float x, float z, float scale = 0.75f, int kind = 0) => Put(Crops.Tree(kind), x, z, kind, scale, Floor);
    public Site Fir(float x, float z, float scale = 0.75f, int kind = 0) => Put(Crops.Fir(kind), x, z, kind, scale, Floor);

    public Site Bush(float x, float z, uint colour = Paint.Leaf, float r = 0.5f)
    {
        if (Shape.Far) return this;
        _m.Lathe(x, Floor, z, 6, colour, (r * 0.85f, 0), (r, r * 0.5f), (r * 0.6f, r), (0, r * 1.15f));
        return this;
    }

    /// <summary>Posts and two rails from one place to another.</summary>
    public Site Fence(float x0, float z0, float x1, float z1, uint colour = Paint.White)
    {
        if (Shape.Far) return this;
        float long_ = Vector2.Distance(new(x0, z0), new(x1, z1)), turn = -MathF.Atan2(z1 - z0, x1 - x0);
        int posts = Math.Max(1, (int)(long_ / 1.5f));
        var fence = new Shape();
        for (int i = 0; i <= posts; i++) fence.Box(-long_ / 2 + i * long_ / posts, 0, 0, 0.14f, 0.75f, 0.14f, colour, 0);
        foreach (var y in (ReadOnlySpan<float>)[0.28f, 0.55f]) fence.Box(0, y, 0, long_, 0.12f, 0.07f, colour, 0);
        return Put(fence, (x0 + x1) / 2, (z0 + z1) / 2, turn, 1, Floor);
    }

    public Site Lamp(float x, float z)
    {
        if (Shape.Far) return this;
        _m.Box(x, Floor, z, 0.14f, 2.3f, 0.14f, Paint.Slate, 0).Glowing(1, g => g.Lathe(x, 2.4f, z, 7, Paint.Lamp, (0.1f, 0), (0.28f, 0.2f), (0.2f, 0.5f), (0, 0.55f)));
        return this;
    }

    public Site Flag(float x, float z, float high, uint colour)
    {
        if (Shape.Far) return this;
        _m.Box(x, Floor, z, 0.12f, high, 0.12f, Paint.White, 0).Extrude(Of(x, Floor + high, x + 1.15f, Floor + high - 0.22f, x, Floor + high - 0.75f), z - 0.04f, z + 0.04f, colour);
        return this;
    }

    /// <summary>A pond or basin with a rim.</summary>
    public Site Water(float x, float z, float wide, float deep, uint rim = Paint.Beach, uint water = Paint.Shallow)
    {
        _m.Raise(Chamfer(Chamfer(Rect(x - wide / 2, z - deep / 2, x + wide / 2, z + deep / 2), 1.2f), 0.45f), 0, Floor + 0.08f, rim, 0.06f);
        _m.Raise(Chamfer(Chamfer(Rect(x - wide / 2 + 0.4f, z - deep / 2 + 0.4f, x + wide / 2 - 0.4f, z + deep / 2 - 0.4f), 1f), 0.4f), Floor, Floor + 0.13f, water);
        return this;
    }

    /// <summary>Adds the ornaments that every place gets with its levels, at the rim where nothing else stands.</summary>
    public Site Trim()
    {
        _rim = (_m.Corners.Count, _moving.Count);
        if (Has(2)) foreach (var x in (ReadOnlySpan<float>)[-2.4f, -1.2f, 0, 1.2f, 2.4f]) Bush(x, -7.15f, x is 0 ? 0x67BF4B : Paint.Leaf, 0.45f);
        if (Has(3)) Lamp(-7.1f, 3.1f).Lamp(7.1f, 3.1f);
        if (Has(4) && !Shape.Far) Tree(-4.6f, -5.7f, 0.62f, 1).Tree(4.6f, -5.7f, 0.62f, 3);
        if (Has(5))
            foreach (var x in (ReadOnlySpan<float>)[-1, 1])
                Bush(x * 7.15f, 1.8f, Paint.Pink, 0.4f).Bush(x * 7.15f, 0.9f, Paint.Yellow, 0.4f).Bush(x * 7.15f, 0, Paint.Pink, 0.4f);
        if (!IsBest) return this;

        // the best house in town
        Box(-7, Floor, -2.2f, 0.2f, 5, 0.2f, Paint.White, 0);
        return Turn("golden star", () => new Shape().Extrude(Star(0, 0, 0.85f, 0.4f), -0.14f, 0.14f, Paint.Yellow, 0.06f), -7, 5.7f, -2.2f, new(0, 40, 0));
    }
}
