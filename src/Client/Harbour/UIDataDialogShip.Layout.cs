/*
 * Builds the ship dialog's template and its previews. Build makes the shared layout, lets AddFacts
 * put in the stage marks, the five figures and the cargo row, then adds the keys for the premium
 * upgrade, the unlock tree and the way back. What it stores in the fields is filled and switched
 * later by SetData and UpdateButtons.
 */
using Client.EntityDialogs;
using Client.Garage;
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Players;

namespace Client.Harbour;

public sealed partial class UIDataDialogShip
{
    private const float LineHeight = 46;

    [Preview("harbour-ship")] private static void ShowUpgrade() => Sample.DataDialog(Sample.Company().ShipList[0], Context.Normal);
    [Preview("harbour-ship-locked")] private static void ShowUnlock() => Sample.DataDialog(Sample.Company(level: 16).ShipList[0], Context.Normal);

    [Template("dialog/Ship")]
    private static SceneObject Build()
    {
        var dialog = new UIDataDialogShip();
        var layout = dialog.CreateLayout("Ferry", dialog.DoUpgrade, zoom: 1.1f);
        // Must follow CreateLayout, which sets the Stage that AddFacts draws on.
        dialog.AddFacts(layout);
        // Shares its place with the locked key below. UpdateButtons offers this one only if the
        // ship can be upgraded and the other only if it can't, so they don't meet.
        dialog.UpgradeButton2 = UIIAPElement.Create(layout.MainPlace, Currency.Notes, "General/UPGRADE_TEXT").AskingBelow().Filling();
        var locked = Key.Create(layout.MainPlace, Tone.Blue, sign: "Lock").Filling(left: 76).Calling(dialog.ShowUnlockTree);
        dialog.LockedButton = PricedButton.Create(locked);
        dialog.BackToSeaport = layout.AddLeftKey("General/SEAPORT_NAME", "ArrowLeftBold").Calling(dialog.ReturnToSeaport).Button;
        // Closing leads back to the seaport's panel, just as the key on the left does.
        layout.Frame.CloseKey!.Calling(dialog.ReturnToSeaport);
        return layout.Root;
    }

    private void AddFacts(PlaqueLayout layout)
    {
        GlowParentGo = Part.Picture(Stage, "rays").Inset(10).Tinted(Palette.Sunshine.WithAlpha(0.5f)).Object;
        // Put first among the stage's children, so that the rays lie behind the ship's picture.
        GlowParentGo.SiblingIndex = 0;
        ParkedIcon = Marker.Create(Stage, Tone.Navy, "Anchor").At(Alignment.UpperRight, 12, 12, 44, 44).Object;

        // Five lines of 46 with four gaps of 6.5 take 256 in height, so another line needs smaller
        // values here.
        layout.Lines.Spacing = 6.5f;
        SpeedField = layout.AddLine("Speedometer", Tone.Blue, LineHeight);
        CargoCapacityField = layout.AddLine("Weight", Tone.Orange, LineHeight);
        PassengerCapacityField = layout.AddLine("AccountGroup", Tone.Teal, LineHeight);
        FuelCapacityField = layout.AddLine("GasStation", Tone.Red, LineHeight);
        UnloadTimeField = layout.AddLine("TimerSand", Tone.Purple, LineHeight);

        var cargo = layout.AddLowerRow();
        TextStyle.CardName.Write(cargo, "General/CARGO_TEXT");
        // The touch area and the tooltip belong to the whole row, caption included, and not just
        // to the pictures.
        cargo.Object.Add<Touchable>();
        (Cargos, CargoTooltipTarget) = (VehicleCardCargo.Create(cargo, 44), cargo.Object.Add<UIWarehouseTooltipTarget>());
    }
}
