namespace Engine.Interface;

/// <summary>The fate of text that doesn't fit into its rectangle.</summary>
public enum Overflow
{
    /// <summary>The text goes on outside.</summary>
    Visible,

    /// <summary>Only whole lines and letters that fit are shown.</summary>
    Truncate,

    /// <summary>The same, and three dots tell that there's more.</summary>
    Ellipsis,

    /// <summary>The letters become smaller until it fits, down to two thirds.</summary>
    Shrink,
}
