/*
 * Shows the player's progress in an event and lets targets be claimed. Redraw fills the banner,
 * the points and the targets, while RefreshObjectives fills the lower part with objectives or with
 * news of the next event. ChooseObjectives only stores a list, and RefreshObjectives shows it
 * while the page is active, so OnEnabled runs both refreshes to catch up with what changed while
 * it was hidden. A claim goes to the server and turns the spinner on; turning it off is left to
 * whoever handles the answer.
 */
using Client.Hud;
using Client.Interface.Lists;
using Client.Leaderboards;
using Client.LiveEvents.Objectives;
using Client.Services.Analytics;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.LiveEvents;
using Simulation.Localization;
using Simulation.Model;

namespace Client.LiveEvents;

/// <summary>The player's points on the way from target to target, and what brings more.</summary>
public sealed partial class UIEventSolo : UIEventView
{
    public OwnCompanyBanner Company = null!;
    public Label PlayerScoreText = null!, ObjectivesHeading = null!, NextEventText = null!;
    public Image Guide = null!, PendingObject = null!;
    public MilestoneTrack Track = null!;
    public List<UIEventSoloRewardElement> RewardElements = [];
    public RowList<UIEventObjectiveElement> Objectives = null!;

    /// <summary>In place of the objectives when the event is over.</summary>
    public Empty Over = null!;

    private List<ObjectiveComposite> _objectives = [];
    /// <summary>
    /// Set by CreateObjectives and used up by the next refresh that really shows the list, which
    /// then begins at its start. ChooseObjectives alone leaves it as it is.
    /// </summary>
    private bool _hasNewObjectives;
    private Routine? _nextTimer;

    public override string ViewID => "EventSoloView";

    /// <summary>The tickets of a target were asked for, and the server hasn't answered yet.</summary>
    [NotAuthored]
    public bool IsPending { get => PendingObject.Object.ActiveSelf; set => PendingObject.SetActive(value); }

    public void CreateObjectives(EventData data)
    {
        ChooseObjectives(data);
        _hasNewObjectives = true;
    }

    /// <summary>With the player's level and country there comes more that brings points.</summary>
    public void ChooseObjectives(EventData data)
    {
        var isLive = UIEventPanel.DetermineState(data) == UIEventPanel.State.Active;
        _objectives = isLive ? ObjectiveComposing.Compose(data.LeagueInfo.Objectives) : [];
    }

    public void RefreshObjectives()
    {
        // Leaving here keeps _hasNewObjectives, so a list that arrives while the page is hidden
        // still begins at its start once OnEnabled calls this.
        if (!IsActiveAndEnabled || DisplayedEvent is not { } shown) return;

        // Asked again, as the event may have ended since _objectives was chosen.
        var isLive = UIEventPanel.DetermineState(shown) == UIEventPanel.State.Active;
        Objectives.Show(isLive ? _objectives : [], static (tile, composite) => tile.Set(composite), fromStart: _hasNewObjectives);
        _hasNewObjectives = false;
        ObjectivesHeading.SetActive(isLive);
        Guide.SetActive(isLive);
        Over.SetActive(!isLive);

        // The old countdown has to stop before the text is cleared, or it would write into it
        // again, and before the return below, or it would run on behind a live event.
        _nextTimer?.Stop();
        NextEventText.Text = "";
        if (isLive) return;

        // Three cases: another event is live already, a known one is counted down to, or there is
        // neither and the text stays empty.
        if (IsNextRunning)
        {
            // with nothing left to collect, the hint above says it all
            if (!shown.IsObsolete()) NextEventText.Say("LiveEvents/NEXT_IS_RUNNING");
        }
        else if (Rules.NextEvent() is { } next) _nextTimer = StartRoutine(CountDown(next.GetStart()));
    }

    // one of her is enough
    protected override void OnFrame() => Guide.Enabled = !TutorialDialogManager.IsAnyoneSpeaking;

    protected override void OnEnabled()
    {
        if (DisplayedEvent is { IsSeen: false } unseen) MarkAsSeen(unseen);
        Redraw();
        RefreshObjectives();
        AnalyticsManager.SoloEventTabOpened(DisplayedEvent);
        TutorialTrigger.ViewShown(ViewID);
    }

    protected override void OnDisabled()
    {
        UIEventPanel.Current?.RefreshBadges();
        // Nothing is lost by this, since OnEnabled starts a new countdown through
        // RefreshObjectives.
        _nextTimer?.Stop();
    }

    protected override void Redraw()
    {
        Company.Show(Player);
        Company.Banner.Sentence.Say(GetHint("Event/SOLO_DESC"));
        PlayerScoreText.Text = LocalizationHelper.Format(DisplayedEvent?.Points ?? 0);
        if (DisplayedEvent is { } shown) ShowTargets(shown);
    }

    private static void MarkAsSeen(EventData data)
    {
        // Set here without waiting for the server, so that opening the page again doesn't report
        // the event twice. The icon is refreshed after it because it is drawn from the same data.
        data.IsSeen = true;
        ResourceUIHandler.Current?.EventIcon.Refresh(data);
        Send.EventSeen(data.Info.ID);
        AnalyticsManager.EventSeen();
    }

    private void ShowTargets(EventData data)
    {
        // The id is kept for the claims below: a tap then claims from the event that was drawn,
        // even if another is displayed by that time.
        var (id, targets) = (data.Info.ID, data.LeagueInfo.Targets);
        Track.ShowProgress(data.Points, targets.ConvertAll(static target => (long)target.Points));
        foreach (var (index, target) in targets.Index())
        {
            // Needs an element and an entry in TargetsCollected for each target; a missing one
            // would throw.
            var element = RewardElements[index];
            // Collected comes first, since such a target has enough points too and would be
            // offered again. With 500 points and targets at 300 (collected), 500 and 800, they
            // show as claimed, claimable and unclaimable.
            if (data.TargetsCollected[index]) element.SetClaimed(target);
            else if (data.Points < target.Points) element.SetUnclaimable(target);
            else element.SetClaimable(target, () => Claim(id, index));
        }
    }

    private void Claim(int eventID, int target)
    {
        Send.EventTargetCollect(eventID, target);
        IsPending = true;
    }

    private void HideTooltip(Vector2 position) => Objectives.Rows.FirstOrDefault()?.TooltipTarget.ScrollHide();

    private IEnumerator<Wait?> CountDown(Timestamp start)
    {
        // The time left is worked out from the clock on each round, so waits that take a little
        // longer than a second don't add up to an error.
        while (start - Timekeeper.CurrentPhysicsStamp is { IsPositive: true } left)
        {
            NextEventText.Text = Term.Of("General/EVENT_COMPETITIVE_NEW_EVENT_IN_PARAM_0", left.ToStringLocalizedReadableShortPartial()).Text;
            yield return Wait.Seconds(1);
        }
        NextEventText.Text = "";
    }
}
