/*
 * Tests how goods, recipes and routes are linked: which chains lead to a product, whether a route
 * serves a town, what it lacks, and which place is proposed as its other end. SetUp builds four
 * factories and a town along one road and keeps their IDs by name in _places, which Send and Name
 * use to go from names to places and back. Tests that need more places change the world's data
 * first, enter the new IDs in _places and only then ask for the Sandbox. Recipes and goods live in
 * the static Parameters.Current.
 */
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Vehicles;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Simulation.Tests.Vehicles;

/// <summary>A clock is made of gears and glass, gears of brass. Everything lies along one road.</summary>
public sealed class SupplyChainTests
{
    /// <summary>
    /// From the name used in the test cases to the node's ID. Its count also sets where the next
    /// factory goes.
    /// </summary>
    private readonly Dictionary<string, int> _places = [];
    private TestWorld _world = null!;
    private int _road;

    [SetUp]
    public void SetUp()
    {
        // NUnit by default runs the cases on one instance, so the names of the last case would
        // still be here and push the new factories further along the road.
        _places.Clear();
        _world = new() { IsClient = true };
        // The road starts at x = 100, so a place's milepost is its x less 100; the town at 600 has
        // milepost 500.
        _road = _world.AddRoad(new(100, 0, 300), new(400, 0, 300), new(700, 0, 300));
        // Ingredients come before what is made of them, as each factory looks up its ingredients'
        // goods when it is added.
        AddFactory("Brass");
        AddFactory("Glass");
        AddFactory("Gear", "Brass");
        AddFactory("Clock", "Gear", "Glass");
        _places["Town"] = _world.AddCity("Harbour", new(600, 0, 300), (_road, 500));
        _world.Data.Cities[0].Requests.Add(new() { Transportable = "Clock", TargetCount = 15 });
        _world.Data.Cities[0].Requests.Add(new() { Transportable = "Brass", TargetCount = 15, Length = RequestLength.Medium });
    }

    [TearDown]
    public void TearDown() => _world.Dispose();

    [Test]
    public void AChainLeadsFromTheProductToWhatIsRaw()
    {
        // Clock has two ingredients and so two lines, each from a raw good up to the clock: glass
        // directly, and brass by way of gears. Brass needs nothing, so it has no line.
        Assert.That(new TransportableWeave(TestWorld.Cargo("Clock")).ToString(), Is.EqualTo("Parent: Clock\nLine: 1Glass,Clock\nLine: 0Brass,Gear,Clock\n"));
        Assert.That(TransportableUtility.GetWeaveStrings(TestWorld.Cargo("Brass")), Is.Empty);

        // Brass now needs gears and gears need brass, so of the two lines to the clock only the
        // one from glass remains.
        TestWorld.Cargo("Brass").Requirements[TestWorld.Cargo("Gear")] = 1;
        Assert.That(TransportableUtility.GetWeaveStrings(TestWorld.Cargo("Clock")), Has.Count.EqualTo(1), "a circle leads to nothing raw, and ends");
    }

