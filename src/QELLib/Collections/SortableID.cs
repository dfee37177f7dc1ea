/*
 * Sorts objects by ID: CompareTo sets this ID against the other's SortKey, and puts null before
 * everything else.
 */
using Newtonsoft.Json;

namespace QELLib.Collections;

public abstract class SortableID<T> : ISortKey<T>, IComparable<ISortKey<T>> where T : IComparable<T>
{
    public T ID = default!;

    protected SortableID() { }

    [JsonIgnore]
    public virtual T SortKey
    {
        get => ID;
        set => ID = value;
    }

    public virtual int CompareTo(ISortKey<T>? other) => other is null ? 1 : ID.CompareTo(other.SortKey);
}
