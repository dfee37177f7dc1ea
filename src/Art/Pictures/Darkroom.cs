using System.Runtime.InteropServices;
using SkiaSharp;

namespace Art.Pictures;

/// <summary>Edges are smooth when a picture is drawn larger and averaged. That is done a band at a time: all of it would take many megabytes.</summary>
internal static class Darkroom
{
    private const int RowsOfABand = 16;

    /// <summary>Draws what lies in some rows of the large picture, from its row <paramref name="top"/> on.</summary>
    public delegate void BandPainter(DepthPicture depths, uint[] colours, int top);

    /// <param name="width">The finished picture's width; <paramref name="height"/> is its height.</param>
    /// <param name="over">How many times larger it is drawn; up to 16.</param>
    /// <param name="paint">Runs on several threads at once.</param>
    public static SKBitmap Develop(int width, int height, int over, BandPainter paint)
    {
        var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Parallel.For(0, (height + RowsOfABand - 1) / RowsOfABand, Workshop.Hands, CreateBand, (number, _, band) =>
        {
            int top = number * RowsOfABand, rows = Math.Min(RowsOfABand, height - top);
            band.Depths.Clear();
            Array.Clear(band.Colours);
            paint(band.Depths, band.Colours, top * over);
            Average(band.Colours, MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()).Slice(top * width, rows * width), width, over);
            return band;
        }, _ => { });
        return bitmap;

        (DepthPicture Depths, uint[] Colours) CreateBand() => (new(width * over, RowsOfABand * over), new uint[width * over * RowsOfABand * over]);
    }

    public static uint Pack(Vector3 colour)
    {
        var c = Vector3.Clamp(colour * 255, Vector3.Zero, new(255));
        return (uint)c.X | (uint)c.Y << 8 | (uint)c.Z << 16 | 0xFF000000;
    }

    private static void Average(uint[] large, Span<uint> small, int width, int over)
    {
        const uint everyOther = 0x00FF00FF; // two channels are added at once, with room for the sum between them
        var count = (uint)(over * over);
        for (int i = 0; i < small.Length; i++)
        {
            uint redBlue = 0, greenAlpha = 0;
            int corner = (i / width * width * over + i % width) * over;
            for (int y = 0; y < over; y++)
                foreach (uint colour in large.AsSpan(corner + y * width * over, over))
                {
                    redBlue += colour & everyOther;
                    greenAlpha += colour >> 8 & everyOther;
                }
            small[i] = Divide(redBlue) | Divide(greenAlpha) << 8;
        }

        uint Divide(uint pair) => (pair & 0xFFFF) / count | (pair >> 16) / count << 16;
    }
}
