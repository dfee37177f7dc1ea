using static Art.Sound.Voices;

namespace Art.Sound;

/// <summary>Music from a row of chords and a tune over it. Another piece is another set of both.</summary>
public static class Music
{
    private const string Scale = "fgabcdeFGABCDE";
    private static readonly int[] Pitches = [65, 67, 69, 70, 72, 74, 76, 77, 79, 81, 82, 84, 86, 88];

    /// <summary>All in F, as are the sounds of the interface.</summary>
    public static readonly IReadOnlyDictionary<string, Func<float[]>> All = new Dictionary<string, Func<float[]>>
    {
        // one letter is an eighth; a dash holds it, a dot rests, capitals are an octave higher
        ["music-calm"] = new Piece(92, 4, "F3+A3+C4+E4 E3+G3+C4+D4 D3+F3+A3+C4 Bb2+F3+A3+D4", Band.All,
            "c-a-..ga g---..c- d-c-a-.. f-g-a--- c-a-..ga g---..c- d-e-d-c- a---.... a-c-..ca g-c-e--- d-c-a-g- f-a-d--- c---a-g- g-a-c--- a-g-f-.. f-------").Play,

        ["music-road"] = new Piece(116, 4, "F3+A3+C4+F4 D3+F3+A3+D4 Bb2+F3+Bb3+D4 C3+G3+Bb3+E4", Band.All | Band.Brisk,
            "c.cdc-a- f.fga-.. b.abd-b- c---g-a- c.cdF-d- c.aga-f- d.dcb-a- g---..c- F-F.e-d- d-d.c-a- b-b.a-g- c-e-g-.. F.edc.a. f-a-c-d- b-a-g-e- f---f-..", "F3+A3+C4+F4").Play,

        ["music-evening"] = new Piece(74, 4, "D3+F3+A3+C4 Bb2+D3+F3+A3 F3+A3+C4+E4 C3+G3+Bb3+E4", Band.Pad | Band.Plucks,
            "a---c-d- c---a--- g-a-c--- b-----.. a---c-d- F---e-d- c-----a- g-----.. d---c-a- b---d--- c-a-g-f- g-----.. a-c-d--- d-c-a--- f---g-a- f-------", "F3+A3+C4+F4").Play,

        ["music-market"] = new Piece(138, 3, "F3+A3+C4 F3+A3+C4 C3+G3+Bb3 C3+G3+Bb3 Bb2+D3+F3 C3+E3+G3 F3+A3+C4 C3+G3+Bb3", Band.Plucks | Band.Bass | Band.Drums | Band.Brisk,
            "c-a-c- F---c- b-g-b- e---c- d-b-d- c-b-g- a---f- g-c-.. c-a-c- F---G- G-e-b- g---e- d-F-d- e-c-g- a-g-f- g---.. "
            + "A-F-c- a---c- G-e-c- b---c- F-d-b- g-c-e- F-c-a- c---.. c-a-c- F---c- b-g-b- e---c- d-b-d- c-e-g- f---a- f---..", "F3+A3+C4").Play,
    };

    [Flags]
    private enum Band
    {
        Pad = 1,
        Bass = 2,
        Plucks = 4,
        Drums = 8,
        All = 15,

        /// <summary>Plucked tune, and drums from the start.</summary>
        Brisk = 16,
    }

    /// <param name="Speed">Beats in a minute.</param>
    /// <param name="Beats">In a bar.</param>
    /// <param name="Chords">One for each bar, again and again.</param>
    /// <param name="Players">Who plays.</param>
    /// <param name="Tune">A word for each bar.</param>
    /// <param name="End">The last chord, where the row would leave the tune in the air.</param>
    private sealed record Piece(double Speed, int Beats, string Chords, Band Players, string Tune, string End = "")
    {
        private double Beat => 60 / Speed;

        public float[] Play()
        {
            string[] bars = Tune.Split(' ', StringSplitOptions.RemoveEmptyEntries), chords = Chords.Split(' ');
            var r = new Recording(bars.Length * Beats * Beat + 4);
            for (int bar = 0; bar < bars.Length; bar++)
            {
                double at = bar * Beats * Beat;
                string chord = bar == bars.Length - 1 && End.Length > 0 ? End : chords[bar % chords.Length];
                Accompany(r, bar, at, [.. chord.Split('+').Select(Phrases.KeyOf)]);
                Lead(r, at, bars[bar]);
            }
            return r.Room(0.28, 0.82).Trim().Finish(Loudness.Music);
        }

        private void Lead(Recording r, double at, string bar)
        {
            for (int i = 0; i < bar.Length; i++)
            {
                int step = Scale.IndexOf(bar[i]);
                if (step < 0) continue;
                double when = at + i * Beat / 2;
                if (Players.HasFlag(Band.Brisk)) r.Add(when, 1.4, 0.34, Voices.String(Hz(Pitches[step]), step + 1), -0.15);
                else r.Add(when, 1.8, 0.24, Voices.Keys(Hz(Pitches[step]), 0.4), -0.15);
                r.Add(when, 0.6, 0.08, Bell(Hz(Pitches[step] + 12), 0.09), -0.15);
            }
        }

        private void Accompany(Recording r, int bar, double at, int[] chord)
        {
            double length = Beats * Beat;
            if (Players.HasFlag(Band.Pad))
                foreach (int key in chord) r.Add(at, length + 0.5, 0.055, Pad(Hz(key + 12), length + 0.5), (key - 57) * 0.03);
            if (Players.HasFlag(Band.Bass))
                foreach (var (when, up) in Beats == 3 ? [(0.0, 0)] : new[] { (0.0, 0), (1.5, 0), (2, 7), (3.5, 0) }) r.Add(at + when * Beat, 0.9, 0.3, Bass(Hz(chord[0] - 12 + up)));
            for (int i = 0; i < Beats * 2; i++) AccompanyEighth(r, bar, i, at + i * Beat / 2, chord);
        }

        private void AccompanyEighth(Recording r, int bar, int i, double at, int[] chord)
        {
            if (Players.HasFlag(Band.Plucks) && (Beats == 4 || i is 2 or 4))
            {
                int[] keys = Beats == 3 ? chord[1..] : [chord[new[] { 0, 2, 3, 1, 2, 3, 1, 2 }[i]]];
                foreach (int key in keys) r.Add(at, 1.6, i % 2 == 0 ? 0.2 : 0.14, Voices.String(Hz(key + 12), bar * 8 + i), 0.45);
            }
            // the drums come in later, unless somebody is in a hurry
            if (!Players.HasFlag(Band.Drums) || bar < 2 && !Players.HasFlag(Band.Brisk)) return;
            if (i % (Beats == 3 ? 6 : 4) == 0) r.Add(at, 0.3, 0.3, Drum());
            bool isAccent = Beats == 3 ? i is 2 or 4 : i % 4 == 2;
            r.Add(at + i % 2 * 0.06 * Beat, 0.08, isAccent ? 0.12 : 0.05, Noise(4000, 11000, t => Fall(t, 0.014), i + 1), -0.35);
        }
    }
}
