/*
 * Builds the serialized world from the tables: areas and roads first, then the places that connect
 * to those roads, then containers and markers. Places are filled from their row before RoadNetwork
 * gives them their connections. Parameters.Current must already hold the new configuration,
 * because facilities look up their cost there.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Roads;
using World.Tables;

namespace World.Country;

/// <summary>The world of a new player.</summary>
public static class StartWorld
{
    /// <summary>Areas reach from the ground far over everything that stands on it.</summary>
    private const float AreaHeight = 200;

    public static SandboxData.Serialized Build(WorldTables tables)
    {
        var start = new SandboxData.Serialized();
        foreach (var row in tables["areas"]) start.Areas.Add(AreaOf(row));
        foreach (var row in tables["roads"]) start.Roads.Add(RoadOf(row));

        // Has to come after the roads and before the places, as the network copies the start as it
        // is now.
        var network = new RoadNetwork(tables, start);
        foreach (var row in tables["cities"]) start.Cities.Add(network.Connect(row, CityOf(row)));
        foreach (var row in tables["map_facilities"]) start.Facilities.Add(network.Connect(row, FacilityOf(row)));
        // Junctions go through the same Connect as cities and facilities, so they too end up with
        // connections to their roads.
        foreach (var row in tables["junctions"])
            start.Junctions.Add(network.Connect(row, row.Fill(new RoadJunctionData.Serialized { Level = 1, Position = row.Ground() })));
        foreach (var row in tables["containers"]) start.EntityContainers.Add(ContainerOf(row));

        // These columns are not used here; a point gives only its marker's name and its position.
        tables["points"].PassOver("Name", "Limit", "Needs", "Show", "Label");
        // A point with an empty Marker adds nothing to the world.
        foreach (var row in tables["points"])
            if (row.Text("Marker") is { Length: > 0 } name) start.Markers.Add(new() { Name = name, Position = row.Ground() });
        return start;
    }

    /// <summary>
    /// With a height of 200 the box reaches from -100 to 100, so a test with Contains does not fail
    /// for things a little above or below the ground.
    /// </summary>
    private static SandboxAreaData.Serialized AreaOf(Row row) => row.Fill(new SandboxAreaData.Serialized
    {
        Bounds = Bounds.FromCorners(new(row.Number("MinX"), -AreaHeight / 2, row.Number("MinZ")), new(row.Number("MaxX"), AreaHeight / 2, row.Number("MaxZ"))),
    });

    /// <summary>Knots count from the first one.</summary>
    private static RoadData.Serialized RoadOf(Row row)
    {
        var knots = row.Get<List<Vector3>>("Knots") ?? [];
        // After the finding, two makeshift knots let the rest run on, as the code below reads the
        // first knot.
        if (!row.Want(knots.Count >= 2, "Knots", "needs two points at least")) knots = [Vector3.Zero, Vector3.One];
        // Knots at x 10 and 14 are stored as 0 and 4, with the road's position at 10.
        return row.Fill(new RoadData.Serialized
        {
            Position = knots[0],
            WorldOwned = true,
            Spline = new() { SplinePosition = knots[0], Knots = [.. knots.Select(knot => Round(knot - knots[0]))] },
        });
    }

    private static Vector3 Round(Vector3 point) => new(MathF.Round(point.X, 3), 0, MathF.Round(point.Z, 3));

    private static CityData.Serialized CityOf(Row row)
    {
        var city = row.Fill(new CityData.Serialized { Level = 1, Position = row.Ground() });
        // A city without Asks starts with no request; otherwise it gets exactly one, with the good
        // as key and the amount as value.
        if (row.Has("Asks"))
        {
            var asked = row.Get<KeyValuePair<string, int>>("Asks");
            city.Requests.Add(new() { Transportable = asked.Key, TargetCount = asked.Value, Length = RequestLength.Small });
        }
        return city;
    }

    private static FacilityData.Serialized FacilityOf(Row row)
    {
        var facility = row.Fill(new FacilityData.Serialized { Level = 1, Position = row.Ground(), Rotation = new(0, row.Get("Turn", 0f), 0) });
        // An unknown type is reported and the facility returned without an upgrade status, so that
        // it can still be connected and the remaining rows are read.
        if (!row.Want(Parameters.Current.FacilityInfos.TryGetValue(facility.Type, out var info),
            "Type", $"there is no facility \"{facility.Type}\" in facilities.csv")) return facility;

        // The facility starts at level 1, so the cost is taken from investment info 2; if there is
        // none, it is 0.
        facility.UpgradeStatus = new() { RequiredCost = info!.GetInvestmentInfo(2)?.InvestmentCost ?? 0 };
        return facility;
    }

    /// <summary>The order of the container comes when the player's level opens it.</summary>
    private static EntityContainerData.Serialized ContainerOf(Row row) => new()
    {
        ID = row.Int("ID"),
        Level = 1,
        Type = row.Text("Type"),
        Position = row.Get<Vector3>("Position"),
        Rotation = row.Get<Vector3>("Rotation"),
        RequiredPrice = row.Get<Price>("RequiredPrice"),
    };
}
