using Client.Country;
using Client.Views;
using Client.Widgets;
using Desktop.Previews.Country;
using Engine.Application;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Interface;
using Engine.Scenes;
using Simulation;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Desktop.Previews.Quillow;

/// <summary>The real start world at work: the simulation runs in this window, without a server.</summary>
internal static class WorldPreview
{
    [Preview("world")] public static void Open() => Open(new(640, 0, 775), 330);
    [Preview("world-near")] public static void OpenNear() => Open(new(655, 0, 735), 150);
    [Preview("world-far")] public static void OpenFar() => Open(new(560, 0, 700), 1100);
    [Preview("world-night")] public static void OpenNight() => Open(new(640, 0, 775), 330, startHour: 22);

    /// <summary>As a new player finds it.</summary>
    [Preview("world-start")] public static void OpenStart() => Open(new(617, 0, 790), 420, level: 1);

    internal static SandboxData Open(Engine.Values.Vector3 target, float distance, float startHour = 10, int level = 20)
    {
        CountryScene.Prepare();
        TemplateBook.Register();
        InlinePictures.Register();
        Parameters.Current = Parameters.GetFromJsonAsset();
        foreach (var build in CountryScene.Parts) build();
        WorldViews.Listen();

        Timekeeper.ResetAndStartPhysicsFrom(QELLib.Times.Timestamp.Now, isClient: true);
        var world = new SandboxData(Parameters.GetSandboxBootstrap()!, new PlayerData(new() { ID = "PREVIEW", Level = level, Fuel = 1000 }, isClient: true), isClient: true);
        foreach (var entity in world.DataChildEntityList.ToArray()) Presenters.Entities.Created(entity, withOverlay: false);
        var company = new BusyCompany(world);
        company.BuildRoads(level == 1 ? 70 : 130);
        if (level > 1)
        {
            company.Improve();
            company.BuildStops();
        }
        company.SendVehicles(level == 1 ? 12 : 100);
        company.Work(minutes: 4);
        FoliageHandler.Instance.Init();
        RoadPropManager.Update();
        LevelMarkersContainer.Init();
        new SceneObject("Timekeeper").Add<Timekeeper>();
        LightController.Instance.Object.Add<DayCycle>().StartHour = startHour;
        Look(target, distance);
        return world;
    }

    internal static void Look(Engine.Values.Vector3 target, float distance)
    {
        var eye = new SceneObject("Main Camera");
        var camera = eye.Add<Camera>();
        (camera.FieldOfView, camera.Near, camera.Far) = (20.6f, 1, 9000);
        eye.Add<WorldHitReceiver>();
        Sun.ShadowDistance = 4000;

        var map = Stage.FindFirst<GrayoutHelper>()!.Object.Add<MapView>();
        (map.Camera, map.Distance, map.Closest, map.Farthest) = (camera, distance, 60, 2600);
        map.Start = target;
        map.Range = new(new(480, 0, 530), new(800, 0, 800));
        foreach (var canvas in Stage.FindAll<UiCanvas>()) canvas.Camera = camera;
    }
}
