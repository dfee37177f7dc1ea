using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using Engine.Logs;
using Engine.Sound;

namespace Art.Sound;

/// <summary>Finished sounds by name. Each is made when it's first wanted, and kept for the next start.</summary>
public static class SoundBook
{
    /// <summary>The sample of the loudest possible sound.</summary>
    public const float Loudest = short.MaxValue;

    private static readonly ConcurrentDictionary<string, Lazy<Task<short[]>>> Made = new();

    /// <summary>One piece of music at a time: each takes a hundred megabytes while it is made, and nobody hears two at once.</summary>
    private static readonly SemaphoreSlim Stage = new(1);

    /// <summary>Left and right in turn. None when there is no such sound.</summary>
    public static Task<short[]>? Find(string name) =>
        Sounds.All.TryGetValue(name, out var make) ? Made.GetOrAdd(name, _ => new(() => Task.Run(() => FindOrMake(name, make)))).Value : null;

    /// <summary>Waits until the sound is finished: call it in the background.</summary>
    public static AudioClip? Load(string name) => Find(name) is { } sound ? new AudioClip(name) { Samples = sound.Result.Length / 2, Frequency = Recording.Rate } : null;

    private static async Task<short[]> FindOrMake(string name, Func<float[]> make)
    {
        if (Workshop.Find<short>(FileOf(name)) is { Length: > 0 } kept) return kept;
        if (!Music.All.ContainsKey(name)) return Make(name, make);

        await Stage.WaitAsync().ConfigureAwait(false);
        try { return Make(name, make); }
        finally { Stage.Release(); }
    }

    private static string FileOf(string name) => $"sounds/{name}.pcm";

    private static short[] Make(string name, Func<float[]> make)
    {
        try
        {
            var samples = Array.ConvertAll(make(), sample => (short)(Math.Clamp(sample, -1, 1) * Loudest));
            Workshop.Keep(FileOf(name), MemoryMarshal.AsBytes(samples.AsSpan()));
            return samples;
        }
        catch (Exception e)
        {
            Log.Exception(e, name);
            return [];
        }
    }
}
