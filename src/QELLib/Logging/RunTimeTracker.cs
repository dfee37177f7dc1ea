using Engine.Time;

namespace QELLib.Logging;

/// <summary>Measures steps of the main thread, one inside the other.</summary>
public static class RunTimeTracker
{
    private const long LongMilliseconds = 1000;

    public static readonly Stack<Sample> Samples = new();

    public static void BeginSample(string name) => Samples.Push(new Sample(name, Clock.Realtime));

    /// <summary>Closes the sample that was opened last, and gives its milliseconds.</summary>
    public static long EndSample()
    {
        if (!Samples.TryPop(out var sample))
        {
            Logger.LogError("RunTimeTracker sample underflow");
            return 0;
        }

        var milliseconds = MillisecondsSince(sample.Timer);
        if (milliseconds >= LongMilliseconds) Logger.LogNoTrace("RunTimeTracker", sample.Name, milliseconds, "ms");
        return milliseconds;
    }

    internal static long MillisecondsSince(double start) => (long)Math.Round((Clock.Realtime - start) * 1e6) / 1000;

    /// <param name="Name">The name of the step.</param>
    /// <param name="Timer">When it began, on the clock of real time.</param>
    public readonly record struct Sample(string Name, double Timer);
}
