using World.Tables;

namespace World.Checks;

/// <summary>Asks for things that must hold, and names the line of the table where one does not.</summary>
public sealed class Finding(Problems problems)
{
    /// <summary>The record must have come from a table.</summary>
    public bool Want(bool isTrue, object record, string column, string what) => Origins.Of(record).Want(isTrue, column, what);

    /// <summary>Checks a rule that belongs to no single line.</summary>
    public bool Want(bool isTrue, string file, string what) => problems.Want(isTrue, file, what);

    /// <summary>Each value only once.</summary>
    public void WantUnique<T>(IEnumerable<T> records, Func<T, object> valueOf, string column) where T : class
    {
        var seen = new HashSet<object>();
        foreach (var record in records) Want(seen.Add(valueOf(record)), record, column, $"{valueOf(record)} stands there twice");
    }
}
