/*
 * Builds a card as two nested objects and fits the text at its foot. Create makes an outer
 * Touchable that keeps its place and catches the pointer, and a body inside it with glow, plate,
 * back and face, so hovering and turning do not shift the area that is hit. AddBack and AddFace
 * fill the fields that the rest of the class writes to. Show calls FitDescription each time, as
 * the room below the stage depends on what the card carries.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Rewards;

public sealed partial class PlayerLevelUnlockItem
{
    private const float Width = 200, Height = 280, Rim = 7, FootHeight = 72;

    public static PlayerLevelUnlockItem Create(Spot parent)
    {
        var place = Part.Add<Touchable>(parent, "card").Centered(Width, Height).Hidden();
        var body = Part.Box(place, "body").Centered(Width, Height);
        var card = new PlayerLevelUnlockItem { Touchable = place, CardParent = body.Object };
        card.Glow = Part.Picture(body, "rays").Centered(2 * Height, 2 * Height).Tinted(Palette.Sunshine).Hidden().Object;
        Part.Plate(body, "card").Filling().TakesHits = false;
        card.AddBack(body);
        card.AddFace(body);
        // Added last, when its fields already hold their widgets.
        return place.Object.Add(card);
    }

    private static Label AddFigure(Spot row, string sign, Tone tone)
    {
        var field = Part.Row(row, "figure", 4, Alignment.MiddleCenter).Wide(0).Stretching().High(28);
        Part.Ground(field, "plate/field");
        Part.Sign(field, sign).Sized(20, 20).Tinted(Palette.Of(tone));
        return TextStyle.CardName.Write(field);
    }

    private void AddBack(Spot body)
    {
        var back = Part.Panel(body, "stage/blue").Inset(Rim);
        Back = back.Object;
        Shine = Part.Picture(back, "rays").Centered(180, 180).Tinted(Palette.Sunshine).Turning(20).Object;
        Part.Picture(back, "solid/Star/gold/large").Centered(116, 116);
    }

    private void AddFace(Spot body)
    {
        var face = Part.Box(body, "face").Filling().Hidden();
        Face = face.Object;
        // Leaves 72 at the foot for the description: 280 less 7 and 72 makes the stage 201 high.
        CardBackgroundImage = Part.Panel(face, "stage/gold").Filling(Rim, Rim, Rim, FootHeight);
        // The 42 kept free at the top is the strip of the title, which begins 6 down and is 36
        // high.
        UnlockImage = Part.Slot(CardBackgroundImage).Filling(6, 6, 42, 8);
        TitleBarText = (TextStyle.Heading with { Size = 22 }).Write(CardBackgroundImage, alignment: Alignment.MiddleCenter).Across(Edge.Top, 6, 36, 6, 6);
        var star = LevelMark.Star(CardBackgroundImage, 50, hasRim: true).At(Alignment.LowerLeft, 2, 0);
        (LevelParent, LevelText) = (star.Object, star.Number);

        ShortDescription = TextStyle.CardName.WriteLines(face, alignment: Alignment.MiddleCenter);
        // Lies in the same strip as the figures, from 10 to 38 above the lower edge, so a card has
        // room for one of the two.
        Source = TextStyle.Small.Write(face, alignment: Alignment.MiddleCenter).Across(Edge.Bottom, 10, 28, 10, 10).ForPlayerText();
        var figures = Part.Row(face, "figures", 6).Across(Edge.Bottom, 10, 28, 12, 12);
        VehicleStatsParent = figures.Object;
        (CargoStatText, SpeedStatText) = (AddFigure(figures, "PackageVariantClosed", Tone.Orange), AddFigure(figures, "Speedometer", Tone.Blue));
    }

    private void FitDescription(bool isFigure, bool sharesRoom)
    {
        (isFigure && !sharesRoom ? TextStyle.Large : TextStyle.CardName).Apply(ShortDescription);
        // The strip of source or figures ends at 38, so a shared foot starts the description at 40
        // and leaves it 72 - 40 = 32. Alone it starts at 8 and gets 64.
        var bottom = sharesRoom ? 40 : 8;
        ShortDescription.Across(Edge.Bottom, bottom, FootHeight - bottom, 10, 10);
    }
}
