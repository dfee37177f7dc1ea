namespace Art.Sound;

/// <summary>A stereo sound being mixed. Voices are added at a time; a loop folds its tail back onto its start, so it never clicks.</summary>
public sealed class Recording(double seconds, double tail = 0)
{
    public const int Rate = 44100;

    private const int Fade = 400; // samples
    private const double HighestPeak = 0.9;

    private readonly int _length = (int)(seconds * Rate);
    private float[] _left = new float[(int)((seconds + tail) * Rate)], _right = new float[(int)((seconds + tail) * Rate)];

    /// <summary>Adds a voice: a function of its own time in seconds. Pan runs from -1, left, to 1.</summary>
    public Recording Add(double at, double length, double gain, Func<double, double> voice, double pan = 0)
    {
        int from = (int)(at * Rate), n = Math.Min((int)(length * Rate), _left.Length - from);
        float left = (float)(gain * Math.Sqrt(1 - pan)), right = (float)(gain * Math.Sqrt(1 + pan));
        for (int i = 0; i < n; i++)
        {
            double fade = Math.Min(1, Math.Min(i / 40.0, (n - i) / 200.0)); // no click at either end
            float v = (float)(voice(i / (double)Rate) * fade);
            _left[from + i] += v * left;
            _right[from + i] += v * right;
        }
        return this;
    }

    /// <summary>A small bright room: four combs and two all-passes a side.</summary>
    public Recording Room(double wet, double decay = 0.78)
    {
        foreach (var (sound, spread) in new[] { (_left, 0), (_right, 23) })
        {
            var sum = new float[sound.Length];
            foreach (int delay in (ReadOnlySpan<int>)[1116, 1277, 1422, 1617])
            {
                var line = new float[delay + spread];
                float soft = 0;
                for (int i = 0, p = 0; i < sound.Length; i++, p = (p + 1) % line.Length)
                {
                    float o = line[p];
                    soft += (o - soft) * 0.7f;
                    line[p] = sound[i] + soft * (float)decay;
                    sum[i] += o * 0.25f;
                }
            }
            foreach (int delay in (ReadOnlySpan<int>)[556, 225])
            {
                var line = new float[delay + spread];
                for (int i = 0, p = 0; i < sound.Length; i++, p = (p + 1) % line.Length)
                {
                    float o = line[p], x = sum[i];
                    line[p] = x + o * 0.5f;
                    sum[i] = o - x * 0.5f;
                }
            }
            for (int i = 0; i < sound.Length; i++) sound[i] += sum[i] * (float)wet;
        }
        return this;
    }

    /// <summary>Folds what sounds on after the end onto the beginning.</summary>
    public Recording Loop()
    {
        foreach (var sound in new[] { _left, _right })
            for (int i = _length; i < sound.Length; i++) sound[i % _length] += sound[i];
        (_left, _right) = (_left[.._length], _right[.._length]);
        Center(_left);
        Center(_right);
        return this;
    }

    /// <summary>Ends it where nothing can be heard any more.</summary>
    public Recording Trim()
    {
        Steady(_left);
        Steady(_right);
        float audible = 0.001f * Math.Max(_left.Max(Math.Abs), _right.Max(Math.Abs));
        int end = _left.Length;
        while (end > Fade && Math.Abs(_left[end - 1]) < audible && Math.Abs(_right[end - 1]) < audible) end--;
        (_left, _right) = (_left[..end], _right[..end]);
        for (int i = 0; i < Fade; i++)
        {
            _left[end - 1 - i] *= i / (float)Fade;
            _right[end - 1 - i] *= i / (float)Fade;
        }
        return this;
    }

    /// <summary>The finished sound, left and right in turn.</summary>
    /// <param name="loudness">Of its loudest moment, as far as that leaves the peaks whole.</param>
    public float[] Finish(double loudness)
    {
        double peak = Math.Max(1e-6, Math.Max(_left.Max(Math.Abs), _right.Max(Math.Abs)));
        double gain = Math.Min(HighestPeak / peak, Math.Pow(10, (loudness - Loudness.Measure(_left, _right)) / 20));
        var done = new float[_left.Length * 2];
        for (int i = 0; i < _left.Length; i++)
        {
            done[2 * i] = (float)(_left[i] * gain);
            done[2 * i + 1] = (float)(_right[i] * gain);
        }
        return done;
    }

    public static void Save(string path, float[] sound)
    {
        using var w = new BinaryWriter(File.Create(path));
        int bytes = sound.Length * 2;
        w.Write("RIFF"u8);
        w.Write(36 + bytes);
        w.Write("WAVEfmt "u8);
        w.Write(16);
        w.Write((short)1);
        w.Write((short)2);
        w.Write(Rate);
        w.Write(Rate * 4);
        w.Write((short)4);
        w.Write((short)16);
        w.Write("data"u8);
        w.Write(bytes);
        foreach (float v in sound) w.Write((short)(v * 32767));
    }

    /// <summary>Leaves out what is too slow to be heard, and would click where the sound ends.</summary>
    private static void Steady(float[] sound)
    {
        double slow = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            slow += (sound[i] - slow) * 0.003;
            sound[i] -= (float)slow;
        }
    }

    /// <summary>The same for a loop, all of whose samples are neighbours.</summary>
    private static void Center(float[] sound)
    {
        float middle = sound.Average();
        for (int i = 0; i < sound.Length; i++) sound[i] -= middle;
    }
}
