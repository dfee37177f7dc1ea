using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using Engine.Logs;
using Engine.Sound;

namespace Art.Sound;

/// <summary>Finished sounds by name. Each is made when it's first wanted, and kept for the next start; music is played anew each time.</summary>
public static class SoundBook
{
    /// <summary>The sample of the loudest possible sound.</summary>
    public const float Loudest = short.MaxValue;

    private static readonly ConcurrentDictionary<string, Lazy<Task<short[]>>> Made = new();

    /// <summary>A piece takes more room than all other sounds, but is made within a second: it is there as long as somebody plays it.</summary>
    private static readonly Dictionary<string, WeakReference<Task<short[]>>> Played = [];

    /// <summary>One piece at a time, for each takes a hundred megabytes while it is made.</summary>
    private static readonly SemaphoreSlim Stage = new(1);

    /// <summary>Left and right in turn. None when there is no such sound.</summary>
    public static Task<short[]>? Find(string name)
    {
        if (Music.All.ContainsKey(name)) return FindMusic(name);
        if (!Sounds.All.TryGetValue(name, out var make)) return null;
        return Made.GetOrAdd(name, _ => new(() => Task.Run(() => FindOrMake(name, make)))).Value;
    }

    /// <summary>
    /// Waits until the sound is finished: call it in the background. Only music says how long it will be, with the pause after it.
    /// </summary>
    public static AudioClip? Load(string name)
    {
        if (Music.All.TryGetValue(name, out var piece)) return Describe((int)((piece.Seconds + Piece.Pause) * Recording.Rate));
        return Find(name) is { } sound ? Describe(sound.Result.Length / 2) : null;

        AudioClip Describe(int samples) => new(name) { Samples = samples, Frequency = Recording.Rate };
    }

    private static Task<short[]> FindMusic(string name)
    {
        lock (Played)
        {
            if (Played.TryGetValue(name, out var kept) && kept.TryGetTarget(out var playing)) return playing;

            var music = Task.Run(async () =>
            {
                await Stage.WaitAsync().ConfigureAwait(false);
                try { return Make(name, Sounds.All[name]); }
                finally { Stage.Release(); }
            });
            Played[name] = new(music);
            return music;
        }
    }

    private static short[] FindOrMake(string name, Func<float[]> make)
    {
        if (Workshop.Find<short>(FileOf(name)) is { Length: > 0 } kept) return kept;

        var made = Make(name, make);
        if (made.Length > 0) Workshop.Keep(FileOf(name), MemoryMarshal.AsBytes(made.AsSpan()));
        return made;
    }

    private static string FileOf(string name) => $"sounds/{name}.pcm";

    private static short[] Make(string name, Func<float[]> make)
    {
        try
        {
            return Array.ConvertAll(make(), sample => (short)(Math.Clamp(sample, -1, 1) * Loudest));
        }
        catch (Exception e)
        {
            Log.Exception(e, name);
            return [];
        }
    }
}
