/*
 * Builds the gas station dialog with two sheets in one plaque: the attribute lines, and a refill
 * sheet with a fuel bar and four keys. Build stores the parent object of each sheet in the dialog,
 * which later shows one and hides the other by its context. The previews bring a sample station
 * into the state they want to show before they open the dialog.
 */
using Client.Interface.Controls;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Scenes;

namespace Client.EntityDialogs;

public sealed partial class UIDataDialogGasStation
{
    [Preview("gas-station")] private static void ShowUpgrade() => Sample.DataDialog(Sample.Company().GasStations[0], Context.Normal);

    [Preview("gas-station-refill")]
    private static void ShowRefill()
    {
        var station = Sample.Company().GasStations[0];
        // Takes fuel out so that the sheet has something to offer. With room for 7, the keys for 1
        // and 5 can be used and the key for 10 can't.
        station.RemoveFuel(7);
        Sample.DataDialog(station, Context.Refill);
    }

    [Preview("gas-station-locked")]
    private static void ShowUnlock()
    {
        var world = Sample.Company();
        // Raises the station until its next level asks for a higher player level than the sample
        // player has. At the top level NextLevel is null, the comparison is false and the loop
        // ends too.
        var station = world.GasStations[0];
        while (station.LevelInfo.NextLevel?.UnlockPlayerLevel <= world.Player!.LevelInfo.Level) station.TryLevelUp();
        Sample.DataDialog(station, Context.Normal);
    }

    [Template("dialog/GasStation")]
    private static SceneObject Build()
    {
        var dialog = new UIDataDialogGasStation();
        var layout = PlaqueLayout.Create(dialog, "GasStation", dialog.UpgradeGasStation);
        (dialog.GasStationLevelImage, dialog.GasStationLevelText) = (layout.Stage.Picture, layout.Star.Number);
        // The whole column is kept, so hiding this one object hides all lines in it.
        dialog.GeneralElementsParent = layout.Lines.Object;
        dialog.GenerationField = layout.AddLine("WaterPlus", Tone.Purple);
        dialog.CapacityField = layout.AddLine("GasStation", Tone.Red);
        dialog.AreaField = layout.AddLine("MapMarkerRadius", Tone.Blue);
        dialog.AddNoteAndRemoval(layout, dialog.RemoveGasStation);
        // Works on the width of the lines' column, so that the refill sheet lies just where the
        // lines were.
        dialog.AddRefillSheet(layout);
        return layout.Root;
    }

    private void AddRefillSheet(PlaqueLayout layout)
    {
        // it has no main key, and takes that room too
        var sheet = layout.AddPage("refill").Along(Edge.Right, 0, layout.Lines.Rect.Width);
        (RefillElementsParent, sheet.Spacing) = (sheet.Object, Frame.Gap);

        // The stock field stretches and takes the height that the two rows of keys leave.
        var stock = Part.Column(sheet, "stock", 8, Alignment.MiddleCenter).Padded(24, 10).Stretching(1, 1);
        Part.Ground(stock, "plate/tab");
        Part.Picture(stock, "thing/fuel-3").Sized(78, 78);
        RefillCurrentText = TextStyle.Value.Write(stock, alignment: Alignment.MiddleCenter);
        RefillBar = FuelBar.Create(stock).Sized(320, 20).Slider;

        // Two rows hold two keys each: the first two amounts above, the third and the filling key
        // below.
        RowLayout upper = AddKeyRow(sheet), lower = AddKeyRow(sheet);
        RefillPricedButton1 = AddRefillKey(upper, Tone.Blue, "thing/fuel", RefuelGasStationOption1);
        RefillPricedButton2 = AddRefillKey(upper, Tone.Blue, "thing/fuel", RefuelGasStationOption2);
        RefillPricedButton3 = AddRefillKey(lower, Tone.Blue, "thing/fuel", RefuelGasStationOption3);
        RefillPricedButton4 = AddRefillKey(lower, Tone.Green, "", RefuelGasStationOption4);
    }

    private static RowLayout AddKeyRow(Spot sheet) => Part.Row(sheet, "keys", 14).High(58).StretchingChildren();

    /// <summary>
    /// The key gets no text here. SetRefillButtons writes the amounts later, and the deed reads its
    /// amount at the click, so key and deed follow the same RefillAmount fields.
    /// </summary>
    private static PricedButton AddRefillKey(Spot row, Tone tone, string sign, Action refill) =>
        PricedButton.Create(Key.Create(row, tone, sign: sign).Wide(0).Stretching().Calling(refill));
}
