namespace Client.Country.Land;

/// <summary>One kind of shore: its lines, and how the ground falls from them into the water.</summary>
/// <param name="Lines">Where what can be built on ends.</param>
/// <param name="WaterInside">Lakes and rivers; the sea lies outside.</param>
/// <param name="Slope">Metres into the water, and how high the ground lies there; the line itself first.</param>
internal sealed record Bank(Outlines Lines, bool WaterInside, (float Out, float Height)[] Slope)
{
    /// <summary>How far out the water begins.</summary>
    public float WaterLine { get; } = FindWaterLine(Slope);

    /// <summary>Metres into the water, negative on land.</summary>
    public float Out(Vector2 place) => WaterInside ? Lines.Inside(place) : -Lines.Inside(place);

    public float Height(float outwards)
    {
        for (var i = 1; i < Slope.Length; i++)
            if (outwards < Slope[i].Out) return Maths.Lerp(Slope[i - 1].Height, Slope[i].Height, Maths.InverseLerp(Slope[i - 1].Out, Slope[i].Out, outwards));
        return Slope[^1].Height;
    }

    /// <summary>Places that all lie as far out.</summary>
    public IEnumerable<Vector2> Row(float outwards) => Lines.Corners.Select(corner => corner.At + corner.Inwards * (WaterInside ? outwards : -outwards))
        .Where(place => MathF.Abs(Out(place) - outwards) < 0.2f);

    private static float FindWaterLine((float Out, float Height)[] slope)
    {
        var below = Array.FindIndex(slope, step => step.Height < LandForm.SeaLevel);
        var (from, to) = (slope[below - 1], slope[below]);
        return Maths.Lerp(from.Out, to.Out, Maths.InverseLerp(from.Height, to.Height, LandForm.SeaLevel));
    }
}
