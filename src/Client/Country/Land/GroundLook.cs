using System.Runtime.CompilerServices;
using Simulation.Configuration;

namespace Client.Country.Land;

/// <summary>The colours of the ground: three quiet tones in each area, which flow into those of its neighbours.</summary>
internal sealed class GroundLook(List<Landscape.AreaLook> areas)
{
    private const float Flow = 22; // metres on either side of a border

    private static readonly Color Sand = Paint(0xF7E2AE), WetSand = Paint(0xE6D09A), WoodFloor = new(0.86f, 0.93f, 0.88f);

    /// <summary>The lightest tone; the others follow from it.</summary>
    private static readonly Dictionary<string, Color> Greens = new()
    {
        ["Meadow"] = Paint(0x8DCB60),
        ["Coast"] = Paint(0x98D568),
        ["Pine"] = Paint(0x6CBB66),
        ["Hills"] = Paint(0xA9D65C),
        ["Soot"] = Paint(0xABC766),
        ["Lake"] = Paint(0x80CC74),
        ["Heath"] = Paint(0x9DCB74),
        ["Alpine"] = Paint(0x8ACB98),
        ["Palm"] = Paint(0xBEDC63),
        ["Ash"] = Paint(0xE0BE6C),
    };

    private static readonly Color[] Tones = [Color.White, new(0.89f, 0.95f, 0.93f), new(0.80f, 0.90f, 0.885f)];

    /// <summary>The colour of level ground around a place. Neighbours often have the same, so that quiet areas form.</summary>
    public Color Grass(Vector2 place, bool isWood)
    {
        var patch = Noise.At(place * 0.042f + new Vector2(20, 0)) * 0.75f + Noise.At(place * 0.13f) * 0.25f;
        var color = Mix(place) * Tones[patch > 0.56f ? 0 : patch > 0.41f ? 1 : 2];
        if (isWood) color *= WoodFloor;
        return Fleck(color, place, 0.05f);
    }

    public static Color Beach(Vector2 place, float height) => Fleck(height < LandForm.SeaLevel + 0.12f ? WetSand : Sand, place, 0.22f);

    /// <summary>Bare rock, snow on what is high, and fire in a crater.</summary>
    public Color Rock(Vector2 place, float height, Peak highest)
    {
        var isLight = Noise.Dice(Maths.RoundToInt(place.X * 7), Maths.RoundToInt(place.Y * 7)) > 0.5f;
        if (highest.IsVolcano)
        {
            if (highest.Burns(place)) return Paint(0xFF8A3C).WithAlpha(0.35f); // it shines at night
            return height > highest.Height * 0.5f
                ? Paint(isLight ? 0xA8563Fu : 0x9A4C3Au)
                : height > 3.5f ? Paint(isLight ? 0xB98463u : 0xAD7858u)
                : Grass(place, false);
        }
        if (highest.Height > 10 && height > highest.Height * 0.6f) return Color.White;
        return height > 2.6f ? Paint(isLight ? 0xB9A894u : 0xAD9C8Au) : Grass(place, true);
    }

    private static Color Paint(uint rgb) => new Color32((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb);

    /// <summary>A few triangles are a little lighter.</summary>
    private static Color Fleck(Color color, Vector2 place, float by) =>
        Noise.Dice(Maths.RoundToInt(place.X * 3), Maths.RoundToInt(place.Y * 3)) > 0.74f ? Color.Lerp(color, Color.White.WithAlpha(color.A), by) : color;

    /// <summary>The name of the ground, by which plants choose their place.</summary>
    [MethodImpl(Hot.AtOnce)]
    public string KindAt(Vector2 place)
    {
        place = Wander(place);
        var best = areas[0];
        foreach (var area in areas)
            if (Inside(area, place) > Inside(best, place)) best = area;
        return best.Ground;
    }

    [MethodImpl(Hot.AtOnce)]
    private Color Mix(Vector2 place)
    {
        place = Wander(place);
        Color sum = default;
        var weights = 0f;
        foreach (var area in areas)
        {
            var inside = Inside(area, place);
            // beyond the map the nearest area goes on
            var weight = Noise.Soften(Maths.InverseLerp(-Flow, Flow, inside)) + 1e-4f / (1 + MathF.Max(0, -inside));
            sum += Greens[area.Ground] * weight;
            weights += weight;
        }
        return (sum * (1 / weights)).WithAlpha(1);
    }

    /// <summary>Straight borders would look drawn.</summary>
    private static Vector2 Wander(Vector2 place) =>
        place + new Vector2(Noise.At(place * 0.05f) - 0.5f, Noise.At(place * 0.05f + new Vector2(0, 50)) - 0.5f) * 26;

    /// <summary>Metres to the nearest side of an area, positive inside.</summary>
    private static float Inside(Landscape.AreaLook area, Vector2 place)
    {
        var sides = area.Bounds;
        return MathF.Min(MathF.Min(place.X - sides[0], sides[2] - place.X), MathF.Min(place.Y - sides[1], sides[3] - place.Y));
    }
}
