using Art.Sound;

namespace Desktop.Sound;

/// <summary>Adds up all voices. The sound device asks for it on a thread of its own.</summary>
internal sealed class Mixing
{
    // from the first on loud places are pressed together instead of cut off; none gets beyond the second
    private const float Soft = 0.55f, Loudest = 0.79f;

    // where much sounds at once, all of it steps back, by half of what it is too loud
    private const float Crowded = 0.036f, Attack = 1 / (0.02f * Recording.Rate), Release = 1 / (0.4f * Recording.Rate);

    private readonly Lock _lock = new();
    private readonly List<Voice> _voices = [];
    private long _played;
    private float _power;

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
        StepBack(target);
        foreach (ref float sample in target)
        {
            float beyond = (MathF.Abs(sample) - Soft) / (Loudest - Soft);
            if (beyond > 0) sample = MathF.CopySign(Soft + (Loudest - Soft) * MathF.Tanh(beyond), sample);
        }
        Interlocked.Add(ref _played, target.Length / 2);
    }

    private void StepBack(Span<float> target)
    {
        for (int i = 0; i + 1 < target.Length; i += 2)
        {
            float power = target[i] * target[i] + target[i + 1] * target[i + 1];
            _power += (power - _power) * (power > _power ? Attack : Release);
            if (_power <= Crowded) continue;

            float gain = MathF.Sqrt(MathF.Sqrt(Crowded / _power));
            target[i] *= gain;
            target[i + 1] *= gain;
        }
    }
}
