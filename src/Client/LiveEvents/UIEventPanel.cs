/*
 * Keeps the ID of one displayed event and spreads its data to the targets, ranking and shop views
 * and to the event icon of the HUD. SetDisplayedEvent prepares the views, Show then opens the
 * panel on the targets, and the tabs switch through ChangeView, which keeps one view active. A
 * routine counts down to the end of the event's week; it is restarted at each opening and stopped
 * when hiding starts. The views read the event through DisplayedEvent, so null has to be expected
 * wherever no event is set or found.
 */
using Client.Hud;
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Rewards.Flights;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.LiveEvents;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Client.LiveEvents;

/// <summary>The event of the week: the player's own targets, the ranking, and what tickets buy.</summary>
public sealed partial class UIEventPanel : UIDialog<UIEventPanel>
{
    private const int MostFlyingTickets = 20;

    public UIEventSolo SoloView = null!;
    public UIEventCompetition CompetitionView = null!;
    public UIEventShop EventShopView = null!;
    public UIEventDialog Dialog = null!;
    public ParticleAttractorEvents PAEvents = null!;
    public UITabController TabController = null!;
    public Badge SoloBadge = null!, CompetitionBadge = null!;
    public Countdown EventTimerText = null!;
    public Label EventTicketsText = null!;
    public Key HelpKey = null!;

    /// <summary>Once, at the next opening.</summary>
    public Action? OnShowPanel;
    /// <summary>
    /// Unlike OnShowPanel this is kept after the call. It runs after each opening while a tutorial
    /// is active.
    /// </summary>
    public Action? TutorialShowTrigger;

    private UIEventView? _currentView;
    private Routine? _endTimer;
    /// <summary>
    /// Null until an event is set. The ID is held instead of the data, so a replaced player record
    /// cannot leave an old event behind.
    /// </summary>
    private int? _displayedID;

    /// <summary>
    /// PendingNone says that no next event is known either. DetermineState does not return Unknown.
    /// </summary>
    public enum State { Unknown, Active, Ended, Pending, PendingNone }

    /// <summary>The event is looked up anew each time, for a purchase in the store replaces the player's record.</summary>
    public EventData? DisplayedEvent => _displayedID is { } id ? PlayerData.Client?.Events.Find(id) : null;

    private bool IsMoving => Tweener is { IsTweening: true };

    public static State DetermineState(EventData? data)
    {
        if (data is null) return EventParameters.Current.NextEvent() is null ? State.PendingNone : State.Pending;

        // The server's word of a start or an end may come a moment before the own clock is there.
        var now = Timekeeper.CurrentPhysicsStamp;
        // The end comes first, so an event that is still marked live counts as ended from the very
        // moment its week is over.
        if (now >= data.Week.End) return State.Ended;
        // A live event is active even if the own clock has not reached its start. One that is not
        // live is pending before its start and ended after it, even in the middle of its week.
        if (PlayerData.Client?.Events.Live == data) return State.Active;
        return now < data.Week.Start ? State.Pending : State.Ended;
    }

    public void SetDisplayedEvent(EventData data)
    {
        _displayedID = data.Info.ID;
        SoloView.CreateObjectives(data);
        // Clears the rows of the event before, and shows the wait until SetData brings new ones.
        CompetitionView.ForgetLeaderboard();
        EventShopView.InitializeShop(data.LeagueInfo.Shop);
        ResourceUIHandler.Current?.EventIcon.Initialize(data);
    }

    public void UpdateDisplayedEvent()
    {
        // Leaves the panel as it is when nothing is due or the due event is already displayed,
        // which keeps the loaded ranking.
        if (PlayerData.Client?.Events.GetEventToDisplay() is { } due && due != DisplayedEvent) SetDisplayedEvent(due);
    }

    public override void Show(bool visualize = true)
    {
        // Ignored while a dialog is shown or the panel still moves, so the waiting action is kept
        // for a later opening.
        if (IsShowingDialog || IsMoving) return;

        if (DisplayedEvent is { } shown) SoloView.ChooseObjectives(shown);
        // The targets come first, so that the waiting action can still choose another tab.
        ShowSolo();
        (var waiting, OnShowPanel) = (OnShowPanel, null);
        // The field is already cleared here, so an action that sets OnShowPanel again waits for
        // the next opening.
        waiting?.Invoke();
        WriteHead();
        RefreshBadges();
        RefreshEventTimer();
        RefreshEventTickets();
        base.Show(visualize);
    }

