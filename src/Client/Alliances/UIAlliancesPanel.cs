/*
 * Runs the alliance window: which page is visible, which tabs are offered and what the HUD shows
 * around it. ChangeView sets _currentView, the page switched on last, and ChangeMode sets _mode,
 * on which the tabs and the close key depend. Show settles both before the base class makes the
 * window visible. Alliance events then close the window, lead to the player's alliance or update
 * the project tag.
 */
using Client.Alliances.Boosts;
using Client.Alliances.Editing;
using Client.Alliances.Members;
using Client.Alliances.Projects;
using Client.Alliances.Search;
using Client.Flows;
using Client.Hud;
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Services.Analytics;
using Client.Sounds;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.Alliances;

/// <summary>All about alliances, on tabs. Which tabs there are depends on whether the player belongs to one.</summary>
public sealed partial class UIAlliancesPanel : UIDialog<UIAlliancesPanel>
{
    /// <summary>
    /// AllianceBonuses offers just boosters and perks, and closing there means going back.
    /// Alliances offers the other pages, depending on membership.
    /// </summary>
    public enum Modes { Alliances, AllianceBonuses }

    public UIAlliancesCreateAndEdit CreateEditView = null!;
    public UIAlliancesMyAlliance MyAllianceView = null!;
    public UIAlliancesProject ProjectView = null!;
    public UIAlliancesMembers MembersView = null!;
    public UIAlliancesSearch SearchView = null!;
    public UIAlliancesBoosters BoostersView = null!;
    public UIAlliancesPerks PerksView = null!;
    public UITabController TabController = null!;
    public UIAlliancesContextMenu ContextMenu = null!;
    public Badge ProjectTag = null!;

    /// <summary>
    /// Null until the first opening. It is kept after closing, so the next ChangeView switches that
    /// page off first.
    /// </summary>
    private AlliancePage? _currentView;
    private Modes _mode;

    /// <summary>Once, at the next opening.</summary>
    [NotAuthored] public Action? OnShowPanel { get; set; }

    /// <summary>Once, when it has closed the next time.</summary>
    [NotAuthored] public Action? OnHidePanel { get; set; }

    /// <summary>After every opening during the guided start.</summary>
    [NotAuthored] public Action? TutorialShowTrigger { get; set; }

    public UIAlliancesDialog Dialog => UIAlliancesDialog.Instance;

    /// <summary>In the order of their tabs.</summary>
    private AlliancePage[] Views => [CreateEditView, MyAllianceView, ProjectView, MembersView, SearchView, BoostersView, PerksView];

    public override void Show(bool visualize = true)
    {
        // The HUD must not make way for an opening that is dropped.
        if (IsShowingDialog || Tweener is { IsTweening: true }) return;

        Logger.Log("UIAlliancesPanel - Alliances panel opened.");
        // The same test as in HasTab, so the page opened first is one that has a tab.
        OpenTab(AllianceData.Client is null ? CreateEditView : MyAllianceView);
        ChangeMode(Modes.Alliances);
        (var listener, OnShowPanel) = (OnShowPanel, null);
        // The property was cleared before this call, so a listener can register another for the
        // next opening without losing it.
        listener?.Invoke();
        base.Show(visualize);
        AnalyticsManager.AlliancePanelOpen();
    }

    public void ShowProjects()
    {
        Show();
        // Show returns early when the window is already open, but the page still changes. Without
        // an alliance the form stays, because the project then has no tab.
        if (AllianceData.Client is not null) OpenTab(ProjectView);
    }

    /// <summary>Shows another page and leaves the tabs as they are.</summary>
    public void ChangeView(AlliancePage targetView)
    {
        // Given the page that is already shown, this switches it off and on again, so that its
        // enabling code runs anew.
        _currentView?.SetActive(false);
        _currentView = targetView;
        targetView.SetActive(true);
    }

    public void OpenTab(AlliancePage view)
    {
        ChangeView(view);
        TabController.ActivateTab(Array.IndexOf(Views, view));
    }

    public void ReturnToMyAlliance()
    {
        // The mode comes first, so that the tab of the page is offered again before OpenTab
        // activates it.
        ChangeMode(Modes.Alliances);
        OpenTab(MyAllianceView);
    }

    public void ChangeMode(Modes mode)
    {
        (GameUIState.VisibleUI, GameUIState.HUDPosition) = mode switch
        {
            Modes.Alliances => (HUDFlags.TopPanel, HUDDisplayInfo.State.Shown),
            Modes.AllianceBonuses => (HUDFlags.AllianceSuppliesWithNotes | HUDFlags.PlayerInfo, HUDDisplayInfo.State.Alliance),
            _ => throw new ArgumentOutOfRangeException(nameof(mode)),
        };
        _mode = mode;
        // Comes after the assignment above, because it passes on the state that was just changed.
        UIGameState.Move(GameUIState);
        // The arrow tells that the key leads back to the alliance here, as ClosePanel does in this
        // mode.
        Frame.CloseKey!.ShowSign(mode == Modes.Alliances ? "CloseThick" : "ArrowULeftTopBold");
        RefreshTabs();
    }

