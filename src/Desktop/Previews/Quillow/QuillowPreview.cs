using Client.Country;
using Client.Widgets;
using Desktop.Previews.Country;
using Engine.Application;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Desktop.Previews.Quillow;

/// <summary>The whole country to fly over, by day and by night, with the start world's roads, towns and farms on it.</summary>
internal static class QuillowPreview
{
    [Preview("quillow")] public static void Open() => Open(new(590, 0, 770), 420);
    [Preview("quillow-near")] public static void OpenNear() => Open(new(648, 0, 752), 190);
    [Preview("quillow-far")] public static void OpenFar() => Open(new(480, 0, 495), 2350);
    [Preview("quillow-night")] public static void OpenNight() => Open(new(648, 0, 752), 300, startHour: 22);

    /// <summary>What a new player sees: eleven areas under clouds.</summary>
    [Preview("quillow-start")] public static void OpenStart() => Open(new(617, 0, 760), 700, isNew: true);

    private static void Open(Engine.Values.Vector3 target, float distance, float startHour = 10, bool isNew = false)
    {
        CountryScene.Prepare();
        TemplateBook.Register();
        InlinePictures.Register();
        var world = LoadWorld(isNew);
        foreach (var build in CountryScene.Parts) build();
        FoliageHandler.Instance.Init();
        PlayerView.Open(target, distance);
        LevelMarkersContainer.Init();
        StandIns.Put(world);
        LightController.Instance.Object.Add<DayCycle>().StartHour = startHour;
    }

    private static SandboxData LoadWorld(bool isNew)
    {
        Parameters.Current = Parameters.GetFromJsonAsset();
        var level = isNew ? 1 : Parameters.Current.PlayerLevelInfos.Count;
        return new(Parameters.GetSandboxBootstrap()!, new PlayerData(new() { ID = "PREVIEW", Level = level }, isClient: true), isClient: true);
    }
}
