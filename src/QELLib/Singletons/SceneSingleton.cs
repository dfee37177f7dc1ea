using Engine.Scenes;

namespace QELLib.Singletons;

/// <summary>A component that the loaded scenes hold once. A second one is an error of whoever built the scene.</summary>
public abstract class SceneSingleton<T> : Component where T : SceneSingleton<T>
{
    protected static T? instance;

    /// <summary>Reads as none while no loaded scene has an active one; who can live with that asks <c>IsAlive()</c> first.</summary>
    public static T Instance
    {
        get
        {
            if (!instance.IsAlive()) instance = Stage.FindFirst<T>();
            return instance!;
        }
        set => instance = value;
    }

    protected sealed override void OnCreated() => RegisterInstance();
    protected sealed override void OnDestroyed() => UnregisterInstance();

    /// <summary>The same for whoever asks often and can do without: it never searches.</summary>
    public static T? Current => instance.IsAlive() ? instance : null;

    /// <summary>Runs when the component is created. Overrides call the base first.</summary>
    protected virtual void RegisterInstance()
    {
        if (instance.IsAlive() && instance != this)
            throw new InvalidOperationException($"SceneSingleton already has an instance! typeof: {GetType().FullName}");
        instance = (T)this;
    }

    /// <summary>Runs when the component is destroyed. Overrides call the base first.</summary>
    protected virtual void UnregisterInstance()
    {
        // a rejected second one must not unseat the first
        if (instance == this) instance = null;
    }
}
