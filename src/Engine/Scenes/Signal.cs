namespace Engine.Scenes;

/// <summary>
/// Something that happened to a component, for others to hear. Listeners come in two kinds: those that a template binds,
/// which copies have too and which can be switched off one by one, and those that are added while the game runs.
/// </summary>
public sealed class Signal : SignalBase
{
    /// <summary>
    /// Adds a listener to a template.
    /// All parts that the call uses, itself or through variables it has captured, are those of the copy later.
    /// </summary>
    public BoundListener Bind(Action call) => AddBound(call);

    public void Add(Action listener) => AddListener(listener);

    /// <summary>Takes away one listener that equals this one.</summary>
    public void Remove(Action listener) => RemoveListener(listener);

    public void Raise() => RaiseAll(static (call, _) => ((Action)call)(), 0);
}
