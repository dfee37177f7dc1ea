/*
 * Groups the objectives of an event into composites, one for each tile. Compose turns every
 * objective into plain contents and into a composite of its own, then either appends the contents
 * to an earlier composite that accepts them or adds the new composite to the list. GetContents and
 * GetComposite switch over the same kinds of objective, so a new kind needs an arm in both, or it
 * throws NotSupportedException.
 */
using Simulation.Configuration;
using Simulation.LiveEvents;

namespace Client.LiveEvents.Objectives;

/// <summary>Turns the many objectives of a league into a few tiles.</summary>
public static class ObjectiveComposing
{
    // it is compared before another joins, so a tile ends up with one more
    private const int LevelsOfATile = 5;

    /// <summary>Deliveries of cargo that the player's country doesn't make are left out.</summary>
    public static List<ObjectiveComposite> Compose(IEnumerable<EventObjectiveBaseInfo> objectives)
    {
        List<ObjectiveComposite> composites = [];
        foreach (var objective in objectives)
        {
            var contents = objective.GetContents();
            var own = objective.GetComposite(contents);
            // Validity is judged on the objective alone, before any joining, so an invalid one
            // neither opens a tile nor slips into an existing one.
            if (!own.IsValid) continue;

            // The latest tile that accepts wins, so once a tile is full the rest gather in its
            // successor. Fourteen road objectives give tiles of 6, 6 and 2: the count rule still
            // accepts at 5 and refuses at 6. If nothing matches, the composite built above becomes
            // a new tile, which keeps the tiles in the order of their first objectives.
            if (composites.FindLast(composite => composite.Allow && composite.Match(contents)) is { } related) related.Append(contents);
            else composites.Add(own);
        }
        return composites;
    }

    /// <summary>
    /// Type decides what may share a tile, so it must differ between kinds that shouldn't mix.
    /// Facilities use their category, which keeps factories apart from farms and mines; vehicles
    /// use their own type.
    /// </summary>
    public static ObjectiveContents GetContents(this EventObjectiveBaseInfo objective) => objective switch
    {
        EventObjectiveTransportInfo delivery => new() { Type = $"{delivery.Type}", Points = delivery.Points, Resources = delivery.Resources },
        EventObjectiveRequestCompleteInfo order => new RequestContents { Type = "Request", Points = order.Points, Length = order.Length },
        // not "City": that is the type of deliveries to towns, whose tiles it would join
        EventObjectiveCityUpgradeInfo town => new() { Type = "CityLevel", Points = town.Points, Level = town.LevelStart, MaxLevel = town.LevelEnd },
        EventObjectiveFacilityUpgradeInfo facility => new() { Type = $"{facility.Category}", Points = facility.Points, Level = facility.Level },
        EventObjectiveRoadUpgradeInfo road => new() { Type = "Road", Points = road.Points, Level = road.Level },
        EventObjectiveVehicleUpgradeInfo vehicle => new() { Type = vehicle.Type, Points = vehicle.Points, Level = vehicle.Level },
        _ => throw new NotSupportedException($"{objective} can't be shown"),
    };

    /// <summary>
    /// The contents must come from GetContents for the same objective, since RequestComposite later
    /// casts them to RequestContents. Facilities have no count limit of their own, so only Allow
    /// closes their tile.
    /// </summary>
    public static ObjectiveComposite GetComposite(this EventObjectiveBaseInfo objective, ObjectiveContents contents) => objective switch
    {
        EventObjectiveTransportInfo delivery => new TransportComposite(contents, delivery.Type),
        EventObjectiveRequestCompleteInfo => new RequestComposite(contents),
        EventObjectiveCityUpgradeInfo => new TypeLevelUpComposite(
            contents, LevelsOfATile, "EventObjectiveCities", "General/OBJECTIVE_TARGET_CITIES_TEXT")
        {
            NameTerm = "General/OBJECTIVE_LEVEL_UP_TEXT",
            PointsTerm = "General/OBJECTIVE_POINTS_LEVEL_RANGE_PARAMS_01",
        },
        EventObjectiveFacilityUpgradeInfo facility =>
            new TypeLevelUpComposite(contents, ObjectiveMatchRule.CountMatchRule.NoLimit, "EventObjectiveFacilities", GetTerm(facility.Category))
            {
                FromPlayerLevel = Parameters.Current.FacilityUpgradeAvailableLevel,
                ExtraIcon = new(facility.Category == Parameters.FacilityUpgradeCategory.FarmOrMine ? "solid/Barn/red" : "solid/Factory/navy"),
            },
        EventObjectiveRoadUpgradeInfo =>
            new TypeLevelUpComposite(contents, LevelsOfATile, "EventObjectiveRoads", "General/OBJECTIVE_TARGET_ROADS_TEXT"),
        EventObjectiveVehicleUpgradeInfo => new VehicleComposite(contents),
        _ => throw new NotSupportedException($"{objective} can't be shown"),
    };

    /// <summary>
    /// Any other category gets the general word for facilities.
    /// </summary>
    private static string GetTerm(Parameters.FacilityUpgradeCategory category) => category switch
    {
        Parameters.FacilityUpgradeCategory.Factory => "General/OBJECTIVE_TARGET_FACTORIES_TEXT",
        Parameters.FacilityUpgradeCategory.FarmOrMine => "General/OBJECTIVE_TARGET_TIER1_FACILITY_TEXT",
        _ => "General/OBJECTIVE_TARGET_FACILITIES_TEXT",
    };
}
