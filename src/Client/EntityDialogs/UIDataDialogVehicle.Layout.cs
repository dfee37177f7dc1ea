/*
 * Builds the scene of the vehicle dialog and two previews, one for a single vehicle and one opened
 * on the page for the whole type. The keys made here share the layout's main place, and
 * UpdateButtons decides which of them shows.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Scenes;
using Simulation.Players;

namespace Client.EntityDialogs;

public sealed partial class UIDataDialogVehicle
{
    [Preview("vehicle")]
    private static void ShowUpgrade() => Sample.DataDialog(Sample.Company().VehicleList[^1], Context.Normal);

    [Preview("vehicle-all")]
    private static void ShowAll() => ((UIDataDialogVehicle)Sample.DataDialog(Sample.Company().VehicleList[0], Context.Normal)).ShowUpgradeAll();

    [Template("dialog/Vehicle")]
    private static SceneObject Build()
    {
        var dialog = new UIDataDialogVehicle();
        // The dialog has to exist before the layout, which takes its DoUpgrade as an action.
        var layout = PlaqueLayout.Create(dialog, "Truck", dialog.DoUpgrade, StagePicture.VehicleZoom);
        dialog.Sheet = VehicleSheet.Create(layout);
        dialog.UpgradeButton2 = UIIAPElement.Create(layout.MainPlace, Currency.Notes, "General/UPGRADE_TEXT").AskingBelow().Filling();
        dialog.LockedButton = PricedButton.Create(Key.Create(layout.MainPlace, Tone.Blue, sign: "Lock").Filling(left: 76).Calling(dialog.ShowUnlockTree));
        dialog.AddUpgradeAllPage(layout);
        return layout.Root;
    }
}
