using Art.Country;
using Art.Modelling;
using Engine.Application;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Logs;
using Engine.Scenes;
using Engine.Sound;
using Engine.Storage;

namespace Desktop.Previews.Country;

/// <summary>A small piece of country with all that the art can put on a map, alive by day and by night.</summary>
internal static class CountryPreview
{
    /// <summary>Buildings are drawn with their front on the right side: a quarter turn shows it to the viewer.</summary>
    private const float Front = MathF.PI / 2;
    private const float QuayTurn = 0.36f + Front;

    private static readonly Vector3 QuayAt = new(-25.3f, 0.85f, -26.6f);

    [Preview("country")]
    public static void Open()
    {
        var country = new CountryBuilder(new SceneObject("Country"));
        country.Land.Bays.AddRange([(new(-34.6f, -47.5f), 27), (new(-62, -88), 48)]);
        country.Land.Mountains.AddRange([(new(43, 62), 21, 16), (new(22, 92), 28, 18), (new(84, 88), 34, 21), (new(-70, 92), 32, 17)]);

        var roads = new CountryRoads(country);
        var town = new Vector3(-29.1f, 0.9f, 12.3f);
        var towns = new TownBuilder(country);
        towns.Build(town.X, town.Z, -0.12f, 3, 3, 9);
        towns.Build(36, -3, 0.3f, 3, 2, 4, false);
        PutUpPlaces(country);

        // the land leaves room for what has been built by now
        foreach (var tile in new LandBuilder(country.Land).Build(-130, -100, 130, 115))
        {
            if (tile.Land is { } land) country.Lay(land, Materials.Solid);
            if (tile.Sea is { } sea) country.Lay(sea, Materials.Water);
        }
        roads.Pave();
        Woods.Plant(country);
        new CountryTraffic(country, roads, town).Start();
        Look(country.Root);
        Play(country.Root, "music-calm", MixerGroup.Music, 1, default);
        Play(country.Root, "harbour-loop", MixerGroup.Low, 1, QuayAt);
    }

    private static void Play(SceneObject root, string name, MixerGroup group, float volume, Vector3 at)
    {
        var source = new SceneObject(name, root) { LocalPosition = at }.Add<AudioSource>();
        (source.Loop, source.Group, source.Volume, source.SpatialBlend) = (true, group, volume, at == default ? 0 : 1);
        (source.NearDistance, source.FarDistance) = (50, 260);
        Resources.LoadAsync<AudioClip>(name, clip =>
        {
            source.Clip = clip;
            source.Play();
        }, () => Log.Error($"There is no sound {name}"));
    }

    private static void PutUpPlaces(CountryBuilder country)
    {
        country.Stand("farm", new(-50.3f, 0.9f, -1.3f), Front - 0.2f, 0.82f, 7);
        var factory = country.Stand("factory", new(-11, 0.9f, -16.5f), Front - 0.1f, 0.8f, 7);
        country.Stand("fuel station", new(-43, 0.9f, -20.4f), Front - 0.1f, 0.6f, 5);
        country.Stand("warehouse", new(20, 0.9f, 23), Front - 0.35f, 0.75f, 7);
        country.Stand("bus stop", new(-47.5f, 0.9f, -11.2f), Front - 0.33f, 0.55f, 1);
        country.Stand("wheat", new(-65.5f, 0.9f, 9.7f), Front - 0.2f, 0.7f, 5);
        country.Stand("wheat", new(45, 0.9f, 40), Front - 0.4f, 0.9f, 6);
        country.Stand("wheat", new(57.5f, 0.9f, 45.5f), Front - 0.4f, 0.9f, 6);
        country.Stand("quay", QuayAt - new Vector3(0, 0.1f, 0), QuayTurn, 0.8f, 8);
        country.Stand("cargo ship", new(-29.6f, -0.3f, -33.1f), QuayTurn, 0.85f);

        var crane = country.Stand("crane", QuayAt, QuayTurn, 0.85f);
        var trolley = country.Stand("crane trolley", default, 0, 1);
        trolley.SetParent(crane, keepWorld: false);
        trolley.Get<ModelRenderer>()!.IsTravelling = true;
        trolley.Add<Swaying>().Reach = new(3, 0, 0);

        foreach (var chimney in (ReadOnlySpan<Vector3>)[new(-15.8f, 9.1f, -14.2f), new(-13.4f, 8.1f, -14f)]) Smoke(factory, chimney);
        foreach (var (at, turn) in (ReadOnlySpan<(Vector3, float)>)[(new(72, 0.9f, 2), 0.2f), (new(82, 0.9f, 12), 0.5f), (new(64, 0.9f, 14), 0.1f)])
        {
            country.Stand("wind mast", at, turn + Front, 0.9f, 3);
            var rotor = country.Stand("wind rotor", at + new Vector3(0, 9.7f, 0), turn + Front, 0.9f);
            (rotor.Get<ModelRenderer>()!.IsTravelling, rotor.Get<ModelRenderer>()!.CastsShadow) = (true, false);
            rotor.Add<Turning>().Speed = new(75, 0, 0);
        }
        PutUpLighthouse(country);
    }

    private static void PutUpLighthouse(CountryBuilder country)
    {
        var lighthouse = country.Stand("lighthouse", new(-12.3f, 0.7f, -32.6f), 0, 0.72f, 3);
        var lens = new SceneObject("Lens", lighthouse) { LocalPosition = new(0, 7.7f, 0) };
        var renderer = lens.Add<ModelRenderer>();
        (renderer.Model, renderer.CastsShadow) = (Art.Models.ModelBook.Find("lighthouse lens"), false);
        lens.Add<Turning>().Speed = new(0, 40, 0);
    }

    private static void Smoke(SceneObject factory, Vector3 at)
    {
        var smoke = new SceneObject("Smoke", factory) { Position = at }.Add<ParticleSystem>();
        (smoke.Model, smoke.Material) = (Art.Models.ModelBook.Find("puff"), Materials.Solid);
        (smoke.Rate, smoke.Lifetime, smoke.Speed, smoke.Spread, smoke.Size) = (1.1f, 6, 0.75f, 6, 1.05f);
        (smoke.Pull, smoke.StartsFull) = (new(0.18f, 0, 0.03f), true);
        // it swells, then melts away
        smoke.SizeOverLife = new(new Engine.Values.Keyframe(0, 0.15f, 3, 3), new Engine.Values.Keyframe(0.35f, 1), new Engine.Values.Keyframe(1, 0, -2, -2));
        smoke.ColorOverLife = new(Color.White);
    }

    private static void Look(SceneObject root)
    {
        var sun = new SceneObject("Sun", root);
        sun.Add<Sun>();
        sun.Add<DayCycle>();

        var ground = new SceneObject("Ground", root) { Layer = Layers.Terrain };
        ground.Add<BoxCollider>().Size = new(600, 1.8f, 600);

        var eye = new SceneObject("Camera", root);
        var camera = eye.Add<Camera>();
        (camera.FieldOfView, camera.Near, camera.Far) = (20.6f, 1, 700);
        eye.Add<WorldHitReceiver>();
        ground.Add<MapView>().Camera = camera;
    }
}
