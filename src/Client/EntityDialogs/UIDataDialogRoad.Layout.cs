/*
 * Builds the road dialog on the common plaque: three attribute lines, and under them either a note
 * or the outcome of a removal. Both of these are built at once, and the dialog's SetContext later
 * shows just one. The previews open it for an upgrade, for all roads and for a removal.
 */
using Client.Interface.Controls;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Roads;

namespace Client.EntityDialogs;

public sealed partial class UIDataDialogRoad
{
    /// <summary>
    /// A removable road is needed, since RemoveRoad does nothing with another.
    /// </summary>
    private static RoadData SampleRoad => Sample.Company().Roads.FindLast(road => road.IsRemovable)!;

    [Preview("road")] private static void ShowUpgrade() => Sample.DataDialog(SampleRoad, Context.Normal);
    [Preview("road-all")] private static void ShowAll() => ((UIDataDialogRoad)Sample.DataDialog(SampleRoad, Context.Normal)).ShowUpgradeAll();
    [Preview("road-remove")] private static void ShowRemoval() => Sample.DataDialog(SampleRoad, Context.Remove);

    [Template("dialog/RoadSpline")]
    private static SceneObject Build()
    {
        var dialog = new UIDataDialogRoad();
        var layout = PlaqueLayout.Create(dialog, "RoadVariant", dialog.DoUpgrade);
        (dialog.RoadLevelImage, dialog.RoadLevelText) = (layout.Stage.Picture, layout.Star.Number);
        // The lines are 52 high instead of 56 to leave more for the note: three of them with three
        // gaps of 10 take 186 of the page's 256, and 70 remain.
        dialog.LaneField = layout.AddLine("RoadVariant", Tone.Orange, 52);
        dialog.SpeedLimitField = layout.AddLine("Speedometer", Tone.Blue, 52);
        dialog.LengthField = layout.AddLine("Ruler", Tone.Purple, 52);

        // The label lies on a plate, and the plate is its parent. Keeping that as Note lets the
        // dialog hide text and ground together.
        var note = layout.AddNote();
        (dialog.NoteText, dialog.Note) = (note, note.Object.Parent!);

        // Stretches like the note and so fills the same room, as only one of the two is active.
        var outcome = Part.Column(layout.Lines, "outcome", 0, Alignment.MiddleLeft).Padded(16, 4).StretchingChildren().Stretching(1, 1);
        Part.Ground(outcome, "plate/fact");
        dialog.RemoveRouteCountGo = outcome.Object;
        dialog.SellValueText = AddFigure(outcome, "EntityDialogs/REFUND", "thing/coin");
        dialog.DeletedRoutesCountText = AddFigure(outcome, "EntityDialogs/ROUTES_ON_ROAD", "solid/Routes/purple");
        dialog.RemoveElement = ConfirmElement.Create(layout.MainPlace, Tone.Red, "Overlays/REMOVE", "Delete").Filling();
        dialog.AddUpgradeAllPage(layout);
        return layout.Root;
    }

    private static Label AddFigure(Spot column, Term name, string picture)
    {
        var row = Part.Row(column, "figure", 8).High(30);
        // The caption stretches and thereby pushes figure and picture to the right end of the row.
        TextStyle.Caption.Write(row, name).Stretching();
        var figure = TextStyle.Value.Write(row, alignment: Alignment.MiddleRight);
        Part.Picture(row, picture).Sized(26, 26);
        return figure;
    }
}