    public void RefreshTabs()
    {
        foreach (var (index, view) in Views.Index()) TabController.TabParentSetActive(index, HasTab(view));
        // In the other mode the tab that carries the tag is hidden. ChangeMode refreshes the tabs
        // on return, which catches up.
        if (_mode == Modes.Alliances) UpdateProjectTag();
        // Tabs that come or go change the space for the rest, so the row is laid out again.
        UiLayout.Rebuild(TabController.Get<UiRect>()!);
    }

    public void UpdateProjectTag()
    {
        if (PlayerData.Client?.AllianceProject is not { } project) return;

        // The first matching case decides. Rewards left from an ended project always call the
        // player; otherwise a task in progress calls only when it has expired or is complete. In
        // the remaining cases it depends on room for points: with a limit of 500, 480 points show
        // the tag and 500 do not.
        var wantsThePlayer = project switch
        {
            { HasEnded: true, HasUncollectedRewards: true } => true,
            { TaskInProgress: { } task } => task.IsExpired || task.IsComplete,
            _ => project.ProjectPoints < Parameters.Current.AllianceProject.PlayerPointLimit,
        };
        ProjectTag.Text = wantsThePlayer ? "!" : "";
    }

    /// <summary>Whoever closes the panel to open another screen wants no step within it.</summary>
    public override void NavigateBack(bool visualize = true)
    {
        // Without animation the whole window goes, even from boosters and perks, where ClosePanel
        // would only step back.
        if (visualize) ClosePanel();
        else Hide(visualize: false);
    }

    /// <summary>From boosters and perks it is a step back.</summary>
    public void ClosePanel()
    {
        if (_mode == Modes.Alliances)
        {
            Hide();
            return;
        }

        ReturnToMyAlliance();
        AudioManager.Current?.PlayOneShot(UIAudioTypes.Close);
    }

    /// <summary>Also what is still opening, which would refuse to go.</summary>
    public void HideWithDialog()
    {
        FinishShow();
        Dialog.FinishShow();
        Dialog.Hide();
        Hide();
    }

    public void OnAllianceMemberLeave(string profileID)
    {
        // The event names the member who left, and only the player's own departure closes the
        // window.
        if (profileID == PlayerData.Client?.ID && IsVisible) HideWithDialog();
    }

    public void OnClientJoinAlliance()
    {
        // A closed window needs nothing, since Show picks the page by membership at the next
        // opening.
        if (!IsVisible) return;

        Dialog.FinishShow();
        Dialog.Hide();
        ReturnToMyAlliance();
    }

    protected override void OnDialogCreated()
    {
        // Zip pairs pages and tabs by position, and each handler keeps its own page.
        foreach (var (view, tab) in Views.Zip(TabController.Bar.Tabs)) tab.Clicked.Add(() => OnTabClicked(view));
        AllianceEventHandling.AllianceMemberLeft += OnAllianceMemberLeave;
        AllianceEventHandling.ClientJoinedAlliance += OnClientJoinAlliance;
        AllianceEventHandling.AllianceTaskChanged += UpdateProjectTag;
        AllianceEventHandling.AllianceTaskReceived += UpdateProjectTag;
        AllianceEventHandling.TaskProgressIncreased += UpdateProjectTag;
    }

    protected override void OnDestroyed()
    {
        AllianceEventHandling.AllianceMemberLeft -= OnAllianceMemberLeave;
        AllianceEventHandling.ClientJoinedAlliance -= OnClientJoinAlliance;
        AllianceEventHandling.AllianceTaskChanged -= UpdateProjectTag;
        AllianceEventHandling.AllianceTaskReceived -= UpdateProjectTag;
        AllianceEventHandling.TaskProgressIncreased -= UpdateProjectTag;
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        if (TutorialTrigger.IsActive) TutorialShowTrigger?.Invoke();
    }

    protected override void OnHideEnd(bool visualize)
    {
        Logger.Log("UIAlliancesPanel - Alliances panel closed.");
        base.OnHideEnd(visualize);
        // The menu lies on a canvas of its own and would not disappear along with the window's
        // frame.
        ContextMenu.Hide();
        (var listener, OnHidePanel) = (OnHidePanel, null);
        listener?.Invoke();
    }

    private void OnTabClicked(AlliancePage view)
    {
        // Opening the form again would empty it.
        if (view != _currentView) OpenTab(view);
    }

    private bool HasTab(AlliancePage view)
    {
        // Boosters and perks depend on the mode alone. In the Alliances mode a player without an
        // alliance gets the form and the search, and a member gets the search and the three
        // alliance pages.
        if (view == BoostersView || view == PerksView) return _mode == Modes.AllianceBonuses;
        if (_mode == Modes.AllianceBonuses) return false;
        if (view == SearchView) return true;

        return view == CreateEditView ? AllianceData.Client is null : AllianceData.Client is not null;
    }
}
