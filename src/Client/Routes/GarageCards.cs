using Simulation.Configuration;
using Simulation.Vehicles;

namespace Client.Routes;

/// <summary>
/// The garage's cards in the tray of a route: the best idle vehicle of each type that can carry the cargo, and the shop's. They keep their order
/// while the tray is open, for the player may be on his way to any of them.
/// </summary>
/// <param name="types">All there are, in the order in which they are laid out.</param>
public sealed class GarageCards(IEnumerable<Parameters.VehicleInfo> types)
{
    // Vehicles that come home take their places behind the shop's card, or they would push it away. None before the first layout.
    private int? _shopPlace;

    public List<VehicleData> Vehicles { get; } = [];

    public int Count => Vehicles.Count + 1;

    public static IEnumerable<VehicleData> SortFromWorst(IEnumerable<VehicleData> vehicles) =>
        vehicles.OrderBy(static vehicle => (vehicle.Level, vehicle.Fuel));

    /// <summary>The next layout is the first of another tray.</summary>
    public void Clear()
    {
        Vehicles.Clear();
        _shopPlace = null;
    }

    /// <param name="idle">Those that can carry the cargo.</param>
    /// <param name="keepsEmpty">A type whose last vehicle was sent keeps its card.</param>
    public void LayOut(IEnumerable<VehicleData> idle, bool keepsEmpty)
    {
        Dictionary<Parameters.VehicleInfo, VehicleData> best = [];
        foreach (var vehicle in SortFromWorst(idle)) best[vehicle.TypeInfo] = vehicle;

        var shopPlace = _shopPlace is { } place ? Vehicles.Take(place).Count(Stays) : (int?)null;
        var kept = Vehicles.Where(Stays).Select(card => best.GetValueOrDefault(card.TypeInfo, card)).ToList();
        var added = types.Where(type => best.ContainsKey(type) && !kept.Exists(card => card.TypeInfo == type)).Select(type => best[type]).ToList();
        Vehicles.Clear();
        Vehicles.AddRange([.. kept, .. added]);
        _shopPlace = shopPlace ?? Vehicles.Count;

        bool Stays(VehicleData card) => keepsEmpty || best.ContainsKey(card.TypeInfo);
    }

    public bool IsShop(int place) => place == _shopPlace;

    public VehicleData? GetVehicle(int place) => IsShop(place) ? null : Vehicles.ElementAtOrDefault(place > _shopPlace ? place - 1 : place);

    /// <param name="type">None for the first card of a vehicle.</param>
    /// <returns>-1 if the type has no card.</returns>
    public int FindPlace(Parameters.VehicleInfo? type)
    {
        var index = type is null ? 0 : Vehicles.FindIndex(vehicle => vehicle.TypeInfo == type);
        return Vehicles.Count > 0 && index >= _shopPlace ? index + 1 : index;
    }
}
