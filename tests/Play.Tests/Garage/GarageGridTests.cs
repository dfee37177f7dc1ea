/*
 * Plays the garage panel through simulated clicks, keys and wheel turns, and checks what is
 * visible, what is selected and what the world then holds. Each test starts its own pilot, opens
 * the panel through its title and reads the outcome from singletons such as UIGaragePanel.Instance
 * and BackButtonManager.Instance. The steps inside a test build on one another: an earlier
 * selection, tab or sale decides what the next click meets, so they can't be reordered freely.
 */
using Client.Cameras;
using Client.Country;
using Client.Flows;
using Client.Garage;
using Client.Interface.Navigation;
using Client.Views;

namespace Play.Tests.Garage;

public sealed class GarageGridTests : PlayedTest
{
    [Test]
    public void AnotherScreenTakesThePlaceOfTheGarageWithItsCardsMenu()
    {
        var pilot = Start(company: 10);
        pilot.Click("Garage/TITLE");
        pilot.Click(UIGaragePanel.Instance.LoopList.LoopListView.GetItem(0)!.Object.GetFirstBelow<UILoopListItemVehicleBase>()!.Object);
        pilot.Click("RoutesIcon");
        pilot.Sees("UIRoutesPanel");
        pilot.Press("Escape");
        pilot.Play(1);
        // Both parts matter: the panel is hidden, and no back handler is left over. A cards menu
        // that stayed registered would show up as a Top that isn't null.
        Assert.That((UIGaragePanel.Instance.IsVisible, BackButtonManager.Instance.Top), Is.EqualTo((false, (object?)null)));
    }

    [Test]
    public void WhatOpensLastLiesOverALorrysMenuAndDialogWhichThenGoOn()
    {
        var pilot = Start(company: 20);
        pilot.Click("Garage/TITLE");
        pilot.Click("UIGaragePanel > Items[0]#2");
        // The menu's key must come first, because clicking Upgrade at the end of its round opens
        // the dialog whose CloseKey the second round needs.
        foreach (var key in new[] { "UIVehicleContextMenu > Upgrade", "UIDataDialogVehicle > CloseKey" })
        {
            foreach (var opener in new[] { "ResourcesNotes.CustomButton", "ResourcesDrivers.CustomButton", "Garage/MORE_ROOM" })
            {
                pilot.Click(opener);
                Assert.That(pilot.CanClick(key), Is.False, $"{key} under {opener}");
                pilot.Press("Escape");
            }
            pilot.Click(key);
        }
        pilot.Sees("UIVehicleContextMenu > Upgrade");
    }

    [Test]
    public void VehiclesAreSortedSelectedParkedAndSold()
    {
        // The last vehicle with a route is marked as new and then expected at index 0, so the mark
        // has to outweigh the order of the list. It needs its route for the parking step later on.
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => world.VehicleList.FindLast(vehicle => vehicle.Route is not null)!.MarkedAsNew = true });
        var garage = UIGaragePanel.Instance;
        var (grid, count) = (garage.LoopList, pilot.World.VehicleList.Count);
        pilot.Click("Garage/TITLE");
        var first = grid.Data.GetItemDataByIndex(0)!.Data!;
        Assert.That(first.MarkedAsNew);

        // a second click hides the menu; Escape and the wheel clear the selection and leave the garage open
        pilot.Click(Cell(0));
        pilot.Sees("UIVehicleContextMenu > Tooltips/PARK");
        Assert.That((CameraScript.Instance!.FollowedObject, GrayOutController.Instance.Filter > 0), Is.EqualTo((first.ClientScript!.Object, true)));
        pilot.Click(Cell(0));
        pilot.SeesNo("UIVehicleContextMenu > Tooltips/PARK");
        pilot.Press("Escape");
        Assert.That(CameraScript.Instance.FollowedObject, Is.Null);
        Assert.That(BackButtonManager.Instance.Top, Is.SameAs(garage));
        pilot.Click(Cell(1));
        pilot.Wheel(-1);
        Assert.That((BackButtonManager.Instance.Top, grid.ContextMenu.IsVisible), Is.EqualTo(((IBackButtonHandler)garage, false)));

        // one that comes home while the player looks at it is shown as parked
        var cell = grid.Object.GetBelow<UILoopListItemVehicleItemExtended>().First(cell => cell.Data!.Route is { } route && route != first.Route);
        pilot.World.SendEvent.VehicleRouteDelete(cell.Data!.Route!);
        pilot.Play(1.1f);
        Assert.That(cell.StatusImage.Sprite, Is.EqualTo(cell.ParkedSprite));

        pilot.Click("Garage/TAB_EN_ROUTE");
        pilot.Click(Cell(0));
        pilot.Click("UIVehicleContextMenu > Tooltips/PARK");
        Assert.That((first.Route, grid.Data.FindIndex(first)), Is.EqualTo(((object?)null, -1)));

        pilot.Click("UI/GARAGE_TAB_TEXT_IN_GARAGE");
        pilot.Click(Cell(8));
        Assert.That((BackButtonManager.Instance.Top, grid.ContextMenu.IsVisible), Is.EqualTo(((IBackButtonHandler)garage, false)), "an empty cell");
        pilot.Click(Cell(0));
        pilot.Click("SellConfirm");
        pilot.Click("SellConfirm");
        Assert.That(pilot.World.VehicleList, Has.No.Member(first));
        pilot.Sees($"{count - 1}/{pilot.Owner.GarageLevelInfo.Capacity}");

        pilot.Click(Cell(0));
        pilot.Click("CloseKey");
        Assert.That((BackButtonManager.Instance.Top, grid.ContextMenu.IsVisible), Is.EqualTo(((IBackButtonHandler?)null, false)));
        pilot.PlayUntil(() => GrayOutController.Instance.Filter == 0, 1);

        // Cells are looked up afresh on each call, and Single throws unless exactly one cell
        // carries the index.
        UILoopListItemVehicleBase Cell(int index) => grid.Object.GetBelow<UILoopListItemVehicleBase>().Single(cell => cell.Index == index);
    }
}
