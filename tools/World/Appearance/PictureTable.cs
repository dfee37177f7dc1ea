using Engine.Pictures;
using World.Tables;

namespace World.Appearance;

/// <summary>The pictures that follow from no other table: somebody chose each of them.</summary>
public sealed class PictureTable(WorldTables tables)
{
    private readonly Table _table = tables["pictures"];

    public IEnumerable<Row> Rows(string list) => _table.Where(row => row.Text("List") == list);

    /// <summary>The line of a thing that may do without one.</summary>
    public Row? FindOwn(string list, string key) => Rows(list).FirstOrDefault(row => row.Text("Key") == key);

    /// <summary>The line of a thing that must have one.</summary>
    public Row? Find(string list, string key)
    {
        var row = FindOwn(list, key);
        tables.Problems.Want(row is not null, _table.File, $"has no picture for {key}; it needs a line {list},{key}");
        return row;
    }

    public Sprite? Picture(string list, string key) => Find(list, key) is { } row ? Picture(row) : null;

    public static Sprite Picture(Row row) => new(row.Text("Picture"));
}
