/*
 * Keeps the alliance's project page current while it is open. OnEnabled subscribes to the alliance
 * events, draws the page through RefreshView and starts UpdateTimers, which rewrites the times
 * once a second; OnDisabled unsubscribes. RefreshView chooses between the running view with its
 * tasks and the ended view with rewards to collect. It also records in _hadEnded which state it
 * drew, and the timer uses that to notice the end of the project without an event.
 */
using Client.Alliances.Editing;
using Client.Interface.Tooltips;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Logs;
using Engine.Running;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Alliances.Projects;

/// <summary>The week's project: the tasks that bring points, and the rewards that the points bring.</summary>
public sealed partial class UIAlliancesProject : AlliancePage
{
    public const string ViewID = "AlliancesProjectView";

    public UIAlliancesLogoElement LogoElement = null!;
    public Label CollectDescText = null!, TimeRemainingText = null!;
    public SceneObject InProgressElements = null!, EndedElements = null!;
    public Key InfoButton = null!;

    /// <summary>
    /// HasEnded as it was at the last RefreshView. UpdateTimers compares it with the present value.
    /// </summary>
    private bool _hadEnded;

    /// <summary>
    /// Looked up at each use, so a replaced project is picked up at once. Null without player data
    /// or without a project.
    /// </summary>
    private static PlayerAllianceProject? Project => PlayerData.Client?.AllianceProject;

    public void RefreshView()
    {
        if (Project is not { } project)
        {
            Logger.LogError("PlayerAllianceProject in PlayerData is null! Unable to refresh Project view.");
            return;
        }

        _hadEnded = project.HasEnded;
        // An ended project with nothing left to collect keeps the running layout, where the time
        // text then says that it is over.
        var waitsToBeCollected = project is { HasEnded: true, HasUncollectedRewards: true };
        EndedElements.SetActive(waitsToBeCollected);
        InProgressElements.SetActive(!waitsToBeCollected);
        CollectDescText.SetActive(!waitsToBeCollected);
        if (waitsToBeCollected) RefreshProjectEndButton();
        else RefreshTasks();
        RefreshProgress();
        WriteTimes(project);
    }

    public void OnReceiveProjectRewards()
    {
        // A closed page needs no redraw here, since OnEnabled draws it afresh.
        if (Object.ActiveInHierarchy) RefreshView();
    }

    protected override void OnEnabled()
    {
        Log.Line("UIAlliancesProject - Alliance project window opened.");
        // Each handler added here is removed in OnDisabled. One forgotten there would be added
        // again at the next opening and run twice.
        AllianceEventHandling.AllianceProjectProgressed += RefreshProgress;
        AllianceEventHandling.AllianceProjectSwitched += HandleProjectSwitched;
        AllianceEventHandling.AllianceTaskChanged += HandleTasksChanged;
        AllianceEventHandling.AllianceTaskReceived += HandleTasksChanged;
        AllianceEventHandling.TaskProgressIncreased += RefreshTasks;

        // The page that was open last wakes with the panel, also when the player has left his alliance since.
        if (AllianceData.Client is not { } alliance) return;

        LogoElement.SetLogoData(alliance.Logo);
        // Comes before the timer starts, because the timer's first pass already compares with the
        // _hadEnded that is set here.
        RefreshView();
        StartRoutine(UpdateTimers());
        TutorialTrigger.ViewShown(ViewID);
    }

    protected override void OnDisabled()
    {
        AllianceEventHandling.AllianceProjectProgressed -= RefreshProgress;
        AllianceEventHandling.AllianceProjectSwitched -= HandleProjectSwitched;
        AllianceEventHandling.AllianceTaskChanged -= HandleTasksChanged;
        AllianceEventHandling.AllianceTaskReceived -= HandleTasksChanged;
        AllianceEventHandling.TaskProgressIncreased -= RefreshTasks;
    }

    protected override void OnLanguageChanged()
    {
        // Without a project RefreshView would log an error, and a change of language is no reason
        // for one.
        if (Project is not null) RefreshView();
    }

    /// <summary>
    /// The menu is closed because it may offer a task of the project as it was before.
    /// </summary>
    private void HandleProjectSwitched()
    {
        RefreshView();
        ContextMenu.Hide();
    }

    private void HandleTasksChanged()
    {
        RefreshTasks();
        RefreshProgress();
        ContextMenu.Hide();
    }

    private IEnumerator<Wait?> UpdateTimers()
    {
        // The project is fetched again on each pass. Once it is null the loop ends, and the next
        // OnEnabled starts a new one.
        while (Project is { } project)
        {
            // RefreshView brings _hadEnded up to date, so the full redraw happens once per change
            // and the following passes write times again.
            if (project.HasEnded != _hadEnded) HandleProjectSwitched();
            else WriteTimes(project);
            yield return Wait.Seconds(1);
        }
    }

    private void WriteTimes(PlayerAllianceProject project)
    {
        var left = project.GetTimeLeft();
        TimeRemainingText.Text = left.IsPositive
            ? Term.Of("Alliance/PROJECT_ENDS_TEXT_PARAMS_0", left.ToStringLocalizedReadableShortPartial()).Text
            : Texts.Translate("Projects/ENDED");
        if (project.TaskInProgress is { } task) WriteTaskDetails(project, task);
        // The tiles get the project's time left and cap it at their own task's limit.
        foreach (var tile in TaskLoopGridView.Rows) tile.QuickUpdateTimeText(left);
    }

    private void ShowInformation() => Explain(
        InfoButton,
        $"{Texts.Translate("Alliance/PROJECT_INFO_BUTTON_TEXT_1")}\n\n{Texts.Translate("Alliance/PROJECT_INFO_BUTTON_TEXT_2")}",
        UIPivot.Left);
}
