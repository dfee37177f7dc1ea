/*
 * Builds the overlays of roads, vehicles and wrecks. None of them has a label, so action keys,
 * where there are any, start at the top of their anchor. The methods create the visible pieces,
 * hand them to the parts that update them, and return the object from Finish.
 */
using Client.Overlays.Buttons;
using Client.Overlays.Icons;
using Client.Overlays.Labels;
using Client.Views.Roads;
using Client.Views.Vehicles;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Overlays.Elements;

// Roads, and what drives or once drove on them.
internal static partial class OverlayTemplates
{
    [Template($"overlay/{nameof(RoadSpline)}")]
    private static SceneObject BuildRoad()
    {
        var overlay = new OverlayTemplate<UIOverlayRoad, UIOverlayPositionParentRoad>(new(), 4, 4);
        var picture = AddLevelPicture(overlay.Above, new UIOverlaySubLevelIconRoad());
        // The star hangs on the picture, not in the column, so it moves with the picture and takes
        // no place of its own.
        var star = LevelMark.Star(picture, 40, hasRim: true).At(Alignment.LowerLeft, -12, -8);
        star.Object.Add(new UIOverlaySubLevelRoad { LevelLabel = star.Number });

        // Half a pop-up and 5 more to each side keeps the two boosters apart. With a width of 200
        // the points lie at -105 and 105, and pop-ups centred on them leave a gap of 10.
        const float aside = UIOverlayGenericBooster.Width / 2 + 5;
        Part.Add<UIOverlaySubRoadBooster>(picture, "this road").At(Alignment.UpperCenter, -aside, -8, 0, 0);
        Part.Add<UIOverlaySubAllRoadBooster>(picture, "all roads").At(Alignment.UpperCenter, aside, -8, 0, 0);
        UIOverlaySubRoadDialog.Create(overlay.Keys, Normal);
        UIOverlaySubRoadDialog.Create(overlay.Keys, Remove);
        return overlay.Finish();
    }

    [Template($"overlay/{nameof(Vehicle)}")]
    private static SceneObject BuildVehicle()
    {
        // what drives by must not cover the orders of a town
        var overlay =
            new OverlayTemplate<UIOverlayVehicle, UIOverlayPositionParentVehicle>(new(), 0, 9) { AboveLayer = OverlayChildType.NonInteractable };
        overlay.Above.Spacing = 6;
        // The image and the number both go to the cargo part, as both change with the load.
        var load = OverlayLayout.Tag(overlay.Above, "", Tone.Navy, out var cargo, out var count);
        load.Object.Add(new UIOverlaySubCargoInfo { TransportableIconImage = cargo, ElementValueText = count });
        UIOverlaySubVehicleFuelWarning.Create(overlay.Above, overlay.Element);
        UIOverlaySubVehicleRefueling.Create(overlay.Above);
        UIOverlaySubVehicleLoadTimer.Create(overlay.Above);
        // This part uses the column and the key row. The row is first made here, so its keys come
        // before those for parking and the dialog.
        UIOverlaySubVehicleFuel.Create(overlay.Above, overlay.Keys, overlay.Element);
        UIOverlaySubVehiclePark.Create(overlay.Keys);
        UIOverlaySubVehicleDialog.Create(overlay.Keys);
        return overlay.Finish();
    }

    [Template($"overlay/{nameof(BrokenVehicle)}")]
    private static SceneObject BuildWreck()
    {
        var overlay = new OverlayTemplate<UIOverlayBrokenVehicle, UIOverlayPositionParentBrokenVehicle>(new(), 5);
        // The three stages of a repair lie in this one box, and the info part is given each of
        // them to show in turn.
        var badge = Part.Box(overlay.Above, "repair").Sized(44, 44);
        var waiting = Part.Box(badge, "waiting").Filling();
        var timer = WorkTimer.Create(badge, "Wrench");
        var done = Marker.Create(badge, Tone.Green, "CheckBold");
        var info = badge.Object.Add(new UIOverlaySubBrokenVehicleInfo
        {
            NotStartedGo = waiting.Object,
            HighlightTarget = waiting.Object,
            RepairingGo = timer.Object,
            StatusLabel = timer.Time,
            Progress = timer.Progress,
            CompletedGo = done.Object,
        });
        // All stages lead to the same OnClick, so the badge answers in whichever stage it is. The
        // first marker is a child of the waiting box and is hidden along with it.
        foreach (var stage in (Component[])[Marker.Create(waiting, Tone.Orange, "Wrench"), timer, done])
            stage.Clickable(info.OnClick, OverlayLayout.Growth);
        overlay.Element.IAPTargetRect = OverlayLayout.PointAbove(badge);
        return overlay.Finish();
    }
}
