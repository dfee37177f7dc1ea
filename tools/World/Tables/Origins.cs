using System.Runtime.CompilerServices;

namespace World.Tables;

/// <summary>Which line a record came from, so that a check on the finished data can still name it.</summary>
public static class Origins
{
    private static readonly ConditionalWeakTable<object, Row> Rows = [];

    public static void Keep(object record, Row row) => Rows.AddOrUpdate(record, row);
    public static Row Of(object record) => Rows.TryGetValue(record, out var row) ? row : throw new ArgumentException($"{record} comes from no table");
}
