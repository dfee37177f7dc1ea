namespace Art.Models.Fleet;

public enum CabKind
{
    /// <summary>Upright, the driver sits above the engine.</summary>
    Flat,

    /// <summary>With a short friendly bonnet.</summary>
    Snub,

    /// <summary>With a long bonnet, for the strong ones.</summary>
    Bonnet,

    /// <summary>An egg on wheels.</summary>
    Round,

    /// <summary>Low in front, for the quick ones.</summary>
    Wedge,
}
