namespace Art.Sound;

/// <summary>Voices without words: of people, cows and hens. A tone with many overtones, of which the mouth lets some through.</summary>
public static class Throat
{
    private const double Highest = 4200; // Hz: what lies above is only breath

    /// <summary>Where the mouth resounds for each vowel, in Hz.</summary>
    private static readonly Dictionary<char, (double Low, double Middle, double High)> Mouths = new()
    {
        ['a'] = (730, 1150, 2440),
        ['e'] = (530, 1750, 2480),
        ['i'] = (300, 2200, 3000),
        ['o'] = (520, 900, 2400),
        ['u'] = (310, 800, 2240),
        ['m'] = (240, 1000, 2100),
    };

    /// <param name="vowels">Through which the mouth moves.</param>
    /// <param name="length">Seconds.</param>
    /// <param name="pitches">In Hz, through which the voice moves.</param>
    /// <param name="size">The size of the head: 1 for a man, less for smaller ones.</param>
    /// <param name="finest">Overtones at most; few sound far away.</param>
    public static Func<double, double> Say(string vowels, double length, double[] pitches, double size = 1, int finest = 30)
    {
        double phase = 0;
        var weights = new double[finest + 1];
        int count = 0, sample = 0;
        return t =>
        {
            double part = Math.Min(1, t / length), hz = Along(pitches, part) * (1 + 0.012 * Math.Sin(Math.Tau * 5.5 * t));
            phase += Math.Tau * hz / Recording.Rate;
            // the mouth is slow: it's enough to look at it now and then
            if (sample++ % 64 == 0) count = Shape(weights, vowels, part, hz, size);
            double v = 0;
            for (int k = 1; k <= count; k++) v += weights[k] * Math.Sin(phase * k);
            return v * Math.Min(1, Math.Min(t / 0.025, (length - t) / 0.05));
        };
    }

    private static int Shape(double[] weights, string vowels, double part, double hz, double size)
    {
        double at = part * (vowels.Length - 1);
        int first = Math.Min((int)at, vowels.Length - 1), second = Math.Min(first + 1, vowels.Length - 1);
        var (a, b, mix) = (Mouths[vowels[first]], Mouths[vowels[second]], at - first);
        int count = Math.Min(weights.Length - 1, (int)(Highest / hz));
        for (int k = 1; k <= count; k++)
            weights[k] = (Resound(hz * k * size, Mix(a.Low, b.Low), 90)
                + 0.5 * Resound(hz * k * size, Mix(a.Middle, b.Middle), 120)
                + 0.25 * Resound(hz * k * size, Mix(a.High, b.High), 180)) / Math.Sqrt(k);
        return count;

        double Mix(double from, double to) => from + (to - from) * mix;
    }

    private static double Resound(double hz, double middle, double width) => 1 / (1 + (hz - middle) * (hz - middle) / (width * width));

    private static double Along(double[] values, double part)
    {
        double at = part * (values.Length - 1);
        int first = Math.Min((int)at, values.Length - 1), second = Math.Min(first + 1, values.Length - 1);
        return values[first] + (values[second] - values[first]) * (at - first);
    }
}
