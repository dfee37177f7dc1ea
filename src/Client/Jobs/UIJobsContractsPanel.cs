/*
 * Runs the dialog that holds the jobs page and the contracts page. Prepare calls Init at the jobs
 * loading step, which picks the first tab; after that _activeTab remembers the last one. Show,
 * UpdateTabs and ShowWhatWaits all end in ActivateTab, the one place that switches pages and
 * recounts the badges.
 */
using Client.Contracts;
using Client.Hud.Icons;
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Startup;
using Client.Tutorial;
using Client.Widgets;
using Simulation.Goals;

namespace Client.Jobs;

/// <summary>Jobs on one tab, contracts on the other.</summary>
public sealed partial class UIJobsContractsPanel : UIDialog<UIJobsContractsPanel>
{
    public UIJobsView JobsView = null!;
    public UIContractsView ContractsView = null!;
    public QelTab JobsTab = null!, ContractsTab = null!;
    public Badge JobsBadgeText = null!, ContractsBadgeText = null!;
    public Marker ContractsLock = null!;

    private Tabs _activeTab;

    public enum Tabs { Jobs, Contracts }

    /// <summary>Runs once, when it opens the next time.</summary>
    public Action? OnShowPanel { get; set; }

    /// <summary>Runs whenever it has opened during the guided start.</summary>
    public Action? TutorialShowTrigger { get; set; }

    public void Init()
    {
        // Only the field is set here; the pages follow when Show calls ActivateTab.
        _activeTab = GoalManager.HasCollectedAllRewards() && !ContractsView.IsRestricted ? Tabs.Contracts : Tabs.Jobs;
        JobsView.Init();
        ContractsView.Init();
    }

    public override void Show(bool visualize = true)
    {
        (var listener, OnShowPanel) = (OnShowPanel, null);
        // The property was emptied before this call, so a listener that sets a new one keeps it
        // for the next opening.
        listener?.Invoke();
        ActivateTab();
        base.Show(visualize);
    }

    /// <summary>Opens on the page that has something to collect, for that is what the key's red mark is about; otherwise on the last one.</summary>
    public void ShowWhatWaits()
    {
        // Jobs win when both pages have something waiting. If neither has, the tab is left as it
        // was.
        if (GoalManager.Notify(out _)) UpdateTabs((int)Tabs.Jobs);
        else if (ContractSummary.Take().Counts.Done > 0) UpdateTabs((int)Tabs.Contracts);
        Show();
    }

    public void UpdateTabs(int tab)
    {
        if ((Tabs)tab == _activeTab) return;

        _activeTab = (Tabs)tab;
        ActivateTab();
    }

    public void UpdateBadges(int goals, int contracts)
    {
        (JobsBadgeText.Count, ContractsBadgeText.Count) = (goals, contracts);
        ContractsLock.SetActive(ContractsView.IsRestricted);
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        if (TutorialTrigger.IsActive) TutorialShowTrigger?.Invoke();
    }

    [WorldReady(LoadStep.Jobs)]
    private static void Prepare() => Current?.Init();

    private void ActivateTab()
    {
        ContractsView.TabRestrictedElement.Refresh();
        // The restriction is refreshed just above and overrules the requested tab: asking for
        // contracts while they are restricted ends on jobs.
        if (ContractsView.IsRestricted) _activeTab = Tabs.Jobs;

        var showsJobs = _activeTab == Tabs.Jobs;
        JobsTab.SetActiveTab(showsJobs);
        ContractsTab.SetActiveTab(!showsJobs);
        JobsView.SetActive(showsJobs);
        ContractsView.SetActive(!showsJobs);
        GoalManager.Notify(out var goals);
        UpdateBadges(goals, ContractSummary.Take().NotifyCount);
    }
}
