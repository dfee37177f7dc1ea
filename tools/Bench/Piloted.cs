using System.Diagnostics;
using Player.Piloting;

namespace Bench;

/// <summary>Every played test pays for a start and for its frames.</summary>
public static class Piloted
{
    /// <returns>The milliseconds until a grown company is in its world, and how many times faster than real time it is played then.</returns>
    public static (double Start, double Speed) Measure()
    {
        const int seconds = 600;
        var since = Stopwatch.GetTimestamp();
        using var pilot = new Pilot(new() { Company = 20 });
        var start = Stopwatch.GetElapsedTime(since);
        pilot.Play(seconds);
        var speed = seconds / (Stopwatch.GetElapsedTime(since) - start).TotalSeconds;
        pilot.Finish();
        return (start.TotalMilliseconds, speed);
    }
}
