/*
 * Turns harbour events of the simulation into calls on the views of seaports and ships and on the
 * panels around them. Views are reached through ClientScript, and an event for an entity without
 * one is dropped. Docking gives a ship's view its path and place, which later departures and
 * arrivals depend on.
 */
using Client.Harbour;
using Client.Hud;
using Client.Overlays;
using Client.Rewards;
using Client.Startup;
using Client.Tutorial;
using Simulation.Harbour;
using Simulation.Localization;
using Simulation.Rewards;

namespace Client.Views.Harbour;

/// <summary>Shows what happens in the harbour.</summary>
public sealed class HarbourPresenter : IHarbourPresenter
{
    public void SeaportChanged() => UISeaportPanel.Current?.RefreshLater();
    public void SeaportUnlocked() => TutorialTrigger.OnSeaportUnlockTrigger?.Invoke();
    public void SeaportOpened(SeaportData seaport) => seaport.ClientScript?.SpawnOpenSeaportEffect();
    public void ShipLevelChanged(ShipData ship) => ship.ClientScript?.SetLevelInfo();

    public void SeaportLevelChanged(SeaportData seaport)
    {
        seaport.ClientScript?.SetLevelInfo();
        // an upgrade that had to wait for coins doesn't pass through the dialog again
        UIOverlayManager.Current?.RefreshDialog();
        SeaportChanged();
        // there is room for more tokens now
        ResourceUIHandler.Current?.UpdateTokens();
    }

    public void ShipDocked(ShipData ship, int dock)
    {
        ship.ClientScript?.Show();
        ship.Seaport?.ClientScript?.SetShipAt(ship, dock);
    }

    public void ShipUndocked(ShipData ship)
    {
        ship.ClientScript?.Hide();
        // The ship that left may have been the last one keeping an outdated seaport model in
        // place. Each seaport checks its own docks, so asking them all is harmless.
        foreach (var seaport in ship.Sandbox.Seaports) seaport.ClientScript?.AttemptToDestroyPreviousSeaportLevelObject();
    }

    public void ShipDeparting(ShipData ship)
    {
        ship.ClientScript?.ShipLeavingSimulation();
        SeaportChanged();
    }

    /// <summary>
    /// Zero without a view, and also while the view has no path yet.
    /// </summary>
    public float GetPathTime(ShipData ship) => ship.ClientScript?.SinglePathTime ?? 0;
    public void ShipArriving(ShipData ship) => ship.ClientScript?.ShipArrivingSimulation();

    public bool ShowRewards(Voyage voyage)
    {
        if (GameLoader.State != GameLoader.LoadingState.Loaded || UIReceivedItemsDialog.Current is not { } dialog) return false;

        List<Reward> rewards = [.. voyage.RewardContainers.Select(container => container.Reward)];
        // Showing the dialog doesn't claim anything; the flag changes only when the callback runs.
        dialog.SetData(LocalizedTerms.General.COMPLETED_TRADE_DEAL_TEXT, rewards, () => voyage.RewardsClaimed = true, HUDFlags.TopPanelWithTokens);
        dialog.Show();
        return true;
    }
}
