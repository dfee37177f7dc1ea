using Art.Modelling;
using Art.Pictures;
using Engine.Drawing;
using Engine.Scenes;

namespace Art.Models.Fleet;

/// <summary>Lorries, buses, wrecks and ships under the names by which the catalog asks for them: "heron-2", "wreck-owl", "maru-1".</summary>
public static class FleetExhibits
{
    public const int VehicleLevels = 5, ShipLevels = 4;

    /// <summary>Under this name the game looks for the place of a vehicle's load.</summary>
    private const string LoadPlace = "CargoContainer";

    /// <summary>In front of a good's name among the loads.</summary>
    private const string LoadPrefix = "Cargo ";

    /// <summary>Metres above a keel's zero: lamps light the water, not the sea bed.</summary>
    private const float Waterline = 0.65f;

    /// <summary>Beside houses, in whose metres the world is built.</summary>
    private const float VehicleScale = 0.6f, ShipScale = 0.7f;

    private static readonly Pose OnTheRoad = new(0.66f, 0.42f, 0.011f, High: 0.72f), FromTheSide = new(0.02f, 0.14f, 0.011f);

    /// <summary>The goods that the special vehicles carry in their pictures; the others have parcels.</summary>
    private static readonly Dictionary<string, string> Samples = new()
    {
        ["squirrel"] = "Apples",
        ["puffin"] = "Fish",
        ["swan"] = "Eggs",
        ["walrus"] = "Cheese",
        ["snail"] = "Bread",
        ["polar-bear"] = "HoneyCake",
        ["mole"] = "Clay",
        ["hamster"] = "Wheat",
        ["boar"] = "Coal",
        ["rhino"] = "Sand",
        ["blue-whale"] = "Salt",
        ["beaver"] = "Logs",
        ["moose"] = "Planks",
        ["bear"] = "Logs",
        ["silkworm"] = "Cloth",
        ["peacock"] = "Furniture",
        ["ostrich"] = "Toys",
        ["ox"] = "Engines",
        ["buffalo"] = "Steel",
        ["elephant"] = "Cars",
        ["dragon"] = "IronOre",
    };

    public static IEnumerable<(string Name, Exhibit Exhibit)> All()
    {
        foreach (var name in FleetBook.Names)
            for (int level = 1; level <= VehicleLevels; level++) yield return ($"{name}-{level}", Vehicle(name, level));
        foreach (var name in (string[])["tortoise", "snail", "owl"]) yield return ($"wreck-{name}", Wreck(name));
        foreach (var name in ShipBook.Names)
            for (int level = 1; level <= ShipLevels; level++)
            {
                var ship = Ship(name, level);
                yield return ($"{name}-{level}", ship);
                yield return ($"{name}-{level}/side", ship with { Pose = FromTheSide });
            }
    }

    /// <summary>Every good as it lies on this vehicle.</summary>
    public static SceneObject BuildLoads(string vehicle)
    {
        var loads = new SceneObject("loads-" + vehicle);
        float length = FleetBook.Build(vehicle, 1).LoadLength;
        foreach (var (name, good) in GoodsBook.All)
            ModelTemplates.Show(new(LoadPrefix + name, loads), ModelBook.Make($"load {name} {length}", () => Loads.Of(good, length), LampLight.None)).CastsShadow = false; // the vehicle's own will do
        return loads;
    }

    private static Exhibit Vehicle(string name, int level) => new(() => FleetBook.Make(name, level))
    {
        Scale = VehicleScale,
        IsTravelling = true,
        Furnish = root => AddLoadPlace(root, name),
        Portrait = () => FleetBook.Loaded(name, level, Samples.TryGetValue(name, out var good)
            ? length => Loads.Of(GoodsBook.All[good], length)
            : Loads.Parcels),
        Pose = OnTheRoad,
        PictureSize = 380,
    };

    private static Exhibit Wreck(string name) => new(() => Wrecks.Of(name)) { Scale = VehicleScale, Furnish = AddSmoke, Pose = OnTheRoad, PictureSize = 380 };

    private static Exhibit Ship(string name, int level) =>
        new(() => ShipBook.Make(name, level))
        {
            Light = ship => LampLight.Of(ship, Waterline),
            Scale = ShipScale,
            IsTravelling = true,
            Pose = OnTheRoad,
            PictureSize = 380
        };

    private static void AddLoadPlace(SceneObject root, string vehicle)
    {
        if (FleetBook.Build(vehicle, 1).Load is { } place) _ = new SceneObject(LoadPlace, root) { LocalPosition = ModelTemplates.ToWorld(place) };
    }

    /// <summary>From the bonnet, until the repair begins.</summary>
    private static void AddSmoke(SceneObject root)
    {
        var smoke = new SceneObject("Smoke", root) { LocalPosition = new(0, 2.2f, 2.5f), Tag = ParticleSystem.LastingTag }.Add<ParticleSystem>();
        (smoke.Model, smoke.Material) = (ModelBook.Find("puff"), Materials.Solid);
        (smoke.Rate, smoke.Lifetime, smoke.Speed, smoke.Spread, smoke.Size) = (1.6f, 3.5f, 1.1f, 14, 0.8f);
        smoke.SizeOverLife = new(new Engine.Values.Keyframe(0, 0.25f, 3, 3), new Engine.Values.Keyframe(0.4f, 1), new Engine.Values.Keyframe(1, 0, -2, -2));
        smoke.ColorOverLife = new(Color.White);
    }
}
