using Art.Modelling;
using SkiaSharp;
using static Art.Pictures.Brush;

namespace Art.Pictures;

/// <summary>Pictures for the ground along roads and routes. Upwards is ahead, and they repeat that way.</summary>
internal static class GroundPictures
{
    private const uint Line = 0xFFFFFF, Gravel = 0xCDB994, Ruts = 0xC1AB84;

    /// <summary>
    /// Knows "ground/arrows", "ground/clouds", "ground/road/2" with the road's level, "ground/shoulder/2" for the wider strip below it,
    /// and "ground/junction/2" for the place where such roads meet.
    /// </summary>
    public static Picture? Find(string[] words) => words switch
    {
        ["arrows"] => Arrows(),
        ["clouds"] => CloudPictures.Row,
        ["road", var level] when int.TryParse(level, out int number) => new((c, box) => PaintRoad(new(c, box), number)),
        ["shoulder", var level] when int.TryParse(level, out int number) => new((c, box) => PaintShoulder(new(c, box), number)),
        ["junction", var level] when int.TryParse(level, out int number) => new((c, box) => new Ribbon(c, box).Band(0, 1, Surface(number))),
        _ => null,
    };

    /// <summary>One with room around it: a tile is much longer than a lane is wide.</summary>
    private static Picture Arrows() => new((c, box) =>
    {
        float w = box.Width, h = box.Height;
        c.Shape(Fill(0xFFE04A), At(0.5f, 0.22f), At(0.98f, 0.5f), At(0.98f, 0.72f), At(0.5f, 0.44f), At(0.02f, 0.72f), At(0.02f, 0.5f));

        SKPoint At(float x, float y) => new(box.Left + x * w, box.Top + y * h);
    });

    private static uint Surface(int level) => level switch { 1 => Gravel, 2 => 0x8592A8, 3 or 4 => Paint.Asphalt, _ => 0x66748F };

    /// <summary>Each level can be told from the one before: a gravel lane, then asphalt, lines, edges, more lanes, and colours for the fastest.</summary>
    private static void PaintRoad(Ribbon road, int level)
    {
        road.Band(0, 1, Surface(level));
        switch (level)
        {
            case 1:
                foreach (float rut in (ReadOnlySpan<float>)[0.14f, 0.28f, 0.72f, 0.86f]) road.Band(rut - 0.03f, rut + 0.03f, Ruts);
                break;
            case 2:
                road.Dash(0.5f, 0.035f);
                break;
            case 3:
                road.Dash(0.5f, 0.035f);
                break;
            case 4:
                road.Line(0.5f, 0.022f, Line).Dash(0.25f, 0.02f).Dash(0.75f, 0.02f);
                break;
            case 5:
                road.Line(0.485f, 0.016f, Paint.Yellow).Line(0.515f, 0.016f, Paint.Yellow).Dash(0.25f, 0.022f).Dash(0.75f, 0.022f);
                break;
            default:
                road.Line(0.5f, 0.1f, 0x7DC159).Line(0.44f, 0.016f, Line).Line(0.56f, 0.016f, Line).Dash(0.25f, 0.022f).Dash(0.75f, 0.022f);
                break;
        }
    }

    /// <summary>The roads are wider than what vehicles need: pale verge, then the line at the edge.</summary>
    private static void PaintShoulder(Ribbon road, int level)
    {
        road.Band(0, 1, Paint.Verge).Band(0.055f, 0.945f, Surface(level));
        if (level > 2) road.Edges(level > 5 ? Paint.Yellow : Line, level > 3 ? 0.085f : 0.105f, 0.02f);
    }

    /// <summary>Paints stripes along a road, from its left edge at 0 to the right one at 1.</summary>
    private sealed class Ribbon(SKCanvas canvas, SKRect box)
    {
        public Ribbon Band(float left, float right, uint colour, float top = 0, float bottom = 1)
        {
            using var paint = Fill(colour);
            canvas.DrawRect(box.Left + left * box.Width, box.Top + top * box.Height, (right - left) * box.Width, (bottom - top) * box.Height, paint);
            return this;
        }

        public Ribbon Line(float middle, float wide, uint colour) => Band(middle - wide / 2, middle + wide / 2, colour);
        public Ribbon Dash(float middle, float wide) => Band(middle - wide / 2, middle + wide / 2, GroundPictures.Line, 0.32f, 0.68f);
        public Ribbon Edges(uint colour, float middle, float wide) => Line(middle, wide, colour).Line(1 - middle, wide, colour);
    }
}
