/*
 * Checks how a duration is written as a clock, in one long unit, in the same unit with a decimal,
 * and in short units. The numbers alone choose the unit, unless a second duration is passed as a
 * reference. Each test opens GameAssets in a language first, since the words and the decimal sign
 * come from there.
 */
using Simulation.Localization;

namespace Simulation.Tests.Localization;

public sealed class DurationTests
{
    private const int Minute = 60;
    private const int Hour = 60 * Minute;
    private const int Day = 24 * Hour;

    /// <summary>A clock, one long unit, the same with a decimal, and short units.</summary>
    [TestCase(-5, "0:00", "0 s", "0 s", "0\u00A0s")]
    [TestCase(60, "0:60", "60 s", "60.0 s", "60\u00A0s")]
    [TestCase(61, "1:01", "1 min", "1.0 min", "1\u00A0min 1\u00A0s")]
    [TestCase(Hour, "60:00", "60 min", "60.0 min", "60\u00A0min")]
    [TestCase(90 * Minute, "1:30:00", "1 h", "1.5 h", "1\u00A0h 30\u00A0min")]
    [TestCase(2 * Hour, "2:00:00", "2 h", "2.0 h", "2\u00A0h")]
    [TestCase(Day, "24:00:00", "24 h", "24.0 h", "24\u00A0h")]
    [TestCase(Day + Hour / 2, "24:30:00", "24 h", "24.5 h", "24\u00A0h 30\u00A0min")]
    [TestCase(Day + Hour, "1 day 01:00:00", "1 day", "1 day", "1\u00A0day 1\u00A0h")]
    public void ADurationIsReadInTheUnitsThatFit(int seconds, string clock, string one, string withDecimal, string brief)
    {
        using var assets = new GameAssets();
        var time = QelTimespan.FromSeconds(seconds);

        Assert.That(
            (time.ToStringLocalizedReadable(), time.ToStringLocalizedReadableLong(), time.ToStringLocalizedReadableLongWithFraction(), time.ToStringLocalizedReadableShortPartial()),
            Is.EqualTo((clock, one, withDecimal, brief)));
    }

    [TestCase("English", "1.5 h", "2.5")]
    [TestCase("German", "1,5 Std.", "2,5")]
    public void DecimalsFollowTheLanguageAndNotTheDevice(string language, string duration, string filledIn)
    {
        using var assets = new GameAssets(language);

        Assert.That(QelTimespan.FromSeconds(90 * Minute).ToStringLocalizedReadableLongWithFraction(), Is.EqualTo(duration));
        // Only the number matters here, so the words around it are left open.
        Assert.That(Texts.Format("Utility/TIMES_VALUE_PARAM_0", 2.5f), Does.Contain(filledIn));
    }

    /// <summary>
    /// The short form drops a rest of zero, while the clock keeps it as 00:00:00.
    /// </summary>
    [TestCase(Day + Hour, "1 Tag 01:00:00", "1 Tag", "1\u00A0Tag 1\u00A0Std.")]
    [TestCase(2 * Day, "2 Tage 00:00:00", "2 Tage", "2\u00A0Tage")]
    public void ASingleDayHasAWordOfItsOwn(int seconds, string clock, string one, string brief)
    {
        using var assets = new GameAssets("German");
        var time = QelTimespan.FromSeconds(seconds);

        Assert.That((time.ToStringLocalizedReadable(), time.ToStringLocalizedReadableLong(), time.ToStringLocalizedReadableShortPartial()),
            Is.EqualTo((clock, one, brief)));
    }

    /// <summary>
    /// The reference picks the unit and the value is cut down to it, so 90 minutes measured in days
    /// are 0 days. A reference of exactly one hour already means hours, though that hour alone
    /// would read 60 min. Zero stays in seconds whatever the reference is.
    /// </summary>
    [TestCase(90 * Minute, 2 * Day, "0 days")]
    [TestCase(90 * Minute, Hour, "1 h")]
    [TestCase(90 * Minute, Minute, "90 min")]
    [TestCase(90, 59, "90 s")]
    [TestCase(0, 2 * Day, "0 s")]
    public void LabelsCanShareAUnit(int seconds, int reference, string text)
    {
        using var assets = new GameAssets();

        Assert.That(QelTimespan.FromSeconds(seconds).ToStringLocalizedReadableLong(QelTimespan.FromSeconds(reference)), Is.EqualTo(text));
    }
}
