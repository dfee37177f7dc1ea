namespace Art.Sound;

/// <summary>How loud something seems, in decibels below the loudest possible tone: low notes count less, and what is short does too.</summary>
public static class Loudness
{
    public const double Interface = -18;

    /// <summary>A third of that.</summary>
    public const double Music = Interface - 9.5;

    /// <summary>A fifth.</summary>
    public const double Place = Interface - 14;

    private const double Window = 0.4, Step = 0.1; // seconds

    /// <summary>Of the loudest moment.</summary>
    public static double Measure(float[] left, float[] right)
    {
        var energy = new double[left.Length + 1];
        Gather(left, energy);
        Gather(right, energy);
        for (int i = 1; i < energy.Length; i++) energy[i] += energy[i - 1];

        int window = (int)(Window * Recording.Rate);
        double most = 0;
        for (int from = 0; from < left.Length; from += (int)(Step * Recording.Rate)) most = Math.Max(most, energy[Math.Min(from + window, left.Length)] - energy[from]);
        return 10 * Math.Log10(most / window + 1e-12) - 0.7;
    }

    private static void Gather(float[] sound, double[] energy)
    {
        // what the head does to a sound from the front, then how deaf ears are for deep ones
        var head = new Filter(1.53084, -2.65098, 1.16908, -1.66366, 0.7126);
        var ear = new Filter(1, -2, 1, -1.98917, 0.9892);
        for (int i = 0; i < sound.Length; i++)
        {
            double heard = ear.Pass(head.Pass(sound[i]));
            energy[i + 1] += heard * heard;
        }
    }

    private struct Filter(double b0, double b1, double b2, double a1, double a2)
    {
        private double _x1, _x2, _y1, _y2;

        public double Pass(double x)
        {
            double y = b0 * x + b1 * _x1 + b2 * _x2 - a1 * _y1 - a2 * _y2;
            (_x2, _x1, _y2, _y1) = (_x1, x, _y1, y);
            return y;
        }
    }
}
