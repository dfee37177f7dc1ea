using Client.Country;
using Client.Startup;
using Client.Views.Roads;
using Client.Widgets;
using Engine.Application;
using Simulation;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Desktop.Previews.Quillow;

/// <summary>The whole country to fly over, by day and by night, all areas open and nothing built but what was there from the start.</summary>
internal static class QuillowPreview
{
    [Preview("quillow")] public static void Open() => Open(new(590, 0, 770), 420);
    [Preview("quillow-far")] public static void OpenFar() => Open(new(480, 0, 495), 2350);
    [Preview("quillow-night")] public static void OpenNight() => Open(new(648, 0, 752), 300, startHour: 22);

    /// <summary>The land and the rules, ready for a world to be shown on it.</summary>
    internal static void BuildCountry()
    {
        CountryScene.Prepare();
        TemplateBook.Register();
        InlinePictures.Register();
        Parameters.Current = Parameters.GetFromJsonAsset();
        foreach (var build in CountryScene.Parts) build();
        ClientPresenters.InstallViews();
    }

    private static void Open(Engine.Values.Vector3 target, float distance, float startHour = 10)
    {
        BuildCountry();

        var player = new PlayerData(new() { ID = "PREVIEW", Level = Parameters.Current.PlayerLevelInfos.Count }, isClient: true);
        var world = new SandboxData(Parameters.GetSandboxBootstrap()!, player, isClient: true);
        foreach (var entity in world.DataChildEntityList.ToArray()) Presenters.Entities.Created(entity, withOverlay: false);
        FoliageHandler.Instance.Init();
        RoadPropManager.Update();
        PlayerView.Open(target, distance);
        LevelMarkersContainer.Init();
        LightController.Instance.Object.Add<DayCycle>().StartHour = startHour;
    }
}
