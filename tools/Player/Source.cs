namespace Player;

/// <summary>Where income comes from.</summary>
public enum Source
{
    Orders,

    /// <summary>What was delivered during an absence, and the orders that it has finished.</summary>
    Absences,
    Levels,
    Jobs,
    Contracts,
    Gifts,
    Events,
    Alliance,
    Voyages,
    Inventory,

    /// <summary>What is sold.</summary>
    Trade,
}
