/*
 * Checks the context menu of a vehicle: which actions it offers, where it stands beside its cell,
 * and when it goes away. Open fills and shows the menu with callbacks from Noting, which write the
 * name of their deed into a list, so a test can compare what was done and in which order. The
 * setup clears that list and creates a menu and a cell for each test.
 */
using Client.Garage;
using Client.Interface.ContextMenus;
using Client.Interface.Tooltips;
using Client.Samples;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Vehicles;

namespace Client.Tests.Interface;

public class VehicleMenuTests : ControlBench
{
    private readonly List<string> _done = [];
    private UIVehicleContextMenu _menu = null!;
    private Key _cell = null!;

    [SetUp]
    public void CreateMenu()
    {
        _done.Clear();
        _menu = UIVehicleContextMenu.Create(Canvases.For(ScreenOrder.ContextMenus), UIPivot.Left);
        _cell = AddKey(700);
    }

    /// <summary>
    /// Parking needs a route, selling needs the garage, and refuelling needs room in the tank, so
    /// the last row with a full tank (1) leaves just the sale.
    /// </summary>
    [TestCase(true, true, "park refuel sell")]
    [TestCase(false, true, "refuel sell")]
    [TestCase(true, false, "park refuel")]
    [TestCase(false, true, "sell", 1)]
    public void ItOffersWhatCanBeDoneWithTheLastVehicle(bool isOnRoute, bool isGarage, string done, float tank = 0.5f)
    {
        var vehicles = GrownCompany.Found(5).VehicleList;
        foreach (var vehicle in vehicles) vehicle.Fuel = tank * vehicle.LevelInfo.MaxFuel;
        // The menu is first filled with callbacks that fail the test. Open fills it again, and
        // none of the first set may survive that.
        _menu.SetData(new UIVehicleData(vehicles[0], 0), true, _cell, Assert.Fail, Assert.Fail, Assert.Fail, Assert.Fail);
        Open(vehicles.First(vehicle => vehicle.Route is not null == isOnRoute), isGarage);

        // The sale stands here twice because its first click asks and its second confirms; it is
        // still noted once.
        foreach (var key in new Component[] { _menu.ParkButton, _menu.RefuelButton, _menu.SellConfirm, _menu.SellConfirm })
            if (key.Object.ActiveSelf) Click(key);

        Assert.That(string.Join(' ', _done), Is.EqualTo(done));
    }

    [Test]
    public void ItFollowsItsCellTellsThePriceAndStaysForTheGuidedStart()
    {
        var vehicle = GrownCompany.Found(5).VehicleList[0];
        Open(vehicle, isGarage: true);
        // Leaves the sale half confirmed. The question must be gone when the menu is hidden at the
        // end.
        Click(_menu.SellConfirm);
        Assert.That(PlaceOf(_menu).XMax, Is.EqualTo(PlaceOf(_cell).XMin).Within(0.1));
        Assert.That(
            _menu.SellConfirm.Object.GetBelow<Label>().Select(static label => label.Text),
            Is.EqualTo(new[] { LocalizationHelper.FormatInt(vehicle.RefundValue) }));

        // There is no room left of the cell now, so in the next frame the menu has to stand at its
        // right, resting on the lower edge of the screen.
        _cell.At(Alignment.LowerLeft);
        Host.Frame();
        Assert.That(Vector2.Distance(PlaceOf(_menu).Min, new(PlaceOf(_cell).XMax, 0)), Is.LessThan(0.1f));

        UIContextMenuBase.IsIgnoreHideAndClear = true;
        _menu.HideAndClear();
        Assert.That(_menu.IsVisible);

        UIContextMenuBase.IsIgnoreHideAndClear = false;
        _menu.HideAndClear();
        // Resuming must not bring back a menu that has been cleared.
        _menu.ResumeShow();
        Host.Frame();
        Assert.That((_menu.IsVisible, _menu.SellConfirm.FirstTapDone, Said), Is.EqualTo((false, false, (string?)null)));
    }

    private void Open(VehicleData vehicle, bool isGarage)
    {
        // The order is sell, refuel, park, upgrade. All four are plain actions, so the compiler
        // would not notice two that were swapped.
        _menu.SetData(new UIVehicleData(vehicle, 0), isGarage, _cell, Noting("sell"), Noting("refuel"), Noting("park"), Noting("upgrade"));
        _menu.Show();
    }

    private Action Noting(string deed) => () => _done.Add(deed);
}
