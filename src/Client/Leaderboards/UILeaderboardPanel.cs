/*
 * Runs the leaderboard dialog: it fills the head, switches between the company and the alliance
 * view and answers taps on rows. Both ways of opening go through Prepare, which ends in the list's
 * SetTarget; that calls back ToggleActiveCategory before it redraws the rows. The chosen board is
 * read from LoopList.CurrentCategory, and the panel keeps no copy. The season timer is started for
 * the alliance board and stopped at the next switch or when the dialog begins to hide.
 */
using Client.Alliances;
using Client.Companies;
using Client.Interface.Dialogs;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Configuration;
using Simulation.Leaderboards;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.Leaderboards;

/// <summary>Where the player's company stands among friends, in its country and in the world, and where the alliances stand.</summary>
public sealed partial class UILeaderboardPanel : UIDialog<UILeaderboardPanel>
{
    /// <summary>
    /// Scores are dealt out by index modulo this number. Of 14 scores, the first point is the mean
    /// of those at 0 and 7, the second of those at 1 and 8. The division drops fractions, and a
    /// point without scores is 0.
    /// </summary>
    private const int ChartPoints = 7;

    public UILoopListViewScores LoopList = null!;
    public UILeaderboardContextMenu ContextMenu = null!;
    public TabBar Tabs = null!;
    public Tab AllianceTab = null!, LocalTab = null!;
    public OwnCompanyBanner PlayerInfoParent = null!;
    public LevelMark PlayerLevel = null!;
    public Label PlayerScoreText = null!, SeasonEndTimeText = null!, NoAllianceText = null!;
    public Key RenameKey = null!;
    public LineChart Chart = null!;
    public bool UseBezier = true;
    public UiRect AllianceHead = null!;
    public UIAllianceInfoLeaderboard AllianceInfoBanner = null!, AllianceLastSeasonWinnerBanner = null!;
    public Empty NoFriends = null!;

    private Routine? _seasonTimer;

    private static PlayerData Player => PlayerData.Client!;

    /// <summary>Each is the mean of every seventh score.</summary>
    public static long[] GetChartValues(IReadOnlyList<long> history) =>
    [
        .. Enumerable.Range(0, ChartPoints)
            .Select(point => history.Where((_, index) => index % ChartPoints == point).ToList())
            .Select(static scores => scores.Count == 0 ? 0 : scores.Sum() / scores.Count),
    ];

    public override void Show(bool visualize = true)
    {
        // A call that comes during the opening or closing animation is dropped, not queued.
        if (IsShowingDialog || Tweener is { IsTweening: true }) return;

        Prepare();
        base.Show(visualize);
    }

    public override void InstantShow(bool visualize = true)
    {
        if (IsShowingDialog) return;

        // Comes first, so that the dialog already has its data when it appears.
        Prepare();
        base.InstantShow(visualize);
    }

    public void Refresh()
    {
        // Nothing is lost by leaving a closed dialog alone, since Prepare fills it anew at the
        // next opening.
        if (!IsVisible) return;

        LoopList.Refresh();
        SetPersonalData();
    }

    public void ToggleActiveCategory(UILoopListViewScores.TargetCategory category)
    {
        var isAlliances = category == UILoopListViewScores.TargetCategory.Alliances;
        // Friends has the value 1, after None, so the difference is the position of the tab: 0 for
        // Friends, 3 for Global.
        Tabs.Choose(category - UILoopListViewScores.TargetCategory.Friends);
        PlayerInfoParent.SetActive(!isAlliances);
        AllianceHead.SetActive(isAlliances);
        ShowFriendsHint();
        // Stopped on each switch, even from the alliance board to itself, so that two timers don't
        // run side by side.
        _seasonTimer?.Stop();
        if (!isAlliances) return;

        _seasonTimer = StartRoutine(CountDownSeason());
        SandboxData.Client?.SendEvent.AllianceProjectLeaderboard();
        AllianceInfoBanner.ShowElements(AllianceData.Client is not null);
        NoAllianceText.SetActive(AllianceData.Client is null);
    }

    public void RefreshAllianceLeaderBoard()
    {
        if (AllianceData.Client is { } own)
        {
            AllianceInfoBanner.SetData(own);
            AllianceInfoBanner.SetRank(LeaderboardManagerClient.MyAllianceRank);
        }
        NoAllianceText.SetActive(AllianceData.Client is null);
        // Without any winner the banner is given the default value.
        AllianceLastSeasonWinnerBanner.SetData(AllianceInfoManager.Client.LastSeasonWinners.FirstOrDefault());
        // The banners above are set even while the dialog is closed; the rows and the player's
        // data only while it is open.
        Refresh();
    }

