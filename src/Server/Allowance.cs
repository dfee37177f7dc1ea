using Engine.Time;

namespace Server;

/// <summary>How much of something may still come: a lot at once after a quiet while, but only so much in the long run.</summary>
public sealed class Allowance(double most, double perSecond)
{
    private double _used;
    private double _counted = Clock.Realtime;

    public bool TryTake(double amount = 1) => TryTake(amount, Clock.Realtime);

    /// <param name="amount">The amount to take.</param>
    /// <param name="now">In seconds, by any clock that is always the same.</param>
    public bool TryTake(double amount, double now)
    {
        Restore(now);
        if (_used + amount > most) return false;
        _used += amount;
        return true;
    }

    /// <summary>It has been used already, even if that was more than there was.</summary>
    public void Take(double amount, double now)
    {
        Restore(now);
        _used += amount;
    }

    /// <summary>If nothing is missing, it is as good as a new one.</summary>
    public double GetUsed(double now)
    {
        Restore(now);
        return _used;
    }

    private void Restore(double now)
    {
        _used = Math.Max(0, _used - Math.Max(0, now - _counted) * perSecond);
        _counted = now;
    }
}
