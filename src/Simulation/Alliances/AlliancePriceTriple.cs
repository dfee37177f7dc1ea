/*
 * Counts notebooks, phones and laptops together, as a price or a stock, and does arithmetic on all
 * three at once. A single AlliancePrice is first widened to a triple by From, so that adding and
 * subtracting have one implementation. The value in notes weights each amount with the configured
 * worth of its currency.
 */
using Simulation.Configuration;

namespace Simulation.Alliances;

/// <summary>An amount of each of an alliance's supplies. Two of them are in order only if all three amounts agree on it.</summary>
public struct AlliancePriceTriple(int notebooks, int phones, int laptops)
{
    public int Notebooks = notebooks;
    public int Phones = phones;
    public int Laptops = laptops;

    public readonly int GetNotesValue() =>
        Notebooks * Parameters.Current.AllianceCurrencyNotebook.NotesValue
        + Phones * Parameters.Current.AllianceCurrencyPhone.NotesValue
        + Laptops * Parameters.Current.AllianceCurrencyLaptop.NotesValue;

    /// <summary>One price for each amount that is not zero.</summary>
    public readonly List<AlliancePrice> AsAlliancePrices()
    {
        List<AlliancePrice> prices = [new(Notebooks, AllianceCurrency.Notebooks), new(Phones, AllianceCurrency.Phones), new(Laptops, AllianceCurrency.Laptops)];
        // Negative amounts stay: 5 notebooks, 0 phones and -2 laptops give two prices.
        prices.RemoveAll(price => price.Amount == 0);
        return prices;
    }

    public static AlliancePriceTriple operator +(AlliancePriceTriple a, AlliancePriceTriple b) =>
        new(a.Notebooks + b.Notebooks, a.Phones + b.Phones, a.Laptops + b.Laptops);
    /// <summary>
    /// Nothing stops an amount from going below zero, so compare with &gt;= first if the result
    /// must be a valid stock.
    /// </summary>
    public static AlliancePriceTriple operator -(AlliancePriceTriple a, AlliancePriceTriple b) =>
        new(a.Notebooks - b.Notebooks, a.Phones - b.Phones, a.Laptops - b.Laptops);
    public static AlliancePriceTriple operator +(AlliancePriceTriple a, AlliancePrice b) => a + From(b);
    public static AlliancePriceTriple operator -(AlliancePriceTriple a, AlliancePrice b) => a - From(b);
    /// <summary>
    /// This is a partial order: with 3 notebooks on one side and 2 phones on the other, neither
    /// &gt;= nor &lt;= holds. To test whether something is too expensive, negate &gt;= rather than
    /// using &lt;= with the operands as they are.
    /// </summary>
    public static bool operator >=(AlliancePriceTriple a, AlliancePriceTriple b) =>
        a.Notebooks >= b.Notebooks && a.Phones >= b.Phones && a.Laptops >= b.Laptops;
    public static bool operator <=(AlliancePriceTriple a, AlliancePriceTriple b) =>
        a.Notebooks <= b.Notebooks && a.Phones <= b.Phones && a.Laptops <= b.Laptops;

    /// <summary>
    /// A currency that is none of the three gives a triple of zeros, which suits a free price
    /// without a currency.
    /// </summary>
    private static AlliancePriceTriple From(AlliancePrice price) => new(
        price.Currency == AllianceCurrency.Notebooks ? price.Amount : 0,
        price.Currency == AllianceCurrency.Phones ? price.Amount : 0,
        price.Currency == AllianceCurrency.Laptops ? price.Amount : 0);
}
