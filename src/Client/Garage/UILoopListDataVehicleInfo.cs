using Client.Interface.Lists;
using Client.Tutorial;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Vehicles;

namespace Client.Garage;

/// <summary>The types that the shop shows, in the order in which they are unlocked.</summary>
public sealed class UILoopListDataVehicleInfo : UILoopListDataSource<UIVehicleInfo, List<Parameters.VehicleInfo>, UIVehicleInfo>
{
    private Predicate<UIVehicleInfo>? _filter;
    private List<UIVehicleInfo> _viewList = [];

    public RouteData? Route { get; private set; }
    public override int TotalItemCount => _viewList.Count;

    public static bool PlayerOwnsVehicle(string vehicleType) =>
        SandboxData.Client?.VehicleList.Exists(vehicle => vehicle.TypeInfo.Type == vehicleType) == true;

    public static bool FilterSelectedTypeFunc(UIVehicleInfo row) =>
        UIVehicleSelectorPanel.Current?.SearchVehicleType is not { Length: > 0 } type || row.Data.Type == type;

    public override void Init() => Update();
    public override void Update() => _viewList = FilterFrom(CachedList ??= CreateFrom([.. Parameters.Current.VehicleInfos.Values]));
    public override UIVehicleInfo GetItemDataByIndex(int index) => _viewList[index];
    public override UIVehicleInfo?[] GetItemDataByIndex(int index, int count) => [.. _viewList.GetRange(index, count)];
    public List<UIVehicleInfo> GetItemDataList() => _viewList;
    public int FindIndex(Parameters.VehicleInfo vehicleInfo) => _viewList.FindIndex(row => row.Data.Type == vehicleInfo.Type);

    public void SetRoute(RouteData? route)
    {
        Route = route;
        foreach (var row in CachedList ?? []) row.Route = route;
    }

    public override void SetFilter(Predicate<UIVehicleInfo>? filter) => _filter = filter;
    public void SetFilter(bool setFilter) => _filter = setFilter ? FilterFunc : null;
    public bool FilterFunc(UIVehicleInfo row) => Route is not null;

    public override List<UIVehicleInfo> CreateFrom(List<Parameters.VehicleInfo> collection) =>
        [.. collection.OrderBy(static type => type.LevelInfos[0].UnlockPlayerLevel).Select(type => new UIVehicleInfo(type) { Route = Route })];

    public List<UIVehicleInfo> FilterFrom(List<UIVehicleInfo> list)
    {
        if (TutorialTrigger.IsActive) return list.FindAll(_filter = FilterSelectedTypeFunc);
        return list.FindAll(row => _filter?.Invoke(row) != false && IsListed(row.Data));
    }

    /// <summary>What isn't sold still has a card for a route, if the player owns one.</summary>
    private bool IsListed(Parameters.VehicleInfo type) => !type.ExcludeFromShop || Route is not null && PlayerOwnsVehicle(type.Type);
}
