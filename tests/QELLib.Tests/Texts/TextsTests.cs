/*
 * Checks three helpers for text: the CSV writer, the language and region of the device, and euro
 * prices. They share no state, but the locale test changes the culture of the thread and has to
 * put it back.
 */
using System.Globalization;
using Engine.Running;

namespace QELLib.Tests.Texts;

public class TextsTests
{
    /// <summary>
    /// Commas, quotes and line breaks call for quoting, and a quote inside is doubled: a lone quote
    /// becomes four. An empty field stays bare.
    /// </summary>
    [TestCase("3", "x,y", "3,\"x,y\"")]
    [TestCase("a\"b", "\"", "\"a\"\"b\",\"\"\"\"")]
    [TestCase("two\nlines", "", "\"two\nlines\",")]
    public void QuotesFieldsThatNeedIt(string first, string second, string line)
    {
        var csv = new Csv("a", "b");
        Assert.That(csv.ToString(), Is.EqualTo("a,b"));
        csv.Add(first, second);
        // Rows are parted by \r\n, and none follows the last one.
        Assert.That(csv.ToString(), Is.EqualTo("a,b\r\n" + line));
    }

    [Test]
    public void RowsOfAnotherLengthAreKeptAndReported()
    {
        using var host = new TestHost();
        var csv = new Csv("a", "b");
        csv.Add("1", "2", "3");

        Assert.That(csv.ToString(), Does.EndWith("1,2,3"));
        Assert.That(host.TakeTexts(), Is.EqualTo((string[])["ERROR Csv column count mismatch, expected 2 fields, got 3"]));
    }

    [TestCase("de-AT", "de", "AT", "German", "Deutsch", "Austria")]
    [TestCase("he-IL", "he", "IL", "Hebrew", "עברית", "Israel")]
    [TestCase("fr", "fr", "", "French", "français", "")]
    [TestCase("", "en", "US", "English", "English", "United States")]
    public void TellsLanguageAndRegion(string device, string language, string region, string english, string native, string country)
    {
        var before = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(device);
        // The culture belongs to the thread, so without the finally a failed assertion would pass
        // it on to later tests.
        try
        {
            Assert.That((SystemLocale.LanguageCodeISO, SystemLocale.RegionCodeISO, SystemLocale.LanguageNameEnglish, SystemLocale.LanguageNameNative, SystemLocale.RegionNameEnglish),
                Is.EqualTo((language, region, english, native, country)));
            // An empty device name is the invariant culture, which has no region, so en-US stands
            // in.
            Assert.That(SystemLocale.LanguageTagIETFPreferences, Is.EqualTo((string[])[device == "" ? "en-US" : device]));
        }
        finally { CultureInfo.CurrentCulture = before; }
    }

    [Test]
    public void EuroPricesKeepTheirDigits()
    {
        // A decimal remembers its trailing zeros, so 4.90m keeps two digits while 10 gets none.
        Assert.That(IAPPriceHelper.EURPriceToString(4.90m), Is.EqualTo("4.90€"));
        Assert.That(IAPPriceHelper.EURPriceToString(10), Is.EqualTo("10€"));
    }
}
