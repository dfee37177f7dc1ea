using Engine.Scenes;

namespace Client.Tutorial.Targets;

/// <summary>Lets the guided start find things by name. Nobody asks yet.</summary>
public sealed class TutorialEntityDatabase
{
    public void AddEntityToDb(string key, ITutorial entity, bool forceAdd) { }
    public void AddWorldEntityToDb(string key, SceneObject thing) { }
}
