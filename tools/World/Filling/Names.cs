/*
 * Gathers the texts of all terms in three languages and checks that the translations are complete.
 * Collect is the way in: the constructor indexes words.csv and english.csv, the Add methods go
 * through the tables and look up each name with Find, and Add writes the result to Texts. Find
 * also marks the rows it hands out, so the search for unused words at the end of Collect only
 * works after all tables have been visited.
 */
using System.Text.RegularExpressions;
using World.Tables;

namespace World.Filling;

/// <summary>
/// The names and descriptions of everything that stands in the tables, in each language. English names are the tables' own
/// unless english.csv has another; words.csv has the rest by the tables' name, and terms.csv what belongs to no row.
/// </summary>
public sealed partial class Names
{
    /// <summary>Categories of cargo have no table; their English word stands where others have a description.</summary>
    private const string Cargo = "cargo";

    /// <summary>
    /// These are column names too, in words.csv and terms.csv, and with " about" added those of the
    /// descriptions.
    /// </summary>
    private static readonly string[] Translations = ["German", "Japanese"];

    private readonly WorldTables _tables;
    /// <summary>
    /// The table is part of the key, so the same name may be translated differently in two tables.
    /// </summary>
    private readonly Dictionary<(string Table, string Name), Row> _words = [];
    private readonly Dictionary<(string Table, string Name), string> _english = [];
    /// <summary>
    /// Rows that Find has handed out. What is missing here at the end belongs to no table row.
    /// </summary>
    private readonly HashSet<Row> _used = [];

    private Names(WorldTables tables)
    {
        _tables = tables;
        foreach (var row in tables["words"])
            row.Want(_words.TryAdd((row.Text("Table"), row.Text("Name")), row), "Name", $"\"{row.Text("Name")}\" stands there twice");
        foreach (var row in tables["english"])
        {
            var key = (row.Text("Table"), row.Text("Name"));
            // Needs the words loaded above. An English name for an unknown key is reported and not
            // stored, and of two for the same key the first stays.
            row.Want(_words.ContainsKey(key) && _english.TryAdd(key, row.Text("English")), "Name", $"\"{key.Item2}\" isn't in words.csv, or stands here twice");
        }
    }

    /// <summary>The texts of each language, by the last part of their terms.</summary>
    public SortedDictionary<string, SortedDictionary<string, string>> Texts { get; } = new(StringComparer.Ordinal)
    {
        ["en"] = new(StringComparer.Ordinal),
        ["de"] = new(StringComparer.Ordinal),
        ["ja"] = new(StringComparer.Ordinal),
    };

    /// <summary>Tables whose rows may do without a description.</summary>
    private static readonly string[] NamedOnly = ["event_leagues", "event_tiers", "goals", "shop"];

    public static Names Collect(WorldTables tables)
    {
        var names = new Names(tables);
        names.AddRows("areas", (row, _) => Terms.Area(row.Text("LocalizationKey")));
        names.AddCities();
        names.AddRows("goods", (row, _) => Terms.Good(row.Text("Type")));
        names.AddRows("facilities", (row, _) => Terms.Facility(row.Text("Type")));
        names.AddRows("vehicles", (row, _) => Terms.Vehicle(row.Text("Type")));
        names.AddRows("ships", (row, _) => Terms.Ship(row.Text("Type")));
        // Trade cities are looked up by their Type, so words.csv must list them under that and not
        // under a Name.
        names.AddRows("trade_cities", (row, _) => Terms.TradeCity(row.Text("Type")), "Type");
        names.AddRows("decorations", (row, _) => Terms.Decoration(row.Text("Type")));
        // Road levels and events are numbered by place from 1, contracts from 0. Moving a row in
        // these tables therefore moves its text to another term.
        names.AddRows("road_levels", (_, i) => Terms.RoadLevel(i + 1));
        names.AddRows("inventory", (row, _) => Terms.Item(row.Text("Name")));
        names.AddRows("boxes", (row, _) => Terms.Item(row.Text("Name")));
        names.AddRows("shop", (row, _) => Terms.ShopItem(row.Text("ID")));
        names.AddRows("contracts", (_, i) => Terms.Contract(i));
        names.AddRows("goals", (row, _) => Terms.Goal(row.Int("Level"), row.Int("Goal")));
        names.AddRows("events", (_, i) => Terms.Event(i + 1));
        names.AddRows("event_leagues", (row, _) => Terms.EventLeague(row.Int("League")));
        names.AddRows("event_tiers", (row, _) => Terms.EventTier(row.Int("Tier")));
        names.AddCargo("vehicles", "CargoResources", Terms.Vehicle);
        names.AddCargo("ships", "Cargo", Terms.Ship);

        foreach (var row in tables["terms"])
        {
            foreach (var language in Translations)
                row.Want(PlaceholdersOf(row.Text(language)) == PlaceholdersOf(row.Text("English")),
                    language, "has other placeholders than the English text");
            // Comes after the tables, so a term that is also made from a row ends up with the text
            // from terms.csv.
            names.Add(row.Text("Term"), row.Text("English"), row.Text("German"), row.Text("Japanese"));
        }
        foreach (var ((table, name), row) in names._words)
        {
            foreach (var language in Translations) row.Want(row.Has(language), language, "is empty");
            // A description has to be there in all languages or in none. Cargo is exempt, since
            // its About holds the English word and needs no counterpart.
            foreach (var language in Translations)
                row.Want(row.Has("About") == row.Has(language + " about") || table == Cargo,
                    language + " about", "either all languages have a description or none");
            row.Want(row.Has("About") || NamedOnly.Contains(table), "About", "is empty; players read it beside the name");
            row.Want(names._used.Contains(row), "Name", $"nothing in {table}.csv is called \"{name}\"");
        }
        return names;
    }

