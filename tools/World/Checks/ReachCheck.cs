/*
 * Tests on a grid of square cells whether the places of the start map can be joined to its roads
 * and reached over dry land. The constructor marks the open cells with the player level that opens
 * them, and the cells through which the existing roads run. Run then takes the areas from the
 * lowest level up and searches the grid breadth-first in two ways: TryBuildRoad goes from a place
 * to a road, Spread from the first city outwards. The order matters, since TryBuildRoad adds what
 * it builds to _roads, and later places may join it.
 */
using Simulation.Collision;
using Simulation.Model;
using Simulation.Model.Entities;
using World.Country;

namespace World.Checks;

/// <summary>
/// On the day an area opens, a road can be built from every place in it to the roads that are there. And as the player may sell
/// the old roads with their bridges, every place also has a way over open land alone.
/// </summary>
public sealed class ReachCheck
{
    private const int CellSize = 8;
    /// <summary>
    /// A cell covers 8 × 8 = 64 square units, so more than 150 × 64 = 9600 must be open.
    /// </summary>
    private const int CellsToBuildOn = 150;

    /// <summary>How far a road must stay away from the sea, and from lakes, rock and rivers.</summary>
    private const float FromCoast = 6;
    private const float FromWater = 4.5f;

    /// <summary>Land where a road may run, with the player level that opens it.</summary>
    private readonly Dictionary<(int X, int Z), int> _land = [];
    private readonly HashSet<(int X, int Z)> _roads = [];
    private readonly List<(Vector3 Position, float Radius)> _obstacles;
    private readonly List<(Shape Shape, Bounds Box)> _borders;
    private readonly GameData _data;

    private ReachCheck(GameData data)
    {
        _data = data;
        _borders = data.Borders.ConvertAll(shape => (shape, Bounds.FromCorners(shape.Points.Aggregate(Vector3.Min), shape.Points.Aggregate(Vector3.Max))));
        _obstacles = [.. data.Start.Cities.Select(city => (city.Position, 25f)), .. data.Start.Facilities.Select(facility => (facility.Position, 14f))];
        // The division cuts off, so a loop may start in a cell that lies partly outside; the test
        // of the cell's middle decides. From a Min.X of 30, x starts at 3, whose middle 28 is left
        // out.
        foreach (var area in data.Start.Areas)
            for (var x = (int)area.Bounds.Min.X / CellSize; x * CellSize < area.Bounds.Max.X; x++)
                for (var z = (int)area.Bounds.Min.Z / CellSize; z * CellSize < area.Bounds.Max.Z; z++)
                    if (area.Bounds.Contains(MiddleOf((x, z))) && IsOpen(MiddleOf((x, z)))) _land[(x, z)] = LevelOf(area);
        foreach (var point in data.Start.Roads.SelectMany(MapCheck.Follow)) _roads.Add(CellOf(point));
    }

    public static void Run(GameData data, Finding finding)
    {
        var check = new ReachCheck(data);
        foreach (var area in data.Start.Areas.OrderBy(check.LevelOf))
        {
            var level = check.LevelOf(area);
            var dryShod = check.Spread(data.Start.Cities[0].Position, level);
            List<SerializedSandboxDataChildNode> places = [.. data.Start.Cities, .. data.Start.Facilities];
            foreach (var place in places.Where(place => area.Bounds.Contains(place.Position)))
            {
                // A place that has a road connection builds nothing, so it adds no cells to _roads
                // for its successors.
                finding.Want(place.RoadConnections.Count > 0 || check.TryBuildRoad(place.Position, level),
                    place, "X", $"no road can reach this place when it opens at level {level}");
                finding.Want(dryShod.Contains(CellOf(place.Position)),
                    place, "X", $"without the old bridges there is no way to this place at level {level}; a river needs a ford");
            }
            // Cells are counted by their level and not by their area, so areas that open at the
            // same level share one count.
            finding.Want(check._land.Values.Count(opens => opens == level) > CellsToBuildOn, area, "MinX", "the area has hardly any room to build");
        }
    }

    private int LevelOf(SandboxAreaData.Serialized area) => _data.Configuration.Areas[area.Number - 1].PlayerLevelRequirement;

    /// <summary>
    /// A point more than 4.5 from a border's box passes at once, which spares the walk along its
    /// edge. Nearer ones must lie outside a plain shape by 4.5 or more, or inside a shape with
    /// InverseCheck, 6 or more from its edge.
    /// </summary>
    private bool IsOpen(Vector3 point) => _borders.TrueForAll(border =>
        border.Box.SquaredDistance(point) > FromWater * FromWater
        || Ground.IsInside(point, border.Shape.Points) == border.Shape.InverseCheck
            && Ground.DistanceToEdge(point, border.Shape.Points) >= (border.Shape.InverseCheck ? FromCoast : FromWater));

    /// <summary>Spreads over open land until it meets a road, and leaves a road behind.</summary>
    private bool TryBuildRoad(Vector3 from, int level)
    {
        // Serves both as the way back and as the set of visited cells. The start is entered
        // without a CanPass test, and its null ends the way back.
        var cameFrom = new Dictionary<(int X, int Z), (int X, int Z)?> { [CellOf(from)] = null };
        var front = new Queue<(int X, int Z)>(cameFrom.Keys);
        while (front.TryDequeue(out var cell))
        {
            // A road over a bridge is no goal, as its cells aren't in _land.
            if (_roads.Contains(cell) && _land.GetValueOrDefault(cell, int.MaxValue) <= level)
            {
                for ((int X, int Z)? step = cell; step is { } built; step = cameFrom[built]) _roads.Add(built);
                return true;
            }
            for (var x = -1; x <= 1; x++)
                for (var z = -1; z <= 1; z++)
                    if ((cell.X + x, cell.Z + z) is var next && CanPass(next, from, level) && cameFrom.TryAdd(next, cell)) front.Enqueue(next);
        }
        return false;
    }

    /// <summary>All open land that hangs together with the place.</summary>
    private HashSet<(int X, int Z)> Spread(Vector3 from, int level)
    {
        // Obstacles don't count here, and steps go to the four sides only, so the way can't slip
        // between two closed cells that touch at a corner.
        HashSet<(int X, int Z)> reached = [CellOf(from)];
        var front = new Queue<(int X, int Z)>(reached);
        while (front.TryDequeue(out var cell))
            foreach (var next in ((int X, int Z)[])[(cell.X - 1, cell.Z), (cell.X + 1, cell.Z), (cell.X, cell.Z - 1), (cell.X, cell.Z + 1)])
                if (_land.GetValueOrDefault(next, int.MaxValue) <= level && reached.Add(next)) front.Enqueue(next);
        return reached;
    }

    /// <summary>
    /// A cell missing from _land gets int.MaxValue, which closes it at ordinary levels. Cells with
    /// a road stay passable close to an obstacle, and a place doesn't block its own way out.
    /// </summary>
    private bool CanPass((int X, int Z) cell, Vector3 from, int level) =>
        _land.GetValueOrDefault(cell, int.MaxValue) <= level
        && (_roads.Contains(cell) || _obstacles.TrueForAll(obstacle => obstacle.Position == from
            || Ground.Distance(obstacle.Position, MiddleOf(cell)) >= obstacle.Radius));

    private static (int X, int Z) CellOf(Vector3 point) => ((int)point.X / CellSize, (int)point.Z / CellSize);
    private static Vector3 MiddleOf((int X, int Z) cell) => new((cell.X + 0.5f) * CellSize, 0, (cell.Z + 0.5f) * CellSize);
}
