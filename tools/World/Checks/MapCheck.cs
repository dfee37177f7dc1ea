/*
 * Measures the start map: numbers, areas, places, roads, junctions, containers and the spots of
 * the guided start. The constructor turns roads and outlines into lists of points once, and the
 * checks only read them, so they do not depend on each other's results. Places are treated as
 * circles and roads as rows of points, which reduces nearly every rule to comparing a distance
 * with a radius and a margin.
 */
using Simulation.Model.Entities;
using Simulation.Roads;
using World.Country;
using World.Tables;

namespace World.Checks;

/// <summary>Everything on the map stands on dry land, in its area, and clear of everything else.</summary>
public sealed class MapCheck
{
    /// <summary>The area that the game looks at when things collide.</summary>
    private static readonly Bounds Map = Bounds.FromCorners(new(80, 0, 130), new(880, 0, 930));

    private const float CityRadius = 20;
    private const float FacilityRadius = 8.5f;
    /// <summary>
    /// Added to a place's radius for roads that do not end there: they stay more than 12.2 from a
    /// facility's centre and 23.7 from a city's.
    /// </summary>
    private const float RoadClearance = 3.7f;

    private readonly GameData _data;
    private readonly WorldTables _tables;
    private readonly Finding _finding;
    /// <summary>
    /// Cities and facilities in one list, so that each pair is compared by the same rule.
    /// </summary>
    private readonly List<(SerializedSandboxDataChildNode Node, string Name, float Radius)> _places;
    private readonly Dictionary<int, List<Vector3>> _roads;
    private readonly Vector3[] _coast;
    private readonly List<Vector3[]> _rocksAndLakes;

    private MapCheck(GameData data, WorldTables tables, Finding finding)
    {
        (_data, _tables, _finding) = (data, tables, finding);
        _places =
        [
            .. data.Start.Cities.Select(city => ((SerializedSandboxDataChildNode)city, city.Name, CityRadius)),
            .. data.Start.Facilities.Select(facility => ((SerializedSandboxDataChildNode)facility, $"{facility.Type} {facility.ID}", FacilityRadius)),
        ];
        // Keyed by road number, the way connections and the points table refer to roads.
        _roads = data.Start.Roads.ToDictionary(road => road.ID, Follow);
        _coast = Ground.Points(data.Landscape.Coast);
        _rocksAndLakes = [.. data.Landscape.Lakes.Concat(data.Landscape.Mountains).Select(outline => Ground.Points(outline.Points))];
    }

    public static void Run(GameData data, WorldTables tables, Finding finding)
    {
        var check = new MapCheck(data, tables, finding);
        check.CheckNumbers();
        check.CheckAreas();
        check.CheckPlaces();
        check.CheckRoads();
        check.CheckJunctions();
        check.CheckContainers();
        check.CheckGuidedStart();
    }

    /// <summary>A road as a line of points less than a unit apart.</summary>
    public static List<Vector3> Follow(RoadData.Serialized road)
    {
        // Gives 601 points. The first and the last are the road's two ends, which CheckRoads
        // relies on.
        const int steps = 600;
        // The trip through JSON makes a copy, so Recompute does not touch the spline in the data.
        var curve = JSON.From<Spline>(JSON.To(road.Spline))!;
        curve.Recompute();
        return [.. Enumerable.Range(0, steps + 1).Select(i => curve.GetWorldPoint((float)i / steps))];
    }

    private void CheckNumbers()
    {
        // All four kinds share one range of numbers: a road may not have the number of a city.
        List<SerializedSandboxDataChildEntity> entities = [.. _data.Start.Cities, .. _data.Start.Facilities, .. _data.Start.Roads, .. _data.Start.Junctions];
        _finding.WantUnique(entities, entity => entity.ID, "ID");
        foreach (var entity in entities)
            _finding.Want(entity.ID is > 0 and < 10000, entity, "ID", $"{entity.ID} is not from 1 to 9999; higher ones are for what players build");
        // Names are compared without spaces, so "New Port" and "NewPort" count as the same.
        _finding.WantUnique(_data.Start.Cities, city => city.Name.Replace(" ", ""), "Name");
    }

    private void CheckAreas()
    {
        var areas = _data.Start.Areas;
        var covered = 0f;
        for (var i = 0; i < areas.Count; i++)
        {
            // The number serves as an index elsewhere: GoodsCheck reads the area's settings at
            // Number - 1.
            _finding.Want(areas[i].Number == i + 1, areas[i], "Number", $"is out of order, expected {i + 1}");
            covered += areas[i].Bounds.Size.X * areas[i].Bounds.Size.Z;
            // Comparing with earlier areas only takes each pair once.
            foreach (var other in areas.Take(i))
                _finding.Want(!Overlap(areas[i].Bounds, other.Bounds), areas[i], "MinX", $"the area overlaps area {other.Number}");
        }
        // The map measures 800 by 800, so the areas must add up to 640000. The exact comparison
        // suits whole-numbered corners, which a float of this size holds without rounding.
        _finding.Want(covered == Map.Size.X * Map.Size.Z, "areas.csv", "the areas leave a gap on the map or reach out of it");

        // Strict comparisons let neighbours share an edge.
        static bool Overlap(Bounds a, Bounds b) => a.Min.X < b.Max.X && b.Min.X < a.Max.X && a.Min.Z < b.Max.Z && b.Min.Z < a.Max.Z;
    }

