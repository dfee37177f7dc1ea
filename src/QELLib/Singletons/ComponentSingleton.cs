using Engine.Scenes;

namespace QELLib.Singletons;

/// <summary>A component that is made when somebody first asks for it, and usually outlives its scene. Later ones give way.</summary>
public abstract class ComponentSingleton<T> : Component where T : ComponentSingleton<T>, new()
{
    private static T? _instance;

    /// <summary>Whether it stays when its scene is unloaded.</summary>
    public bool DontDestroy = true;

    /// <summary>Whether a second one takes its whole object with it.</summary>
    public bool DestroySceneObject;

    public static bool HasInstance => _instance.IsAlive();

    public static T Instance => _instance.IsAlive() ? _instance : _instance = new SceneObject(typeof(T).Name).Add<T>();

    /// <summary>Looks through the loaded scenes before it makes one.</summary>
    public static T GetInstance()
    {
        if (!_instance.IsAlive()) _instance = Stage.FindFirst<T>();
        return Instance;
    }

    /// <param name="templateName">The template to make it from, if there is none yet; empty for the one named like the type.</param>
    public static T? GetInstanceFromResourceTemplate(string? templateName)
    {
        if (!_instance.IsAlive()) _instance = Stage.FindFirst<T>();
        if (_instance.IsAlive()) return _instance;

        if (string.IsNullOrEmpty(templateName)) templateName = typeof(T).Name;
        if (Templates.Load(templateName) is not { } template) return Instance;

        var made = template.Copy();
        made.Name = templateName;
        return _instance = made.Get<T>();
    }

    protected sealed override void OnCreated()
    {
        if (!_instance.IsAlive())
        {
            _instance = (T)this;
            OnAwake();
        }
        else if (_instance != this)
        {
            if (DestroySceneObject) Object.Destroy();
            else Destroy();
        }
    }

    /// <summary>Overrides call the base first.</summary>
    protected override void OnStart()
    {
        if (DontDestroy && _instance.IsAlive()) _instance.Object.Survive();
    }

    protected sealed override void OnDestroyed()
    {
        if (_instance == this) _instance = null;
        OnOnDestroy();
    }

    /// <summary>Once, for the one that stays.</summary>
    protected virtual void OnAwake() { }
    protected virtual void OnOnDestroy() { }
}
