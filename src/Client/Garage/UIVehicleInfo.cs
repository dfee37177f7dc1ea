using Client.Interface.Lists;
using Simulation.Configuration;
using Simulation.Vehicles;

namespace Client.Garage;

/// <summary>A card of the vehicle shop: a type, and for a route also the player's idle vehicles of that type.</summary>
public sealed class UIVehicleInfo(Parameters.VehicleInfo data) : ISelectable
{
    public Parameters.VehicleInfo Data { get; } = data;
    public int Index { get; set; }

    /// <summary>Which of the owned vehicles the card shows; -1 for the type itself.</summary>
    public int SubIndex { get; set; } = -1;

    /// <summary>An unlock waits for the server.</summary>
    public bool IsPending { get; set; }
    public RouteData? Route { get; set; }
    public bool IsSelected { get; set; }

    public VehicleData[]? OwnedVehicles
    {
        get;
        set
        {
            if (field is null) SubIndex = (value?.Length ?? 0) - 1;
            field = value;
        }
    }

    public VehicleData? OwnedVehicle => OwnedVehicles?.ElementAtOrDefault(SubIndex);
    public int OwnedVehicleCount => OwnedVehicles?.Length ?? 0;
}
