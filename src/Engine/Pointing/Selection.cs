using Engine.Scenes;

namespace Engine.Pointing;

/// <summary>
/// The one object that was pressed last, if it takes presses: a field that is being typed in, a button that waits for its second tap.
/// A press anywhere else, switching it off or destroying it ends that.
/// </summary>
public static class Selection
{
    public static SceneObject? Current { get; private set; }

    public static void Set(SceneObject? chosen)
    {
        if (chosen is not { ActiveInHierarchy: true }) chosen = null;
        if (chosen == Current) return;

        var before = Current;
        Current = chosen;
        Tell(before, static handler => handler.OnDeselected());
        // who has just lost it may have chosen another
        if (Current == chosen) Tell(chosen, static handler => handler.OnSelected());
    }

    public static void Clear() => Set(null);

    /// <summary>After objects have been switched off.</summary>
    internal static void Check()
    {
        if (Current is { ActiveInHierarchy: false }) Clear();
    }

    private static void Tell(SceneObject? thing, Action<ISelectionListener> call)
    {
        if (thing is null) return;
        foreach (var component in thing.Components)
        {
            if (component is not ISelectionListener handler || component.IsDestroyed) continue;
            try { call(handler); }
            catch (Exception e) { Logs.Log.Exception(e, component); }
        }
    }
}
