using Simulation.Configuration;
using Simulation.Vehicles;

namespace Client.Garage;

/// <summary>A card of the vehicle shop: a type, and for a route also the player's idle vehicles of that type.</summary>
public sealed class UIVehicleInfo(Parameters.VehicleInfo data) : CarouselRow
{
    public Parameters.VehicleInfo Data { get; } = data;
    public RouteData? Route { get; set; }

    public VehicleData[]? OwnedVehicles { get => (VehicleData[]?)Owned; set => Owned = value; }
    public VehicleData? OwnedVehicle => OwnedVehicles?.ElementAtOrDefault(SubIndex);
    public int OwnedVehicleCount => OwnedCount;
}
