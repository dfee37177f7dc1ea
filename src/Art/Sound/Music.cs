using static Art.Sound.Voices;

namespace Art.Sound;

/// <summary>Music from strings of notes over a row of chords. Another piece is another set of both.</summary>
public static class Music
{
    private const string Scale = "fgabcde";
    private static readonly int[] Steps = [65, 67, 69, 70, 72, 74, 76];

    /// <summary>Sixteen bars for pad, bass, plucked strings, soft drums and keys; loops.</summary>
    public static float[] Calm() => Play(92, 16,
        [[53, 57, 60, 64], [52, 55, 60, 62], [50, 53, 57, 60], [46, 53, 57, 62]], // F, C, D minor, B flat
        // one letter is an eighth; a dash holds it, a dot rests
        ["c-a-..ga g---..c-", "d-c-a-.. f-g-a---", "c-a-..ga g---..c-", "d-e-d-c- a---....", "a-c-..ca g-c-e---", "d-c-a-g- f-a-d---", "c---a-g- g-a-c---", "a-g-f-.. f-------"]);

    private static float[] Play(double beats, int bars, int[][] chords, string[] tune)
    {
        double beat = 60 / beats;
        var r = new Recording(bars * 4 * beat, 5);
        for (int bar = 0; bar < bars; bar++) Accompany(r, bar, bar * 4 * beat, beat, chords[bar % chords.Length]);
        for (int line = 0; line < tune.Length; line++)
        {
            string notes = tune[line].Replace(" ", "");
            for (int i = 0; i < notes.Length; i++)
            {
                int step = Scale.IndexOf(notes[i]);
                if (step < 0) continue;
                double at = (line * 8 + i / 2.0) * beat;
                r.Add(at, 1.8, 0.24, Keys(Hz(Steps[step]), 0.4), -0.15).Add(at, 0.6, 0.08, Bell(Hz(Steps[step] + 12), 0.09), -0.15);
            }
        }
        return r.Room(0.28, 0.82).Loop().Finish(0.6);
    }

    private static void Accompany(Recording r, int bar, double at, double beat, int[] chord)
    {
        foreach (int key in chord) r.Add(at, 4 * beat + 0.5, 0.055, Pad(Hz(key + 12), 4 * beat + 0.5), (key - 57) * 0.06);
        foreach (var (when, up) in new[] { (0.0, 0), (1.5, 0), (2, 7), (3.5, 0) }) r.Add(at + when * beat, 0.9, 0.3, Bass(Hz(chord[0] - 12 + up)));
        for (int i = 0; i < 8; i++)
        {
            r.Add(at + i * beat / 2, 1.6, i % 2 == 0 ? 0.2 : 0.14, Voices.String(Hz(chord[new[] { 0, 2, 3, 1, 2, 3, 1, 2 }[i]] + 12), bar * 8 + i), 0.45);
            if (bar < 2) continue; // the drums come in later
            if (i % 4 == 0) r.Add(at + i * beat / 2, 0.3, 0.3, Drum());
            r.Add(at + (i + i % 2 * 0.12) * beat / 2, 0.08, i % 4 == 2 ? 0.12 : 0.05, Noise(4000, 11000, t => Fall(t, 0.014), i + 1), -0.35);
        }
    }
}
