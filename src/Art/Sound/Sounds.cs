using static Art.Sound.Voices;

namespace Art.Sound;

/// <summary>All sounds by name. Making one takes from a few milliseconds to a second, so do it in the background and keep it.</summary>
public static class Sounds
{
    /// <summary>Seconds into which everything short fits.</summary>
    private const double Longest = 4;

    public static readonly IReadOnlyDictionary<string, Func<float[]>> All = List();

    private static Dictionary<string, Func<float[]>> List()
    {
        var all = new Dictionary<string, Func<float[]>>();
        foreach (var (name, write) in InterfaceSounds.All) all.Add("ui/" + name, () => Finish(write));
        foreach (var (name, (seconds, write)) in PlaceSounds.All)
            all.Add(name, () => Loop(seconds, write, name.StartsWith("world/") ? Loudness.Country : Loudness.Place));
        foreach (var (name, piece) in Music.All) all.Add(name, piece.Play);

        // lists and sliders: small differences, so that a row of them lives
        foreach (var (i, hz) in new[] { 1175.0, 1160, 1190 }.Index())
            all.Add($"event/tap-{i + 1}", () => Finish(r => r.Add(0, 0.1, 1, Wood(hz, 0.012)).Add(0, 0.02, 0.15 + 0.05 * i, Noise(1500, 7000, t => Fall(t, 0.003), i + 1)), Loudness.Tap));

        // a driver asks where to, and is off: a question rises, an answer falls
        Speak("start-male", 1, [("uo", 0.13, [118, 124]), ("oa", 0.26, [128, 176])], [("mu", 0.16, [120, 116]), ("ea", 0.28, [124, 182])],
            [("ae", 0.12, [132, 126]), ("ui", 0.1, [122, 120]), ("oe", 0.24, [126, 170])], [("ea", 0.15, [126, 138]), ("mo", 0.27, [122, 168])]);
        Speak("end-male", 1, [("ao", 0.14, [165, 158]), ("oa", 0.12, [150, 146]), ("eo", 0.3, [140, 104])], [("iae", 0.18, [150, 172]), ("au", 0.32, [160, 106])],
            [("oi", 0.14, [148, 160]), ("ea", 0.3, [158, 108])], [("mau", 0.2, [138, 152]), ("eo", 0.12, [144, 136]), ("ua", 0.24, [134, 102])]);
        Speak("start-female", 0.85, [("uo", 0.12, [212, 222]), ("oa", 0.24, [226, 318])], [("mi", 0.15, [216, 210]), ("ea", 0.26, [222, 326])],
            [("ai", 0.12, [236, 226]), ("ue", 0.1, [218, 214]), ("oa", 0.23, [224, 306])], [("eo", 0.14, [224, 244]), ("ma", 0.26, [218, 300])]);
        Speak("end-female", 0.85, [("ao", 0.13, [300, 288]), ("oa", 0.11, [270, 262]), ("eo", 0.28, [252, 188])], [("iae", 0.17, [268, 310]), ("au", 0.3, [290, 190])],
            [("oi", 0.13, [264, 286]), ("ea", 0.28, [282, 194])], [("mae", 0.19, [246, 272]), ("io", 0.11, [258, 244]), ("ua", 0.23, [240, 184])]);
        return all;

        void Speak(string cue, double size, params (string Vowels, double Length, double[] Pitches)[][] variants)
        {
            foreach (var (i, words) in variants.Index()) all.Add($"voice/{cue}-{i + 1}", () => Finish(r =>
            {
                double at = 0;
                foreach (var (vowels, length, pitches) in words)
                {
                    r.Add(at, length, 1, Throat.Say(vowels, length, pitches, size));
                    at += length + 0.015;
                }
            }, Loudness.Voice));
        }
    }

    private static float[] Finish(Action<Recording> write, double loudness = Loudness.Interface)
    {
        var r = new Recording(Longest);
        write(r);
        return r.Room(0.12).Trim().Finish(loudness);
    }

    private static float[] Loop(double seconds, Action<Recording> write, double loudness)
    {
        // room for what begins last and swells for long
        var r = new Recording(seconds, seconds);
        write(r);
        return r.Room(0.2).Loop().Finish(loudness);
    }
}
