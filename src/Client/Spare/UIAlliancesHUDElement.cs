/*
 * Puts a square key to the alliances on a HUD and keeps its crown, badge and time plate in step
 * with the player's state. Create builds the parts, and Init must run before the clock does
 * anything. From then on alliance events and the setter of HasLeftOrJoined steer the badge,
 * Refresh chooses the crown, and OnFrame calls UpdateTime once a second. The flag behind the badge
 * stays up until the alliances panel is shown.
 */
using Client.Alliances;
using Client.Flows;
using Client.Hud.Icons;
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Time;
using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Client.Spare;

/// <summary>A key to the alliances that any HUD can hold: a crown, a badge, and the time that is left for the player's task.</summary>
public sealed class UIAlliancesHUDElement : HUDLock<UIAlliancesHUDElement>
{
    private const float UpdateFreqSec = 1;

    public Badge TagParent = null!;
    public TimePlate TimeParent = null!;
    public Image GrayedOutCrown = null!, AnimatedCrown = null!;

    private Metronome _updateTimer = new(UpdateFreqSec);
    /// <summary>
    /// Null until Init, so OnFrame ticks without effect before that.
    /// </summary>
    private Action? _doTimedUpdate;
    private bool _hasLeftOrJoined;

    public override int AllowedLevel => Parameters.Current.AllianceOfficeLevelInfos[0].UnlockPlayerLevel;
    public override string RestrictedName => Texts.Translate("Alliance/ALLIANCES_TEXT");

    /// <summary>Until the player has looked at the alliances.</summary>
    public bool HasLeftOrJoined
    {
        set
        {
            _hasLeftOrJoined = value;
            ShowBadge(value);
            // Removing the handler first keeps a single subscription, however often the flag is
            // set.
            UIAlliancesPanel.Current?.OnShow -= OnPanelShown;
            UIAlliancesPanel.Current?.OnShow += OnPanelShown;
        }
    }

    private static TaskProgressData? Task => PlayerData.Client?.AllianceProject?.TaskInProgress;

    public static UIAlliancesHUDElement Create(Spot place)
    {
        var key = Key.CreateSquare(place, Tone.Teal, "").Sized(96, 96).WithName("Alliance/ALLIANCES_TEXT");
        var element = new UIAlliancesHUDElement
        {
            RestrictedElement = UILevelRestrictedElement.Create(key),
            GrayedOutCrown = Part.Picture(key.Content, "solid/Crown/grey").Sized(64, 64),
            AnimatedCrown = Part.Picture(key.Content, "solid/Crown/gold").Sized(64, 64),
            TagParent = Badge.Create(key),
            TimeParent = TimePlate.Create(key),
        };
        key.Calling(element.TapElement);
        return key.Object.Add(element);
    }

    public override void Init()
    {
        _doTimedUpdate = UpdateTime;
        base.Init();
    }

    public override void Refresh()
    {
        // Besides the flag, a task that has expired or is complete also lights the badge.
        ShowBadge(_hasLeftOrJoined || Task is { IsExpired: true } or { IsComplete: true });
        base.Refresh();
        GrayedOutCrown.SetActive(IsRestricted);
        AnimatedCrown.SetActive(!IsRestricted);
    }

    public void TapElement()
    {
        if (IsRestricted) return;
        // Without an alliance office, the tap leads to building instead of to the panel.
        if (SandboxData.Client?.AllianceOffice is null) UIManager.Current?.NavigateToBuild();
        else UIAlliancesPanel.Current?.Show();
    }

    public void UpdateTime()
    {
        // Zero stands for a locked key, no alliance data, no task or a completed one, and hides
        // the plate. A positive time implies that a task was matched, which the Task! below relies
        // on.
        var left = !IsRestricted && AllianceData.Client is not null && Task is { IsComplete: false } task ? task.GetTimeLeft() : QelTimespan.Zero;
        TimeParent.SetActive(left.IsPositive);
        if (left.IsPositive) TimeParent.Write(left, Task!.Variant.Limit);
    }

    protected override void OnCreated()
    {
        AllianceEventHandling.AllianceMemberLeft += OnAllianceMemberLeft;
        AllianceEventHandling.ClientJoinedAlliance += OnClientJoinedAlliance;
        AllianceEventHandling.TaskProgressIncreased += Refresh;
    }

    protected override void OnDestroyed()
    {
        // These events outlive the element, so a handler left behind would go on calling it after
        // its end.
        AllianceEventHandling.AllianceMemberLeft -= OnAllianceMemberLeft;
        AllianceEventHandling.ClientJoinedAlliance -= OnClientJoinedAlliance;
        AllianceEventHandling.TaskProgressIncreased -= Refresh;
        UIAlliancesPanel.Current?.OnShow -= OnPanelShown;
    }

    protected override void OnFrame()
    {
        if (_updateTimer.Advance()) _doTimedUpdate?.Invoke();
    }

    private void ShowBadge(bool isShown) => TagParent.Text = isShown ? Texts.Translate("Utility/NOTIFY_CHARACTER") : "";
    private void OnClientJoinedAlliance() => HasLeftOrJoined = true;
    /// <summary>
    /// Lowers only the flag; the badge is written again at the next Refresh or change of
    /// HasLeftOrJoined.
    /// </summary>
    private void OnPanelShown(UIDialog panel) => _hasLeftOrJoined = false;

    private void OnAllianceMemberLeft(string profileID)
    {
        // Other members may leave too; only the player's own departure counts.
        if (profileID == PlayerData.Client?.ID) HasLeftOrJoined = true;
    }
}
