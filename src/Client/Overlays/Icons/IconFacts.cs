namespace Client.Overlays.Icons;

/// <summary>How a cargo icon stands to what is selected on the map.</summary>
[Flags]
internal enum IconFacts
{
    None = 0,
    /// <summary>Its place is selected.</summary>
    Selected = 1,
    Unselected = 2,
    /// <summary>Its cargo is among the selected.</summary>
    Related = 4,
    /// <summary>A selected cargo is made of its cargo.</summary>
    IngredientRelated = 8,
    /// <summary>Its own factory makes a selected cargo of it.</summary>
    Needed = 16,
    /// <summary>Its cargo is the one that was picked.</summary>
    First = 32,
    /// <summary>The icon is an empty shelf.</summary>
    Empty = 64,
    /// <summary>Its shelf holds something, or vehicles serve it.</summary>
    Busy = 128,
    /// <summary>Its warehouse could take a selected cargo, and has no shelf for it yet.</summary>
    FreeSlot = 256,
}
