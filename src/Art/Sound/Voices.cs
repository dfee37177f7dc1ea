namespace Art.Sound;

/// <summary>Instruments: each gives a function of time, so that a sound is a sum of a few lines.</summary>
public static class Voices
{
    private const double Tau = Math.Tau;
    private const double HalfLife = 0.6931471805599453; // natural logarithm of 2

    /// <summary>The pitch of a piano key: 69 is the A at 440 Hz, 12 are an octave.</summary>
    public static double Hz(double key) => 440 * Math.Pow(2, (key - 69) / 12);

    /// <summary>Falls to a half in each half-life.</summary>
    public static double Fall(double t, double half) => Math.Exp(-HalfLife * t / half);

    public static Func<double, double> Bell(double hz, double half = 0.12) => t =>
        Fall(t, half) * Math.Sin(Tau * hz * t) + 0.4 * Fall(t, half * 0.5) * Math.Sin(Tau * hz * 2.76 * t) + 0.2 * Fall(t, half * 0.25) * Math.Sin(Tau * hz * 5.4 * t);

    public static Func<double, double> Wood(double hz, double half = 0.05) =>
        t => Fall(t, half) * Math.Sin(Tau * hz * t) + 0.35 * Fall(t, half * 0.3) * Math.Sin(Tau * hz * 3.93 * t);

    public static Func<double, double> Keys(double hz, double half = 0.45) => t =>
        Fall(t, half) * Math.Sin(Tau * hz * t + 1.4 * Fall(t, 0.12) * Math.Sin(Tau * hz * t) + 0.25 * Fall(t, 0.03) * Math.Sin(Tau * hz * 7 * t));

    public static Func<double, double> Pad(double hz, double length) => t => Math.Min(1, Math.Min(t / 0.5, (length - t) / 0.6))
        * (Math.Sin(Tau * hz * t) + 0.6 * Math.Sin(Tau * hz * 1.004 * t) + 0.3 * Math.Sin(Tau * hz * 2.001 * t) + 0.12 * Math.Sin(Tau * hz * 2.994 * t)) / 2;

    /// <summary>Its overtones are heard where the note itself isn't: from small loudspeakers.</summary>
    public static Func<double, double> Bass(double hz, double half = 0.32) => t => Fall(t, half) * (Math.Sin(Tau * hz * t) + 0.5 * Math.Sin(Tau * hz * 2 * t) * Fall(t, 0.25)
        + 0.3 * Math.Sin(Tau * hz * 3 * t) * Fall(t, 0.16) + 0.12 * Math.Sin(Tau * hz * 4 * t) * Fall(t, 0.1));

    public static Func<double, double> Brush(int seed) => Noise(3500, 10000, t => Math.Min(1, t / 0.003) * Fall(t, 0.016), seed);

    /// <summary>Soft, with a little breath, and a tremble once it has settled.</summary>
    public static Func<double, double> Flute(double hz, double length)
    {
        var breath = Noise(hz * 0.8, hz * 2.5, _ => 1, (int)hz);
        double phase = 0;
        return t =>
        {
            phase += Tau * hz * (1 + 0.0035 * Math.Clamp((t - 0.25) * 4, 0, 1) * Math.Sin(Tau * 5.2 * t)) / Recording.Rate;
            double tone = Math.Sin(phase) + 0.28 * Math.Sin(2 * phase) + 0.09 * Math.Sin(3 * phase);
            double air = breath(t) * (0.04 + 0.16 * Fall(t, 0.03));
            return Math.Min(1, Math.Min(t / 0.05, (length - t) / 0.09)) * (tone * (1 - 0.15 * Math.Min(1, t)) + air);
        };
    }

    /// <summary>A small accordion: two tongues that are not quite in tune.</summary>
    public static Func<double, double> Reed(double hz, double length) => t =>
    {
        double v = 0;
        for (int k = 1; k <= 7; k++)
        {
            double both = Math.Sin(Tau * hz * k * t) + 0.7 * Math.Sin(Tau * hz * 1.003 * k * t + k);
            v += both * Math.Pow(k, -1.3) * (k % 2 == 0 ? 0.6 : 1);
        }
        return v * 0.6 * Math.Min(1, Math.Min(t / 0.035, (length - t) / 0.07));
    };

