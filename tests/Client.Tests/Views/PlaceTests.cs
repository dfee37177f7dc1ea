/*
 * Checks the views of towns, facilities and other places against the model: whether they exist,
 * can be tapped, are shown in open areas and stand clear of the roads. Each test builds its own
 * LivingQuillow. Most of the tests first have the company build roads, since houses and yards are
 * placed by them, and then compare the view before and after a change.
 */
using Client.Views;
using Client.Views.Roads;
using Engine.Cameras;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Roads;

namespace Client.Tests.Views;

public class PlaceTests
{
    private LivingQuillow _quillow = null!;

    [SetUp]
    public void Open() => _quillow = new();

    [TearDown]
    public void Close() => _quillow.Dispose();

    [Test]
    public void EverythingInTheCountryIsSeenWhereItsAreaIsOpen()
    {
        var world = _quillow.World;
        _quillow.Company.BuildRoads(reach: 130);
        Assert.That(world.DataChildEntityList.Where(thing => thing.GetClientScript() is null), Is.Empty);
        var places = world.DataChildNodeList.Where(node => node is not RoadJunctionData);
        Assert.That(places.Where(place => place.GetClientScript()!.Get<Collider>() is null), Is.Empty, "every place feels a tap");
        // A place without an area counts as closed here, so its view must be hidden.
        foreach (var place in world.Cities.Concat<SandboxDataChildNode>(world.FacilityList))
            Assert.That(place.GetClientScript()!.IsVisible, Is.EqualTo(place.Area is { Unlocked: true }), place.ToString());
    }

    [Test]
    public void ATownGrowsButKeepsOffItsRoads()
    {
        _quillow.Company.BuildRoads(reach: 130);
        var towns = _quillow.World.Cities.FindAll(city => city.RoadConnections.Count > 0);
        // Puts names and positions of the houses into one text, so that comparing two texts
        // compares the whole town, order included.
        string Layout(CityData town) => string.Join("\n", town.ClientScript!.Buildings.Select(house => $"{house.Name} {house.Position}"));
        var small = towns.ConvertAll(Layout);
        foreach (var town in towns) town.ClientScript!.UpdateBuildings(animate: false);
        Assert.That(towns.ConvertAll(Layout), Is.EqualTo(small), "the same houses when the game starts again");

        _quillow.Company.Improve();
        _quillow.Host.Run(3);
        // Index i fits both lists, as small was made from towns in the same order. Towns still at
        // level 1 may look as before.
        Assert.That(towns.Where((town, i) => town.Level > 1 && Layout(town) == small[i]), Is.Empty);
        foreach (var town in towns)
            foreach (var house in town.ClientScript!.Buildings)
                foreach (var road in _quillow.World.Roads)
                    Assert.That(Vector3.Distance(road.GetClosestWorldPoint(house.Position), house.Position),
                        Is.GreaterThan(4), $"{house} of {town.Name} on {road}");
    }

    [Test]
    public void AFactoryStandsBehindItsYardWithAsManyBaysAsItHas()
    {
        _quillow.Company.BuildRoads(reach: 130);
        var facility = _quillow.World.FacilityList.Find(facility => facility is { Area.Unlocked: true, RoadConnections.Count: > 0 })!;
        var view = facility.ClientScript!;
        var road = facility.RoadConnections[0].Road;
        // Each call moves on to the next bay, so the distinct ones among 20 calls are the number
        // of bays, as long as there are no more than 20.
        int Bays() => Enumerable.Range(0, 20).Select(_ => view.GetSlotTransform(hasCargo: false, moveIndex: true)).Distinct().Count();
        var bays = Bays();

        while (facility.TryLevelUp()) { }

        Assert.That(Bays(), Is.GreaterThan(bays));
        var yard = view.LoadingStation!.Object.Position;
        Assert.That(Vector3.Distance(road.GetClosestWorldPoint(yard), yard), Is.LessThan(0.5f), "vehicles drive straight into it");
        // Measures along the direction the building faces: the yard must lie at least 5 m before
        // or behind its middle, not under it.
        Assert.That(Vector3.Dot(view.Object.Forward, yard - view.Object.Position), Is.Not.InRange(-5, 5));
        road.Delete();
        Assert.That((view.LoadingStation, view.Object.Rotation), Is.EqualTo((default(RoadLoadingStation), Quaternion.Identity)));
    }

    [Test]
    public void WhoComesBackWhileLeavingStays()
    {
        var view = _quillow.World.FacilityList.Find(facility => facility is { Area.Unlocked: true })!.ClientScript!;
        view.Hide();
        // Short enough that the hiding is still under way when Show is called; the 2 seconds after
        // it would let a hiding that wasn't stopped run to its end.
        _quillow.Host.Run(0.2f);
        view.Show();
        _quillow.Host.Run(2);
        Assert.That((view.IsVisible, view.Object.LocalScale), Is.EqualTo((true, Vector3.One)));
        view.Hide();
        _quillow.Host.Run(2);
        Assert.That(view.IsVisible, Is.False);
    }
}
