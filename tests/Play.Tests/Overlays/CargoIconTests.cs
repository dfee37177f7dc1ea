/*
 * Checks the icons that hang over towns, factories, warehouses, vehicles and ships, both for what
 * they show and for what a click on them does. Each test prepares the world through an Arrange
 * method or an accepted trade deal, then finds icons with Shown or Kinds and compares them with
 * the model before and after a click. Shown gives a snapshot, so a test calls it again to see
 * which icons are there now, but can keep one icon to watch it change. The local Click moves the
 * view to an icon's facility before clicking.
 */
using Client.Garage;
using Client.Overlays;
using Client.Overlays.Icons;
using Client.Routes;
using Client.Views;
using Play.Tests.Routes;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using static Client.Overlays.Icons.UIOverlaySubExportFacility;

namespace Play.Tests.Overlays;

public sealed class CargoIconTests : RouteTest
{
    [Test]
    public void AChainIsSetUpFromTheBubblesAndItsOrderCollected()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = OrderJuice });
        var (town, juicery) = (Home(pilot.World), JuiceMaker(pilot.World));
        var orchard = pilot.World.FacilityList.First(farm => farm.Exports.Contains(Apples) && farm.RoadConnections.Count > 0);
        var order = town.Requests[1];
        // OrderJuice must have put its juice order at index 1, as the rest of the test follows
        // this one request and the bubble tied to it.
        var bubble = Shown<UIOverlaySubRequestCity>(town).Single(icon => icon.CurrentTransportableData == order);
        // Before any bubble is clicked the juicery shows just its small export icon. The click
        // below replaces it with a full product icon and one ingredient.
        Assert.That(Kinds(juicery), Is.EqualTo((Type[])[typeof(UIOverlaySubExportMini)]));

        // what has nothing to do with juice goes; the juicery shows its recipe, and that nothing arrives
        Click(pilot, bubble);
        Assert.That(UIRouteCreatorPanel.Instance.Route!.Source, Is.SameAs(juicery));
        Assert.That(Kinds(orchard), Is.Empty);
        var elsewhere = pilot.World.Cities.Where(other => other != town).SelectMany(Shown<UIOverlaySubRequestCity>);
        // Other towns may keep bubbles, provided that they ask for the same cargo as the clicked
        // order.
        Assert.That(elsewhere.Select(icon => icon.Data), Has.All.SameAs(order.TransportableInfo));
        var (product, ingredient) = (Shown<UIOverlaySubExportFacility>(juicery).Single(), Shown<UIOverlaySubIngredient>(juicery).Single());
        Assert.That((product.Status, ingredient.CountText.Text), Is.EqualTo((ExportStatus.Error, $"0/{product.Data.Requirements[Apples]}")));
        pilot.Click("Send");
        Assert.That(bubble.Sparks.Object.ActiveSelf);

        // The ingredient works like the bubble one step further up the chain: its click proposes a
        // route whose source makes apples. Once that is sent, the product's status goes from Error
        // to Ok.
        Click(pilot, ingredient);
        Assert.That(UIRouteCreatorPanel.Instance.Route!.Source.Exports, Has.Member(Apples));
        pilot.Click("Send");
        Assert.That(product.Status, Is.EqualTo(ExportStatus.Ok));
        pilot.Press("Escape");

        pilot.Hurry(TimeSpan.FromMinutes(7), () => order.IsCompleted);
        pilot.Play(1);
        Assert.That((bubble.Look.Tick.Object.ActiveInHierarchy, bubble.CountBg.Object.ActiveSelf), Is.EqualTo((true, false)));
        // Worked out before the click, while the order still holds its value. OrderJuice took the
        // routes from the existing lorries, so the balance should rise by this one order.
        var paid = pilot.Owner.Coins + order.GetSCValue();
        pilot.LookAt(town.Position);
        // Two quick clicks must pay once: the balance has to equal a single order's value, and
        // still does after the restart.
        pilot.DoubleClick(pilot.Locate(bubble.Object));
        // Collecting hides the bubble for a while. It must come back without its tick.
        pilot.PlayUntil(() => bubble.Object.ActiveInHierarchy);
        pilot.Play(2);
        Assert.That((bubble.Look.Tick.Object.ActiveSelf, pilot.Owner.Coins), Is.EqualTo((false, paid)));
        pilot.Restart();
        Assert.That(pilot.Owner.Coins, Is.EqualTo(paid));
    }

    [Test]
    public void AShelfIsClearedAndALorryRefuelledAndParked()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = StockAndDrain });
        var warehouse = pilot.World.Warehouses[0];
        Assert.That(Shown<UIOverlaySubExportWarehouse>(warehouse), Is.Empty);
        pilot.Click(warehouse);
        // Several dialogue buttons hang over the warehouse; the one with a tooltip target is the
        // move button. It stays locked while anything is stored.
        var move = Shown<UIOverlaySubWarehouseDialogButton>(warehouse).Single(key => key.TooltipTarget is not null);
        var shelf = Shown<UIOverlaySubExportWarehouse>(warehouse)[0];
        Assert.That((shelf.Data, move.IsInteractable), Is.EqualTo((Apples, false)));
        // Removal takes two clicks. The first leaves all 7 apples in place, the second takes the
        // count to zero and unlocks the move button.
        pilot.Click(shelf.RemoveConfirmElement);
        Assert.That(warehouse.CountInStorage(Apples), Is.EqualTo(7));
        pilot.Click(shelf.RemoveConfirmElement);
        Assert.That(warehouse.CountInStorage(Apples), Is.Zero);
        Assert.That((shelf.Status, move.IsInteractable), Is.EqualTo((UIOverlaySubExportWarehouse.StoredStatus.Empty, true)));
        pilot.Press("Escape");

        var stop = pilot.World.BusStops[0];
        pilot.Click(stop);
        Assert.That(Shown<UIOverlaySubPassangerExport>(stop).Single().ItemCount, Is.EqualTo(stop.GetPassengerCount()));
        pilot.Press("Escape");

        // an empty tank is filled from its marker
        var (lorry, fuel) = (pilot.World.VehicleList[0], pilot.Owner.Fuel);
        pilot.LookAt(lorry.Position);
        pilot.PlayUntil(() => Shown<UIOverlaySubVehicleFuelWarning>(lorry).Count == 1);
        pilot.Click(Shown<UIOverlaySubVehicleFuelWarning>(lorry)[0]);
        // Refuelling costs the owner one unit of Fuel, however much the tank takes, and the marker
        // disappears at once.
        Assert.That((Shown<UIOverlaySubVehicleFuelWarning>(lorry).Count, pilot.Owner.Fuel), Is.EqualTo((0, fuel - 1)));
        pilot.Click("Garage/TITLE");
        pilot.Click("Garage/TAB_EN_ROUTE");
        // StockAndDrain took the routes from the other lorries, so the first row of the en-route
        // tab is this one.
        pilot.Click(UIGaragePanel.Instance.LoopList.Object.GetBelow<UILoopListItemVehicleBase>().Single(cell => cell.Index == 0));
        pilot.Play(1);
        pilot.Click(Shown<UIOverlaySubVehiclePark>(lorry)[0]);
        // Parking drops the route, and -1 means that the lorry has left the list on this tab.
        Assert.That((lorry.Route, UIGaragePanel.Instance.LoopList.Data.FindIndex(lorry)), Is.EqualTo(((object?)null, -1)));
    }

    [Test]
    public void WorkOnAFactoryAndAnOrderOfTheRuinAreFinishedForNotes()
    {
        var pilot = Start(new PilotOptions { Company = 15, Arrange = BeginUpgrade });
        var (juicery, ruin) = (JuiceMaker(pilot.World), pilot.World.EntityContainers[0]);
        var timer = Shown<UIOverlaySubTimerFacility>(juicery).Single();
        // During the upgrade the cargo icons give way to the timer, and its price button stays
        // hidden until the factory is clicked.
        Assert.That((Kinds(juicery).Any(), timer.IAPElement.IsVisible), Is.EqualTo((false, false)));
        pilot.Click(juicery);

        // the countdown goes on between the two clicks
        var (notes, level) = (pilot.Owner.Notes, juicery.Level);
        pilot.Click(timer.IAPElement);
        pilot.Play(2);
        // Read right before the second click, because that is the price to be charged; it may have
        // changed since the first click.
        var price = timer.IAPElement.LastCost;
        pilot.Click(timer.IAPElement);
        Assert.That((juicery.Level, pilot.Owner.Notes, timer.Object.ActiveSelf), Is.EqualTo((level + 1, notes - price, false)));
        pilot.Press("Escape");

        pilot.LookAt(ruin.Position);
        // Picks cargo that no facility in this world exports, so that the click has to lead to the
        // shop.
        var bubble = Shown<UIOverlaySubRequestEntityContainer>(ruin)
            .First(icon => !pilot.World.FacilityList.Exists(maker => maker.Exports.Contains(icon.Data)));
        Click(pilot, bubble);
        // nobody makes that cargo yet
        var maker = Parameters.Current.FacilityInfos.Values.Single(factory => factory.Production.Contains(bubble.Data));
        pilot.Sees($"UIGameShop > {LocalizationHelper.GetLocalizedName(maker)}");
        pilot.Press("Escape");
        // As with the timer, the first click asks and the second one pays.
        pilot.Click(UIOverlayManager.Instance.IAPElement);
        pilot.Click(UIOverlayManager.Instance.IAPElement);
        Click(pilot, bubble);
        Assert.That((bubble.CurrentTransportableData.IsCollected, bubble.Object.ActiveSelf), Is.EqualTo((true, false)));
    }

    [Test]
    public void AShipShowsWhatItLacksAndThenItsVoyage()
    {
        var pilot = Start(company: 20);
        var (seaport, ship) = (pilot.World.Seaports[0], pilot.World.ShipList[0]);
        pilot.World.SendEvent.TradeDealAccept(seaport.ID, ship.ID, 0, 0);
        pilot.LookAt(seaport.Position);
        // The ship's bubbles take time to appear, one for each request of the accepted deal.
        pilot.PlayUntil(() => Shown<UIOverlaySubRequestShip>(ship).Count == ship.Requests.Count);
        pilot.Click(Shown<UIOverlaySubShipFuel>(ship).Single());
        Assert.That((ship.IsFuelRequired, Shown<UIOverlaySubShipFuel>(ship).Count), Is.EqualTo((false, 0)));

        // Shown returns a list of its own, so bubbles that vanish on completion do not disturb the
        // loop. With the fuel and all requests settled, the voyage begins.
        foreach (var bubble in Shown<UIOverlaySubRequestShip>(ship)) bubble.DoInstantCompletion();
        pilot.Play(1);
        var voyage = Shown<UIOverlaySubShipVoyageInfo>(ship).Single();
        var left = voyage.StatusLabel.Text;
        pilot.Hurry(TimeSpan.FromMinutes(2));
        pilot.Play(2);
        // The label must have moved on after two minutes; its wording is left open.
        Assert.That(voyage.StatusLabel.Text, Is.Not.EqualTo(left));
    }

    /// <summary>
    /// The notes cover the purchases in the test. The end lies three minutes ahead, so the upgrade
    /// cannot finish by itself while the test clicks.
    /// </summary>
    private static void BeginUpgrade(SandboxData world)
    {
        world.Player!.Notes = 50_000;
        var status = JuiceMaker(world).UpgradeStatus;
        (status.Upgrading, status.RequiredCost, status.UpgradeTimestamp) = (true, 0, Timekeeper.CurrentPhysicsStamp + QelTimespan.FromMinutes(3));
    }

    /// <summary>
    /// Lorry 0 keeps its route but has almost no fuel, and the first gas station goes, so that its
    /// warning marker appears. The 7 apples are the stock that the shelf test clears.
    /// </summary>
    private static void StockAndDrain(SandboxData world)
    {
        world.Warehouses[0].AddToStorage(Apples, 7);
        world.VehicleList[0].Fuel = 1;
        foreach (var other in world.VehicleList.Skip(1)) other.ChangeRoute(null);
        world.GasStations[0].Delete();
    }

    private static void OrderJuice(SandboxData world)
    {
        Home(world).CreateRequest(JuiceMaker(world).Exports[0], Home(world).Requests[1].Length, 2);
        // nothing else earns coins meanwhile
        foreach (var vehicle in world.VehicleList) vehicle.ChangeRoute(null);
    }

    private static void Click(Pilot pilot, UIOverlaySubTransportable icon)
    {
        pilot.LookAt(icon.Facility.Position);
        pilot.Click(icon);
        pilot.Play(1);
    }

    /// <summary>
    /// Leaves out parts that exist but are inactive, and gives an empty list when the entity has no
    /// overlay, so callers can count without checking for null.
    /// </summary>
    private static List<T> Shown<T>(SandboxDataChildEntity entity) where T : Engine.Scenes.Component =>
        [.. (UIOverlayManager.Instance.Get(entity.GetClientScript()!)?.OverlaySubElements ?? []).OfType<T>().Where(part => part.Object.ActiveInHierarchy)];

    /// <summary>
    /// Covers cargo icons alone. A timer is not one, which is why the result is empty during an
    /// upgrade.
    /// </summary>
    private static IEnumerable<Type> Kinds(SandboxDataChildEntity entity) => Shown<UIOverlaySubTransportable>(entity).Select(icon => icon.GetType());
}
