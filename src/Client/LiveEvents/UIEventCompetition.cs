/*
 * Shows the ranking of the displayed event and lets the player collect the tickets of a tier.
 * Enabling the view asks the server for the leaderboard and draws what is held so far; SetData
 * later brings the rows, redraws and scrolls to the player. The rows and the player's own row are
 * set and cleared together, so a known player implies a known leaderboard. A collection locks the
 * tiers through the pending flag until IsPending is set to false from outside.
 */
using Client.Hud;
using Client.Interface.Lists;
using Client.Leaderboards;
using Client.Services.Analytics;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Goals;
using Simulation.LiveEvents;
using Simulation.Localization;

namespace Client.LiveEvents;

/// <summary>The ranking of the player's league, and the tiers that pay tickets when the event is over.</summary>
public sealed partial class UIEventCompetition : UIEventView
{
    public OwnCompanyBanner Company = null!;
    public Label PlayerScoreText = null!, PlayerRankText = null!, TierHeaderText = null!;
    public Image PlayerTierImage = null!, PendingObject = null!;
    public Key FindKey = null!;
    public RowList<UIEventScoreItem> Scores = null!;

    /// <summary>The best first.</summary>
    public List<UIEventTierItem> TierItems = [];

    private List<EventLeaderboardEntry>? _leaderboard;
    private EventLeaderboardEntry? _player;
    private bool _isPending;

    public override string ViewID => "EventCompetitionView";

    /// <summary>The tickets of a tier were asked for. Any answer of the server ends that, and the wait for the first rows too.</summary>
    [NotAuthored]
    public bool IsPending
    {
        get => _isPending;
        set
        {
            _isPending = value;
            // The setter moves flag and picture together. ForgetLeaderboard and OnTierTapped write
            // the field directly, since the first shows the picture without a collection under way
            // and the second locks the tiers without the picture.
            PendingObject.SetActive(value);
        }
    }

    /// <summary>
    /// Tier 1 is the last item and, with five items, tier 5 the first. Tiers start at 1, as [^0]
    /// lies outside the list.
    /// </summary>
    public UIEventTierItem GetTierItem(int tier) => TierItems[^tier];

    public void SetData(int eventID, List<EventLeaderboardEntry> entries)
    {
        // The var pattern matches null too, so rows are also dropped when no event is displayed.
        if (DisplayedEvent?.Info.ID is var shownID && shownID != eventID)
        {
            Logger.LogWarning($"UIEventCompetition got leaderboard for event {eventID} but is currently showing event {shownID}, discarding");
            return;
        }
        (_leaderboard, _player) = (entries, entries.Find(static entry => entry.Profile.ID == Player.ID));
        // The list needs its new rows before it can scroll to one of them.
        Redraw();
        ScrollToPlayer();
    }

    /// <summary>The rows of one event must not pass for those of the next.</summary>
    public void ForgetLeaderboard()
    {
        (_leaderboard, _player, _isPending) = (null, null, false);
        // Shows the wait for the first rows, although no collection is pending. SetData does not
        // hide it; that takes IsPending = false.
        PendingObject.SetActive(true);
    }

    public void FindPlayer()
    {
        ScrollToPlayer();
        AnalyticsManager.EventLeaderboardFindPlayerClicked();
    }

    public bool TryGetPlayerIndex(out int index)
    {
        // The index is -1 and the result false while there are no rows or the player is not among
        // them.
        index = _player is null ? -1 : _leaderboard!.IndexOf(_player);
        return index >= 0;
    }

    protected override void OnEnabled()
    {
        // Asked for at each enabling, so a held ranking is shown at once and replaced when the
        // answer comes.
        if (DisplayedEvent is { } shown) Send.EventLeaderboard(shown.Info.ID);
        Redraw();
        Send.GoalInvokeTaskAction(GoalSystem.HardCoded.Actions.ViewCompetition);
        AnalyticsManager.EventLeaderboardOpened();
        TutorialTrigger.ViewShown(ViewID);
    }

