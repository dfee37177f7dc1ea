/*
 * Holds one component, switches it through IEnableable and lets it be compared directly with a
 * bare component. The operators all lead to the first one, which passes both sides through Living,
 * so a destroyed component equals null.
 */
using Engine.Scenes;

namespace QELLib.Wrappers;

/// <summary>Gives a component the common switch. It equals its component, and none once that is destroyed.</summary>
public abstract class ComponentWrapper<T>(T wrapped) : IEnableable where T : Component
{
    protected readonly T _wrapped = wrapped;

    public bool IsEnabled() => _wrapped.Enabled;
    public void SetEnabled(bool isEnabled) => _wrapped.Enabled = isEnabled;

    public static bool operator ==(ComponentWrapper<T>? wrapper, T? component) => Living(wrapper?._wrapped) == Living(component);
    public static bool operator !=(ComponentWrapper<T>? wrapper, T? component) => !(wrapper == component);
    public static bool operator ==(T? component, ComponentWrapper<T>? wrapper) => wrapper == component;
    public static bool operator !=(T? component, ComponentWrapper<T>? wrapper) => !(wrapper == component);

    /// <summary>
    /// Unwraps another wrapper first, so two wrappers of one component are equal, and they share
    /// its hash code.
    /// </summary>
    public override bool Equals(object? other) => _wrapped.Equals(other is ComponentWrapper<T> wrapper ? wrapper._wrapped : other);
    public override int GetHashCode() => _wrapped.GetHashCode();

    private static T? Living(T? component) => component.IsAlive() ? component : null;
}