    /// <summary>The use of brass for the gears, and the missing goods, when other routes are there.</summary>
    [TestCase("Gear>Clock Clock>Town", true, "")]
    [TestCase("Gear>Clock", false, "Clock from Clock to Town, 1, RequestCity")]
    [TestCase("Clock>Town", false, "Gear from Gear to Clock, 1, None")]
    [TestCase("", false, "Gear from Gear to Clock, 1, None")]
    public void ARouteIsUsedWhenItsChainLeadsToATown(string others, bool isComplete, string missing)
    {
        // This route is there in each case; the other ones decide whether its brass gets as far as
        // the town.
        var route = Send("Brass", "Gear");
        foreach (var other in others.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Send(other.Split('>')[0], other.Split('>')[1]);
        var routes = _world.Sandbox.GetActiveRoutes();
        var (routeTargets, nodeTargets) = (TransportableUtility.GetEndTransportablesForAllRoutes(routes),
            TransportableUtility.GetEndTransportablesForAllNodes());
        // One weave for each product that some node wants in the end, even if several nodes want
        // it.
        var weaves = nodeTargets.Values.SelectMany(wanted => wanted).Distinct().ToDictionary(wanted => wanted, wanted => new TransportableWeave(wanted));
        List<RouteEndTargets> links = [];

        // The route counts as used in each case, even with links missing; anyOk tells whether a
        // chain is complete.
        Assert.That(TransportableUtility.IsRouteUsed(route, routes, routeTargets, nodeTargets, weaves, links, out var anyOk));

        Assert.That(anyOk, Is.EqualTo(isComplete));
        // Only the nearest gap is named. With no other route, both Gear to Clock and Clock to Town
        // are missing, yet the list holds just the first.
        Assert.That(links.Select(link => $"{link.Transportable} from {Name(link.PotentialSource)} to {Name(link.PotentialTarget)}, {link.ErrorDepth}, {link.Type}"),
            Is.EqualTo(missing == "" ? [] : new[] { missing }));
        Assert.That(TransportableUtility.IsEndRoute(route, routes, routeTargets), Is.False);
        // The new route brings brass straight to the town, which has asked for it, while the one
        // to the gear works is only a step on the way. The active routes are fetched again so that
        // they include the new one.
        Assert.That(TransportableUtility.IsEndRoute(Send("Brass", "Town"), _world.Sandbox.GetActiveRoutes(), nodeTargets));
    }

    [TestCase("Brass", "Gear", true, "")]
    [TestCase("Clock", "Town", false, "Glass from Glass")]
    [TestCase("Gear", "Clock", true, "")]
    public void ARouteMayLackIngredientsAtItsSource(string source, string destination, bool canSupply, string missing)
    {
        // These two routes bring brass to the gear works and gears to the clock works. Nothing
        // brings glass, so only the clock's route lacks an ingredient.
        Send("Brass", "Gear");
        Send("Gear", "Clock");
        var route = Send(source, destination);

        Assert.That(TransportableUtility.CanSupplyTransportable(route, _world.Sandbox.GetActiveRoutes(), out var ingredients), Is.EqualTo(canSupply));
        Assert.That(string.Join(", ", ingredients.Select(ingredient => $"{ingredient.Transportable} from {Name(ingredient.PotentialSource)}")),
            Is.EqualTo(missing));

        // The town wants 15 clocks and a lorry takes 10, so two full loads make 20 clocks, which
        // need 20 glass. Where nothing is missing, the list is empty and both loops do nothing.
        foreach (var ingredient in ingredients) route.Source.AddToStorage(ingredient.Transportable, 20);
        Assert.That(CanSupply(), "what lies in store needn't be fetched");
        // With 19 glass the second load would stay one short.
        foreach (var ingredient in ingredients) route.Source.RemoveFromStorage(ingredient.Transportable, 1);
        Assert.That(CanSupply(), Is.EqualTo(canSupply), "a lorry waits for a full load, also for the last 5 of 15");
        // The 19 glass are still too few, but a finished product in store is enough for the answer
        // to change.
        route.Source.AddToStorage(route.TransportableInfo, 1);
        Assert.That(CanSupply(), "one is made already");

        bool CanSupply() => TransportableUtility.CanSupplyTransportable(route, _world.Sandbox.GetActiveRoutes(), out _);
    }

    [Test]
    public void NoStockLastsForARouteWithoutAnOrder()
    {
        var route = Send("Gear", "Clock");
        // Brass for 200 gears is there, but no route takes clocks on to the town, so there is no
        // ordered amount that the stock could be enough for.
        route.Source.AddToStorage(TestWorld.Cargo("Brass"), 200);
        Assert.That(TransportableUtility.CanSupplyTransportable(route, _world.Sandbox.GetActiveRoutes(), out _), Is.False);
    }

    [Test]
    public void MissingLinksAreSortedForThePlayer()
    {
        var (clock, gear) = (TestWorld.Cargo("Clock"), TestWorld.Cargo("Gear"));
        var (low, high) = (_world.Facility(_places["Brass"]), _world.Facility(_places["Clock"]));
        // Neighbours differ in few fields, to show what counts: greater depth comes first, then
        // None before RequestCity, even if cargo and source would say otherwise. Within these, a
        // missing place comes before a given one, the brass works before the clock works, and
        // clock before gear.
        RouteEndTargets[] sorted =
        [
            new(2, RouteType.None, clock, low, null),
            new(1, RouteType.None, clock, null, null),
            new(1, RouteType.None, clock, low, null),
            new(1, RouteType.None, clock, low, low),
            new(1, RouteType.None, clock, high, low),
            new(1, RouteType.None, gear, high, low),
            new(1, RouteType.RequestCity, clock, low, null),
            new(0, RouteType.None, clock, low, null),
        ];
        // Order keeps equal elements as they came. Two entries that compare as equal would
        // therefore stay reversed, and the test would fail.
        Assert.That(sorted.Reverse().Order(), Is.EqualTo(sorted));
    }

    /// <summary>Places are looked at in a fixed order, so each case takes away who would have come first.</summary>
    [TestCase("Brass", ElementSourceType.Export, "", "Town", ElementSourceType.Request)]
    [TestCase("Brass", ElementSourceType.Export, "Town", "Gear", ElementSourceType.Recipe)]
    [TestCase("Brass", ElementSourceType.Export, "Town Gear", "Store", ElementSourceType.StoredEmpty)]
    [TestCase("Glass", ElementSourceType.Export, "Clock", "Store", ElementSourceType.Stored)]
    [TestCase("Glass", ElementSourceType.Recipe, "", "Glass", ElementSourceType.Export)]
    [TestCase("Glass", ElementSourceType.Recipe, "Glass", "Store", ElementSourceType.Stored)]
    [TestCase("Brass", ElementSourceType.Request, "", "Brass", ElementSourceType.Export)]
    [TestCase("Tool", ElementSourceType.Request, "", null, ElementSourceType.Undefined)]
    [TestCase("Commoner", ElementSourceType.Request, "", "Near stop", ElementSourceType.Export)]
    [TestCase("Brass", ElementSourceType.City, "", null, ElementSourceType.Undefined)]
    public void TheOtherEndOfARouteIsFound(string cargo, ElementSourceType startType, string busy, string? found, ElementSourceType foundType)
    {
        // The store may hold both goods at once. It has 1 glass and no brass, hence Stored for
        // glass and StoredEmpty for brass.
        Parameters.Current.WarehouseInfos[Parameters.WarehouseCategory.Retail].Products.AddRange(["Brass", "Glass"]);
        Parameters.Current.WarehouseInfos[Parameters.WarehouseCategory.Retail].LevelInfos[0].ConcurrentTransportables = 2;
        _places["Store"] = 50;
        _world.Data.Warehouses.Add(new() { ID = 50, Level = 1, Position = new(650, 0, 300), Category = Parameters.WarehouseCategory.Retail, Storage = { ["Glass"] = 1 }, RoadConnections = { new() { Road = _road, Milepost = 550 } } });
        // The first stop has no road and the second lies 480 from the town, the third only 50.
        // Neither the first in the list nor the first with a road is the right answer.
        foreach (var (name, id, milepost) in new[] { ("Lost stop", 51, -1), ("Far stop", 52, 20), ("Near stop", 53, 450) })
        {
            _places[name] = id;
            _world.Data.BusStops.Add(new() { ID = id, Level = 1, Position = new(100 + milepost, 0, 300) });
            if (milepost >= 0) _world.Data.BusStops[^1].RoadConnections.Add(new() { Road = _road, Milepost = milepost });
        }
        // A town is taken out by dropping its requests, a factory by letting it be upgraded. This
        // has to happen in the data, before the Sandbox is read below.
        if (busy.Contains("Town")) _world.Data.Cities[0].Requests.Clear();
        foreach (var place in _world.Data.Facilities)
            if (busy.Contains(place.Type)) place.UpgradeStatus = new() { Upgrading = true };

        // The search starts from the town in each case, also where the town itself is the expected
        // answer.
        RouteHelper.TryFindRoute(TestWorld.Cargo(cargo), _world.Sandbox.Cities[0], startType, out var node, out var type);

        // Name can't take null, so a search without a result is compared as null.
        Assert.That((node is null ? null : Name(node), type), Is.EqualTo((found, foundType)));
    }

    /// <summary>The first brass works and the first stop lie far from the town, others near it.</summary>
    [TestCase(true, true, "Near works", "Near stop", "Town")]
    [TestCase(true, false, "Brass", "Far stop", "Town")]
    [TestCase(false, true, "Brass", "Far stop", "Port")]
    public void APlaceWithARoadIsProposedBeforeOneWithout(bool hasTownRoad, bool haveNearOnesRoads, string works, string stop, string taker)
    {
        // These works lie 50 from the town and the first ones 500, so they are the better choice,
        // but only with a road.
        _places["Near works"] = _world.AddFacility("Brass", new(550, 0, 300), haveNearOnesRoads ? [(_road, 450)] : []);
        _places["Port"] = _world.AddCity("Port", new(650, 0, 300), (_road, 550));
        _world.Data.Cities[1].Requests.Add(new() { Transportable = "Brass", TargetCount = 15 });
        foreach (var (name, id, milepost) in new[] { ("Far stop", 51, 20), ("Near stop", 52, 480) })
        {
            _places[name] = id;
            _world.Data.BusStops.Add(new() { ID = id, Level = 1, Position = new(100 + milepost, 0, 300) });
            // The far stop at 20 has its road in each case; the near one at 480 shares the fate of
            // the near works.
            if (milepost < 100 || haveNearOnesRoads) _world.Data.BusStops[^1].RoadConnections.Add(new() { Road = _road, Milepost = milepost });
        }
        // Without its road the town can be reached from nowhere. Then the first works and the
        // first stop are expected in spite of the distance, and the port takes the brass.
        if (!hasTownRoad) _world.Data.Cities[0].RoadConnections.Clear();
        var (town, brass) = (_world.Sandbox.Cities[0], TestWorld.Cargo("Brass"));

        Assert.That(FindFor(town, brass, ElementSourceType.Request), Is.EqualTo(works));
        // Both ways of asking for a supplier must agree.
        Assert.That(Name(TransportableUtility.FindSourceTarget(brass, town)), Is.EqualTo(works));
        Assert.That(FindFor(town, TestWorld.Cargo("Commoner"), ElementSourceType.Request), Is.EqualTo(stop));
        Assert.That(FindFor(_world.Facility(_places["Brass"]), brass, ElementSourceType.Export), Is.EqualTo(taker));

        // Gives only the name of the place. A search that finds nothing would make Name throw, so
        // use it where an answer is expected.
        string FindFor(SandboxDataChildNode start, Parameters.TransportableInfo cargo, ElementSourceType type)
        {
            RouteHelper.TryFindRoute(cargo, start, type, out var node, out _);
            return Name(node);
        }
    }

    /// <summary>The town, the gear works and two stores want brass, in this order.</summary>
    [TestCase("Brass", "", "Town")]
    [TestCase("Brass", "Town", "Gear")]
    [TestCase("Brass", "Town Gear", "First store")]
    [TestCase("Second store", "Town", "Gear")]
    [TestCase("Second store", "Town Gear", "Second store")]
    public void NobodyWithoutARoadIsProposedWhileAnotherWantsTheGoods(string start, string roadless, string taker)
    {
        foreach (var (name, id) in new[] { ("First store", 50), ("Second store", 51) })
        {
            _places[name] = id;
            // The ID also gives the place: 50 lies at x = 500 and milepost 400, 51 at 510 and 410.
            _world.Data.Warehouses.Add(new() { ID = id, Level = 1, Position = new(id * 10, 0, 300), Category = Parameters.WarehouseCategory.Retail, Storage = { ["Brass"] = 1 }, RoadConnections = { new() { Road = _road, Milepost = id * 10 - 100 } } });
        }
        // The town keeps its request and the gear works their recipe. They still want brass, and
        // only the missing road may put them behind the others.
        if (roadless.Contains("Town")) _world.Data.Cities[0].RoadConnections.Clear();
        if (roadless.Contains("Gear")) _world.Data.Facilities.Single(works => works.Type == "Gear").RoadConnections.Clear();

        RouteHelper.TryFindRoute(TestWorld.Cargo("Brass"), _world.Node(_places[start]), ElementSourceType.Stored, out var node, out _);

        Assert.That(Name(node), Is.EqualTo(taker));
    }

    /// <summary>The first works lie under the clouds, the second have no road.</summary>
    [TestCase(false, false, "Near works")]
    [TestCase(true, false, "Brass")]
    [TestCase(true, true, "Near works")]
    public void AMakerThatIsBeingRebuiltIsNamedOnlyWhereNoOtherWorks(bool isNearRebuilt, bool isFarRebuilt, string maker)
    {
        // At this point the list is in the order of building, so the first entry is the brass
        // works from SetUp.
        var works = _world.Data.Facilities;
        works[0].RoadConnections.Clear();
        works[0].UpgradeStatus = new() { Upgrading = isFarRebuilt };
        _places["Near works"] = _world.AddFacility("Brass", new(550, 0, 300), (_road, 450));
        // The last entry is still the near works; the locked ones are added only after this.
        works[^1].UpgradeStatus = new() { Upgrading = isNearRebuilt };
        // The area ends before z = 900, which leaves the works added next outside it.
        _world.Data.Areas[0].Bounds = new(new(480, 0, 530), new(800, 100, 700));
        _places["Locked works"] = _world.AddFacility("Brass", new(600, 0, 900));
        // Now the locked works come first and the roadless ones last, so whoever took the first
        // maker in the list would name the locked ones.
        works.Reverse();
        var (town, brass) = (_world.Sandbox.Cities[0], TestWorld.Cargo("Brass"));

        // Near works with a road win while they run. If they are being rebuilt, the roadless ones
        // are named, and if both are, the near ones again.
        Assert.That(Name(TransportableUtility.FindSourceTarget(brass, town)), Is.EqualTo(maker));
        // Here a maker under construction is no answer: with both being rebuilt the search fails,
        // although the call above still names one.
        Assert.That(RouteHelper.TryFindRoute(brass, town, ElementSourceType.Request, out var supplier, out _), Is.EqualTo(!isFarRebuilt));
        Assert.That(supplier is null || Name(supplier) == maker);
    }

    [TestCase("Brass", ElementSourceType.Export, "Gear", ElementSourceType.Facility, "Brass from new to last")]
    [TestCase("Gear", ElementSourceType.Request, "Gear", ElementSourceType.Facility, "Gear from last to new")]
    [TestCase("Gear", ElementSourceType.Recipe, "Gear", ElementSourceType.Warehouse, "Gear from last to new")]
    [TestCase("Glass", ElementSourceType.Export, "Gear", ElementSourceType.Facility, null)]
    [TestCase("Gear", ElementSourceType.City, "Gear", ElementSourceType.Facility, null)]
    public void TwoTapsMakeARoute(string cargo, ElementSourceType newType, string previous, ElementSourceType lastType, string? expected)
    {
        SandboxDataChildNode newNode = _world.Facility(_places["Brass"]), lastNode = _world.Facility(_places["Gear"]);
        var listener = new Listener();
        var usual = Presenters.Routes;
        // The presenter is static, so the usual one is kept and put back before the assertion,
        // which may throw.
        Presenters.Routes = listener;

        // A refused pair of taps never reaches the listener, whose proposal then stays at its
        // default.
        if (RouteHelper.CanDoSmartRoute(TestWorld.Cargo(cargo), newNode, lastNode, newType, [TestWorld.Cargo(previous)]))
            RouteHelper.DoSmartRoute(TestWorld.Cargo(cargo), newNode, lastNode, newType, lastType, [TestWorld.Cargo(previous)]);

        Presenters.Routes = usual;
        // The last word of the expected text names the demand side: "Brass from new to last" means
        // that the new node supplies and the last one receives.
        Assert.That(listener.Proposal,
            Is.EqualTo(expected is null ? default : (TestWorld.Cargo(cargo), expected.EndsWith("last") ? newNode : lastNode, expected.EndsWith("last") ? lastNode : newNode)));
    }

    [TestCase("Brass", true, false, true, "Town")]
    [TestCase("Glass", false, false, true, "Glass")]
    [TestCase("Tool", false, false, false, null)]
    public void CargoIsFoundWhereItIsWantedOrMade(string cargo, bool isWanted, bool isWantedByFactory, bool isExported, string? first)
    {
        bool city = false, facility = false, export = false, storable = false;
        // Read only for its effect: the lookups below are static and are given no world.
        _ = _world.Sandbox;
        // The flags go in as false, so one that is true afterwards was set by this call.
        Assert.That(TransportableUtility.HasTransportableInSandbox(cargo, ref city, ref facility, ref export, ref storable), Is.EqualTo(isExported));
        Assert.That((city, facility, export, storable), Is.EqualTo((isWanted, isWantedByFactory, isExported, false)));
        // This form also names a place. For brass the town that wants it comes before the works
        // that make it; nobody asks for glass directly, so its works are named.
        Assert.That(TransportableUtility.HasTransportableInSandbox(cargo, true, true, true, true, out var node), Is.EqualTo(first is not null));
        Assert.That(node is null ? null : Name(node), Is.EqualTo(first));
    }

    /// <summary>
    /// Enters a good, or replaces it, with 1 of each ingredient for one product. The ingredients
    /// are looked up by name and serve as keys, so they must have been entered before.
    /// </summary>
    private static void AddCargo(string product, string[] ingredients)
    {
        var info = new Parameters.TransportableInfo { Type = product };
        foreach (var ingredient in ingredients) info.Requirements[TestWorld.Cargo(ingredient)] = 1;
        Parameters.Current.TransportableInfos[product] = info;
    }

    /// <summary>The factory is called after its product.</summary>
    private void AddFactory(string product, params string[] ingredients)
    {
        // The good must be known before the factory, whose production refers to it.
        AddCargo(product, ingredients);
        Parameters.Current.FacilityInfos[product] = new()
        {
            Type = product,
            Category = Parameters.FacilityCategory.Factory,
            Production = { TestWorld.Cargo(product) },
            LevelInfos = { new() { Level = 1 } },
            LevelInvestmentInfos = { new() }
        };
        // Counted before the factory enters its own name: the four of SetUp get 0, 100, 200 and
        // 300.
        var milepost = _places.Count * 100;
        _places[product] = _world.AddFacility(product, new(100 + milepost, 0, 300), (_road, milepost));
    }

    /// <summary>
    /// Makes a new lorry on each call and returns its route. The cargo is named after the source,
    /// so the source must be a factory that is called after its product, not a town or a store.
    /// </summary>
    private RouteData Send(string source, string destination) => VehicleData.Create(
        _world.Sandbox, _world.Sandbox.AllocateUniqueNodeID(), "Lorry", "", 1, new() { Path = [_places[source], _places[destination]], TransportableType = source }, false).Route!;

    /// <summary>
    /// Finds the name by the ID. It throws for null and for a place that was not entered in
    /// _places.
    /// </summary>
    private string Name(SandboxDataChildNode? node) => _places.First(place => place.Value == node!.ID).Key;

    /// <summary>
    /// Stands in for the presenter and keeps the latest proposal, so that a test can see what would
    /// be shown to the player.
    /// </summary>
    private sealed class Listener : IRoutePresenter
    {
        public (Parameters.TransportableInfo, SandboxDataChildNode, SandboxDataChildNode) Proposal { get; private set; }

        public void Proposed(Parameters.TransportableInfo transportable, SandboxDataChildNode supplyNode, SandboxDataChildNode demandNode) =>
            Proposal = (transportable, supplyNode, demandNode);
    }
}