    private void CheckPlaces()
    {
        for (var i = 0; i < _places.Count; i++)
        {
            var (node, name, radius) = _places[i];
            var place = node.Position;
            _finding.Want(Room(Map, place) > radius, node, "X", $"{name} reaches out of the map");
            // RoomOnLand gives -1 in water or rock, which fails here for any radius.
            _finding.Want(RoomOnLand(place) > radius + 1, node, "X", $"{name} stands in water or rock, or too close to it");
            // The whole circle must fit into a single area.
            _finding.Want(_data.Start.Areas.Any(area => Room(area.Bounds, place) > radius), node, "X", $"{name} reaches into the next area");
            foreach (var (other, otherName, otherRadius) in _places.Take(i))
            {
                // Only two cities exceed the limit of 35, with radii adding up to 40, and get 24
                // between them: their centres lie more than 64 apart. A city and a facility need
                // more than 40.5, two facilities more than 29.
                var room = radius + otherRadius > 2 * CityRadius - 5 ? 24 : 12;
                _finding.Want(Ground.Distance(place, other.Position) > radius + otherRadius + room, node, "X", $"{name} and {otherName} stand too close");
            }
        }
    }

    private void CheckRoads()
    {
        foreach (var road in _data.Start.Roads)
        {
            var line = _roads[road.ID];
            var name = Origins.Of(road).Text("Note");
            _finding.Want(line.TrueForAll(point => IsLand(point) && !_rocksAndLakes.Exists(outline => Ground.IsInside(point, outline))),
                road, "Knots", $"{name} leaves the land");
            // A place connected to the road must have one of its ends within 1 unit of the centre;
            // any other place must be kept clear of.
            foreach (var (node, place, radius) in _places)
                if (node.RoadConnections.Exists(connection => connection.Road == road.ID))
                    _finding.Want(MathF.Min(Ground.Distance(line[0], node.Position), Ground.Distance(line[^1], node.Position)) < 1,
                        road, "Knots", $"{name} does not end at {place}");
                else
                    _finding.Want(DistanceTo(line, node.Position) > radius + RoadClearance, road, "Knots", $"{name} runs into {place}");
        }
    }

    private void CheckJunctions()
    {
        // A junction must lie on every road it connects. The 1.5 leaves some play, as the distance
        // is taken to points along the road.
        foreach (var junction in _data.Start.Junctions)
            foreach (var connection in junction.RoadConnections)
                _finding.Want(DistanceTo(_roads[connection.Road], junction.Position) < 1.5f,
                    junction, "X", $"junction {junction.ID} lies beside road {connection.Road}");
    }

    private void CheckContainers()
    {
        foreach (var row in _tables["containers"])
        {
            var place = row.Get<Vector3>("Position");
            row.Want(row.Get<Vector3>("Rotation") == Vector3.Zero,
                "Rotation", "must be 0 0 0: roads reach a port from the south only, and turned it stands in its own way");
            // Probes the middle and both sides, 60 units across, so the coast must pass between 8
            // south and 24 north of the container. The offsets follow the map's axes, which fits
            // only a container that is not turned.
            foreach (var x in (float[])[-30, 0, 30])
            {
                row.Want(IsLand(place + new Vector3(x, 0, -8)), "Position", "needs land to the south");
                row.Want(!IsLand(place + new Vector3(x, 0, 24)), "Position", "needs the sea to the north");
            }
        }
    }

    /// <summary>The first steps of a new player point at these spots.</summary>
    private void CheckGuidedStart()
    {
        foreach (var row in _tables["points"])
        {
            // Splits at the first space only, so "road 12" gives two parts, "free" one, and a type
            // may itself contain spaces.
            var (point, limit, needs, name) = (row.Ground(), row.Number("Limit"), row.Text("Needs").Split(' ', 2), row.Text("Name"));
            // A road that does not exist or an unknown word gives false and is reported. A free
            // spot ignores Limit: it needs more than 9 to water or rock and to the rim of any
            // place, and more than 13 to any road.
            var holds = needs switch
            {
                ["road", var id] => _roads.TryGetValue(int.Parse(id), out var line) && DistanceTo(line, point) <= limit,
                ["facility", var type] => _data.Start.Facilities.Exists(facility => facility.Type == type && Ground.Distance(facility.Position, point) <= limit),
                ["free"] => RoomOnLand(point) > 9
                    && _places.TrueForAll(place => Ground.Distance(place.Node.Position, point) > place.Radius + 9)
                    && _roads.Values.All(line => DistanceTo(line, point) > 13),
                _ => false,
            };
            row.Want(holds, "Needs", $"{name}: expected {row.Text("Needs")} within {limit} units, or a free spot");
        }
    }

    /// <summary>
    /// Knows the coast only; lakes and mountains count as land here, which is why CheckRoads tests
    /// them separately.
    /// </summary>
    private bool IsLand(Vector3 point) => Ground.IsInside(point, _coast);

    /// <summary>The distance to the nearest water or rock; -1 in it.</summary>
    private float RoomOnLand(Vector3 point) =>
        _data.Borders.TrueForAll(border => Ground.IsInside(point, border.Points) == border.InverseCheck)
            ? _data.Borders.Min(border => Ground.DistanceToEdge(point, border.Points))
            : -1;

    /// <summary>
    /// The distance to the nearest edge, negative outside. On the map, the point (100, 0, 500) has
    /// 20 to the west as its least, so a city there fails, as it needs more than 20.
    /// </summary>
    private static float Room(Bounds bounds, Vector3 point) =>
        MathF.Min(MathF.Min(point.X - bounds.Min.X, bounds.Max.X - point.X), MathF.Min(point.Z - bounds.Min.Z, bounds.Max.Z - point.Z));

    private static float DistanceTo(List<Vector3> line, Vector3 point) => line.Min(onRoad => Ground.Distance(onRoad, point));
}
