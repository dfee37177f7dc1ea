namespace Engine.Interface;

/// <summary>What decides how many cells a grid has in a row.</summary>
public enum GridConstraint
{
    /// <summary>As many as fit.</summary>
    Flexible,
    Columns,
    Rows,
}
