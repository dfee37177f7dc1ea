using Engine.Time;

namespace Server.Worlds;

/// <summary>
/// Notices that the wall clock has leapt, while the one that counts the program's seconds has gone on as ever: the machine has slept, or
/// somebody has set the clock. Of a machine that was only busy, both have gone on. So they have on systems whose clocks never stand still;
/// there the links find out.
/// </summary>
public sealed class SleepWatch
{
    /// <summary>In seconds. The network sets a clock by as much every day, and whoever sleeps for less misses nothing.</summary>
    public const double ShortestSleep = 10;

    /// <summary>In seconds. The two clocks are never read at quite the same moment.</summary>
    private const double ShortestLeap = 0.5;

    private double _ahead = Compare().Ahead;

    /// <summary>In seconds, since the last time that somebody has asked; negative if the clock was set back.</summary>
    public double TakeLeap()
    {
        var (ahead, took) = Compare();
        var leap = ahead - _ahead;
        // Something came in between the two clocks, so they tell nothing. The next look does.
        if (took > ShortestLeap || Math.Abs(leap) < ShortestLeap) return 0;
        _ahead = ahead;
        return leap;
    }

    private static (double Ahead, double Took) Compare()
    {
        var before = Clock.Realtime;
        var now = Timestamp.Now.Milliseconds / 1000.0;
        return (now - before, Clock.Realtime - before);
    }
}
