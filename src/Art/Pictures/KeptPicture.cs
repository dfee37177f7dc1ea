using Engine.Logs;
using SkiaSharp;

namespace Art.Pictures;

/// <summary>A picture that takes long to make. That happens in the background when it is first wanted, and it is kept for the next start.</summary>
/// <param name="file">Where it is kept.</param>
/// <param name="make">Runs on any thread.</param>
public class KeptPicture(string file, Func<SKBitmap> make)
{
    /// <summary>A whole garage may ask at once, and the game wants to go on.</summary>
    private static readonly int MostAtOnce = Math.Max(1, Environment.ProcessorCount / 2);
    private static readonly SemaphoreSlim Hands = new(MostAtOnce);

    private Task<SKBitmap>? _making;

    /// <summary>None while it's still being made.</summary>
    public SKBitmap? Picture => Making.IsCompletedSuccessfully ? Making.Result : null;

    public Task<SKBitmap> Making => _making ??= Task.Run(FindOrMake);

    /// <summary>Puts it on the disk, where it takes no memory until it is wanted. False if that fails.</summary>
    public bool MakeAhead()
    {
        if (_making is not null || Workshop.Has(file)) return true;

        // those that somebody waits for come first
        while (Hands.CurrentCount < MostAtOnce) Thread.Sleep(100);
        using var done = Make();
        return Workshop.Has(file);
    }

    /// <summary>None when the file is no picture.</summary>
    private static SKBitmap? Read(byte[] file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        return codec is null ? null : SKBitmap.Decode(codec);
    }

    private async Task<SKBitmap> FindOrMake()
    {
        if (Workshop.Find(file) is { } kept && Read(kept) is { } known) return known;
        await Hands.WaitAsync().ConfigureAwait(false);
        try { return Make(); }
        finally { Hands.Release(); }
    }

    private SKBitmap Make()
    {
        try
        {
            var done = make();
            using var data = done.Encode(SKEncodedImageFormat.Png, 100);
            Workshop.Keep(file, data.AsSpan());
            return done;
        }
        catch (Exception e)
        {
            Log.Exception(e, file);
            return new SKBitmap(1, 1);
        }
    }
}
