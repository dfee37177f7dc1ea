using Client.Cameras;
using Client.Placement.Products;
using Client.Placement.Roads;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Roads;
using Simulation.Shopping;

namespace Client.Placement;

/// <summary>A road from a building to the nearest one that is there, for the player to confirm or change.</summary>
public sealed class AutoBuildRoadPlan
{
    /// <summary>Metres between the new junction and a town, a building or another junction.</summary>
    public const float MinDistance = 20;

    /// <summary>Metres along the road, in which other places are tried when the nearest one won't do.</summary>
    private const float SearchStep = 5, SearchReach = 40;

    /// <summary>Metres beyond the nearest road, for a place that no road nearby will serve.</summary>
    private const float FarReach = 120;

    private const string Tag = "AutoBuildRoad";

    private readonly Vector3? _buildingPosition;
    private readonly SandboxDataChildNode? _goal;
    private SandboxDataChildNode? _building;
    private RoadConnection? _road;

    /// <param name="point">Where the building stands.</param>
    /// <param name="goal">The place to which the road is to lead on, if there is a road that does.</param>
    public AutoBuildRoadPlan(Vector3 point, SandboxDataChildNode? goal = null) => (_buildingPosition, _goal) = (point, goal);

    /// <summary>Only for what needs a road.</summary>
    public AutoBuildRoadPlan(IPlacementBase? placement)
    {
        if (placement is null || !CheckType(placement)) return;

        _buildingPosition = placement.Position;
        if (_buildingPosition is null) Logger.LogWarningNoTrace(Tag, "Can't auto build road, Placement position missing!");
    }

    public bool Pending => _buildingPosition is not null;
    public Vector3 Position => _buildingPosition ?? Vector3.Zero;

    /// <summary>Whether there is a building, and a road that it could be joined to.</summary>
    public bool Check()
    {
        if (!Pending) return false;

        _building = RoadNetwork.GetClosestAutoBuildNode(Position);
        _road = _building is null ? null : Find(_building.Position, _goal);
        if (_road is null) Logger.LogWarningNoTrace(Tag, $"Can't auto build road, {(_building is null ? "Facility" : "Road")} not found!");
        return _road is not null;
    }

    /// <summary>After a check that has succeeded.</summary>
    public void Place()
    {
        if (RoadBuildNodeTappingScript.Current is not { } tool) return;

        tool.CreateAutoBuildRoad(_building!.Position, _road!.WorldPosition);
        // a junction nearby may have caught its end
        if (tool.Draft is { Spline.Knots: [var start, .., var end] }) PlayerView.Current?.Go(start, end, FreeView.ForRoad);
    }

    /// <summary>The nearest place to which the rules allow a road; where they allow none, the nearest one.</summary>
    public static RoadConnection? Find(Vector3 building, SandboxDataChildNode? goal = null)
    {
        var roads = SandboxData.Client!.Roads;
        if (goal is not null && roads.FindAll(LeadsToGoal) is { Count: > 0 } useful) roads = useful;
        var places = roads.Select(road => RoadConnection.Create(road, building)).OrderBy(Distance).ToList();
        if (places is not [var closest, ..]) return null;

        var first = KeepAwayFromNodes(closest);
        if (!roads.Contains(first.Road)) first = closest;

        // Where roads are dense, the nearest one is often too short or too full. On new land a town may be in the way.
        return ListPlaces(SearchReach).Prepend(first).FirstOrDefault(IsStraightWayFree)
            ?? ListPlaces(SearchReach).Where(static (_, index) => index % 4 == 0).FirstOrDefault(IsAnyWayFree)
            ?? ListPlaces(FarReach).FirstOrDefault(IsStraightWayFree)
            ?? (goal is null ? first : Find(building));

        IEnumerable<RoadConnection> ListPlaces(float reach) => places
            .Where(place => Distance(place) <= Distance(closest) + reach)
            .SelectMany(place => ListPlacesAround(place).OrderBy(Distance));

        bool IsStraightWayFree(RoadConnection place) => AutoBuildRoadSnap.IsValid(building, place.WorldPosition);
        bool IsAnyWayFree(RoadConnection place) => AutoBuildRoadSnap.Bends.Any(bend => AutoBuildRoadSnap.IsValid(building, place.WorldPosition, bend));
        float Distance(RoadConnection place) => Vector3.Distance(place.WorldPosition, building);
        bool LeadsToGoal(RoadData road) => road.Nodes.Any(node => node == goal || node.GetHeadingTo(goal!) is not null);
    }

    /// <summary>For a town that has its road already: the nearest place on that to which another one may come.</summary>
    public static RoadConnection? FindBeside(CityData town, Vector3 start) => SandboxData.Client!.Roads
        .Select(road => RoadConnection.Create(road, town.Position))
        .Where(place => Vector3.Distance(place.WorldPosition, town.Position) < town.GetColliderSize())
        .SelectMany(ListPlacesAround)
        .OrderBy(place => Vector3.Distance(place.WorldPosition, town.Position))
        .FirstOrDefault(place => AutoBuildRoadSnap.IsValid(start, place.WorldPosition));

    private static bool CheckType(IPlacementBase placement) =>
        placement.CardType is CardType.Facility or CardType.Warehouse || MatchProduct(placement);

    /// <summary>All that is new from the build menu names the same page, so its product must tell.</summary>
    private static bool MatchProduct(IPlacementBase placement) =>
        placement is { CardType: CardType.Build, Product: FacilityBuildProduct or AllianceOfficeBuildProduct or WarehouseBuildProduct };

    private static RoadConnection KeepAwayFromNodes(RoadConnection place)
    {
        if (RoadNetwork.GetClosestAutoBuildNode(place.WorldPosition) is not { } node) return place;

        var away = place.WorldPosition - node.Position;
        return away.Length >= MinDistance ? place : RoadNetwork.GetClosestRoad(place.WorldPosition + away.Normalized * (MinDistance - away.Length))!;
    }

    private static IEnumerable<RoadConnection> ListPlacesAround(RoadConnection place)
    {
        var length = place.Road.RoadPositionToMilepost(1);
        for (var shift = -SearchReach; shift <= SearchReach; shift += SearchStep)
            if (place.Milepost + shift is var milepost && milepost >= 0 && milepost <= length)
                yield return RoadConnection.CreateFromMilepost(place.Road, milepost);
    }
}
