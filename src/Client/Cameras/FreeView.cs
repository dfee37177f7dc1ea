namespace Client.Cameras;

/// <summary>
/// The parts of the picture that counters, keys, tray and strip leave free for the map, from its lower left corner (0, 0) to the upper
/// right one (1, 1). Each is named after what is to have room there. Whoever makes something along the edges higher raises them here.
/// </summary>
public static class FreeView
{
    /// <summary>A place that the player has clicked, with its icons and keys.</summary>
    public static readonly Rect ForPlace = Rect.FromEdges(0.09f, 0.2f, 0.91f, 0.8f);

    /// <summary>A line that floats over a place.</summary>
    public static readonly Rect ForNews = Rect.FromEdges(0.05f, 0.14f, 0.95f, 0.86f);

    /// <summary>The card with a factory's ingredients.</summary>
    public static readonly Rect ForAdvice = Rect.FromEdges(0.01f, 0.01f, 0.99f, 0.86f);

    /// <summary>A booster's prices, with their explanation at one side.</summary>
    public static readonly Rect ForPrices = Rect.FromEdges(0.27f, 0.01f, 0.73f, 0.86f);

    /// <summary>The same over the tray of a route.</summary>
    public static readonly Rect ForPricesOverTray = Rect.FromEdges(0.27f, 0.39f, 0.73f, 0.88f);

    /// <summary>All that the tray of a route leaves free.</summary>
    public static readonly Rect OverTray = Rect.FromEdges(0, 0.36f, 1, 0.92f);

    /// <summary>The ends of a route over its tray, without the signs over them.</summary>
    public static readonly Rect ForRoute = Rect.FromEdges(0.1f, 0.46f, 0.9f, 0.78f);

    /// <summary>The distance between two ends that are just both to be seen there.</summary>
    public static readonly Vector2 WidestRoute = new(0.94f, 0.46f);

    /// <summary>From a place to where the camera looks: the place is then clear of the tray at any zoom.</summary>
    public static readonly Vector2 BelowPlaceOverTray = new(0, -0.16f);

    /// <summary>The same for a window at the left edge.</summary>
    public static readonly Vector2 LeftOfPlaceBesideDock = new(-0.18f, 0);

    /// <summary>A proposed road over the strip with its price.</summary>
    public static readonly Rect ForRoad = Rect.FromEdges(0.06f, 0.24f, 0.94f, 0.88f);

    /// <summary>A town while Mira speaks of its order.</summary>
    public static readonly Rect BesideMira = Rect.FromEdges(0.3f, 0.32f, 0.9f, 0.64f);
}
