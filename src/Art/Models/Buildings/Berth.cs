namespace Art.Models.Buildings;

/// <summary>Where a ship lies in the harbour, bow to the sea, and the ways that lead out of the bay.</summary>
/// <param name="Number">From 1. Berths keep their places when the port grows, so that ships may stay.</param>
public sealed record Berth(int Number)
{
    /// <summary>Metres from one berth to the next.</summary>
    public const float Width = 9;

    /// <summary>How low ships lie: a little deeper than the sea.</summary>
    private const float Waterline = -1.25f;

    /// <summary>Straight ahead until the ship is clear of the others; coming home, this is where it finds its line.</summary>
    private static readonly float[] Fairway = [0, 18, 32, 46];

    private static readonly (float X, float Z)[] Bay = [(26, 86), (33, 110), (44, 134), (62, 160), (88, 180)];

    /// <summary>The first two lie in the middle, the next ones left and right of them in turn.</summary>
    public float X => Side * ((Number - 1) / 2 + 0.5f) * Width;

    /// <summary>In metres of the world from the port's middle; the sea lies at z.</summary>
    public Vector3 Place => new(X, Waterline, 15);

    /// <summary>Where lorries stop that load this ship.</summary>
    public IEnumerable<Vector3> Parking => [new(X - 1.9f, Seaport.Quay, 4.4f), new(X, Seaport.Quay, 4.4f), new(X + 1.9f, Seaport.Quay, 4.4f)];

    /// <summary>Seen from the ship's own place: straight out of the berth, past the islet and to the open sea.</summary>
    /// <param name="length">How many places of the bay it passes before it is out of sight.</param>
    public IEnumerable<Vector3> Way(int length)
    {
        foreach (float z in Fairway) yield return new(0, 0, z);
        foreach (var (x, z) in Bay.Take(length)) yield return new Vector3(Side * x, Waterline, z) - Place;
    }

    private float Side => Number % 2 == 0 ? 1 : -1;
}
