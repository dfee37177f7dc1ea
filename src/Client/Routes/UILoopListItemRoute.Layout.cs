/*
 * Builds the widgets of a route row and stores them in the fields that the rest of the class fills
 * in. Create lays an empty plate and a card over the same place, of which SetItemData later shows
 * one, then lets AddEnds, AddFigures and AddKeys put texts, signs and keys on the card. No route
 * is read here, so a new row says nothing until SetItemData has run.
 */
using Client.Interface.Tooltips;
using Client.Routes.Tooltips;
using Client.Widgets;
using Engine.Interface;

namespace Client.Routes;

public sealed partial class UILoopListItemRoute
{
    internal const float Height = 104;

    /// <summary>
    /// The insets keep both text lines clear of their neighbours: the bubble starts at 14 and is 68
    /// wide, so it ends at 82, before 94; the status key starts 64 from the right and is 48 wide,
    /// so it reaches 112, short of 122.
    /// </summary>
    private const float TextLeft = 94, TextRight = 122, PaleAlpha = 0.45f;

    public static UILoopListItemRoute Create(Spot list)
    {
        var place = Part.Box(list, "route").Across(Edge.Top, 0, Height, ListFrame.ShadowRoom, ListFrame.ShadowRoom);
        var row = new UILoopListItemRoute { InactiveParentGo = Part.Panel(place, "plate/fact").Filling().Object };
        var card = row.Background = Part.Panel(place, "plate/card").Filling();
        (row.ActiveParentGo, row.ElementButton) = (card.Object, card.Clickable(row.OnElementTapped, growth: 0.01f));
        // Sits on the card itself, so that one alpha and one Interactable reach whatever is put on
        // it.
        row.Card = card.Object.Add<UiGroup>();
        row.IsSelectedGo = Part.Panel(card, "plate/chosen").Filling().Hidden().Object;
        row.Cargo = Bubble.Create(card, 68).At(Alignment.MiddleLeft, 14, -5);
        row.AddEnds(card);
        row.AddFigures(card);
        row.AddKeys(card);
        return place.Object.Add(row);
    }

    private static T OpeningLeft<T>(T target) where T : UITooltipTarget
    {
        (target.OverrideSettings, target.Settings.Pivot) = (true, UIPivot.Left);
        return target;
    }

    private void AddEnds(Spot card)
    {
        var line = Part.Row(card, "ends", 6).Across(Edge.Top, 15, 32, TextLeft, TextRight);
        SourceNameText = TextStyle.CardName.Write(line);
        Part.Sign(line, "ArrowRightBold").Wide(20).High(20).Tinted(Palette.SoftSign);
        DestinationNameText = TextStyle.CardName.Write(line);
    }

    private void AddFigures(Spot card)
    {
        var line = Part.Row(card, "figures", 4).Across(Edge.Bottom, 17, 32, TextLeft, TextRight);
        Rewards = RequestRewards.Create(line, TextStyle.Figure with { Size = 17 }, 9);
        FacilityUpgradeRequestText = TextStyle.Small.Write(line);
        WarehouseText = TextStyle.Small.Write(line).Stretching();
        Part.Sign(line, "Truck").Wide(26).High(26).Tinted(Palette.SoftSign);
        VehicleRouteCountText = TextStyle.Caption.Write(line);
    }

    private void AddKeys(Spot card)
    {
        StatusBackground = Key.CreateSquare(card, Tone.Blue, "TruckFast").At(Alignment.MiddleRight, 64, 0, 48, 48).WithName("Routes/STATUS");
        Target = OpeningLeft(StatusBackground.Object.Add<UIRouteStatusTooltipTarget>());
        Badge = Badge.Create(StatusBackground);

        var bin = Key.CreateSquare(card, Tone.Red, "Delete").At(Alignment.MiddleRight, 12, 0, 40, 40);
        RemoveRouteTarget = OpeningLeft(bin.Object.Add<UIRemoveRouteTooltipTarget>());

        // Spans 32 to 92 from the right and so overlaps both other keys; SetStatus hides those two
        // once the request is completed.
        var collect = Key.CreateSquare(card, Tone.Green, "CheckBold").At(Alignment.MiddleRight, 32, 0, 60, 60).WithName("Routes/COLLECT");
        CompletedRouteElements = collect.Calling(CollectOrder).Object;
        // Shares its centre with the collect key, 62 from the right: 42 + 20 here, 32 + 30 there.
        DoneSign = Part.Sign(card, "CheckBold").At(Alignment.MiddleRight, 42, 0, 40, 40).Tinted(Palette.SoftSign).Hidden();
    }
}
