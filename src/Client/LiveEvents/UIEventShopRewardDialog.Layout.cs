/*
 * Builds the dialog's widgets and hands them to the fields that the other half of the class fills
 * and reads. Create makes a hidden page with the card at the left and the words and keys beside
 * it, and adds the component once its fields are set. AddFront and AddBack lay two plates over the
 * same card, one shown and one hidden, and both give their clicks to FlipInfo.
 */
using Client.Interface.Controls;
using Client.Widgets;
using Engine.Interface;

namespace Client.LiveEvents;

public sealed partial class UIEventShopRewardDialog
{
    private const float CardWidth = 400, CardHeight = 480;

    public static UIEventShopRewardDialog Create(Spot parent, Label topicText)
    {
        var page = Part.Box(parent, "offer").High(CardHeight).Hidden();
        var view = new UIEventShopRewardDialog { TopicText = topicText };
        var card = Part.Box(page, "card").Along(Edge.Left, 0, CardWidth);
        view.AddFront(Part.Plate(card, "card").Filling());
        view.AddBack(Part.Plate(card, "card").Filling().Hidden());

        var words = Part.Column(page, "words", 14).Filling(CardWidth + 30, 6, 10, 74).StretchingChildren();
        (view.NameText, view.DescText) = (TextStyle.Large.WriteLines(words), TextStyle.Sentence.WriteLines(words));
        // Both keys take the same corner and size, so no more than one of them may show at a time.
        view.ConfirmKey = ConfirmElement.Create(page, Tone.Orange, null).Get<Key>()!.At(Alignment.LowerRight, 0, 0, 280, 56);
        view.VideoKey = Key.Create(page, Tone.Blue, sign: Signs.Extra).At(Alignment.LowerRight, 0, 0, 280, 56).Calling(view.OnVideoKey).Hidden();
        return page.Object.Add(view);
    }

    /// <summary>Turns the card at once, for previews.</summary>
    internal void ShowBack()
    {
        // ShowCard leaves the back at zero width, so it needs its full scale here as well, or it
        // would be active and still not visible.
        Swap(InfoButton.Object, VehicleInfoButton.Object);
        VehicleInfoButton.Object.LocalScale = Vector3.One;
    }

    private void AddFront(Image paper)
    {
        Stage = StagePicture.Create(paper, Tone.Gold, zoom: 0.7f).Inset(8);
        Level = LevelMark.Star(Stage, 80, hasRim: true).At(Alignment.UpperLeft, 10, 10);
        FlipImage = Part.Sign(Stage, "Autorenew", Tone.Gold).At(Alignment.LowerRight, 12, 12, 52, 52);
        RewardText = (TextStyle.DialogTitle with { Size = 26 }).Write(Stage, alignment: Alignment.MiddleCenter).Edged()
            .Across(Edge.Bottom, 14, 60, 14, 14);
        InfoButton = paper.Clickable(FlipInfo, growth: 0);
    }

    private void AddBack(Image paper)
    {
        Figures = VehicleBack.Create(paper).Inset(20);
        Figures.Get<ColumnLayout>()!.Spacing = 14;
        foreach (var figure in (FigureBar[])[Figures.Load, Figures.Tank, Figures.Speed, Figures.Loading])
        {
            // The 28 kept free at the bottom are what the strip below takes: it starts 8 above the
            // edge and is 20 high.
            figure.High(76).Get<RowLayout>()!.Padding = new(0, 0, 0, 28);
            figure.Value.Wide(325).FontSize = TextStyle.Value.Size;
            figure.AtLast.Free().Across(Edge.Bottom, 8, 20);
        }
        Figures.Cargo.High(60);
        VehicleInfoButton = paper.Clickable(FlipInfo, growth: 0);
    }
}
