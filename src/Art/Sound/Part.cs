namespace Art.Sound;

/// <summary>Some bars of a piece that the same players play.</summary>
/// <param name="Chords">A word for each bar; a plus parts it among several.</param>
/// <param name="Players">The instruments that play.</param>
/// <param name="Lead">The instrument that has the tune.</param>
/// <param name="Tune">
/// A word for each bar, whose signs share its time: a letter begins a note (from F to the E above, capitals an octave higher), a dash
/// holds it, a dot rests. Without any, the others are alone.
/// </param>
public sealed record Part(string Chords, Players Players, Lead Lead = Lead.Keys, string Tune = "")
{
    public IReadOnlyList<Bar> Bars { get; } = Divide(Chords.Split(' '), Tune.Split(' ', StringSplitOptions.RemoveEmptyEntries));

    private static List<Bar> Divide(string[] chords, string[] tune)
    {
        if (tune.Length > 0 && tune.Length != chords.Length)
            throw new FormatException($"{chords.Length} bars of chords have {tune.Length} of a tune: {string.Join(' ', tune)}");
        return [.. chords.Select((names, i) => new Bar([.. names.Split('+').Select(name => new Chord(name))], tune.Length > 0 ? tune[i] : ""))];
    }
}
