/*
 * Builds the event panel with its head, tabs, three views and dialog, and sets up the previews.
 * Each preview goes through OpenSample, which starts an event for a sample company, lets the
 * caller alter it, and then opens the panel on it. The ranking previews also make up a
 * leaderboard, and the offer previews open the dialog as a tap on a tile would.
 */
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Rewards.Flights;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Running;
using Simulation.LiveEvents;
using Simulation.Model;
using Simulation.Players;

namespace Client.LiveEvents;

public sealed partial class UIEventPanel
{
    [Screen(ScreenOrder.Dialogs)]
    public static UIEventPanel Create(Spot parent)
    {
        var frame = Frame.Wide(parent, "General/EVENTS_TEXT", "CalendarStar");
        var panel = frame.Dress(new UIEventPanel());
        panel.AddHead(frame);
        panel.AddTabs(frame);
        panel.SoloView = UIEventSolo.Create(frame.Content);
        panel.CompetitionView = UIEventCompetition.Create(frame.Content);
        panel.EventShopView = UIEventShop.Create(frame.Content);
        // The dialog is made on the panel's parent after the frame, not inside the frame, so that
        // it can lie over the panel.
        panel.Dialog = UIEventDialog.Create(parent);
        return panel;
    }

    private void AddHead(Frame frame)
    {
        frame.HeadExtra.Spacing = 14;
        EventTimerText = Countdown.Create(frame.HeadExtra);
        Part.Box(frame.HeadExtra, "room for the ticket").Sized(14, 10);
        var tickets = Counter.Create(frame.HeadExtra, "thing/ticket", withMore: false).Sized(130, 44);
        EventTicketsText = tickets.Value;
        HelpKey = frame.AddHelpKey().Calling(ShowInfo);
        PAEvents = ParticleAttractorEvents.Create(frame.Holder);
        // Flying tickets are given this picture as their goal, so it has to be the one beside the
        // counter.
        PAEvents.EventTicketIcon = tickets.Picture.Object;
    }

    private void AddTabs(Frame frame)
    {
        // The order in which tabs are added gives them the indices 0, 1 and 2 that ShowSolo,
        // ShowCompetition and ShowShop pass to ShowTab.
        var tabs = frame.AddTabs(210);
        SoloBadge = Badge.Create(tabs.Add("LiveEvents/TAB_TARGETS", "FlagCheckered", ShowSolo));
        CompetitionBadge = Badge.Create(tabs.Add("LiveEvents/TAB_RANKING", "Podium", ShowCompetition));
        tabs.Add("LiveEvents/TAB_SHOP", "Store", ShowShop);
        TabController = UITabController.Create(tabs);
    }

    [Preview("event")]
    private static void PreviewTargets() => OpenSample();

    [Preview("event-over")]
    private static void PreviewEnd() => OpenSample(static (events, data) => events.End(data, tier: 3));

    [Preview("event-ranking")]
    private static void PreviewFinalRanking() => ShowSampleRanking(OpenSample(static (events, data) => events.End(data, tier: 3)));

    [Preview("event-ranking-open")]
    private static void PreviewOpenRanking() => ShowSampleRanking(OpenSample());

    private static void ShowSampleRanking(UIEventPanel panel)
    {
        var (player, shown) = (PlayerData.Client!, panel.DisplayedEvent!);
        // A rival's points follow its company value in proportion to the player's: a value of
        // 30,000 equals the player's points and 15,000 gives half of them.
        var rows = Sample.Rivals().ConvertAll(rival => new EventLeaderboardEntry(rival, (int)(rival.CompanyValue * shown.Points / 30_000)));
        rows.Add(new(new(player.ID) { CompanyName = player.CompanyName, Level = player.LevelInfo.Level }, shown.Points));
        // The rows go to PopulateRanksTiers and to the view with the best first; the view's search
        // for the next tier depends on this order.
        rows.Sort(static (a, b) => b.Points.CompareTo(a.Points));
        EventLeaderboardEntry.PopulateRanksTiers(rows);
        panel.ShowCompetition();
        // The rows carry the ID of the displayed event, as SetData discards those of another.
        panel.CompetitionView.SetData(shown.Info.ID, rows);
        // Setting the displayed event turned the pending picture on, and SetData leaves it on.
        panel.CompetitionView.IsPending = false;
    }

    [Preview("event-shop")]
    private static void PreviewShop() => OpenSample(static (events, data) =>
    {
        // A count above 0 makes the tile at place 2 show as purchased.
        data.ShopPurchased[2] = 1;
        events.WatchAd(data, Timekeeper.CurrentPhysicsStamp);
    }).ShowShop();

    [Preview("event-vehicle")]
    private static void PreviewVehicle() => OpenSampleOffer(0);

    [Preview("event-vehicle-back")]
    private static void PreviewVehicleBack() => OpenSampleOffer(0).ShopReward.ShowBack();

    [Preview("event-fuel")]
    private static void PreviewFuel() => OpenSampleOffer(6);

    [Preview("event-info")]
    private static void PreviewInfo()
    {
        OpenSample().ShowInfo();
        Sample.Screen<UIEventDialog>();
    }

    /// <summary>
    /// The index is a place in the shop of the sample's league. The panel must be open on its event
    /// first, because OnTapReward reads the displayed event and the panel's dialog.
    /// </summary>
    private static UIEventDialog OpenSampleOffer(int index)
    {
        var offer = OpenSample().DisplayedEvent!.LeagueInfo.Shop[index];
        UIEventShop.OnTapReward(offer.Item.Reward, offer.TicketCost, index);
        return Sample.Screen<UIEventDialog>();
    }

    private static UIEventPanel OpenSample(Action<PlayerEventsData, EventData>? arrange = null)
    {
        // Works on the player of the sample company, the record from which the panel then looks up
        // its event.
        var events = Sample.Company().Player!.Events;
        var data = events.Start(EventParameters.Current.Events[0], events.GetLeague())!;
        (data.Points, events.Tickets) = (data.LeagueInfo.Targets[2].Points * 6 / 5, 60);
        // The points are six fifths of what target 2 asks, so 500 gives 600. With targets 0 and 1
        // collected here, target 2 is left reached but not collected.
        events.CollectTarget(data, 0);
        events.CollectTarget(data, 1);
        // Changes are made before the panel gets the event, so the views are built from the final
        // state.
        arrange?.Invoke(events, data);

        var panel = Sample.Screen<UIEventPanel>();
        // Show reads the displayed event for its objectives, head, badges and timer, so the event
        // is set first.
        panel.SetDisplayedEvent(data);
        panel.Show();
        panel.FinishShow();
        return panel;
    }
}
