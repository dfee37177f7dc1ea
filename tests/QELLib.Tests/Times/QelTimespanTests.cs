/*
 * Pins down a span of time that is held in whole milliseconds. The tests cover its texts, its
 * parts, its rounding and limits in arithmetic, and its way through JSON. Most cases use negative
 * spans or values next to a limit, since sign and rounding are where the conversions differ from
 * each other.
 */
namespace QELLib.Tests.Times;

public class QelTimespanTests
{
    /// <summary>
    /// The clock leaves out seconds when they and the milliseconds are zero. The short text keeps
    /// the two largest units, so 17 days read 2w3d. A begun day counts as a whole one: 17 days and
    /// 5 milliseconds give 18.
    /// </summary>
    [TestCase(0, "00:00", "none", "0ms", "0")]
    [TestCase(500, "00:00:00.500", "500 milliseconds", "500ms", "1")]
    [TestCase(-1500, "-00:00:01.500", "minus 1 second, 500 milliseconds", "-1s500ms", "1")]
    [TestCase(61_000, "00:01:01", "1 minute, 1 second", "1m1s", "1")]
    [TestCase(3_600_000, "01:00", "1 hour", "1h0m", "1")]
    [TestCase(86_400_000, "1T00:00", "1 day", "1d0h", "1")]
    [TestCase(-90_061_001, "-1T01:01:01.001", "minus 1 day, 1 hour, 1 minute, 1 second, 1 millisecond", "-1d1h", "-2")]
    [TestCase(1_468_800_005, "17T00:00:00.005", "17 days, 5 milliseconds", "2w3d", "18")]
    public void HasFourTexts(long milliseconds, string clock, string words, string twoUnits, string days)
    {
        var span = new QelTimespan(milliseconds);

        Assert.That((string[])[span.ToString(), span.ToStringLong(), span.ToStringTwoComponentShort(), span.ToStringDays()],
            Is.EqualTo((string[])[clock, words, twoUnits, days]));
    }

    [Test]
    public void PartsOfANegativeSpanReadLikeAClock()
    {
        var span = new QelTimespan(-90_061_001);

        // The parts within a larger unit come without a sign, and the sign stays on DaysUncapped.
        Assert.That((span.DaysUncapped, span.Days7, span.Hours24, span.Minutes60, span.Seconds60, span.Milliseconds1000), Is.EqualTo((-1, 1, 1, 1, 1, 1)));
        // Totals are cut towards zero: one day and one hour make 25 hours, then 25 * 60 + 1 = 1501
        // minutes and 1501 * 60 + 1 = 90061 seconds.
        Assert.That((span.HoursUncapped, span.MinutesUncapped, span.SecondsUncapped), Is.EqualTo((-25, -1501, -90061)));
        Assert.That((span.IsAtLeastADay, span.IsAtLeastAWeek, span.IsNegative), Is.EqualTo((true, false, true)));
    }

    [TestCase(2.5, 2)]
    [TestCase(3.5, 4)]
    [TestCase(-2.5, -2)]
    public void RoundsHalvesToTheEvenNeighbour(double milliseconds, long expected) =>
        Assert.That(QelTimespan.FromMilliseconds(milliseconds).Milliseconds, Is.EqualTo(expected));

    /// <summary>
    /// NaN has no whole value and 1e19 lies beyond the 64-bit limit of about 9.2e18, so both must
    /// throw instead of turning into some number.
    /// </summary>
    [TestCase(double.NaN)]
    [TestCase(1e19)]
    public void RefusesWhatIsNoNumberOfMilliseconds(double milliseconds) =>
        Assert.Throws<OverflowException>(() => QelTimespan.FromMilliseconds(milliseconds));

    [Test]
    public void CalculatesWithoutOverflowFromAnyUnit()
    {
        // The product is about 1.3e18, which fits 64 bits but not 32, so the multiplication has to
        // be done in long.
        Assert.That(QelTimespan.FromWeeks(int.MaxValue).Milliseconds, Is.EqualTo(int.MaxValue * 604_800_000L));
        // Too large for an int, the value stops at the maximum and doesn't wrap.
        Assert.That(new QelTimespan(1L << 40).MillisecondsInt, Is.EqualTo(int.MaxValue));
        Assert.That(new QelTimespan(-7) / 2, Is.EqualTo(new QelTimespan(-3)));
        // Division by zero gives an empty span and no exception.
        Assert.That(new QelTimespan(7) / 0, Is.EqualTo(QelTimespan.Zero));
        Assert.That(QelTimespan.FromHours(1) / QelTimespan.FromHours(2), Is.EqualTo(0.5f));
        // A millisecond has 10,000 ticks, so this is -1.9999 ms, cut to -1.
        Assert.That(QelTimespan.From(TimeSpan.FromTicks(-19_999)).Milliseconds, Is.EqualTo(-1));
    }

    [TestCase("5000", 5000)]
    [TestCase("null", 0)]
    [TestCase("""{"Millis": 5000, "Other": 1}""", 5000)]
    public void IsReadFromAllItsForms(string json, long milliseconds)
    {
        var span = JSON.From<QelTimespan>(json);

        Assert.That(span.Milliseconds, Is.EqualTo(milliseconds));
        // Whichever form was read, a plain number is written.
        Assert.That(JSON.To(span), Is.EqualTo(milliseconds.ToString()));
    }

    [TestCase("""{"Ticks": 5}""", "no Millis on QelTimespan object")]
    [TestCase("\"5000\"", "unknown QelTimespan String 5000")]
    [TestCase("[1]", "unknown QelTimespan StartArray ")]
    public void SaysWhatItCouldNotRead(string json, string message) =>
        Assert.That(() => JSON.From<QelTimespan>(json), Throws.Exception.With.Message.EqualTo(message));
}
