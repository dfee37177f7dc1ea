using static Art.Sound.Voices;

namespace Art.Sound;

/// <summary>
/// Notes by name: "F4 A4+C5 . F5" is a step each; a plus lets notes sound together, a dot rests.
/// The game's sounds and its music share the notes F, G, A, C and D, so that they never grate on each other.
/// </summary>
public static class Phrases
{
    private const string Steps = "C D EF G A B";

    public static Recording Woods(this Recording r, string notes, double step = 0.07, double at = 0, double gain = 1, double half = 0.035) =>
        r.Notes(notes, step, at, gain, 0.5, hz => Wood(hz, half));

    public static Recording Bells(this Recording r, string notes, double step = 0.07, double at = 0, double gain = 0.6, double half = 0.11) =>
        r.Notes(notes, step, at, gain, 1.4, hz => Bell(hz, half));

    public static Recording Plucks(this Recording r, string notes, double step = 0.07, double at = 0, double gain = 0.8) =>
        r.Notes(notes, step, at, gain, 1.6, hz => Voices.String(hz, (int)hz));

    public static Recording Chords(this Recording r, string notes, double step = 0.2, double at = 0, double gain = 0.5, double half = 0.3) =>
        r.Notes(notes, step, at, gain, 1.8, hz => Keys(hz, half));

    /// <summary>Each lasts as long as its step.</summary>
    public static Recording Brass(this Recording r, string notes, double step = 0.16, double at = 0, double gain = 0.4) =>
        r.Notes(notes, step, at, gain, step, hz => Horn(hz, step, 8));

    public static Recording Notes(
        this Recording r, string notes, double step, double at, double gain, double length, Func<double, Func<double, double>> instrument)
    {
        foreach (string beat in notes.Split(' '))
        {
            if (beat != ".")
                foreach (string note in beat.Split('+')) r.Add(at, length, gain, instrument(Hz(KeyOf(note))), Pan(note));
            at += step;
        }
        return r;
    }

    /// <summary>The piano key of a note such as C4, F#3 or Bb5.</summary>
    public static int KeyOf(string note)
    {
        int key = 12 * (note[^1] - '0' + 1) + Steps.IndexOf(note[0]);
        return note[1] switch { '#' => key + 1, 'b' => key - 1, _ => key };
    }

    /// <summary>As on a keyboard in front of the listener.</summary>
    private static double Pan(string note) => Math.Clamp((KeyOf(note) - 77) / 60.0, -0.4, 0.4);
}
