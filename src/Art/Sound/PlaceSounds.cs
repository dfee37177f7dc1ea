using static Art.Sound.Throat;
using static Art.Sound.Voices;

namespace Art.Sound;

/// <summary>Loops for everything that stands or drives on the map. Each lasts a few seconds and has one thing that tells it from the others.</summary>
public static class PlaceSounds
{
    public static readonly IReadOnlyDictionary<string, (double Seconds, Action<Recording> Write)> All = new Dictionary<string, (double, Action<Recording>)>
    {
        // factories by kind
        ["facility/FactoryLoop"] = (8, Factory),
        ["facility/BakeryLoop"] = (8, Bakery),
        ["facility/MineLoop"] = (8, Mine),
        ["facility/LumberMillLoop"] = (8, Sawmill),
        ["facility/FarmLoop"] = (12, r => r.Breeze(12, 300, 1600, 0.3).Birds(12, 9).Add(3.1, 0.5, 0.25, Wood(240, 0.02)).Add(3.9, 0.5, 0.25, Wood(225, 0.02)).Gravel(0.2, 4).Gravel(0.2, 8.2, 7)),
        ["facility/ConstructionSite"] = (8, r => r.Breeze(8, 120, 900, 0.8, 2).Motor(8, 7, 7, 0, 0.4).Hammers(3, 0.3, 0.4).Hammers(4, 4.1, 0.27).Ratchet(16, 2, 0.06, 700, 12).Ratchet(12, 6.2, 0.07, 900, -15).Motor(1.6, 12, 15, 2, 0.3).Thud(3.8, 0.7)),
        ["facility/FarmMilk"] = (12, Cows),
        ["facility/Fishery"] = (12, r => r.Waves(12, 0.5).Gulls(0.2, (2.2, -0.5, 1250), (8.4, 0.4, 1380)).Splash(5, 0.3).Ratchet(10, 6, 0.07, 500, 4)),
        ["facility/LoggingCamp"] = (10, Axes),
        ["facility/OilWell"] = (8, Pump),
        ["facility/ChickenFarm"] = (10, Hens),

        // vehicles and ships
        ["engine-loop"] = (2, Engine),
        ["ship-loop"] = (12, Ship),

        // towns grow louder
        ["town/village"] = (16, r => r.Breeze(16, 300, 1500, 0.25).Birds(16, 10).Murmur(16, 2, 0.07).Notes("C5 . . C5 . . C5", 0.5, 9, 0.14, 3, hz => Bell(hz, 0.5))),
        ["town/town"] = (16, r => r.Traffic(16, 0.3).Birds(16, 6, 0.08).Murmur(16, 4, 0.09).Bells("A6 F6", 0.16, 5, 0.1).Toot(0.12, 11, gain: 0.06).Motor(2.4, 12, 20, 12, 0.14)),
        ["town/city"] = (16, r => r.Traffic(16, 0.55).Murmur(16, 6, 0.09).Toot(0.1, 3, 392, 0.08).Toot(0.16, 3.2, 392, 0.08).Toot(0.2, 9.4, 311, 0.06).Bells("A6 A6", 0.22, 7, 0.1).Motor(2.6, 11, 24, 5, 0.2).Motor(2, 22, 13, 12.5, 0.16)),

        // the country itself
        ["world/Shore"] = (24, r => r.Waves(24).Gulls(0.2, (5.2, -0.6, 1250), (16.8, 0.5, 1350))),
        ["world/Forest"] = (20, r => r.Breeze(20, 500, 3200, 0.4).Birds(20, 9, 0.1, seed: 4).Ratchet(9, 7.3, 0.05, 900, 0).Ratchet(8, 15.1, 0.05, 900, 0)),
        ["world/WindTurbine"] = (6, Turbine),
        ["world/Sand"] = (18, r => r.Breeze(18, 900, 4200, 0.5, 2.25).Breeze(18, 200, 700, 0.4, 4.5)),
        ["world/Wind"] = (24, r => r.Breeze(24, 250, 900, 0.8, 3).Breeze(24, 700, 1300, 0.35, 4).Birds(24, 5, 0.06, 9)),
        ["world/Volcano"] = (16, Volcano),

        // under the screen that celebrates a new level
        ["ui/PlayerLevelUpAmbient"] = (8, Glow),
    };

