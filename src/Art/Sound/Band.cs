using static Art.Sound.Voices;

namespace Art.Sound;

/// <summary>Plays notes into a recording. Each note is made once and then played again, for a tune has few.</summary>
public sealed class Band(Recording recording, double bar)
{
    private const double Early = 0.004; // seconds by which a hand is off
    private const double Release = 0.12; // seconds in which a note that still sounds is let go

    private readonly Dictionary<(string Player, int Key, int Length), float[]> _notes = [];
    private readonly Dice _dice = new(7);
    private int _plucks;

    public Recording Recording => recording;

    /// <param name="who">Plays it.</param>
    /// <param name="others">May go with it.</param>
    /// <param name="at">Seconds from the start, as in all others.</param>
    /// <param name="key">The key on a piano.</param>
    /// <param name="length">Seconds.</param>
    /// <param name="gain">1 is usual.</param>
    /// <param name="chord">From which the second voice has its notes.</param>
    public void Lead(Lead who, Players others, double at, int key, double length, double gain, Chord chord)
    {
        Play(who, at, key, length, gain);
        if (others.HasFlag(Players.Bells)) Add("bells", key + 12, 0.9, hz => Bell(hz, 0.14), at, 0.09 * gain, 0.2);
        if (!others.HasFlag(Players.Second)) return;
        // a third to a sixth below
        for (int below = 3; below <= 9; below++)
            if (chord.Contains(key - below))
            {
                Play(who, at, key - below, length, gain * 0.5);
                return;
            }
    }

    public void Pluck(double at, int key, double gain, double length = 1.5) =>
        Add($"strings {_plucks++ % 3}", key, length, hz => Voices.String(hz, key + _plucks), at, 0.2 * gain, 0.4);

    public void Bass(double at, int key, double gain) => Add("bass", key, 1.1, hz => Voices.Bass(hz), at, 0.14 * gain, 0);

    public void Hold(double at, Chord chord, double length, double gain)
    {
        foreach (int key in chord.Keys) Add("pad", key, length + 0.6, hz => Pad(hz, length + 0.6), at, 0.06 * gain, (key - 61) * 0.05);
    }

    public void Beat(char sign, double at, double gain)
    {
        if (sign == 'o') Add("drum", 0, 0.3, _ => Drum(), at, 0.17 * gain, 0);
        else Add("brush", _dice.Range(0, 3), 0.1, _ => Brush(_dice.Range(0, 99)), at, (sign == 'x' ? 0.08 : 0.04) * gain, -0.3);
    }

    /// <summary>The last chord, from its lowest note up.</summary>
    public void Ring(double at, Chord chord)
    {
        Bass(at, chord.Bass, 1);
        Hold(at, chord, bar + 1, 1);
        int[] keys = [.. chord.Keys, chord.Keys[0] + 12];
        for (int i = 0; i < keys.Length; i++) Pluck(at + 0.07 * i, keys[i], 1, 4);
    }

    private void Play(Lead who, double at, int key, double length, double gain)
    {
        switch (who)
        {
            case Sound.Lead.Keys: Add("keys", key, 1.8, hz => Keys(hz, 0.42), at, 0.32 * gain, -0.15); break;
            case Sound.Lead.Guitar: Add("guitar", key, 1.5, hz => Voices.String(hz, key), at, 0.95 * gain, -0.15); break;
            case Sound.Lead.Flute: Add("flute", key, length + 0.08, hz => Flute(hz, length + 0.08), at, 0.2 * gain, -0.2); break;
            case Sound.Lead.Reed: Add("reed", key, length + 0.06, hz => Reed(hz, length + 0.06), at, 0.27 * gain, -0.1); break;
            case Sound.Lead.Vibes: Add("vibes", key, 2.4, hz => Vibes(hz), at, 0.29 * gain, -0.1); break;
            case Sound.Lead.Marimba: Add("marimba", key, 0.9, hz => Marimba(hz), at, 0.5 * gain, -0.2); break;
        }
    }

    private void Add(string player, int key, double length, Func<double, Func<double, double>> instrument, double at, double gain, double pan)
    {
        var name = (player, key, (int)(length * 1000));
        if (!_notes.TryGetValue(name, out var note)) _notes[name] = note = Recording.Render(length, instrument(Hz(key)), Release);
        recording.Add(Math.Max(0, at + Early * _dice.Range(-1f, 1)), note, gain * _dice.Range(0.92f, 1.08f), pan);
    }
}
