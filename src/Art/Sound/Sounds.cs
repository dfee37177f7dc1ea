using static Art.Sound.Voices;

namespace Art.Sound;

/// <summary>All sounds by name. Making one takes from a few milliseconds to a second, so do it in the background and keep it.</summary>
public static class Sounds
{
    public static readonly IReadOnlyDictionary<string, Func<float[]>> All = new Dictionary<string, Func<float[]>>
    {
        ["click"] = () => new Recording(0.12).Add(0, 0.1, 1, Wood(1250, 0.012)).Add(0, 0.03, 0.4, Noise(1500, 7000, t => Fall(t, 0.004))).Finish(0.5),
        ["open"] = () => new Recording(0.2).Add(0, 0.1, 1, Wood(620, 0.02)).Add(0.05, 0.12, 0.8, Wood(930, 0.02)).Finish(0.45),
        ["close"] = () => new Recording(0.2).Add(0, 0.1, 1, Wood(930, 0.02)).Add(0.05, 0.12, 0.8, Wood(620, 0.02)).Finish(0.4),
        ["refuse"] = () => new Recording(0.35).Add(0, 0.16, 1, Wood(300, 0.04)).Add(0.11, 0.22, 1, Wood(225, 0.05)).Finish(0.5),
        ["coin"] = () => new Recording(0.9).Add(0, 0.3, 0.7, Bell(Hz(95), 0.05)).Add(0.07, 0.7, 1, Bell(Hz(100), 0.13)).Room(0.15).Finish(0.55),
        ["payday"] = Payday,
        ["success"] = Success,
        ["build"] = Build,
        ["engine-loop"] = Engine,
        ["horn"] = () => new Recording(1.1).Add(0, 0.75, 0.5, Horn(311, 0.75), -0.1).Add(0, 0.75, 0.5, Horn(392, 0.75), 0.1).Room(0.25).Finish(0.6),
        ["ship-horn"] = () => new Recording(4.2).Add(0, 2.8, 0.6, Horn(87, 2.8, 18)).Add(0.02, 2.75, 0.45, Horn(130.5, 2.75, 14)).Room(0.6, 0.88).Finish(0.6),
        ["harbour-loop"] = Harbour,
        ["music-calm"] = Music.Calm,
    };

    private static float[] Payday()
    {
        var r = new Recording(1.3);
        for (int i = 0; i < 7; i++) r.Add(0.045 * i, 0.5, 0.6, Bell(Hz(88 + new[] { 0, 4, 7, 12, 11, 16, 19 }[i]), 0.06), i * 0.2 - 0.6);
        return r.Room(0.2).Finish(0.6);
    }

    private static float[] Success()
    {
        var r = new Recording(2.6);
        foreach (var (at, key) in new[] { (0, 60), (0.13, 64), (0.26, 67), (0.39, 72), (0.72, 71), (0.85, 72) })
        {
            double length = at > 0.8 ? 1 : 0.16;
            r.Add(at, 1.4, 0.6, Keys(Hz(key + 12), 0.3)).Add(at, length, 0.35, Horn(Hz(key), length, 8));
        }
        foreach (int key in (ReadOnlySpan<int>)[52, 55, 60, 64]) r.Add(0.85, 1.2, 0.22, Horn(Hz(key), 1.2, 8), (key - 58) * 0.08);
        for (int i = 0; i < 8; i++) r.Add(0.9 + i * 0.06, 0.8, 0.16, Bell(Hz(84 + i * 2 + i / 3), 0.1), i * 0.25 - 0.9);
        return r.Room(0.3).Finish(0.7);
    }

    /// <summary>Three hammer blows, then a ratchet.</summary>
    private static float[] Build()
    {
        var r = new Recording(1.5);
        foreach (double at in (double[])[0, 0.28, 0.56])
            r.Add(at, 0.3, 1, Wood(190, 0.03)).Add(at, 0.3, 0.4, Bell(2100, 0.03)).Add(at, 0.08, 0.8, Noise(400, 4000, t => Fall(t, 0.012), (int)(at * 100) + 1));
        for (int i = 0; i < 9; i++) r.Add(0.9 + i * 0.045, 0.05, 0.35, Wood(1500 + i * 40, 0.006));
        return r.Room(0.18).Finish(0.65);
    }

    /// <summary>24 strokes a second, each a soft thump. Speed is the pitch at which it's played back.</summary>
    private static float[] Engine()
    {
        var r = new Recording(2, 0.3);
        var dice = new Random(5);
        for (int i = 0; i < 48; i++)
            r.Add(i / 24.0, 0.2, 0.7 + (i % 4 == 0 ? 0.3 : 0) + dice.NextDouble() * 0.08, Thump)
                .Add(i / 24.0, 0.06, 0.5, Noise(150, 1400, t => Fall(t, 0.01), i + 1));
        return r.Loop().Finish(0.5);

        static double Thump(double t) => Fall(t, 0.022) * (Math.Sin(Math.Tau * 62 * t) + 0.5 * Math.Sin(Math.Tau * 131 * t) + 0.25 * Math.Sin(Math.Tau * 273 * t));
    }

    /// <summary>Swell, gulls, rigging, a far ship.</summary>
    private static float[] Harbour()
    {
        var r = new Recording(24, 4);
        for (int i = 0; i < 8; i++)
        {
            r.Add(i * 3, 6.5, 0.9 + 0.2 * (i % 3), Noise(120, 900 + 250 * (i % 3), t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / 6.5)), 2), i + 1), (i % 5 - 2) * 0.25);
            r.Add(i * 3 + 1.6, 3, 0.35, Noise(1500, 5000, t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / 3)), 3), i + 20), (i % 3 - 1) * 0.5);
        }
        foreach (var (at, pan, hz) in new[] { (2.2, -0.6, 1250.0), (9.1, 0.5, 1400), (17.4, -0.2, 1180) })
            for (int i = 0; i < 4; i++) r.Add(at + i * 0.42, 0.34, 0.26 - i * 0.04, Cry(hz * 0.75, hz * (1 - i * 0.04), 0.34, 0.7), pan);
        foreach (double at in (double[])[5.3, 5.9, 12.6, 20.1, 20.5]) r.Add(at, 0.8, 0.07, Bell(1870, 0.08), 0.7);
        return r.Add(13, 2.4, 0.22, Horn(87, 2.4, 8), -0.4).Room(0.35, 0.85).Loop().Finish(0.35);
    }
}
