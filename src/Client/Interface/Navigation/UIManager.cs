using Client.Views.Buildings;
using Client.Views.Vehicles;
using Simulation.Places;
using Simulation.Vehicles;

namespace Client.Interface.Navigation;

/// <summary>Leads from what the player taps to the screen for it. There are none yet.</summary>
public sealed partial class UIManager : SceneSingleton<UIManager>
{
    /// <summary>The player is choosing where to put a building.</summary>
    public static bool IsPlacementActive => false;

    public void FacilitySelected(FacilityData facility, bool updateSelection = true, bool skipRoadCheck = false) { }
    public void WarehouseSelected(Warehouse warehouse) { }
    public void BrokenVehicleSelected(BrokenVehicle wreck, bool updateSelection = true) { }
    public void OpenRouteCreator(VehicleData vehicle) { }

    /// <summary>Nothing is selected any more, and nobody followed.</summary>
    public void OnHideActions() { }
}
