/*
 * Tells the summary of a visible request collection panel that requests were collected, handing it
 * the panel's skip action.
 */
using Client.Sequences.Returning;
using Simulation.Places;

namespace Client.Views.Towns;

public sealed partial class CityPresenter
{
    public void RequestsCollected(List<TransportableRequest> requests)
    {
        if (UIRequestCollectionPanel.Current is { IsVisible: true } panel) panel.Summary.OnRequestsCollected(panel.SkipAction);
    }
}
