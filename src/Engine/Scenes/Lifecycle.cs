/*
 * Switches trees of objects on and off and destroys them, calling the moments of their components.
 * Refresh compares the state a tree should have with the recorded one, and activates or
 * deactivates on a difference. Both paths mark the whole tree and gather its components in a
 * borrowed list before the first moment runs, so moments may change the tree meanwhile. A
 * component goes from New over Created to Ready before it can be enabled, and IsOn pairs OnEnabled
 * with OnDisabled.
 */
using Engine.Logs;
using Engine.Pointing;

namespace Engine.Scenes;

/// <summary>Brings objects and components through their moments, always inside the call that causes them.</summary>
internal static class Lifecycle
{
    /// <summary>
    /// Emptied lists for reuse. The stack has no lock, so all calls must come from one thread.
    /// </summary>
    private static readonly Stack<List<Component>> Spare = [];

    /// <summary>After anything that may have switched a tree on or off.</summary>
    public static void Refresh(SceneObject root)
    {
        var active = ShouldBeActive(root);
        if (active == root.ActiveInHierarchy) return;
        if (active) Activate([root]);
        else Deactivate(root);
    }

    /// <summary>
    /// Several roots wake in one pass: OnCreated runs through all of them before the first
    /// OnEnabled, so that one can rely on its neighbours being created.
    /// </summary>
    public static void Activate(params ReadOnlySpan<SceneObject> roots)
    {
        var woken = Borrow();
        foreach (var root in roots)
            if (ShouldBeActive(root)) Mark(root, true, woken);

        foreach (var component in woken) Create(component);
        foreach (var component in woken)
        {
            // Still New means that an earlier moment switched its object off or destroyed it
            // before its turn.
            if (component.Life == LifeStage.New) continue;
            component.Life = LifeStage.Ready;
            Enable(component);
        }
        GiveBack(woken);
    }

    public static void Added(Component component)
    {
        // On an inactive object it stays New until Activate finds it.
        if (!component.Object.ActiveInHierarchy) return;
        Create(component);
        component.Life = LifeStage.Ready;
        Enable(component);
    }

    public static void TellLanguage(Component component)
    {
        // A created component that is off is marked, and Enable calls here again later; that call
        // clears the mark because IsOn is set by then.
        component.MissedLanguage = !component.IsOn && component.Life != LifeStage.New;
        if (!component.IsOn) return;
        try { component.OnLanguageChanged(); }
        catch (Exception e) { Log.Exception(e, component); }
    }

    public static void FlagChanged(Component component)
    {
        if (component.Enabled) Enable(component);
        else Disable(component);
    }

    public static void Destroy(Component component)
    {
        if (component.IsDying) return;
        // Set first, so that a nested Destroy returns at once and OnDisabled can't switch the
        // component on again. Forget comes after Disable, so the object still lists it during
        // OnDisabled.
        component.IsDying = true;
        component.StopRoutines();
        Disable(component);
        component.Object.Forget(component);
        SayFarewell(component);
    }

    public static void Destroy(SceneObject root)
    {
        if (root.IsDying) return;
        root.IsDying = true;
        root.Detach();
        if (root.ActiveInHierarchy) Deactivate(root);

        var dying = Borrow();
        // Unlike Mark, this enters switched-off branches too. The whole tree is dying before the
        // first OnDestroyed, and its objects count as destroyed only after the last.
        Doom(root, dying);
        foreach (var component in dying) SayFarewell(component);
        GiveBack(dying);
        Bury(root);
    }

    /// <summary>
    /// A root follows its scene: without one, or in one that isn't live, it stays inactive.
    /// </summary>
    private static bool ShouldBeActive(SceneObject thing) =>
        thing.ActiveSelf && !thing.IsDying && (thing.Parent is { } parent ? parent.ActiveInHierarchy : thing.Scene is { IsLive: true });

    private static void Deactivate(SceneObject root)
    {
        var sleeping = Borrow();
        Mark(root, false, sleeping);
        foreach (var component in sleeping)
        {
            if (component.IsActiveAndEnabled) continue; // one before it has switched it on again
            component.StopRoutines();
            Disable(component);
        }
        GiveBack(sleeping);
        Selection.Check();
    }

    /// <summary>
    /// Switched-off children are skipped with all below them, since a change above doesn't alter
    /// their state.
    /// </summary>
    private static void Mark(SceneObject at, bool active, List<Component> touched)
    {
        at.ActiveInHierarchy = active;
        for (var i = 0; i < at.Components.Count; i++) touched.Add(at.Components[i]);
        for (var i = 0; i < at.Children.Count; i++)
            if (at.Children[i].ActiveSelf) Mark(at.Children[i], active, touched);
    }

    private static void Create(Component component)
    {
        // its object may have been switched off meanwhile; then it waits
        if (component.Life != LifeStage.New || component.IsDying || !component.Object.ActiveInHierarchy) return;
        component.Life = LifeStage.Created;
        try { component.OnCreated(); }
        catch (Exception e) { Log.Exception(e, component); }
    }

    private static void Enable(Component component)
    {
        if (component.Life != LifeStage.Ready || component.IsOn || !component.IsActiveAndEnabled) return;
        // Set before the call, so that a component switching itself off in OnEnabled still gets
        // its OnDisabled.
        component.IsOn = true;
        Steps.Add(component);
        try { component.OnEnabled(); }
        catch (Exception e) { Log.Exception(e, component); }
        if (component.MissedLanguage) TellLanguage(component);
    }

    private static void Disable(Component component)
    {
        if (!component.IsOn) return;
        component.IsOn = false;
        Steps.Remove(component);
        try { component.OnDisabled(); }
        catch (Exception e) { Log.Exception(e, component); }
    }

    private static void SayFarewell(Component component)
    {
        // Destroying the object from OnDisabled during the component's own Destroy says farewell
        // there first; the outer call then stops here.
        if (component.IsDestroyed) return;
        try
        {
            // What was never created gets no OnDestroyed.
            if (component.Life != LifeStage.New) component.OnDestroyed();
        }
        catch (Exception e) { Log.Exception(e, component); }
        component.IsDestroyed = true;
    }

    private static void Doom(SceneObject at, List<Component> dying)
    {
        at.IsDying = true;
        foreach (var component in at.Components)
        {
            component.IsDying = true;
            dying.Add(component);
        }
        foreach (var child in at.Children) Doom(child, dying);
    }

    private static void Bury(SceneObject at)
    {
        at.IsDestroyed = true;
        foreach (var child in at.Children) Bury(child);
    }

    // moments may cause others, so several lists can be in use at once
    private static List<Component> Borrow() => Spare.TryPop(out var list) ? list : [];

    private static void GiveBack(List<Component> list)
    {
        // Otherwise the spare list would keep destroyed components in memory.
        list.Clear();
        Spare.Push(list);
    }
}
