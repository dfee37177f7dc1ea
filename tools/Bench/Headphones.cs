using Art.Sound;
using Desktop.Sound;
using Engine.Running;
using Engine.Sound;
using Engine.Storage;
using Engine.Time;

namespace Bench;

/// <summary>Hears the game as a loudspeaker would play it, through the game's own mixer, but at the pace of its frames and without a device.</summary>
public sealed class Headphones : ISpeaker, IResourceSource, IDisposable
{
    private readonly Mixing _mixing = new();
    private readonly Dictionary<string, Task<short[]>> _sounds = Sounds.All.Keys.ToDictionary(name => name, name => SoundBook.Find(name)!);
    private float[] _frame = [];

    /// <summary>All sounds are made before: the game runs faster than they are.</summary>
    public Headphones()
    {
        Task.WaitAll([.. _sounds.Values]);
        GameLoop.Drawing += Listen;
    }

    /// <summary>Measures all that is heard from now on; none while nobody measures.</summary>
    public LoudnessMeter? Meter { get; set; }

    /// <summary>How often each sound has begun.</summary>
    public Dictionary<string, int> Counts { get; } = [];

    /// <summary>Whenever a game is about to start.</summary>
    public void PutOn()
    {
        Resources.Sources.Remove(this);
        Resources.Sources.Insert(0, this);
        Ears.Speaker = this;
    }

    public object? Load(string path, Type type) => type == typeof(AudioClip) ? SoundBook.Load(path) : null;

    public IVoice Play(AudioClip clip, bool loop)
    {
        Counts[clip.Name] = Counts.GetValueOrDefault(clip.Name) + 1;
        var voice = new Voice(_sounds[clip.Name], loop);
        _mixing.Add(voice);
        return voice;
    }

    public void Dispose()
    {
        GameLoop.Drawing -= Listen;
        Resources.Sources.Remove(this);
    }

    private void Listen()
    {
        int samples = 2 * (int)Math.Round(Clock.UnscaledDelta * Recording.Rate);
        if (_frame.Length < samples) _frame = new float[samples];
        var part = _frame.AsSpan(0, samples);
        _mixing.Fill(part);
        Meter?.Add(part);
    }
}
