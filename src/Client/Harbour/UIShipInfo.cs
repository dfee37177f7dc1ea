using Client.Interface.Lists;
using Simulation.Configuration;
using Simulation.Harbour;

namespace Client.Harbour;

/// <summary>A card of the ship shop: a type, and the player's ships of it.</summary>
public sealed class UIShipInfo(ShipInfo data) : ISelectable
{
    public ShipInfo Data { get; } = data;
    public int Index { get; set; }

    /// <summary>Which of the owned ships the card shows; -1 for the type itself.</summary>
    public int SubIndex { get; set; } = -1;

    /// <summary>An unlock waits for the server.</summary>
    public bool IsPending { get; set; }
    public SeaportData? Seaport { get; set; }
    public bool IsSelected { get; set; }

    /// <summary>None until a card has shown the row.</summary>
    public ShipData[]? OwnedShips
    {
        get;
        set
        {
            if (field is null) SubIndex = (value?.Length ?? 0) - 1;
            field = value;
        }
    }

    public ShipData? OwnedShip => OwnedShips?.ElementAtOrDefault(SubIndex);
    public int OwnedShipCount => OwnedShips?.Length ?? 0;
}
