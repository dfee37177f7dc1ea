/*
 * Builds a vehicle card: a touchable place, a paper on it, and on the paper a front and a back of
 * which the front shows at first. The keys at the bottom belong to the paper, so they don't vanish
 * with either side. Create fills the fields that the rest of the card works with and attaches the
 * card last.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;

namespace Client.Routes;

public sealed partial class UIRouteCreatorVehicleCard
{
    /// <summary>
    /// The slots and the shop card take their size from here too, so all items of a list are
    /// equally large.
    /// </summary>
    public const float Width = 184, Height = 254;

    public static UIRouteCreatorVehicleCard Create(Spot slot)
    {
        var place = Part.Add<Touchable>(slot, "vehicle card").Centered(Width, Height);
        var paper = Part.Panel(place, "plate/card").Filling();
        var card = new UIRouteCreatorVehicleCard { ContentParent = paper.Rect, Paper = paper };
        card.AddFront(paper);
        card.AddBack(paper);
        card.SendKey = Key.Create(paper, Tone.Green, "Routes/SEND", "ArrowUpBold").Across(Edge.Bottom, 7, 46, 7, 7).Calling(card.Drop);
        // TapAction is looked up at the click, because it is null while the card is built. Both
        // keys take the same strip.
        card.OptionsKey = Key.Create(paper, Tone.Blue, "Routes/OPTIONS").Across(Edge.Bottom, 7, 46, 7, 7).Calling(() => card.TapAction?.Invoke());
        return place.Object.Add(card);
    }

    private void AddFront(Spot paper)
    {
        // From the top: picture 5 to 125, name 127 to 155, figures 158 to 194. The keys begin at
        // 254 - 7 - 46 = 201, so little room is left to grow.
        var front = Part.Box(paper, "front").Filling();
        FrontTransform = front.Object;
        Stage = StagePicture.Create(front, Tone.Blue, zoom: 1.26f).Across(Edge.Top, 5, 120, 5, 5);
        LevelText = LevelMark.Star(Stage, 42, hasRim: true).At(Alignment.UpperLeft, -2, 0).Number;
        NameText = TextStyle.CardName.Write(front, alignment: Alignment.MiddleCenter).Across(Edge.Top, 127, 28, 6, 6);

        var figures = Part.Row(front, "figures", 3).Across(Edge.Top, 158, 36, 5, 5).Padded(4, 0);
        Part.Ground(figures, "plate/field");
        CargoImage = Part.Sign(figures, "Weight").Sized(20, 20).Tinted(Palette.Of(Tone.Orange));
        CargoText = TextStyle.CardName.Write(figures);
        Fuel = FuelBar.Create(figures).Sized(70, 25).Stretching();
        Fuel.Caption.Filling(3, 3, -4, -4);

        AmountKey = Key.Create(front, Tone.Navy, sign: "ChevronUp").At(Alignment.UpperRight, -7, -6, 72, 38).Calling(FinishHold).WithName("Routes/ALL_OF_TYPE");
        AmountKey.Content.Padded(6, 0).Spacing = 1;
        AmountKey.Caption.FontSize = TextStyle.SmallKey.Size;
        AmountKey.Sign.Object.ToFront();
    }

    private void AddBack(Spot paper)
    {
        var back = Part.Box(paper, "back").Filling().Hidden();
        BackTransform = back.Object;
        BackNameText = TextStyle.CardName.Write(back, alignment: Alignment.MiddleCenter).Across(Edge.Top, 6, 28, 6, 6);
        // Ends at 40 + 154 = 194, like the figures on the front, and so stays clear of the keys.
        Back = VehicleBack.Create(back).Across(Edge.Top, 40, 154, 9, 9);
    }
}
