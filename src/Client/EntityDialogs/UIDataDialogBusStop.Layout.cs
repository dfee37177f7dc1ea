/*
 * Builds the bus stop dialog on the common plaque and offers previews of its upgrade and removal.
 * Build creates the dialog first, since the layout fills its fields and binds its methods to the
 * keys.
 */
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Scenes;

namespace Client.EntityDialogs;

public sealed partial class UIDataDialogBusStop
{
    [Preview("bus-stop")] private static void ShowUpgrade() => Sample.DataDialog(Sample.Company().BusStops[0], Context.Normal);
    [Preview("bus-stop-remove")] private static void ShowRemoval() => Sample.DataDialog(Sample.Company().BusStops[0], Context.Remove);

    [Template("dialog/BusStop")]
    private static SceneObject Build()
    {
        var dialog = new UIDataDialogBusStop();
        var layout = PlaqueLayout.Create(dialog, "BusStop", dialog.UpgradeBusStop);
        (dialog.BusStopLevelImage, dialog.BusStopLevelText) = (layout.Stage.Picture, layout.Star.Number);
        // Lines stand in the order in which they are added, so capacity comes above generation.
        dialog.CapacityField = layout.AddLine("AccountGroup", Tone.Orange);
        dialog.GeneratorField = layout.AddLine("AccountClock", Tone.Blue);
        dialog.AddNoteAndRemoval(layout, dialog.RemoveBusStop);
        dialog.LetTopLevelMakeWay(layout);
        return layout.Root;
    }
}
