/*
 * Walks the exchange rates through one sequence: first without a table, then with one, and last
 * with currencies that the table lacks. The order matters, because the load counts hold only
 * before the table is supplied.
 */
using Engine.Running;

namespace QELLib.Tests.Assets;

public class EuroForeignExchangeRatesTests
{
    [Test]
    public void ConvertsThroughTheEuro()
    {
        using var host = new TestHost();
        using var assets = new TestAssets();

        // nothing but the euro is known until the table is there, and each question looks for it again
        Assert.That((EuroForeignExchangeRates.TryGetRateTo("EUR", out var euro), euro, assets.Loads), Is.EqualTo((true, 1m, 0)));
        // Loads rises from 0 to 2, so a failed load is not remembered.
        Assert.That((EuroForeignExchangeRates.TryGetRateTo("X", out _), EuroForeignExchangeRates.TryGetRateTo("X", out _), assets.Loads),
            Is.EqualTo((false, false, 2)));
        // Equal currencies need no rate, even unknown ones, and log nothing.
        Assert.That((EuroForeignExchangeRates.TryConvert(10, "?", "?", out var same), same), Is.EqualTo((true, 10m)));

        assets.Texts["EURRates"] = """{"X":2,"Y":4.0}""";
        // Rates are units per euro: 10 X / 2 = 5 EUR, and 5 * 4 = 20 Y.
        foreach (var (from, to, expected) in ((string, string, decimal)[])[("X", "Y", 20), ("X", "EUR", 5), ("EUR", "X", 20)])
            Assert.That((EuroForeignExchangeRates.TryConvert(10, from, to, out var amount), amount), Is.EqualTo((true, expected)), $"{from} to {to}");

        Assert.That((EuroForeignExchangeRates.TryConvert(10, "X", "?", out var none), none), Is.EqualTo((false, 0m)));
        Assert.That((EuroForeignExchangeRates.TryConvertToEUR(10, "!", out none), none), Is.EqualTo((false, 0m)));
        Assert.That(host.TakeTexts(), Is.EqualTo((string[])["ERROR EuroForeignExchangeRates no rate for ?", "ERROR EuroForeignExchangeRates no rate for !"]));
    }
}
