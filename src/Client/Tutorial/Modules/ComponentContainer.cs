namespace Client.Tutorial.Modules;

public sealed class ComponentContainer
{
    public bool Enabled;
    public StepComponent? Component;

    /// <summary>None when it is switched off or holds another kind.</summary>
    public T? Get<T>() where T : StepComponent => Enabled ? Component as T : null;
}
