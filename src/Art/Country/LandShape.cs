namespace Art.Country;

/// <summary>The form of the land as plain functions of a place: how high it is, how far the sea, how far the next building or road.</summary>
public sealed class LandShape
{
    /// <summary>Height of everything that can be built on.</summary>
    public const float Ground = 0.9f;

    public List<(Track Line, float Half)> Roads { get; } = [];
    public List<(Vector2 At, float Radius)> Built { get; } = [];
    public List<(Vector2 At, float Radius)> Bays { get; } = [];
    public List<(Vector2 At, float Radius, float Height)> Mountains { get; } = [];

    /// <summary>A number from 0 to 1 that is always the same for the same two whole numbers.</summary>
    public static float Dice(int x, int y)
    {
        uint h = (uint)(x * 374761393 + y * 668265263);
        h = (h ^ (h >> 13)) * 1274126177;
        return ((h ^ (h >> 16)) & 0xFFFF) / 65535f;
    }

    /// <summary>Soft hills from 0 to 1, about one to each whole number.</summary>
    public static float Noise(float x, float y)
    {
        int i = (int)MathF.Floor(x), j = (int)MathF.Floor(y);
        float u = x - i, v = y - j;
        u = u * u * (3 - 2 * u);
        v = v * v * (3 - 2 * v);
        return float.Lerp(float.Lerp(Dice(i, j), Dice(i + 1, j), u), float.Lerp(Dice(i, j + 1), Dice(i + 1, j + 1), u), v);
    }

    /// <summary>Metres to the next thing built: hills and woods keep off.</summary>
    public float Free(float x, float z)
    {
        float d = 40;
        foreach (var (line, half) in Roads) d = MathF.Min(d, line.DistanceTo(new(x, z)) - half);
        foreach (var (at, r) in Built) d = MathF.Min(d, Vector2.Distance(new(x, z), at) - r);
        return d;
    }

    /// <summary>Metres to the sea, negative on the water.</summary>
    public float Shore(float x, float z)
    {
        float wave = (Noise(x * 0.09f + 3, z * 0.09f) - 0.5f) * 7, d = 60;
        foreach (var (at, r) in Bays) d = MathF.Min(d, Vector2.Distance(new(x, z), at) - r + wave);
        return d;
    }

    public float Height(float x, float z)
    {
        float s = Shore(x, z);
        if (s < 3) return float.Lerp(-1.6f, Ground, Math.Clamp((s + 3.2f) / 6.2f, 0, 1));
        float free = Math.Clamp((Free(x, z) - 2.5f) / 11, 0, 1) * Math.Clamp((s - 3) / 8, 0, 1);
        float hill = Noise(x * 0.07f, z * 0.07f + 9);
        float peak = 0;
        foreach (var (at, radius, height) in Mountains)
        {
            float near = Math.Clamp(1.15f - Vector2.Distance(new(x, z), at) / radius - Noise(x * 0.13f, z * 0.13f) * 0.35f, 0, 1);
            peak = MathF.Max(peak, near * near * (3 - 2 * near) * height);
        }
        return Ground + free * (hill * hill * 3.2f + peak);
    }
}
