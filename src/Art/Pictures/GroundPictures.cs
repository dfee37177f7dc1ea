using Art.Modelling;
using SkiaSharp;
using static Art.Pictures.Brush;

namespace Art.Pictures;

/// <summary>What is laid on the ground along roads and routes. Upwards is ahead, and the picture repeats that way.</summary>
internal static class GroundPictures
{
    /// <summary>"ground/arrows", "ground/road/2" with the number of lanes.</summary>
    public static Picture? Find(string[] words) => words switch
    {
        ["arrows"] => Arrows(),
        ["road", var lanes] when int.TryParse(lanes, out int count) && count is > 0 and <= 8 => Road(count),
        _ => null,
    };

    private static Picture Arrows() => new((c, box) =>
    {
        float w = box.Width, h = box.Height;
        c.Shape(Fill(0xFFE04A), At(0.5f, 0.12f), At(0.98f, 0.55f), At(0.98f, 0.88f), At(0.5f, 0.45f), At(0.02f, 0.88f), At(0.02f, 0.55f));

        SKPoint At(float x, float y) => new(box.Left + x * w, box.Top + y * h);
    });

    /// <summary>Pale verge, asphalt, white lines: full ones at the edges, broken ones between the lanes.</summary>
    private static Picture Road(int lanes) => new((c, box) =>
    {
        Band(0, 1, Paint.Verge);
        Band(0.08f, 0.92f, Paint.Asphalt);
        Band(0.115f, 0.145f, 0xEFF3F7);
        Band(0.855f, 0.885f, 0xEFF3F7);
        for (int i = 1; i < lanes; i++)
        {
            float middle = 0.13f + 0.74f * i / lanes;
            Band(middle - 0.016f, middle + 0.016f, 0xFFFFFF, 0.3f, 0.7f);
        }

        void Band(float left, float right, uint colour, float top = 0, float bottom = 1)
        {
            using var paint = Fill(colour);
            c.DrawRect(box.Left + left * box.Width, box.Top + top * box.Height, (right - left) * box.Width, (bottom - top) * box.Height, paint);
        }
    });
}
