namespace Art.Models.Buildings.Towns;

/// <summary>The common look of all houses in one kind of town.</summary>
/// <param name="Walls">Taken in turn, as the roofs.</param>
/// <param name="Roofs">Mostly the town's own colours; the last one stands out among them.</param>
/// <param name="Lean">How steep the roofs are.</param>
/// <param name="Lawn">The ground between the houses.</param>
public sealed record TownStyle(uint[] Walls, uint[] Roofs, Roof Roof, float Lean, uint Trim, uint Lawn, TreeKind Tree)
{
    /// <summary>Snow lies on the ridges.</summary>
    public bool HasSnow { get; init; }

    /// <summary>Beams cross the walls.</summary>
    public bool HasBeams { get; init; }

    /// <summary>Chimneys everywhere.</summary>
    public bool HasChimneys { get; init; }
}
