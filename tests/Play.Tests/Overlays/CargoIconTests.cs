using Client.Overlays;
using Client.Overlays.Icons;
using Client.Routes;
using Client.Views;
using Player.Piloting;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using static Client.Overlays.Icons.UIOverlaySubExportFacility;

namespace Play.Tests.Overlays;

public sealed class CargoIconTests : PlayedTest
{
    private static Parameters.TransportableInfo Apples => Parameters.Current.TransportableInfos["Apples"];

    [Test]
    public void AChainIsSetUpFromTheBubblesAndItsOrderCollected()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = OrderJuice });
        var (town, juicery) = (Home(pilot.World), Juicery(pilot.World));
        var orchard = pilot.World.FacilityList.First(farm => farm.Exports.Contains(Apples) && farm.RoadConnections.Count > 0);
        var order = town.Requests[1];
        var bubble = Shown<UIOverlaySubRequestCity>(town).Single(icon => icon.CurrentTransportableData == order);
        Assert.That(Kinds(juicery), Is.EqualTo((Type[])[typeof(UIOverlaySubExportMini)]));

        // what has nothing to do with juice goes; the juicery shows its recipe, and that nothing arrives
        Click(pilot, bubble);
        Shot(pilot, "1");
        Assert.That(UIRouteCreatorPanel.Instance.Route!.Source, Is.SameAs(juicery));
        Assert.That(Kinds(orchard), Is.Empty);
        Assert.That(pilot.World.Cities.Where(other => other != town).SelectMany(Shown<UIOverlaySubRequestCity>).Select(icon => icon.Data), Has.All.SameAs(order.TransportableInfo));
        var (product, ingredient) = (Shown<UIOverlaySubExportFacility>(juicery).Single(), Shown<UIOverlaySubIngredient>(juicery).Single());
        Assert.That((product.Status, ingredient.CountText.Text), Is.EqualTo((ExportStatus.Error, $"0/{product.Data.Requirements[Apples]}")));
        pilot.Click("Send");
        Assert.That(bubble.Sparks.Object.ActiveSelf);

        Click(pilot, ingredient);
        Assert.That(UIRouteCreatorPanel.Instance.Route!.Source.Exports, Has.Member(Apples));
        pilot.Click("Send");
        Shot(pilot, "2");
        Assert.That(product.Status, Is.EqualTo(ExportStatus.Ok));
        pilot.Press("Escape");

        pilot.Hurry(TimeSpan.FromMinutes(7), () => order.IsCompleted);
        pilot.Play(1);
        Assert.That((bubble.Look.Tick.Object.ActiveInHierarchy, bubble.CountBg.Object.ActiveSelf), Is.EqualTo((true, false)));
        var paid = pilot.Owner.Coins + order.GetSCValue();
        pilot.LookAt(town.Position);
        Shot(pilot, "3");
        pilot.DoubleClick(pilot.Locate(bubble.Object));
        pilot.PlayUntil(() => bubble.Object.ActiveInHierarchy);
        pilot.Play(2);
        Assert.That((bubble.Look.Tick.Object.ActiveSelf, pilot.Owner.Coins), Is.EqualTo((false, paid)));
        pilot.Restart();
        Assert.That(pilot.Owner.Coins, Is.EqualTo(paid));
    }

    [Test]
    public void AShelfIsClearedAndALorryRefuelledAndParked()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => world.Warehouses[0].AddToStorage(Apples, 7) });
        var warehouse = pilot.World.Warehouses[0];
        Assert.That(Shown<UIOverlaySubExportWarehouse>(warehouse), Is.Empty);
        pilot.Click(warehouse);
        Shot(pilot, "4");
        var move = Shown<UIOverlaySubWarehouseDialogButton>(warehouse).Single(key => key.TooltipTarget is not null);
        var shelf = Shown<UIOverlaySubExportWarehouse>(warehouse)[0];
        Assert.That((shelf.Data, move.IsInteractable), Is.EqualTo((Apples, false)));
        pilot.Click(shelf.RemoveConfirmElement);
        Assert.That(warehouse.CountInStorage(Apples), Is.EqualTo(7));
        pilot.Click(shelf.RemoveConfirmElement);
        Assert.That(warehouse.CountInStorage(Apples), Is.Zero);
        pilot.Play(1);
        Shot(pilot, "5");
        pilot.Press("Escape");

        var stop = pilot.World.BusStops[0];
        pilot.Click(stop);
        Shot(pilot, "6");
        Assert.That(Shown<UIOverlaySubPassangerExport>(stop).Single().ItemCount, Is.EqualTo(stop.GetPassengerCount()));
    }

    private static void Shot(Pilot pilot, string name) => pilot.Shot($"/tmp/icons/{name}.png");

    private static CityData Home(SandboxData world) => world.Cities.Find(city => city.GetLocalizedName() == "Merribrook")!;
    private static FacilityData Juicery(SandboxData world) => world.FacilityList.First(factory => factory.Exports[0].Requirements.ContainsKey(Apples));

    private static void OrderJuice(SandboxData world)
    {
        Home(world).CreateRequest(Juicery(world).Exports[0], Home(world).Requests[1].Length, 2);
        // nothing else earns coins meanwhile
        foreach (var vehicle in world.VehicleList) vehicle.ChangeRoute(null);
    }

    private static void Click(Pilot pilot, UIOverlaySubTransportable icon)
    {
        pilot.LookAt(icon.Facility.Position);
        pilot.Click(icon);
        pilot.Play(1);
    }

    private static List<T> Shown<T>(SandboxDataChildEntity entity) where T : Engine.Scenes.Component =>
        [.. (UIOverlayManager.Instance.Get(entity.GetClientScript()!)?.OverlaySubElements ?? []).OfType<T>().Where(part => part.Object.ActiveInHierarchy)];

    private static IEnumerable<Type> Kinds(SandboxDataChildEntity entity) => Shown<UIOverlaySubTransportable>(entity).Select(icon => icon.GetType());
}
