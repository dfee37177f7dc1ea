using Client.Cameras;
using Client.Country.Effects;
using Client.Country.Land;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Interface;
using Engine.Pictures;
using Engine.Running;
using Engine.Scenes;
using Engine.Storage;
using Simulation.Configuration;

namespace Client.Country;

/// <summary>The land of Quillow as a scene: ground, water, mountains, woods, clouds over closed areas, light, and what marks things on the map.</summary>
public static class CountryScene
{
    // the developer's console switches these off and on by name
    internal const string TerrainName = "IPV2_Environment_CustomTerrain_06", CliffsName = "Cliffs_02_01",
        VegetationName = "Vegetation", CloudsName = "Clouds", MarkersName = "Level markers";

    /// <summary>Over everything that lies on the ground.</summary>
    private static readonly Material Veil = new("clouds") { Surface = Surface.Layer, Order = 5 };
    private static readonly Material Puffs = new("puffs") { Surface = Surface.Layer, Order = 6, Texture = new("ground/clouds") };

    private static Task<Plan>? _plan;

    /// <summary>Each builds a part of the scene; loading runs one in a frame.</summary>
    public static Action[] Parts => [BuildTerrain, PlantVegetation, LaunchBoats, CoverAreas, BuildLight, BuildMarks];

    /// <summary>Works out the land in the background. Whoever knows early that it will be needed, calls early; building it before this is done waits.</summary>
    public static Task Prepare() => _plan ??= Task.Run(Plan.Make);

    /// <summary>How high the ground lies, and where water and woods are.</summary>
    public static LandForm Form => Ready.Form;

    /// <summary>Somebody has asked for it. A test of other things doesn't wait for the land.</summary>
    public static bool IsPrepared => _plan is not null;

    /// <summary>Fords and banks count, too: nothing stands there.</summary>
    public static bool IsWater(Vector3 place) => IsPrepared && Form.ShoreHeight(place.XZ()) < -0.02f;

    /// <summary>While nothing is drawn, the faces of ground and water aren't made: they are most of the work, and only there to be seen.</summary>
    internal static bool IsUnwatched
    {
        get;
        set
        {
            if (field && !value && TerrainRenderer.Current is { } terrain && Stage.Find(CliffsName) is { } cliffs)
            {
                LayTiles(terrain.Object, cliffs);
                terrain.GrayoutHelper?.ResetRenderers();
                terrain.ReapplyGrayout();
            }
            field = value;
        }
    }

    static CountryScene() => Statics.AtEnd(static () => IsUnwatched = false);

    private static Plan Ready
    {
        get
        {
            Prepare();
            return _plan!.GetAwaiter().GetResult();
        }
    }

    private static void BuildTerrain()
    {
        SceneObject terrain = new(TerrainName) { Layer = Layers.Terrain }, cliffs = new(CliffsName);
        // its top is the ground itself, or it would take the clicks on roads
        terrain.Add(new BoxCollider { Center = new(0, -0.01f, 0), Size = new(2400, 0.02f, 2400) });
        terrain.Add(new TerrainRenderer { GrayoutHelper = terrain.Add<GrayoutHelper>() });
        if (!IsUnwatched) LayTiles(terrain, cliffs);
        foreach (var peak in Ready.Form.Peaks)
            if (peak.IsVolcano) LetSmoke(cliffs, peak.At.X0Y() with { Y = peak.HeightAt(peak.At) });
    }

    private static void LayTiles(SceneObject terrain, SceneObject cliffs)
    {
        foreach (var tile in Ready.Tiles.Value)
        {
            Lay(terrain, tile.Ground, Materials.Solid);
            Lay(terrain, tile.Water, Materials.Water);
            Lay(cliffs, tile.Rock, Materials.Solid)?.CastsShadow = true;
        }
    }

    private static void LaunchBoats()
    {
        const float swing = 0.12f;
        var boats = new SceneObject("Boats");
        foreach (var plant in Ready.Planting.Boats)
        {
            var boat = Stand(boats, plant);
            boat.Get<ModelRenderer>()!.IsTravelling = true;
            boat.Add(new WaterFloating { MinY = plant.At.Y, MaxY = plant.At.Y + swing, RotSpeed = 1.3f });
        }
    }

    private static void PlantVegetation()
    {
        var vegetation = new SceneObject(VegetationName);
        foreach (var plant in Ready.Planting.Plants.Concat(Ready.Planting.Shores))
        {
            var thing = Stand(vegetation, plant);
            // taps and drags go through to the ground
            thing.Layer = Layers.IgnoreRays;
            if (plant.IsRound) thing.Add<SphereCollider>().Radius = plant.Size.X / plant.Scale;
            else thing.Add<BoxCollider>().Size = new(plant.Size.X, 1, plant.Size.Y);
        }
        foreach (var plant in Ready.Planting.Scenery) Stand(vegetation, plant);
        vegetation.Add<FoliageHandler>();
    }

    private static void CoverAreas()
    {
        SceneObject clouds = new(CloudsName), markers = new(MarkersName) { Layer = Layers.Ui };
        var container = markers.Add<LevelMarkersContainer>();
        markers.Add<UiRect>().SizeDelta = Vector2.One;
        container.Canvas = markers.Add<UiCanvas>();
        container.Canvas.IsWorld = true;
        container.Raycaster = markers.Add<HitReceiver>();
        foreach (var cover in Ready.Clouds) container.LevelMarkers.Add(Cover(cover, clouds, markers));
    }

