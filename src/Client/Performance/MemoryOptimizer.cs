using Client.Services.Analytics;
using Engine.Application;
using Engine.Running;
using Engine.Storage;
using Simulation.Model;

namespace Client.Performance;

/// <summary>Clears up from time to time, and at once when the system runs short of memory.</summary>
public static class MemoryOptimizer
{
    private const float SecondsBetweenWarnings = 30;

    /// <summary>The collections that we know of.</summary>
    private static int _counter;

    public static void Initialize()
    {
        ListenForWarnings();
        MainThreadUtils.Instance.StartRoutine(GarbageCollectionRoutine());
    }

    public static IEnumerator<Wait?> GarbageCollectionRoutine()
    {
        var interval = QelTimespan.FromMinutes(30);
        while (true)
        {
            yield return Wait.RealSeconds(interval.Seconds);
            RunGarbageCollector();
        }
    }

    public static void RunGarbageCollector()
    {
        RunTimeTracker.BeginSample("Garbage collection");
        GC.Collect();
        _counter++;
        Logger.LogNoTrace("Garbage collection took", RunTimeTracker.EndSample(), "ms");
    }

    /// <summary>Tells a developer when the runtime clears up by itself: start it as a routine.</summary>
    public static IEnumerator<Wait?> GarbageCollectionDetector()
    {
        while (true)
        {
            var count = GC.CollectionCount(0);
            var more = count - _counter;
            if (more > 0) Logger.LogNoTrace(more == 1 ? "Garbage collection detected" : $"Garbage collection detected x {more}");
            _counter = count;
            yield return null;
        }
    }

    public static void OnLowMemory()
    {
        // Systems repeat their warning until it gets better.
        App.LowMemory -= OnLowMemory;
        Logger.LogNoTrace("Low memory warning");
        AnalyticsManager.Technical("LowMemory");
        Resources.UnloadUnused();
        foreach (var road in SandboxData.Client?.Roads ?? []) road.Spline.ResetCache();
        MainThreadUtils.RunInUpdateWithDelay(nameof(OnLowMemory), SecondsBetweenWarnings, ListenForWarnings);
    }

    private static void ListenForWarnings()
    {
        App.LowMemory -= OnLowMemory; // never twice
        App.LowMemory += OnLowMemory;
    }
}
