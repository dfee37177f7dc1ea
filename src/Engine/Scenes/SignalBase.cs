using Engine.Logs;

namespace Engine.Scenes;

/// <summary>The common part of signals with and without a value.</summary>
public abstract class SignalBase
{
    // never changed, only replaced: listeners come and go while they are being called
    private Delegate[] _listeners = [];

    private BoundListener[] _bound = [];

    public IReadOnlyList<BoundListener> Bound => _bound;

    /// <summary>Somebody would hear it now.</summary>
    public bool HasListeners => _listeners.Length > 0 || Array.Exists(_bound, static bound => bound.Enabled);

    internal bool HasAdded => _listeners.Length > 0;

    /// <summary>Takes away what was added while the game ran; bound listeners stay.</summary>
    public void Clear() => _listeners = [];

    /// <summary>Takes over the calls that the template has bound to another signal, each led to where it belongs now.</summary>
    internal void TakeBound(SignalBase other, Func<Delegate, Delegate> lead)
    {
        if (other._bound.Length == 0) return;
        _bound = [.. other._bound.Select(bound => new BoundListener(lead(bound.Call)) { Enabled = bound.Enabled })];
    }

    protected BoundListener AddBound(Delegate call)
    {
        var listener = new BoundListener(call);
        _bound = [.. _bound, listener];
        return listener;
    }

    protected void AddListener(Delegate listener) => _listeners = [.. _listeners, listener];

    protected void RemoveListener(Delegate listener)
    {
        var at = Array.IndexOf(_listeners, listener);
        if (at >= 0) _listeners = [.. _listeners[..at], .. _listeners[(at + 1)..]];
    }

    protected void RaiseAll<T>(Action<Delegate, T> call, T value)
    {
        var listeners = _listeners;
        foreach (var bound in _bound)
            if (bound.Enabled) Call(bound.Call);
        foreach (var listener in listeners) Call(listener);

        void Call(Delegate listener)
        {
            try { call(listener, value); }
            catch (Exception e) { Log.Exception(e, listener.Target); }
        }
    }
}
