/*
 * Collects rows under a fixed header and builds the text only in ToString, where Field quotes the
 * cells that need it.
 */
using System.Buffers;

namespace QELLib.Texts;

/// <summary>A table as comma-separated text.</summary>
public sealed class Csv(params string[] header)
{
    private static readonly SearchValues<char> Quoted = SearchValues.Create("\",\r\n");

    private readonly List<string[]> _rows = [];

    public void Add(params string[] row)
    {
        // A row of the wrong length is logged but still added.
        if (row.Length != header.Length) Logger.LogError("Csv column count mismatch, expected", header.Length, "fields, got", row.Length);
        _rows.Add(row);
    }

    public override string ToString() => string.Join("\r\n", _rows.Prepend(header).Select(row => string.Join(',', row.Select(Field))));

    /// <summary>
    /// Inner quotes are doubled: a"b becomes "a""b".
    /// </summary>
    private static string Field(string text) => text.AsSpan().ContainsAny(Quoted) ? $"\"{text.Replace("\"", "\"\"")}\"" : text;
}
