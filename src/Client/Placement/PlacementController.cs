using Client.Overlays;

namespace Client.Placement;

/// <summary>Shell: lets the player put a building on the map.</summary>
public sealed partial class PlacementController : SceneSingleton<PlacementController>
{
    public bool IsActive => false;

    public static bool IsBuildingRoad() => false;
    public static bool IsBeingPlaced(IOverlayData overlayData) => false;
}
