using Engine.Time;

namespace Server.Worlds;

/// <summary>
/// Notices that the machine has slept: the wall clock is ahead, and the one that counts the program's seconds has stood still. Of a
/// machine that was only busy, both have gone on. So they have on systems whose clocks never stand still; there the links find out.
/// </summary>
public sealed class SleepWatch
{
    /// <summary>In seconds. A clock that is put right by less makes no difference that anybody would see.</summary>
    private const double ShortestSleep = 1;

    private double _ahead = Compare().Ahead;

    /// <summary>Since the last time that somebody has asked.</summary>
    public bool IsOver()
    {
        var (ahead, took) = Compare();
        // Something came in between the two clocks, so they tell nothing. The next look does.
        if (took > ShortestSleep / 2) return false;
        var sleep = ahead - _ahead;
        _ahead = ahead;
        return sleep > ShortestSleep;
    }

    private static (double Ahead, double Took) Compare()
    {
        var before = Clock.Realtime;
        var now = Timestamp.Now.Milliseconds / 1000.0;
        return (now - before, Clock.Realtime - before);
    }
}
