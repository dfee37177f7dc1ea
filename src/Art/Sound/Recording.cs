namespace Art.Sound;

/// <summary>A stereo sound being mixed. Voices are added at a time; a loop folds its tail back onto its start, so it never clicks.</summary>
public sealed class Recording(double seconds, double tail = 0)
{
    public const int Rate = 44100;

    private const int Fade = 400; // samples
    private const double HighestPeak = -1; // dB

    private readonly int _length = (int)(seconds * Rate);
    private float[] _left = new float[(int)((seconds + tail) * Rate)], _right = new float[(int)((seconds + tail) * Rate)];

    /// <summary>Adds a voice: a function of its own time in seconds. Pan runs from -1, left, to 1.</summary>
    public Recording Add(double at, double length, double gain, Func<double, double> voice, double pan = 0)
    {
        double room = (_left.Length - (int)(at * Rate)) / (double)Rate;
        return Add(at, Render(Math.Clamp(length, 0, Math.Max(0, room)), voice), gain, pan);
    }

    /// <summary>A voice by itself, to be added more than once.</summary>
    /// <param name="release">Seconds in which it fades at its end, if it hasn't by itself.</param>
    public static float[] Render(double length, Func<double, double> voice, double release = 200.0 / Rate)
    {
        var sound = new float[(int)(length * Rate)];
        for (int i = 0; i < sound.Length; i++)
        {
            double fade = Math.Min(1, Math.Min(i / 40.0, (sound.Length - i) / (release * Rate))); // no click at either end
            sound[i] = (float)(voice(i / (double)Rate) * fade);
        }
        return sound;
    }

    public Recording Add(double at, float[] voice, double gain, double pan)
    {
        int from = (int)(at * Rate), n = Math.Min(voice.Length, _left.Length - from);
        float left = (float)(gain * Math.Sqrt(1 - pan)), right = (float)(gain * Math.Sqrt(1 + pan));
        for (int i = 0; i < n; i++)
        {
            _left[from + i] += voice[i] * left;
            _right[from + i] += voice[i] * right;
        }
        return this;
    }

    /// <summary>A small bright room: four combs and two all-passes a side.</summary>
    public Recording Room(double wet, double decay = 0.78)
    {
        foreach (var (sound, spread) in new[] { (_left, 0), (_right, 23) })
        {
            Echo[] combs = Echoes(1116, 1277, 1422, 1617), turns = Echoes(556, 225);
            for (int i = 0; i < sound.Length; i++)
            {
                float sum = 0;
                foreach (ref var comb in combs.AsSpan()) sum += comb.Repeat(sound[i], (float)decay);
                foreach (ref var turn in turns.AsSpan()) sum = turn.Scatter(sum);
                sound[i] += sum * (float)wet;
            }

            Echo[] Echoes(params int[] delays) => [.. delays.Select(delay => new Echo(delay + spread))];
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
    /// <param name="loudness">The loudness of its loudest moment, as far as that leaves the peaks whole.</param>
    public float[] Finish(double loudness) => Finish(loudness, meter => meter.Loudest);

    /// <summary>The same for something long, by the loudness of all of it.</summary>
    public float[] FinishEvenly(double loudness) => Finish(loudness, meter => meter.Overall);

    private float[] Finish(double loudness, Func<LoudnessMeter, double> measure)
    {
        var meter = new LoudnessMeter();
        for (int i = 0; i < _left.Length; i++) meter.Add(_left[i], _right[i]);
        double gain = Math.Pow(10, Math.Min(HighestPeak - meter.Peak, loudness - measure(meter)) / 20);
        var done = new float[_left.Length * 2];
        for (int i = 0; i < _left.Length; i++)
        {
            done[2 * i] = (float)(_left[i] * gain);
            done[2 * i + 1] = (float)(_right[i] * gain);
        }
        return done;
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

    /// <summary>A delay line.</summary>
    private struct Echo(int delay)
    {
        private readonly float[] _line = new float[delay];
        private int _at;
        private float _soft;

        /// <summary>Again and again, softer each time.</summary>
        public float Repeat(float x, float decay)
        {
            float o = _line[_at];
            _soft += (o - _soft) * 0.7f;
            Push(x + _soft * decay);
            return o * 0.25f;
        }

        /// <summary>As loud as before, but blurred.</summary>
        public float Scatter(float x)
        {
            float o = _line[_at];
            Push(x + o * 0.5f);
            return o - x * 0.5f;
        }

        private void Push(float x)
        {
            _line[_at] = x;
            if (++_at == _line.Length) _at = 0;
        }
    }
}
