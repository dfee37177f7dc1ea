/*
 * Checks which live event the weekly start notice names and when it fires. The test pins the clock
 * and time zone, puts a recording notification service in place and lets the notification manager
 * plan for a sample company. It then moves the simulation's time to the expected Tuesday, looks up
 * the event live there, and compares that name with the planned text. The clock has to be fixed
 * before planning, and simulation time moved only afterwards, so that the manager works from the
 * planning moment alone.
 */
using System.Globalization;
using Client.Samples;
using Client.Services.Notifications;
using Client.Services.Platform;
using Client.Tests.Widgets;
using Engine.Time;
using Simulation.LiveEvents;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Client.Tests.Services;

public sealed class NoticeTests : WidgetTest
{
    /// <summary>Planned before an event, while one runs or between two, and in whatever zone: the notice names the event of its own Tuesday.</summary>
    [TestCase("17 14:00", 0, 18)]
    [TestCase("18 07:00", 0, 25)]
    [TestCase("18 14:00", 0, 25)]
    [TestCase("18 20:00", 13, 25)]
    [TestCase("18 20:00", -11, 25)]
    public void TheEventOfTheWeekIsAnnouncedByItsOwnName(string planned, int zoneHours, int tuesday)
    {
        // The 17th is a Monday and the 18th a Tuesday, so planning on the Monday expects the 18th,
        // while planning on the Tuesday, even at 07:00, expects the 25th.
        var now = DateTime.ParseExact($"2031-03-{planned}", "yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture);
        (Clock.UtcSource, Clock.Zone) = (() => now, TimeZoneInfo.CreateCustomTimeZone("far", TimeSpan.FromHours(zoneHours), "far", "far"));
        var board = new Board();
        OutsideServices.Notifications = board;
        Sample.Company(level: 20);
        Timekeeper.CurrentPhysicsStamp = Timestamp.Now;
        var player = PlayerData.Client!;
        player.NotificationsEnabled = true;

        NotificationManager.Refresh(player, cancelScheduled: true);

        Timekeeper.CurrentPhysicsStamp = Timestamp.From(2031, 3, tuesday, 17, 0, 0, 0);
        // Single throws unless exactly one event is live at that moment, so a gap or an overlap in
        // the events fails here.
        var name = Texts.Translate(EventParameters.Current.Events.Single(static info => info.IsLive()).Localization);
        // Noon is local to the tested zone: at +13 hours, noon on the 25th is 23:00 UTC on the
        // 24th.
        var noon = new DateTimeOffset(2031, 3, tuesday, 12, 0, 0, TimeSpan.FromHours(zoneHours));
        var notice = board.Planned[NotificationManager.StartEventNotificationIntID];
        Assert.That((notice.FireTime, notice.Text), Is.EqualTo((Timestamp.From(noon), $"This week in Quillow, {player.CompanyName}: {name}!")));
    }

    /// <summary>
    /// Keeps one notice per id, the latest, because scheduling and replacing both overwrite the
    /// entry.
    /// </summary>
    private sealed class Board : INotificationService
    {
        public Dictionary<int, Notice> Planned { get; } = [];
        public Notice? OpenedFrom => null;
        public bool IsPermissionPending => false;
        public bool HasPermission => true;

        public void Initialize() { }
        public void RegisterChannel(string id, string name, string description) { }
        public void RequestPermission() { }
        public NoticeStatus GetStatus(int id) => NoticeStatus.Unknown;
        public void Schedule(int id, Notice notice, string channel) => Planned[id] = notice;
        public void ReplaceScheduled(int id, Notice notice, string channel) => Planned[id] = notice;
        public void CancelAllScheduled() => Planned.Clear();
        public void CancelAllDisplayed() { }
    }
}
