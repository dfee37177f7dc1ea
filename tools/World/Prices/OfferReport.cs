/*
 * Prints a table for each shelf, with a row for each distinct offer and a column for each company.
 * `Print` builds one offer list per company, then looks up every row in every list, so the columns
 * keep the order of the companies table.
 */
using System.Globalization;
using World.Tables;

namespace World.Prices;

/// <summary>All offers side by side, for whoever sets prices.</summary>
internal static class OfferReport
{
    /// <summary>
    /// Turns store prices from notes into minutes of income; it must agree with the ten notes a
    /// minute in the explanation below.
    /// </summary>
    private const int NotesPerMinute = 10;

    private const string Explanation =
        """
        What each offer asks and, after the arrow, what it is worth to companies of several levels, both in notes. A note is the coins
        that the smallest pack pays for it: six seconds of income, so ten notes are a minute. A booster is worth what it brings in an
        evening of 35 minutes, a lorry what one for coins would cost that carries and hurries as much.
        Ships, lorries and factories of an earlier age stay for sale when a company has outgrown them.
        The store is the other way round: there coins, which come in all the time, become notes, clubs and bundles. It shows the minutes
        of income that it asks for. So that notes stay scarce, that is at least twice what the same costs in notes.
        """;

    public static void Print(GameData data, WorldTables tables, TextWriter output)
    {
        var companies = Company.Read(tables);
        var lists = companies.ConvertAll(company => OfferList.For(data, company));
        output.WriteLine(Explanation);
        foreach (var shelf in lists.SelectMany(offers => offers).GroupBy(offer => offer.Shelf))
        {
            // Widths must match those of the rows: 82 here is the indent of 2 plus 80 for the
            // name, then 15 for each company.
            output.WriteLine($"\n{shelf.Key,-82}{string.Concat(companies.Select(company => $"{"level " + company.Level,15}"))}");
            foreach (var name in shelf.Select(offer => offer.Gives).Distinct())
            {
                // `Find` gives null where a company lacks the offer, which leaves an empty cell.
                // Of offers with equal words on a shelf it shows the first.
                var cells = lists.Select(offers => Describe(offers.Find(offer => offer.Shelf == shelf.Key && offer.Gives == name)));
                output.WriteLine($"  {name,-80}{string.Concat(cells.Select(cell => $"{cell,15}"))}");
            }
        }
    }

    private static string Describe(Offer? offer) => offer switch
    {
        null => "",
        { Shelf: OfferList.Store } => string.Create(CultureInfo.InvariantCulture, $"{offer.Price / NotesPerMinute:0} min > {offer.Worth:0}"),
        _ => string.Create(CultureInfo.InvariantCulture, $"{offer.Price:0} > {offer.Worth:0}"),
    };
}
