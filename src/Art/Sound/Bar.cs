namespace Art.Sound;

/// <param name="Chords">They share its time.</param>
/// <param name="Tune">See <see cref="Part"/>.</param>
public sealed record Bar(Chord[] Chords, string Tune)
{
    /// <param name="part">0 is the bar's beginning, 1 its end.</param>
    public Chord ChordAt(double part) => Chords[(int)(part * Chords.Length)];
}
