using static Art.Sound.Voices;

namespace Art.Sound;

/// <summary>The sounds in the air of a place: wind, water, birds, people. Each fills a recording from its start to its end.</summary>
public static class Surroundings
{
    /// <summary>Air that comes and goes.</summary>
    public static Recording Breeze(this Recording r, double length, double lowHz, double highHz, double gain = 0.6, double gust = 3)
    {
        int count = (int)(length / gust);
        for (int i = 0; i < count; i++)
        {
            double each = gust * 2.2, strength = gain * (0.7 + 0.3 * ((i * 7 + 3) % 5) / 4), shift = 1 + 0.25 * (i % 3);
            r.Add(i * gust, each, strength, Noise(lowHz * shift, highHz * shift, t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / each)), 2), i + 1), (i % 5 - 2) * 0.25);
        }
        return r;
    }

    /// <summary>Small songs, here and there.</summary>
    public static Recording Birds(this Recording r, double length, int count, double gain = 0.12, int seed = 1)
    {
        var dice = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            double at = length * (i + 0.7 * dice.NextDouble()) / count, hz = 2300 + 1500 * dice.NextDouble(), pan = dice.NextDouble() * 1.6 - 0.8;
            int tones = dice.Next(2, 6);
            double each = 0.06 + 0.07 * dice.NextDouble(), top = 0.8 + 0.5 * dice.NextDouble();
            for (int k = 0; k < tones; k++) r.Add(at + k * (each + 0.035), each, gain, Cry(hz, hz * top * (1 + 0.06 * k), each), pan);
        }
        return r;
    }

    public static Recording Gulls(this Recording r, double gain, params (double At, double Pan, double Hz)[] cries)
    {
        foreach (var (at, pan, hz) in cries)
            for (int i = 0; i < 4; i++) r.Add(at + i * 0.42, 0.34, gain * (1 - i * 0.15), Cry(hz * 0.75, hz * (1 - i * 0.04), 0.34, 0.7), pan);
        return r;
    }

    /// <summary>Waves that roll up a beach.</summary>
    public static Recording Waves(this Recording r, double length, double gain = 0.9)
    {
        int count = (int)(length / 3);
        for (int i = 0; i < count; i++)
        {
            r.Add(i * 3, 6.5, gain * (1 + 0.2 * (i % 3)), Noise(120, 900 + 250 * (i % 3), t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / 6.5)), 2), i + 1), (i % 5 - 2) * 0.25);
            r.Add(i * 3 + 1.6, 3, gain * 0.4, Noise(1500, 5000, t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / 3)), 3), i + 20), (i % 3 - 1) * 0.5);
        }
        return r;
    }

    /// <summary>People who talk, too far away to be understood.</summary>
    public static Recording Murmur(this Recording r, double length, int talkers, double gain = 0.1)
    {
        var dice = new Random(talkers);
        string[] words = ["ao", "eu", "oa", "iu", "ae", "ou"];
        for (int who = 0; who < talkers; who++)
        {
            double hz = who % 2 == 0 ? 115 + 14 * who : 195 + 12 * who, pan = 1.2 * who / talkers - 0.6, at = dice.NextDouble();
            while (at < length)
            {
                // a sentence, then the other one answers
                for (int i = dice.Next(3, 8); i > 0 && at < length; i--)
                {
                    double syllable = 0.12 + 0.1 * dice.NextDouble(), tone = hz * (0.9 + 0.3 * dice.NextDouble());
                    r.Add(at, syllable, gain, Throat.Say(words[dice.Next(words.Length)], syllable, [tone, tone * 0.92], who % 2 == 0 ? 1 : 0.86, 12), pan);
                    at += syllable + 0.02;
                }
                at += 0.6 + 1.6 * dice.NextDouble();
            }
        }
        return r;
    }

    /// <summary>Many engines, blurred by the distance.</summary>
    public static Recording Traffic(this Recording r, double length, double gain = 0.5) =>
        r.Breeze(length, 70, 260, gain, 2).Breeze(length, 300, 900, gain * 0.25, 4);
}
