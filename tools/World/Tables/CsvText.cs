/*
 * Walks the text once and yields rows lazily, each with the line it began on. Rows whose cells are
 * all empty are dropped, but their lines still count.
 */
using System.Text;

namespace World.Tables;

/// <summary>Splits a table's text into cells. A cell in quotes may hold commas, doubled quotes and line ends.</summary>
public static class CsvText
{
    public static IEnumerable<(int Line, string[] Cells)> Split(string text)
    {
        var (cells, cell, quoted, line, start) = (new List<string>(), new StringBuilder(), false, 1, 1);
        for (var i = 0; i < text.Length; i++)
        {
            var c = text[i];
            if (c == '\n') line++;
            // Inside quotes, "" stands for one quote: the index skips the second, so "a ""b"""
            // reads as a "b".
            if (quoted && c == '"' && i + 1 < text.Length && text[i + 1] == '"') cell.Append(text[++i]);
            else if (c == '"') quoted = !quoted;
            else if (c == '\r' && !quoted) continue;
            else if (c == ',' && !quoted) Finish();
            else if (c == '\n' && !quoted)
            {
                Finish();
                if (cells.Any(t => t.Length > 0)) yield return (start, cells.ToArray());
                cells.Clear();
                // The line end is already counted, so this is the next row's first line, even
                // after a cell that spans lines.
                start = line;
            }
            else cell.Append(c);
        }
        // The last row may lack a line end.
        Finish();
        if (cells.Any(t => t.Length > 0)) yield return (start, cells.ToArray());

        void Finish()
        {
            cells.Add(cell.ToString());
            cell.Clear();
        }
    }
}
