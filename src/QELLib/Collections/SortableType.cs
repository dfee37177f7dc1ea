/*
 * Sorts objects by the value in Type, which SortKey reads and writes.
 */
using Newtonsoft.Json;

namespace QELLib.Collections;

public abstract class SortableType<T> : ISortKey<T>, IComparable<ISortKey<T>> where T : IComparable<T>
{
    public T Type = default!;

    protected SortableType() { }

    /// <summary>
    /// Left out of the JSON because it would only repeat Type.
    /// </summary>
    [JsonIgnore]
    public virtual T SortKey
    {
        get => Type;
        set => Type = value;
    }

    public virtual int CompareTo(ISortKey<T>? other) => other is null ? 1 : Type.CompareTo(other.SortKey);
}
