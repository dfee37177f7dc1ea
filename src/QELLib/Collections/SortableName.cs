using Newtonsoft.Json;

namespace QELLib.Collections;

/// <summary>Sorts by code units: "B" before "a", no name first.</summary>
public abstract class SortableName : ISortKey<string?>, IComparable<ISortKey<string?>>
{
    public string? Name;

    protected SortableName() { }

    [JsonIgnore]
    public virtual string? SortKey
    {
        get => Name;
        set => Name = value;
    }

    public virtual int CompareTo(ISortKey<string?>? other) => other is null ? 1 : string.CompareOrdinal(Name, other.SortKey);
}
