using Client.Garage;
using Simulation.Configuration;
using Simulation.Harbour;

namespace Client.Harbour;

/// <summary>A card of the ship shop: a type, and the player's ships of it.</summary>
public sealed class UIShipInfo(ShipInfo data) : CarouselRow
{
    public ShipInfo Data { get; } = data;
    public SeaportData? Seaport { get; set; }

    public ShipData[]? OwnedShips { get => (ShipData[]?)Owned; set => Owned = value; }
    public ShipData? OwnedShip => OwnedShips?.ElementAtOrDefault(SubIndex);
    public int OwnedShipCount => OwnedCount;
}
