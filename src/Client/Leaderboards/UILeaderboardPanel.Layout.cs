/*
 * Builds the panel's widgets, hands them to its fields and sets up two previews. The order in
 * Create matters: the list has to exist before AddTabs, which binds each tab to one of the list's
 * methods. The company banner and the alliance head take the same strip above the list, and
 * ToggleActiveCategory shows one of them at a time.
 */
using Client.Alliances;
using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;
using Simulation.Leaderboards;
using Simulation.Players;

namespace Client.Leaderboards;

public sealed partial class UILeaderboardPanel
{
    private const float HeadHeight = 170;

    [Screen(ScreenOrder.Dialogs)]
    public static UILeaderboardPanel Create(Spot parent)
    {
        // Negative, so the list reaches past the content on both sides. Each row is inset by the
        // same ShadowRoom, which brings it back in line with the head.
        const float overhang = -ListFrame.ShadowRoom;
        var frame = Frame.Wide(parent, "Leaderboards/TITLE", "Trophy");
        var panel = frame.Dress(new UILeaderboardPanel());
        panel.AddCompany(frame.Content);
        panel.AddAlliances(frame.Content);
        panel.LoopList = UILoopListViewScores.Create(frame.Content, panel).Filling(overhang, overhang, HeadHeight + 10);
        panel.NoFriends = Empty.Create(frame.Content, "Leaderboards/NO_FRIENDS").Filling(top: HeadHeight + 100);
        panel.AddTabs(frame.AddTabs(210));
        panel.ContextMenu = UILeaderboardContextMenu.Create(Canvases.For(ScreenOrder.ContextMenus));
        return panel;
    }

    private void AddTabs(TabBar tabs)
    {
        // Tabs are chosen by position, so they must be added in the order of TargetCategory:
        // Friends, Alliances, Regional, Global.
        Tabs = tabs;
        tabs.Add("General/FRIENDS_TEXT", "AccountHeart", LoopList.OnFriendsTapped);
        AllianceTab = tabs.Add("Alliance/ALLIANCES_TEXT", "ShieldStar", LoopList.OnAlliancesTapped);
        // It has no caption yet, as that depends on the player's region; Prepare writes it at each
        // opening.
        LocalTab = tabs.Add(null, "Flag", LoopList.OnRegionalTapped);
        tabs.Add("General/GLOBAL_TEXT", "Earth", LoopList.OnGlobalTapped);
    }

    private void AddCompany(Spot page)
    {
        PlayerInfoParent = OwnCompanyBanner.Create(page, Tone.Blue).Across(Edge.Top, 0, HeadHeight);
        var banner = PlayerInfoParent.Banner;
        banner.Logo.Sized(122, 122);
        banner.Sentence.Say("Leaderboards/HINT");
        PlayerLevel = LevelMark.Shield(banner.Logo, 58).At(Alignment.LowerRight, -12, -10);
        RenameKey = Key.CreateSquare(banner, Tone.Orange, "Pencil").Sized(52, 50).WithName("Leaderboards/RENAME").Calling(RenameClicked);
        Part.Box(banner, "room for the trophy").Sized(24, 10);
        PlayerScoreText = banner.AddCounter("solid/Trophy/gold").Value;

        var plate = Part.Plate(banner, "note").Sized(340, 134);
        TextStyle.SmallCounter.Write(plate, "Leaderboards/CHART").Across(Edge.Top, 6, 26, 18, 18);
        Chart = Part.Add<LineChart>(plate, "chart").Filling(18, 18, 34, 10).Tinted(Palette.Sunshine);
    }

    private void AddAlliances(Spot page)
    {
        // Hidden until the alliance board is chosen, as it would otherwise cover the company
        // banner.
        AllianceHead = Part.Box(page, "alliances").Across(Edge.Top, 0, HeadHeight).Hidden();
        var banners = Part.Row(AllianceHead, "banners", Frame.Gap).Across(Edge.Top, 0, 112).StretchingChildren();
        AllianceInfoBanner = UIAllianceInfoLeaderboard.Create(banners, Tone.Teal, hasRank: true).Wide(0).Stretching();
        AllianceInfoBanner.SetTopic("Alliance/MY_ALLIANCE_TEXT");
        // Lies on the banner itself, so it must show only while the banner's own elements are
        // hidden; both follow from whether AllianceData.Client is null.
        NoAllianceText = TextStyle.Large.Write(AllianceInfoBanner, "Leaderboards/NO_ALLIANCE").Edged(Tone.Teal).Filling(120, 20, 34);
        AllianceLastSeasonWinnerBanner = UIAllianceInfoLeaderboard.Create(banners, Tone.Gold, hasRank: false).Wide(0).Stretching();
        AllianceLastSeasonWinnerBanner.SetTopic("Alliance/LEADERBOARD_LAST_SEASON_WINNER");

        var timer = Countdown.Create(AllianceHead).At(Alignment.LowerCenter, 0, 2);
        // Only the caption is kept, since RefreshSeasonEndTime writes the text itself.
        SeasonEndTimeText = timer.Caption;
    }

    [Preview("leaderboard-alone")]
    private static void PreviewWithoutFriends() => Sample.Screen<UILeaderboardPanel>().Show();

    [Preview("leaderboard")]
    private static void PreviewWorld()
    {
        var panel = Sample.Screen<UILeaderboardPanel>();
        LeaderboardManagerClient.Global = Sample.Rivals().ConvertAll(static rival => new LeaderboardScoreData
        {
            PlayerID = rival.ID,
            CompanyName = rival.CompanyName,
            Level = rival.Level,
            Score = rival.CompanyValue,
            Border = rival.Border,
        });
        // One rival of the world board becomes a friend too, so the preview has a row with the
        // friend tag. It needs at least four rivals.
        Player.FriendsAndI.Add(LeaderboardManagerClient.Global[3]);
        var history = Player.CompanyValue.ScoreHistory;
        history.Clear();
        // Gives a curve that climbs ever faster: 0, 10, 30, 60 and so on.
        history.AddRange(Enumerable.Range(0, DynamicScoreData.ScoreHistoryCount).Select(static hour => 5L * hour * (hour + 1)));
        // Has to come before Show, which opens the board that is named here.
        panel.LoopList.CurrentCategory = UILoopListViewScores.TargetCategory.Global;
        panel.Show();
    }
}
