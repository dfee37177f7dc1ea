/*
 * Records analytics calls as text lines so that tests can compare them in order. Install puts
 * three recorders, which share one list, under the main, second and app events services, and runs
 * the managers' start sequences to completion. What the start itself logged is then cleared, and
 * the caller gets the live list, which goes on filling as events arrive.
 */
using Client.Services.Platform;

namespace Client.Tests.Services;

/// <summary>Stands under the analytics services, and keeps what reaches them as short texts.</summary>
internal sealed class RecordedAnalytics(List<string> lines, string prefix) : IAnalyticsService, IAppEventsService
{
    /// <summary>The test says when the start is over, and how.</summary>
    public Action<DependencyStatus> Finish { get; private set; } = null!;

    public bool IsInitialized { get; private set; }

    /// <summary>All three services, ready.</summary>
    public static List<string> Install()
    {
        List<string> lines = [];
        RecordedAnalytics main = new(lines, ""), second = new(lines, "second:"), app = new(lines, "app:");
        (OutsideServices.Analytics, OutsideServices.SecondAnalytics, OutsideServices.AppEvents) = (main, second, app);
        FirebaseManager.Initialize();
        // Finish is null until Start has been called on this recorder, so the manager's
        // initialization must come first.
        main.Finish(DependencyStatus.Available);
        FacebookManager.Initialize();
        // The routine is stepped by hand, and each time it yields, the second service reports
        // itself available so that the routine can go on.
        for (var start = GamingServicesManager.InitializationRoutine("TESTER"); start.MoveNext();) second.Finish(DependencyStatus.Available);
        lines.Clear();
        return lines;
    }

    public void Start(Action<DependencyStatus> finished) => Finish = finished;

    public void Initialize(Action complete)
    {
        // Set before the callback, so that code run by it already sees the service as ready.
        IsInitialized = true;
        complete();
    }

    public void LogEvent(string name, IEnumerable<KeyValuePair<string, object?>> parameters) => LogAppEvent(name, null, parameters);

    /// <summary>
    /// A null value leaves no trace, and others are rounded to whole numbers: "buy" with 5 and a=1
    /// becomes "app:buy 5(a=1)" under the app prefix. Parameters are formatted invariantly, so
    /// decimals look the same on every machine.
    /// </summary>
    public void LogAppEvent(string name, float? valueToSum, IEnumerable<KeyValuePair<string, object?>> parameters) => lines.Add(
        $"{prefix}{name}{valueToSum:' '0}({string.Join(' ', parameters.Select(pair => FormattableString.Invariant($"{pair.Key}={pair.Value}")))})");

    public void SetUserProperty(string name, string? value) => lines.Add($"{name}:={value}");
    public void SetUserId(string id) => lines.Add($"user {id}");
    public void ResetData() => lines.Add("reset");
    public void ActivateApp() { }
    public void SetAdvertiserTracking(bool isAllowed) { }
    public void SetDataProcessingOptions(string[] options, int country, int state) { }
}
