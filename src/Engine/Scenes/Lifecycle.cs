using Engine.Logs;

namespace Engine.Scenes;

/// <summary>Brings objects and components through their moments.</summary>
internal static class Lifecycle
{
    public static void Activate(SceneObject root)
    {
        if (!root.ActiveInHierarchy) return;
        Walk(root, Create);
        Walk(root, Enable);
    }

    public static void Deactivate(SceneObject root) => Walk(root, Disable, evenInactive: true);

    public static void Added(Component component)
    {
        if (!component.Object.ActiveInHierarchy) return;
        Create(component);
        Enable(component);
    }

    public static void FlagChanged(Component component)
    {
        if (component.IsActiveAndEnabled) Enable(component);
        else Disable(component);
    }

    public static void Destroy(Component component)
    {
        if (component.IsDestroyed) return;
        Disable(component);
        component.IsDestroyed = true;
        component.Object.Forget(component);
        if (component.Stage != LifeStage.New) Guard(component.OnDestroyed);
    }

    public static void Guard(Action moment)
    {
        try { moment(); }
        catch (Exception e) { Log.Exception(e, moment.Target); }
    }

    private static void Create(Component component)
    {
        if (component.Stage != LifeStage.New || component.IsDestroyed) return;
        component.Stage = LifeStage.Created;
        Guard(component.OnCreated);
    }

    private static void Enable(Component component)
    {
        if (component.Stage is LifeStage.New or LifeStage.Enabled || !component.IsActiveAndEnabled) return;
        component.Stage = LifeStage.Enabled;
        Guard(component.OnEnabled);
    }

    private static void Disable(Component component)
    {
        if (component.Stage != LifeStage.Enabled) return;
        component.Stage = LifeStage.Disabled;
        Guard(component.OnDisabled);
    }

    private static void Walk(SceneObject root, Action<Component> visit, bool evenInactive = false)
    {
        foreach (var component in root.Components.ToArray()) visit(component);
        foreach (var child in root.Children.ToArray())
            if (evenInactive || child.ActiveSelf) Walk(child, visit, evenInactive);
    }
}
