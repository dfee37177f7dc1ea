using Engine.Running;

namespace Engine.Scenes;

/// <summary>
/// A part that gives a scene object its behaviour. The moments below come in the order of their list;
/// an exception in one of them is logged, and the frame goes on.
/// </summary>
public abstract class Component : IMortal
{
    private LiveList<Routine>? _routines;

    protected Component() => Kind = ComponentKind.Of(GetType());

    /// <summary>Set while the component is added, before any of its moments.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public bool IsDestroyed { get; internal set; }

    /// <summary>Switched off, a component gets no steps and no pointer events.</summary>
    public bool Enabled
    {
        get;
        set
        {
            if (field == value || IsDying) return;
            field = value;
            if (Object is not null) Lifecycle.FlagChanged(this);
        }
    } = true;

    public bool IsActiveAndEnabled => Enabled && !IsDying && Object is { ActiveInHierarchy: true };

    internal ComponentKind Kind { get; }
    internal LifeStage Life { get; set; }

    /// <summary>Its enabled moment has come, and no disabled one since.</summary>
    internal bool IsOn { get; set; }
    internal bool IsStarted { get; set; }

    /// <summary>The language changed while it was off.</summary>
    internal bool MissedLanguage { get; set; }

    /// <summary>Its farewell has begun.</summary>
    internal bool IsDying { get; set; }

    /// <summary>Where it stands in the list of each step that it takes.</summary>
    internal int[]? StepPlaces { get; set; }

    /// <summary>While a tree is copied: what became of this component.</summary>
    internal Component? Twin { get; set; }

    /// <summary>Once, at the first activation of the object, also when the component is switched off.</summary>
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

    /// <summary>The player chose another language. A component that is off hears of it right after it's next enabled.</summary>
    protected internal virtual void OnLanguageChanged() { }

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Runs to its first wait inside this call, and ends when the object is deactivated. Refused on an inactive object.</summary>
    public Routine StartRoutine(IEnumerator<Wait?> steps)
    {
        var routine = new Routine(this, steps);
        (_routines ??= new()).Add(routine);
        routine.Begin();
        return routine;
    }

    public void StopRoutines()
    {
        if (_routines is null) return;
        foreach (var routine in _routines) routine.Stop();
    }

    /// <summary>
    /// Calls after some scaled seconds, then again and again, also while the object is inactive;
    /// only once when <paramref name="every"/> is 0.
    /// </summary>
    public Repeating Repeat(Action action, float first, float every) => new(this, action, first, every);

    public void Destroy() => Lifecycle.Destroy(this);

    public override string ToString() => $"{Object?.Name}.{GetType().Name}";

    internal void Forget(Routine routine) => _routines?.Remove(routine);
}
