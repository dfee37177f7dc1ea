/*
 * Checks how ObjectParams picks the model and position of a vehicle's load, and that it stores
 * scenarios as copies. SetUp builds a small world in which a lorry has a route for Wood, and
 * registers a scene template with one child per cargo group. Special cargo is looked up through
 * the groups in the template parameters, classic cargo by the name of the good. Each cargo test
 * makes its own catalogue with a single entry for the lorry.
 */
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Vehicles;

namespace Simulation.Tests.Catalog;

/// <summary>The load of a lorry that carries wood from a quarry to a toolmaker.</summary>
public sealed class CargoTests
{
    /// <summary>
    /// Wood is in both Dry and Long, so the order of the groups decides between them. Wet is empty
    /// and can't match.
    /// </summary>
    private const string Groups = """{ "Load": { "Dry": { "Transportables": ["Wood"] }, "Long": { "Transportables": ["Iron", "Wood"] }, "Wet": { "Transportables": [] } } }""";

    private readonly ObjectParams.CargoDataTransformData _place = new(new(0, 1, 2), Vector3.One);
    private DataFiles _files = null!;
    private TestWorld _world = null!;
    private VehicleData _vehicle = null!;

    [SetUp]
    public void SetUp()
    {
        _files = new() { [Parameters.CargoTemplates] = Groups };
        _world = new();
        var road = _world.AddRoad(new(100, 0, 200), new(200, 0, 200));
        int source = _world.AddFacility("Quarry", new(200, 0, 200), (road, 100)), destination = _world.AddFacility("Toolmaker", new(100, 0, 200), (road, 0));
        _vehicle = VehicleData.Create(_world.Sandbox, new() { ID = 900, Level = 1, Type = "Lorry", Fuel = 60 });
        // The route supplies the good: both cargo lookups receive only the vehicle, and Wood is
        // what they have to find.
        _vehicle.Route = RouteData.Create(_world.Sandbox, new RouteData.Serialized { Path = [source, destination], TransportableType = "Wood" });
        // Makes the path test/Loads resolve to the scene built by Loads; test/Nothing is
        // deliberately left without a template.
        Templates.Register("test/Loads", Loads);
    }

    [TearDown]
    public void TearDown()
    {
        _world.Dispose();
        _files.Dispose();
    }

    [Test]
    public void TheLastGroupWithTheGoodCounts()
    {
        // Dry (index 0) and Long (index 1) both list Wood, and the later one wins. Its name leads
        // to the child Cargo Long, and the transform is the one at index 1, which is _place and
        // not the blank one before it.
        var cargo = CatalogOf(new() { Vehicle = "Lorry", SpecialCargo = new() { ActiveTemplate = "Load", CargoBoxParentObj = new("test/Loads"), SpecialCargoTransform = [new(), _place] } })
            .GetSpecialCargoData(_vehicle);

        Assert.That(cargo.Template?.Name, Is.EqualTo("Cargo Long"));
        Assert.That(cargo.CargoTransform, Is.SameAs(_place));
    }

    /// <summary>
    /// A known group whose template can't be found is logged in two lines. An unknown group is
    /// passed over silently, yet the result is the default struct in both cases.
    /// </summary>
    [TestCase("Load", "test/Nothing", 2)]
    [TestCase("Other", "test/Loads", 0)]
    public void MissingLoadsAreTold(string groups, string loads, int lines)
    {
        var cargo = CatalogOf(new() { Vehicle = "Lorry", SpecialCargo = new() { ActiveTemplate = groups, CargoBoxParentObj = new(loads) } })
            .GetSpecialCargoData(_vehicle);

        Assert.That(cargo, Is.EqualTo(default(ObjectParams.CargoDataStruct)));
        Assert.That(_world.Host.TakeLines().Count(line => line.Text.Contains("special cargo", StringComparison.Ordinal)), Is.EqualTo(lines));
    }

    /// <summary>
    /// Case and spaces don't matter when names are compared, so "w O o D" finds Wood. An entry that
    /// isn't marked as assigned still yields its model but logs an error; Iron matches nothing,
    /// which gives no model and one error.
    /// </summary>
    [TestCase("w O o D", true, 0)]
    [TestCase("wood", false, 1)]
    [TestCase("Iron", true, 1)]
    public void GoodsFindTheirModelByName(string good, bool isAssigned, int errors)
    {
        var cargo = CatalogOf(new() { Vehicle = "Lorry", ClassicCargo = new() { CargoData = [new() { CargoType = good, IsAssigned = isAssigned, CargoObject = new("test/Loads"), cargoDataTransformData = _place }] } })
            .GetClassicCargoData(_vehicle);

        Assert.That(cargo.Template?.Name, Is.EqualTo(good == "Iron" ? null : "Loads"));
        Assert.That(_world.TakeErrors(), Has.Length.EqualTo(errors));
    }

    [Test]
    public void SavedScenariosAreCopies()
    {
        var catalog = new ObjectParams();
        var step = new ScenarioAction { ActionID = ParticleScenarioType.DoMove, TweenEase = Ease.OutBack, DurationFloatParam = 2 };

        // The second save under the same key replaces the first, or Single below would find two
        // steps.
        catalog.SaveScenario("coins", [new()]);
        catalog.SaveScenario("coins", [step]);
        // Changed after saving: the catalogue must still say 2, which it can only do if it holds a
        // copy.
        step.DurationFloatParam = 3;

        var saved = catalog.GetScenarioByKey("coins")!.Single();
        Assert.That((saved.ActionID, saved.TweenEase, saved.DurationFloatParam), Is.EqualTo((ParticleScenarioType.DoMove, Ease.OutBack, 2f)));
        Assert.That(catalog.GetScenarioByKey("notes"), Is.Null);
    }

    private static ObjectParams CatalogOf(ObjectParams.VehicleCargoData cargo) => new() { VehicleCargoDatas = [cargo] };

    /// <summary>
    /// The root is named Loads, which classic cargo returns as it is, and its children are named
    /// "Cargo " plus the group, which is how special cargo finds them. Passing the root to the
    /// constructor attaches the child, so the new object itself can be discarded.
    /// </summary>
    private static SceneObject Loads()
    {
        var loads = new SceneObject("Loads");
        foreach (var group in new[] { "Dry", "Long", "Wet" }) _ = new SceneObject("Cargo " + group, loads);
        return loads;
    }
}
