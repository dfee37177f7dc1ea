using Engine.Running;

namespace Engine.Scenes;

/// <summary>
/// A part that gives a scene object its behaviour. The moments below come in the order of their list;
/// an exception in one of them is logged, and the frame goes on.
/// </summary>
public abstract class Component : IMortal
{
    /// <summary>Set while the component is added, before any of its moments.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public bool IsDestroyed { get; internal set; }

    /// <summary>Switched off, a component gets no steps and no pointer events.</summary>
    public bool Enabled
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (Object is not null) Lifecycle.FlagChanged(this);
        }
    } = true;

    public bool IsActiveAndEnabled => Enabled && !IsDestroyed && Object.ActiveInHierarchy;

    internal LifeStage Stage { get; set; }

    /// <summary>Once, at the first activation of the object.</summary>
    protected internal virtual void OnCreated() { }
    protected internal virtual void OnEnabled() { }

    /// <summary>Once, before the first frame.</summary>
    protected internal virtual void OnStart() { }

    /// <summary>Every 0.2 seconds of scaled time.</summary>
    protected internal virtual void OnFixedStep() { }
    protected internal virtual void OnFrame() { }

    /// <summary>Each frame, after everything in the world has moved.</summary>
    protected internal virtual void OnAfterWorld() { }

    /// <summary>The object's own rectangle got another size, or its first.</summary>
    protected internal virtual void OnResized() { }
    protected internal virtual void OnDisabled() { }
    protected internal virtual void OnDestroyed() { }

    /// <summary>The window was minimised or is closing, or came back. Never for a mere loss of focus.</summary>
    protected internal virtual void OnPaused(bool paused) { }
    protected internal virtual void OnFocus(bool focused) { }

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Runs to its first wait inside this call, and ends when the object is deactivated. Refused on an inactive object.</summary>
    public Routine StartRoutine(IEnumerator<Wait?> steps) => throw new NotSupportedException();

    public void StopRoutines() { }

    /// <summary>Calls after some scaled seconds, then again and again; only once when <paramref name="every"/> is 0. Goes on while the object is inactive.</summary>
    public Repeating Repeat(Action action, float first, float every) => throw new NotSupportedException();

    public void Destroy() => Lifecycle.Destroy(this);
}
