using Engine.Scenes;

namespace QELLib.Singletons;

/// <summary>A component that outlives its scene. Later ones remove themselves.</summary>
public abstract class PersistentSingleton<T> : Component where T : PersistentSingleton<T>
{
    /// <summary>Reads as none before the first one is created.</summary>
    public static T Instance { get; private set; } = null!;

    protected sealed override void OnCreated() => RegisterInstance();
    protected sealed override void OnDestroyed() => UnregisterInstance();

    /// <summary>Runs when the component is created. Overrides call the base first, and then ask whether they are the one.</summary>
    protected virtual void RegisterInstance()
    {
        if (Instance is not null)
        {
            Destroy();
            return;
        }
        Instance = (T)this;
        Object.Survive();
    }

    protected virtual void UnregisterInstance()
    {
        if (Instance == this) Instance = null!;
    }
}
