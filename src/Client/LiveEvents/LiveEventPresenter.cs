/*
 * Passes news about live events on to the icon in the HUD and to the event panel. Either may be
 * absent at any moment, so both are looked up afresh on each use and skipped when null. Changes of
 * an event redraw the panel's progress, collected rewards also let tickets fly from their tile,
 * and earned or bought things lead back to the shop. Handlers that touch one event's views mostly
 * go through GetPanelOf, because the panel may be showing another event.
 */
using Client.Hud;
using Client.Hud.Icons;
using Client.Overlays;
using Client.Sounds;
using Engine.Scenes;
using Simulation.LiveEvents;
using Simulation.Model;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.LiveEvents;

/// <summary>Lets the screens follow the week's event.</summary>
internal sealed class LiveEventPresenter : ILiveEventPresenter
{
    /// <summary>
    /// What the panel shows takes precedence; the player's events are asked only when there is no
    /// panel or it has no event.
    /// </summary>
    public EventData? DisplayedEvent => Panel?.DisplayedEvent ?? PlayerData.Client?.Events.GetEventToDisplay();

    private static EventHUDIcon? Icon => ResourceUIHandler.Current?.EventIcon;
    private static UIEventPanel? Panel => UIEventPanel.Current;

    public void Started(EventData data)
    {
        FollowCalendar();
        // the page of the event before says where this one is
        if (Panel is { } panel) RefreshProgress(panel);
    }

    /// <summary>
    /// The icon and overlays follow in any case, but the shop and the progress are redrawn only if
    /// the panel shows the event that ended.
    /// </summary>
    public void Ended(EventData data)
    {
        FollowCalendar();
        if (GetPanelOf(data) is not { } panel) return;

        // The tier that waits comes from the last ranking, which may not be the one on the screen.
        if (panel.CompetitionView.IsActiveAndEnabled) SandboxData.Client?.SendEvent.EventLeaderboard(data.Info.ID);
        panel.EventShopView.RefreshView();
        RefreshProgress(panel);
    }

    /// <summary>
    /// The icon gets both the old and the new points. A hidden panel is left as it is.
    /// </summary>
    public void PointsChanged(EventData data, int before)
    {
        Icon?.RefreshPoints(before, data.Points, data);
        if (GetPanelOf(data) is { IsVisible: true } panel) RefreshProgress(panel);
    }

    /// <summary>
    /// The ID goes on to the view with the entries; it isn't compared with the displayed event
    /// here.
    /// </summary>
    public void LeaderboardReceived(int eventID, List<EventLeaderboardEntry> entries)
    {
        if (Panel?.CompetitionView is not { } view) return;

        view.IsPending = false;
        view.SetData(eventID, entries);
    }

    /// <summary>
    /// The wait ends whichever event the panel shows, whereas the tickets fly only if it is this
    /// one. The index must fit RewardElements.
    /// </summary>
    public void TargetCollected(EventData data, int index, int tickets)
    {
        Panel?.SoloView.IsPending = false;
        ShowCollected(data, tickets, panel => panel.SoloView.RewardElements[index].EventTicketParent);
    }

    public void TierCollected(EventData data, int tier, int tickets)
    {
        Panel?.CompetitionView.IsPending = false;
        ShowCollected(data, tickets, panel => panel.CompetitionView.GetTierItem(tier).TicketsImage);
    }

    public void TicketAdWatched(EventData data, int tickets) => ShowEarned(tickets, static shop => shop.DailyTicketsImage);

    public void TicketsPurchased(EventData data, int tickets) => ShowEarned(tickets, static shop => shop.PurchaseTicketsImage);

    public void ItemPurchased(EventData data, int index)
    {
        if (Panel is { } panel) ReturnToShop(panel);
    }

    private static UIEventPanel? GetPanelOf(EventData data) => Panel is { } panel && panel.DisplayedEvent == data ? panel : null;

    private static void FollowCalendar()
    {
        Icon?.Initalize();
        Panel?.SoloView.RefreshObjectives();
        UIOverlayManager.Current?.RefreshAll();
    }

    private static void RefreshProgress(UIEventPanel panel)
    {
        panel.SoloView.RefreshView();
        panel.CompetitionView.RefreshView();
        panel.RefreshBadges();
    }

    /// <summary>
    /// The icon and the ticket count change even if the panel shows another event. The source is
    /// passed as a function so that it is looked up only after the refresh, and only when the panel
    /// shows this event.
    /// </summary>
    private static void ShowCollected(EventData data, int tickets, Func<UIEventPanel, Component> getSource)
    {
        Icon?.Initalize();
        Panel?.RefreshEventTickets();
        if (GetPanelOf(data) is not { } panel) return;

        RefreshProgress(panel);
        panel.SoloView.RefreshObjectives();
        panel.FlyTickets(getSource(panel), tickets);
    }

    /// <summary>
    /// Needs a panel but not a visible one; visibility decides only about the sound.
    /// </summary>
    private static void ShowEarned(int tickets, Func<UIEventShop, Component> getSource)
    {
        if (Panel is not { } panel) return;

        ReturnToShop(panel);
        panel.FlyTickets(getSource(panel.EventShopView), tickets);
        if (panel.IsVisible) AudioManager.Current?.PlayOneShot(UIAudioTypes.GainNotes);
    }

    /// <summary>
    /// The count and the shop are refreshed before the dialog over them is hidden.
    /// </summary>
    private static void ReturnToShop(UIEventPanel panel)
    {
        panel.RefreshEventTickets();
        panel.EventShopView.RefreshView();
        panel.Dialog.FinishShow();
        panel.Dialog.Hide();
    }
}
