/*
 * Checks that a double click opens what the first click asks for, and that the second neither
 * closes it nor presses whatever has come to lie under the pointer. DoubleClick taps one pixel
 * twice, so the tests locate that pixel beforehand and afterwards ask which panel is on top or
 * what can be seen. Within a test the steps build on the panels that earlier ones have left open.
 */
using Client.EntityDialogs;
using Client.Flows;
using Client.Garage;
using Client.Harbour;
using Client.Interface.Navigation;
using Client.Overlays;
using Client.Overlays.Icons;

namespace Play.Tests.Screens;

/// <summary>Whoever clicks twice where once is enough finds open what he has asked for, and nothing else.</summary>
public sealed class DoubleClickTests : PlayedTest
{
    [Test]
    public void WhatItOpensIsNeitherClosedNorAnswered()
    {
        var pilot = Start(company: 20);
        DoubleClick(pilot, pilot.Locate("Garage"));
        Assert.That(BackButtonManager.Instance.Top, Is.InstanceOf<UIGaragePanel>(), "not the dealer");

        var warehouse = pilot.World.Warehouses[0];
        pilot.Press("Escape");
        pilot.Click(warehouse);
        DoubleClick(pilot, pilot.Locate($"@{warehouse.ID} > Upgrade"));
        Assert.That(BackButtonManager.Instance.Top, Is.InstanceOf<UIDataDialogWarehouse>());
        DoubleClick(pilot, pilot.Locate("UIDataDialogWarehouse > CloseKey"));
        // Closing the dialog must not go on to the map beneath it: the warehouse stays picked.
        Assert.That(UIOverlayManager.Instance.HasPick);

        BackButtonManager.SetDefaultState();
        pilot.Click(pilot.World.Seaports[0]);
        DoubleClick(pilot, pilot.Locate(UISeaportPanel.Instance.SeaportUpgradeButton.Object));
        Assert.That(BackButtonManager.Instance.Top, Is.InstanceOf<UIDataDialogSeaport>());

        pilot.Press("Escape");
        DoubleClick(pilot, pilot.Locate(UISeaportPanel.Instance.ShipUpgradeButton.Object));
        Assert.That(BackButtonManager.Instance.Top, Is.InstanceOf<UIDataDialogShip>());
    }

    [Test]
    public void AFinishedOrderIsCollectedAndTheNextOneNotAskedFor()
    {
        var pilot = Start(new PilotOptions
        {
            Company = 20,
            Arrange = static world =>
            {
                foreach (var order in world.Cities.SelectMany(town => town.Requests).Where(order => !order.IsNone)) order.CurrentCount = order.TargetCount;
            },
        });
        // in some towns the same icon takes the next order
        foreach (var town in pilot.World.Cities.Where(static town => town.Requests.Exists(static order => order.UnClaimed)))
        {
            pilot.LookAt(town.Position);
            var icon = MapDeeds.ListOver<UIOverlaySubRequestCity>(town).First(static icon => icon.CurrentTransportableData.UnClaimed);
            var order = icon.CurrentTransportableData;
            DoubleClick(pilot, pilot.Locate(icon.Object));
            // A null on top means that no panel has opened, so the second tap hasn't asked for a
            // new order.
            Assert.That((order.UnClaimed, BackButtonManager.Instance.Top), Is.EqualTo((false, (IBackButtonHandler?)null)), town.GetLocalizedName());
        }
        pilot.Play(4);
    }

    [Test]
    public void WhatLayUnderAQuestionOrAMenuIsntClicked()
    {
        var pilot = Start(company: 20);
        pilot.Click("Garage/TITLE");
        // Located while the row is still uncovered, since the question opened next lies over it.
        var lorry = pilot.Locate("UIGaragePanel > Items[2]");
        pilot.Click("Garage/MORE_ROOM");
        DoubleClick(pilot, lorry);
        Assert.That((BackButtonManager.Instance.Top, pilot.CanSee("UIVehicleContextMenu")), Is.EqualTo((UIGaragePanel.Instance, false)));

        // With the question gone the same pixel opens the lorry's menu, and the second tap must
        // leave it open for the next step.
        DoubleClick(pilot, lorry);
        DoubleClick(pilot, pilot.Locate("UIVehicleContextMenu > Tooltips/PARK"));
        Assert.That(UIGaragePanel.Instance.IsVisible);
    }

    /// <summary>As a hand does it that is in no hurry.</summary>
    private static void DoubleClick(Pilot pilot, Vector2 pixel)
    {
        pilot.Tap(pixel);
        // Time passes between the taps, so the second can meet a screen that the first has already
        // changed.
        pilot.Play(0.2);
        pilot.Tap(pixel);
        pilot.Play(1);
    }
}
