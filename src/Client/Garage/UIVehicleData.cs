using Client.Interface.Lists;
using Simulation.Vehicles;

namespace Client.Garage;

/// <summary>A row of the lists of vehicles.</summary>
public sealed class UIVehicleData(VehicleData? data, int index) : ISelectable
{
    /// <summary>None in an empty cell.</summary>
    public VehicleData? Data = data;

    public int Index = index;

    public bool IsSelected { get; set; }
    public RouteData? Route => Data?.Route;
}
