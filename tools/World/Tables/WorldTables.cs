using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace World.Tables;

/// <summary>The country's tables, each read when first asked for.</summary>
/// <param name="read">Gives the text of a file by its name.</param>
public sealed class WorldTables(Func<string, string> read, Problems problems)
{
    private readonly Dictionary<string, Table> _tables = [];

    public Problems Problems => problems;

    public Table this[string name]
    {
        get
        {
            if (!_tables.TryGetValue(name, out var table)) _tables[name] = table = new Table(name + ".csv", read(name + ".csv"), problems);
            return table;
        }
    }

    /// <summary>A file with more depth than a table has.</summary>
    public JObject Json(string name)
    {
        try
        {
            return JObject.Parse(read(name + ".json"), new JsonLoadSettings { LineInfoHandling = LineInfoHandling.Load });
        }
        catch (JsonReaderException e)
        {
            problems.Add($"{name}.json, line {e.LineNumber}", $"is not JSON: {e.Message}");
            return [];
        }
    }

    /// <summary>Fills the record from a part of such a file.</summary>
    public void Fill(object record, string name, JToken part) => Notation.Fill(record, name + ".json", part, problems);

    /// <summary>To be called when everything has been read.</summary>
    public void ReportUnreadColumns()
    {
        foreach (var table in _tables.Values) table.ReportUnreadColumns();
    }
}
