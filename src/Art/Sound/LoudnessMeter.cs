namespace Art.Sound;

/// <summary>How loud something seems, after ITU-R BS.1770, in decibels below the loudest possible tone: low notes count less. It listens bit by bit.</summary>
public sealed class LoudnessMeter
{
    private const int StepsInAMoment = 4;
    private const int Step = Recording.Rate / 10; // samples
    private const double Silence = -70;
    private const double Offset = -0.691, Nothing = 1e-12;

    private readonly Ear _left = new(), _right = new();
    private readonly List<double> _steps = [0];
    private int _heard;

    /// <summary>The highest sample, in decibels.</summary>
    public double Peak => 20 * Math.Log10(_peak + Nothing);
    private double _peak;

    /// <summary>The loudness of 0.4 seconds at a time, ten times a second. A shorter sound counts as if there had been silence before it.</summary>
    public IEnumerable<double> Moments => Enumerable.Range(0, _steps.Count).Select(i => ToDecibels(EnergyOf(i)));

    public double Loudest => Moments.Max();

    /// <summary>The loudness of the whole, without pauses and all that is far below the rest.</summary>
    public double Overall
    {
        get
        {
            double[] heard = [.. Enumerable.Range(0, _steps.Count).Select(EnergyOf).Where(energy => ToDecibels(energy) > Silence)];
            if (heard.Length == 0) return Silence;
            double gate = heard.Average() / 10;
            return ToDecibels(heard.Where(energy => energy > gate).Average());
        }
    }

    /// <summary>The loudness below which a part of all moments lies.</summary>
    public double Percentile(double part) => Moments.Order().ElementAt((int)(part * (_steps.Count - 1)));

    public void Add(float left, float right)
    {
        _peak = Math.Max(_peak, Math.Max(Math.Abs(left), Math.Abs(right)));
        if (_heard++ == Step)
        {
            _heard = 1;
            _steps.Add(0);
        }
        _steps[^1] += _left.Weigh(left) + _right.Weigh(right);
    }

    /// <param name="leftAndRight">In turn.</param>
    public void Add(ReadOnlySpan<float> leftAndRight)
    {
        for (int i = 0; i + 1 < leftAndRight.Length; i += 2) Add(leftAndRight[i], leftAndRight[i + 1]);
    }

    private static double ToDecibels(double energy) => 10 * Math.Log10(energy + Nothing) + Offset;

    private double EnergyOf(int lastStep)
    {
        double sum = 0;
        for (int i = Math.Max(0, lastStep - StepsInAMoment + 1); i <= lastStep; i++) sum += _steps[i];
        return sum / (StepsInAMoment * Step);
    }

    private sealed class Ear
    {
        // what the head does to a sound from the front, then how deaf ears are for deep ones
        private Filter _head = new(1.53084, -2.65098, 1.16908, -1.66366, 0.7126), _hearing = new(1, -2, 1, -1.98917, 0.9892);

        public double Weigh(double sample)
        {
            double heard = _hearing.Pass(_head.Pass(sample));
            return heard * heard;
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
