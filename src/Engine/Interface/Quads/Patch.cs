namespace Engine.Interface.Quads;

/// <summary>Where a picture lies on the texture pages. All lengths are pixels of the page, counted from its upper left corner.</summary>
public readonly record struct Patch(int Page, float U, float V, float Width, float Height)
{
    /// <summary>
    /// The picture's reach beyond the rectangle that it was asked for: shadows and edges have one.
    /// For a letter, beyond its point on the base line.
    /// </summary>
    public Insets Overhang { get; init; }

    /// <summary>The edges that keep their size while the middle is stretched.</summary>
    public Insets Border { get; init; }

    /// <summary>A letter with colours of its own, as emoji are.</summary>
    public bool IsColored { get; init; }

    /// <summary>Nothing to see, such as a space.</summary>
    public bool IsEmpty => Width <= 0;
}
