namespace Player;

/// <summary>Where income comes from.</summary>
public enum Source
{
    Orders,

    /// <summary>Deliveries during an absence, and the orders that they have finished.</summary>
    Absences,
    Levels,
    Jobs,
    Contracts,
    Gifts,
    Events,
    Alliance,
    Voyages,
    Inventory,

    /// <summary>Sales.</summary>
    Trade,
}
