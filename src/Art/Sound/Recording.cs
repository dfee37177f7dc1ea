namespace Art.Sound;

/// <summary>A stereo sound being mixed. Voices are added at a time; a loop folds its tail back onto its start, so it never clicks.</summary>
public sealed class Recording(double seconds, double tail = 0)
{
    public const int Rate = 44100;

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
        return this;
    }

    /// <summary>The finished sound, left and right in turn, as loud as its peak says.</summary>
    public float[] Finish(double peak)
    {
        float middleLeft = _left.Average(), middleRight = _right.Average();
        float max = Math.Max(1e-6f, Math.Max(_left.Max(v => Math.Abs(v - middleLeft)), _right.Max(v => Math.Abs(v - middleRight))));
        var done = new float[_left.Length * 2];
        for (int i = 0; i < _left.Length; i++)
        {
            done[2 * i] = (float)((_left[i] - middleLeft) / max * peak);
            done[2 * i + 1] = (float)((_right[i] - middleRight) / max * peak);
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
}
