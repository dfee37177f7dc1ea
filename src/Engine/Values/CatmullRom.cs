namespace Engine.Values;

/// <summary>The smooth curve that passes through each of its points.</summary>
public static class CatmullRom
{
    /// <summary>Between <paramref name="b"/> (0) and <paramref name="c"/> (1).</summary>
    public static Vector3 Point(Vector3 a, Vector3 b, Vector3 c, Vector3 d, float t)
    {
        float t2 = t * t, t3 = t2 * t;
        return 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t2 + (3 * b - a - 3 * c + d) * t3);
    }
}
