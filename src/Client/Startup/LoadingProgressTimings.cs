using System.Globalization;
using Client.Services.Analytics;
using Engine.Time;

namespace Client.Startup;

/// <summary>How long the first load of this run took, step by step. Told once, at the first pause.</summary>
public static class LoadingProgressTimings
{
    private static float _fullStamp;
    private static bool _sent;

    /// <summary>Seconds from the start of the program, by the place of the bar.</summary>
    public static Dictionary<int, float> FullStamps { get; } = [];

    /// <summary>Seconds since the place before.</summary>
    public static Dictionary<int, float> Increments { get; } = [];

    /// <param name="sinceStart">Seconds until the simulation's clock was there.</param>
    public static void Init(float sinceStart)
    {
        _fullStamp = FullStamps[0] = Increments[0] = sinceStart;
        MainThreadUtils.PauseHook.AddUnique(SendAnalyticsGeneral);
    }

    public static void Progress(int progress)
    {
        var now = (float)Clock.Realtime;
        var increment = now - _fullStamp;
        Logger.LogNoTrace("ProgressBar", progress, "at", Format(now), "(diff", Format(increment), ")");
        (FullStamps[progress], Increments[progress], _fullStamp) = (now, increment, now);
    }

    public static void SendAnalyticsGeneral(bool isPausing)
    {
        if (!isPausing || _sent) return;

        _sent = true;
        Send("LoadingProgressFull", FullStamps);
        Send("LoadingProgressDiff", Increments);
    }

    private static void Send(string name, Dictionary<int, float> seconds)
    {
        var report = new AnalyticsEvent(name);
        foreach (var (progress, time) in seconds) report.Add($"Progress{progress:000}", time);
        report.Send(skipFirebase: false, toGamingServices: false);
    }

    private static string Format(float seconds) => seconds.ToString("0.0s", CultureInfo.InvariantCulture);
}
