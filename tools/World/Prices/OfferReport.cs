using System.Globalization;
using World.Tables;

namespace World.Prices;

/// <summary>All offers side by side, for whoever sets prices.</summary>
internal static class OfferReport
{
    private const string Explanation =
        """
        What each offer asks and, after the arrow, what it is worth to companies of several levels, all in notes. A note is the coins
        that the smallest pack pays for it, about six seconds of income. A booster is worth what it brings in an evening of 35 minutes.
        The store sells notes and comfort for coins, which come in all the time; it asks at least twice the worth, so that notes stay scarce.
        """;

    public static void Print(GameData data, WorldTables tables, TextWriter output)
    {
        var companies = Company.Read(tables);
        var lists = companies.ConvertAll(company => OfferList.For(data, company));
        output.WriteLine(Explanation);
        foreach (var shelf in lists.SelectMany(offers => offers).GroupBy(offer => offer.Shelf))
        {
            output.WriteLine($"\n{shelf.Key,-66}{string.Concat(companies.Select(company => $"{"level " + company.Level,15}"))}");
            foreach (var name in shelf.Select(offer => offer.Gives).Distinct())
                output.WriteLine($"  {name,-64}{string.Concat(lists.Select(offers => $"{Describe(offers.Find(offer => offer.Shelf == shelf.Key && offer.Gives == name)),15}"))}");
        }
    }

    private static string Describe(Offer? offer) => offer is null ? "" : string.Create(CultureInfo.InvariantCulture, $"{offer.Price:0} > {offer.Worth:0}");
}
