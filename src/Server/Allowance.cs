using Engine.Time;

namespace Server;

/// <summary>How much of something may still come: a lot at once after a quiet while, but only so much in the long run.</summary>
public sealed class Allowance(double most, double perSecond)
{
    private double _used;
    private double _counted = Clock.Realtime;

    public bool TryTake(double amount = 1)
    {
        var now = Clock.Realtime;
        _used = Math.Max(0, _used - (now - _counted) * perSecond);
        _counted = now;
        if (_used + amount > most) return false;
        _used += amount;
        return true;
    }
}
