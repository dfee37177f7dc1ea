using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Something to buy or to choose: its picture on a coloured stage, its name, three figures, and one key as wide as the card.</summary>
public sealed class Card : Component
{
    private const int FigureCount = 3;

    public Image Paper = null!;
    public Image Stage = null!;
    public Image Picture = null!;
    public Label Name = null!;
    public List<Image> FigureSigns = [];
    public List<Label> Figures = [];
    public Key Key = null!;

    /// <summary>A gold edge that glows.</summary>
    public bool IsChosen
    {
        get;
        set
        {
            field = value;
            Paper.Sprite = new(value ? "plate/chosen" : "plate/card");
        }
    }

    /// <param name="picture">The name of the thing's picture.</param>
    /// <param name="name">As the player reads it.</param>
    /// <param name="stage">The colour behind it.</param>
    /// <param name="isKnown">Things that the player can't have yet are a mere shadow.</param>
    public void Show(string picture, string name, Tone stage, bool isKnown = true)
    {
        Picture.Sprite = new($"{(isKnown ? "thing" : "shadow")}/{picture}");
        Stage.Sprite = new($"stage/{stage}");
        Name.Text = name;
    }

    public void ShowFigure(int place, string sign, string value, Tone tone)
    {
        FigureSigns[place].Sprite = new(Part.SignName(sign, null));
        FigureSigns[place].Color = Palette.Of(tone);
        Figures[place].Text = value;
    }

    public static Card Create(Spot parent)
    {
        const float width = 218, height = 298;
        var paper = Part.Plate(parent, "card").Sized(width, height);
        paper.Object.Name = "card";
        var card = paper.Object.Add<Card>();
        card.Paper = paper;
        card.Stage = Part.Picture(paper, "stage/blue").Across(Edge.Top, 5, 132, 5, 5);
        card.Stage.KeepsAspect = false;
        card.Picture = Part.Picture(card.Stage, "thing/van").At(Alignment.MiddleCenter, 0, 2, 186, 186);
        card.Name = TextStyle.CardName.Write(paper, alignment: Alignment.MiddleCenter).Across(Edge.Top, 143, 28, 10, 10);
        var figures = Part.Row(paper, "figures", 4).Across(Edge.Top, 174, 52, 12, 12);
        for (var i = 0; i < FigureCount; i++) card.AddFigure(figures);
        card.Key = Key.Create(paper, Tone.Green).Across(Edge.Bottom, 11, 46, 11, 11);
        return card;
    }

    private void AddFigure(Spot row)
    {
        var plate = Part.Plate(row, "field").Stretching();
        plate.Object.Get<LayoutElement>()!.PreferredHeight = 52;
        FigureSigns.Add(Part.Sign(plate, "Speedometer").At(Alignment.UpperCenter, 0, 4, 22, 22));
        Figures.Add(TextStyle.Figure.Write(plate, alignment: Alignment.MiddleCenter).Across(Edge.Bottom, 3, 24, 2, 2));
    }
}
