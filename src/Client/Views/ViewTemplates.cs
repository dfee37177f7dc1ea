/*
 * Builds the bare objects that views are copied from, with colliders, renderers and sound sources
 * but mostly without meshes. The builders are private and bound to names by their Template
 * attributes. AddTappable, AddView, AddStrip and AddFlat do the shared work. Where a view holds
 * references to its parts, the builder fills them in, so a new part must be both added and
 * assigned.
 */
using Client.Country;
using Client.Sounds;
using Client.Views.Buildings;
using Client.Views.Harbour;
using Client.Views.Roads;
using Client.Views.Towns;
using Client.Views.Vehicles;
using Client.Widgets;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Pictures;
using Engine.Scenes;
using Engine.Storage;

namespace Client.Views;

/// <summary>The parts of each kind of view, before it gets its look. Colliders are a little larger than the things: fingers are wide.</summary>
internal static class ViewTemplates
{
    /// <summary>
    /// Width, height and depth of the tap box shared by facilities, warehouses and alliance
    /// offices.
    /// </summary>
    private static readonly Vector3 House = new(15, 5, 13);

    [Template("view/Road")]
    private static SceneObject BuildRoad()
    {
        var road = new SceneObject("road");
        var view = road.Add<RoadSpline>();
        // Three strips lie along each road, but only the collision band gets a collider, so its
        // width decides where a tap hits.
        view.ShoulderMesh = AddStrip(road, "shoulder", RoadLooks.Verge, hearsTaps: false);
        view.RoadMesh = AddStrip(road, "surface", RoadLooks.Verge, hearsTaps: false);
        view.ColliderMesh = AddStrip(road, "collision band", RoadLooks.Band, hearsTaps: true);
        view.BridgeWalls = new SceneObject("bridge", road).Add<MeshRenderer>();
        return road;
    }

    [Template("view/RoadJunction")]
    private static SceneObject BuildJunction()
    {
        var junction = new SceneObject("junction");
        var view = junction.Add<RoadJunction>();
        view.Paving = RoadPaving.Create(junction);
        // The junction's renderer is the paving's own surface, not a second one.
        view.Renderer = view.Paving.Surface;
        return junction;
    }

    [Template("view/City")]
    private static SceneObject BuildCity()
    {
        Color32 lawn = new(0x8D, 0xCB, 0x60), kerb = new(0xE9, 0xE2, 0xC8);
        var city = AddTappable("city", new(28, 3, 28));
        city.Add<SmartAudioSource>().Radius = 90;
        var square = city.Add<TownSquare>();
        // Pavement and island are layers with orders of their own, which settle what is drawn over
        // what.
        square.Pavement = AddFlat(city, "pavement", null, new("pavement") { Surface = Surface.Layer, Order = RoadLooks.PavementOrder });
        square.Roundabout = RoadPaving.Create(city);
        AddFlat(city, "island", TownSquare.Rings((2.9f, lawn), (3.25f, kerb)), new("island") { Surface = Surface.Layer, Order = RoadLooks.SquareOrder });

        // Raised by 0.15 to lie above the ground, and switched off until the area is to be seen.
        var bounds = new SceneObject("area bounds", city) { LocalPosition = new(0, 0.15f, 0) };
        bounds.SetActive(false);
        var ring = bounds.Add<MeshRenderer>();
        (ring.Material, ring.CastsShadow) = (Materials.Ink, false);
        // Shares its object with the ring's renderer. The radius comes from the model, so the
        // circle shows the size that the simulation uses.
        var circle = bounds.Add<CircleRenderer>();
        (circle.Radius, circle.Resolution, circle.DashCount, circle.Color) = (Simulation.Places.CityData.ColliderSize, 4, 24, Palette.Of(Tone.Red));
        // The script comes last, when the ring and the square it refers to exist.
        var view = city.Add<CityScript>();
        (view.AreaBoundsIndicatorRenderer, view.Square) = (ring, square);
        return city;
    }

    [Template("view/Facility")]
    private static SceneObject BuildFacility()
    {
        var facility = AddTappable("facility", House);
        facility.Add<Facility>();
        facility.Add<SmartAudioSource>().Radius = 45;
        return facility;
    }

    [Template("view/Warehouse")]
    private static SceneObject BuildWarehouse() => AddView<Warehouse>("warehouse", House);

    [Template("view/AllianceOffice")]
    private static SceneObject BuildAllianceOffice() => AddView<AllianceOffice>("alliance office", House);

    [Template("view/GasStation")]
    private static SceneObject BuildGasStation() => AddView<GasStation>("gas station", new(13, 4, 20));

