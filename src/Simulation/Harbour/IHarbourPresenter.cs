namespace Simulation.Harbour;

/// <summary>What the player sees of the seaport and its ships.</summary>
public interface IHarbourPresenter
{
    /// <summary>Deals, docks or voyages changed.</summary>
    void SeaportChanged() { }

    /// <summary>The player restores the ruin.</summary>
    void SeaportUnlocked() { }

    /// <summary>The server has confirmed the new seaport.</summary>
    void SeaportOpened(SeaportData seaport) { }

    void SeaportLevelChanged(SeaportData seaport) { }
    void ShipLevelChanged(ShipData ship) { }
    void ShipDocked(ShipData ship, int dock) { }
    void ShipUndocked(ShipData ship) { }
    void ShipDeparting(ShipData ship) { }

    /// <summary>Seconds that a ship on screen takes along the path from the open sea to its dock.</summary>
    float GetPathTime(ShipData ship) => 0;

    /// <summary>The ship is due to come into sight. Told in several steps.</summary>
    void ShipArriving(ShipData ship) { }

    /// <summary>Whoever shows the rewards of a voyage answers true, and grants them when they have been seen.</summary>
    bool ShowRewards(Voyage voyage) => false;
}
