using Art.Modelling;
using Engine.Logs;
using SkiaSharp;

namespace Art.Pictures;

/// <summary>One thing's picture. It's made in the background when it is first wanted, and kept for the next start.</summary>
/// <param name="size">Pixels of the largest copy that will be shown.</param>
/// <param name="finish">What is drawn around it, such as a portrait's frame.</param>
public sealed class Thing(string name, Func<Shape> make, Pose? pose = null, int size = 256, Func<SKBitmap, SKBitmap>? finish = null)
{
    private Task<SKBitmap>? _making;

    /// <summary>None while it's still being made.</summary>
    public SKBitmap? Picture => Making.IsCompletedSuccessfully ? Making.Result : null;

    public Task<SKBitmap> Making => _making ??= Task.Run(FindOrMake);

    /// <summary>None when the file is no picture.</summary>
    private static SKBitmap? Read(byte[] file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        return codec is null ? null : SKBitmap.Decode(codec);
    }

    private SKBitmap FindOrMake()
    {
        var file = $"things/{name}.png";
        if (Workshop.Find(file) is { } kept && Read(kept) is { } known) return known;
        try
        {
            var plain = Studio.Take(make, size, pose ?? new Pose());
            var done = finish is null ? plain : finish(plain);
            using var data = done.Encode(SKEncodedImageFormat.Png, 100);
            Workshop.Keep(file, data.ToArray());
            return done;
        }
        catch (Exception e)
        {
            Log.Exception(e, name);
            return new SKBitmap(1, 1);
        }
    }
}