    /// <summary>Steam and gears, two beats in a second.</summary>
    private static void Factory(Recording r)
    {
        for (int i = 0; i < 16; i++)
        {
            r.Thud(i * 0.5, i % 4 == 0 ? 1 : 0.6, 82).Ratchet(4, i * 0.5 + 0.2, 0.06, 700, 40);
            if (i % 4 == 2) r.Hiss(0.45, i * 0.5, 0.4);
        }
        r.Add(0, 9, 0.12, Pad(98, 9)).Add(0, 9, 0.08, Pad(147, 9));
    }

    /// <summary>A warm oven, dough on a board, a tin that is put down, and something is done.</summary>
    private static void Bakery(Recording r)
    {
        r.Breeze(8, 90, 420, 0.5, 2);
        foreach (double at in (double[])[0.4, 0.95, 1.5, 4.4, 4.95, 5.5]) r.Thud(at, 0.5, 150).Whoosh(0.3, 500, 900, at + 0.1, gain: 0.3);
        r.Add(2.7, 0.6, 0.2, Bell(1300, 0.05)).Add(6.6, 0.6, 0.2, Bell(1240, 0.05)).Bells("C7 C7", 0.12, 7.2, 0.12);
    }

    /// <summary>Picks on stone, and a cart on its rails.</summary>
    private static void Mine(Recording r)
    {
        foreach (var (at, hz, pan) in new[] { (0.2, 2350.0, -0.5), (1.0, 2480, 0.4), (1.8, 2350, -0.5), (2.6, 2480, 0.4), (4.9, 2350, -0.5), (5.7, 2480, 0.4), (6.5, 2350, -0.5) })
            r.Add(at, 0.5, 0.4, Bell(hz, 0.03), pan).Add(at, 0.1, 0.6, Noise(500, 3500, t => Fall(t, 0.012), (int)hz), pan);
        for (int i = 0; i < 9; i++) r.Thud(3 + i * 0.19, 0.35, 95).Add(3 + i * 0.19 + 0.05, 0.1, 0.2, Wood(640, 0.01));
        r.Gravel(0.5, 4.75, 3).Breeze(8, 90, 600, 0.45, 2);
    }

    /// <summary>To and fro, and a board drops.</summary>
    private static void Sawmill(Recording r)
    {
        // the saw's belt runs on while the next log is fetched
        r.Breeze(8, 120, 600, 0.5, 2).Motor(8, 8, 8, 0, 0.3);
        for (int i = 0; i < 12; i++)
        {
            double low = i % 2 == 0 ? 900 : 1300;
            r.Add(i * 0.5, 0.42, 0.9, Noise(low, low * 3, t => Math.Sin(Math.PI * t / 0.42) * (0.6 + 0.4 * Math.Sin(Math.Tau * 62 * t)), i + 1));
        }
        r.Thud(6.4, 0.9, 170).Thud(6.55, 0.5, 210).Thud(7.2, 0.4, 150);
    }

    private static void Cows(Recording r)
    {
        r.Breeze(12, 300, 1500, 0.25).Birds(12, 6, 0.08);
        r.Add(1.2, 1.5, 0.16, Say("muom", 1.5, [98, 125, 118, 92], 0.9), -0.4).Add(7.5, 1.2, 0.12, Say("muam", 1.2, [120, 150, 135], 0.95), 0.5);
        foreach (double at in (double[])[0.3, 0.7, 3.4, 3.9, 4.2, 6.1, 9.8, 10.2, 10.9]) r.Add(at, 0.5, 0.09, Bell(at % 1 < 0.5 ? 690 : 780, 0.07), at % 2 - 1);
    }

    /// <summary>Blows on a trunk, and one that creaks and falls.</summary>
    private static void Axes(Recording r)
    {
        r.Breeze(10, 500, 2800, 0.3, 2.5).Birds(10, 5, 0.08, 6);
        for (int i = 0; i < 6; i++) r.Thud(0.4 + i * 0.85, 0.8, 230).Add(0.4 + i * 0.85, 0.2, 0.5, Wood(720, 0.012));
        r.Ratchet(14, 5.9, 0.07, 330, 9).Whoosh(0.7, 900, 300, 6.7, gain: 0.8).Thud(7.5, 1.4, 70).Gravel(0.4, 7.5, 8);
    }

