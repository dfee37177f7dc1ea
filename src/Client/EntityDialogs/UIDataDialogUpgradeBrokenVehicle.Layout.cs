/*
 * Builds the scene of the trade-in dialog and a preview of it. Build creates the sheet, the icon
 * and the button that SetOffer later writes to, then attaches the dialog to the layout's frame.
 * ShowOffer opens the result with a sample vehicle.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Overlays;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Vehicles;

namespace Client.EntityDialogs;

public sealed partial class UIDataDialogUpgradeBrokenVehicle
{
    [Preview("vehicle-repaired")]
    private static void ShowOffer()
    {
        // The sample is of the first configuration's reward type, so the list of broken vehicle
        // configurations must hold at least one entry.
        var repaired = Sample.Company().SendEvent.VehicleCreate(Parameters.Current.BrokenVehicleConfigurations[0].RewardedVehicleType, "", 1);
        Sample.Interface();
        UIOverlayManager.Instance.ShowBrokenVehicleUpgradeDialog(new(repaired), Vector2.Zero, Vector2.One, null, null, null, Context.Normal);
    }

    [Template("dialog/" + nameof(RepairedVehicleUIVehicleData))]
    private static SceneObject Build()
    {
        var layout = PlaqueLayout.Create("Truck");
        var dialog = new UIDataDialogUpgradeBrokenVehicle
        {
            Sheet = VehicleSheet.Create(layout),
            UpgradedVehicleIcon = Part.Slot(layout.Stage).At(Alignment.LowerRight, 0, -12, 184, 184),
            UpgradeButton2 = UIIAPElement.Create(layout.MainPlace, Currency.Notes, "EntityDialogs/TRADE_IN").AskingBelow().Filling(),
        };
        // The stage's own picture moves to the upper left, which leaves the lower right to the
        // icon of the better vehicle.
        layout.Stage.Picture.At(Alignment.UpperLeft, 44, -6, 140, 140);
        Part.Sign(layout.Stage, "ArrowRightBottomBold", Tone.Blue).At(Alignment.LowerLeft, 22, 68, 56, 56);
        layout.Frame.DressData(dialog);
        return layout.Root;
    }
}
