namespace QELLib.Running;

/// <summary>A flag that threads share without a lock.</summary>
public sealed class ThreadSafeBool
{
    private int _value;

    public bool Value
    {
        set => Interlocked.CompareExchange(ref _value, value ? 1 : 0, value ? 0 : 1);
    }

    /// <summary>Sets it, and says whether it was set before.</summary>
    public bool TestAndSet() => Interlocked.Exchange(ref _value, 1) == 1;

    public static implicit operator bool(ThreadSafeBool flag) => Interlocked.CompareExchange(ref flag._value, 1, 1) == 1;
}
