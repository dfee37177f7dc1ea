using System.Globalization;
using Engine.Logs;
using Engine.Time;

namespace QELLib.Logging;

/// <summary>Measures one step on any thread, and says so in the log when it took long.</summary>
public readonly struct RunTimeTrackerThread
{
    private readonly string _name;
    private readonly double _timer;
    private readonly int _threshold;

    private RunTimeTrackerThread(string name, int threshold) => (_name, _timer, _threshold) = (name, Clock.Realtime, threshold);

    /// <param name="name">The name of the step.</param>
    /// <param name="reportThreshold">In milliseconds.</param>
    public static RunTimeTrackerThread BeginSample(string name, int reportThreshold) => new(name, reportThreshold);

    public long EndSample()
    {
        var milliseconds = RunTimeTracker.MillisecondsSince(_timer);
        if (milliseconds >= _threshold) Log.Line(string.Create(CultureInfo.InvariantCulture, $"RunTimeTracker {_name} {milliseconds} ms"));
        return milliseconds;
    }
}
