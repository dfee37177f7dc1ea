/*
 * Marks the road boosters as pending while an order for all roads is open, and on the grant lifts
 * that mark before refreshing and switching the overlays.
 */
using Client.Overlays;

namespace Client.Boosters;

// The two boosters that are bought over a selected road.
internal sealed partial class BoosterPresenter
{
    public void AllRoadsOrdered() => UIOverlayManager.Current?.SetRoadBoostersPending(true);

    public void AllRoadsGranted()
    {
        if (UIOverlayManager.Current is not { } overlays) return;

        overlays.SetRoadBoostersPending(false);
        overlays.CheckAndUpdateVisibilityAll();
        overlays.AllBooster.ToggleElements(true);
        overlays.Booster.ToggleElements(false);
    }
}
