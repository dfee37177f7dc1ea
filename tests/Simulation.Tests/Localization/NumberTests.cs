/*
 * Checks how numbers, prices, weekdays and months are written in several languages. FormatBigLong
 * gets most of the attention: it shortens by thousands in the West and by ten thousands in the
 * East, and falls back to the full number outside its range. Text turns the blanks of an expected
 * value into non-breaking ones, and ReadJapanese reads a shortened number back, so that a whole
 * range can be checked without a list. The last test limits the processor time.
 */
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using static Simulation.Localization.LocalizationHelper;

namespace Simulation.Tests.Localization;

/// <summary>Numbers, prices and dates as players read them. A blank between groups stands for one that doesn't break the line.</summary>
public sealed class NumberTests
{
    [TestCase(0, "0")]
    [TestCase(1234567, "1 234 567")]
    [TestCase(-1234, "-1 234")]
    public void PlainNumbersHaveGroups(int number, string text) => Assert.That(Format(number), Is.EqualTo(Text(text)));

    /// <summary>
    /// Halves go away from zero, unlike Math.Round, which by default takes 2.5 to 2. What rounds to
    /// zero from below loses its minus sign.
    /// </summary>
    [TestCase(2.5f, "3")]
    [TestCase(-2.5f, "-3")]
    [TestCase(-0.4f, "0")]
    [TestCase(12345.4f, "12 345")]
    public void FractionsRoundAwayFromZero(float number, string text) => Assert.That(Format(number), Is.EqualTo(Text(text)));

    /// <summary>
    /// Units begin at 10 000, or at ten to the power of start if that is more: with 7, 1 500 000
    /// stays whole and 10 000 000 becomes 10M. Rounding doesn't change the unit, so 999 999 gives
    /// 1000K. Negative numbers aren't shortened, and from 10 to the power of 15 on the number is
    /// written out with the separators of the language.
    /// </summary>
    [TestCase("English", "Character", 9_999, 0, "9 999")]
    [TestCase("English", "Character", 10_000, 0, "10K")]
    [TestCase("English", "Character", 12_345, 0, "12.3K")]
    [TestCase("English", "Character", 12_350, 0, "12.4K")]
    [TestCase("English", "Character", 999_999, 0, "1000K")]
    [TestCase("English", "Character", 1_500_000, 7, "1 500 000")]
    [TestCase("English", "Character", 10_000_000, 7, "10M")]
    [TestCase("English", "Full", 2_500_000_000, 0, "2.5 billion")]
    [TestCase("English", "None", 2_500_000, 0, "2 500 000")]
    [TestCase("English", "Full", 1_000_000_000_000_000, 0, "1,000,000,000,000,000")]
    [TestCase("English", "Character", -5_000_000, 0, "-5 000 000")]
    [TestCase("German", "Short", 12_345, 0, "12,3 Tsd.")]
    [TestCase("German", "Full", 3_000_000_000_000, 0, "3 Billionen")]
    [TestCase("German", "Short", 1_234_000_000_000_000, 0, "1.234.000.000.000.000")]
    [TestCase("English", "Short", long.MaxValue, 0, "9,223,372,036,854,775,807")]
    public void LargeNumbersGetAUnit(string language, string format, long number, int start, string text)
    {
        using var assets = new GameAssets(language);

        var shown = FormatBigLong(number, Texts.LanguageCode, Enum.Parse<ArabicNumberFormat>(format), AsianNumberFormat.None, start, out var table);

        // The blank before a word such as billion is an ordinary one, so only blanks in front of a
        // digit are converted.
        Assert.That(shown, Is.EqualTo(Text(text, onlyBetweenDigits: true)));
        Assert.That(table, Is.Empty);
    }

