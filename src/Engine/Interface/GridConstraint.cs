namespace Engine.Interface;

/// <summary>The rule by which a grid finds how many cells it has in a row.</summary>
public enum GridConstraint
{
    /// <summary>As many as fit.</summary>
    Flexible,
    Columns,
    Rows,
}
