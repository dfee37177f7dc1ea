using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Something in a shop: its picture on a stage, its name, a field for what it's worth, and one key.</summary>
public sealed class OfferCard : Component
{
    public const float Width = 272, Height = 330;

    public Image Paper = null!;
    public StagePicture Stage = null!;
    public Label Name = null!;

    /// <summary>A row: hide <see cref="Value"/> to fill it with something else.</summary>
    public RowLayout Field = null!;
    public Label Value = null!;
    public Key Key = null!;

    // these three are hidden at first
    public Ribbon Sticker = null!;
    public Badge Count = null!;
    public LevelMark Unlock = null!;

    /// <summary>A gold edge.</summary>
    public bool IsSpecial { set => Paper.Sprite = new(value ? "plate/chosen" : "plate/card"); }

    public static OfferCard Create(Spot parent)
    {
        var paper = Part.Plate(parent, "card").Sized(Width, Height);
        var card = new OfferCard
        {
            Paper = paper,
            Stage = StagePicture.Create(paper, Tone.Teal).Across(Edge.Top, 6, 178, 6, 6),
            Name = TextStyle.Value.Write(paper, alignment: Alignment.MiddleCenter).Across(Edge.Top, 188, 32, 10, 10),
            Field = Part.Row(paper, "field", 6, Alignment.MiddleCenter).Across(Edge.Top, 222, 40, 12, 12).Padded(10, 0),
            Key = Key.Create(paper, Tone.Green).Across(Edge.Bottom, 10, 50, 12, 12),
            Sticker = Ribbon.Create(paper, Tone.Orange).Hidden(),
            Unlock = LevelMark.Shield(paper, 58).At(Alignment.UpperRight, 8, 10).Hidden(),
            Count = Badge.Create(paper),
        };
        Part.Ground(card.Field, "plate/field");
        card.Value = TextStyle.Caption.Write(card.Field, alignment: Alignment.MiddleCenter);
        return paper.Object.Add(card);
    }
}
