/*
 * Builds the placement strip and stages three previews of it. Create lays out the build card, the
 * texts and the keys, and ties the keys to Rotate, Cancel and Confirm; nothing is filled in until
 * a placement starts. The previews then go through the same StartPlacement and StartRoadBuilding
 * as the game.
 */
using Client.Hud;
using Client.Interface.Tooltips;
using Client.Placement.Buildings;
using Client.Placement.Products;
using Client.Placement.Roads;
using Client.Samples;
using Client.Tutorial.Targets;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Simulation.Model;
using Simulation.Places;
using Simulation.Rewards;

namespace Client.Placement;

public sealed partial class UIPlacementPanel
{
    [Screen(ScreenOrder.Dialogs)]
    public static UIPlacementPanel Create(Spot parent)
    {
        var frame = Frame.Strip(parent);
        var panel = new UIPlacementPanel { Frame = frame, GameUIState = new() { VisibleUI = HUDFlags.Resources } };

        // it juts out above the strip
        panel.CurrentBuildCard = PlacementCard.Create(frame.Content).At(Alignment.LowerLeft, 0, 0, 170, 168);

        // The card is 170 wide and stands at the left edge, so a start at 194 leaves a gap of 24.
        var line = Part.Row(frame.Content, "line", 14).Filling(left: 194, top: -10, bottom: -10);
        // Starts from no width and stretches, so the texts get what the keys leave over.
        var words = Part.Column(line, "words", 0, Alignment.MiddleLeft).Wide(0).High(100).Stretching().StretchingChildren();
        panel.InfoLabel = TextStyle.Heading.WriteLines(words, alignment: Alignment.MiddleLeft);
        panel.Hint = (TextStyle.Small with { Size = 18 }).Write(words);

        panel.RotateButton = Key.CreateSquare(line, Tone.Blue, "SwapVerticalBold").Sized(68, 68).WithName("Building/OTHER_SIDE").Calling(panel.Rotate);
        panel.CancelButton = Key.Create(line, Tone.Red, "General/CANCEL_TEXT", "CloseThick").Sized(176, 68).Calling(panel.Cancel);
        panel.AddConfirmKey(line);
        // Added last, when the fields that Refresh and ShowStrip write to have been filled.
        return frame.Holder.Add(panel);
    }

    [Preview("placement")]
    private static void ShowNewStation() => Sample.Screen<UIPlacementPanel>(level: 20).StartPlacement(
        Placeable.CreateAnyPlaceableObj(new GasStationBuildProduct().GetAnyBuildingReward<GasStationBuildingReward>()));

    [Preview("placement-move")]
    private static void ShowMovedFactory() =>
        Sample.Screen<UIPlacementPanel>(level: 20).StartPlacement(Placeable.FacilityRelocate((FacilityData)SandboxData.Client!.Routes[0].Source));

    [Preview("placement-served")]
    private static void ShowRoadToServedTown()
    {
        var panel = Sample.Screen<UIPlacementPanel>(level: 20);
        // Comes before StartRoadBuilding, which returns without a word when there is no current
        // road tool.
        PlacementScene.Build();
        panel.StartRoadBuilding(facility: null);

        var served = SandboxData.Client!.Cities.FindAll(static town => town.HasEnoughConnections());
        // The longest name among the served towns puts the text to the hardest test. There must be
        // at least one such town.
        var (tool, end) = (RoadBuildNodeTappingScript.Instance, served.MaxBy(static town => town.GetLocalizedName().Length)!.Position);
        // Begins 60 away on both ground axes, about 85 in a straight line, and then snaps the end
        // to the town.
        tool.CreateRoad(end + new Vector3(60, 0, 60));
        tool.SnapAction(end);
    }

    private void AddConfirmKey(Spot parent)
    {
        // Made without a caption, because its words and price change with the placement; SetTexts
        // and Refresh fill them in.
        ConfirmButton = Key.Create(parent, Tone.Green).Sized(242, 76).Calling(Confirm);
        ConfirmButton.Object.Add(new TutorialEntityComponent { Key = "BuildConfirmBtn" });
        ConfirmIconImage = Part.Slot(ConfirmButton.Content).Sized(44, 44);

        var words = Part.Column(ConfirmButton.Content, "words", -5, Alignment.MiddleCenter).Wide(160);
        ConfirmCaption = TextStyle.SmallKey.Write(words, "Building/CONFIRM", Alignment.MiddleCenter);
        var price = Amount.Create(words, TextStyle.Key with { Size = 26 });
        (CostIcon, CostLabel) = (price.Picture.Sized(34, 34), price.Value);
    }
}
