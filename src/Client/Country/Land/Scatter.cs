/*
 * Collects places one by one and refuses any that comes too near to an earlier one, using a grid
 * of cells so that only those close by are compared. Fill offers a whole rectangle of candidates
 * through TryAdd, so everything added before it takes precedence.
 */
using System.Runtime.CompilerServices;

namespace Client.Country.Land;

/// <summary>Places that keep their distance from each other.</summary>
internal sealed class Scatter
{
    private const float CellSize = 4;

    private readonly Dictionary<(int, int), List<Vector2>> _cells = [];

    public List<Vector2> Places { get; } = [];

    /// <summary>
    /// Only the newcomer's distance counts, not what earlier places asked for, so the order of
    /// calls shapes the result. The index in Places is what triangles refer to later.
    /// </summary>
    public bool TryAdd(Vector2 place, float distance)
    {
        if (HasWithin(place, distance)) return false;
        var cell = CellOf(place);
        if (!_cells.TryGetValue(cell, out var there)) _cells[cell] = there = [];
        there.Add(place);
        Places.Add(place);
        return true;
    }

    /// <summary>Fills a rectangle evenly, but in no order that one could see.</summary>
    public void Fill(Vector2 low, Vector2 high, float spacing, float distance, Predicate<Vector2> where)
    {
        // Rows at this height, every other one shifted by half a step, form triangles with equal
        // sides. Chance then moves each place by up to 0.3 of the spacing, even past the
        // rectangle's border.
        var rowHeight = spacing * 0.866f;
        var row = 0;
        for (var z = low.Y; z <= high.Y; z += rowHeight, row++)
        {
            var column = 0;
            for (var x = low.X + row % 2 * spacing / 2; x <= high.X; x += spacing, column++)
            {
                var place = new Vector2(x + (Noise.Dice(column, row) - 0.5f) * spacing * 0.6f, z + (Noise.Dice(row + 500, column) - 0.5f) * spacing * 0.6f);
                if (where(place)) TryAdd(place, distance);
            }
        }
    }

    [MethodImpl(Hot.AtOnce)]
    private bool HasWithin(Vector2 place, float distance)
    {
        var (column, row) = CellOf(place);
        // A distance of 0.9 searches 9 cells, one of 120 searches 61 by 61.
        var reach = Maths.CeilToInt(distance / CellSize);
        for (var x = column - reach; x <= column + reach; x++)
            for (var z = row - reach; z <= row + reach; z++)
            {
                if (!_cells.TryGetValue((x, z), out var there)) continue;
                foreach (var other in there)
                    if ((other - place).LengthSquared < distance * distance) return true;
            }
        return false;
    }

    private static (int, int) CellOf(Vector2 place) => (Maths.FloorToInt(place.X / CellSize), Maths.FloorToInt(place.Y / CellSize));
}
