using static Art.Sound.Voices;

namespace Art.Sound;

/// <summary>The sounds of things with which something is done.</summary>
public static class Noises
{
    /// <summary>Coins that drop on others.</summary>
    public static Recording Coins(this Recording r, int count, double at = 0, double step = 0.055)
    {
        for (int i = 0; i < count; i++)
        {
            double hz = Hz(KeyOf(i, "D7 A6 C7 F7 G6 A7"));
            r.Add(at + i * step * (i % 2 == 0 ? 1 : 0.9), 0.4, 0.34, t => Fall(t, 0.05) * (Math.Sin(Math.Tau * hz * t) + 0.7 * Math.Sin(Math.Tau * hz * 1.47 * t) + 0.4 * Math.Sin(Math.Tau * hz * 2.09 * t)), i % 3 * 0.3 - 0.3)
                .Add(at + i * step, 0.02, 0.3, Noise(4000, 12000, t => Fall(t, 0.003), i + 1));
        }
        return r;
    }

    /// <summary>Banknotes under a thumb.</summary>
    public static Recording Paper(this Recording r, int count, double at = 0, double step = 0.045)
    {
        for (int i = 0; i < count; i++)
            r.Add(at + i * step, 0.06, 1.1, Noise(1800, 7000, t => Math.Min(1, t / 0.006) * Fall(t, 0.009), i + 3), i % 2 * 0.4 - 0.2);
        return r;
    }

    /// <summary>A liquid that fills something: each bubble is higher than the last.</summary>
    public static Recording Bubbles(this Recording r, int count, double at = 0, double hz = 330, double step = 0.075)
    {
        for (int i = 0; i < count; i++)
        {
            double from = hz * Math.Pow(1.12, i);
            r.Add(at + i * step, 0.16, 0.8, t => Fall(t, 0.03) * Math.Sin(Math.Tau * from * (t + 4 * t * t)), i % 2 * 0.3 - 0.15);
        }
        return r;
    }

    /// <summary>Something wooden is put down.</summary>
    public static Recording Thud(this Recording r, double at = 0, double gain = 1, double hz = 130) =>
        r.Add(at, 0.3, gain, Wood(hz, 0.04)).Add(at, 0.12, gain, Noise(120, 900, t => Fall(t, 0.018), (int)hz));

    public static Recording Hammers(this Recording r, int count, double at = 0, double step = 0.17)
    {
        for (int i = 0; i < count; i++)
            r.Add(at + i * step, 0.25, 0.8, Wood(196 + 14 * i, 0.025)).Add(at + i * step, 0.3, 0.25, Bell(2100 + 60 * i, 0.03)).Add(at + i * step, 0.08, 0.7, Noise(400, 4000, t => Fall(t, 0.01), i + 1));
        return r;
    }

    /// <summary>A ratchet, or a chain that runs.</summary>
    public static Recording Ratchet(this Recording r, int count, double at = 0, double step = 0.035, double hz = 1500, double rise = 30)
    {
        for (int i = 0; i < count; i++) r.Add(at + i * step, 0.05, 0.4, Wood(hz + rise * i, 0.006), i % 2 * 0.2 - 0.1);
        return r;
    }

    /// <summary>A shovelful of stones.</summary>
    public static Recording Gravel(this Recording r, double length = 0.22, double at = 0, int seed = 4)
    {
        var dice = new Random(seed);
        for (int i = 0; i < length * 220; i++)
        {
            double when = length * Math.Pow(dice.NextDouble(), 1.4);
            r.Add(at + when, 0.02, 0.2 + 0.5 * dice.NextDouble() * (1 - when / length), Wood(900 + 2600 * dice.NextDouble(), 0.002), dice.NextDouble() * 0.8 - 0.4);
        }
        return r;
    }

    /// <summary>Something passes: air between two pitches, from one side to the other.</summary>
    public static Recording Whoosh(
        this Recording r, double length = 0.25, double fromHz = 500, double toHz = 1600, double at = 0,
        double fromPan = 0, double toPan = 0, double gain = 1)
    {
        const int slices = 5;
        for (int i = 0; i < slices; i++)
        {
            double part = i / (slices - 1.0), hz = fromHz * Math.Pow(toHz / fromHz, part), each = length / slices * 2;
            r.Add(at + length * 0.8 * part, each, gain * Math.Sin(Math.PI * (0.15 + 0.7 * part)), Noise(hz * 0.7, hz * 1.4, t => Math.Sin(Math.PI * Math.Min(1, t / each)), i + 9), fromPan + (toPan - fromPan) * part);
        }
        return r;
    }

    /// <summary>A door of a bus, or a brake that lets go.</summary>
    public static Recording Hiss(this Recording r, double length = 0.3, double at = 0, double gain = 0.35) =>
        r.Add(at, length, gain, Noise(2500, 9000, t => Math.Min(1, t / 0.02) * Fall(t, length / 5), 8));

    /// <summary>A lorry says hello.</summary>
    public static Recording Toot(this Recording r, double length = 0.16, double at = 0, double hz = 349, double gain = 0.5) =>
        r.Add(at, length, gain, Horn(hz, length), -0.1).Add(at, length, gain, Horn(hz * 1.26, length), 0.1);

    /// <summary>An engine, by its strokes in a second.</summary>
    public static Recording Motor(this Recording r, double length, double fromRate, double toRate, double at = 0, double gain = 0.7)
    {
        int i = 0;
        for (double t = 0; t < length; i++)
        {
            double part = t / length, rate = fromRate + (toRate - fromRate) * part, loud = gain * Math.Min(1, 4 * (1 - part)) * Math.Min(1, 0.4 + 6 * part);
            r.Add(at + t, 0.12, loud, Stroke(58 + rate * 0.8)).Add(at + t, 0.04, loud * 0.5, Noise(150, 1600, s => Fall(s, 0.008), i + 1));
            t += 1 / rate;
        }
        return r;
    }

    /// <summary>A stroke of a small, friendly engine.</summary>
    public static Func<double, double> Stroke(double hz) =>
        t => Fall(t, 0.022) * (Math.Sin(Math.Tau * hz * t) + 0.5 * Math.Sin(Math.Tau * hz * 2.11 * t) + 0.3 * Math.Sin(Math.Tau * hz * 4.4 * t));

    /// <summary>Glitter over something precious.</summary>
    public static Recording Shimmer(this Recording r, int count = 7, double at = 0.1, double gain = 0.16, double step = 0.05)
    {
        for (int i = 0; i < count; i++) r.Add(at + i * step, 0.9, gain, Bell(Hz(KeyOf(i, "F6 A6 C7 D7 F7 G7 A7 C8")), 0.09), i * 1.4 / count - 0.7);
        return r;
    }

    /// <summary>The bell of a ship.</summary>
    public static Recording ShipBell(this Recording r, int count = 2, double at = 0, double gain = 0.5)
    {
        for (int i = 0; i < count; i++) r.Add(at + i * 0.24, 1.8, gain, Bell(Hz(81), 0.3)).Add(at + i * 0.24, 1, gain * 0.5, Bell(Hz(81) * 1.19, 0.16));
        return r;
    }

    public static Recording Splash(this Recording r, double at = 0, double gain = 0.8) =>
        r.Add(at, 0.5, gain, Noise(500, 4500, t => Math.Min(1, t / 0.03) * Fall(t, 0.08), 6)).Bubbles(3, at + 0.08, 420, 0.06);

    private static int KeyOf(int index, string notes) => Phrases.KeyOf(notes.Split(' ')[index % notes.Split(' ').Length]);
}
