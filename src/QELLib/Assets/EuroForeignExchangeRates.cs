/*
 * Converts amounts with a table of rates per euro, which is loaded on the first lookup of another
 * currency and then kept in a static field. TryConvert fetches both rates through TryGetKnownRate,
 * which logs a missing one, while TryGetRateTo reports it only by its result.
 */
using Newtonsoft.Json;

namespace QELLib.Assets;

/// <summary>Converts money through the euro, by a table that comes with the game.</summary>
public static class EuroForeignExchangeRates
{
    private const string RatesAssetName = "EURRates";
    private const string Euro = "EUR";

    /// <summary>
    /// Stays null after a failed load, so the next lookup tries again.
    /// </summary>
    private static SortedDictionary<string, decimal>? _rates;

    /// <summary>How much of a currency one euro buys.</summary>
    public static bool TryGetRateTo(string? currency, out decimal rate)
    {
        rate = currency == Euro ? 1 : 0;
        // The euro needs no table and has the rate 1; null fails with the rate 0.
        if (currency is null or Euro) return currency is not null;

        _rates ??= Load();
        return _rates is not null && _rates.TryGetValue(currency, out rate);
    }

    public static bool TryConvertToEUR(decimal sourceAmount, string? sourceCurrency, out decimal eur) =>
        TryConvert(sourceAmount, sourceCurrency, Euro, out eur);

    public static bool TryConvert(decimal sourceAmount, string? sourceCurrency, string? destinationCurrency, out decimal destinationAmount)
    {
        destinationAmount = sourceAmount;
        // The same currency on both sides returns the amount as it is, even if no rate is known
        // for it.
        if (sourceCurrency == destinationCurrency) return true;

        destinationAmount = 0;
        if (!TryGetKnownRate(destinationCurrency, out var destinationRate) || !TryGetKnownRate(sourceCurrency, out var sourceRate)) return false;
        // Goes to euros first, then on: at rates of 1.1 and 0.8, 110 becomes 100 euros and then
        // 80. The result isn't rounded.
        destinationAmount = sourceAmount / sourceRate * destinationRate;
        return true;
    }

    private static SortedDictionary<string, decimal>? Load()
    {
        try { return ResourcesHelper.LoadAssetJson<SortedDictionary<string, decimal>>(RatesAssetName); }
        catch (JsonException e)
        {
            Logger.LogException(e, nameof(EuroForeignExchangeRates));
            return null;
        }
    }

    private static bool TryGetKnownRate(string? currency, out decimal rate)
    {
        if (TryGetRateTo(currency, out rate)) return true;
        Logger.LogError(nameof(EuroForeignExchangeRates), "no rate for", currency);
        return false;
    }
}
