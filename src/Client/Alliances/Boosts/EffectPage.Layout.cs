/*
 * Builds the widgets that the effect pages share: a grid of tiles in four columns, and beside it a
 * card of fixed width. Furnish sets the fields that the rest of the class writes to, so a page
 * must call it while it is created, before the first redraw. It returns the card so that a page
 * can add parts of its own.
 */
using Client.Interface.Lists;
using Client.Widgets;
using Engine.Interface;

namespace Client.Alliances.Boosts;

public abstract partial class EffectPage
{
    private const float CardWidth = 460;

    /// <returns>The card at the right.</returns>
    protected Image Furnish(Tone tone)
    {
        Grid = RowList<UILoopGridItemAllianceEffect>.CreateGrid(this, UILoopGridItemAllianceEffect.Create, columns: 4)
            .Filling(-ListFrame.ShadowRoom, CardWidth + Frame.Gap, -ListFrame.ShadowRoom);

        var card = Part.Plate(this, "card").Along(Edge.Right, 0, CardWidth);
        Stage = StagePicture.Create(card, tone, zoom: 0.84f).Across(Edge.Top, 6, 290, 6, 6);
        PrevLevelButton = Key.CreateSquare(Stage, Tone.Blue, "ArrowLeftBold").At(Alignment.MiddleLeft, 14, 0, 56, 56);
        NextLevelButton = Key.CreateSquare(Stage, Tone.Blue, "ArrowRightBold").At(Alignment.MiddleRight, 14, 0, 56, 56);
        NameText = TextStyle.Large.Write(card, alignment: Alignment.MiddleCenter).Across(Edge.Top, 308, 46, 16, 16);
        DescText = TextStyle.Sentence.WriteLines(card, alignment: Alignment.UpperCenter).Across(Edge.Top, 360, 124, 24, 24);
        // Distance from the bottom edge and height: the key takes 18 to 80, the cost 98 to 206 and
        // this header 214 to 244, so none covers another.
        ActionHeaderText = TextStyle.Caption.Write(card, alignment: Alignment.MiddleCenter).Across(Edge.Bottom, 214, 30, 16, 16);
        Cost = SupplyAmounts.Create(card).Across(Edge.Bottom, 98, 108, 10, 10);
        ActionButton = Key.Create(card, Tone.Green).Across(Edge.Bottom, 18, 62, 18, 18);
        PendingObject = Pending.Create(this);
        return card;
    }
}
