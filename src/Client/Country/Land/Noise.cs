using System.Runtime.CompilerServices;

namespace Client.Country.Land;

/// <summary>Chance that is always the same at the same place.</summary>
internal static class Noise
{
    /// <summary>0 to 1 for two whole numbers.</summary>
    public static float Dice(int x, int y)
    {
        var h = (uint)(x * 374761393 + y * 668265263);
        h = (h ^ h >> 13) * 1274126177;
        return ((h ^ h >> 16) & 0xFFFF) / 65535f;
    }

    /// <summary>Soft hills from 0 to 1, about one to each whole number.</summary>
    [MethodImpl(Hot.AtOnce)]
    public static float At(Vector2 place)
    {
        int x = Maths.FloorToInt(place.X), y = Maths.FloorToInt(place.Y);
        float u = Soften(place.X - x), v = Soften(place.Y - y);
        return Maths.Lerp(Maths.Lerp(Dice(x, y), Dice(x + 1, y), u), Maths.Lerp(Dice(x, y + 1), Dice(x + 1, y + 1), u), v);
    }

    /// <summary>0 to 1 without corners at either end.</summary>
    public static float Soften(float share)
    {
        share = Maths.Clamp01(share);
        return share * share * (3 - 2 * share);
    }
}
