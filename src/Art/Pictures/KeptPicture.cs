using Engine.Logs;
using SkiaSharp;

namespace Art.Pictures;

/// <summary>A picture that takes long to make. That happens in the background when it is first wanted, and it is kept for the next start.</summary>
/// <param name="file">Where it is kept.</param>
/// <param name="make">Runs on any thread.</param>
public class KeptPicture(string file, Func<SKBitmap> make)
{
    /// <summary>A whole garage may ask at once, and the game wants to go on.</summary>
    private static readonly SemaphoreSlim Hands = new(Math.Max(1, Environment.ProcessorCount / 2));

    private Task<SKImage>? _making;

    /// <summary>None while it's still being made. It stays packed: Skia keeps only the pixels of those that were drawn last.</summary>
    public SKImage? Picture => Making.IsCompletedSuccessfully ? Making.Result : null;

    public Task<SKImage> Making => _making ??= Task.Run(FindOrMake);

    public bool IsKept => Workshop.Has(file);

    /// <summary>Makes the picture for the disk alone.</summary>
    public void MakeAhead()
    {
        if (!IsKept) Make();
    }

    /// <summary>None when the file is no picture.</summary>
    private static SKImage? Read(byte[] file)
    {
        using var data = SKData.CreateCopy(file);
        if (SKImage.FromEncodedData(data) is not { } image) return null;

        // unpacks it now, so that the frame that draws it needn't
        using var corner = new SKBitmap(1, 1);
        return image.ReadPixels(corner.Info, corner.GetPixels(), corner.RowBytes, 0, 0, SKImageCachingHint.Allow) ? image : null;
    }

    private async Task<SKImage> FindOrMake()
    {
        if (Workshop.Find(file) is { Length: > 0 } kept && Read(kept) is { } known) return known;
        await Hands.WaitAsync().ConfigureAwait(false);
        try { return Read(Make())!; }
        catch (Exception e)
        {
            Log.Exception(e, file);
            return SKImage.Create(new(1, 1));
        }
        finally { Hands.Release(); }
    }

    private byte[] Make()
    {
        using var done = make();
        using var data = done.Encode(SKEncodedImageFormat.Png, 100);
        Workshop.Keep(file, data.AsSpan());
        return data.ToArray();
    }
}
