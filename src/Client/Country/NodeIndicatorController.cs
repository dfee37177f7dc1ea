/*
 * Shows one indicator at each end of a route and hides both together. Both objects must be set
 * before the first call.
 */
using Engine.Scenes;

namespace Client.Country;

/// <summary>Marks where a new route begins and ends.</summary>
public sealed class NodeIndicatorController : SceneSingleton<NodeIndicatorController>
{
    public SceneObject SourceIndicator = null!;
    public SceneObject DestinationIndicator = null!;

    public void PlaceSourceIndicator(Vector3 position) => Place(SourceIndicator, position);
    public void PlaceDestinationIndicator(Vector3 position) => Place(DestinationIndicator, position);

    public void HideIndicators()
    {
        SourceIndicator.SetActive(false);
        DestinationIndicator.SetActive(false);
    }

    /// <summary>
    /// Placing also shows the indicator, so it can be moved again or brought back after
    /// HideIndicators without another call.
    /// </summary>
    private static void Place(SceneObject indicator, Vector3 position)
    {
        indicator.SetActive(true);
        indicator.Position = position;
    }
}
