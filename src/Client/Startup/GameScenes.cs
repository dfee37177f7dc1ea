using Engine.Scenes;
using Simulation.Model;

namespace Client.Startup;

/// <summary>What the two scenes consist of that come and go with the player's world. Each part is built in a frame of its own.</summary>
public static class GameScenes
{
    public static void Register()
    {
        Stage.Register(GameLoader.UISceneName);
        Stage.Register(SandboxData.SandboxSceneName);
    }
}
