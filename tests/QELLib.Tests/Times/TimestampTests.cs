/*
 * Checks a point in time held as milliseconds since the Unix epoch. Each test has a TestHost of
 * its own, whose UtcNow and the Clock's zone are set to make present and local time predictable.
 * The cases show which results follow UTC, which follow the local zone, and what comes of
 * impossible dates or unreadable JSON.
 */
using Engine.Running;
using Engine.Time;

namespace QELLib.Tests.Times;

public class TimestampTests
{
    private TestHost _host = null!;

    [SetUp] public void Open() => _host = new TestHost();
    [TearDown] public void Close() => _host.Dispose();

    [Test]
    public void DateTextsAreUtcInEveryZone()
    {
        // Twelve hours ahead, 14:30:05 UTC on 5 March is 02:30:05 on the 6th, so local time
        // slipping into a UTC text would change even the date.
        Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("far", TimeSpan.FromHours(12), "far", "far");
        var stamp = new Timestamp(1_709_649_005_000);

        Assert.That(stamp.ToStringISO8601Date(), Is.EqualTo("2024-03-05"));
        Assert.That(stamp.ToStringISO8601Minutes(), Is.EqualTo("2024-03-05T1430"));
        Assert.That(stamp.ToStringISO8601Seconds(), Is.EqualTo("2024-03-05T143005"));
        Assert.That(stamp.ToDateTimeLocal(), Is.EqualTo(new DateTime(2024, 3, 6, 2, 30, 5)));
        Assert.That(stamp.ToDateTimeOffset(QelTimespan.FromHours(2)).Hour, Is.EqualTo(16));
    }

    [Test]
    public void FieldsThatMakeNoDateGiveThePresent()
    {
        // The fraction is cut off, so the present reads 77 and not 78.
        _host.UtcNow = DateTime.UnixEpoch.AddMilliseconds(77.9);

        // 2024 has a 29 February but no 30th, so this falls back to the present and the next line
        // doesn't.
        Assert.That(Timestamp.From(2024, 2, 30, 0, 0, 0, 0).Milliseconds, Is.EqualTo(77));
        Assert.That(Timestamp.From(2024, 2, 29, 0, 0, 0, 0).Milliseconds, Is.EqualTo(1_709_164_800_000));
    }

    /// <summary>
    /// 307,250 ms are 5 minutes and 7.25 seconds since startup. The bracket holds the raw
    /// milliseconds.
    /// </summary>
    [TestCase(307_250, "00:05:07.250 (")]
    [TestCase(-1500, "-00:00:01.500 (")]
    public void DebugTextCountsFromTheStart(long since, string start)
    {
        var stamp = Timestamp.StartupStamp + new QelTimespan(since);

        Assert.That(stamp.ToString(), Is.EqualTo($"{start}{stamp.Milliseconds})"));
    }

    /// <summary>
    /// The results fall on 16:00 UTC, whatever the zone. The zone decides the year alone: at 23:00
    /// UTC on 31 December, two hours ahead, it is already 2026, whose first Tuesday is 6 January.
    /// </summary>
    [TestCase("2024-06-01T00:00Z", 0, 1_704_211_200_000)]
    [TestCase("2025-01-01T00:00Z", 0, 1_736_265_600_000)]
    [TestCase("2025-12-31T23:00Z", 2, 1_767_715_200_000, TestName = "the device is a year ahead of UTC")]
    [TestCase("2019-05-05T00:00Z", 0, 1_546_358_400_000, TestName = "1 January is a Tuesday")]
    public void EventsCountFromTheFirstTuesdayOfTheLocalYear(string now, int hoursAhead, long expected)
    {
        _host.UtcNow = DateTimeOffset.Parse(now).UtcDateTime;
        Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("here", TimeSpan.FromHours(hoursAhead), "here", "here");

        Assert.That(Timestamp.EventEpoch.Milliseconds, Is.EqualTo(expected));
    }

    [Test]
    public void SecondsAreCutOffTowardsZero()
    {
        // Rounding down would give -2 here.
        Assert.That(new Timestamp(-1500).ToUnixTimeLong(), Is.EqualTo(-1));
        Assert.That(new Timestamp(-1500).ToUnixTimeDouble(), Is.EqualTo(-1.5));
    }

    [TestCase("""{"Ticks": 1700000000000}""", null)]
    [TestCase("1700000000000", null)]
    [TestCase("""{"Millis": 5}""", "no Ticks on Timestamp object")]
    [TestCase("1.5", "unknown Timestamp Float 1.5")]
    public void IsReadFromAllItsForms(string json, string? error)
    {
        if (error is null) Assert.That(JSON.From<Timestamp>(json), Is.EqualTo(new Timestamp(1_700_000_000_000)));
        else Assert.That(() => JSON.From<Timestamp>(json), Throws.Exception.With.Message.EqualTo(error));
    }

    [Test]
    public void RefusesNumbersBeyond64Bits() =>
        Assert.Throws<InvalidCastException>(() => JSON.From<Timestamp>("99999999999999999999"));
}
