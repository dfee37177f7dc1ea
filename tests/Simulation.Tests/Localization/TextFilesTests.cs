/*
 * Checks the JSON text files under assets/texts against English, the C# sources, the glossary and
 * the game data. Read flattens the files of one language into a dictionary keyed "Category/TERM",
 * and most tests compare its keys or values with another source; English is read once and shared
 * as the reference. Folder locates the assets by climbing from the folder of the test binaries.
 * Tests that use Parameters.Current or LocalizedTerms first create a GameAssets and keep it until
 * they end.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Localization;

namespace Simulation.Tests.Localization;

/// <summary>The texts themselves: what a translator can get wrong without the game noticing before a player does.</summary>
public sealed partial class TextFilesTests
{
    private static readonly Dictionary<string, string> English = Read("en");

    /// <summary>
    /// Read straight from the JSON, because NUnit collects its cases before any test body has
    /// created a GameAssets. A language without the IsTranslation flag yields null, which is not
    /// equal to true, and is left out.
    /// </summary>
    private static readonly string[] Translations =
        [.. JObject.Parse(ReadFile("data/Parameters.json"))["Languages"]!.Where(language => (bool?)language["IsTranslation"] == true).Select(language => (string)language["ID"]!)];

    /// <summary>
    /// Covers every language Texts lists, on offer or not, so an unfinished one is still checked
    /// for wrong terms, though not for missing ones.
    /// </summary>
    private static IEnumerable<string> Codes => Texts.Languages.Select(language => language.Code);

    [TestCaseSource(nameof(Codes))]
    public void TranslationsFillTheSamePlaces(string code)
    {
        var texts = Read(code);

        Assert.Multiple(() =>
        {
            Assert.That(texts.Keys.Except(English.Keys), Is.Empty, "no such term in English");
            Assert.That(texts.Where(text => text.Value.Trim().Length == 0).Select(text => text.Key), Is.Empty, "empty");
            Assert.That(texts.Where(text => text.Value.Contains("TODO", StringComparison.Ordinal)).Select(text => text.Key), Is.Empty, "unfinished");
            // Places are compared as sets, so a translation may reorder or repeat them: "{1}: {0}"
            // agrees with "{0} of {1}". The lookup needs the term to exist in English, which the
            // first check covers.
            Assert.That(texts.Where(text => !Places(text.Value).SetEquals(Places(English[text.Key]))).Select(text => text.Key),
                Is.Empty, "other placeholders than in English");
        });
    }

    /// <summary>
    /// Only terms ending in "_DESC" may be missing from a language that players can choose.
    /// </summary>
    [TestCaseSource(nameof(Translations))]
    public void LanguagesOnOfferSayEverything(string code) =>
        Assert.That(English.Keys.Where(term => !term.EndsWith("_DESC")).Except(Read(code).Keys), Is.Empty);

    [Test]
    public void EveryTermThatCodeAsksForHasAText()
    {
        using var assets = new GameAssets();

        // Reading each property by reflection makes it translate its term, and a term without a
        // text comes back as an empty string.
        var missing = typeof(LocalizedTerms).GetNestedTypes().SelectMany(category => category.GetProperties(BindingFlags.Public | BindingFlags.Static))
            .Where(term => ((string)term.GetValue(null)!).Length == 0).Select(term => $"{term.DeclaringType!.Name}.{term.Name}");

        Assert.That(missing, Is.Empty);
    }

    [Test]
    public void EveryTermThatIsSpeltOutInTheCodeHasAText()
    {
        // Lines that are wholly comments are skipped, but a quoted term in a comment behind code
        // still counts.
        var code = Directory.EnumerateFiles(Path.Combine(Folder(), "..", "src"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(File.ReadLines).Where(line => !line.TrimStart().StartsWith("//", StringComparison.Ordinal));

        var terms = code.SelectMany(text => QuotedTerm().Matches(text)).Select(match => match.Groups[1].Value).Distinct().ToList();

        // Guards the next check, which would pass on an empty list if the search or the pattern
        // found nothing.
        Assert.That(terms, Has.Member("General/OK_TEXT"));
        Assert.That(terms.Where(term => !English.ContainsKey(term)), Is.Empty);
    }

    [TestCase("data/Parameters.json")]
    [TestCase("data/EventParameters.json")]
    [TestCase("data/ObjectParams.json")]
    [TestCase("settings/AssetManager.json")]
    public void EveryTermInTheDataHasAText(string file)
    {
        var terms = JObject.Parse(ReadFile(file)).Descendants()
            .OfType<JValue>().Where(value => value.Type == JTokenType.String).Select(value => (string)value!)
            .Where(text => Term().IsMatch(text)).Distinct().ToList();
        // Other strings can look like terms too, so only those whose part before the slash is an
        // English category have to have a text.
        var categories = English.Keys.Select(term => term.Split('/')[0]).ToHashSet();

        // an area, an achievement or a contract names the beginning of its terms
        Assert.That(terms.Where(term => categories.Contains(term.Split('/')[0]) && !English.ContainsKey(term) && !English.ContainsKey(term + "_NAME")),
            Is.Empty);
    }

    /// <summary>The glossary lists the words that have given way to others, and the terms that may keep them.</summary>
    [TestCase("en")]
    [TestCase("de")]
    [TestCase("ja")]
    public void TextsKeepToTheGlossary(string code)
    {
        var language = Texts.GetName(code);
        // A table row "| language | words | replacement | terms |" splits into six cells of which
        // the first and last are empty. Trimming also removes a carriage return at the end of the
        // line.
        var rows = ReadFile("texts/README.md").Split('\n').Select(line => line.Split('|', StringSplitOptions.TrimEntries))
            .Where(cells => cells.Length == 6 && cells[1] == language).ToList();
        var texts = Read(code);

        // An asterisk in an exempted term stands for any characters. An empty cell becomes the
        // pattern "^$", which matches no key and so exempts nothing.
        var found = (
            from cells in rows
            from word in cells[2].Split(", ")
            from text in texts
            where Find(word, code).IsMatch(text.Value) && !cells[4].Split(", ").Any(term => Regex.IsMatch(text.Key, $"^{Regex.Escape(term).Replace(@"\*", ".*")}$"))
            select $"{text.Key}: {cells[3]}, not \"{word}\"").ToList();

        Assert.That(rows, Is.Not.Empty);
        Assert.That(found, Is.Empty, string.Join('\n', found));
    }

    /// <summary>They stand in one window and have rules of their own.</summary>
    [TestCaseSource(nameof(Translations))]
    public void JobsContractsAndTasksShareNoName(string code)
    {
        // One set per kind: a name used twice within a kind collapses into one entry, so the
        // grouping below finds only names shared between kinds.
        var kinds = new[] { "GOAL_", "CONTRACT_", "ALLIANCE_TASK_" }.Select(kind => Read(code)
            .Where(text => text.Key.StartsWith("Parameters/" + kind) && text.Key.EndsWith("_NAME")).Select(text => text.Value).ToHashSet()).ToList();

        Assert.That(kinds, Has.All.Not.Empty);
        Assert.That(kinds.SelectMany(names => names).GroupBy(name => name).Where(same => same.Count() > 1).Select(same => same.Key), Is.Empty);
    }

    [TestCaseSource(nameof(Translations))]
    public void TextsNameTheAmountsOfTheTables(string code)
    {
        using var assets = new GameAssets();
        var texts = Read(code);
        // The text states the gain, not the factor: a multiplier of 1.5 gives "50".
        var gain = $"{(Parameters.Current.RoadSpeedBoosterSpeedMultiplier - 1) * 100:0}";
        var amounts = Parameters.Current.GlobalInventoryData.Items.Where(item => item.InnerType is ResourceItem or BoostAllRoadsItem)
            .ToDictionary(item => item.Description!, item => item.InnerType is ResourceItem resource ? $"{resource.Value}" : gain);
        foreach (var term in (string[])["ROAD_BOOSTER_DESC", "TOOLTIP_BOOST_ALL_ROADS_TEXT_PARAM_0", "INVENTORY_ROADBOOSTER_DESCRIPTION"])
            amounts["General/" + term] = gain;

        // Separators between digits are removed first, so "1,000" and "1.000" both contain "1000".
        // The indexer also requires each text to exist, even a "_DESC" term that
        // LanguagesOnOfferSayEverything would let pass.
        Assert.That(amounts.Where(amount => !Regex.Replace(texts[amount.Key], @"(?<=\d)[.,\u00A0](?=\d)", "").Contains(amount.Value)), Is.Empty);
    }

    /// <summary>
    /// Japanese puts no spaces between words, so there the word is found anywhere. Elsewhere it
    /// must stand alone, its first letter may also be a capital, and an asterisk stands for further
    /// letters: "lorr*" finds "Lorries".
    /// </summary>
    private static Regex Find(string word, string code) => new(code == "ja"
        ? Regex.Escape(word)
        : $@"\b[{word[0]}{char.ToUpperInvariant(word[0])}]{Regex.Escape(word[1..]).Replace(@"\*", @"\w*")}\b");

    /// <summary>
    /// Keeps only the name after the brace, so "{0}" and "{0:N0}" are the same place.
    /// </summary>
    private static HashSet<string> Places(string text) => [.. Place().Matches(text).Select(match => match.Groups[1].Value)];

    /// <summary>
    /// A missing file is skipped, so a language needs no file of names. A term given twice throws,
    /// within a file through the duplicate handling and across the two files through Add.
    /// </summary>
    private static Dictionary<string, string> Read(string code)
    {
        var texts = new Dictionary<string, string>();
        foreach (var file in new[] { $"texts/{code}.json", $"texts/names.{code}.json" })
            if (File.Exists(Path.Combine(Folder(), file)))
                foreach (var category in JObject.Parse(ReadFile(file), new() { DuplicatePropertyNameHandling = DuplicatePropertyNameHandling.Error }).Properties())
                    foreach (var text in ((JObject)category.Value).Properties())
                        texts.Add($"{category.Name}/{text.Name}", (string)text.Value!);
        return texts;
    }

    private static string ReadFile(string name) => File.ReadAllText(Path.Combine(Folder(), name));

    private static string Folder()
    {
        var at = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(at.FullName, "assets", "texts"))) at = at.Parent!;
        return Path.Combine(at.FullName, "assets");
    }

    // one that ends in "_", or that something is added to, is only the beginning of a term
    [GeneratedRegex(@"""([A-Z][A-Za-z]+/[A-Z][A-Z0-9_-]*[A-Z0-9])""(?! \+)")]
    private static partial Regex QuotedTerm();

    [GeneratedRegex(@"\{(\w+)")]
    private static partial Regex Place();

    /// <summary>
    /// Anchored at both ends, so a sentence that merely contains a term is not taken for one.
    /// </summary>
    [GeneratedRegex("^[A-Z][A-Za-z]+/[A-Z0-9_-]+$")]
    private static partial Regex Term();
}
