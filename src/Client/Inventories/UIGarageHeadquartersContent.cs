using Client.Garage;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Vehicles;
using FilterCategory = Client.Garage.UILoopListViewVehicleGrid.FilterCategory;

namespace Client.Inventories;

/// <summary>Obsolete: the garage has a side of its own, so this page stays shut even when its tab is chosen.</summary>
public sealed partial class UIGarageHeadquartersContent : UIHeadquarterContentBase
{
    public UILoopListViewVehicleGrid LoopList = null!;
    public Key RefuelButton = null!;
    public FilterAction[] FilterActions = [];

    /// <summary>The vehicle that misses the most fuel comes first, then the larger tank, then the higher level.</summary>
    public static int Compare(VehicleData? first, VehicleData? second)
    {
        if (first is null || second is null) return (first is null).CompareTo(second is null);
        return GetRank(second).CompareTo(GetRank(first));
    }

    public override void Init() { }
    public override void Show() { }
    public override void Hide() { }

    public void FilterVehicle(FilterCategory filterCategory)
    {
        foreach (var action in FilterActions) action.Btn.IsChosen = action.FilterCategory == filterCategory;
        switch (filterCategory)
        {
            case FilterCategory.None: LoopList.OnAllClicked(); break;
            case FilterCategory.EnRoute: LoopList.OnEnRouteClicked(); break;
            case FilterCategory.InGarage: LoopList.OnInGarageClicked(); break;
            default: throw new ArgumentOutOfRangeException(nameof(filterCategory));
        }
    }

    private static (float Missing, float Tank, int Level) GetRank(VehicleData vehicle) =>
        (vehicle.LevelInfo.MaxFuel - vehicle.Fuel, vehicle.LevelInfo.MaxFuel, vehicle.Level);

    [Authored]
    public sealed class FilterAction
    {
        public FilterCategory FilterCategory;
        public Tab Btn = null!;
    }
}
