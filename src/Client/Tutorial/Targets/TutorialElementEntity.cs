using Engine.Scenes;

namespace Client.Tutorial.Targets;

/// <summary>Shell: a target as the steps of a module handle it. Pointers, pulses and click listeners are missing.</summary>
public sealed partial class TutorialElementEntity
{
    public TutorialElementEntity(ITutorial instance)
    {
        Instance = instance;
        GetAsSceneObject = (instance as Component)?.Object
            ?? throw new ArgumentException("Instance was not able to cast into supported tutorial types!");
    }

    public ITutorial Instance { get; }
    public SceneObject GetAsSceneObject { get; }
}
