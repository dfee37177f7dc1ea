using Client.Cameras;
using Client.Country;
using Client.Placement;
using Client.Sounds;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Model;

namespace Client.Startup;

/// <summary>The parts of the two scenes that come and go with the player's world. Each is built in a frame of its own.</summary>
public static class GameScenes
{
    /// <summary>Tests that don't look at the land and at what stands on it do without: it takes a while to work out.</summary>
    internal static bool HasLand { get; set; } = true;

    public static void Register()
    {
        Stage.Register(GameLoader.UISceneName, ScreenBook.Parts);
        Stage.Register(SandboxData.SandboxSceneName,
            HasLand ? [.. CountryScene.Parts, CameraRig.Build, PlacementScene.Build, SoundScene.Build, SoundScene.BuildSurroundings] : []);
    }

    /// <summary>Done when the scenes can be built without waiting.</summary>
    public static Task Prepare() => HasLand ? CountryScene.Prepare() : Task.CompletedTask;
}