    private void AddRows(string table, Func<Row, int, string> termOf, string nameColumn = "Name")
    {
        for (var i = 0; i < _tables[table].Count; i++)
        {
            var row = _tables[table][i];
            var term = termOf(row, i);
            // A row without translation has been reported by Find and gets no text in any
            // language, English included; the rows after it go on.
            if (Find(table, row.Text(nameColumn), row, nameColumn) is not { } words) continue;

            Add(term + "_NAME", _english.GetValueOrDefault((table, row.Text(nameColumn)), row.Text(nameColumn)), words.Text("German"), words.Text("Japanese"));
            AddDescription(term + "_DESC", words);
        }
    }

    /// <summary>A city's own term is its name, without an ending.</summary>
    private void AddCities()
    {
        foreach (var row in _tables["cities"])
        {
            if (Find("cities", row.Text("Name"), row, "Name") is not { } words) continue;

            // Cities use the same kind of term as areas, but the name stands under the bare term
            // and only the description has an ending.
            var term = Terms.Area(row.Text("LocalizationKey"));
            Add(term, row.Text("Name"), words.Text("German"), words.Text("Japanese"));
            AddDescription(term + "_DESC", words);
        }
    }

    private void AddDescription(string term, Row words)
    {
        // Without an English description, no term is made at all, rather than an empty one.
        if (words.Has("About")) Add(term, words.Text("About"), words.Text("German about"), words.Text("Japanese about"));
    }

    /// <summary>Describes the cargo of vehicles, from the words for its categories.</summary>
    private void AddCargo(string table, string column, Func<string, string> termOf)
    {
        foreach (var row in _tables[table])
        {
            // The tables say Commoner where words.csv says People. Categories without a
            // translation come back as null and are dropped by OfType. ToList matters because Join
            // reads the kinds three times, and each reading would search and report anew.
            var kinds = row.List(column).Select(kind => kind == "Commoner" ? "People" : kind)
                .Select(kind => Find(Cargo, kind, row, column)).OfType<Row>().ToList();
            Add(termOf(row.Text("Type")) + "_CARGO", Join("English"), Join("German"), Join("Japanese", "、"));

            string Join(string language, string separator = ", ") =>
                string.Join(separator, kinds.Select(kind => kind.Text(language == "English" ? "About" : language)));
        }
    }

    private Row? Find(string table, string name, Row row, string column)
    {
        // Reports a missing translation against the column of the table that uses the name, and
        // then returns null, which callers must expect.
        if (row.Want(_words.TryGetValue((table, name), out var words), column, $"\"{name}\" has no translation; words.csv needs a line {table},{name}"))
            _used.Add(words!);
        return words;
    }

    /// <summary>
    /// Order and repetition don't count: "{1} of {0}, {0}" gives "{0}{1}", the same as "{0}: {1}".
    /// Only plain numbers in braces are seen, so "{0:N0}" is not compared.
    /// </summary>
    private static string PlaceholdersOf(string text) => string.Concat(Placeholder().Matches(text).Select(match => match.Value).Distinct().Order());

    [GeneratedRegex(@"\{\d+\}")]
    private static partial Regex Placeholder();

    /// <summary>
    /// Writes all three languages together, so they always have the same terms. A term that is
    /// already there is overwritten.
    /// </summary>
    private void Add(string term, string english, string german, string japanese)
    {
        Texts["en"][term] = english;
        Texts["de"][term] = german;
        Texts["ja"][term] = japanese;
    }
}
