namespace Art.Models.Buildings;

/// <summary>Where a ship lies in the harbour, bow to the sea, and the ways that lead out of the bay.</summary>
/// <param name="Number">From 1. Berths keep their places when the port grows, so that ships may stay.</param>
public sealed record Berth(int Number)
{
    /// <summary>Metres from one berth to the next.</summary>
    public const float Width = 9;

    private static readonly (float X, float Z)[] Bay = [(26, 62), (32, 92), (40, 122), (58, 152), (84, 172)];

    /// <summary>The first two lie in the middle, the next ones left and right of them in turn.</summary>
    public float X => Side * ((Number - 1) / 2 + 0.5f) * Width;

    /// <summary>In metres of the world from the port's middle; the sea lies at z.</summary>
    public Vector3 Place => new(X, Seaport.Sea, 15);

    /// <summary>Where lorries stop that load this ship.</summary>
    public IEnumerable<Vector3> Parking => [new(X - 1.9f, Seaport.Quay, 4.4f), new(X, Seaport.Quay, 4.4f), new(X + 1.9f, Seaport.Quay, 4.4f)];

    /// <summary>Seen from the ship's own place: straight out of the berth, past the islet and to the open sea.</summary>
    /// <param name="length">How many places of the bay it passes before it is out of sight.</param>
    public IEnumerable<Vector3> Way(int length)
    {
        yield return Vector3.Zero;
        yield return new(0, 0, 22);
        foreach (var (x, z) in Bay.Take(length)) yield return new Vector3(Side * x, Seaport.Sea, z) - Place;
    }

    private float Side => Number % 2 == 0 ? 1 : -1;
}
