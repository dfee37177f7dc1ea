/*
 * Checks how the number of a weekly event fixes its start, when the event is live and which one
 * comes next. Number 10000 + n stands for the year's n-th Tuesday at 16:00 UTC, and the current
 * time decides which year is meant. The tests set the time through SetTime, which changes static
 * clocks, so the source is remembered before each test and put back after it.
 */
using Engine.Time;
using Simulation.LiveEvents;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Tests.LiveEvents;

public class EventCalendarTests
{
    private Func<DateTime> _time = null!;

    [SetUp]
    public void RememberTime() => _time = Clock.UtcSource;

    [TearDown]
    public void Restore()
    {
        Clock.UtcSource = _time;
        PlayerData.Client = null;
    }

    /// <summary>
    /// In 2025 the first Tuesday is 7 January, so 10005 starts four weeks later, on 4 February.
    /// Early in January 2026 number 10052 still means the old year, while 10001 already means the
    /// new one.
    /// </summary>
    [TestCase("2025-02-01", 10001, "2025-01-07T16:00")]
    [TestCase("2025-02-01", 10005, "2025-02-04T16:00")]
    [TestCase("2025-12-31", 10052, "2025-12-30T16:00")]
    [TestCase("2026-01-03", 10052, "2025-12-30T16:00")]
    [TestCase("2026-01-03", 10001, "2026-01-06T16:00")]
    [TestCase("2026-01-03", 10003, "2026-01-20T16:00")]
    public void ANumberFixesTheStart(string now, int id, string start)
    {
        SetTime(now);

        // DateTime compares ticks and not the kind, so the parsed text, which has no zone, can
        // stand for UTC.
        Assert.That(new EventInfo(id).GetStart().ToDateTimeUTC(), Is.EqualTo(DateTime.Parse(start)));
    }

    /// <summary>
    /// Both ends are exclusive: not yet live at 16:00 sharp, no longer live at 12:00 a week later.
    /// The next event changes at the start, not at the end.
    /// </summary>
    [TestCase("2025-05-20T15:59", false, 10020)]
    [TestCase("2025-05-20T16:00", false, 10021)]
    [TestCase("2025-05-20T16:01", true, 10021)]
    [TestCase("2025-05-27T11:59", true, 10021)]
    [TestCase("2025-05-27T12:00", false, 10021)]
    [TestCase("2025-05-27T15:59", false, 10021)]
    public void AnEventRunsForAWeekLessFourHours(string now, bool isLive, int next)
    {
        SetTime(now);

        Assert.That(new EventInfo(10020).IsLive(), Is.EqualTo(isLive));
        Assert.That(Enumerable.Range(10001, 53).Where(id => new EventInfo(id).IsNext()), Is.EqualTo(new[] { next }));
    }

    [TestCase("2025-12-30T17:00", 10001, "2026-01-06T16:00")]
    [TestCase("2025-12-31", 10001, "2026-01-06T16:00")]
    [TestCase("2027-01-02", 10001, "2027-01-05T16:00")]
    [TestCase("2024-01-31", 10006, "2024-02-06T16:00")]
    [TestCase("2024-12-25", 10053, "2024-12-31T16:00")]
    public void ThereIsANextEventAlsoWhenTheYearTurns(string now, int id, string start)
    {
        SetTime(now);

        // Single also fails when two numbers claim to be next. The range reaches past 10053, which
        // exists in years with 53 Tuesdays such as 2024.
        var next = Enumerable.Range(10001, 54).Select(number => new EventInfo(number)).Single(info => info.IsNext());

        Assert.That((next.ID, next.GetStart().ToDateTimeUTC()), Is.EqualTo((id, DateTime.Parse(start))));
    }

    /// <summary>
    /// With 10020 live, two numbers ahead is still this year and three ahead is the last one.
    /// </summary>
    [TestCase(10022, 2025)]
    [TestCase(10023, 2024)]
    public void WhatIsFarAheadOfTheLiveEventBelongsToLastYear(int id, int year)
    {
        using var world = new TestWorld { IsClient = true };
        world.Player.Events.Live = new() { Info = new(10020) };
        SetTime("2025-05-22");

        Assert.That(new EventInfo(id).GetStart().ToDateTimeUTC().Year, Is.EqualTo(year));
    }

    /// <summary>
    /// 1 and 7 are the bounds: 1 January 2019 was a Tuesday, 1 January 2020 a Wednesday.
    /// </summary>
    [TestCase(2019, 1)]
    [TestCase(2020, 7)]
    [TestCase(2023, 3)]
    public void TheYearsFirstTuesday(int year, int day) => Assert.That(EventInfo.FirstTuesdayInYear(year), Is.EqualTo(day));

    private static void SetTime(string text)
    {
        // Marks the parsed time as UTC without shifting it, whatever zone the machine is in.
        var time = DateTime.SpecifyKind(DateTime.Parse(text), DateTimeKind.Utc);
        Clock.UtcSource = () => time;
        Timekeeper.CurrentPhysicsStamp = Timestamp.From(time);
    }
}
