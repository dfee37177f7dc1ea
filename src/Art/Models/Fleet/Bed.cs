namespace Art.Models.Fleet;

/// <summary>Where a load lies. There are three lengths only, so that the same loads fit all lorries.</summary>
public enum Bed
{
    Short,
    Middle,
    Long,
}
