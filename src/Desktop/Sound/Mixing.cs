namespace Desktop.Sound;

/// <summary>Adds up all voices. The sound device asks for it on a thread of its own.</summary>
internal sealed class Mixing
{
    private const float Soft = 0.8f; // from here on loud places are pressed together instead of cut off

    private readonly Lock _lock = new();
    private readonly List<Voice> _voices = [];
    private long _played;

    /// <summary>Samples for each ear so far.</summary>
    public long Played => Interlocked.Read(ref _played);

    public void Add(Voice voice)
    {
        lock (_lock) _voices.Add(voice);
    }

    /// <summary>Fills left and right in turn.</summary>
    public void Fill(Span<float> target)
    {
        target.Clear();
        lock (_lock)
            for (int i = _voices.Count - 1; i >= 0; i--)
                if (!_voices[i].Mix(target)) _voices.RemoveAt(i);
        foreach (ref float sample in target)
            if (MathF.Abs(sample) > Soft) sample = MathF.CopySign(Soft + (1 - Soft) * MathF.Tanh((MathF.Abs(sample) - Soft) / (1 - Soft)), sample);
        Interlocked.Add(ref _played, target.Length / 2);
    }
}
