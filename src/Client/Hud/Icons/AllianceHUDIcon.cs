/*
 * Runs the alliance key of the HUD: its badge, its task timer and what a tap leads to. Initialize
 * binds the restriction, refreshes once and starts the timer routine. UpdateTimerAction works out
 * badge and timer from the client's current data, and Refresh goes through it, so a progress event
 * needs no data of its own. AllianceMembersChanged is the one state kept here. The handlers added
 * in OnCreated are taken off again in OnDestroyed.
 */
using Client.Alliances;
using Client.Flows;
using Client.Interface.Dialogs;
using Client.Services.Notifications;
using Client.Widgets;
using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Client.Hud.Icons;

/// <summary>Leads to the alliance, or to the office that it needs, and counts down the player's task.</summary>
public sealed class AllianceHUDIcon : RestrictedHUDIcon
{
    public override int AllowedLevel => Parameters.Current.AllianceOfficeLevelInfos[0].UnlockPlayerLevel;
    public override string RestrictedName => Texts.Translate("Alliance/ALLIANCES_TEXT");

    /// <summary>The player has joined or left, and hasn't looked at the alliances since.</summary>
    public bool AllianceMembersChanged
    {
        get;
        set
        {
            field = value;
            UpdateBadge();
            if (UIAlliancesPanel.Current is not { } panel) return;

            // Taken off before it is added, so setting true twice still leaves one subscription,
            // and setting false leaves none.
            panel.OnShow -= OnPanelShown;
            if (value) panel.OnShow += OnPanelShown;
        }
    }

    /// <summary>Only members have a page for it, though whoever leaves keeps his project.</summary>
    private static PlayerAllianceProject? Project => PlayerData.Client is { Alliance: not null } member ? member.AllianceProject : null;

    private static TaskProgressData? Task => Project?.TaskInProgress;

    public static AllianceHUDIcon Create(Spot place) => Create(place, new AllianceHUDIcon(), Tone.Teal, "Alliance/ALLIANCES_TEXT", doHide: true);

    public void Initialize()
    {
        restrictedElement.Set(this);
        Refresh();
        StartTimerUpdateRoutine();
        FadeIn();
    }

    public override void Refresh()
    {
        restrictedElement.Refresh();
        UpdateTimerAction();
    }

    public override void UpdateTimerAction()
    {
        // A task also ends by running out of time.
        UpdateBadge();
        // A restricted icon counts as having no task, which hides the timer below.
        var task = IsRestricted ? null : Task;
        // A null task fails the pattern, so Timer.Write is reached only with a task that has time
        // left.
        var isRunning = task is { IsComplete: false } && task.GetTimeLeft().IsPositive;
        Timer.SetActive(isRunning);
        if (isRunning) Timer.Write(task!.GetTimeLeft(), task.Variant.Limit);
    }

    public override void TapElement()
    {
        if (IsRestricted) return;

        // A missing sandbox counts as having no office. The player is then taken to the build
        // screen and told why.
        if (SandboxData.Client?.AllianceOffice is not null)
        {
            UIAlliancesPanel.Current?.Show();
            return;
        }

        UIManager.Current?.NavigateToBuild();
        FloatingNotices.Answer("Alliance/OFFICE_FIRST");
    }

    protected override void OnCreated()
    {
        AllianceEventHandling.AllianceMemberLeft += OnMemberLeft;
        AllianceEventHandling.ClientJoinedAlliance += OnJoined;
        AllianceEventHandling.TaskProgressIncreased += Refresh;
    }

    protected override void OnDestroyed()
    {
        AllianceEventHandling.AllianceMemberLeft -= OnMemberLeft;
        AllianceEventHandling.ClientJoinedAlliance -= OnJoined;
        AllianceEventHandling.TaskProgressIncreased -= Refresh;
        StopTimerUpdateRoutine();
    }

    /// <summary>
    /// Any one of the three reasons is enough. A null Task or Project matches no pattern, so for a
    /// player without an alliance only the membership change can light the badge.
    /// </summary>
    private void UpdateBadge() => SetBadgeActive(
        AllianceMembersChanged || Task is { IsExpired: true } or { IsComplete: true } || Project is { HasEnded: true, HasUncollectedRewards: true });

    private void OnJoined() => AllianceMembersChanged = true;
    /// <summary>
    /// Goes through the setter, which also ends this subscription and updates the badge.
    /// </summary>
    private void OnPanelShown(UIDialog panel) => AllianceMembersChanged = false;

    /// <summary>
    /// The event carries the ID of whoever left; only the client's own leaving marks the icon.
    /// </summary>
    private void OnMemberLeft(string profileID)
    {
        if (profileID == PlayerData.Client?.ID) AllianceMembersChanged = true;
    }
}