    [Template("view/BusStop")]
    private static SceneObject BuildBusStop() => AddView<BusStop>("bus stop", new(8, 3, 13));

    [Template("view/PlaceableBuilding")]
    private static SceneObject BuildPlaceableBuilding() => AddView<PlaceableBuilding>("decoration", new(8, 4, 8));

    [Template("view/Seaport")]
    private static SceneObject BuildSeaport()
    {
        var seaport = new SceneObject("seaport");
        seaport.Add<Seaport>();
        // The quay's box lies off the middle, so AddTappable, which centres its box, won't do
        // here.
        MakeQuayTappable(seaport);
        return seaport;
    }

    [Template("view/Ship")]
    private static SceneObject BuildShip()
    {
        var ship = new SceneObject("ship");
        // Movement sits on a child, so that this part can move while the ship's root stays.
        ship.Add<Ship>().ShipMovement = new SceneObject("moving part", ship).Add<ShipMovement>();
        return ship;
    }

    [Template("view/Vehicle")]
    private static SceneObject BuildVehicle()
    {
        // The box is 2.6 wide and high and 6 long, whatever the mesh; SetLevelInfo adds the mesh
        // later.
        var vehicle = AddView<Vehicle>("vehicle", new(2.6f, 2.6f, 6));
        // Vehicle.SetVehicleAudio looks for this source and gives it its clip.
        vehicle.Add<SmartAudioSource>().Radius = 22;
        return vehicle;
    }

    [Template("view/RoadBuildSmokeEffect")]
    private static SceneObject BuildSmoke()
    {
        // The effect doesn't play at once; whoever copies it must start it.
        var smoke = new SceneObject("smoke").Add<ParticleSystem>();
        (smoke.Model, smoke.Material) = (Resources.Load<Model>("puff"), Materials.Solid);
        (smoke.PlaysAtOnce, smoke.Rate, smoke.Lifetime, smoke.Speed, smoke.Spread, smoke.Radius, smoke.Size) = (false, 30, 0.8f, 3, 70, 1.5f, 1.3f);
        smoke.ColorOverLife = new(new Color32(0xF4, 0xEB, 0xD6));
        return smoke.Object;
    }

    [Template("view/GasStationRangeIndicator")]
    private static SceneObject BuildRange()
    {
        var strip = new SceneObject("range");
        var renderer = strip.Add<MeshRenderer>();
        (renderer.Material, renderer.CastsShadow) = (new("range") { Surface = Surface.Ink, Color = new Color32(0xFF, 0x9A, 0x2E, 0x8C), Order = 1 }, false);
        // Set on this strip's own material, which is made anew with each build, so no other
        // material is touched.
        renderer.Material.Values.Set(Shading.GrayoutSwitch, 0);
        return strip;
    }

    /// <summary>A port, or the ruin of one.</summary>
    public static void MakeQuayTappable(SceneObject port)
    {
        // An existing box is taken over and resized, so a second call adds none. It reaches from
        // -3 to 19 in depth and 29 to either side.
        var place = port.GetOrAdd<BoxCollider>();
        (place.Center, place.Size) = (new(0, 2, 8), new(58, 5, 22));
    }

    /// <summary>
    /// The box is there before the view is added.
    /// </summary>
    private static SceneObject AddView<T>(string name, Vector3 size) where T : DataChildComponent, new()
    {
        var thing = AddTappable(name, size);
        thing.Add<T>();
        return thing;
    }

    private static SceneObject AddTappable(string name, Vector3 size)
    {
        // Half the height as centre puts the box on the ground: a house 5 high has its centre at
        // 2.5 and reaches from 0 to 5.
        var thing = new SceneObject(name);
        var place = thing.Add<BoxCollider>();
        (place.Center, place.Size) = (new(0, size.Y / 2, 0), size);
        return thing;
    }

    /// <summary>
    /// The strip starts without a mesh; its generator holds the renderer and is told whether to
    /// make a collider too.
    /// </summary>
    private static RoadMeshGenerator AddStrip(SceneObject road, string name, Material material, bool hearsTaps)
    {
        var renderer = AddFlat(road, name, null, material);
        var strip = renderer.Object.Add<RoadMeshGenerator>();
        (strip.Renderer, strip.SetCollider) = (renderer, hearsTaps);
        return strip;
    }

    internal static MeshRenderer AddFlat(SceneObject parent, string name, Mesh? mesh, Material material)
    {
        // The mesh may be null when it is to be set later. Flat things cast no shadow.
        var renderer = new SceneObject(name, parent).Add<MeshRenderer>();
        (renderer.Mesh, renderer.Material, renderer.CastsShadow) = (mesh, material, false);
        return renderer;
    }
}
