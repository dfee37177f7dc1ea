namespace Simulation.Harbour;

/// <summary>The ships at their docks. A ship is docked from the moment it accepts a deal until the deal is done, also while it sails.</summary>
public sealed partial class SeaportData
{
    /// <summary>One entry for each dock.</summary>
    public ShipData?[] DockedShips { get; private set; }

    public int ShipCapacity => LevelInfo.Docks;
    public bool NoShipsInDocks => Array.TrueForAll(DockedShips, ship => ship is null);

    public bool IsShipDocked(ShipData? ship, out int index)
    {
        index = ship is null ? -1 : Array.IndexOf(DockedShips, ship);
        return index >= 0;
    }

    // Past the end there is nothing to read, and writing changes nothing.
    public ShipData? GetShipOnDock(int index) => IsDock(index) ? DockedShips[index] : null;

    public void SetShipOnDock(int index, ShipData? ship)
    {
        if (IsDock(index)) DockedShips[index] = ship;
    }

    public void DockShipToIndex(ShipData? ship, int index)
    {
        if (ship is null || !IsDock(index) || DockedShips[index] is not null) return;
        DockedShips[index] = ship;
        ship.OnDocked(this);
        Presenters.Harbour.ShipDocked(ship, index);
    }

    /// <param name="ship">Stays while it has a voyage.</param>
    /// <param name="slotFree">The dock can take another ship.</param>
    public void UndockShip(ShipData ship, out bool slotFree)
    {
        slotFree = ship.Voyage is null;
        if (!slotFree || !IsShipDocked(ship, out var dock)) return;
        DockedShips[dock] = null;
        ship.OnUndocked();
        Presenters.Harbour.ShipUndocked(ship);
    }

    private bool IsDock(int index) => index >= 0 && index < DockedShips.Length;
}
