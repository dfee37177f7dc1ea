namespace QELLib.Collections;

/// <summary>A record that is looked up and sorted by one of its fields.</summary>
public interface ISortKey<T>
{
    T SortKey { get; set; }
}
