/*
 * Builds the dialog's frame, tabs, badges and two pages, and offers previews filled with sample
 * data. The tab buttons go through ShowJobs and ShowContracts to UpdateTabs in the other half of
 * the class, which switches the pages. The previews change the sample company first and open the
 * screen afterwards, so that it is drawn with the changed data.
 */
using Client.Contracts;
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Tutorial.Targets;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;

namespace Client.Jobs;

public sealed partial class UIJobsContractsPanel
{
    [Screen(ScreenOrder.Dialogs)]
    public static UIJobsContractsPanel Create(Spot parent)
    {
        var frame = Frame.Wide(parent, "Jobs/TITLE", "ClipboardCheck");
        var panel = frame.Dress(new UIJobsContractsPanel());
        frame.CloseKey!.Object.Add(new TutorialEntityComponent { Key = "GoalsContractsExit" });

        var tabs = frame.AddTabs();
        panel.JobsTab = QelTab.Create(tabs, "General/GOALS_TEXT", "ClipboardCheck").Wide(230);
        panel.ContractsTab = QelTab.Create(tabs, "General/CONTRACTS_TEXT", "FileSign").Wide(230);
        panel.JobsTab.Button.Clicked.Bind(panel.ShowJobs);
        panel.ContractsTab.Button.Clicked.Bind(panel.ShowContracts);
        panel.JobsBadgeText = panel.JobsTab.BadgeParent!.Get<Badge>()!;
        panel.ContractsBadgeText = panel.ContractsTab.BadgeParent!.Get<Badge>()!;

        panel.JobsView = UIJobsView.Create(frame.Content);
        // Hidden to match _activeTab, which starts as Jobs. The restriction element sits on the
        // tab but is handed to the view, where ActivateTab refreshes it.
        panel.ContractsView = UIContractsView.Create(frame.Content, UILevelRestrictedElement.Create(panel.ContractsTab)).Hidden();
        panel.ContractsLock = Marker.Create(panel.ContractsTab, Tone.Grey, "Lock").At(Alignment.UpperRight, -10, -10, 32, 32).Free();
        return panel;
    }

    [Preview("jobs")]
    private static void ShowSomeDone()
    {
        var goals = Sample.Company().Player!.LevelGoals.First(static entry => !entry.Value.RewardCollected).Value.GoalList;
        // The first job is made complete and the last one half done, rounded down: a requirement
        // of 7 gets 3. With a single job the second line would win.
        goals[0].Tasks.ForEach(static task => task.Count = task.Requirement);
        goals[^1].Tasks.ForEach(static task => task.Count = task.Requirement / 2);
        Sample.Screen<UIJobsContractsPanel>().Show();
    }

    [Preview("jobs-late")]
    private static void ShowLargeNumbers()
    {
        // Leaves about a seventh to do: 7000 gives 6000. A requirement under 7 loses nothing to
        // the integer division and comes out complete.
        foreach (var task in Sample.Company(level: 60).Player!.LevelGoals[60].GoalList.SelectMany(static goal => goal.Tasks))
            task.Count = task.Requirement - task.Requirement / 7;
        Sample.Screen<UIJobsContractsPanel>().Show();
    }

    [Preview("jobs-done")]
    private static void ShowAllDone()
    {
        foreach (var goals in Sample.Company(level: 4).Player!.LevelGoals.Values) goals.Complete();
        Sample.Screen<UIJobsContractsPanel>().Show();
    }

    [Preview("contracts")]
    private static void ShowOfferedAndRunning()
    {
        var company = Sample.Company();
        UIContractsView.AddSample(company, slot: 0, share: null);
        UIContractsView.AddSample(company, slot: 1, share: 0.7f);
        var panel = Sample.Screen<UIJobsContractsPanel>();
        // Choosing the tab before Show is enough, because Show applies the active tab again; it
        // falls back to jobs if contracts are restricted.
        panel.ShowContracts();
        panel.Show();
    }

    [Preview("contracts-over")]
    private static void ShowFinished()
    {
        var company = Sample.Company(level: 22);
        UIContractsView.AddSample(company, slot: 0, share: 1);
        UIContractsView.AddSample(company, slot: 1, share: 0).Expire();
        var panel = Sample.Screen<UIJobsContractsPanel>();
        panel.ShowContracts();
        panel.Show();
    }

    private void ShowJobs() => UpdateTabs((int)Tabs.Jobs);
    private void ShowContracts() => UpdateTabs((int)Tabs.Contracts);
}
