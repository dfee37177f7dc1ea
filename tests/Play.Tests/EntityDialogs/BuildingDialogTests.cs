/*
 * Checks the dialogs of a gas station and a bus stop by opening them directly in a chosen context,
 * without a click on the map. The station is upgraded until its next level is locked, unlocked for
 * notes and refilled; the stop is upgraded once; then both are removed. Open returns the dialog
 * that serves the building's view, so its fields can be compared with the building's data.
 */
using Client.EntityDialogs;
using Client.Interface.Navigation;
using Client.Overlays;
using Client.Views;
using Player.Piloting;
using Simulation.Model.Entities;
using static Client.EntityDialogs.UIDataDialogBase;

namespace Play.Tests.EntityDialogs;

public sealed class BuildingDialogTests : PlayedTest
{
    [Test]
    public void AStationAndAStopAreUpgradedUnlockedRefilledAndRemoved()
    {
        // Enough coins and notes that no step can fail for want of money.
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => (world.Player!.Coins, world.Player.Notes) = (500_000_000, 9000) });
        var (station, stop) = (pilot.World.GasStations[0], pilot.World.BusStops[0]);

        var dialog = Open<UIDataDialogGasStation>(pilot, station, Context.Normal);
        while (dialog.CanUpgrade(station.LevelInfo.NextLevel)) pilot.Click("UpgradeButton");
        Assert.That(dialog.CapacityField.CurrentText.Text, Is.EqualTo($"Tank: {station.GetStorageCap()}"), "the new level's tank");

        // The locked level is read before it is bought, because NextLevel moves on with the
        // upgrade.
        var (locked, notes) = (station.LevelInfo.NextLevel!, pilot.Owner.Notes);
        pilot.Click("UnlockLevelElement");
        // The first click asks, the second pays; the upgrade itself is a separate purchase with
        // its own key.
        pilot.Click("UnlockLevelElement");
        pilot.Click("UpgradeButton");
        Assert.That((station.Level, pilot.Owner.Notes, dialog.IsPending), Is.EqualTo((locked.Level, notes - locked.UnlockHardCurrencyCost, false)));

        Open<UIDataDialogGasStation>(pilot, station, Context.Refill);
        // The stock is read before the click, since the text expected below is the old stock plus
        // 5.
        var stock = station.GetStoredFuelCount();
        pilot.Click("RefillPricedButton2");
        pilot.Sees($"In the tank: {stock + 5} of {station.GetStorageCap()}");
        pilot.Press("Escape");
        Assert.That(dialog.IsVisible, Is.False);

        var level = stop.Level;
        Open<UIDataDialogBusStop>(pilot, stop, Context.Normal);
        pilot.Click("UpgradeButton");
        Assert.That(stop.Level, Is.EqualTo(level + 1));

        foreach (var building in (SandboxDataChildEntity[])[stop, station])
        {
            var removal = Open<UIDataDialogBase>(pilot, building, Context.Remove);
            pilot.Click("RemoveButton");
            // Removal must close the dialog and also take it off the back button's stack, or
            // Escape would go to a dialog that is gone.
            Assert.That((removal.IsVisible, BackButtonManager.Instance.Top), Is.EqualTo((false, (IBackButtonHandler?)null)));
            Assert.That(pilot.World.DataChildEntityList, Has.No.Member(building));
        }
    }

    /// <summary>
    /// The dialog comes from a template shared by views of one type, so opening it again gives the
    /// same object. The cast throws if T doesn't fit the building.
    /// </summary>
    private static T Open<T>(Pilot pilot, SandboxDataChildEntity building, Context context) where T : UIDataDialogBase
    {
        var view = building.GetClientScript()!;
        UIOverlayManager.Instance.ShowDialog(view, context);
        pilot.Play(0.5f);
        return (T)UIOverlayManager.Instance.DetermineDialogTemplate(view.GetType())!;
    }
}
