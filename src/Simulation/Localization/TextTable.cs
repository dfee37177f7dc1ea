using System.Collections.ObjectModel;
using Engine.Logs;
using Engine.Storage;
using Newtonsoft.Json;

namespace Simulation.Localization;

/// <summary>The texts of one language by their terms.</summary>
internal sealed class TextTable
{
    private readonly Dictionary<string, string> _texts = [];
    private readonly Dictionary<string, List<string>> _categories = [];

    /// <summary>
    /// The texts written by hand, and the names that the converter takes from the world's tables.
    /// A language that is not finished borrows the rest.
    /// </summary>
    public static TextTable Load(string code, string fallback)
    {
        var table = new TextTable();
        foreach (var language in new[] { code, fallback }.Distinct())
        {
            table.Add("texts/" + language);
            table.Add("texts/names." + language);
        }
        return table;
    }

    public bool IsEmpty => _texts.Count == 0;

    public bool TryGet(string term, out string text)
    {
        if (_texts.TryGetValue(term, out text!) && text.Length > 0) return true;
        text = "";
        return false;
    }

    public ReadOnlyCollection<string> TermsOf(string category) => _categories.GetValueOrDefault(category, []).AsReadOnly();

    private void Add(string file)
    {
        foreach (var (category, texts) in Read(file))
        {
            if (!_categories.TryGetValue(category, out var terms)) _categories[category] = terms = [];
            foreach (var (name, text) in texts)
            {
                var term = category + "/" + name;
                if (_texts.TryAdd(term, text)) terms.Add(term);
            }
        }
    }

    private static Dictionary<string, Dictionary<string, string>> Read(string file)
    {
        if (Resources.Load<TextAsset>(file) is not { } asset) return [];
        // the next reading sees what has been written into the file since
        Resources.Unload(asset);
        try { return JSON.From<Dictionary<string, Dictionary<string, string>>>(asset.Text) ?? []; }
        catch (JsonException e)
        {
            Log.Error($"{file}: {e.Message}");
            return [];
        }
    }
}
