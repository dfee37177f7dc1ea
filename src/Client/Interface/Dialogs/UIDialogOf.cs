using Engine.Scenes;

namespace Client.Interface.Dialogs;

/// <summary>A dialog that the scene holds once, so that anybody can reach it.</summary>
public abstract class UIDialog<T> : UIDialog where T : UIDialog<T>
{
    private static T? _instance;

    /// <summary>Serves those who run only while its scene is loaded.</summary>
    public static T Instance => Current ?? throw new InvalidOperationException($"No loaded scene has a {typeof(T).Name}");

    public static T? Current => _instance.IsAlive() ? _instance : null;

    protected sealed override void OnCreated()
    {
        _instance = (T)this;
        OnDialogCreated();
    }

    /// <summary>Once, when its scene wakes.</summary>
    protected virtual void OnDialogCreated() { }
}
