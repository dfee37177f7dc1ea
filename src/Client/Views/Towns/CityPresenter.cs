/*
 * Passes simulation events on to the client: growth and road changes to the city's ClientScript,
 * rewards to the overlays, collections to the collection panel. Where the receiver is missing,
 * nothing is shown.
 */
using Client.Overlays;
using Client.Sequences.Returning;
using Simulation.Places;

namespace Client.Views.Towns;

/// <summary>Shows how towns grow.</summary>
public sealed class CityPresenter : ICityPresenter
{
    public void LevelChanged(CityData city) => city.ClientScript?.LevelUp();
    public void RoadsChanged(CityData city) => city.ClientScript?.UpdateBuildings(animate: true);

    /// <summary>
    /// False tells the caller that no overlay manager exists and the reward was not handed on.
    /// </summary>
    public bool ShowReward(CityData city, TransportableRequest request)
    {
        if (UIOverlayManager.Current is not { } overlays) return false;
        overlays.OverlayRequestRewardHandler.CollectCityRequest(request);
        return true;
    }

    public void RequestsCollected(List<TransportableRequest> requests)
    {
        if (UIRequestCollectionPanel.Current is { IsVisible: true } panel) panel.Summary.OnRequestsCollected(panel.SkipAction);
    }
}
