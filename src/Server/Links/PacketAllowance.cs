using Engine.Time;

namespace Server.Links;

/// <summary>How many packets a link may still bring. Whoever comes back after a while may have a lot to tell.</summary>
internal sealed class PacketAllowance
{
    private const double PerSecond = 200;
    private const double Most = 3000;

    private double _left = Most;
    private double _counted = Clock.Realtime;

    public bool TryTake()
    {
        var now = Clock.Realtime;
        _left = Math.Min(Most, _left + (now - _counted) * PerSecond);
        _counted = now;
        if (_left < 1) return false;
        _left--;
        return true;
    }
}