    /// <summary>A beam that nods, with a hinge that wants some of the oil.</summary>
    private static void Pump(Recording r)
    {
        for (int i = 0; i < 4; i++)
        {
            r.Add(i * 2, 0.5, 0.16, Cry(520, 760, 0.5, 0.4), -0.2).Add(i * 2 + 1, 0.45, 0.13, Cry(640, 470, 0.45, 0.4), 0.2);
            r.Thud(i * 2 + 0.55, 0.8, 90).Bubbles(4, i * 2 + 1.2, 130, 0.09);
        }
        r.Motor(8, 9, 9, 0, 0.3);
    }

    private static void Hens(Recording r)
    {
        r.Breeze(10, 300, 1500, 0.2, 2.5).Birds(10, 4, 0.06);
        foreach (var (at, count, pan, hz) in new[] { (0.3, 4, -0.5, 420.0), (2.1, 3, 0.5, 470), (3.6, 5, 0.1, 440), (6.4, 3, -0.3, 460), (8.2, 4, 0.6, 430) })
            for (int i = 0; i < count; i++)
            {
                bool isLast = i == count - 1 && count > 3;
                double length = isLast ? 0.34 : 0.09;
                r.Add(at + i * 0.2, length, 0.3, Say(isLast ? "oai" : "oa", length, isLast ? [hz, hz * 1.9, hz * 1.5] : [hz * 1.1, hz], 0.55, 10), pan);
            }
    }

    /// <summary>24 strokes a second, each a soft thump with a knock that small loudspeakers have, too. Speed is the pitch at which it's played back.</summary>
    private static void Engine(Recording r)
    {
        var dice = new Random(5);
        for (int i = 0; i < 48; i++)
            r.Add(i / 24.0, 0.2, 0.7 + (i % 4 == 0 ? 0.3 : 0) + dice.NextDouble() * 0.08, Noises.Stroke(62))
                .Add(i / 24.0, 0.08, i % 4 == 0 ? 0.6 : 0.45, Wood(i % 2 == 0 ? 236 : 310, 0.012))
                .Add(i / 24.0, 0.06, 0.5, Noise(150, 1400, t => Fall(t, 0.01), i + 1));
    }

    private static void Ship(Recording r)
    {
        for (int i = 0; i < 60; i++) r.Add(i * 0.2, 0.25, i % 3 == 0 ? 0.9 : 0.6, Noises.Stroke(44));
        r.Waves(12, 0.35).ShipBell(1, 7.4, 0.08);
    }

    /// <summary>Three blades pass in two seconds.</summary>
    private static void Turbine(Recording r)
    {
        for (int i = 0; i < 9; i++)
            r.Add(i * 6 / 9.0, 0.95, i % 3 == 0 ? 0.9 : 0.75, Noise(180, 800, t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / 0.95)), 2), i % 3 + 1), i % 2 * 0.3 - 0.15);
        r.Add(0, 7, 0.05, Pad(110, 7));
    }

    private static void Volcano(Recording r)
    {
        r.Breeze(16, 28, 130, 1.4, 2).Breeze(16, 200, 600, 0.2, 4);
        for (int i = 0; i < 14; i++) r.Bubbles(2, i * 1.13, 70 + 9 * (i % 4), 0.13);
        r.Thud(6.2, 0.9, 48).Gravel(0.8, 6.3, 5);
    }

    private static void Glow(Recording r)
    {
        foreach (var (at, notes) in new[] { (0.0, "F4+C5+A5"), (2, "D4+A4+F5"), (4, "Bb3+F4+D5"), (6, "C4+G4+E5") })
        {
            foreach (string note in notes.Split('+')) r.Add(at, 2.8, 0.2, Pad(Hz(Phrases.KeyOf(note)), 2.8));
            r.Shimmer(7, at + 0.2, 0.09, 0.22);
        }
    }
}
