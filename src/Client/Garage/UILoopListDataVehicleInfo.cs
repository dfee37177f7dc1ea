/*
 * Turns the vehicle types of the current parameters into shop rows sorted by unlock level, and
 * decides which of them are listed. SetRoute stores a route on which both the rows and the listing
 * rule depend, so it has to reach cached rows as well as those made later. During the tutorial, a
 * search for one type takes the place of the usual rule.
 */
using Client.Tutorial;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Vehicles;

namespace Client.Garage;

/// <summary>The types that the shop shows, in the order in which they are unlocked.</summary>
public sealed class UILoopListDataVehicleInfo : CarouselSource<Parameters.VehicleInfo, UIVehicleInfo>
{
    public RouteData? Route { get; private set; }

    protected override IEnumerable<Parameters.VehicleInfo> Types => Parameters.Current.VehicleInfos.Values;

    public static bool PlayerOwnsVehicle(string vehicleType) =>
        SandboxData.Client?.VehicleList.Exists(vehicle => vehicle.TypeInfo.Type == vehicleType) == true;

    public static bool FilterSelectedTypeFunc(UIVehicleInfo row) =>
        UIVehicleSelectorPanel.Current?.SearchVehicleType is not { Length: > 0 } type || row.Data.Type == type;

    public int FindIndex(Parameters.VehicleInfo vehicleInfo) => GetItemDataList().FindIndex(row => row.Data.Type == vehicleInfo.Type);

    public void SetRoute(RouteData? route)
    {
        Route = route;
        // Rows already built get the route here; those built later take it in CreateFrom.
        foreach (var row in CachedList ?? []) row.Route = route;
    }

    public override bool FilterFunc(UIVehicleInfo row) => Route is not null;

    public override List<UIVehicleInfo> CreateFrom(List<Parameters.VehicleInfo> collection) =>
        [.. collection.OrderBy(static type => type.LevelInfos[0].UnlockPlayerLevel).Select(type => new UIVehicleInfo(type) { Route = Route })];

    public override List<UIVehicleInfo> FilterFrom(List<UIVehicleInfo> list)
    {
        // The type filter is stored and then used by itself, so in the tutorial a type can pass
        // even when IsListed would drop it.
        if (TutorialTrigger.IsActive) return list.FindAll(Filter = FilterSelectedTypeFunc);
        return list.FindAll(row => Filter?.Invoke(row) != false && IsListed(row.Data));
    }

    /// <summary>A type that isn't sold still has a card for a route, if the player owns one.</summary>
    private bool IsListed(Parameters.VehicleInfo type) => !type.ExcludeFromShop || Route is not null && PlayerOwnsVehicle(type.Type);
}
