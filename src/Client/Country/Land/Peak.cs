namespace Client.Country.Land;

/// <summary>A summit with ridges that run down from it.</summary>
internal readonly record struct Peak(Vector2 At, float Height, float Radius, bool IsVolcano)
{
    private const float Crater = 0.2f; // of the radius

    public float HeightAt(Vector2 place)
    {
        var from = place - At;
        var ridges = 1 + 0.14f * MathF.Sin(MathF.Atan2(from.Y, from.X) * 4 + At.X) * (IsVolcano ? 0.4f : 1);
        var share = from.Length / (Radius * ridges);
        if (IsVolcano && share < Crater) return Height * (1 - Crater) * (0.72f + 0.28f * share / Crater);
        return Height * MathF.Max(0, 1 - share);
    }

    /// <summary>0 in the middle of the crater, 1 at its rim.</summary>
    public float ShareOfCrater(Vector2 place) => IsVolcano ? (place - At).Length / (Radius * Crater) : float.MaxValue;
}
