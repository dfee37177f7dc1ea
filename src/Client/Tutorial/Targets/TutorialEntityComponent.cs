/*
 * Registers itself in the tutorial's entity database under Key and passes a click on its button to
 * a waiting action. Each action runs once, and assigning another replaces the one that waits.
 */
using Engine.Interface;
using Engine.Scenes;

namespace Client.Tutorial.Targets;

/// <summary>Gives the object that has a button a name by which the guided start finds it.</summary>
public sealed class TutorialEntityComponent : Component, ITutorial
{
    public string Key = "";

    private Action? _onEntityClick;

    public object GetObject() => this;

    public void AssignObjToEntity()
    {
        // An empty key means that the object isn't registered yet; a later call can do it once Key
        // is set.
        if (Key.Length > 0) AssignObjToEntity(Key);
    }

    public void AssignObjToEntity(string key) => TutorialTrigger.EntityDatabase.AddEntityToDb(key, this, forceAdd: false);

    public void AssignListener(Action action)
    {
        if (Get<Button>() is not { } button)
        {
            Logger.LogError(Object.Name, "has no button component!");
            return;
        }
        _onEntityClick = action;
        // Removing first keeps one subscription however often a listener is assigned.
        button.Clicked.Remove(Clicked);
        button.Clicked.Add(Clicked);
    }

    /// <summary>
    /// Tried at three moments, so a key that is set late or was held by another shown view gets a
    /// further chance.
    /// </summary>
    protected override void OnCreated() => AssignObjToEntity();
    protected override void OnEnabled() => AssignObjToEntity();
    protected override void OnStart() => AssignObjToEntity();

    private void Clicked()
    {
        var action = _onEntityClick;
        // Cleared before the call, so that the action can assign a new listener and have it kept.
        _onEntityClick = null;
        action?.Invoke();
    }
}
