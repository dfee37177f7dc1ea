using System.Diagnostics;

namespace Bench;

/// <summary>Measures in many short turns and takes the middle one: other programs disturb some turns, not most.</summary>
public static class Stopclock
{
    /// <summary>Milliseconds that a call takes.</summary>
    public static double Measure(Action run, int turns = 15) => Compare(run, null, turns).First;

    /// <summary>The same for two things in turn, so that a busy machine slows both alike.</summary>
    public static (double First, double Second) Compare(Action first, Action? second, int turns = 15)
    {
        // the compiler needs some calls to find out what is hot
        var warm = Stopwatch.GetTimestamp();
        for (var i = 0; i < 3 || i < 400 && Stopwatch.GetElapsedTime(warm).TotalSeconds < 0.5; i++)
        {
            first();
            second?.Invoke();
        }
        List<double> one = [], two = [];
        for (var i = 0; i < turns; i++)
        {
            one.Add(Time(first));
            if (second is not null) two.Add(Time(second));
        }
        return (Middle(one), second is null ? 0 : Middle(two));
    }

    /// <summary>Bytes that a call leaves to the garbage collector, once it has settled.</summary>
    public static long Garbage(Action run, int calls = 100)
    {
        for (var i = 0; i < calls; i++) run();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < calls; i++) run();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / calls;
    }

    private static double Time(Action run)
    {
        var start = Stopwatch.GetTimestamp();
        run();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static double Middle(List<double> times)
    {
        times.Sort();
        return times[times.Count / 2];
    }
}
