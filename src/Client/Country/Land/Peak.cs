namespace Client.Country.Land;

/// <summary>A summit with ridges that run down from it.</summary>
internal readonly record struct Peak(Vector2 At, float Height, float Radius, bool IsVolcano)
{
    /// <summary>The share of a volcano's radius that its crater takes.</summary>
    private const float Crater = 0.21f;

    public float HeightAt(Vector2 place)
    {
        var from = place - At;
        var ridges = 1 + 0.14f * MathF.Sin(MathF.Atan2(from.Y, from.X) * 4 + At.X) * (IsVolcano ? 0.3f : 1);
        var share = from.Length / (Radius * ridges);
        if (!IsVolcano) return Height * MathF.Max(0, 1 - share);
        // it grows steeper towards the rim, behind which the ground falls to the fire
        return Height * (share < Crater ? 0.6f + 0.4f * share / Crater : MathF.Pow(MathF.Max(0, (1 - share) / (1 - Crater)), 1.35f));
    }

    /// <summary>Whether a place lies in the fire.</summary>
    public bool Burns(Vector2 place) => IsVolcano && (place - At).Length < Radius * Crater * 0.75f;

    /// <summary>Places that the ground must have a corner at, so that the summit is sharp.</summary>
    public IEnumerable<Vector2> Corners()
    {
        yield return At;
        if (!IsVolcano) yield break;
        const int sides = 10;
        foreach (var share in (float[])[0.75f, 1, 1.7f])
            for (var i = 0; i < sides; i++)
            {
                var (sin, cos) = MathF.SinCos((i + share) * MathF.Tau / sides);
                yield return At + new Vector2(cos, sin) * (Radius * Crater * share);
            }
    }
}