    private static LevelMarkersContainer.LevelMarker Cover(CloudCover cover, SceneObject clouds, SceneObject markers)
    {
        var cloud = new SceneObject("cloud cover", clouds) { LocalPosition = cover.Middle };
        Lay(cloud, cover.Veil, Veil)!.ReceivesShadow = false;
        Lay(cloud, cover.Puffs, Puffs)!.ReceivesShadow = false;

        var shield = Part.Picture(markers, "solid/Shield/gold").At(Alignment.MiddleCenter, 0, 0, 120, 120);
        shield.TakesHits = true;
        shield.Object.Add<LockedAreaTextProvider>();
        shield.Object.Add<UITooltipTarget>().IsWorld = true;
        var text = TextStyle.DialogTitle.Write(shield, alignment: Alignment.MiddleCenter).Filling();
        shield.Object.Position = cover.Middle with { Y = 16 };
        return new() { CloudSceneObject = cloud, Ground = cover.Ground, LevelMarkerObject = shield.Object, TextObject = text };
    }

    private static void BuildLight()
    {
        var sun = new SceneObject("Sun");
        var light = sun.Add<Sun>();
        var controller = sun.Add<LightController>();
        controller.SceneLight = light;
        // by day the sun stands over the viewer's left shoulder
        controller.OriginalRotation = Quaternion.Look(-Daylight.Day.Sun).EulerAngles;
        sun.Forward = -Daylight.Day.Sun;
    }

    private static void BuildMarks()
    {
        var marks = new SceneObject("Marks");
        marks.Add<GrayOutController>();
        marks.Add<RoadBoosterController>();
        marks.Add<RoadHighlightController>();
        var nodes = marks.Add<NodeIndicatorController>();
        nodes.SourceIndicator = BuildIndicator(marks, new Color32(0x9B, 0xE3, 0x4B));
        nodes.DestinationIndicator = BuildIndicator(marks, new Color32(0xFF, 0xCB, 0x45));

        var borders = new SceneObject("Borders", marks);
        var strip = new SceneObject("border", borders);
        strip.SetActive(false);
        var renderer = strip.Add<MeshRenderer>();
        (renderer.Material, renderer.CastsShadow) = (new Material("border") { Surface = Surface.Ink, Color = new Color32(0xF0, 0x50, 0x3C, 0xB0) }, false);
        renderer.Material.Values.Set(Shading.GrayoutSwitch, 0); // it's wanted most while the map is grey
        var border = strip.Add<BorderRenderer>();
        border.MeshFilter = renderer;
        borders.Add<BorderColliders>().Template = border;
    }

    private static SceneObject BuildIndicator(SceneObject parent, Color color)
    {
        var indicator = new SceneObject("indicator", parent);
        indicator.SetActive(false);
        var ring = new SceneObject("ring", indicator) { LocalPosition = new(0, 0.2f, 0) };
        var renderer = ring.Add<MeshRenderer>();
        (renderer.Material, renderer.CastsShadow) = (Materials.Ink, false);
        var circle = ring.Add<CircleRenderer>();
        (circle.Radius, circle.Size, circle.Color, circle.Resolution, circle.DashCount, circle.RotateSpeed) = (9, 1.1f, color, 8, 9, 25);
        GrayoutHelper.KeepInColor(indicator);
        return indicator;
    }

    private static MeshRenderer? Lay(SceneObject parent, Mesh? mesh, Material material)
    {
        if (mesh is null) return null;
        var renderer = new SceneObject(mesh.Name, parent).Add<MeshRenderer>();
        (renderer.Mesh, renderer.Material, renderer.CastsShadow) = (mesh, material, false);
        return renderer;
    }

    private static SceneObject Stand(SceneObject parent, Plant plant)
    {
        var thing = new SceneObject(plant.Model, parent)
        {
            LocalPosition = plant.At,
            LocalRotation = Quaternion.AngleAxis(plant.Heading, Vector3.Up),
            LocalScale = Vector3.One * plant.Scale,
        };
        var renderer = thing.Add<ModelRenderer>();
        renderer.Model = Resources.Load<Model>(plant.Model);
        renderer.CastsShadow = plant.IsRound; // fields are too low
        return thing;
    }

    private static void LetSmoke(SceneObject parent, Vector3 at)
    {
        var smoke = new SceneObject("smoke", parent) { LocalPosition = at, Tag = ParticleSystem.LastingTag }.Add<ParticleSystem>();
        (smoke.Model, smoke.Material) = (Resources.Load<Model>("puff"), Materials.Solid);
        (smoke.Rate, smoke.Lifetime, smoke.Speed, smoke.Spread, smoke.Size) = (0.8f, 14, 1.8f, 10, 5);
        (smoke.Pull, smoke.StartsFull) = (new(0.12f, 0, 0.05f), true);
        // it swells, then melts away
        smoke.SizeOverLife = new(new Keyframe(0, 0.2f, 3, 3), new Keyframe(0.4f, 1), new Keyframe(1, 0, -2, -2));
        smoke.ColorOverLife = new(Color.White);
        smoke.Restart(); // in a scene that lives already, it has begun with other values
    }

    /// <summary>All that takes long to work out.</summary>
    private sealed record Plan(LandForm Form, Lazy<List<LandTile>> Tiles, Planting Planting, CloudCover[] Clouds)
    {
        public static Plan Make()
        {
            var form = new LandForm(Landscape.Load());
            var planting = Task.Run(() => Planting.Plan(form));
            var tiles = IsUnwatched ? new Lazy<List<LandTile>>(() => LandBuilder.Build(form)) : new(LandBuilder.Build(form));
            var clouds = Enumerable.Range(0, form.Plan.Areas.Count).AsParallel().AsOrdered().Select(area => CloudCover.Over(form, area)).ToArray();
            return new(form, tiles, planting.Result, clouds);
        }
    }
}
