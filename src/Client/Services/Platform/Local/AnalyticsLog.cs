using Engine.Time;
using Newtonsoft.Json;

namespace Client.Services.Platform.Local;

/// <summary>An analytics service that is ready at once and writes a line of JSON for each event and property. It never says who plays.</summary>
internal sealed class AnalyticsLog(LogFile file, string service) : IAnalyticsService, IAppEventsService
{
    /// <summary>Invitations and gifts name players by these.</summary>
    private static readonly string[] PersonalKeys = ["ID", "From", "To"];

    public bool IsInitialized { get; private set; }

    public void Start(Action<DependencyStatus> finished) => finished(DependencyStatus.Available);

    public void Initialize(Action complete)
    {
        IsInitialized = true;
        complete();
    }

    public void LogEvent(string name, IEnumerable<KeyValuePair<string, object?>> parameters) => LogAppEvent(name, null, parameters);

    public void LogAppEvent(string name, float? valueToSum, IEnumerable<KeyValuePair<string, object?>> parameters)
    {
        var harmless = parameters.Where(parameter => !PersonalKeys.Contains(parameter.Key)).ToDictionary();
        Write(new { time = Clock.UtcNow, service, @event = name, sum = valueToSum, parameters = harmless.Count > 0 ? harmless : null });
    }

    public void SetUserProperty(string name, string? value) => Write(new { time = Clock.UtcNow, service, property = name, value });
    public void ResetData() => LogEvent("player_changed", []);
    public void ActivateApp() => LogEvent("activated", []);

    // Nothing leaves this computer, so there is nobody to identify and nothing to allow.
    public void SetUserId(string id) { }
    public void SetAdvertiserTracking(bool isAllowed) { }
    public void SetDataProcessingOptions(string[] options, int country, int state) { }

    private void Write(object line) =>
        file.Append(JsonConvert.SerializeObject(line, Formatting.None, new JsonSerializerSettings { NullValueHandling = NullValueHandling.Ignore }));
}