    public void RefreshSeasonEndTime()
    {
        var now = Timekeeper.CurrentPhysicsStamp;
        // A season ends where the next one starts: in season 12 this is the start of season 13
        // less the present time.
        var left = AllianceProjectData.GetSeasonStart(AllianceProjectData.TimestampToSeasonID(now) + 1) - now;
        SeasonEndTimeText.Text = Term.Of("Alliance/SEASON_ENDS_IN_PARAMS_0", left.ToStringLocalizedReadableShortPartial()).Text;
    }

    public void OnFriendScoreClick(UiRect rect, UILoopListItemScore item)
    {
        // An empty row, the player's own row and a second tap on the row that has the menu all
        // close it.
        if (item.Data is not { IsSelf: false } row || ContextMenu.IsSameTarget(rect))
        {
            ContextMenu.Hide();
            return;
        }
        // Show returns at once if the menu is already open, so the sound for its move to another
        // row is played here.
        if (ContextMenu.IsVisible) AudioManager.Current?.PlayOneShot(UIAudioTypes.ContextMenuOpen);
        // An alliance can only be looked at, a company only removed. SetItemData lets just friends
        // and the player be tapped among companies, and the player was sent away above, so a
        // company that gets here is a friend.
        if (row.AllianceInfo is { } alliance) ContextMenu.SetData(rect, null, () => ShowAlliance(alliance));
        else ContextMenu.SetData(rect, () => RemoveFriend(row.PlayerID), null);
        ContextMenu.Show();
    }

    public void RenameClicked() => UICompanyInformationDialog.Current?.Show();

    /// <summary>
    /// Subscribed only while enabled; OnDisabled has to undo exactly this, or the event would go on
    /// calling a disabled panel.
    /// </summary>
    protected override void OnEnabled() => AllianceEventHandling.ClientJoinedAlliance += RefreshAllianceLeaderBoard;
    protected override void OnDisabled() => AllianceEventHandling.ClientJoinedAlliance -= RefreshAllianceLeaderBoard;
    protected override void OnLanguageChanged() => Refresh();

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        // only now: while one dialog opens, no other can
        if (!Player.HasGeneratedCompanyName) RenameClicked();
    }

    protected override void OnHideStart()
    {
        ContextMenu.Hide();
        _seasonTimer?.Stop();
        base.OnHideStart();
    }

    private void Prepare()
    {
        SetPersonalData();
        // The first entry of the office levels holds the level that opens alliances, so that table
        // must not be empty.
        AllianceTab.SetActive(Player.LevelInfo.Level >= Parameters.Current.AllianceOfficeLevelInfos[0].UnlockPlayerLevel);
        LocalTab.Caption.Say(Player.RegionCodeISO is { Length: > 0 } code ? Term.Of("General/LOCAL_TEXT_PARAM_0", code) : "Leaderboards/COUNTRY");
        // Comes last and brings back the board that was chosen before; it also sets the tab and
        // scrolls to the player's row.
        LoopList.SetTarget(LoopList.CurrentCategory);
    }

    private void SetPersonalData()
    {
        PlayerInfoParent.Show(Player);
        PlayerLevel.Level = Player.LevelInfo.Level;
        PlayerScoreText.Text = LocalizationHelper.FormatBigLong(Player.CompanyValue.GetRealtimeScore(Player), UIScoreData.ShortFromDigits);
        Chart.Show(GetChartValues(Player.CompanyValue.ScoreHistory), UseBezier);
        ShowFriendsHint();
    }

    private void ShowFriendsHint()
    {
        var chatLevel = Parameters.Current.Chat.UnlockPlayerLevel;
        NoFriends.Sentence.Say(Player.LevelInfo.Level < chatLevel ? Term.Of("Leaderboards/NO_FRIENDS_YET_PARAM_0", chatLevel) : "Leaderboards/NO_FRIENDS");
        // The player is counted in the list too, so a single entry still means no friends.
        NoFriends.SetActive(LoopList.CurrentCategory == UILoopListViewScores.TargetCategory.Friends && Player.FriendsAndI.Count <= 1);
    }

    private void RemoveFriend(string playerID)
    {
        SandboxData.Client!.SendEvent.FriendRemove(playerID);
        Refresh();
        AudioManager.Current?.PlayOneShot(UIAudioTypes.Error);
        ContextMenu.Hide();
    }

    private void ShowAlliance(AllianceInfo alliance)
    {
        ContextMenu.Hide();
        UIAlliancesDialog.Instance.ShowDetails(alliance);
    }

    private IEnumerator<Wait?> CountDownSeason()
    {
        // Ends only when the routine is stopped. The text is written before the first wait, so it
        // is right from the start.
        while (true)
        {
            RefreshSeasonEndTime();
            yield return Wait.Seconds(1);
        }
    }
}
