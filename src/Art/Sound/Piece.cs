namespace Art.Sound;

/// <summary>A piece of music: what is played from part to part. It knows its length before it is played.</summary>
/// <param name="Speed">Beats in a minute.</param>
/// <param name="Beats">In a bar.</param>
/// <param name="Flats">The letters that are lowered throughout.</param>
/// <param name="Groove">The accompaniment of all parts.</param>
/// <param name="Parts">One after the other. The last bar of the last one rings.</param>
public sealed record Piece(double Speed, int Beats, string Flats, Groove Groove, params Part[] Parts)
{
    /// <summary>Seconds in which only the country is heard, before the next piece.</summary>
    public const double Pause = 30;

    private const double Ringing = 4.5; // seconds
    private const string Scale = "fgabcdeFGABCDE";
    private const int LowestTune = 65; // the F above the middle of the piano

    private double Beat => 60 / Speed;
    private int BarCount => Parts.Sum(part => part.Bars.Count);

    /// <summary>The length of the music, without the pause behind it.</summary>
    public double Seconds => StartOf(BarCount - 1) + Beats * Beat + Ringing;

    /// <summary>The tune and what it stands on, for whoever wants to know what is played. Keys as on a piano.</summary>
    public IEnumerable<(int Bar, Chord Chord, int Key, double At, double Length)> Tune => Parts.SelectMany((part, i) =>
    {
        int before = Parts.Take(i).Sum(earlier => earlier.Bars.Count);
        return part.Bars.SelectMany((bar, number) => NotesOf(bar).Select(note => (before + number, note.Chord, note.Key, note.At, note.Length)));
    });

    public float[] Play()
    {
        var band = new Band(new Recording(Seconds), Beats * Beat);
        int number = 0;
        foreach (var part in Parts)
            for (int i = 0; i < part.Bars.Count; i++, number++)
            {
                var bar = part.Bars[i];
                // phrases swell, and those who accompany play up while nobody leads
                double swell = (0.88 + 0.12 * Math.Sin(Math.PI * (i % 4 + 0.5) / 4)) * (part.Tune.Length == 0 ? 1.5 : 1);
                if (number == BarCount - 1) band.Ring(StartOf(number), bar.Chords[0]);
                else Accompany(band, part, bar, number, swell);
                foreach (var (chord, key, at, length) in NotesOf(bar))
                    band.Lead(part.Lead, part.Players, TimeOf(number, at), key, length * Beat, swell, chord);
            }
        return band.Recording.Room(0.26, 0.82).Trim().FinishEvenly(Loudness.Music);
    }

    /// <summary>In beats of the bar.</summary>
    private IEnumerable<(Chord Chord, int Key, double At, double Length)> NotesOf(Bar bar)
    {
        for (int i = 0; i < bar.Tune.Length; i++)
        {
            int step = Scale.IndexOf(bar.Tune[i]);
            if (step < 0) continue;
            int end = i + 1;
            while (end < bar.Tune.Length && bar.Tune[end] == '-') end++;
            double each = Beats / (double)bar.Tune.Length;
            var chord = bar.ChordAt(i / (double)bar.Tune.Length);
            char letter = char.ToUpperInvariant(bar.Tune[i]);
            // the scale begins on an F, so each letter's octave begins there too
            int octave = LowestTune + (char.IsUpper(bar.Tune[i]) ? 12 : 0);
            yield return (chord, octave + (chord.Spell(letter, Flats) - LowestTune % 12 + 12) % 12, i * each, (end - i) * each);
        }
    }

    private void Accompany(Band band, Part part, Bar bar, int number, double swell)
    {
        if (part.Players.HasFlag(Players.Pad))
            foreach (var (chord, i) in bar.Chords.Select((chord, i) => (chord, i)))
                band.Hold(TimeOf(number, Beats * i / (double)bar.Chords.Length), chord, Beats * Beat / bar.Chords.Length, swell);
        Each(Groove.Bass, Players.Bass, (sign, at, chord) =>
            band.Bass(at, sign switch { '5' => chord.Fifth, '8' => chord.Bass + 12, _ => chord.Bass }, swell));
        Each(Groove.Strings, Players.Strings, (sign, at, chord) =>
        {
            if (sign == '*')
                foreach (int key in chord.Keys) band.Pluck(at, key, swell * 0.6);
            else band.Pluck(at, chord.Keys[(sign - '0') % chord.Keys.Length] + (sign - '0') / chord.Keys.Length * 12, swell);
        });
        Each(Groove.Drums, Players.Drums, (sign, at, _) => band.Beat(sign, at, swell));

        void Each(string pattern, Players player, Action<char, double, Chord> play)
        {
            if (!part.Players.HasFlag(player)) return;
            for (int i = 0; i < pattern.Length; i++)
            {
                double at = i / (double)pattern.Length;
                if (pattern[i] is not ('.' or '-')) play(pattern[i], TimeOf(number, at * Beats), bar.ChordAt(at));
            }
        }
    }

    /// <summary>In seconds. The last bars take their time.</summary>
    private double LengthOf(int bar) => Beats * Beat * (BarCount - 1 - bar) switch { 1 => 1.3, 2 => 1.12, 3 => 1.04, _ => 1 };

    private double StartOf(int bar) => Enumerable.Range(0, bar).Sum(LengthOf);

    private double TimeOf(int bar, double beats)
    {
        double whole = Math.Floor(beats), rest = beats - whole;
        double swung = rest < 0.5 ? rest * 2 * Groove.Swing : Groove.Swing + (rest - 0.5) * 2 * (1 - Groove.Swing);
        return StartOf(bar) + (whole + swung) / Beats * LengthOf(bar);
    }
}
