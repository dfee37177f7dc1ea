using Client.Country;
using Engine.Cameras;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Model;

namespace Client.Startup;

/// <summary>What the two scenes consist of that come and go with the player's world. Each part is built in a frame of its own.</summary>
public static class GameScenes
{
    /// <summary>Tests that don't look at the world do without: it takes a while to work out.</summary>
    internal static bool HasLand { get; set; } = true;

    public static void Register()
    {
        Stage.Register(GameLoader.UISceneName);
        Stage.Register(SandboxData.SandboxSceneName, HasLand ? [.. CountryScene.Parts, LookAtFirstTowns] : []);
    }

    /// <summary>Done when the scenes can be built without waiting.</summary>
    public static Task Prepare() => HasLand ? CountryScene.Prepare() : Task.CompletedTask;

    /// <summary>An eye that stands still over the place where all companies begin.</summary>
    private static void LookAtFirstTowns()
    {
        const float tilt = 0.82f, turn = 0.3f, distance = 420;
        var target = new Vector3(640, 0, 755);
        var eye = new SceneObject("Main Camera");
        eye.Position = target + new Vector3(MathF.Cos(tilt) * MathF.Sin(turn), MathF.Sin(tilt), -MathF.Cos(tilt) * MathF.Cos(turn)) * distance;
        eye.LookAt(target);
        var camera = eye.Add<Camera>();
        (camera.FieldOfView, camera.Near, camera.Far) = (20.6f, 1, 9000);
        foreach (var canvas in Stage.FindAll<UiCanvas>())
            if (canvas.IsWorld) canvas.Camera = camera;
    }
}
