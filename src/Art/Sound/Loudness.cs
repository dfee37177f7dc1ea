namespace Art.Sound;

/// <summary>How loud the kinds of sounds are at their loudest moment, as a <see cref="LoudnessMeter"/> hears it.</summary>
public static class Loudness
{
    public const double Interface = -18;

    /// <summary>The loudness of a whole piece, so that a click stands out from it but doesn't startle.</summary>
    public const double Music = Interface - 1.5;

    public const double Place = Interface - 6.5;

    /// <summary>Wind, sea and birds, which are alone between two pieces of music.</summary>
    public const double Country = Interface - 4;

    /// <summary>Drivers, who have something to say each time that they are asked.</summary>
    public const double Voice = Interface - 9;

    /// <summary>Taps that follow each other while a slider is dragged or a list goes by.</summary>
    public const double Tap = Interface - 16;

    public static double Measure(float[] left, float[] right)
    {
        var meter = new LoudnessMeter();
        for (int i = 0; i < left.Length; i++) meter.Add(left[i], right[i]);
        return meter.Loudest;
    }
}
