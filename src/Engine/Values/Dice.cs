namespace Engine.Values;

/// <summary>Chance. The shared generator serves whatever may differ from run to run; one with a seed repeats exactly, on every machine.</summary>
public sealed class Dice
{
    private ulong _state;

    public Dice(int seed) => _state = (ulong)(uint)seed * 0x9E3779B97F4A7C15 + 0x1234567;

    /// <summary>A test puts one with a seed here.</summary>
    public static Dice Shared { get; set; } = new(Environment.TickCount ^ Environment.ProcessId << 16);

    /// <summary>From <paramref name="from"/> up to, but not including, <paramref name="below"/>; the lower bound itself when the range is empty.</summary>
    public int Range(int from, int below) => below <= from ? from : from + (int)(Next() % (ulong)((long)below - from));

    public float Range(float from, float to) => from + (to - from) * Value;

    /// <summary>0 to 1.</summary>
    public float Value => (Next() >> 40) / (float)((1 << 24) - 1);

    /// <summary>The index of one of the weights, the heavier the likelier; -1 when none weighs anything.</summary>
    public int Weighted(IReadOnlyList<float> weights)
    {
        var total = 0f;
        foreach (var weight in weights) total += MathF.Max(0, weight);
        if (total <= 0) return -1;

        var left = Value * total;
        var last = -1;
        for (var i = 0; i < weights.Count; i++)
        {
            if (weights[i] <= 0) continue;
            last = i;
            left -= weights[i];
            if (left < 0) return i;
        }
        return last;
    }

    private ulong Next()
    {
        var z = _state += 0x9E3779B97F4A7C15;
        z = (z ^ z >> 30) * 0xBF58476D1CE4E5B9;
        z = (z ^ z >> 27) * 0x94D049BB133111EB;
        return z ^ z >> 31;
    }
}
