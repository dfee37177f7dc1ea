/*
 * Passes granted double rewards on to the collection panel's summary, if that panel is visible.
 */
using Client.Sequences.Returning;

namespace Client.Boosters;

internal sealed partial class BoosterPresenter
{
    public void DoubleRewardsGranted()
    {
        if (UIRequestCollectionPanel.Current is { IsVisible: true } panel) panel.Summary.OnDoubleRewardsPurchaseCallback();
    }
}
