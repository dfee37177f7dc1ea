namespace Art.Sound;

/// <summary>How loud the kinds of sounds are at their loudest moment, as a <see cref="LoudnessMeter"/> hears it.</summary>
public static class Loudness
{
    public const double Interface = -18;

    /// <summary>A third of that.</summary>
    public const double Music = Interface - 9.5;

    /// <summary>A fifth.</summary>
    public const double Place = Interface - 14;

    public static double Measure(float[] left, float[] right)
    {
        var meter = new LoudnessMeter();
        for (int i = 0; i < left.Length; i++) meter.Add(left[i], right[i]);
        return meter.Loudest;
    }
}
