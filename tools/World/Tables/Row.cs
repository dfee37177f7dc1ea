using System.Reflection;
using Newtonsoft.Json;

namespace World.Tables;

/// <summary>One line of a table. A wrong cell is reported with its place and reads as the type's empty value.</summary>
public sealed class Row(Table table, int line, string[] cells)
{
    public string Place => $"{table.File}, line {line}";

    public string Text(string column)
    {
        var at = table.Find(column);
        if (at >= 0) return cells[at];
        table.Problems.Add($"{table.File}, line 1", $"the column {column} is missing");
        return "";
    }

    public int Int(string column) => Get<int>(column);
    public float Number(string column) => Get<float>(column);
    public bool Is(string column) => Get<bool>(column);
    public string[] List(string column) => Get<string[]>(column) ?? [];
    public bool Has(string column) => Text(column).Length > 0;

    /// <summary>A position on the ground from two columns.</summary>
    public Vector3 Ground(string x = "X", string z = "Z") => new(Number(x), 0, Number(z));

    public T? Get<T>(string column) => (T?)Get(column, typeof(T));

    /// <summary>An empty cell means the given value.</summary>
    public T? Get<T>(string column, T missing) => Has(column) ? Get<T>(column) : missing;

    /// <summary>Every column that is named like a field of the record fills that field. What the game works out by itself is left alone.</summary>
    public T Fill<T>(T record) where T : class
    {
        foreach (var field in record.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance))
            if (table.Columns.Contains(field.Name) && !field.IsDefined(typeof(JsonIgnoreAttribute))) field.SetValue(record, Get(field.Name, field.FieldType));
        Origins.Keep(record, this);
        return record;
    }

    /// <summary>Checks a list where the position is the level: the column only helps the reader, so it must not lie.</summary>
    public void IsLevel(int level) => Want(Int("Level") == level, "Level", $"is out of order, expected {level}");

    public bool Want(bool isTrue, string column, string what) =>
        table.Problems.Want(isTrue, $"{Place}, column {column}", what);

    public object? Get(string column, Type type)
    {
        var text = Text(column);
        if (Cells.TryRead(type, text, out var value)) return value;
        Want(false, column, $"\"{text}\" is not {Cells.Expected(type)}");
        return type.IsValueType ? Activator.CreateInstance(type) : null;
    }
}
