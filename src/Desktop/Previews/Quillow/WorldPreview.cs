/*
 * Opens a playable world with a company already at work in it, seen from a chosen place. The
 * previews differ only in target, distance, hour and level, and all go through the last Open. That
 * one builds the country, then the world and its views, lets the company build and send vehicles,
 * and only then adds the component that keeps time from frame to frame.
 */
using Client.Country;
using Client.Samples;
using Client.Sounds;
using Client.Views.Roads;
using Engine.Application;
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
    /// <summary>
    /// The hour is only where the day starts: at 0.15 hours a second, 22 reaches 24 after about 13
    /// seconds.
    /// </summary>
    [Preview("world-night")] public static void OpenNight() => Open(new(640, 0, 775), 330, startHour: 22);

    [Preview("world-lights")] public static void OpenLights() => Open(new(634, 0, 775), 75, startHour: 22);

    /// <summary>
    /// Level 1 also means a smaller company: fewer roads and vehicles, and no improvements, stops
    /// or seaport.
    /// </summary>
    [Preview("world-village")] public static void OpenVillage() => Open(new(655, 0, 735), 120, level: 1);

    [Preview("world-harbour")] public static void OpenHarbour() => Open(new(415, 0, 804), 160);
    [Preview("world-harbour-night")] public static void OpenHarbourNight() => Open(new(415, 0, 804), 160, startHour: 22);

    /// <summary>As a new player finds it.</summary>
    [Preview("world-start")] public static void OpenStart() => Open(new(617, 0, 790), 420, level: 1);

    /// <summary>
    /// Hands back the world for callers that want to go on with it; the previews above drop it.
    /// </summary>
    internal static SandboxData Open(Engine.Values.Vector3 target, float distance, float startHour = 10, int level = 20)
    {
        // Comes first because it sets Parameters.Current and installs the views that the steps
        // below rely on.
        QuillowPreview.BuildCountry();

        Timekeeper.ResetAndStartPhysicsFrom(QELLib.Times.Timestamp.Now, isClient: true);
        var world = new SandboxData(
            Parameters.GetSandboxBootstrap()!, new PlayerData(new() { ID = "PREVIEW", Level = level, Fuel = 1000 }, isClient: true), isClient: true);
        // Goes through a copy, so that the list may change while views are created.
        foreach (var entity in world.DataChildEntityList.ToArray()) Presenters.Entities.Created(entity, withOverlay: false);
        var company = new BusyCompany(world);
        company.BuildRoads(level == 1 ? 70 : 130);
        if (level > 1)
        {
            company.Improve();
            company.BuildStops();
            company.OpenSeaport(level: 5);
        }
        company.SendVehicles(level == 1 ? 12 : 100);
        FoliageHandler.Instance.Init();
        RoadPropManager.Update();
        PlayerView.Open(target, distance);
        SoundScene.Build();
        SoundScene.BuildSurroundings();
        AudioManager.Instance.Init();
        LevelMarkersContainer.Init();
        // Work is done ahead, before the first frame, so that the picture opens on a company in
        // full swing.
        company.Work(minutes: 4);
        new SceneObject("Timekeeper").Add<Timekeeper>();
        // DayCycle reads StartHour anew in each frame, so setting it after Add is early enough.
        LightController.Instance.Object.Add<DayCycle>().StartHour = startHour;
        return world;
    }
}
