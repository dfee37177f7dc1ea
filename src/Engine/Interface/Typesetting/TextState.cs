namespace Engine.Interface.Typesetting;

/// <summary>The tags that are open at a place of a text.</summary>
internal sealed record TextState
{
    public static readonly TextState Plain = new();

    public int Bold { get; init; }
    public int Italic { get; init; }
    public int Underlined { get; init; }
    public int Struck { get; init; }
    public Chain<Color32>? Colors { get; init; }

    /// <summary>The sizes of letters: below zero a share of the text's own size.</summary>
    public Chain<float>? Sizes { get; init; }

    /// <summary>The width of every character, by the size of its letters.</summary>
    public Chain<float>? Widths { get; init; }
    public Chain<string>? Links { get; init; }

    public float GetSize(float own) => Sizes is null ? own : Sizes.Value < 0 ? -Sizes.Value * own : Sizes.Value;
}