    /// <summary>
    /// At most two leading digits survive and the rest is cut, not rounded: 123 456 789 is 1억 and
    /// 2000만. Short writes the second digit with a smaller unit, so 11 000 becomes 1만1천.
    /// </summary>
    [TestCase("Korean", "MixNumbers", 9_999, "9 999")]
    [TestCase("Korean", "MixNumbers", 10_000, "1만")]
    [TestCase("Korean", "MixNumbers", 12_345, "1만2000")]
    [TestCase("Korean", "MixNumbers", 100_000, "10만")]
    [TestCase("Korean", "MixNumbers", 1_500_000, "150만")]
    [TestCase("Korean", "MixNumbers", 123_456_789, "1억2000만")]
    [TestCase("Japanese", "MixNumbers", 1_200_000_000_000, "1兆2000億")]
    [TestCase("Japanese", "MixNumbers", 1_500_000_000_000, "1兆5000億")]
    [TestCase("Japanese", "MixNumbers", 4_300_000_000, "43億")]
    [TestCase("Korean", "Short", 50_000, "5만")]
    [TestCase("Korean", "Short", 11_000, "1만1천")]
    [TestCase("Korean", "Short", 1_500_000, "1백5십만")]
    [TestCase("Japanese", "Short", 123_456_789, "1億2千万")]
    [TestCase("Japanese", "None", 123_456, "123 456")]
    [TestCase("Japanese", "MixNumbers", 12_000_000_000_000_000, "12,000,000,000,000,000")]
    public void TenThousandsAreTheUnitOfTheEast(string language, string format, long number, string text)
    {
        using var assets = new GameAssets(language);

        Assert.That(FormatBigLong(number, Texts.LanguageCode, ArabicNumberFormat.None, Enum.Parse<AsianNumberFormat>(format), 0, out _),
            Is.EqualTo(Text(text)));
    }

    /// <summary>Whatever is shown, it must be the number's two leading digits at their place.</summary>
    [Test]
    public void ShortenedNumbersKeepTheirSize([Values("MixNumbers", "Short")] string format)
    {
        using var assets = new GameAssets("Japanese");
        // Runs through 10 to the power of 4 up to 14 with the leading digits 10 to 99, which stays
        // below the size where numbers are written out in full.
        for (var power = 10_000L; power < 1_000_000_000_000_000; power *= 10)
            for (var leading = 10; leading < 100; leading++)
            {
                var number = power / 10 * leading;
                // The added hundredth of the power is a third digit that must vanish: for 10 000
                // and 12 the number is 12 000, 12 100 is formatted, and 12 000 must be read back.
                var text = FormatBigLong(number + power / 100, "ja", ArabicNumberFormat.None, Enum.Parse<AsianNumberFormat>(format), 0, out _);
                Assert.That(ReadJapanese(text), Is.EqualTo(number), text);
            }
    }

    [Test]
    public void TheDiagnosticTableShowsHowANumberWasMade()
    {
        using var assets = new GameAssets("Korean");

        FormatBigLong(12_345, "ko", ArabicNumberFormat.None, AsianNumberFormat.MixNumbers, 0, out var table);

        // The order of the rows counts as well as their values. In 12 345 the second digit gives 2
        // x 1000 = 2000, and mod holds the 345 that isn't shown.
        Assert.That(string.Join(' ', table.Select(row => $"{row.Name}={row.Value}")), Is.EqualTo(
            "flatFactor=0 targetFactor=4 targetPrevFactor=3 targetFactorB=0 factorValueA=10000 factorValueB=1000 mod=345 valueRemain=2 remainsActual=10345 factorR=3 flatFactorR=3 targetFactorR=0 remains2=12 test=0 test2=2000"));
    }

    /// <summary>
    /// A part that costs nothing is left out with its sign, and if both do, the button reads Free.
    /// Event tickets have no sign, so their number follows the word directly.
    /// </summary>
    [TestCase("Coins", 500, 3, "Buy<sprite=1>500<sprite=7>3")]
    [TestCase("Coins", 500, 0, "Buy<sprite=1>500")]
    [TestCase("Notes", 0, 3, "Buy<sprite=7>3")]
    [TestCase("Fuel", 1500, 0, "Buy<sprite=2>1 500")]
    [TestCase("EventTickets", 5, 0, "Buy5")]
    [TestCase("Coins", 0, 0, "Free")]
    public void ButtonsShowPriceAndTokens(string currency, int amount, int tokens, string text)
    {
        using var assets = new GameAssets();
        var level = new ShipLevelInfo { CurrencyPrice = new(amount, new(currency)), TokenPrice = new(tokens, PlayerToken.TokenType.Voyage) };

        Assert.That(GetBuyButtonText(level), Is.EqualTo(Text(text)));
    }

