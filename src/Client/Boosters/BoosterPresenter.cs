/*
 * Passes news about boosters on to the HUD, the overlays or the reward panel that is current, and
 * skips it when there is none. Changed updates the discs at once, whereas the two arrivals wait in
 * ParticleAttractorGlobal.AfterLanding, so that a counter doesn't change ahead of its icon.
 */
using Client.Hud;
using Client.Overlays;
using Client.Rewards.Flights;
using Client.Sequences.Returning;
using Simulation.Boosters;

namespace Client.Boosters;

/// <summary>Keeps the discs of the boosters, and the counters that they raise, up to date.</summary>
internal sealed class BoosterPresenter : IBoosterPresenter
{
    public void Changed() => ResourceUIHandler.Current?.UpdateBoosters();
    public void DriversArriving() => ParticleAttractorGlobal.AfterLanding(static () => ResourceUIHandler.Current?.UpdateDrivers());
    public void InfiniteFuelArriving() => ParticleAttractorGlobal.AfterLanding(static () => ResourceUIHandler.Current?.UpdateBoosters());

    public void DoubleRewardsGranted()
    {
        if (UIRequestCollectionPanel.Current is { IsVisible: true } panel) panel.Summary.OnDoubleRewardsPurchaseCallback();
    }

    public void AllRoadsOrdered() => UIOverlayManager.Current?.SetRoadBoostersPending(true);

    public void AllRoadsGranted()
    {
        if (UIOverlayManager.Current is not { } overlays) return;

        overlays.SetRoadBoostersPending(false);
        overlays.CheckAndUpdateVisibilityAll();
        // The toggles come last, so the visibility check can't undo them.
        overlays.AllBooster.ToggleElements(true);
        overlays.Booster.ToggleElements(false);
    }
}