    public void ChangeView(UIEventView view)
    {
        // The old view goes off before the new one comes on, so the two are not active together.
        _currentView?.SetActive(false);
        _currentView = view;
        view.SetActive(true);
        SandboxData.Client?.SendEvent.EventPanelOpened(view.ViewID);
    }

    public void RefreshBadges()
    {
        SoloBadge.Count = DisplayedEvent?.TargetsCollectableCount() ?? 0;
        CompetitionBadge.Text = DisplayedEvent is { TierCollectable: > 0 } ? "!" : "";
    }

    public void RefreshEventTimer()
    {
        // Stops the running countdown first, or two routines would write to the same label.
        _endTimer?.Stop();
        if (DisplayedEvent is { } shown) _endTimer = StartRoutine(CountDown(shown.Week.End));
        else EventTimerText.Caption.Text = "N/A";
    }

    public void RefreshEventTickets() => EventTicketsText.Text = $"{PlayerData.Client?.Events.Tickets}";

    /// <summary>To their counter, if the player looks at where they come from.</summary>
    public void FlyTickets(Component source, int tickets)
    {
        // A source on a hidden tab sends nothing, as its tickets would start from a place the
        // player cannot see.
        if (!source.IsActiveAndEnabled) return;

        // A reward of 50 tickets is passed on as 20, one of 8 as 8. This limits the flight, not
        // the tickets owned.
        var (picture, count) = (EventTickets.GetPicture(), Math.Min(tickets, MostFlyingTickets));
        PAEvents.SetupEventReward(source.Object, Parameters.PlayerRewardType.EventTickets, picture, count, isResource: false);
        PAEvents.SpawnEventReward();
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        if (TutorialTrigger.IsActive) TutorialShowTrigger?.Invoke();
    }

    protected override void OnHideStart()
    {
        _endTimer?.Stop();
        // Asked before the base class hides the panel. Hiding a panel that is not visible reports
        // no closing.
        if (IsVisible) SandboxData.Client?.SendEvent.EventPanelClosed();
        base.OnHideStart();
    }

    /// <summary>
    /// The indices must match the order in which AddTabs adds the tabs.
    /// </summary>
    private void ShowSolo() => ShowTab(0, SoloView);
    private void ShowCompetition() => ShowTab(1, CompetitionView);
    private void ShowShop() => ShowTab(2, EventShopView);
    private void ShowInfo() => Dialog.Show(Dialog.EventInfo);

    private void ShowTab(int index, UIEventView view)
    {
        ChangeView(view);
        TabController.ActivateTab(index);
    }

    private void WriteHead()
    {
        if (DisplayedEvent is not { } shown)
        {
            Frame.Title.Say("General/EVENTS_TEXT");
            return;
        }
        // League IDs count from 1 and the list from 0, so league 3 is entry 2.
        var league = EventParameters.Current.EventLeagues[shown.LeagueInfo.ID - 1];
        Frame.Title.Say(Term.Of(() => $"{Texts.Translate(shown.Info.Localization)} - {Texts.Translate(league.Localization)}"));
        Frame.Window!.Sign.Sprite = AssetManager.Instance.Graphic.GetIcon(EventUtilities.GetEventIconFromString(shown.Info.HUDIcon));
    }

    private IEnumerator<Wait?> CountDown(Timestamp end)
    {
        // The time left is worked out from the clock at each pass, so late wake-ups do not add up.
        // For a week already over, the loop is skipped and the end is shown at once.
        while (end - Timekeeper.CurrentPhysicsStamp is { IsPositive: true } left)
        {
            EventTimerText.Show(left);
            yield return Wait.Seconds(1);
        }
        EventTimerText.Show(QelTimespan.Zero);
        EventTimerText.Caption.Say("General/TIME_ENDED_TEXT");
    }
}