    public static Func<double, double> Vibes(double hz) => t =>
        Fall(t, 0.55) * (1 + 0.18 * Math.Sin(Tau * 4.5 * t)) * Math.Sin(Tau * hz * t)
        + 0.2 * Fall(t, 0.12) * Math.Sin(Tau * hz * 4 * t) + 0.06 * Fall(t, 0.03) * Math.Sin(Tau * hz * 10 * t);

    public static Func<double, double> Marimba(double hz) => t =>
        Fall(t, 0.11) * Math.Sin(Tau * hz * t) + 0.3 * Fall(t, 0.035) * Math.Sin(Tau * hz * 3.93 * t)
        + 0.1 * Fall(t, 0.012) * Math.Sin(Tau * hz * 9.6 * t);

    public static Func<double, double> Drum() => t => Fall(t, 0.06) * Math.Sin(Tau * (48 * t + 3.2 * (1 - Fall(t, 0.02))));

    /// <summary>A plucked string: noise runs around a delay line and softens on each turn.</summary>
    public static Func<double, double> String(double hz, int seed = 1, double damp = 0.996)
    {
        var dice = new Random(seed);
        // softening takes half a sample, and the rest of a turn is rarely a whole one
        double turn = Recording.Rate / hz - 0.5, rest = turn - Math.Floor(turn);
        var line = new double[(int)turn];
        double soft = 0;
        for (int i = 0; i < line.Length; i++)
        {
            soft += (dice.NextDouble() * 2 - 1 - soft) * 0.45;
            line[i] = soft * 1.6;
        }
        double middle = line.Average();
        for (int i = 0; i < line.Length; i++) line[i] -= middle;
        int p = 0;
        double last = 0, before = 0;
        return _ =>
        {
            int next = (p + 1) % line.Length;
            double v = line[p], softened = (last + v) / 2;
            line[p] = (softened + (before - softened) * rest) * damp;
            (last, before) = (v, softened);
            p = next;
            return v;
        };
    }

    /// <summary>Noise between two pitches.</summary>
    public static Func<double, double> Noise(double lowHz, double highHz, Func<double, double> loudness, int seed = 1)
    {
        var dice = new Random(seed);
        double a = 1 - Math.Exp(-Tau * highHz / Recording.Rate), b = 1 - Math.Exp(-Tau * lowHz / Recording.Rate), x = 0, x2 = 0, y = 0;
        return t =>
        {
            x += (dice.NextDouble() * 2 - 1 - x) * a;
            x2 += (x - x2) * a;
            y += (x2 - y) * b;
            return (x2 - y) * loudness(t);
        };
    }

    /// <summary>A horn: bright harmonics that open with the breath.</summary>
    public static Func<double, double> Horn(double hz, double length, int harmonics = 12) => t =>
    {
        double breath = Math.Min(1, Math.Min(t / 0.06, (length - t) / 0.12)), bend = 1 - 0.03 * Fall(t, 0.03), v = 0;
        for (int k = 1; k <= harmonics; k++) v += Math.Sin(Tau * hz * bend * k * t + k) * Math.Pow(k, -0.9) * Math.Exp(-k * (0.35 - 0.2 * breath));
        return v * breath;
    };

    /// <summary>The cry of a gull: a whistle whose pitch follows an arc.</summary>
    public static Func<double, double> Cry(double from, double top, double length, double rough = 0)
    {
        double phase = 0;
        return t =>
        {
            double k = t / length;
            phase += Tau * (from + (top - from) * Math.Sin(Math.PI * Math.Pow(k, 0.6))) / Recording.Rate;
            return Math.Sin(Math.PI * k) * (Math.Sin(phase) + rough * Math.Sin(2 * phase) + rough * 0.6 * Math.Sin(3 * phase)) * (1 - rough * 0.4 * (0.5 + 0.5 * Math.Sin(Tau * 38 * t)));
        };
    }
}
