/*
 * Runs the HUD key for jobs and contracts, together with the plate beside it. Refresh takes a new
 * ContractSummary, and SetProgress draws it and keeps it in _shown. UpdateTimerAction compares a
 * new summary with the kept one and redraws everything only when the counts differ. Job progress
 * comes in through a GoalManager event, held from OnCreated to OnDestroyed.
 */
using Client.Jobs;
using Client.Widgets;
using Engine.Drawing;
using Engine.Interface;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Goals;
using Simulation.Localization;

namespace Client.Hud.Icons;

/// <summary>Leads to jobs and contracts, and says how they stand.</summary>
public sealed class ContractsHUDIcon : RestrictedHUDIcon
{
    public Slider progressBarFill = null!;
    public ParticleSystem progressVFX = null!;
    public UIJobsContractsHUDTipElement TipElement = null!;

    private ContractSummary _shown;

    public override int AllowedLevel => Parameters.Current.PlayerGoalsUnlockLevel;
    public override string RestrictedName => Texts.Translate("General/GOALS_TEXT");

    public static ContractsHUDIcon Create(Spot place)
    {
        var icon = new ContractsHUDIcon { IconType = IconNames.GoalHUDIcon, TipElement = UIJobsContractsHUDTipElement.Create(place) };
        Create(place, icon, Tone.Blue, "General/GOALS_TEXT", doHide: false);
        icon.TipElement.Plate.Clicked.Bind(icon.ShowJobs);
        icon.progressBarFill = AddBar(icon.Key);
        icon.progressVFX = Sparks.Create(icon.progressBarFill);
        return icon;
    }

    public void Initialize()
    {
        FadeIn();
        restrictedElement.Set(this);
        Refresh();
        StartTimerUpdateRoutine();
    }

    public override void Refresh()
    {
        restrictedElement.Refresh();
        SetProgress(ContractSummary.Take());
        TipElement.SetActive(!IsRestricted);
        if (!IsRestricted) TipElement.Refresh();
    }

    public void SetProgress(ContractSummary contracts)
    {
        _shown = contracts;
        Timer.SetActive(contracts.State == ContractUtility.State.OnGoing);
        Timer.Write(contracts.Remaining, contracts.Total);
        // With 2 done, 1 failed and 1 ongoing, Fill is 2 / (2 + 2 + 1) = 0.4.
        progressBarFill.Value = contracts.State == ContractUtility.State.None ? 0 : contracts.Fill;
        UpdateBadge(contracts.NotifyCount);
    }

    public void UpdateBadge(int contractNotifyCount) => ContractSummary.Mark(Badge, contractNotifyCount);

    public void HighlightProgress() => progressVFX.Emit(1);

    public override void UpdateTimerAction()
    {
        // While no contract is ongoing, no time runs, so the cost of a new summary is spared.
        if (_shown.Counts.OnGoing == 0) return;

        // Nobody announces that a contract's time is over.
        var now = ContractSummary.Take();
        // The summary doesn't store Remaining but asks Viewed for it at each read, so the kept one
        // still serves the timer.
        if (now.Counts == _shown.Counts) Timer.Write(_shown.Remaining, _shown.Total);
        else SetProgress(now);
    }

    public override void TapElement()
    {
        if (!IsRestricted) UIJobsContractsPanel.Current?.ShowWhatWaits();
    }

    protected override void OnCreated() => GoalManager.OnJobProgressEvent += OnJobProgress;
    protected override void OnDestroyed() => GoalManager.OnJobProgressEvent -= OnJobProgress;

    /// <summary>The plate beside it names a job.</summary>
    private void ShowJobs()
    {
        if (IsRestricted || UIJobsContractsPanel.Current is not { } panel) return;

        // The tab is set before the panel shows. A tap on the key itself leaves that choice to
        // ShowWhatWaits.
        panel.UpdateTabs((int)UIJobsContractsPanel.Tabs.Jobs);
        panel.Show();
    }

    private void OnJobProgress(GoalSystem.Goals goals, int level)
    {
        HighlightProgress();
        // Job progress leaves the contracts as they were, so their kept count is passed on, while
        // Mark asks for the goals anew. With 2 goals and 1 contract waiting, the badge shows 3.
        if (goals.DoNotify) UpdateBadge(_shown.NotifyCount);
    }
}
