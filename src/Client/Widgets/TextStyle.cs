using Engine.Interface;
using Engine.Pictures;

namespace Client.Widgets;

/// <summary>How a text looks, by its use. <c>TextStyle.CardName.Write(card, "General/OK_TEXT")</c> puts one on a card.</summary>
public sealed record TextStyle(string Voice, float Size)
{
    public static readonly TextStyle
        DialogTitle = new("title", 36) { Color = Color.White, Edge = 3, EdgeTone = Tone.Blue },
        Key = new("title", 23) { Color = Color.White, Edge = 2 },
        SmallKey = new("title", 18) { Color = Color.White, Edge = 1.8f },
        Counter = new("title", 23) { Color = Color.White },
        SmallCounter = new("title", 16.5f) { Color = Color.White },
        OnBar = new("title", 18) { Color = Color.White, Edge = 1.9f },
        CardName = new("title", 19),
        Tab = new("title", 20) { Color = Palette.SoftInk },
        Large = new("title", 32),
        Value = new("title", 21),
        Gain = new("title", 17) { Color = Palette.EdgeOn(Tone.Green) },
        Sentence = new("body", 22),
        Heading = new("title", 24),
        Caption = new("title", 18) { Color = Palette.SoftInk },
        Figure = new("title", 16.5f),
        Body = new("body", 19),
        Small = new("body", 17) { Color = Palette.SoftInk },
        Note = new("body", 14) { Color = Palette.PaleBlue };

    public Color Color { get; init; } = Palette.Ink;

    /// <summary>The width of an edge in the colour of the tone below.</summary>
    public float Edge { get; init; }
    public Tone EdgeTone { get; init; } = Tone.Navy;

    /// <summary>A text that pointers go through. It shrinks a little before it would leave its rectangle.</summary>
    public Label Write(Spot parent, Term? text = null, Alignment alignment = Alignment.MiddleLeft)
    {
        var label = Part.Add<Label>(parent, "text").Stock();
        (label.Alignment, label.Overflow, label.TakesHits) = (alignment, Overflow.Shrink, false);
        Apply(label);
        return text is null ? label : label.Say(text);
    }

    /// <summary>Several lines, broken to its width.</summary>
    public Label WriteLines(Spot parent, Term? text = null, Alignment alignment = Alignment.UpperLeft)
    {
        var label = Write(parent, text, alignment);
        label.Wraps = true;
        return label;
    }

    public void Apply(Label label)
    {
        (label.Font, label.FontSize, label.Color) = (new Font(Voice), Size, Color);
        (label.EdgeWidth, label.EdgeColor) = (Edge, Palette.EdgeOn(EdgeTone));
    }
}
