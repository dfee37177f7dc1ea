/*
 * Keeps listeners with and without a parameter in the base class's shared delegate arrays, so
 * raising must sort them out.
 */
namespace Engine.Scenes;

/// <summary>A <see cref="Signal"/> that says what the new value is.</summary>
public sealed class Signal<T> : SignalBase
{
    public BoundListener Bind(Action call) => AddBound(call);
    public BoundListener Bind(Action<T> call) => AddBound(call);

    public void Add(Action<T> listener) => AddListener(listener);
    public void Remove(Action<T> listener) => RemoveListener(listener);

    public void Raise(T value) => RaiseAll(static (call, value) =>
    {
        // Bind also takes a plain Action, which hears the event without its value.
        if (call is Action<T> full) full(value);
        else ((Action)call)();
    }, value);
}