    [Test]
    public void APriceOfNothingHasNoSign() => Assert.That(GetPriceWithIcon(Price.NewCoinPrice(0)), Is.EqualTo("0"));

    [TestCase("English", "Mon Sun", "March")]
    [TestCase("German", "Mo So", "März")]
    [TestCase("Japanese", "月 日", "3月")]
    [TestCase("Korean", "월 일", "3월")]
    public void DaysAndMonthsHaveNames(string language, string days, string march)
    {
        using var assets = new GameAssets(language);

        // Days count from Monday as 0 to Sunday as 6, unlike DayOfWeek in .NET, which begins with
        // Sunday. Other numbers give an empty text.
        Assert.That($"{GetWeekDayName(0)} {GetWeekDayName(6)}", Is.EqualTo(days));
        Assert.That(GetWeekDayName(7) + GetWeekDayName(-1), Is.Empty);
        // In UTC this is already 1 April, so the month must be taken from the local time that the
        // value carries.
        Assert.That(GetMonthName(new DateTimeOffset(2027, 3, 31, 23, 0, 0, TimeSpan.FromHours(-9))), Is.EqualTo(march));
    }

    /// <summary>A screen full of counters that all run must not be noticed.</summary>
    [Test]
    public void TenThousandNumbersTakeLessThanAFrame()
    {
        using var assets = new GameAssets("Japanese");
        // A first round that isn't measured, so that compiling the methods on first use doesn't
        // count.
        FormatMany(2_000);
        // The best of five rounds, since a disturbance can only make a round slower.
        var best = Enumerable.Range(0, 5).Min(_ => FormatMany(10_000));

        Assert.That(best.TotalMilliseconds, Is.LessThan(20));
    }

    /// <summary>The processor's time for it, of which other programs take none.</summary>
    private static TimeSpan FormatMany(int count)
    {
        // The time is that of the whole process, so work on its other threads is counted too.
        var start = Environment.CpuUsage.TotalTime;
        // The factor spreads the numbers from 0 to about 79 million, so that plain and shortened
        // ones both occur.
        for (var i = 0; i < count; i++) FormatBigLong(i * 7_919L);
        return Environment.CpuUsage.TotalTime - start;
    }

    private static string Text(string text, bool onlyBetweenDigits = false)
    {
        var letters = text.ToCharArray();
        // The first and the last letter are left out: a blank between groups can't stand there,
        // and letters[i + 1] stays inside the array.
        for (var i = 1; i < letters.Length - 1; i++)
            if (letters[i] == ' ' && (!onlyBetweenDigits || char.IsDigit(letters[i + 1]))) letters[i] = NON_BREAKING_SPACE[0];
        return new(letters);
    }

    /// <summary>
    /// Reads digits until a unit comes. A small unit (十百千) moves them into part, a large one
    /// multiplies part and digits and adds them to whole. For 1億2千万 this gives 100 000 000, then
    /// part 2000, then 2000 x 10 000, together 120 000 000. The text may hold only digits and these
    /// units, because any other sign is taken for 兆.
    /// </summary>
    private static long ReadJapanese(string text)
    {
        long whole = 0, part = 0, digits = 0;
        foreach (var letter in text)
            if (char.IsDigit(letter)) digits = digits * 10 + (letter - '0');
            else if ("十百千".IndexOf(letter) is >= 0 and var small) (part, digits) = (part + digits * (long)Math.Pow(10, small + 1), 0);
            else (whole, part, digits) = (whole + (part + digits) * (letter switch { '万' => 10_000L, '億' => 100_000_000L, _ => 1_000_000_000_000L }), 0, 0);
        return whole + part + digits;
    }
}