    protected override void OnDisabled() => UIEventPanel.Current?.RefreshBadges();

    protected override void Redraw()
    {
        ShowPlayer();
        Company.Banner.Sentence.Say(GetHint("Event/COMPETITION_DESC"));
        TierHeaderText.Text = DescribeNextTier();
        Scores.Show(_leaderboard ?? [], static (row, entry) => row.SetItemData(entry));
        for (var tier = 1; tier <= TierItems.Count; tier++) ShowTier(tier);
    }

    private void ShowPlayer()
    {
        Company.Show(Player);
        PlayerScoreText.Text = LocalizationHelper.Format(_player?.Points ?? 0);
        PlayerRankText.Text = _player is null ? "N/A" : $"#{_player.Rank}";
        PlayerTierImage.SetActive(_player is { Tier: > 0 });
        // Tiers count from 1 and the table from 0, so tier 3 takes entry 2. Tier 0 means no tier
        // and must not get here.
        if (_player is { Tier: > 0 }) PlayerTierImage.Sprite = ObjectParams.Current.EventTiers[_player.Tier - 1].Icon;
    }

    /// <summary>A tier may be empty where many share a rank: the next is the one that the row above belongs to.</summary>
    private string DescribeNextTier()
    {
        if (UIEventPanel.DetermineState(DisplayedEvent) != UIEventPanel.State.Active) return "";
        // Rows stand best first, so the last one with a higher tier is the closest above. With
        // rows of tiers 5, 4, 4 and an own tier 2, the second 4 is taken; at 450 points against
        // 300 the text asks for 150.
        if (_player is not { } own || _leaderboard!.FindLast(entry => entry.Tier > own.Tier) is not { } ahead) return "";

        var name = Texts.Translate(Rules.EventTiers[ahead.Tier - 1].Localization);
        return Term.Of("General/EVENT_COMPETITIVE_TIER_IN_POINTS_PARAMS_01", name, LocalizationHelper.Format(ahead.Points - own.Points)).Text;
    }

    private void ShowTier(int tier)
    {
        var (item, isOwn) = (GetTierItem(tier), _player?.Tier == tier);
        item.SetData(tier, () => OnTierTapped(item), () => Focus(item), doShine: tier == TierItems.Count);
        // The glow marks a tier whose tickets can be collected now, so it stays off while a
        // collection is pending.
        item.SetGlow(DisplayedEvent?.TierCollectable == tier && !_isPending);
        item.UpdateSelection(isOwn);
        item.YouElement.SetActive(isOwn);
    }

    private void OnTierTapped(UIEventTierItem item)
    {
        // The rank of the tier's first row, less 1, is its place in the list: rank 11 scrolls to
        // row 10. A tier without rows scrolls to the end, and an empty list gives -1, which
        // ScrollTo raises to 0.
        if (_leaderboard is { } rows) ScrollTo(rows.Find(entry => entry.Tier == item.Tier)?.Rank - 1 ?? rows.Count - 1, rowsAbove: 0);
        // A tap on any tier scrolls, but it collects just the tier that is due, and not again
        // while an answer is awaited.
        if (_isPending || DisplayedEvent is not { } shown || shown.TierCollectable != item.Tier) return;

        Send.EventTierCollect(shown.Info.ID);
        ResourceUIHandler.Current?.EventIcon.Refresh();
        item.SetGlow(false);
        _isPending = true;
    }

    private void Focus(UIEventTierItem chosen)
    {
        // This choice lasts until the next Redraw, which marks the player's own tier again.
        foreach (var item in TierItems) item.UpdateSelection(item == chosen);
    }

    private void ScrollToPlayer()
    {
        // Three rows stay visible above the player: index 10 scrolls to row 7, index 1 to row 0.
        if (TryGetPlayerIndex(out var index)) ScrollTo(index, rowsAbove: 3);
    }

    private void ScrollTo(int index, int rowsAbove) => Scores.ScrollTo(Math.Max(0, index - rowsAbove));
}
