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
    void ShipArriving(ShipData ship) { }

    /// <summary>The rewards of a voyage are shown, and granted with that.</summary>
    void RewardsClaimed(Voyage voyage) { }
}
