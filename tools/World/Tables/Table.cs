using System.Collections;

namespace World.Tables;

/// <summary>The rows of one file. It remembers which columns somebody read, so that a misspelt one is found.</summary>
public sealed class Table : IEnumerable<Row>
{
    /// <summary>Columns for people only.</summary>
    private static readonly string[] Remarks = ["Note", "Why"];

    private readonly List<Row> _rows = [];
    private readonly string[] _columns;
    private readonly HashSet<string> _read = [.. Remarks];

    public Table(string file, string text, Problems problems)
    {
        (File, Problems) = (file, problems);
        var lines = CsvText.Split(text).ToList();
        _columns = lines.Count > 0 ? lines[0].Cells : [];
        if (_columns.Length == 0) problems.Add(file, "is empty; the first line must name the columns");

        foreach (var (line, cells) in lines.Skip(1))
            if (problems.Want(cells.Length == _columns.Length, $"{file}, line {line}",
                $"has {cells.Length} cells, expected {_columns.Length} as in the first line; a text with a comma needs quotes"))
                _rows.Add(new Row(this, line, cells));
    }

    public string File { get; }
    public Problems Problems { get; }
    public int Count => _rows.Count;
    public Row this[int index] => _rows[index];

    public IEnumerator<Row> GetEnumerator() => _rows.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Columns that are for the checks or for people, and that nothing in the game's data comes from.</summary>
    public void PassOver(params string[] columns) => _read.UnionWith(columns);

    /// <summary>The column's place, -1 when there is none.</summary>
    internal int Find(string column)
    {
        _read.Add(column);
        return Array.IndexOf(_columns, column);
    }

    internal IReadOnlyList<string> Columns => _columns;

    /// <summary>To be asked when all tables have been read.</summary>
    internal void ReportUnreadColumns()
    {
        foreach (var column in _columns.Except(_read))
            Problems.Add($"{File}, line 1, column {column}", "the game knows no such value; is the name misspelt?");
    }
}
